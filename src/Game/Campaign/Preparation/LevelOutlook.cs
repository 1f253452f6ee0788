using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>What waits in a level of the campaign, read from its waves.</summary>
/// <param name="Foes">Kinds of enemies, those that the player met last first.</param>
/// <param name="New">How many of them he has never met before.</param>
/// <param name="Boss">The path of the one at its end, or null.</param>
sealed record LevelOutlook(string[] Foes, int New, string Boss)
{
    /// <summary>The level in which each kind comes for the first time, as far as it is known.</summary>
    static readonly Dictionary<string, int> firstLevels = [];

    static int known;

    public static LevelOutlook Of(int level)
    {
        while (known < level && WavesOf(known + 1) is { } earlier)
        {
            known++;
            foreach (var kind in KindsIn(earlier))
                firstLevels.TryAdd(kind, known);
        }
        if (WavesOf(level) is not { } waves)
            return new([], 0, null);
        string[] foes = [.. KindsIn(waves).Distinct().OrderByDescending(FirstLevel)];
        // The first level has been seen in the tutorial, and others may have been won.
        var isFirstTime = level > 1 && level >= ItemManager.PlayerLevel;
        return new(foes, isFirstTime ? foes.Count(kind => FirstLevel(kind) == level) : 0, BossOf(level));

        // Between here and the last known one a chapter may still be missing.
        int FirstLevel(string kind) => firstLevels.GetValueOrDefault(kind, level);
    }

    /// <summary>The boss alone: this reads no other level.</summary>
    public static string BossOf(int level) => WavesOf(level) is { } waves ? (string)waves[^1]["boss"] : null;

    static JsonArray WavesOf(int level) => LevelContent.FindWave($"Level{level}-1").Level?.Waves;

    static IEnumerable<string> KindsIn(JsonArray waves) =>
        waves.SelectMany(static wave => wave["groups"] as JsonArray ?? []).SelectMany(static group => new[] { group, group["twin"] })
            .Select(static group => (string)(group as JsonObject)?["who"]).Where(static kind => kind != null);
}
