/*
 * Lets the bot play a level from a seed until it is won or lost, and compares the outcomes of two
 * runs.
 */
namespace Torvane;

public class BotTests
{
    static (GameManager.State State, double Seconds, int Kills) Play(int seed, int level)
    {
        using var game = new TestGame(seed);
        LaunchOptions.Current = new() { Bot = true, Level = level };
        game.Load("Level");
        Assert.True(game.RunUntil(() => GameManager.state is GameManager.State.Win or GameManager.State.GameOver, 400));
        return (GameManager.state, Time.Now, GameManager.Instance.totalEnemiesKilled);
    }

    [Fact]
    public void The_bot_plays_a_whole_level_and_the_same_seed_gives_the_same_battle()
    {
        var battle = Play(1, 2);
        Assert.True(battle.Kills > 0);
        // The end time is compared exactly, so a single frame of difference fails the test.
        Assert.Equal(battle, Play(1, 2));
    }
}
