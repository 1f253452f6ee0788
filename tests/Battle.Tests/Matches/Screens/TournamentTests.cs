/*
 * Plays the tournament that runs in tours through the day, from the paid start of a run to the
 * place, the prize and the letter that brings a forgotten one. Names without an owner, such as
 * State, Claim and JoinTournament, come from TournamentHandler by the static using. Begin sets
 * clock, server and player and then calls Look, which moves the clock and loads the tour; Fly
 * reports a run without a battle, while some tests fly in the real scene. A restart must be
 * followed by Begin before the handler is asked again. The clock starts at 01:00, so 2.5 hours
 * lead into the paying time and 4 into the next tour.
 */
using System.Globalization;
using static Torvane.TournamentHandler;

namespace Torvane;

public sealed class TournamentTests : IDisposable
{
    readonly TestGame game = new();
    DateTime now = new(2026, 12, 29, 1, 0, 0, DateTimeKind.Utc);

    public TournamentTests()
    {
        // Every start costs 1000, so this is enough for five runs that are not paid back.
        GoldInapp.UpdateGold(5000, CollectGold.Campaign, PVPType.PvP1vs1);
        Begin();
    }

    /// <summary>
    /// Clock and server must stand before Init and Look, because Look already asks for the tour of
    /// the present hour.
    /// </summary>
    void Begin()
    {
        var began = now;
        (MachineClock.UtcNow, MachineClock.Elapsed, MachineClock.Offset) = (() => now, () => (now - began).TotalSeconds, static () => TimeSpan.Zero);
        Web.Server = LocalWorld.Answer;
        Init("me", "me", "Me", false);
        Look();
    }

    static int Gold => DecodeData.Get(GAMESTATE.GOLD);

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Moves the clock first and loads afterwards, so that the tour read is that of the new hour.
    /// It fails if no reply comes in time or if the reply reports false.
    /// </summary>
    void Look(double hours = 0)
    {
        now = now.AddHours(hours);
        var isRead = false;
        LoadCurrentScate(isDone => isRead = isDone);
        game.Run(1);
        Assert.True(isRead);
    }

    /// <summary>
    /// A whole run in short: pay, begin, report the wave with a flying time of 12:34. It needs a
    /// tour that is going on and 1000 gold, or the join fails.
    /// </summary>
    void Fly(int wave)
    {
        Assert.True(JoinTournament());
        BeginRun();
        SendUserMatchInfo(wave, "12:34", null);
        game.Run(1);
    }

    /// <summary>
    /// Letters without items, such as the one that only tells a place, are left out here but
    /// counted in Letters.
    /// </summary>
    Inbox[] Prizes() => [.. Letters().Where(static letter => letter.itemsType.Length > 0)];

    Inbox[] Letters()
    {
        Inbox[] letters = null;
        RequestBehaviour.PostRequest(new FetchGlobalInboxRequest { userId = "me" }, reply => letters = [.. reply.records]);
        game.Step(3);
        return letters;
    }

    [Fact]
    public void Tours_fill_the_day_one_after_another()
    {
        var states = new List<(EventState, string)>();
        // Walks 96 quarters of an hour, from 01:00 to 00:45 the next day, and notes only changes
        // of state or tour. An empty list gives a default with a null Id, so the first state is
        // noted too. Six tours with two states each and the first state of the next day make 13.
        for (var quarter = 0; quarter < 24 * 4; quarter++, now = now.AddMinutes(15))
            if (states.LastOrDefault() is var last && last != (State, Current.Id))
                states.Add((State, Current.Id));
        Assert.Equal(13, states.Count(static state => state.Item1 is EventState.OnGoing or EventState.OnRewarding));
        Assert.Equal((EventState.OnGoing, "2026/12/30 00:00:00"), states[^1]);
        now = new(2026, 12, 29, 23, 25, 0, DateTimeKind.Utc);
        Assert.Equal((EventState.OnRewarding, 35), (State, UntilNext.TotalMinutes));
    }

    /// <summary>
    /// A tour that is 40 seconds old may show no wave above 3, one of 400 seconds must show some,
    /// and no row may have a longer flight than the tour's age.
    /// </summary>
    [Theory, InlineData(40), InlineData(400)]
    public void Nobody_has_flown_for_longer_than_the_tour_has_lasted(int seconds)
    {
        now = now.Date;
        // Divided by 3600.0, as a whole number would make both cases 0 hours.
        Look(seconds / 3600.0);
        Assert.Equal(seconds > 60, Detail.records.Any(static record => record.wave > 3));
        // The time is minutes and seconds. Without the "00:" in front, TimeSpan.Parse would take
        // it for hours and minutes.
        Assert.All(Detail.records, record => Assert.InRange(TimeSpan.Parse("00:" + record.maTime, CultureInfo.InvariantCulture).TotalSeconds, 1, seconds));
    }

    [Fact]
    public void A_run_is_paid_for_when_it_begins()
    {
        var before = Gold;
        Assert.True(JoinTournament());
        Assert.Equal(before - 1000, Gold);
        // BeginRun has not been called, so closing the open entry gives the 1000 back. After Fly
        // the same call returns nothing, since the run has begun.
        MatchLedger.LoseOpen(); // the program ended while it loaded
        Assert.Equal(before, Gold);
        Fly(20);
        MatchLedger.LoseOpen();
        Assert.Equal((before - 1000, 20, true), (Gold, BestWave, IsRecord));
        Fly(12);
        // A weaker run costs its 1000 as well but leaves the best wave at 20 and is no record.
        Assert.Equal((before - 2000, 20, false), (Gold, BestWave, IsRecord));
    }

    [Fact]
    public void A_place_far_down_is_told_as_well()
    {
        now = now.AddHours(2);
        // The first start is at 03:00 and each Look goes four hours on, so every round flies in
        // another tour. Place 11 or lower brings no item, which is why there is one letter and no
        // prize.
        for (var tour = 0; tour < 3; tour++) // who does not read has one letter, not one from each
        {
            Fly(2);
            Assert.InRange(MyTopPosition, 11, 100);
            Look(4);
        }
        Assert.Equal((0, 1), (Prizes().Length, Letters().Count(static letter => letter.ibId.StartsWith("tour", StringComparison.Ordinal))));
    }

    /// <summary>
    /// The flight ends at wave 12 with no earlier run, an equal one and a better one. Only the
    /// first is a record: reaching the same wave again does not count as one.
    /// </summary>
    [Theory, InlineData(0, "txt_new_record"), InlineData(12, "title_tournament"), InlineData(15, "title_tournament")]
    public void A_flight_knows_its_place_and_shows_it_to_who_leaves(int best, string title)
    {
        const int Wave = 12;
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        Look(2);
        if (best > 0)
            Fly(best);
        Assert.Equal(Detail.records.OrderByDescending(static row => (row.wave, row.maTime)), Detail.records); // of equal ones the longer
        var counts = Math.Max(best, Wave);
        // The place is foretold before the flight, with the shortest time there is, so rows with
        // the same wave stay ahead. With a best of 15 the flight of 12 does not count, and the
        // place is that of 15.
        var (place, next) = PlaceOf(counts, "00:00");
        Assert.True(place > 1 && next.wave >= counts);
        Assert.True(JoinTournament());
        game.Load("GameTournament");
        Assert.True(game.RunUntil(static () => GameManager.isPlaying && GameManager.Instance.countMove == ShipFlight.InPlay, 10));
        game.Run(1);
        // The wave is set by hand instead of flown, and only once the ship is in play, when a
        // battle can be left with a result.
        LevelManager.Instance.coutWave = Wave;
        game.LeaveBattle();
        Assert.True(game.RunUntil(static () => UIGameplay.instance.dialogEndless.Active, 3));
        game.Run(2);
        Assert.Equal((place, counts), (MyTopPosition, BestWave));
        var result = UIGameplay.instance.dialogEndless.Get<DialogEndTour>();
        Assert.Equal((LocalizationManager.GetLocalizedValue(title), LocalizationManager.GetLocalizedValue("txt_wave_x", Wave)), (result.frame.title.Text, result.txtHead.Text));
        if (best > 0)
            Assert.Contains(LocalizationManager.GetLocalizedValue("txt_wave_x", best), result.txtBelow.Text, StringComparison.Ordinal);
        game.Press(result.btnOn);
        Assert.Equal("Tournament", WaitScene.Instance.nameSceneNext);
    }

    [Fact]
    public void Who_has_beaten_all_waves_sees_his_place()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        Assert.True(JoinTournament());
        game.Load("GameTournament");
        Assert.True(game.RunUntil(static () => GameManager.isPlaying && GameManager.Instance.countMove == ShipFlight.InPlay, 10));
        var (level, last) = (LevelManager.Instance, TournamentLevelGenerator.Instance.levels.Count);
        // The indices end at last - 1, so ShowWave finds no wave to send and the run ends as won.
        // The ship then leaves over the upper edge before the place is shown.
        level.waveIndex = level.coutWave = last;
        BattleMode.Current.ShowWave(level);
        Assert.True(game.RunUntil(static () => UIGameplay.instance.dialogEndless.Active, 6));
        Assert.True(PlayerController.Instance.mTransform.Position.Y > ItemManager.sizeYCamera);
        game.Run(2);
        Assert.Equal((last, 1), (BestWave, MyTopPosition));
    }

    /// <summary>Also after all waves of the campaign have come and may come again.</summary>
    [Fact]
    public void Its_enemies_grow_up_to_a_limit()
    {
        var waves = new TournamentLevelGenerator();
        waves.Init(1);
        waves.GenerateLevel();
        // The strength grows from 7 to 56, eight times the first. The greatest equals the last, so
        // no earlier wave is above the limit.
        Assert.Equal((7, 56, 56), (waves.levels[0].enemyHP, waves.levels.Max(static wave => wave.enemyHP), waves.levels[^1].enemyHP));
    }

    [Fact]
    public void The_best_take_their_prize_once_when_the_tour_is_over()
    {
        Fly(50);
        Look();
        Assert.Equal((1, false), (MyTopPosition, IsShowClaimButton));
        Look(2.5);
        Assert.Equal((EventState.OnRewarding, 1, true), (State, MyTopPosition, IsShowClaimButton));
        Assert.False(JoinTournament());
        var crystals = GoldInapp.Balance("crystal");
        // Both claims come before any frame has run, and still only 5 crystals arrive. As the
        // prize was taken, the next tour starts at zero and brings no letter.
        Claim(null);
        Claim(null);
        game.Run(1);
        Assert.Equal((crystals + 5, false), (GoldInapp.Balance("crystal"), IsShowClaimButton));
        Look(1);
        Assert.Equal((EventState.OnGoing, 0, 0), (State, BestWave, MyTopPosition));
        Assert.Empty(Prizes());
    }

    [Fact]
    public void Who_becomes_stronger_keeps_his_place_until_the_next_tour()
    {
        Fly(50);
        // The new power comes after the run and before the tour ends. The league stays 1 through
        // the paying time, so place and prize hold, and becomes 3 with the next tour.
        GameContext.Instance.UserFootprint.cp = 700_000; // two leagues above, from the next start on
        Look(2.5);
        Assert.Equal((1, 1, true), (ItemManager.tournamentLeague, MyTopPosition, IsShowClaimButton));
        Look(1);
        Assert.Equal(3, ItemManager.tournamentLeague);
    }

    /// <summary>
    /// The number is how many frames pass between the claim and the kill. Whether the first claim
    /// was paid by then or not, the claim after the new start must bring the sum to exactly 5
    /// crystals.
    /// </summary>
    [Theory, InlineData(0), InlineData(1), InlineData(2)]
    public void A_prize_comes_once_whenever_the_program_is_killed(int frames)
    {
        Fly(50);
        Look(2.5);
        game.CatchUp();
        var crystals = GoldInapp.Balance("crystal");
        Claim(null);
        game.Step(frames);
        game.Restart(isKilled: true);
        Begin();
        Claim(null);
        game.Run(1);
        Assert.Equal((crystals + 5, false), (GoldInapp.Balance("crystal"), IsShowClaimButton));
    }

    /// <summary>The program dies while he flies, and is there again before the tour ends, while it pays, or later.</summary>
    [Theory, InlineData(0), InlineData(2.5), InlineData(30)]
    public void A_run_that_the_program_did_not_survive_counts(double hoursAway)
    {
        const int Wave = 15;
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        Assert.True(JoinTournament());
        game.Load("GameTournament");
        Assert.True(game.RunUntil(static () => GameManager.isPlaying && GameManager.Instance.countMove == ShipFlight.InPlay, 10));
        game.Run(1);
        // ShowWave counts one up from this index, so 14 leads to wave 15. The test reports no
        // result itself: the new start has to find the run and count it.
        LevelManager.Instance.waveIndex = Wave - 1;
        BattleMode.Current.ShowWave(LevelManager.Instance);
        game.Run(1);
        game.CatchUp();
        game.Restart(isKilled: true);
        now = now.AddHours(hoursAway);
        Begin();
        // After 30 hours the tour is over and others have followed, so the prize is a single
        // letter. After 0 or 2.5 hours the run stands in its own tour, and the button shows only
        // in the paying time and for a place that has a reward.
        if (hoursAway > 4)
        {
            Assert.Single(Prizes());
            return;
        }
        Assert.Equal((Wave, true), (BestWave, MyTopPosition > 0));
        Assert.Equal(hoursAway > 0 && RewardOf(MyTopPosition).Length > 0, IsShowClaimButton);
    }

    [Fact]
    public void A_forgotten_prize_comes_by_mail_whenever_the_player_does()
    {
        Fly(50);
        now = now.AddDays(30);
        Assert.Equal([5, 1], Assert.Single(Prizes()).itemsAmount);
        // Fetched a second time, the letter is still the only one: reading the mail must not write
        // the prize again.
        Assert.Single(Prizes());
        ReadTopAllTournamentResponse all = null;
        RequestBehaviour.PostRequest(new ReadTopAllTournamentRequest { userId = "me", size = 100 }, reply => all = reply);
        game.Step(3);
        Assert.Equal((101, 100), (all.records.Count, all.records[^1].score));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_tour_that_a_clock_which_was_ahead_had_ended_goes_on_and_pays_once(bool isLetterOpened)
    {
        Fly(50);
        // The hours go from 01:00 to 06:00, where the prize has come as a letter, back to 01:30 in
        // the same tour, and on to 03:30, when it pays.
        Return(5);
        var letter = Assert.Single(Prizes());
        // The letter is taken only in the first case, as && stops before Take in the other.
        Assert.Equal(isLetterOpened, isLetterOpened && Mail.Take(letter) != null);
        Return(-4.5);
        Assert.Equal((50, 1), (BestWave, MyTopPosition));
        Return(2);
        var crystals = GoldInapp.Balance("crystal");
        Claim(null);
        // An opened letter has paid already, so the claim adds 0. An unopened one leaves 5 to the
        // claim and loses its gift, so the prize cannot come by both ways.
        Assert.Equal((crystals + (isLetterOpened ? 0 : 5), false), (GoldInapp.Balance("crystal"), Mail.HasGift(letter)));

        void Return(double hours)
        {
            game.Restart(isKilled: false);
            now = now.AddHours(hours);
            Begin();
        }
    }
}
