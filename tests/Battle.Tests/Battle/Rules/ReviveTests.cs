/*
 * Checks what happens when the ship is lost: how many revives there are, what is asked, what
 * stands still and how a battle ends. Battle starts the first level with a chosen progress and
 * waits until the ship can be flown. Most tests then call Die, wait for the question or the lost
 * dialog and go on with Relife, while endless modes count lives through DieInEndless instead. The
 * static battle state, the count of revives and the saved lives are what these paths share, so
 * tests set them directly to reach rare cases.
 */
namespace Torvane;

public class ReviveTests
{
    /// <summary>
    /// The saved progress differs from the level flown: the number of revives follows what was
    /// reached, though level 1 is played.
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
    /// The rows sit on the edges of the steps. At level 35, vip 4 has two revives and vip 5 three,
    /// level 36 gives three without vip, and level 100 with vip 9 gives five.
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
        // The level and vip stay as they were, so a change in the result comes from the mode
        // alone: 2 in hell mode, none in the daily challenge.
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
        for (var death = 1; death <= 2; death++)
        {
            // Without this wait the next death would fall into the time in which the ship cannot
            // be hurt.
            game.Run(4); // it is safe after each revive
            ship.Die(true, "a test");
            Assert.True(game.RunUntil(() => UIGameplay.instance.isShowSaveMe, 5));
            Assert.False(ship.Host.Active);
            UIGameplay.instance.HideSaveMe();
            // The state is checked with no step in between, so Relife itself has to set the battle
            // going again.
            GameManager.Instance.Relife(3);
            Assert.Equal(GameManager.State.Playing, GameManager.state);
            Assert.True(ship.Host.Active);
            Assert.True(ship.isInvul);
        }
        game.Run(4);
        ship.Die(true, "a test");
        Assert.True(game.RunUntil(() => UIGameplay.instance.dialogLose.Active, 5));
        // The third death must lead straight to the lost dialog, without asking again.
        Assert.False(UIGameplay.instance.isShowSaveMe);
        Assert.True(GameManager.Instance.checkGameOver);
    }

    /// <summary>Nobody flies on, recovers or tires, and no time runs out.</summary>
    [Theory]
    [InlineData("Level", 8), InlineData("Level", 12), InlineData("BossCampaign", 4), InlineData("BossRush", 1), InlineData("MiniBossMode", 1)]
    [InlineData("Terra", 1), InlineData("LevelHell", 1)]
    public void A_battle_stands_still_while_the_player_is_asked_and_until_he_is_ready(string scene, int level)
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.GOLD, 100_000);
        GameManager.levelScene = level;
        game.Load(scene);
        // Waits for enemies as well, or there would be nothing whose standing still could be seen.
        Assert.True(game.RunUntil(static () => GameManager.Instance.countMove == 2 && GameManager.aliveEnemies.Count > 0));
        game.Run(2);
        Player.Instance.Die(true, "a test");
        Assert.True(game.RunUntil(static () => UIGameplay.instance.isShowSaveMe, 5));
        var before = Look();
        game.Run(1);
        // Either of two dialogs may put the question, so the video button of the one that is open
        // is pressed.
        game.Press(UIGameplay.instance.dialogSaveMe.Active ? UISaveMe.instance.btnRelifeVideo : UiBackUpShip.Instance.btnVideo);
        game.Watch();
        // A whole minute goes by after the revive was granted, and still nothing may move before
        // the player presses resume.
        game.Run(60);
        Assert.Equal(before, Look());
        game.Press(DialogPauseAds.Instance.btnResume);
        game.Run(1);
        // The clock of the battle moves on only from here: one second of running adds between 1
        // and 1.5, not the minute before.
        Assert.InRange(Time.Now, before.Now + 1, before.Now + 1.5);

        // Scenes lack some of these managers, and a missing one counts as 0, so the same
        // comparison serves them all. The places of the enemies are summed into one vector, which
        // changes when one of them moves.
        static (double Now, float Wave, int Clock, float Rush, float Health, Vector2 Places) Look() => (Time.Now,
            Scenes.Find<LevelManager>()?.WaveSeconds ?? 0, TimeController.Instance.timebonus, Scenes.Find<BossRushGameManager>()?.totalTime ?? 0, GameManager.Instance.enemiesTotalHP,
            GameManager.aliveEnemies.Aggregate(Vector2.Zero, static (sum, enemy) => sum + enemy.Transform.Position));
    }

    [Fact]
    public void The_question_waits_for_who_turns_to_another_window()
    {
        using var game = Battle();
        Player.Instance.Die(true, "a test");
        // The focus goes before the question has come up, so it has to appear and stay even in a
        // window nobody looks at. With the focus back, it closes within 11 seconds.
        Frame.Focus(false);
        game.Run(60);
        Assert.True(UIGameplay.instance.isShowSaveMe);
        Frame.Focus(true);
        game.Run(11);
        Assert.False(UIGameplay.instance.isShowSaveMe);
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
        ship.DieInEndless();
        // One life goes from 2 to 1, the weapon falls from level 6 to 2, and the ship flies on
        // unhurt.
        Assert.Equal((1, 2, true, true), (battle.endlessLife, ship.playerCtrl.levelBull, ship.isInvul, ship.Host.Active));
        // Takes the safe zone away at once instead of letting its time run out.
        ship.EndLife2();
        Assert.False(ship.safeZone.Active);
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
        // The tournament counts down its own lives, 2 to 1, while the saved 3 stay. In endless
        // mode the next death writes the new count over them.
        Assert.Equal((1, 3), (battle.endlessLife, WKEncryptedData.GetInt("SaveLife")));
        battle.Mode = BattleMode.Of(GamePlayMode.Endless);
        Player.Instance.DieInEndless();
        Assert.Equal((0, 0), (battle.endlessLife, WKEncryptedData.GetInt("SaveLife")));
        battle.Relife(3);
        // The argument of Relife is not the number of lives: after 3 was passed, the save holds 1.
        Assert.Equal(1, WKEncryptedData.GetInt("SaveLife"));
    }

    [Fact]
    public void The_boss_that_takes_the_last_revive_is_remembered()
    {
        using var game = Battle();
        // The boss's level has to be known before the state changes, since the battle notes it
        // while running on in GameOver.
        NameBossView.Instance.levelBossNow = 12;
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
        // Goes through a copy, because a boss that is destroyed may leave the list.
        foreach (var boss in BossCampain.linkedBosses.ToArray())
            boss.Host.Destroy();
        game.Run(1);
        // With no boss left the battle must still wait as lost. Only after the revive may it be
        // won.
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
        // Nine is more than the highest number of revives tested here, five, so the death leads to
        // the lost dialog and no question.
        GameManager.countSave = 9;
        Player.Instance.Die(true, "a test");
        Assert.True(game.RunUntil(() => UIGameplay.instance.dialogLose.Active, 5));
        game.Run(1);
    }
}
