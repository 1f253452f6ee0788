/*
 * Draws a short track on a clickable tile: a ship at its start, then up to three round stops, each
 * with an icon, a tip and the level at which it opens. The constructor asks Ahead for what lies
 * beyond the player's level, sorts that by level and keeps the nearest ones, so the card shows how
 * things stood when it was built.
 */
namespace Torvane;

/// <summary>What lies on the player's way through the campaign: the next boosters and modes that open, and the next boss.</summary>
public sealed class RoadCard : Tile
{
    const int Stops = 3;
    const float Step = 80, First = -42, Side = 56;

    /// <summary>The levels of what it shows.</summary>
    public List<int> levels = [];

    RoadCard() { }

    public RoadCard(Action clicked) : base(NextShipCard.Width, NextShipCard.High, clicked)
    {
        var stops = Ahead(ItemManager.PlayerLevel).OrderBy(static stop => stop.Level).Take(Stops).ToArray();
        // With three stops the bar is 240 wide and placed at -42 + 40 - 20 = -22, while the ship
        // sits at -122 and the stops at -42, 38 and 118.
        Add(new Image(Picture.White, Step * stops.Length, 4, Ink.Cyan.Fade(0.7f)) { Look = new() { Additive = 1 } }.At(First + Step * (stops.Length - 2) / 2 - Step / 4, 10));
        Add(new ShipPicture(1, 0, 50).Resting().Turned(-90).At(First - Step, 10));
        foreach (var (at, icon, hint) in stops)
        {
            Add(new Image("ui/round", Side, Side, palette: levels.Count == 0 ? null : "dark")
            {
                new Image(icon, Side * 0.66f, Side * 0.66f) { KeepAspect = true }.At(0, 1),
            }.WithTip(hint).At(First + Step * levels.Count, 12));
            Add(new Label(Text("txt_lv_x", at), 20, levels.Count == 0 ? Ink.Gold : Ink.Dim, Step - 4, 26).At(First + Step * levels.Count, -32));
            // Added last, because until then the count is the index of this stop: it sets the
            // place and singles out the first one, at 0, for the bright look.
            levels.Add(at);
        }
    }

    static IEnumerable<(int Level, Picture Icon, string Hint)> Ahead(int level)
    {
        // Zip pairs boosters and hints by position and ends with the shorter list, so the two must
        // keep the same order.
        foreach (var (booster, hint) in Booster.All().Zip(UICustomItem.hints))
            if (booster.level > level)
                yield return (booster.level, RewardLook.Of(booster.kinds[0]).Icon, Text(hint));
        if (level < SyncDataUtil.LEVEL_EVOLVE_OPEN)
            yield return (SyncDataUtil.LEVEL_EVOLVE_OPEN, Sign("evolve"), Text("txt_evolve_opens", SyncDataUtil.LEVEL_EVOLVE_OPEN));
        if (level < UIChooseLevel.EndlessFrom)
            yield return (UIChooseLevel.EndlessFrom, Sign("map/endless"), Text("btn_endless"));
        // The division rounds up: were BossEvery 10, level 10 would start at boss 1, which is
        // still to be fought, and level 11 at boss 2.
        for (var boss = (level + LevelManager.BossEvery - 1) / LevelManager.BossEvery; boss <= CampaignMap.Regions; boss++)
            yield return (boss * LevelManager.BossEvery, Sign("skull"), Text("txt_boss_name" + boss));
    }

    static Picture Sign(string icon) => Atlas.Load(Icon.PathOf(icon));
}
