/*
 * Lets the bot play whole levels in a simulated game and checks that battles end, repeat exactly
 * with the same seed and do not hold one another up. The tests go through Play, which sets the
 * static launch options and difficulty, loads the level and runs it to a win or a loss. The short
 * overload makes and disposes a game of its own; the long one plays in the caller's, so that
 * several battles can share it.
 */
namespace Torvane;

public class BotTests
{
    const int Levels = 12, Seeds = 20;

    public static IEnumerable<object[]> EachBattle =>
        from level in Enumerable.Range(1, Levels)
        from difficulty in Enum.GetValues<LevelCaimpaign>()
        select new object[] { level, difficulty };

    /// <summary>From the first frame to the result; answers what happened.</summary>
    static (GameManager.State State, double Seconds, int Kills, double Damage) Play(int seed, int level, LevelCaimpaign difficulty = LevelCaimpaign.Medium)
    {
        using var game = new TestGame(seed);
        return Play(game, seed, level, difficulty);
    }

    static (GameManager.State State, double Seconds, int Kills, double Damage) Play(TestGame game, int seed, int level, LevelCaimpaign difficulty)
    {
        LaunchOptions.Current = new() { Bot = true, Scene = "Level", Level = level };
        GameManager.difficultLevelCampaign = (int)difficulty;
        game.Load("Level");
        game.Step(); // until it begins, the last battle's result stands
        // A loss counts as an end too; what fails is a battle without a result after 900 seconds.
        Assert.True(game.RunUntil(() => GameManager.state is GameManager.State.Win or GameManager.State.GameOver, 900),
            $"Level {level} hangs in wave {LevelManager.GetWaveIndex() + 1} with seed {seed}.");
        var battle = GameManager.Instance;
        return (GameManager.state, Time.Now, battle.totalEnemiesKilled, battle.totalDamageDealt);
    }

    [Fact]
    public void The_bot_plays_a_whole_level_and_the_same_seed_gives_the_same_battle()
    {
        var battle = Play(1, 2);
        Assert.True(battle.Kills > 0);
        // Tuples compare by value, so result, duration, kills and damage must agree exactly,
        // without tolerance.
        Assert.Equal(battle, Play(1, 2));
    }

    [Theory, MemberData(nameof(EachBattle)), Trait("Category", "Long")]
    public void Every_battle_ends(int level, LevelCaimpaign difficulty)
    {
        var first = Play(1, level, difficulty);
        Assert.Equal(first, Play(1, level, difficulty));
        for (var seed = 2; seed <= Seeds; seed++)
            Play(seed, level, difficulty);
    }

    /// <summary>What one battle leaves in the pools and in static fields must not hold up the next one.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3), Trait("Category", "Long")]
    public void Battles_follow_one_another(int seed)
    {
        using var game = new TestGame(seed);
        for (var i = 0; i < Levels; i++)
        {
            // Five and twelve share no divisor, so the twelve rounds visit each level once, with
            // seed 1 in the order 2, 7, 12, 5 and so on.
            Play(game, seed, 1 + (i * 5 + seed) % Levels, (LevelCaimpaign)((i + seed) % 3));
            // Zero to three seconds pass after the result, so the next load meets the old battle
            // in different stages of its end.
            game.Run(i % 4);
        }
    }
}
