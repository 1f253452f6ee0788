/*
 * Plays battles to the moment of victory or death, ends the program there and checks after a new
 * start what the player owns. A test sets the saved progress, notes the balances, pays a fare or
 * begins a mission, and then brings the end about by hand through GameManager.state, BossDes or
 * Die. Restart ends the program, either in order or, with isKilled, cut off; loading Start and
 * waiting for Home gives the game its chance to settle what was left open. The later tests also
 * cover bosses that fall while the ship can still die or leave.
 */
namespace Torvane;

/// <summary>Some seconds lie between the last shot of a battle and its result, and the program may end in them.</summary>
public class VictoryPayTests
{
    const int Fare = 5;

    static readonly DateTime day = new(2027, 4, 28, 10, 0, 0, DateTimeKind.Utc); // of a tide

    /// <summary>
    /// Maps each battle scene to what must be chosen before it loads and to a reading of the
    /// balance that its victory raises. The readings are compared before and after, so they need
    /// not start at zero.
    /// </summary>
    static readonly Dictionary<string, (Action Choose, Func<float> Prize)> battles = new()
    {
        ["BossRush"] = (static () => GAMESTATE.raidLeague.league = NewbieEventManager.bossRushLevel = 1, static () => NewbieEventManager.GetBossRushCoin()),
        ["BossCampaign"] = (static () => GameManager.levelScene = 4, Gold),
        ["MiniBossMode"] = (static () => ItemManager.stageMiniSelect = 1, static () => ItemManager.GetMiniBossStage()),
        ["Terra"] = (static () => ItemManager.planetHero = 1, static () => HeroWorld.NextIn(1)),
        ["LevelHell"] = (static () => ItemManager.planetHero = 1, Gold),
        ["LevelEvent"] = (static () => GAMESTATE.version = EventCalendar.Tide(day).Number, static () => TideLevel.Won),
        ["LevelDailyChalenge"] = (static () => { }, Gold),
        ["Level"] = (static () => (ItemManager.isSpecialMode, ItemManager.levelSpecial) = (true, 2), static () => ItemManager.GetPassLevelSpecial(2)),
        ["BossWorldPlay"] = (static () => { }, static () => ItemManager.totalDameBossWorld),
    };

    public static TheoryData<string> Battles => [.. battles.Keys];

    /// <summary>Who closes the window has won. Who is cut off has either the prize or what the battle had cost, and never both.</summary>
    [Theory]
    [MemberData(nameof(Battles))]
    public void A_victory_pays_or_its_fare_comes_back(string scene)
    {
        var (choose, prize) = battles[scene];
        // The three cases place the payment: a second after the victory it is still open, so a cut
        // brings fare and turn back, while at 4.5 seconds the prize is already paid and nothing
        // returns. Closing in order pays even after one second.
        Assert.Equal((true, false, false), End(after: 1, isKilled: false));
        Assert.Equal((false, true, true), End(after: 1, isKilled: true));
        Assert.Equal((true, false, false), End(after: 4.5, isKilled: true));

        (bool IsPaid, bool IsFareBack, bool IsTurnBack) End(double after, bool isKilled)
        {
            using var game = new TestGame();
            MachineClock.UtcNow = static () => day;
            DecodeData.Set(GAMESTATE.LEVEL, 60);
            // The setter is given a difference, not a total. Starting from exactly 100 lets the
            // checks below recognise a returned fare by the same number.
            ItemManager.SetPVPEnergy(100 - ItemManager.GetPVPEnergy());
            GameManager.levelScene = 1;
            choose();
            WKEncryptedData.SetInt(GAMESTATE.EVENT_BOOSTER_VERSION, EventCalendar.Tide(day).Number);
            ItemManager.SetEventBooster(GAMESTATE.EVENT_BOOSTER_10, 1);
            ItemManager.SetEventBoosterUsing(GAMESTATE.EVENT_BOOSTER_10, true);
            BattleFare.Pay(Fare);
            BattleFare.TakeTurn("test");
            game.Load(scene);
            game.Run(1);
            _ = GameManager.Instance.eventDamageMult; // the first hit uses up a booster
            // Taken after the battle has loaded and before the victory, so that a rise can only
            // come from the end of this battle.
            var before = prize();
            ItemManager.totalDameInTurn = 100;
            GameManager.state = GameManager.State.WaitWin;
            game.Run(after);
            game.CatchUp();
            // Starting twice shows that the second start neither takes back nor repeats what the
            // first has settled: the energy must still be exactly 100.
            for (var start = 0; start < 2; start++)
            {
                game.Restart(isKilled);
                // The clock is set again after each restart, so that the day stays within the same
                // tide.
                MachineClock.UtcNow = static () => day;
                game.Load("Start");
                Assert.True(game.RunUntil(static () => Scenes.Current == "Home", 30));
            }
            // The booster shares the fate of the fare: it is there again if the energy is back at
            // 100 and used up otherwise.
            if (scene == "LevelEvent")
                Assert.Equal(ItemManager.GetPVPEnergy() == 100 ? 1 : 0, WKEncryptedData.GetInt(GAMESTATE.EVENT_BOOSTER_10));
            return (prize() > before, ItemManager.GetPVPEnergy() == 100, BattleFare.TurnsBack("test").Length > 0);
        }
    }

    /// <summary>Beginners may see one before the result.</summary>
    [Fact]
    public void Who_is_cut_off_at_an_offer_has_the_fare_of_his_mission_back()
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 20);
        WKEncryptedData.SetInt("DayTotalPlay", 1);
        Credit.Have(5000);
        Web.Server = LocalWorld.Answer;
        InAppManager.Visit();
        game.Run(0.2);
        // Noted before the mission takes its fare, so that equality at the end means it was
        // returned in full.
        var energy = ItemManager.GetPVPEnergy();
        Missions.Begin(2, isDrone: false, 0);
        Assert.True(game.RunUntil(static () => GameManager.isPlaying, 20));
        AdmobManager.Instance.handler = new("i", -1, 0);
        GameManager.state = GameManager.State.WaitWin;
        // The program has to be cut off while the offer is open, which is after the victory but
        // before the result.
        Assert.True(game.RunUntil(static () => UIStarterPack3Day.hasInstance, 10));
        game.CatchUp();
        game.Restart(isKilled: true);
        game.Load("Start");
        Assert.True(game.RunUntil(static () => Scenes.Current == "Home", 30));
        Assert.Equal((0, energy), (ItemManager.GetPassLevelSpecial(2), ItemManager.GetPVPEnergy()));
    }

    /// <summary>Nor lost it: the battle before has ended so.</summary>
    [Theory, InlineData(GameManager.State.Win), InlineData(GameManager.State.GameOver)]
    public void Who_leaves_while_a_battle_loads_has_not_won_it(GameManager.State last)
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        GameManager.levelScene = 60;
        // The state is static and still holds the end of the previous battle while the next one
        // loads. Leaving now must count neither as a win, which would raise the level above 60,
        // nor as a fight against the world boss.
        GameManager.state = last;
        game.Load(last == GameManager.State.Win ? "Level" : "BossWorldPlay");
        game.Restart();
        Assert.Equal((60, 0), (DecodeData.Get(GAMESTATE.LEVEL), AchivermentManager.playWorldBoss));
    }

    [Fact]
    public void A_boss_who_bursts_is_beaten_whatever_the_player_does()
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        (GameManager.levelScene, GameManager.difficultLevelBoss) = (4, 1);
        game.Load("BossCampaign");
        Assert.True(game.RunUntil(static () => GameManager.isPlaying && WKBossController.instances is [{ Running: true }], 20));
        // A minute of protection covers the wait of up to 20 seconds for the ship to be in play,
        // so that it cannot die before the boss does.
        Player.Instance.SetInvul(60);
        Assert.True(game.RunUntil(static () => GameManager.Instance.countMove >= ShipFlight.InPlay, 20));
        WKBossController.instances[0].BossDes();
        game.Run(0.5);
        // Going back while the boss bursts must not open the pause window, and leaving the program
        // right after it must still save the one star.
        UIGameplay.instance.GoBack();
        Assert.False(UIPause.hasInstance);
        game.Restart();
        Assert.Equal(1, OnlyBossTypeManager.StarsOf(4));
    }

    /// <summary>Its mines, its fires and its brood are still there while it bursts.</summary>
    [Fact]
    public void Nothing_that_a_beaten_boss_has_left_kills_the_ship()
    {
        using var game = new TestGame();
        (GameManager.levelScene, GameManager.difficultLevelBoss) = (4, 1);
        game.Load("BossCampaign");
        Assert.True(game.RunUntil(static () => GameManager.isPlaying && WKBossController.instances is [{ Running: true }], 20));
        WKBossController.instances[0].BossDes();
        game.Run(0.5);
        // Protection is cleared and the death forced, so that it is the beaten boss alone that
        // keeps the ship alive.
        Player.Instance.ClearInvulStatus();
        Player.Instance.Die(forced: true);
        Assert.Equal((GameManager.State.Playing, false), (GameManager.state, Player.Instance.isDie));
        Assert.True(game.RunUntil(static () => GameManager.state == GameManager.State.Win, 12));
    }

    /// <summary>The shots of a ship that leaves still fly, and what they bring down is beaten.</summary>
    [Theory]
    [InlineData("BossRush", 0), InlineData("BossRush", 1.9), InlineData("ClanBossPlay", 1)]
    public void A_boss_that_falls_while_the_ship_leaves_is_beaten(string scene, double after)
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        // The state of both modes is set whichever scene runs, as each reads only its own.
        NewbieEventManager.bossRushLevel = 1;
        GAMESTATE.clanBoss = new() { level = 4, startHp = 100_000, currHp = 100_000, maxDamage = 50_000 };
        game.Load(scene);
        Assert.True(game.RunUntil(static () => GameManager.isPlaying && WKBossController.instances is [{ Running: true }], 20));
        GameManager.Instance.Mode.WayOut();
        game.Run(after);
        // The boss falls 0, 1 or 1.9 seconds after the ship has begun to leave, and the battle
        // must still turn into a win.
        WKBossController.instances[0].BossDes();
        game.Run(12);
        Assert.Equal(GameManager.State.Win, GameManager.state);
    }

    [Fact]
    public void What_a_ship_has_cost_to_come_back_comes_back_with_a_battle_that_was_cut_off()
    {
        const int Pilot = 3;
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        DecodeData.Set(GAMESTATE.CRYSTAl, 50);
        ItemManager.SetGoldenLife(9, default, "");
        PilotManager.SetPilotUnlock(Pilot, 1, PilotSource.NONE, "");
        PilotManager.SetPilotUsing(Pilot);
        // Read before the mission begins, so that its fare is part of what has to come back.
        var before = What();
        Missions.Begin(2, isDrone: false, 0);
        // Three deaths in one battle, each undone by another means: crystals, a golden life and a
        // backup ship. All their costs must add up in what is returned.
        foreach (var revive in new Action[]
        {
            static () => UIGameplay.instance.ClickRelifeCrystal(), static () => UIGameplay.instance.ClickRelifeGold(),
            static () => UIGameplay.instance.ClickBackUpShipCrystal(3, 4, 1),
        })
        {
            // After a revival the ship has to be in play again before it can be killed the next
            // time.
            Assert.True(game.RunUntil(static () => GameManager.isPlaying && GameManager.Instance.countMove == ShipFlight.InPlay, 20));
            game.Run(1);
            Player.Instance.Die(true, "a test");
            Assert.True(game.RunUntil(static () => UIGameplay.instance.dialogSaveMe.Active, 10));
            revive();
            game.Settle();
            game.Press(DialogPauseAds.Instance.btnResume);
        }
        // Without this check the test would also pass if nothing had been spent at all.
        Assert.NotEqual(before, What());
        // Saves wait while a battle holds them, so the hold is released before the program is
        // killed.
        WKEncryptedData.Leave();
        game.Restart(isKilled: true);
        game.Load("Start");
        Assert.True(game.RunUntil(static () => Scenes.Current == "Home", 30));
        Assert.Equal(before, What());

        static (int, int, int, int) What() =>
            (DecodeData.Get(GAMESTATE.CRYSTAl), ItemManager.GetGoldenLife(), ItemManager.GetPVPEnergy(), PilotManager.GetPilotEnergy(Pilot));
    }

    /// <summary>The next fight begins before the scene of the last one is gone, and a killed one may follow another.</summary>
    [Fact]
    public void Each_of_several_battles_that_were_cut_off_comes_back()
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        GameManager.levelScene = 4;
        game.Load("BossCampaign");
        game.Run(1);
        GameManager.Instance.OutOfTime();
        game.Run(5);
        // Read after the lost battle and before the replay, so the fare of the replay must be back
        // at the end while that of the lost battle plays no part.
        var energy = ItemManager.GetPVPEnergy();
        UIGameplay.instance.ClickReplayLose();
        Die("rush", 1);
        Die("hunt", 3);
        Die("rush", 0);
        Assert.Equal((energy, 1, 2), (ItemManager.GetPVPEnergy(), BattleFare.TurnsBack("hunt").Length, BattleFare.TurnsBack("rush").Length));
        // Asking for the turns also hands them out: the two of "rush" were fetched by the line
        // above, so a second call finds none.
        Assert.Empty(BattleFare.TurnsBack("rush"));

        void Die(string mode, int turn)
        {
            // The turn is taken before the battle is ready, and in the first call while the replay
            // is only beginning.
            BattleFare.TakeTurn(mode, turn);
            game.Run(1.5);
            WKEncryptedData.Leave(); // the next battle may be on already, and saves wait for it
            // After the first call the player is at Home and the battle must be loaded anew; in
            // the first call the replay may already have brought it.
            if (Scenes.Current != "BossCampaign")
                game.Load("BossCampaign");
            Assert.True(game.RunUntil(static () => GameManager.isPlaying, 20));
            game.Restart(isKilled: true);
            game.Load("Start");
            Assert.True(game.RunUntil(static () => Scenes.Current == "Home", 30));
        }
    }

    /// <summary>
    /// Shared reading for the battles in the table that pay in gold.
    /// </summary>
    static float Gold() => DecodeData.Get(GAMESTATE.GOLD);
}
