namespace Torvane;

/// <summary>A page about the season of live matches. They share their tabs.</summary>
public abstract class SeasonPage<T> : SingletonPopup<T> where T : SeasonPage<T>, new()
{
    public PlacePage page;

    readonly bool isRunning = PvPSeason.Left > TimeSpan.Zero;

    static bool HasEnded => PvPSeason.Left <= TimeSpan.Zero;

    internal override bool IsOver => IsOfAnotherDay || isRunning && HasEnded;

    /// <summary>When the season has ended, the lobby says how.</summary>
    internal override Action Anew => HasEnded ? null : page.foot.tabs[page.foot.Selected].Press;

    static PlaceTab[] Tabs =>
    [
        new("medal", "tab_season", static () => UIPVPSeason.Show()),
        new("sun", "tab_today", static () => UIPVPRewardNew.Show()) { Sign = static () => PvPSeason.OfToday.Waiting + PvPSeason.OfTodayPaid.Waiting },
        new("gift", "tab_league_gifts", static () => UIPVPReward.Show()) { Sign = static () => PvPSeason.Leagues.Waiting + PvPSeason.Cycle.Waiting },
        new("trophy", "btn_ranking", static () => UIPVPRanking.Show()) { Sign = static () => ItemManager.isNotiPVPRanking ? -1 : 0 },
    ];

    protected PlacePage Page(string tab, string title, Element helper = null) => new PlacePage(Tabs, tab, title, helper ?? Clock()).Out(out page);

    protected static CountdownPill Clock() => new("", 172) { Left = static () => PvPSeason.Left };

    /// <summary>Rows in a list that begins below the head, and ends above the tabs.</summary>
    protected static ScrollView List(float top, float below, out Column rows)
    {
        rows = new Column(10, 720, 0, VerticalAlign.Top) { Padding = new(0, 10, 0, 20) };
        return new ScrollView(720, 1280 - top - FootBar.Room - below, layout: rows).Pin(0.5f, 1).At(0, -top);
    }
}
