using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>
/// Four levels of the campaign and what they bring along: kinds of enemies, paths, formations, a sky. All of it lies in one folder,
/// "levels/05-Glasshouse", so that nobody who builds a chapter touches another one's files.
/// </summary>
sealed class Chapter
{
    const string Levels = "levels", Table = "Chapter.json";

    static Chapter[] all;

    readonly JsonObject data;

    public static IReadOnlyList<Chapter> All =>
        all ??= [.. Content.Folders(Levels).Where(static name => char.IsAsciiDigit(name[0])).Select(static name => new Chapter(name))];

    /// <summary>From 1.</summary>
    public int Number { get; }

    /// <summary>Below the content folder.</summary>
    public string Folder { get; }

    public IEnumerable<int> LevelNumbers => Enumerable.Range((Number - 1) * LevelManager.BossEvery + 1, LevelManager.BossEvery);

    /// <summary>Those of them that are written by now. It reads none.</summary>
    public IEnumerable<int> WrittenLevels => LevelNumbers.Where(level => Content.HasFile(PathOf(level)));

    Chapter(string name)
    {
        Number = int.Parse(name.AsSpan(0, name.IndexOf('-')), System.Globalization.CultureInfo.InvariantCulture);
        Folder = $"{Levels}/{name}";
        data = Content.Text($"{Folder}/{Table}") is { } text ? LevelFile.Parse($"{Folder}/{Table}", text) : [];
    }

    /// <summary>The one that a level belongs to, also the tutorial; null for one that is yet to be written.</summary>
    public static Chapter OfLevel(int level)
    {
        var number = (Math.Max(1, level) - 1) / LevelManager.BossEvery + 1;
        return All.FirstOrDefault(chapter => chapter.Number == number);
    }

    public string PathOf(int level) => $"{Folder}/Level{level}.json";

    /// <summary>One of its parts, like "kinds"; null where it brings none.</summary>
    public JsonObject Find(string part) => data[part] as JsonObject;
}
