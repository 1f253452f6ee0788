/*
 * Shows the gear screen empty, with one type of gear selected, and the list of levels. The two
 * pages with gear share Show, which fills the stock through BattleGearManager before it opens the
 * screen.
 */
using static Torvane.PopupPages;

namespace Torvane;

/// <summary>The gear of a ship: none, and a good deal of it.</summary>
static class GearPages
{
    [GalleryPage("Gear/None")]
    static SceneObject None() => Page(UIBattleGear.Show);

    [GalleryPage("Gear/Weapon")]
    static SceneObject Weapon() => Page(static () => Show(BattleGearType.DMG));

    [GalleryPage("Gear/Cloak")]
    static SceneObject Cloak() => Page(static () => Show(BattleGearType.BAR));

    [GalleryPage("Gear/All levels")]
    static SceneObject Levels() => Page(static () => UIGearLevels.Show(13));

    static void Show(BattleGearType shown)
    {
        GoldInapp.UpdateGold(1_128_400, CollectGold.Campaign, PVPType.PvP1vs1);
        foreach (var type in Enum.GetValues<BattleGearType>())
        {
            // Gives 60 of each rarity up to Immortal first, as stock for the improving below,
            // which runs from Common to Epic only.
            for (var rarity = BattleGearRarity.Common; rarity <= BattleGearRarity.Immortal; rarity++)
                BattleGearManager.AddItems(0, type, rarity, 60, "", TransactionSource.Chest);
            // Ends only because Improve raises the level. The level is checked after a whole round
            // of rarities, so it may pass 13.
            while (BattleGearManager.GetLevel(0, type) < 13)
                for (var rarity = BattleGearRarity.Common; rarity <= BattleGearRarity.Epic; rarity++)
                    BattleGearManager.Improve(0, type, rarity);
        }
        UIBattleGear.Show();
        UIBattleGear.Instance.Select(shown);
    }
}
