/*
 * Writes the same nine waves for the first level of each region and compares the health that
 * WaveRows gives their enemies.
 */
namespace Torvane.Tests;

public class StrengthTests
{
    [Fact]
    public void The_same_enemies_are_stronger_in_each_wave_and_in_each_region()
    {
        const string Wave = """{ "groups": [{ "who": "carrier", "path": "drop" }] }""";
        using var game = new TestGame();
        var (last, waves) = (0, string.Join(", ", Enumerable.Repeat(Wave, 9)));
        for (var level = 1; level <= SyncDataUtil.MAX_LEVEL; level += Region.Levels)
        {
            var file = new LevelFile("Level.json", $$"""{ "waves": [{{waves}}] }""", level);
            var health = Enumerable.Range(1, 9).Select(number => WaveRows.Write(file.Data, number)[0]["Hp"].ToInt()).ToArray();
            // Health must rise from wave to wave, and the ninth wave must also exceed the ninth of
            // the region before.
            Assert.True(health[^1] > last && health.Zip(health.Skip(1)).All(static pair => pair.Second > pair.First), $"Level {level}: {string.Join(", ", health)}");
            last = health[^1];
        }
    }
}
