namespace Torvane;

public class BattleClockTests
{
    [Fact]
    public void The_clock_counts_what_is_played()
    {
        using var game = new ShipGame();
        var clock = TimeController.Instance;
        var from = clock.timebonus;
        game.Run(10);
        Assert.Equal(from + 10, clock.timebonus);
        Assert.Equal(clock.timebonus.ToString(), clock.mesh.Text);
        GameManager.state = GameManager.State.WaitWin;
        game.Run(2);
        Assert.Equal(from + 10, clock.timebonus);
    }

    [Fact]
    public void A_fight_against_the_world_boss_shows_what_is_left_of_its_time_and_ends_with_it()
    {
        using var game = new TestGame();
        game.Load("BossWorldPlay");
        game.Step(2);
        var clock = TimeController.Instance;
        Assert.Equal("10:00", clock.mesh.Text);
        Player.Instance.canDie = false;
        clock.timebonus = 598;
        Assert.True(game.RunUntil(() => clock.mesh.Text == "0:01", 20), clock.mesh.Text);
        Assert.Null(Scenes.Find<UiLoseBossWorld>());
        Assert.True(game.RunUntil(static () => Scenes.Find<UiLoseBossWorld>() != null, 10));
    }

    [Fact]
    public void A_match_goes_by_the_clock_that_all_share()
    {
        using var game = new ShipGame();
        game.Battle.Mode = BattleMode.Of(GamePlayMode.PVP);
        var clock = TimeController.Instance;
        clock.UpdatePvPRemainTime("120");
        Assert.Equal("120", clock.mesh.Text);
        Time.Scale = 0;
        game.Run(3);
        Time.Scale = 1;
        clock.UpdatePvPRemainTime("100");
        Assert.Equal("97", clock.mesh.Text);
        Assert.Equal(20, clock.PVPPassedTime);
        clock.UpdatePvPRemainTime("soon");
        Assert.Equal(100, clock.timebonus);
        Assert.Equal(0, clock.CorrectTime(2));
    }

    [Theory]
    [InlineData(GamePlayMode.Campaign, 20, 0, "LEVEL 20")]
    [InlineData(GamePlayMode.BossCampaign, 20, 0, "BOSS 5")]
    [InlineData(GamePlayMode.Endless, 1, 7, "WAVE 07")]
    [InlineData(GamePlayMode.Endless, 1, 12, "WAVE 12")]
    public void The_head_names_the_level_the_boss_or_the_wave(GamePlayMode kind, int level, int wave, string text)
    {
        using var game = new ShipGame();
        new SceneObject("Waves") { new LevelManager { coutWave = wave } }.Place();
        GameManager.levelScene = level;
        game.Battle.Mode = BattleMode.Of(kind);
        var label = UIGameplay.instance.InChildren<LevelChontroller>();
        label.UpdateText();
        Assert.Equal(text, label.mesh.Text);
    }
}
