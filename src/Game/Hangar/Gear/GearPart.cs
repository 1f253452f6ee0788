namespace Torvane;

/// <summary>How the parts of battle gear look, and what they are called.</summary>
static class GearPart
{
    public static Tier Look(this BattleGearRarity rarity) => rarity switch
    {
        BattleGearRarity.Mythical => Tier.Mythic,
        BattleGearRarity.Legendary => Tier.Legend,
        _ => (Tier)(int)rarity,
    };

    public static string Icon(BattleGearType type) => type == BattleGearType.DMG ? "gear/part-weapon" : "gear/part-cloak";

    public static string Name(this BattleGearRarity rarity) => Text($"txt_rarity{(int)rarity}");

    /// <summary>"EPIC III".</summary>
    public static string Name(int level) =>
        level < 1 ? "" : Text(() => $"{BattleGearManager.GetRarityFromLevel(level).Name()} {BattleGearManager.GetSubLevelFromLevel(level).ToRoman()}");

    /// <summary>What came out of a gear chest, with the ship that it is for.</summary>
    public static ItemCell Cell(BattleGear_Item part, float size)
    {
        var cell = new ItemCell(Icon((BattleGearType)part.t), "", ((BattleGearRarity)part.r).Look(), size);
        cell.Add(new ShipPicture(part.s + 1, 0, size * 0.42f).Resting().Pin(0, 0).At(0, 0));
        return cell.WithTip(Text("txt_x_is", ShipName(part.s + 1), $"{Text(part.t == 0 ? "title_weapon" : "title_cloak")}, {((BattleGearRarity)part.r).Name()}"));
    }

}
