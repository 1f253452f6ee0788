/*
 * Checks how a battle counts deaths and revives: how many the reached level and vip allow, what
 * happens between a death and Relife, and what differs in endless, tournament and boss battles.
 * Battle() loads level 1 and runs until countMove is 2, while two tests load BossCampaign
 * themselves. The tests then kill the ship or set the state by hand, let the game run so that
 * dialogs can come up, and read the outcome from GameManager, Player and UIGameplay.
 */
namespace Torvane;

public class ReviveTests
{
    /// <summary>
    /// The scene played is level 1 whatever is passed; reached only sets the saved progress, which
    /// the number of revives depends on.
    /// </summary>
    static TestGame Battle(int reached = 2)
    {
        var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, reached);
        GameManager.levelScene = 1;
        game.Load("Level");
        Assert.True(game.RunUntil(() => GameManager.Instance.countMove == 2));
        return game;
    }

    /// <summary>
    /// Level and vip both count: at level 35 going from vip 4 to 5 adds a revive, and level 36 has
    /// that one even with vip 0. Hell mode gives 2 and the daily challenge 0 in each of these
    /// cases.
    /// </summary>
    [Theory]
    [InlineData(35, 4, 2)]
    [InlineData(35, 5, 3)]
    [InlineData(36, 0, 3)]
    [InlineData(68, 0, 4)]
    [InlineData(100, 9, 5)]
    public void Later_levels_allow_more_revives(int level, int vip, int revives)
    {
        using var game = Battle(level);
        ItemManager.vip = vip;
        Assert.Equal(revives, GameManager.Instance.GetMaxRevive());
        GameManager.Instance.Mode = BattleMode.Of(GamePlayMode.HellMode);
        Assert.Equal(2, GameManager.Instance.GetMaxRevive());
        GameManager.Instance.Mode = BattleMode.Of(GamePlayMode.DailyChallenge);
        Assert.Equal(0, GameManager.Instance.GetMaxRevive());
    }

    [Fact]
    public void A_lost_ship_comes_back_twice_and_the_third_death_is_the_end()
    {
        using var game = Battle();
        var ship = Player.Instance;
        // Progress at level 2 allows two revives, so both of these deaths must end in the
        // question. Relife then has to bring back the playing state, the ship and its protection.
        for (var death = 1; death <= 2; death++)
        {
            game.Run(4); // it is safe after each revive
            ship.Die(true, "a test");
            Assert.True(game.RunUntil(() => UIGameplay.instance.isShowSaveMe, 5));
            Assert.False(ship.Host.Active);
            UIGameplay.instance.HideSaveMe();
            GameManager.Instance.Relife(3);
            Assert.Equal(GameManager.State.Playing, GameManager.state);
            Assert.True(ship.Host.Active);
            Assert.True(ship.isInvul);
        }
        game.Run(4);
        // With both revives used up, the lose dialog comes without the question before it.
        ship.Die(true, "a test");
        Assert.True(game.RunUntil(() => UIGameplay.instance.dialogLose.Active, 5));
        Assert.False(UIGameplay.instance.isShowSaveMe);
        Assert.True(GameManager.Instance.checkGameOver);
    }

    /// <summary>The longer a wave lasts the less it withstands.</summary>
    [Fact]
    public void Enemies_do_not_tire_while_the_player_is_asked()
    {
        using var game = Battle();
        game.Run(4);
        Player.Instance.Die(true, "a test");
        game.Run(1);
        var before = LevelManager.Instance.WaveSeconds;
        game.Run(60);
        GameManager.Instance.Relife(3);
        // Exactly equal: neither the 60 seconds of waiting nor Relife itself may add to the age of
        // the wave. Only the second played afterwards does.
        Assert.Equal(before, LevelManager.Instance.WaveSeconds);
        game.Run(1);
        Assert.Equal(before + 1, LevelManager.Instance.WaveSeconds, 0.1f);
    }

    [Fact]
    public void An_endless_run_ends_with_its_last_life()
    {
        using var game = Battle();
        var (battle, ship) = (GameManager.Instance, Player.Instance);
        ship.DieInEndless(); // a campaign battle counts no lives
        battle.Mode = BattleMode.Of(GamePlayMode.Endless);
        battle.endlessLife = 2;
        ship.playerCtrl.levelBull = 6;
        // Takes one of the two lives, 2 to 1. The ship stays in play and is protected, but its
        // levelBull falls from 6 to 2.
        ship.DieInEndless();
        Assert.Equal((1, 2, true, true), (battle.endlessLife, ship.playerCtrl.levelBull, ship.isInvul, ship.Host.Active));
        ship.EndLife2();
        Assert.False(ship.safeZone.Active);
        // The last life goes, 1 to 0, and this time the ship is dead and out of play.
        ship.DieInEndless();
        Assert.Equal((0, true, false), (battle.endlessLife, ship.isDie, ship.Host.Active));
    }

    [Fact]
    public void A_tournament_leaves_the_saved_endless_run_as_it_is()
    {
        using var game = Battle();
        var battle = GameManager.Instance;
        WKEncryptedData.SetInt("SaveLife", 3);
        battle.Mode = BattleMode.Of(GamePlayMode.Tournament);
        battle.endlessLife = 2;
        Player.Instance.DieInEndless();
        // The tournament counts down its own lives, 2 to 1, while the saved 3 stays. Back in
        // endless mode the next death writes 0 over it, and Relife saves the one life it gives.
        Assert.Equal((1, 3), (battle.endlessLife, WKEncryptedData.GetInt("SaveLife")));
        battle.Mode = BattleMode.Of(GamePlayMode.Endless);
        Player.Instance.DieInEndless();
        Assert.Equal((0, 0), (battle.endlessLife, WKEncryptedData.GetInt("SaveLife")));
        battle.Relife(3);
        Assert.Equal(1, WKEncryptedData.GetInt("SaveLife"));
    }

    [Fact]
    public void The_boss_that_takes_the_last_revive_is_remembered()
    {
        using var game = Battle();
        NameBossView.Instance.levelBossNow = 12;
        // One revive is used and two are allowed, so the next is the last. The state is set by
        // hand, so no ship has to die for it.
        GameManager.countSave = 1;
        GameManager.state = GameManager.State.GameOver;
        game.Run(1);
        Assert.Equal(12, GameManager.Instance.dieByBossCampaign);
    }

    [Fact]
    public void A_boss_that_goes_while_the_ship_is_lost_is_beaten_when_the_ship_comes_back()
    {
        using var game = new TestGame();
        GameManager.levelScene = 4;
        game.Load("BossCampaign");
        Assert.True(game.RunUntil(() => GameManager.Instance.countMove == 2));
        Player.Instance.Die(true, "a test");
        Assert.True(game.RunUntil(() => UIGameplay.instance.isShowSaveMe, 5));
        // Goes through a copy, so a boss may leave linkedBosses while it is destroyed.
        foreach (var boss in BossCampain.linkedBosses.ToArray())
            boss.Host.Destroy();
        game.Run(1);
        // The victory has to wait: with no boss left the battle is still lost until Relife, and
        // only then may the win dialog come.
        Assert.Equal(GameManager.State.GameOver, GameManager.state);
        UIGameplay.instance.HideSaveMe();
        GameManager.Instance.Relife(3);
        Assert.True(game.RunUntil(() => UIGameplay.instance.dialogWin.Active, 8));
    }

    [Fact]
    public void A_boss_fight_without_waves_can_be_lost()
    {
        using var game = new TestGame();
        GameManager.levelScene = 4;
        game.Load("BossCampaign");
        Assert.True(game.RunUntil(() => GameManager.Instance.countMove == 2));
        // More than the five revives of the highest case above, so the loss comes without the
        // question.
        GameManager.countSave = 9;
        Player.Instance.Die(true, "a test");
        Assert.True(game.RunUntil(() => UIGameplay.instance.dialogLose.Active, 5));
        game.Run(1);
    }
}
