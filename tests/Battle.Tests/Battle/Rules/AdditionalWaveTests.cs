namespace Torvane;

public class AdditionalWaveTests
{
    static TestGame Battle()
    {
        var game = new TestGame();
        GameManager.levelScene = 1;
        game.Load("Level");
        game.Step();
        Player.Instance.SetInvul(600);
        return game;
    }

    [Theory]
    [InlineData("")]
    [InlineData("../tuning/hosts")]
    [InlineData("Battle/Display")]
    [InlineData("Level999-1")]
    public void Only_a_wave_s_name_leads_to_a_wave(string name)
    {
        using var game = Battle();
        game.Expect("Failed to load wave");
        bool? placed = null;
        LevelManager.Instance.SpawnAdditionalWave(name, null, [], true, answer => placed = answer);
        Assert.False(placed);
    }

    [Fact]
    public void A_wave_that_is_sent_comes_beside_the_own_one_and_the_latest_request_counts()
    {
        using var game = Battle();
        Assert.True(game.RunUntil(static () => GameManager.aliveEnemies.Count > 0, 10));
        var answers = new List<string>();
        var hole = new SceneObject("Hole", at: new(2, 2)).Place();
        LevelManager.Instance.SpawnAdditionalWave("Level2-1", hole.Transform, [], true, placed => answers.Add("first " + placed));
        LevelManager.Instance.SpawnAdditionalWave("Level2-1", hole.Transform, [0, 1], true, placed => answers.Add("second " + placed));
        game.Run(2);
        Assert.Equal(["first False", "second True"], answers);
        Assert.Equal(2, GameManager.aliveEnemies.Count(static enemy => enemy.spawnEnemy.isAdditionalWave));
        Assert.Equal(0, LevelManager.Instance.waveIndex);
    }

    [Fact]
    public void A_boss_that_is_sent_is_small()
    {
        using var game = Battle();
        Assert.True(game.RunUntil(static () => GameManager.aliveEnemies.Count > 0, 10));
        LevelManager.Instance.SpawnAdditionalWave("LevelBoss4-1", null, [], true, null);
        Assert.True(game.RunUntil(static () => GameManager.aliveBosses.Count > 0, 5));
        Assert.True(GameManager.aliveBosses.Exists(static boss => boss is { isSentFromOpp: true, IsHasSmallerDebuff: true }));
    }

    [Fact]
    public void Without_enemies_on_the_field_nothing_is_sent()
    {
        using var game = Battle();
        LevelManager.Instance.On = false; // its own waves never come
        bool? placed = null;
        LevelManager.Instance.SpawnAdditionalWave("Level2-1", null, [], true, answer => placed = answer);
        game.Run(4.5);
        Assert.Null(placed);
        game.Run(1);
        Assert.False(placed);
    }
}
