using System.Globalization;

namespace Torvane;

/// <summary>
/// Levels and waves by their paths. "Level5" is the level that a file of that name in its chapter's folder describes, "Level5-3" its third wave;
/// what has a template of its own, like a boss, needs no file.
/// </summary>
static class LevelContent
{
    const int FirstDownloadedLevel = 81;
    const string OfDrones = "DataDroneSpecial/Level", OfTide = "DataEvent/Level";

    /// <summary>The template at a path, or null where the game ships none.</summary>
    public static Template Find(string path)
    {
        if (Content.Exists(path))
            return Content.Load(path);
        if (LevelFile.Find(path) is { } level)
            return new(path, () => BuildLevel(path, level.Flown));
        if (path.StartsWith(OfTide, StringComparison.Ordinal) && LevelOf(path) is >= 1 and <= TideLevel.Count and var number)
            return new(path, () => BuildLevel(path, new TideLevel(number).Waves.Count, new TideLevel(number).Waves));
        if (path.StartsWith(OfDrones, StringComparison.Ordinal) && LevelFile.Find("LevelDrone" + path[OfDrones.Length..]) is { } mission)
            return new(path,
                () => BuildLevel(path, mission.Waves.Count,
                    [.. Enumerable.Range(1, mission.Waves.Count).Select(wave => $"Drone{path[OfDrones.Length..]}-{wave}")]));
        if (HeroWorld.Find(path) is { } heroes)
            return path.LastIndexOf('-') is > 0 and var dash
                ? Find("Level" + heroes[int.Parse(path[(dash + 1)..], CultureInfo.InvariantCulture) - 1])
                : new(path, () => BuildLevel(path, heroes.Count));
        if (HellMode.Find(path) is { } hell)
            return hell;
        var (file, place) = FindWave(path);
        if (place == 0)
            return null;
        var wave = file.Waves[place - 1];
        return wave.ContainsKey("boss") ? Content.Load(wave["boss"].ToString()) : new(path, () => WaveContent.Build(path, wave));
    }

    /// <summary>False for a level that neither ships with the game nor may come in a bundle.</summary>
    public static bool HasCampaignLevel(int level) =>
        Chapter.OfLevel(level) is { } chapter && Content.HasFile(chapter.PathOf(level)) || WKLoadBundle.instance != null;

    /// <summary>The level that "Level5-3" is a wave of, and the wave's number; 0 where there is none.</summary>
    public static (LevelFile Level, int Number) FindWave(string path)
    {
        var dash = path.LastIndexOf('-');
        return dash > 0 && int.TryParse(path[(dash + 1)..], out var number) && number > 0 && LevelFile.Find(path[..dash]) is { } level
            && number <= level.Waves.Count ? (level, number) : default;
    }

    /// <summary>Asks the bundles; the callback hears nothing where they have no such thing either.</summary>
    public static void FindInBundle(string id, int level, Action<Template> callback)
    {
        if (WKLoadBundle.instance == null)
            callback(null);
        else
            WKLoadBundle.instance.GetBundledObject(level < FirstDownloadedLevel ? "levelboss1plus" : "levelboss84plus",
                id, callback, level < FirstDownloadedLevel);
    }

    /// <summary>12 of "Level12-3" and of "DataBossCampaign/LevelBoss12-3"; 0 where there is no number.</summary>
    public static int LevelOf(string path)
    {
        var name = path.AsSpan(path.LastIndexOf('/') + 1);
        var from = name.IndexOfAnyInRange('0', '9');
        if (from < 0)
            return 0;
        var digits = name[from..];
        var end = digits.IndexOfAnyExceptInRange('0', '9');
        return int.TryParse(end < 0 ? digits : digits[..end], out var level) ? level : 0;
    }

    /// <summary>Its waves come from the day's challenge.</summary>
    [Template("LevelDailyChallenge")]
    static SceneObject DailyChallenge() => new("LevelDailyChallenge") { new LevelManager() };

    public static SceneObject BuildLevel(string path, int count, List<string> waves = null) => new(path[(path.LastIndexOf('/') + 1)..])
    {
        new LevelManager
        {
            level = LevelOf(path),
            waveLength = count,
            waveNum = count,
            levelEvent = waves ?? [],
        },
    };
}
