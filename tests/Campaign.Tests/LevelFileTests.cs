/*
 * Checks that the levels can be read wave by wave, and that a mistake is told with its file and
 * line. The first test goes through the chapters and hands each wave to Read, which picks the
 * check that suits a boss, rocks or enemies. The others make a LevelFile from a short text and
 * have WaveRows write out its first wave.
 */
namespace Torvane;

public class LevelFileTests
{
    /// <summary>What cannot be read would be passed over in battle. Each mistake is told as "content/levels/05-Glasshouse/Level17.json:12: ...".</summary>
    [Fact]
    public void No_level_has_a_mistake()
    {
        using var game = new TestGame();
        var mistakes = new List<string>();
        foreach (var chapter in Chapter.All)
            foreach (var level in chapter.LevelNumbers)
                if (LevelFile.Find("Level" + level) is { } file)
                    for (var number = 1; number <= file.Waves.Count; number++)
                        try
                        {
                            // The first mistake ends the reading of its wave, and the next wave
                            // goes on, so one run lists at most one message per wave.
                            Read(level, file, number);
                        }
                        catch (FormatException mistake)
                        {
                            mistakes.Add(mistake.Message);
                        }
        Assert.True(mistakes.Count == 0, string.Join("\n", mistakes));
    }

    /// <summary>
    /// The order of the cases matters: the last wave of each level divisible by BossEvery needs its
    /// three boss files, whatever the wave itself says. The rows of an ordinary wave are read
    /// lazily, and ToList makes sure that each of them is.
    /// </summary>
    static void Read(int level, LevelFile file, int number)
    {
        const int Waves = 10;
        var name = $"Level{level}-{number}";
        // Up to 10 waves may be written even if fewer are flown. With 12 flown, wave 12 passes and
        // wave 13 is a mistake.
        Check(number <= Math.Max(file.Flown, Waves), $"The campaign flies only the first {file.Flown} waves, as \"flown\" says.");
        if (level % LevelManager.BossEvery == 0 && number == file.Waves.Count)
            for (var difficulty = 1; difficulty <= 3; difficulty++)
                Check(Content.Exists($"DataBossCampaign/LevelBoss{level}-{difficulty}"), $"LevelBoss{level}-{difficulty} is due here.");
        else if (file.Waves[number - 1]["boss"] is { } boss)
            Check(Content.Exists(boss.ToString()), $"There is no boss \"{boss}\".");
        else if (file.Waves[number - 1].ContainsKey("rocks"))
            Check(SpawnRock.loadData(name).AsArray().Count > 0, "No rock falls here.");
        else
            Check(SpawnEnemy.loadData(name).AsArray().Select(static row => (SpawnEnemy.ReadEnemy(new(row)), SpawnEnemy.ReadFlight(new(row))))
                .ToList().Count > 0,
                "Nobody comes in this wave.");

        // The fault is thrown inside file.Read and given the wave, the place that it is about.
        void Check(bool isTrue, string otherwise) => file.Read(number, wave => isTrue ? wave : throw new LevelFault(wave, otherwise));
    }

    [Theory]
    [InlineData("""{ "waves": [ { "groups": [] },""", 1)]
    [InlineData("""
        {
          "waves": [],
          "wavs": []
        }
        """, 3)]
    [InlineData("""
        {
          "waves": [
            { "groups": [
              { "who": "dart", "path": "drop" },
              { "who": "dart",
                "path": "dorp" }
            ] }
          ]
        }
        """, 6)]
    [InlineData("""
        { "waves": [
          { "rows": ["dart*3"],
            "wheeel": 4 } ] }
        """, 3)]
    [InlineData("""
        { "waves": [
          { "name": "A", "rows": ["dart*3",
              "nobody*3"] } ] }
        """, 2)]
    [InlineData("""
        { "waves": [
          { "rows": [
              "dart*many"] } ] }
        """, 3)]
    [InlineData("""
        { "waves": [

          { "name": "Nothing" } ] }
        """, 3)]
    public void A_mistake_is_told_with_its_line(string text, int line)
    {
        var mistake = Assert.ThrowsAny<FormatException>(() =>
        {
            // Made within the lambda, because broken JSON may fail here already, other mistakes
            // only when the wave is written.
            var file = new LevelFile("Level.json", text, 20);
            file.Read(1, _ => WaveRows.Write(file.Data, 1));
        });
        Assert.StartsWith($"content/Level.json:{line}: ", mistake.Message);
    }

    [Fact]
    public void A_figure_is_spelled_out_and_carries_its_power_ups()
    {
        var file = new LevelFile("Level.json",
            """{ "hard": 2, "waves": [ { "rows": ["crab*4", "dart*13"], "power": 3, "super": 1, "groups": [{ "who": "carrier", "path": "drop" }] } ] }""", 20);
        var rows = WaveRows.Write(file.Data, 1);
        // The two figures give 4 and 13 enemies, the group one carrier: 18 rows.
        Assert.Equal(4 + 13 + 1, rows.Count);
        Assert.Equal(1, rows.Count(static row => row["dropBonusEnemy"].ToInt() == (int)DropBonusEnemy.super));
        Assert.Equal(20 * 2 * DifficultyCurve.Of(20).Strength, rows[0]["Hp"].ToInt(), 1f);
        // Points are numbered from 0, so with totalPaths 4 the last one is "x3".
        Assert.All(rows, static row => Assert.InRange(row["x" + (row["totalPaths"].ToInt() - 1)].ToFloat(), -3.1f, 3.1f));
    }
}
