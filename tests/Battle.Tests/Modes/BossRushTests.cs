/*
 * Plays the boss rush through its pages and scenes, with LocalWorld.Answer replying in place of a
 * web server. Game() prepares a player, Open() brings him to the home page, Fight() starts a
 * battle from there, and Join() fetches the league state that tests read from
 * GAMESTATE.raidLeague. Progress is written straight into the stored values, mostly before the
 * page that reads them opens. Tests about days and seasons replace both delegates of MachineClock
 * after Game() has run and then move a captured variable.
 */
using static Torvane.NewbieEventManager;

namespace Torvane;

/// <summary>The boss rush from its ladder to the end of a season, with the local world as its service.</summary>
public class BossRushTests
{
    /// <summary>
    /// The ship is set here because a player without one is sent to the picker when he presses
    /// play, and no fight would start.
    /// </summary>
    static TestGame Game(int level = 20)
    {
        var game = new TestGame();
        Web.Server = LocalWorld.Answer;
        DecodeData.Set(GAMESTATE.LEVEL, level);
        SetBossRushShip(2);
        return game;
    }

    /// <summary>
    /// Returns the screen of this load; after another Open() the caller has to go on with the new
    /// one.
    /// </summary>
    static UIBossRush Open(TestGame game)
    {
        game.Load("BossRushHome");
        game.Run(1.5);
        return Scenes.Find<UIBossRush>();
    }

    /// <summary>
    /// The wait is on the scene's name, so a press that is refused fails here and not somewhere
    /// later in the test.
    /// </summary>
    static void Fight(TestGame game, Button play)
    {
        game.Press(play);
        Assert.True(game.RunUntil(static () => Scenes.Current == "BossRush", 20));
        game.Run(0.5);
    }

    /// <summary>
    /// Turns the callback into a return value by running the game until the reply is there, so a
    /// missing answer fails here and never reaches the caller as null.
    /// </summary>
    static ReadTopBossRushResponse Ranking(TestGame game)
    {
        ReadTopBossRushResponse ranking = null;
        BossRushRequests.ReadTopBossRush(reply => ranking = reply);
        Assert.True(game.RunUntil(() => ranking != null, 5));
        return ranking;
    }

    /// <summary>
    /// Joining also hands in fights that are still owed and closes seasons that have ended, so
    /// tests call it again to see what the league counts by now.
    /// </summary>
    static void Join(TestGame game)
    {
        BossRushRequests.JoinBossRush(static isJoined => Assert.True(isJoined));
        game.Run(1);
    }

    [Fact]
    public void The_list_of_events_tells_the_season_before_anybody_has_been_there()
    {
        using var game = Game();
        game.Load("Home");
        CardPage.Show(Shelf.Events);
        game.Run(2);
        var card = CardAttribute.Of(Shelf.Events).Single(static card => card.Name == "btn_boss_rush");
        // The spaces around the number keep season 1 from being found in 12. Nobody has joined
        // yet, so the card has to work the season out from the time.
        Assert.Contains($" {Round.At(TimeFromToGoogle.UtcNow, 7).Number} ", card.Line());
        Assert.InRange(card.Left().TotalDays, 0, 7);
        GAMESTATE.raidLeague.claimable = true; // the award of the last one
        Assert.Equal(1, card.Sign());
    }

    /// <summary>What ends after its season counts for the ladder, and not for the league.</summary>
    [Theory, InlineData(0), InlineData(7)]
    public void A_first_win_pays_and_leads_to_the_next_level(int daysOfFight)
    {
        var passed = TimeSpan.Zero;
        using var game = Game();
        // The previous Elapsed is kept because the new one adds to it; a lambda that read
        // MachineClock.Elapsed itself would call itself without end. Both clocks shift by the same
        // amount when passed changes.
        var (begun, elapsed) = (new DateTime(2026, 7, 1, 12, 0, 0, DateTimeKind.Utc), MachineClock.Elapsed);
        (MachineClock.UtcNow, MachineClock.Elapsed) = (() => begun + passed, () => elapsed() + passed.TotalSeconds);
        var screen = Open(game);
        Fight(game, screen.btnPlay);
        // One of two free turns is spent, the ship is the one from Game() (typeBull counts from 0,
        // hence the 1), and level 1 gives 90 seconds.
        Assert.Equal((1, 2, 90f), (GetBossRushFreeTurn(), PlayerController.Instance.typeBull + 1, BossRushGameManager.Instance.MAX_TIME));
        // Moved between the start of the fight and its win, so with 7 days the season is over when
        // the result comes in.
        passed = TimeSpan.FromDays(daysOfFight);
        GameManager.Instance.ShowWin();
        game.Run(2);
        // With 0 days the win brings coins and points, so the dialog has more than one reward.
        // With 7 days the points are 0 and the coins remain; the ladder goes on to level 2 either
        // way.
        var points = daysOfFight > 0 ? 0 : GetRaidPointByBossLv(1);
        var result = UIGameplay.instance.dialogWin.Get<UIBossRushEndgame>();
        Assert.Equal((GetRaidCoinByLeague(1, 1), points > 0), (GetBossRushCoin(), result.rewards.Transform.Count > 1));
        game.Press(result.btnOn);
        Assert.True(game.RunUntil(static () => Scenes.Current == "BossRushHome", 20));
        game.Run(1.5);
        Assert.Equal((2, 2, points), (GetBossRushLevel(), Scenes.Find<UIBossRush>().lvBossCurrent, GAMESTATE.raidLeague.point));
    }

    [Fact]
    public void Who_is_strong_begins_where_bosses_last()
    {
        using var game = Game();
        DecodeData.Set(GAMESTATE.LEVEL, 100);
        var first = Open(game).lvBossCurrent;
        Assert.Equal(0, BossRushSO.StarOf(first));
        // Levels count from 1 and the health table from 0. The first boss has 70 to 90 percent of
        // the health that the curve gives for level 100.
        Assert.InRange(bossRushSO.bossHP[first - 1] / DifficultyCurve.Of(100).Boss, 0.7f, 0.9f);
    }

    [Fact]
    public void Who_has_only_looked_in_while_he_was_weak_fights_the_boss_that_his_card_names()
    {
        using var game = Game(16);
        // A visit without a fight must leave nothing behind that holds the player at boss 1 once
        // he has grown to level 36.
        Assert.Equal(1, Open(game).lvBossCurrent);
        DecodeData.Set(GAMESTATE.LEVEL, 36);
        // Read before the page opens again, so the card has to find the new first boss by itself.
        var line = CardAttribute.Of(Shelf.Events).Single(static card => card.Name == "btn_boss_rush").Line();
        var first = Open(game).lvBossCurrent;
        Assert.Equal(bossRushSO.FirstOf(36), first);
        Assert.EndsWith(bossRushSO.BossOf(first).Name, line);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void After_a_video_the_fight_waits_for_the_player_whichever_way_he_goes_on(bool byPause)
    {
        using var game = Game();
        // With this flag the scene comes up with its prompt shown and its time stopped, until the
        // player goes on.
        isBossRushVideo = true;
        game.Load("BossRush");
        Assert.True(game.RunUntil(static () => BossRushGameManager.Instance.tapToPlay.Host.Active, 10));
        var before = Time.Now;
        game.Run(60);
        Assert.Equal(before, Time.Now);
        if (byPause)
        {
            // Losing and regaining the focus brings the pause page over the waiting fight. Its
            // resume button has to start the fight and remove the prompt, just as the back key
            // does.
            Frame.Focus(false);
            Frame.Focus(true);
            game.Run(0.5);
            game.Press(UIPause.Instance.btnResume);
        }
        else
            game.PressBack();
        game.Run(0.5);
        Assert.Equal((false, true), (BossRushGameManager.Instance.tapToPlay.Host.Active, GameManager.isPlaying));
    }

    [Fact]
    public void When_the_clock_runs_out_the_damage_counts()
    {
        using var game = Game();
        var screen = Open(game);
        Fight(game, screen.btnPlay);
        // Keeps the ship alive for longer than the test needs, so that the loss comes from the
        // clock.
        Player.Instance.SetInvul(200);
        Assert.True(game.RunUntil(static () => GameManager.aliveBosses.Count > 0, 10));
        BossRushGameManager.Instance.totalTime = 1;
        Assert.True(game.RunUntil(static () => UIGameplay.instance.dialogLose.Active, 12));
        game.Run(1);
        Assert.Equal((1, 1), (GetBossRushLevel(), GetBossRushFreeTurn()));
        Join(game);
        // How much damage is done varies, so a range is checked: from nothing to one point less
        // than a win gives.
        Assert.InRange(GAMESTATE.raidLeague.point, 0, GetRaidPointByBossLv(1) - 1);
    }

    [Fact]
    public void A_lost_fight_shows_the_points_that_the_league_counts()
    {
        // Not a whole number of hundredths, so the dialog and the league must cut it in the same
        // way: both have to come to 5.
        const float Lost = 0.059f;
        using var game = Game(60);
        bossRushLevel = Open(game).lvBossCurrent;
        UIBossRushEndgame.Settle(isWin: false, Lost, 12);
        Join(game);
        Assert.Equal((5, 5), (UIBossRushEndgame.PointsFor(Lost), GAMESTATE.raidLeague.point));
    }

    [Fact]
    public void A_boss_who_falls_in_the_last_second_is_beaten()
    {
        using var game = Game();
        var screen = Open(game);
        Fight(game, screen.btnPlay);
        Player.Instance.SetInvul(200);
        // Holds only with exactly one boss who is already running, so index 0 below is sure to
        // exist.
        Assert.True(game.RunUntil(static () => WKBossController.instances is [{ Running: true }], 10));
        WKBossController.instances[0].BossDes();
        BossRushGameManager.Instance.totalTime = 1;
        // Waits for either end, so a wrong game over stops the run at once and the next line tells
        // which it was.
        Assert.True(game.RunUntil(static () => UIGameplay.instance.dialogWin.Active || GameManager.state == GameManager.State.GameOver, 20));
        Assert.True(UIGameplay.instance.dialogWin.Active);
    }

    [Theory, InlineData(1, 1), InlineData(4, 2), InlineData(5, 3)]
    public void A_boss_has_harder_attacks_with_more_stars(int level, int difficulty)
    {
        using var game = Game();
        bossRushLevel = level;
        Assert.StartsWith($"LevelBoss4-{difficulty}", Content.Load(bossRushSO.BossOf(level).Path + "_BR").Make().Name);
    }

    [Fact]
    public void Whoever_comes_first_has_his_strongest_ship_and_without_one_pays_nothing()
    {
        using var game = Game();
        // A missing key means that he has never chosen, unlike a stored 0. Here the page picks for
        // him: ship 3, whose power is raised below.
        WKEncryptedData.DeleteKey(GAMESTATE.BOSS_RUSH_SHIP);
        DecodeData.Set(GAMESTATE.POWER_UP_SHIP2 + 3, 5);
        var screen = Open(game);
        Assert.Equal(3, GetBossRushShip());
        SetBossRushShip(0); // he takes it off, and it stays off
        screen = Open(game);
        // Without a ship the press opens the picker. Choosing there stores ship 1 and leaves both
        // free turns, as no fight has begun.
        game.Press(screen.btnPlay);
        game.Settle();
        Assert.True(UIBossRushPicker.hasInstance);
        UIBossRushPicker.Instance.Pick(1);
        game.Settle();
        Assert.Equal((1, 2), (GetBossRushShip(), GetBossRushFreeTurn()));
    }

    [Fact]
    public void Without_turns_the_door_is_shut_until_the_day_brings_new_ones()
    {
        using var game = Game();
        // Written past the setter, because SetBossRushFreeTurn(0) does not leave him without
        // turns: further down it plays the new day and opens the door.
        DecodeData.Set(GAMESTATE.BOSS_RUSH_FREE_TURN, 0);
        DecodeData.Set(GAMESTATE.BOSS_RUSH_CRYSTAL_TURN, 0);
        var screen = Open(game);
        Assert.True(screen.btnPlay.IsClosed);
        SetBossRushFreeTurn(0);
        // The same screen is looked at again without a reload, so it has to notice the new turns
        // itself.
        game.Run(1.5);
        Assert.False(screen.btnPlay.IsClosed);
    }

    /// <summary>With what it had cost him and his pilot.</summary>
    [Theory, InlineData(2), InlineData(0)]
    public void A_turn_is_given_back_when_the_program_dies_in_the_fight(int free)
    {
        const int Pilot = 3;
        using var game = Game();
        Start(game);
        // With 2 the fight takes a free turn, with 0 a crystal turn and its price, so both kinds
        // of payment are tried.
        DecodeData.Set(GAMESTATE.BOSS_RUSH_FREE_TURN, free);
        GoldInapp.UpdateCrystal(50, CollectCrystal.DailyGift, "", true, "", TransactionSource.None);
        PilotManager.SetPilotUnlock(Pilot, 1, PilotSource.NONE, "");
        PilotManager.SetPilotUsing(Pilot);
        var (before, rested) = (What(), PilotManager.GetPilotEnergy(Pilot));
        var screen = Open(game);
        Fight(game, screen.btnPlay);
        Assert.NotEqual(before, What());
        Assert.Equal(rested - ItemManager.costEnergyCampaign, PilotManager.GetPilotEnergy(Pilot));
        // The spent turn has to be stored before the kill. Otherwise the restart would read an
        // older state, and the turn would seem to be given back without any work.
        WKEncryptedData.Save(canSaveDuringGameplay: true);
        // The first restart pays back, and the second must find nothing more owed.
        for (var again = 0; again < 2; again++)
        {
            game.Restart(isKilled: true);
            Web.Server = LocalWorld.Answer;
            Start(game);
            Open(game);
            Assert.Equal((before, rested), (What(), PilotManager.GetPilotEnergy(Pilot)));
        }

        static void Start(TestGame game)
        {
            game.Load("Start");
            Assert.True(game.RunUntil(static () => Scenes.Current == "Home", 30));
        }

        static (int, int, int, int) What() => (GetBossRushFreeTurn(), GetBossRushCrystalTurn(), DecodeData.Get(GAMESTATE.CRYSTAl), ItemManager.GetPVPEnergy());
    }

    /// <summary>Then there are new turns, and the first of them cost less.</summary>
    [Fact]
    public void A_turn_that_the_program_did_not_survive_is_worth_as_much_on_the_next_day()
    {
        using var game = Game();
        DecodeData.Set(GAMESTATE.BOSS_RUSH_FREE_TURN, 0);
        DecodeData.Set(GAMESTATE.BOSS_RUSH_CRYSTAL_TURN, 1);
        DecodeData.Set(GAMESTATE.CRYSTAl, 50);
        Fight(game, Open(game).btnPlay);
        Assert.Equal(25, DecodeData.Get(GAMESTATE.CRYSTAl));
        WKEncryptedData.Save(canSaveDuringGameplay: true);
        game.Restart(isKilled: true);
        Web.Server = LocalWorld.Answer;
        // Plays the new day, which fills the crystal turns to 10. The lost fight then returns the
        // 25 crystals that it cost and no turn on top, hence 50 and 10.
        SetBossRushCrystalTurn(0);
        Open(game);
        Assert.Equal((50, 10), (DecodeData.Get(GAMESTATE.CRYSTAl), GetBossRushCrystalTurn()));
    }

    /// <summary>Earlier versions did not write down what a turn had cost.</summary>
    [Theory, InlineData("rush 0", 0), InlineData("rush 1", 20), InlineData("rush 1 CRYSTAL:15", 15), InlineData("rush 1 CRYSTAL", 0)]
    public void Every_price_comes_back_once(string stored, int crystals)
    {
        using var game = Game();
        DecodeData.Set(GAMESTATE.BOSS_RUSH_CRYSTAL_TURN, 2);
        // The note that a fight in progress leaves behind. A written price is taken as it is (15);
        // without one "rush 1" gives 20 and "rush 0" nothing, and CRYSTAL without a number gives
        // 0.
        WKEncryptedData.SetString("TurnInPlay", stored);
        for (var visit = 0; visit < 2; visit++)
        {
            Open(game);
            Assert.Equal((crystals, 2), (DecodeData.Get(GAMESTATE.CRYSTAl), GetBossRushFreeTurn()));
        }
    }

    [Fact]
    public void An_old_level_is_won_at_once_for_crystals_and_stays_in_view()
    {
        using var game = Game();
        DecodeData.Set(GAMESTATE.BOSS_RUSH_LV, 24);
        DecodeData.Set(GAMESTATE.CRYSTAl, 50);
        var screen = Open(game);
        Assert.False(screen.toggleInstant.Host.Active);
        // Three steps back lead from level 24 to 21, which is index 20 on the page and has to stay
        // selected to the end.
        for (var i = 0; i < 3; i++)
            screen.ClickBack();
        Assert.False(screen.videoCost.Host.Active);
        screen.OnToggleInstant(true);
        Assert.Equal((true, $"{GameplayConfig.instance.bric}"), (screen.videoCost.Host.Active, screen.videoCost.amount.Text));
        game.Press(screen.btnPlay);
        game.Settle();
        // A turn is spent as for a fight, and the price in crystals comes on top of it.
        Assert.Equal((GetRaidCoinByLeague(1, 21), 1, 50 - GameplayConfig.instance.bric),
            (GetBossRushCoin(), GetBossRushFreeTurn(), DecodeData.Get(GAMESTATE.CRYSTAl)));
        game.Run(2);
        game.Press(UIRewardAll.Instance.btnClaim);
        game.Run(2);
        Assert.Equal((20, GetRaidPointByBossLv(21)), (screen.indexSelect, GAMESTATE.raidLeague.point));
    }

    [Fact]
    public void A_fight_that_nobody_heard_of_is_told_later()
    {
        using var game = Game();
        Join(game);
        Web.Server = static _ => WebReply.Failed("no network");
        // A damage of 100 is a full win. The request fails, so the result has to be kept until the
        // next Join(), and the one after that must not hand it in again.
        BossRushRequests.DamageBossRush(1, 100);
        game.Run(20);
        Web.Server = LocalWorld.Answer;
        Join(game);
        Assert.Equal((2, GetRaidPointByBossLv(1)), (GAMESTATE.raidLeague.lvBoss, GAMESTATE.raidLeague.point));
        Join(game);
        Assert.Equal(GetRaidPointByBossLv(1), GAMESTATE.raidLeague.point);
    }

    [Fact]
    public void A_fight_whose_answer_is_lost_counts_once()
    {
        using var game = Game();
        Join(game);
        // The world takes the fight and only its answer is dropped. To the player's side this
        // looks like a request that never arrived, so when it comes again the world has to
        // recognise it.
        Web.Server = static request =>
        {
            LocalWorld.Answer(request);
            return WebReply.Failed("the answer is lost");
        };
        BossRushRequests.DamageBossRush(1, 50);
        game.Run(20);
        Web.Server = LocalWorld.Answer;
        Join(game);
        Assert.Equal(GetRaidPointByBossLv(1) / 2, GAMESTATE.raidLeague.point);
    }

    [Fact]
    public void Awards_come_also_after_a_clock_that_was_ahead()
    {
        using var game = Game();
        var (begun, day, elapsed) = (new DateTime(2026, 7, 1, 12, 0, 0, DateTimeKind.Utc), 0, MachineClock.Elapsed);
        (MachineClock.UtcNow, MachineClock.Elapsed) = (() => begun.AddDays(day), () => elapsed() + day * TimeSpan.SecondsPerDay);
        List<int> awarded = [];
        // From 900 to 907, from 0 to 7 and from 7 to 14 a season with a fight in it ends, so these
        // pay. Day 900 has nothing before it, and on day 0 nothing is owed.
        foreach (var next in new[] { 900, 907, 0, 7, 14 })
        {
            day = next;
            Join(game);
            if (GAMESTATE.raidLeague.claimable)
            {
                awarded.Add(day);
                BossRushRequests.ClaimBossRush(static isDone => Assert.True(isDone));
                game.Run(1);
            }
            // Without a fight on day 907 no award is left open when the clock falls back to 0.
            if (day != 907)
                BossRushRequests.DamageBossRush(1, 100);
            game.Run(1);
        }
        Assert.Equal([907, 7, 14], awarded);
    }

    [Fact]
    public void A_season_that_ends_while_the_game_is_closed_pays_once_and_moves_the_best_up()
    {
        var passed = TimeSpan.Zero;
        using var game = Game();
        var (begun, elapsed) = (new DateTime(2026, 7, 1, 12, 0, 0, DateTimeKind.Utc), MachineClock.Elapsed);
        (MachineClock.UtcNow, MachineClock.Elapsed) = (() => begun + passed, () => elapsed() + passed.TotalSeconds);
        DecodeData.Set(GAMESTATE.BOSS_RUSH_LV, 325);
        Join(game);
        for (var fight = 0; fight < 12; fight++)
        {
            // Alternates between levels 325 and 324 at 99 of 100, so no fight is a win, yet twelve
            // of them are enough for the first place.
            BossRushRequests.DamageBossRush(325 - fight % 2, 99);
            game.Run(0.5);
        }
        var ranking = Ranking(game);
        var (rows, place) = (ranking.arr, ranking.r);
        Assert.Equal((10, 1), (rows.Count, place));
        Assert.Equal(rows.OrderByDescending(static row => row.p).Select(static row => row.p), rows.Select(static row => row.p));

        // Nobody hears of the last fight until the season is over: then it counts for nothing.
        Web.Server = static _ => WebReply.Failed("no network");
        BossRushRequests.DamageBossRush(325, 99);
        game.Run(20);
        Web.Server = LocalWorld.Answer;
        // At least three seasons end in 23 days, yet he goes up by one league and gets one award,
        // which still names place 1 in league 1.
        passed = TimeSpan.FromDays(23);
        Join(game);
        Assert.Equal((2, 0, true, 1, 1),
            (GAMESTATE.raidLeague.league, GAMESTATE.raidLeague.point, GAMESTATE.raidLeague.claimable,
                GAMESTATE.raidLeague.seasonReward.r, GAMESTATE.raidLeague.seasonReward.lg));
        GAMESTATE.raidLeague.seasonReward.r = 2; // the first of the second league wins more
        // The second claim must add nothing. The table counts from 0, so [0][1][0] is the first
        // reward for place 2 in league 1.
        for (var i = 0; i < 2; i++)
        {
            BossRushRequests.ClaimBossRush(static isDone => Assert.True(isDone));
            game.Run(1);
            Join(game);
            Assert.Equal((bossRushSO.leagueReward[0][1][0].Amount, false), (GetBossRushCoin(), GAMESTATE.raidLeague.claimable));
        }
    }

    [Theory, InlineData(3, "CLAIM"), InlineData(4, "OK")]
    public void Only_who_has_won_something_is_told_to_claim_it(int place, string button)
    {
        using var game = Game();
        Open(game);
        // Written by hand, since the place decides here: in league 1 the third still wins
        // something, the fourth does not.
        GAMESTATE.raidLeague.seasonReward = new() { ss = 12, lg = 1, r = place };
        UIBossRushLeagueInfo.Show(isClaim: true);
        Assert.Equal(button, UIBossRushLeagueInfo.Instance.btnClaim.Text);
    }

    [Fact]
    public void Whoever_looks_on_while_a_season_ends_sees_the_next_one()
    {
        var passed = TimeSpan.Zero;
        using var game = Game();
        var (begun, elapsed) = (new DateTime(2026, 7, 1, 12, 0, 0, DateTimeKind.Utc), MachineClock.Elapsed);
        (MachineClock.UtcNow, MachineClock.Elapsed) = (() => begun + passed, () => elapsed() + passed.TotalSeconds);
        Open(game);
        var season = GAMESTATE.raidLeague.season;
        // The test sends no request of its own; the open page has to fetch the new season within
        // three seconds.
        passed = TimeSpan.FromDays(7);
        game.Run(3);
        Assert.Equal(season + 1, GAMESTATE.raidLeague.season);
    }

    /// <summary>
    /// League, place and expected move, chosen at the borders: in league 3 place 4 goes up, 5 stays
    /// and 8 goes down. Place 10 of league 1 and place 1 of league 5 stay, having nowhere to go.
    /// </summary>
    [Theory]
    [InlineData(1, 5, 1), InlineData(1, 6, 0), InlineData(1, 10, 0), InlineData(3, 4, 1), InlineData(3, 5, 0), InlineData(3, 8, -1), InlineData(5, 1, 0), InlineData(5, 10, -1)]
    public void Places_lead_up_and_down(int league, int place, int move) => Assert.Equal(move, LocalWorld.MoveInLeague(league, place));

    [Fact]
    public void Each_of_the_goods_is_sold_once_until_there_are_new_ones()
    {
        using var game = Game();
        SetBossRushCoin(1000);
        RenewBRShop();
        UIBossRushShop.Show();
        game.Settle();
        var shop = UIBossRushShop.Instance;
        // Read before buying, because a renewal may put other goods in place 1.
        var cost = raidShopSO.itemSlot[GetItemBRShopSale(1)].cost;
        shop.ClickBuy(1);
        shop.ClickBuy(1);
        Assert.Equal(1000 - cost, GetBossRushCoin());
        // Nine crystals pay exactly for the two renewals below, which also clear the sold mark of
        // place 1.
        DecodeData.Set(GAMESTATE.CRYSTAl, 9);
        shop.ClickRenewCrystal();
        shop.ClickRenewCrystal();
        Assert.Equal((0, 0, 2), (DecodeData.Get(GAMESTATE.CRYSTAl), GetItemBRShopBuyed(1), GetRemainRenewRushShop(0)));
        SetRemainRenewRushShop(1, 1); // the video of the day is seen
        shop.SetInfoItem();
        Assert.Equal((true, false), (shop.btnRenew.Interactable, shop.btnRenewVideo.Interactable));
        SetRemainRenewRushShop(0, 3); // five times for crystals, too
        shop.SetInfoItem();
        Assert.False(shop.btnRenew.Interactable);
    }

    [Fact]
    public void A_shop_that_lies_open_at_midnight_shows_what_it_sells()
    {
        var passed = TimeSpan.Zero;
        using var game = Game();
        var (begun, elapsed) = (new DateTime(2026, 7, 1, 12, 0, 0, DateTimeKind.Utc), MachineClock.Elapsed);
        (MachineClock.UtcNow, MachineClock.Elapsed) = (() => begun + passed, () => elapsed() + passed.TotalSeconds);
        // Read for its effect alone: the calendar has to exist and to have run before the day
        // changes.
        _ = Calendar.Instance;
        game.Run(2);
        UIBossRushShop.Show();
        for (var day = 0; day < 5; day++)
        {
            SetBossRushVideoTurn(-1); // used
            passed += TimeSpan.FromDays(1);
            game.Run(2);
            Assert.Equal(2, GetBossRushVideoTurn());
            // Compares the prices on the buttons with the goods in stock, so a shop that renews
            // its goods without drawing them again fails. Over five days equal prices are unlikely
            // to hide that.
            Assert.Equal(Enumerable.Range(0, 3).Select(static place => raidShopSO.itemSlot[GetItemBRShopSale(place)].cost),
                UIBossRushShop.Instance.btnExchange.Select(static button => int.Parse(button.amount.Text, System.Globalization.CultureInfo.InvariantCulture)));
        }
    }

    [Fact]
    public void Every_level_has_a_boss_who_is_there()
    {
        using var game = Game();
        Assert.All(Enumerable.Range(1, SyncDataUtil.MAX_BOSS_RAID_LV), static level => Assert.True(Content.Exists(bossRushSO.BossOf(level).Path)));
        // Levels 1 and 5 share a boss, and level 6 brings another.
        Assert.Equal(bossRushSO.BossOf(1), bossRushSO.BossOf(5));
        Assert.NotEqual(bossRushSO.BossOf(5), bossRushSO.BossOf(6));
        var times = Enumerable.Range(1, SyncDataUtil.MAX_BOSS_RAID_LV).Select(BossRushGameManager.TimeOf).ToArray();
        // Neighbouring levels may have equal times, but no higher level a shorter one.
        Assert.Equal(times.Order(), times);
        Assert.True(times[^1] > times[0]); // who lasts longer leaves more time
    }
}
