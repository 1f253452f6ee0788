using System.Text.Json;

namespace Torvane;

/// <summary>The waves that all players of a match fly: one of them draws them, from the campaign's waves and bosses, and sends them to the others.</summary>
public partial class PvPLevelGenerator : TSingleton<PvPLevelGenerator>
{
    public const int TARGET_MAX_WAVE = 48, TARGET_BOSS_WAVE_DELTA = 6, CAMPAIN_BOSS_WAVE_DELTA = 4, CURRENT_MAX_MULTI_BOSS = 40;

    const int SurvivalMore = 30, Ranges = 5, LastWaveOfLevel = 10, LastBoss = CAMPAIN_BOSS_WAVE_DELTA * CURRENT_MAX_MULTI_BOSS, MostWaves = 100;
    const string Matches = "pvpMatchCount";

    static readonly PvPLevelData[] simple = [.. Enumerable.Range(0, TARGET_MAX_WAVE).Select(static wave => new PvPLevelData { L = 4, W = wave % 3 + 1 })];

    // By range of power: the campaign's levels from which the first wave is drawn, and by how much they grow with each wave.
    static readonly int[] startWaveMinRange = [4, 6, 8, 10, 12], minRangeIncRatio = [1, 1, 2, 3, 3],
        startWaveMaxRange = [11, 14, 17, 20, 23], maxRangeIncRatio = [2, 3, 4, 5, 6];

    /// <summary>Which parts of the ranges' sequences make up a survival run.</summary>
    static readonly (int From, int Length)[] survivalTrims = [(0, 6), (6, 6), (12, 6), (18, 6), (24, 6), (30, 17)];

    public PvPLevelData[] pvpLevelData = simple;

    int playingWaveIndex;

    public PvPLevelData[] Levels => pvpLevelData;

    public int WaveIndex => playingWaveIndex;

    /// <summary>How many matches have come to their end here.</summary>
    public static int GetMatchCount() => WKEncryptedData.GetInt(Matches);

    public static void IncreaseMatchCount() => WKEncryptedData.SetInt(Matches, GetMatchCount() + 1);

    public void CreateLevelData(int cpRange, bool survival = false)
    {
        var range = Math.Clamp(cpRange, 1, Ranges);
        pvpLevelData = [.. Enumerable.Range(1, TARGET_MAX_WAVE)
            .Select(wave => wave % TARGET_BOSS_WAVE_DELTA == 0 ? Boss(range, wave, survival) : Swarm(range, wave))];
        playingWaveIndex = 0;
    }

    /// <summary>From the easiest range to the hardest.</summary>
    public void CreateSurvivalLevelData()
    {
        var waves = new List<PvPLevelData>();
        for (var i = 0; i < survivalTrims.Length; i++)
        {
            CreateLevelData(i + 1, survival: true);
            waves.AddRange(pvpLevelData.AsSpan(survivalTrims[i].From, survivalTrims[i].Length));
        }
        pvpLevelData = [.. waves];
    }

    public string ToJsonString() => JsonSerializer.Serialize(pvpLevelData, WKExtensionMethods.WithFields);

    /// <summary>Takes over the waves that another player has drawn. What does not describe a whole match is dropped, and the waves stay as they are.</summary>
    public void ParseLevelData(string json)
    {
        playingWaveIndex = 0;
        if (string.IsNullOrEmpty(json))
            return;
        if (Read(json) is { } waves)
            pvpLevelData = waves;
        else
            Log.Warn("another player's waves name something that is not there");
    }

    /// <summary>Whether such waves describe a match.</summary>
    public static bool IsWhole(string json) => Read(json) != null;

    static PvPLevelData[] Read(string json)
    {
        try
        {
            return JsonSerializer.Deserialize<PvPLevelData[]>(json, WKExtensionMethods.WithFields) is { Length: >= 1 and <= MostWaves } waves
                && waves.All(IsFlyable)
                ? waves
                : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    static bool IsFlyable(PvPLevelData wave) => wave is { H: >= 0 and < float.PositiveInfinity, S: >= 0 and < float.PositiveInfinity } && (wave.B
        ? wave is { L: >= FirstSpecial and <= LastSpecial, W: 1 }
        || wave is { L: >= 4 and <= LastBoss, W: >= 1 and <= 3 } && wave.L % CAMPAIN_BOSS_WAVE_DELTA == 0
        : wave is { L: >= 1 and <= SyncDataUtil.MAX_LEVEL, W: >= 1 and <= LastWaveOfLevel });

    /// <summary>The first boss of a newcomer is one of the first of the campaign.</summary>
    public void ModifyData(int cpRange)
    {
        if (cpRange != 1 || GetMatchCount() is not (>= 1 and <= 3 and var matches) || pvpLevelData.Length < TARGET_BOSS_WAVE_DELTA)
            return;
        var first = pvpLevelData[TARGET_BOSS_WAVE_DELTA - 1];
        first.L = Math.Min(first.L, CAMPAIN_BOSS_WAVE_DELTA * matches);
    }

    /// <summary>All waves were flown.</summary>
    /// <param name="goesOn">It does with the last thirty.</param>
    public bool IsLevelEnded(bool goesOn)
    {
        if (!goesOn)
            return playingWaveIndex >= TARGET_MAX_WAVE;
        if (playingWaveIndex < pvpLevelData.Length - 1)
            return false;
        pvpLevelData = [.. pvpLevelData, .. pvpLevelData.Skip(pvpLevelData.Length - SurvivalMore - 1).Take(SurvivalMore)];
        return true;
    }

    public PvPLevelData GetNextWave(int index)
    {
        playingWaveIndex++;
        return pvpLevelData[index];
    }

    static PvPLevelData Swarm(int range, int wave)
    {
        var (at, step) = (range - 1, Math.Min(wave - 1, 19));
        var level = Rand.Range(startWaveMinRange[at] + minRangeIncRatio[at] * step, startWaveMaxRange[at] + maxRangeIncRatio[at] * step);
        // Where a boss ends the level it has a wave less.
        return new() { L = level, W = wave <= 8 ? wave : Rand.Range(1, level % CAMPAIN_BOSS_WAVE_DELTA == 0 ? LastWaveOfLevel : LastWaveOfLevel + 1) };
    }
}
