namespace Torvane;

/// <summary>
/// What the enemies of waves look like, by the kind in their record. A shape tells what its bearer does, so levels should pair them:
/// who shoots has barrels, who dives a spike, who takes much a shell.
/// </summary>
static class EnemyLooks
{
    static readonly (string Shape, string Palette)[] kinds =
    [
        ("dart", null),        // 0  nothing special
        ("hornet", "ember"),   // 1  shoots
        ("manta", null),       // 2  glides along wide curves
        ("beetle", "crimson"), // 3  takes much
        ("lance", "ember"),    // 4  dives
        ("moth", "orchid"),    // 5  sways
        ("crab", null),        // 6  throws
        ("saw", null),         // 7  rams
        ("spitter", "crimson"),// 8  drops bombs
        ("warden", "orchid"),  // 9  raises a shield
        ("phantom", "orchid"), // 10 teleports
        ("bomber", null),      // 11 bursts, and leaves gold
        ("sniper", "crimson"), // 12 aims
        ("viper", null),       // 13 fires fast
        ("bat", "crimson"),    // 14 swoops and returns
        ("ram", null),         // 15 charges at the ship
        ("star", "ember"),     // 16 fires rings
        ("twin", null),        // 17 two shots at once
        ("spider", "orchid"),  // 18 its shots spread
        ("carrier", "ember"),  // 19 big
        ("regent", null),      // 20 the strongest
        ("rime", null),        // 21 freezes the guns of who shoots it
        ("hawk", "ember"),     // 22 swoops, and shoots
        ("bastion", "crimson"),// 23 big, behind a shield
    ];

    /// <summary>Who carries gold is known by its colour wherever one meets it.</summary>
    const string Treasure = "enemies/bomber";

    static readonly HashSet<string> everywhere = [.. kinds.Select(static kind => "enemies/" + kind.Shape).Where(static path => path != Treasure)];

    /// <summary>Live matches choose rows up to here.</summary>
    const int TableLength = 55;

    public static int Count => kinds.Length;

    public static bool ComesEverywhere(Picture body) => body?.Path is { } path && everywhere.Contains(path);

    public static string Name(int kind) => kinds[kind].Shape;

    /// <summary>The same by the name that levels use. Some kinds have a template with its own look, some share the look of another.</summary>
    public static (Picture Body, Picture Wing) Of(string name)
    {
        var record = WaveTables.Kind(name);
        if (record["template"] is { } template && Content.Load("Pools/" + template)?.Sample.Get<Enemy>() is { } sample)
            return (sample.sprBody.Picture, sample.sprLeft.Picture);
        if (record.ContainsKey("isV2Behave") || record.ContainsKey("elemTrailType"))
            name = Name(record["typeEnemy"].ToInt());
        var palette = Array.Find(kinds, kind => kind.Shape == name).Palette;
        return (Load(name, palette), Load(name + "-wing", palette));
    }

    public static List<Picture> Bodies() => [.. kinds.Select(kind => Load(kind.Shape, kind.Palette))];

    public static List<Picture> Wings() => [.. kinds.Select(kind => Load(kind.Shape + "-wing", kind.Palette))];

    public static Picture[] BodyTable() => Table(Bodies());

    public static Picture[] WingTable() => Table(Wings());

    static Picture[] Table(List<Picture> pictures) => [.. Enumerable.Range(0, TableLength).Select(row => pictures[row % pictures.Count])];

    static Picture Load(string shape, string palette) => Atlas.Load("enemies/" + shape, palette);
}
