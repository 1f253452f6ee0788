/*
 * Draws the running season from top to bottom: league and progress, figures, prizes, and the
 * season before. Build reads the points and the league once, and both rest on the same stored
 * PVP_POINT, so the marks, the bar and the missing points agree. Prizes and LastSeason build the
 * lower parts and read their own values. In the last league, everything that speaks of a next one
 * is left out or shown as full.
 */
namespace Torvane;

/// <summary>The running season: the player's league, how far the next one is, and what the season's end would bring him now.</summary>
public class UIPVPSeason : SeasonPage<UIPVPSeason>
{
    const int LastLeague = 15, MostGifts = 6;

    /// <summary>
    /// The first look is for the mark of the next league, which the player has not reached; the
    /// second is for the glow behind the marks.
    /// </summary>
    static readonly Look shape = new() { Flash = 0.9f, FlashColor = Color.Hex("#0A1232") }, light = new() { Additive = 1 };

    public static void Show() => Instance.Open();

    /// <summary>
    /// The match is started in the callback given to Hide, and nothing happens there when no
    /// multiplayer screen exists.
    /// </summary>
    public void ClickPlay() => Hide(static () => UIMultiplayer.instance.OrNull()?.ClickQuickMatch1vs1());

    /// <summary>His last matches.</summary>
    public void ClickHistory() => UiUserPvPHistory.Show(GAMESTATE.Us);

    protected override Element Build()
    {
        var points = DecodeData.Get(GAMESTATE.PVP_POINT);
        // The cap keeps the index into PointDatas at 15 or below. In the last league next
        // therefore equals league, which is why the code below tests for LastLeague.
        var (league, next) = (PvPSeason.League, Math.Min(PvPSeason.League + 1, LastLeague));
        var page = Page("tab_season", Text("txt_season", PvPSeason.Number));
        page.Add(new Image("ui/glow", 620, 520, Ink.Gold.Fade(0.3f)) { Look = light }.At(-80, 170));
        page.Add(new Label(PvPSeason.NameOf(league), 44, width: 600, height: 58) { Outline = 3 }.At(0, 412));
        page.Add(new Face(GAMESTATE.Us.offlineAvatar, 64, GAMESTATE.Us.idCountry).At(-306, 408));
        page.Add(new IconButton("help", UIMultiplayer.ClickPVPPoint, 60).At(306, 412));
        page.Add(new Label(league == LastLeague
            ? ""
            : Text("txt_points_to_league", Grouped(PVPPointCalculator.PointDatas[next] - points), PvPSeason.NameOf(next)),
            25, Ink.Ice, 660, 34).At(0, 366));
        // Without a next league beside it, the mark stands in the middle.
        page.Add(new LeagueMark(league, 290).At(league == LastLeague ? 0 : -84, 186));
        if (league < LastLeague)
            page.Add(new LeagueMark(next, 170) { Look = shape }.At(212, 150));
        // The bar shows the way between two thresholds: with 1000 and 1500 as an example, 1200
        // points give 200 / 500 = 0.4. The cast keeps the division from dropping its fraction. In
        // the last league both thresholds are the same and would divide by zero, so the bar is
        // simply full.
        page.Add(new ProgressBar(560, league == LastLeague
            ? 1
            : (points - PVPPointCalculator.PointDatas[league]) / (float)(PVPPointCalculator.PointDatas[next] - PVPPointCalculator.PointDatas[league]),
                Ink.Gold, 34,
            $"{Grouped(points)} / {Grouped(PVPPointCalculator.PointDatas[next])}").At(0, 4));
        page.Add(new Row(14)
        {
            Figure("swords", Text("txt_matches_x", ItemManager.GetTotalMatchPVP())),
            Figure("bolt", Text("txt_win_streak", ItemManager.GetWinStreak())),
            Figure("trophy", Text("txt_win_rate_x", $"{ItemManager.GetPVPSeasonWinrate()}%")),
        }.At(0, -76));
        page.Add(Prizes(league).At(0, -212));
        page.Add(LastSeason().At(0, -338));
        page.Add(new MainButton(Text("btn_play"), ClickPlay, 420).At(0, -444));
        return page;
    }

    static Well Figure(string icon, string text) => new(220, 76)
    {
        new Icon(icon, 40).Pin(0, 0.5f).At(12, 0), new Label(text, 22, width: 156, height: 56, align: Align.Left, wrap: true).Pin(0, 0.5f).At(60, 0),
    };

    /// <summary>Whoever has no league yet sees what the first one brings, and everybody from where on the season's great prize waits.</summary>
    static Well Prizes(int league)
    {
        // League 0 would bring an empty list, so it is shown as league 1, whose prize is 6000
        // gold. The list runs from the best rank down, so the cut to six cells below drops the
        // lesser prizes.
        var gifts = PvPSeason.RewardsOf(Math.Max(1, league));
        // From the league TwinPowerFrom on, an unowned twin power is already among the gifts, so
        // the hint is only for lower leagues and for players who lack it.
        var isFar = league < PvPSeason.TwinPowerFrom && ItemManager.GetTwinPower(PvPSeason.TwinShip) == 0;
        var prize = Text(static () => $"{PvPSeason.NameOf(PvPSeason.TwinPowerFrom)} · {Text("txt_twin_power", PvPSeason.TwinShip)}");
        return new(688, 158)
        {
            new Label(Text("title_season_rewards"), 23, Ink.Gold, isFar ? 300 : 640, 32, isFar ? Align.Left : Align.Center) { Capitals = true }
                .At(isFar ? -170 : 0, 56),
            new Label(prize, 22, Ink.Ice, 330, 32, Align.Right).Hidden(!isFar).At(155, 56),
            PackCard.Cells(gifts[..Math.Min(MostGifts, gifts.Length)], 640).At(0, -18),
        };
    }

    /// <summary>The title that it earned, and the way to the player's matches.</summary>
    Row LastSeason()
    {
        // The clamp keeps the number within the titles 0 to 6, the same range that HonorOf gives
        // for leagues 0 to 15.
        var title = Math.Clamp(ItemManager.GetLastSeasonTitle(), 0, 6);
        // Without points from the last season the second line is hidden, and the title moves from
        // 14 to 0 to stand in the middle.
        var hasFlown = ItemManager.GetSeasonHistoryPoint(0) > 0;
        return new Row(14)
        {
            new Well(420, 76)
            {
                new Icon("crown", 44).Pin(0, 0.5f).At(14, 0),
                new Label(Text("txt_pvp_rank" + title), 25, width: 330, height: 34, align: Align.Left).Pin(0, 0.5f).At(72, hasFlown ? 14 : 0),
                new Label(Text(static () => $"{Text("txt_old_season")} {Grouped(ItemManager.GetSeasonHistoryPoint(0))}"), 20, Ink.Ice, 330, 28, Align.Left)
                    .Pin(0, 0.5f).At(72, -18).Hidden(!hasFlown),
            },
            new SideButton(Text("btn_matches"), ClickHistory, 254, 76, "list"),
        };
    }
}
