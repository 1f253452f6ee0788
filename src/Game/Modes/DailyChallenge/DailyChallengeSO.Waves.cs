using System.Text.Json.Nodes;

namespace Torvane;

// Where the record names no waves, they are chosen out of the campaign: each stage takes them from the levels before its boss, and none comes twice.
public partial class DailyChallengeSO
{
    const int waveVariantNum = 2, minShieldStage = 2;

    /// <summary>By stage, the first wave of a level that is hard enough.</summary>
    static readonly int[] waveStartVariants = [1, 2, 3, 5, 7];

    public void Populate()
    {
        var used = new HashSet<string>();
        foreach (var planet in types.Values)
            if (planet.stages.Count == 0)
                PopulateWaves(planet, used);
    }

    static void PopulateWaves(DailyChallengeTypeConfig planet, HashSet<string> used)
    {
        var level = 1;
        string[] bosses = [.. planet.boss.Concat(planet.otherBosses).Select(static boss => $"{boss * LevelManager.BossEvery}-1")];
        for (var stage = 0; stage < planet.waveNum.Length; stage++)
        {
            var boss = planet.boss[stage] * LevelManager.BossEvery;
            var waves = new DailyChallengeTypeConfig.Wave[planet.waveNum[stage]];
            for (var wave = 0; wave < waves.Length - 1; wave++)
            {
                level = Math.Max(level, boss - waves.Length + wave + 2);
                waves[wave] = new() { variants = Choose(ref level, waveStartVariants[Math.Min(stage, waveStartVariants.Length - 1)], used) };
            }
            waves[^1] = new() { variants = bosses };
            planet.stages.Add(new() { canShield = stage >= minShieldStage, waves = waves });
        }
    }

    /// <param name="isFromOneLevel">Two waves of the same level are as good as those of two.</param>
    static string[] Choose(ref int level, int firstWave, HashSet<string> used, bool isFromOneLevel = false)
    {
        var variants = new List<string>();
        for (; variants.Count < waveVariantNum && LevelFile.Find("Level" + level) is { } file; level++)
        {
            var last = file.Waves.Count - (level % LevelManager.BossEvery == 0 ? 1 : 0);
            for (var wave = firstWave; wave <= last; wave++)
                if (Suits($"Level{level}-{wave}") && used.Add($"{level}-{wave}"))
                {
                    variants.Add($"{level}-{wave}");
                    if (!isFromOneLevel || variants.Count == waveVariantNum)
                        break;
                }
            if (isFromOneLevel && variants.Count == waveVariantNum)
                break;
        }
        return [.. variants];
    }

    /// <summary>Enemies that cross the field again and again would outlast any clock, and neither rocks nor a boss count as enemies.</summary>
    static bool Suits(string wave)
    {
        var (level, number) = LevelContent.FindWave(wave);
        return level.Waves[number - 1].ContainsKey("groups") && SpawnEnemy.loadData("Paths/" + wave) is JsonArray { Count: > 0 } flights
            && !flights.Any(static flight => new WaveRecord(flight).Flag("loopPath"));
    }
}
