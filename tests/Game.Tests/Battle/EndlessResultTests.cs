/*
 * Follows an endless run through its possible ends: lost, stage won, left and resumed, or cut
 * short by a tournament. Each test takes a running battle from Run, sets waves, lives or ship
 * directly instead of playing for them, and then presses the buttons and waits for the screens a
 * player would meet.
 */
namespace Torvane;

public class EndlessResultTests
{
    /// <summary>
    /// The level is stored before the scene loads. The game comes back once the first wave has
    /// begun, and the caller must dispose of it.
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
        LevelManager.Instance.coutWave = 9;
        GameManager.countSave = 9;
        GameManager.Instance.endlessLife = 0;
        var before = DecodeData.Get(GAMESTATE.GOLD);
        Player.Instance.Die(true, "a test");
        Assert.True(game.RunUntil(static () => UIGameplay.instance.dialogEndless.Active, 5));
        GameManager.Instance.ShowEndLess();
        game.PressBack(); // too early: there is no way on yet
        game.Run(2);
        var gold = new EndGameGoldManager().TotalEndlessGoldReward(9, []);
        // Lost in wave 9, the run counts 8 as its highest. Gold is compared as a gain, since some
        // may be there before.
        Assert.Equal((gold, 8), (DecodeData.Get(GAMESTATE.GOLD) - before, EndlessLevelGenerator.GetHighestWave()));
        Assert.Equal(0, WKEncryptedData.GetInt("SaveGameNew"));
        game.Press(UIGameplay.instance.btnHomeLose);
        Assert.Equal("Home", WaitScene.Instance.nameSceneNext);
    }

    [Fact]
    public void After_a_stage_another_run_can_be_prepared()
    {
        using var game = Run();
        EndlessLevelGenerator.WinStage();
        GameManager.Instance.ShowEndLessStageWin();
        Assert.True(game.RunUntil(static () => UIGameplay.instance.btnReplayWin.Host.Active, 10));
        game.Press(UIGameplay.instance.btnReplayWin);
        Assert.True(UICustomItem.Instance.isEndless);
    }

    [Fact]
    public void A_run_that_was_left_goes_on_with_its_ship_and_lives()
    {
        using var game = Run();
        Player.Instance.SetShip(2, 5);
        GameManager.Instance.endlessLife = 2;
        game.Press(UIGameplay.instance.btnPause);
        game.Press(UIPause.Instance.btnMenu);
        game.RunUntil(static () => Scenes.Current == "Home", 5);
        game.Load("EndLess");
        game.Run(3);
        // These are read from the scene loaded anew, so they must have been saved on leaving.
        Assert.Equal((2, 5, 2), (PlayerController.Instance.typeBull, PlayerController.Instance.levelBull, GameManager.Instance.endlessLife));
    }

    [Fact]
    public void The_end_of_a_tournament_closes_the_pause_and_then_the_battle()
    {
        using var game = Run();
        GameManager.Instance.kind = GamePlayMode.Tournament;
        LevelManager.Instance.coutWave = 7;
        game.Press(UIGameplay.instance.btnPause);
        GameManager.Instance.OnTournamentEvent(EventFireState.StartReward);
        // The pause has to go before the confirmation counts. Afterwards time must run at 1 again,
        // or the next scene would stand still.
        Assert.True(game.RunUntil(static () => DialogConfirm.hasInstance && !UIPause.hasInstance, 2));
        Assert.Equal((7, 1f, false), (WKEncryptedData.GetInt("HighWaveTournament"), Time.Scale, ItemManager.isPause));
    }
}
