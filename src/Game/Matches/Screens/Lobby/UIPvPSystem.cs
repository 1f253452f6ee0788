/*
 * Makes the top row of the lobby and settles two things when it begins: the board update and the
 * ticket for the day's first match. UIMultiplayer.Fill calls League each time it runs, so
 * handToday and the rank label are new after every filling, and the lobby writes the rank later.
 * Both tiles open through Go, which shows a toast until the first duel is fought.
 */
namespace Torvane;

/// <summary>The head of the lobby: the player's league, which leads to the season, and the stages of the day.</summary>
public sealed class UIPvPSystem : Component
{
    const string SeenToday = "FirstTutPvPToday", ToldBoard = "pvpSyncUser";

    public PointingHand handToday;

    /// <summary>
    /// The last entry switches back and forth: a stored 0 becomes 7, and 7 becomes 0 again.
    /// </summary>
    internal static (string, Action)[] Tests =>
    [
        ("100 duel points today", static () => Score(100)),
        ("500 duel points", static () => Stored.AddCode(GAMESTATE.PVP_POINT, 500)),
        ("Meet only version 7, or all again", static () => WKEncryptedData.SetInt("PhotonVersion", 7 - WKEncryptedData.GetInt("PhotonVersion"))),
    ];

    /// <summary>
    /// The points of the day, the total and the race are kept apart, so a test score has to reach
    /// all three.
    /// </summary>
    internal static void Score(int points)
    {
        ItemManager.SetTodayPvPPoint(points);
        Stored.AddCode(GAMESTATE.PVP_POINT, points);
        PvpTournamentManager.ScorePvpTour(points, (int)PvpTourType.HighestScore);
    }

    /// <summary>The day's first match brings a turn of the matrix.</summary>
    protected override void OnBegin()
    {
        // Stands before the early return, so the board is told even when no ticket is due.
        TellBoard();
        if (ItemManager.GetFirstPvPMatch() == 0 || ItemManager.GetClaimMatrixPvP() != 0)
            return;
        // Marked before the present is given, so that another start of the lobby finds it claimed
        // and gives no second ticket.
        ItemManager.SetClaimMatrixPvP(1);
        var present = new Present(TransactionSource.TodayPvP, DetailSource.Event);
        present.Give(TypeRewardAll.TICKET_MATRIX, 1);
        present.Show();
    }

    /// <summary>Once an hour: the others see him on their boards, also if he never looks at his own.</summary>
    static void TellBoard()
    {
        // Duration drops the sign: with a stored date two hours ahead of a clock set back, -2
        // hours counts as 2 and the update still goes out. Without it, nothing would be sent until
        // the clock had caught up.
        if ((ItemManager.Now - DataTimeUtils.GetDate(ToldBoard)).Duration() < TimeSpan.FromHours(1)) // a clock may be set back
            return;
        // Stored before the request is sent, so a failed one is not repeated within the hour.
        DataTimeUtils.SetDate(ToldBoard, ItemManager.Now);
        RequestBehaviour.PostRequest(new UpdatePvPLeaderboardRequest { score = UIPVPRanking.OwnerRank });
    }

    /// <param name="rank">The player's place of today, which comes later.</param>
    public Row League(out Label rank)
    {
        var (points, league) = (DecodeData.Get(GAMESTATE.PVP_POINT), PvPSeason.League);
        // The goal is the threshold of the next league; the top league has none, so the index
        // stops at the last entry. With 6 entries, league 5 asks for the smaller of 6 and 5.
        var goal = PVPPointCalculator.PointDatas[Math.Min(league + 1, PVPPointCalculator.PointDatas.Length - 1)];
        // The season tile's badge adds up the waiting gifts of both tracks, 3 and 2 showing 5.
        // Only when there are none does news from the ranking count, as -1.
        return new Row(14)
        {
            new Tile(430, 124, static () => Go(UIPVPSeason.Show))
            {
                new LeagueMark(league, 96).Pin(0, 0.5f).At(12, 2),
                new Row(8) { new Label(Grouped(points), 38) { Outline = 3 }, new Label($"/ {Grouped(goal)}", 24, Ink.Dim) { Outline = 2 } }.Pin(0, 0.5f)
                    .At(122, 22),
                new ProgressBar(286, points / (float)goal, Ink.Gold, 24).Pin(0, 0.5f).At(122, -24),
                new Icon("next", 26, Ink.Cyan).Pin(1, 0.5f).At(-12, 22),
            }.WithBadge(PvPSeason.Leagues.Waiting + PvPSeason.Cycle.Waiting is > 0 and var gifts ? gifts : ItemManager.isNotiPVPRanking ? -1 : 0),
            new Tile(244, 124, () => Go(ShowToday))
            {
                new Icon("gift", 72).Pin(0, 0.5f).At(14, 0),
                new Label(Text("tab_today"), 21, Ink.Ice, 130, 30, Align.Left) { Outline = 2, Capitals = true }.Pin(0, 0.5f).At(98, 24),
                new Label($"{PvPSeason.StagesDone}/10", 32, width: 130, height: 44, align: Align.Left) { Outline = 3 }.Pin(0, 0.5f).At(98, -14),
                new Label("", 21, Ink.Gold, 62, 30, Align.Right) { Outline = 2 }.Pin(1, 0.5f).At(-12, -14).Out(out rank),
                new PointingHand(72).At(84, 22).Hidden(!MatchSearch.HasFought || WKEncryptedData.GetInt(SeenToday) != 0).Out(out handToday),
            }.WithBadge(PvPSeason.OfToday.Waiting + PvPSeason.OfTodayPaid.Waiting),
        };
    }

    /// <summary>Once pointed at, after the first duel.</summary>
    void ShowToday()
    {
        // The mark is stored only if the hand was really showing, so a visit without it does not
        // use up the hint.
        if (handToday.Host.ActiveSelf)
            WKEncryptedData.SetInt(SeenToday, 1);
        handToday.Hidden();
        UIPVPRewardNew.Show();
    }

    static void Go(Action open)
    {
        if (MatchSearch.HasFought)
            open();
        else
            ToastManager.Show(Text("text_noti_play_pvp1_first"));
    }
}
