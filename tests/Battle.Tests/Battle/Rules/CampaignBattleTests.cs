/*
 * Runs level 2 of the campaign without a bot and checks when its waves start and end. One test
 * kills the enemies at each check and measures the pauses up to the win; the other keeps them
 * alive but out of sight and waits for the level to move on by itself.
 */
namespace Torvane;

public class CampaignBattleTests
{
    [Fact]
    public void Waves_follow_one_another_up_to_the_win()
    {
        using var game = new TestGame();
        GameManager.levelScene = 2;
        game.Load("Level");
        Assert.Equal(GameManager.State.StartGame, GameManager.state);
        game.Step();
        Assert.Equal(GameManager.State.Playing, GameManager.state);

        // Shown after 2 s, its enemies come after 4.
        game.Run(3.8);
        Assert.Empty(GameManager.aliveEnemies);
        game.Run(0.4);
        Assert.NotEmpty(GameManager.aliveEnemies);

        var level = LevelManager.Instance;
        // Clear stands first in the condition because && would skip it while the wave index is
        // still wrong, and then nobody would be killed.
        Assert.True(game.RunUntil(() => Clear() && level.waveIndex == 1));
        var cleared = Time.Now;
        Assert.True(game.RunUntil(() => GameManager.aliveEnemies.Count > 0));
        Assert.Equal(3, Time.Now - cleared, 0.1);

        Assert.True(game.RunUntil(() => Clear() && GameManager.state == GameManager.State.WaitWin, 120));
        // The index counts from zero, so at the end it stands one past the last wave.
        Assert.Equal(LevelFile.Find("Level2").Waves.Count, level.waveIndex);
        var over = Time.Now;
        Assert.True(game.RunUntil(() => GameManager.state == GameManager.State.Win));
        Assert.Equal(4.2, Time.Now - over, 0.1);
    }

    [Fact]
    public void A_wave_ends_when_nobody_has_seen_the_rest_of_it_for_minutes()
    {
        using var game = new TestGame();
        GameManager.levelScene = 2;
        game.Load("Level");
        game.Run(12);
        Player.Instance.SetInvul(300);
        Assert.True(game.RunUntil(() =>
        {
            foreach (var enemy in GameManager.aliveEnemies)
            {
                // Stopped and put aside at each check, the enemies can't fly back into view, those
                // that have just come included.
                enemy.eFly.KillMove();
                enemy.Transform.Position = new(20, 0);
            }
            return LevelManager.Instance.waveIndex == 1;
        }, 300));
    }

    /// <summary>Kills whoever is there.</summary>
    static bool Clear()
    {
        // The loop goes over a copy, since a kill can take the enemy off the list while it is
        // being read.
        foreach (var enemy in GameManager.aliveEnemies.ToArray())
            enemy.Kill();
        return true;
    }
}
