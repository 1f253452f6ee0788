namespace Torvane;

/// <summary>
/// The waves of a tournament run: the campaign's, drawn by the player's range, with every fifth a boss. Nothing comes again too soon, and all of it grows.
/// </summary>
public sealed class TournamentLevelGenerator : Component
{
    const int Waves = 500, EasyLevel = 30, BossEvery = 5, LastWave = 9, BossModes = 3, EasyWaves = 3;
    const string TooHard = "Level72-";

    /// <summary>By range: the levels to draw from, and the health of enemies and bosses at first and with each further one.</summary>
    static readonly (int Least, int Most, float Enemy, float EnemyStep, float Boss, float BossStep)[] ranges =
    [
        (10, 50, 6, 1, 1500, 750), (20, 75, 8, 2, 2000, 1000), (30, 90, 10, 3, 3000, 1500), (40, 105, 12, 4, 4500, 2250), (50, 120, 15, 5, 6500, 3250),
    ];

    public static TournamentLevelGenerator Instance;

    public List<TourLevelInfo> levels = [];

    readonly HashSet<string> playedWaves = [], playedBosses = [];
    int cPRangeIndex, normalWaveIndex, bossWaveIndex;

    protected override void OnWake() => Instance = this;

    /// <param name="cpRange">The super league flies the waves of the highest range.</param>
    public void Init(int cpRange) => cPRangeIndex = Math.Clamp(cpRange, 1, ranges.Length) - 1;

    public void GenerateLevel()
    {
        while (levels.Count < Waves)
            levels.Add(levels.Count > 0 && levels.Count % BossEvery == 0 ? NextBoss() : NextWave());
    }

    TourLevelInfo NextWave()
    {
        var range = ranges[cPRangeIndex];
        normalWaveIndex = Math.Min(normalWaveIndex + 1, range.Most);
        var at = levels.Count;
        var name = Draw(playedWaves, LastWave * (range.Most - 1), () =>
        {
            var level = Level(at < EasyWaves ? Math.Max(EasyLevel, range.Least + 4) : range.Most, isBoss: false);
            return $"Level{level}-{(at < EasyWaves ? at + 1 : Rand.Range(1, LastWave + 2))}";
        });
        return new() { levelName = name, enemyHP = range.Enemy + range.EnemyStep * normalWaveIndex };
    }

    TourLevelInfo NextBoss()
    {
        var range = ranges[cPRangeIndex];
        var all = range.Most / LevelManager.BossEvery * BossModes;
        bossWaveIndex = Math.Min(bossWaveIndex + 1, all);
        var name = Draw(playedBosses, all, () => $"{LevelManager.Bosses}{Level(range.Most, isBoss: true)}-{Rand.Range(1, BossModes + 1)}");
        return new() { levelName = name, bossHP = range.Boss + range.BossStep * bossWaveIndex };
    }

    /// <summary>One that has not come yet. Once none is found, all may come again.</summary>
    static string Draw(HashSet<string> played, int tries, Func<string> draw)
    {
        for (var i = 0; ; i++)
        {
            if (i >= tries)
                played.Clear();
            var name = draw();
            if (!name.StartsWith(TooHard, StringComparison.Ordinal) && played.Add(name))
                return name;
        }
    }

    int Level(int most, bool isBoss)
    {
        while (true)
            if (Rand.Range(ranges[cPRangeIndex].Least, most + 1) is var level && level % LevelManager.BossEvery == 0 == isBoss)
                return level;
    }
}
