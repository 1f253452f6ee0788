/*
 * Lists the scores of a boss rush league group in a popup, above a countdown to the season's end.
 * Show puts the rows and the player's own place in static fields before it opens the instance,
 * because Build reads them from there. Row then draws one line from a score, its place and its
 * move in the league.
 */
namespace Torvane;

/// <summary>The player's group in his league: who is how far, and who moves up or down when the season ends.</summary>
public sealed class UIBossRushLeague : SingletonPopup<UIBossRushLeague>
{
    const float Width = 600, RowHeight = 72;
    const int Bronze = 1, Diamond = 5;

    static List<BossRushScore> topRushLeague = [];
    static int myRushRank;

    /// <summary>
    /// Fixed when the popup object is created, so IsOver can turn true only for a popup that began
    /// while the season still ran.
    /// </summary>
    readonly bool isRunning = GAMESTATE.raidLeague.Left > TimeSpan.Zero;

    internal override bool IsOver => isRunning && GAMESTATE.raidLeague.Left <= TimeSpan.Zero;

    public static void Show(List<BossRushScore> rows, int place)
    {
        (topRushLeague, myRushRank) = (rows, place);
        Instance.Open();
    }

    protected override Element Build()
    {
        var league = GAMESTATE.raidLeague.league;
        var rows = new Column(6, Width);
        // Places count from 1 and the list from 0, so place 1 reads entry 0. Nothing here sorts:
        // the rows must come in rank order.
        for (var place = 1; place <= topRushLeague.Count; place++)
            rows.Add(Row(topRushLeague[place - 1], place, LocalWorld.MoveInLeague(league, place)));
        // Clamping keeps the name index in range: league 0 shows the first name, league 7 the
        // fifth.
        return new PopupFrame(Text(UIBossRush.strLeague[Math.Clamp(league, Bronze, Diamond) - 1]), Width + 50, 1040, OnCloseClick)
        {
            new CountdownPill("") { Left = static () => GAMESTATE.raidLeague.Left }.Pin(0.5f, 1).At(0, -62),
            rows.At(0, 10),
            new SideButton(Text("title_rewards"), static () => UIBossRushLeagueInfo.Show(isClaim: false), 300, 84, "gift").Pin(0.5f, 0).At(0, 28),
        };
    }

    static Tile Row(BossRushScore player, int place, int move)
    {
        var isMine = place == myRushRank;
        var row = new Tile(Width, RowHeight)
        {
            new Label($"{place}", 30, isMine ? Ink.Gold : Ink.Ice, 54, 40).Pin(0, 0.5f).At(8, 0),
            new Image(Avatars.PictureOf(player.ava), 52, 52).Pin(0, 0.5f).At(66, 0),
            new Image(FlagManager.GetCountryFlag(player.cc), 30, 30).Pin(0, 0.5f).At(128, 0),
            new Label(string.IsNullOrEmpty(player.n) ? Text("title_player") : player.n, 25, isMine ? Ink.Gold : Color.White, 230, 40, Align.Left).Pin(0, 0.5f)
                .At(170, 0),
            new Label(Grouped(player.p), 26, width: 130, height: 40, align: Align.Right).Pin(1, 0.5f).At(-56, 0),
            move == 0 ? null : new Icon(move > 0 ? "up" : "down", 30, move > 0 ? Ink.Green : Ink.Danger).Pin(1, 0.5f).At(-14, 0),
        };
        row.Chosen = isMine;
        return row;
    }
}
