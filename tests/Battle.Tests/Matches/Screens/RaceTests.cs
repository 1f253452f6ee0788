/*
 * Tests the daily race: joining, scoring, its hours, its prize by mail and its page. The race's
 * functions and its current data are static members of the manager imported here, so a test calls
 * them directly and reads the result from pvpTournamentData. It has to join before points count.
 * The tests move the now field, starting at 05:00, one hour before a race opens; it closes at
 * 22:00 by the player's clock. Which weekday it is decides whether points or a row of wins are
 * counted.
 */
using static Torvane.PvpTournamentManager;

namespace Torvane;

public sealed class RaceTests : IDisposable
{
    readonly TestGame game = new();

    // A Tuesday, when the most points win.
    DateTime now = new(2026, 12, 29, 5, 0, 0, DateTimeKind.Utc);

    public RaceTests()
    {
        var began = now;
        (MachineClock.UtcNow, MachineClock.Elapsed, MachineClock.Offset) = (() => now, () => (now - began).TotalSeconds, static () => TimeSpan.Zero);
        Web.Server = LocalWorld.Answer;
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Runs a call that answers through a callback and returns that answer. If none has come after
    /// the steps, Value throws, so silence is not mistaken for a refusal.
    /// </summary>
    bool Ask(Action<Action<bool>> what)
    {
        bool? heard = null;
        what(isDone => heard = isDone);
        game.Step(6);
        return heard.Value;
    }

    Inbox[] Letters()
    {
        Inbox[] letters = null;
        RequestBehaviour.PostRequest(new FetchGlobalInboxRequest { userId = "me" }, reply => letters = [.. reply.records]);
        game.Step(3);
        return letters;
    }

    [Fact]
    public void Who_joins_races_until_the_evening_and_has_his_prize_by_mail_whenever_he_comes_back()
    {
        Assert.True(Ask(ReadData));
        Assert.Equal((0, false), (pvpTournamentData.season, pvpTournamentData.IsRunning));
        Assert.False(Ask(JoinNewPvpTour)); // before six
        now = now.AddHours(4);
        Assert.True(Ask(JoinNewPvpTour));
        Assert.Equal((PvpTourType.HighestScore, 100, true), (pvpTournamentData.Type, pvpTournamentData.records.Count, pvpTournamentData.IsRunning));
        // This race counts points, so the win reported for the other type must change nothing.
        // What remains is 400 - 100 = 300.
        ScorePvpTour(1, (int)PvpTourType.WinStreak);
        ScorePvpTour(400, (int)PvpTourType.HighestScore);
        game.Step(6);
        ScorePvpTour(-100, (int)PvpTourType.HighestScore);
        game.Step(6);
        Assert.Equal((300, 300, 1), (pvpTournamentData.currentPoint, pvpTournamentData.point, pvpTournamentData.rank));
        // It is now 23:00 and the race has closed, so the 50 points are not added. The prize has
        // not been sent yet either.
        now = now.AddHours(14);
        ScorePvpTour(50, (int)PvpTourType.HighestScore);
        game.Step(6);
        Assert.Equal(300, pvpTournamentData.currentPoint);
        Assert.DoesNotContain(Letters(), static letter => letter.itemsType.Length > 0);
        // A month later one letter with the prize is waiting. Reading the race afterwards clears
        // the old season and must not send a second letter.
        now = now.AddDays(30);
        var prize = Assert.Single(Letters(), static letter => letter.itemsType.Length > 0);
        Assert.Equal([8, 1], prize.itemsAmount);
        Assert.True(Ask(ReadData));
        Assert.Equal(0, pvpTournamentData.season);
        Assert.Single(Letters(), static letter => letter.itemsType.Length > 0);
    }

    [Fact]
    public void A_race_that_a_wrong_clock_has_ended_goes_on()
    {
        const int Long = 70;
        now = now.AddHours(4);
        for (var day = 0; day <= Long; day++, now = now.AddDays(1))
        {
            ResetNewDay();
            Assert.True(Ask(ReadData) && Ask(JoinNewPvpTour));
        }
        // The loop has moved one day past the last race it joined, so this goes back to that race
        // before scoring.
        now = now.AddDays(-1);
        ScorePvpTour(400, (int)PvpTourType.HighestScore);
        game.Step(6);
        // With the clock 30 days ahead there is no joined race and no points. Turned back, the
        // same race must be found again with its 400 points.
        foreach (var (days, points) in new[] { (30, 0), (-30, 400) })
        {
            now = now.AddDays(days);
            ResetNewDay();
            Assert.True(Ask(ReadData));
            Assert.Equal((points > 0, points), (pvpTournamentData.season > 0, pvpTournamentData.point));
        }
    }

    [Fact]
    public void Who_leaves_a_match_loses_its_points_in_the_race_too()
    {
        now = now.AddHours(4);
        Assert.True(Ask(ReadData) && Ask(JoinNewPvpTour));
        ScorePvpTour(100, (int)PvpTourType.HighestScore);
        ItemManager.SetTodayPvPPoint(100);
        DecodeData.Set(GAMESTATE.PVP_POINT, 200);
        // The open match is worth 15 points. Giving it up lowers the race and the day's total
        // alike, 100 - 15 = 85.
        RoomManager.losePointEnd = 15;
        MatchStake.Take(PvPGameConfig.CreateGameConfig(2, 0, BetType.Gold, "", PVPType.PvP1vs1, 3));
        MatchStake.Begin();
        Assert.True(MatchLedger.LoseOpen());
        Assert.Equal((85, 85), (pvpTournamentData.currentPoint, ItemManager.GetTodayPvPPoint()));
    }

    [Fact]
    public void Its_hours_are_the_players_own_also_before_he_has_joined_one()
    {
        MachineClock.Offset = static () => TimeSpan.FromHours(9);
        Assert.True(Ask(ReadData));
        // The race counts as running by the hour alone, before the player has joined. From 14:00
        // to 22:00 leaves 8 hours.
        Assert.Equal((true, TimeSpan.FromHours(8)), (pvpTournamentData.IsRunning, pvpTournamentData.Left)); // it is two in the afternoon
        Assert.True(Ask(JoinNewPvpTour));
        Assert.InRange(pvpTournamentData.Left.TotalHours, 7.99, 8);
    }

    [Fact]
    public void Its_page_turns_when_it_ends()
    {
        // This is 21:59, one minute before the close. Two minutes later the open page must take
        // its play button away without being shown again.
        now = now.AddHours(16).AddMinutes(59);
        Assert.True(Ask(ReadData) && Ask(JoinNewPvpTour));
        UIPvpTournament.Instance.Show();
        game.Run(1);
        Assert.True(UIPvpTournament.Instance.btnPlay.Host.ActiveSelf);
        now = now.AddMinutes(2);
        Assert.True(game.RunUntil(static () => UIPvpTournament.hasInstance && UIPvpTournament.Instance.btnPlay is { Host.ActiveSelf: false }, 5));
    }

    [Fact]
    public void Whoever_comes_too_late_reads_when_the_next_one_opens()
    {
        now = now.AddHours(18);
        Assert.True(Ask(ReadData));
        UIPvpTournament.Instance.Show();
        game.Run(1);
        var shown = Scenes.FindAll<Label>().Where(static label => label.Host.Active).Select(static label => label.Text).ToArray();
        // At 23:00 the next opening at 06:00 is seven hours away. The text on what counts belongs
        // to an open race and must be missing.
        Assert.Contains("Opens in 07:00:00", shown);
        Assert.DoesNotContain(LocalizationManager.GetLocalizedValue("txt_speed_race_counts"), shown);
    }

    /// <summary>On the day of the most points, and on that of the longest row of wins, where many are equal.</summary>
    [Theory, InlineData(0), InlineData(1)]
    public void Its_hint_names_what_takes_the_next_prize_and_not_one_more(int day)
    {
        // At 19:00 the race is open on both days. Tuesday counts points and Wednesday a row of
        // wins.
        now = now.AddDays(day).AddHours(14);
        Assert.True(Ask(ReadData) && Ask(JoinNewPvpTour));
        Assert.True(pvpTournamentData.rank > 10);
        var places = new List<int>();
        // Goes up prize by prize. One short of the hinted number must still rank below the named
        // place, and one more must reach it exactly. The loop ends when the page gives no hint.
        while (Hint() is [var points, var place])
        {
            Score(points - 1 - pvpTournamentData.point);
            Assert.InRange(pvpTournamentData.rank, place + 1, 100);
            Score(1);
            Assert.Equal(place, pvpTournamentData.rank);
            places.Add(place);
        }
        // How many prizes are passed depends on the starting rank, so just the last three are
        // compared.
        Assert.Equal([3, 2, 1], places.TakeLast(3));

        void Score(int more)
        {
            // A match brings many points, or one more win.
            for (var match = pvpTournamentData.Type == PvpTourType.WinStreak ? more : Math.Min(more, 1); match > 0; match--)
            {
                ScorePvpTour(more, pvpTournamentData.tourType);
                game.Step(12);
            }
        }

        // Opens the page afresh so that the hint fits the present points, and closes it again. A
        // label such as "1,200 → #10" becomes 1200 and 10; without one the result is null.
        int[] Hint()
        {
            UIPvpTournament.Instance.Show();
            game.Run(1);
            var hint = Scenes.FindAll<Label>().Select(static label => label.Text).FirstOrDefault(static text => text.Contains(" → #"));
            UIPvpTournament.Instance.Hide();
            game.Run(1);
            return hint?.Replace(",", "").Split(" → #").Select(int.Parse).ToArray();
        }
    }

    [Fact]
    public void Its_page_is_there_again_for_who_flew_from_it()
    {
        now = now.AddHours(4);
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        game.Load("EndLessChose");
        Assert.True(Ask(ReadData) && Ask(JoinNewPvpTour));
        UIPvpTournament.Instance.Show();
        game.Run(1);
        // Leaving through the play button is what marks the page for return. It must be gone in
        // the other scene and open by itself once the first scene is back.
        UIPvpTournament.Instance.btnPlay.Click();
        game.Run(1);
        WaitScene.LoadScene("Upgrade");
        game.Run(4);
        Assert.False(UIPvpTournament.hasInstance);
        WaitScene.LoadScene("EndLessChose");
        Assert.True(game.RunUntil(static () => UIPvpTournament.hasInstance, 10));
    }

    [Fact]
    public void A_row_of_wins_counts_as_its_longest()
    {
        now = now.AddDays(1).AddHours(4);
        Assert.True(Ask(JoinNewPvpTour));
        Assert.Equal((PvpTourType.WinStreak, 30), (pvpTournamentData.Type, pvpTournamentData.records.Count));
        // Two wins, a loss and a win leave a current row of 1, while the longest, 2, is what
        // stands on the board.
        foreach (var isWon in new[] { true, true, false, true })
        {
            ScorePvpTour(isWon ? 1 : 0, (int)PvpTourType.WinStreak);
            game.Step(6);
        }
        Assert.Equal((1, 2), (pvpTournamentData.currentPoint, pvpTournamentData.point));
    }
}
