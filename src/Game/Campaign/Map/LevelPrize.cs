/*
 * Builds a table from campaign level to the icon and text of what opens there: boosters, a ship,
 * two modes and the ships of the missions. A level holds one prize, and TryAdd keeps the first
 * that claims it, so the order of the steps decides which one is shown.
 */
namespace Torvane;

/// <summary>What opens for a player when he reaches a level of the campaign.</summary>
sealed record LevelPrize(Picture Icon, string About)
{
    /// <summary>By the level.</summary>
    public static Dictionary<int, LevelPrize> All()
    {
        var prizes = new Dictionary<int, LevelPrize>();
        var boosters = Booster.All();
        // Booster and hint are paired by index, so both arrays must keep the same order and every
        // booster needs a hint.
        for (var i = 0; i < boosters.Length; i++)
            prizes.TryAdd(boosters[i].level, new(RewardLook.Of(boosters[i].kinds[0]).Icon, Text(BoosterPicker.hints[i])));
        prizes.TryAdd(UICustomItem.ShipLevel, new(IconConfig.GetShipSkinSprite(2, 0), Text(UICustomItem.ShipHint)));
        prizes.TryAdd(UIChooseLevel.EndlessFrom, new(Atlas.Load("map/endless"), Text("msg_in_this_mode_earn_gold")));
        prizes.TryAdd(UIChooseLevel.HeroFrom, new(Atlas.Load("ui/icons/medal"), Text("txt_heroes_about")));
        foreach (var ship in Missions.Numbers)
            prizes.TryAdd(Missions.LevelOf(ship, isDrone: false), new(IconConfig.GetShipSkinSprite(ship, 0), Text("txt_mission_from", ShipName(ship))));
        return prizes;
    }
}
