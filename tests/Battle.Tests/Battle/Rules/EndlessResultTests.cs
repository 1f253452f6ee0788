/*
 * Plays the endless scene in a test game and checks what a run leaves behind when it is lost, won,
 * left, cut off or taken up again: gold, milestone, kept run, equipment and figures. Many tests
 * start from Run, then write straight into the managers' fields instead of playing up to the
 * moment they need. These managers are singletons and statics, so each test owns one game and
 * disposes it at its end. Tests about leaving load a scene again within the same game and compare
 * what comes back.
 */
namespace Torvane;

public class EndlessResultTests
{
    /// <summary>
    /// The caller owns the returned game and has to dispose it. Waiting for the first wave means
    /// that the tests change a battle under way, and a scene that never gets there fails here
    /// rather than in a later check.
    /// </summary>
    static TestGame Run()
    {
        var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 12);
        game.Load("EndLess");
        Assert.True(game.RunUntil(static () => LevelManager.Instance.coutWave == 1, 10));
        return game;
    }

    [Fact]
    public void A_lost_run_ends_with_its_gold_and_a_way_on()
    {
        using var game = Run();
        // The ninth wave is being played, so eight are beaten: the result shows 8/10 and the
        // highest wave is 8, while the gold is reckoned from 9.
        LevelManager.Instance.coutWave = 9;
        GameManager.Instance.SaveEndless(); // as each wave does
        GameManager.countSave = 9;
        // Without a life left the death below leads to the endless dialog, whereas the test that
        // leaves one life gets the save-me dialog.
        GameManager.Instance.endlessLife = 0;
        var before = DecodeData.Get(GAMESTATE.GOLD);
        Player.Instance.Die(true, "a test");
        Assert.True(game.RunUntil(static () => UIGameplay.instance.dialogEndless.Active, 5));
        GameManager.Instance.ShowEndLess();
        game.PressBack(); // too early: there is no way on yet
        game.Run(2);
        // The expected gold comes from the same calculation with no boss felled, so new reward
        // figures do not break the test.
        var gold = new EndGameGoldManager().TotalEndlessGoldReward(9, []);
        Assert.Equal(gold, Scenes.Find<BattleStatus>().gold.Value);
        Assert.True(new EndGameGoldManager().TotalEndlessGoldReward(9, [new() { level = 20 }]) > gold); // a boss pays, too
        Assert.Equal((gold, 8), (DecodeData.Get(GAMESTATE.GOLD) - before, EndlessLevelGenerator.GetHighestWave()));
        Assert.True(Sortie.Now.isBest);
        Assert.Equal("Waves beaten: 8/10", Scenes.Find<UIEndgameController>().txtWave.Text);
        // A lost run cannot be taken up again, although SaveEndless ran before the death.
        Assert.Equal(0, WKEncryptedData.GetInt("SaveGameNew"));
        game.Press(UIGameplay.instance.btnHomeLose);
        Assert.Equal("Home", WaitScene.Instance.nameSceneNext);
    }

    [Fact]
    public void After_a_stage_the_next_one_can_be_prepared()
    {
        using var game = Run();
        GameManager.Instance.ShowEndLessStageWin();
        Assert.Equal(1, AchivermentManager.timesPlayEndless);
        Assert.True(game.RunUntil(static () => UIGameplay.instance.btnNext.Host.Active, 10));
        Assert.False(UIGameplay.instance.btnReplayWin.Host.ActiveSelf);
        game.Press(Scenes.Find<UIEndgameController>().nextStage);
        Assert.True(UICustomItem.Instance.isEndless);
    }

    [Fact]
    public void What_a_stage_leaves_behind_reaches_the_ship_before_the_result()
    {
        using var game = Run();
        LevelManager.Instance.waveIndex = EndlessLevelGenerator.Instance.levels.Count;
        GameManager.Instance.typeEvolveDrop = 3;
        // The stone is still falling when the stage is won, and nothing here steers the ship to
        // it. The 3 expected at the end is the type set in typeEvolveDrop.
        PoolUtils.Spawn<ItemEvolveController>("BonusEvolve", new(2.5f, 5)).SetInfoStone(false);
        GameManager.Instance.ShowEndLessStageWin();
        Assert.True(game.RunUntil(static () => UIGameplay.instance.dialogWin.Active, 3));
        Assert.Equal([3], GameManager.Instance.stonesTaken);
    }

    /// <summary>
    /// The win may already be showing when the program closes, or not yet have begun. Both ways
    /// must end with milestone 2, no kept run and the same gold.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_closes_the_game_behind_the_last_boss_has_won_the_stage_once(bool isLeaving)
    {
        using var game = Run();
        LevelManager.Instance.coutWave = 10;
        LevelManager.Instance.waveIndex = EndlessLevelGenerator.Instance.levels.Count;
        const int OfStage = 3000;
        // The sum is fixed before the win can start. If the win paid once when shown and again on
        // quitting, the gold would end above it.
        var gold = DecodeData.Get(GAMESTATE.GOLD) + GameManager.Instance.GoldOfRun(10) + OfStage;
        if (isLeaving)
            GameManager.Instance.ShowEndLessStageWin();
        GameManager.Instance.SaveEndless(); // the back key
        Frame.Quit();
        Assert.Equal((2, false, gold), (EndlessLevelGenerator.GetSaveMileStone, GameManager.HasSavedRun, DecodeData.Get(GAMESTATE.GOLD)));
    }

    [Fact]
    public void So_has_who_closes_it_while_that_boss_bursts()
    {
        using var game = Run();
        // The index of the stage's last level, one below the count that the other tests use for a
        // finished stage, so that its boss still has to appear.
        LevelManager.Instance.waveIndex = EndlessLevelGenerator.Instance.levels.Count - 1;
        LevelManager.Instance.ShowEndless(checkMileStone: false);
        Assert.True(game.RunUntil(static () => WKBossController.instances.Count > 0, 10));
        Assert.False(GameManager.IsWon);
        // Nothing runs between the start of the death animation and the quit, so the win has to be
        // recognised from a boss that is still bursting.
        WKBossController.instances.ForEach(static boss => boss.PlayDieAnim());
        Frame.Quit();
        Assert.Equal((2, false), (EndlessLevelGenerator.GetSaveMileStone, GameManager.HasSavedRun));
    }

    [Fact]
    public void A_run_that_was_left_goes_on_with_its_ship_lives_boosters_pilots_and_figures()
    {
        using var game = Run();
        (ItemManager.activeBoom, ItemManager.typeActiveBomb, ItemManager.activeSupport, ItemManager.typeActiveSupport) = (true, 2, true, 1);
        (ItemManager.superPower, ItemManager.maxTimeFuel, GameManager.Instance.timeFuel) = (true, 60, 42);
        Player.Instance.SetShip(2, 5);
        (GameManager.Instance.endlessLife, GameManager.Instance.totalEnemiesKilled, TimeController.Instance.timebonus) = (2, 70, 300);
        PilotManager.SetPilotUnlock(2, 1, PilotSource.NONE, "");
        PilotManager.SetPilotUsing(2);
        ItemManager.isActivePilot = true;
        (Sortie.Now.isBest, Sortie.Now.lives, ItemInGamePlay.Instance.bombUseCount) = (true, 2, 2);
        // The index counts from zero, so 4 is shown as WAVE 05 after the return.
        EndlessLevelGenerator.Instance.waveIndex = 4;
        game.Press(UIGameplay.instance.btnPause);
        game.Press(UIPause.Instance.btnMenu);
        game.RunUntil(static () => Scenes.Current == "Home", 5);
        ItemManager.isActivePilot = false; // another battle, for which he was too tired
        ItemManager.SetPVPEnergy(0);
        game.Step();
        ItemManager.activeBoom = ItemManager.life = true; // chosen now
        game.Load("EndLess");
        // Place and time are already shown after half a second, but the rest of the run is only
        // checked after the longer wait below. Pressing back in between must not spoil what was
        // kept.
        game.Run(0.5);
        Assert.Equal(("WAVE 05", "300"), (BattleMode.Current.Place, TimeController.Instance.mesh.Text));
        game.PressBack(); // too early: what was kept is not taken up yet
        game.Run(3);
        Assert.True(ItemManager.isActivePilot && UIGameplay.instance.imgPilot.Host.Active && PilotManager.pilotIndex.Sum() > 0);
        Assert.Equal((2, 5, 2), (PlayerController.Instance.typeBull, PlayerController.Instance.levelBull, GameManager.Instance.endlessLife));
        // The clock runs on from the kept 300 during the seconds played since, hence a range
        // instead of one value.
        Assert.Equal((70, true), (GameManager.Instance.totalEnemiesKilled, TimeController.Instance.timebonus is >= 300 and < 310));
        Assert.Equal((true, BombType.Dragonfire, true, 1),
            (ItemManager.activeBoom, PlayerController.Instance.bombType, ItemManager.activeSupport, ItemManager.typeActiveSupport));
        Assert.Equal((true, false, 42, true), (ItemManager.superPower, ItemManager.activeInvi, GameManager.Instance.timeFuel, Sortie.Now.isBest));
        // Both counts were 2 when the run was left, and are 3 after a bomb and a life were chosen
        // anew before the return.
        Assert.Equal((3, "3"), (Sortie.Now.lives, GameManager.Instance.hud.btnBomb.uses.Text));
    }

    [Fact]
    public void Nothing_happens_any_more_to_a_run_that_was_left()
    {
        using var game = Run();
        (Sortie.Now.lives, GameManager.Instance.endlessLife) = (1, 1);
        // Due 0.2 after the pause is opened, this would save the run and then cost its last life.
        // The kept run must still have its one life after the return.
        GameManager.Instance.After(0.2f, static () =>
        {
            GameManager.Instance.SaveEndless(); // the next wave is there
            Player.Instance.Die(killSource: "a shot");
        });
        game.Press(UIGameplay.instance.btnPause);
        game.Press(UIPause.Instance.btnMenu);
        Assert.True(game.RunUntil(static () => Scenes.Current == "Home", 5));
        game.Step(2);
        Assert.Equal(1, Time.Scale);
        game.Load("EndLess");
        game.Run(3);
        Assert.Equal((1, 1), (Sortie.Now.lives, GameManager.Instance.endlessLife));
    }

    /// <summary>With items or crystals, and before he has pressed GO!.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Who_is_cut_off_after_he_has_paid_for_another_ship_still_has_his_run(bool isSpecial)
    {
        using var game = Run();
        ItemManager.SetGoldenLife(3, default, "");
        DecodeData.Set(GAMESTATE.CRYSTAl, 50);
        GameManager.Instance.endlessLife = 1;
        Player.Instance.Die(true, "a test");
        Assert.True(game.RunUntil(static () => UIGameplay.instance.dialogSaveMe.Active, 5));
        // While the offer stands there is no kept run. Paying has to bring it back, which the
        // check after the restart proves.
        Assert.False(GameManager.HasSavedRun);
        if (isSpecial)
            UIGameplay.instance.ClickRelifeSpecial(1);
        else
            UIGameplay.instance.ClickRelifeGold();
        game.Settle();
        WKEncryptedData.Leave(); // else the battle holds the save up
        game.Restart(isKilled: true);
        // Only the special way spends crystals, so the 50 are untouched exactly when isSpecial is
        // false. This shows that the payment outlived the kill along with the run.
        Assert.Equal((true, !isSpecial), (GameManager.HasSavedRun, DecodeData.Get(GAMESTATE.CRYSTAl) == 50));
    }

    [Fact]
    public void A_run_that_an_older_version_kept_goes_on_too()
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 12);
        // These plain keys must be written before the scene loads. Ship 1, weapon index 4 and 2
        // lives come back unchanged, and the 1 and 0 of the items become true and false.
        foreach (var (key, value) in new[]
        {
            ("SaveGameNew", 1), ("SaveLife", 2), ("SaveTypeShip", 1), ("SavePower", 4),
            ("SaveNumOfWave", 3), ("ActiveItemBoom", 1), ("ActiveItemInvi", 0), ("ActiveLife", 1),
        })
            WKEncryptedData.SetInt(key, value);
        game.Load("EndLess");
        game.Run(3);
        Assert.Equal((1, 4, 2), (PlayerController.Instance.typeBull, PlayerController.Instance.levelBull, GameManager.Instance.endlessLife));
        Assert.Equal((true, false, true), (ItemManager.activeBoom, ItemManager.activeInvi, ItemManager.life));
    }

    [Fact]
    public void What_a_battle_lends_goes_back_with_its_scene()
    {
        using var game = Run();
        // The setters count ships and drones from one, the arrays from zero: ship 4 is
        // evolveLevel[3] and drone 2 is indexSkinDrone[1]. The values written over them afterwards
        // stand for what a battle lends, and must be gone in the next scene.
        ItemManager.SetShipUnlockEvolve(4, 2);
        ItemManager.SetDroneSkinActive(2, 4);
        ItemManager.SetSuperWingUsing(6);
        ItemManager.SetSkinActive(4, 3);
        (ItemManager.evolveLevel[3], ItemManager.indexSkinDrone[1], ItemManager.indexSuperWing) = (0, 0, 1);
        ItemManager.DisableSkinSuperLeague();
        game.Load("Upgrade");
        Assert.Equal((2, 4, 6, 3), (ItemManager.evolveLevel[3], ItemManager.indexSkinDrone[1], ItemManager.indexSuperWing, ItemManager.GetSpaceshipSkinIndex(4)));
    }

    [Fact]
    public void The_end_of_a_tournament_closes_the_pause_and_then_the_battle()
    {
        using var game = Run();
        GameManager.Instance.Mode = BattleMode.Of(GamePlayMode.Tournament);
        LevelManager.Instance.coutWave = 7;
        WKEncryptedData.SetInt("HighWaveTournament", 9); // of an earlier run
        game.Press(UIGameplay.instance.btnPause);
        // The event arrives while the pause is open, so the pause must close by itself and give
        // back the time scale and isPause.
        GameManager.Instance.OnTournamentEvent(EventFireState.StartReward);
        Assert.True(game.RunUntil(static () => DialogConfirm.hasInstance && !UIPause.hasInstance, 2));
        // Wave 7 does not beat the earlier 9, so the record stays and only the figure of the
        // current run becomes 7.
        Assert.Equal((9, 7, 1f, false),
            (WKEncryptedData.GetInt("HighWaveTournament"), WKEncryptedData.GetInt("HighWaveCurrentTournament"), Time.Scale, ItemManager.isPause));
    }
}
