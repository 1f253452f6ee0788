using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>What the waves of all levels share, by name: kinds of enemies, paths and formations. Chapters add their own to them.</summary>
static class WaveTables
{
    static readonly Dictionary<string, JsonObject> tables = [];

    public static JsonNode Kind(JsonNode name) => Find("Kinds", name);

    /// <summary>With a dash before its name it is mirrored.</summary>
    public static JsonNode Path(JsonNode name) => Find("Paths", name);

    public static JsonNode Formation(JsonNode name) => Find("Formations", name);

    static JsonNode Find(string table, JsonNode name)
    {
        if (!tables.TryGetValue(table, out var entries))
            tables.Add(table, entries = Join(table));
        return entries[name.ToString().TrimStart('-')] ?? throw new LevelFault(name, $"There is no \"{name}\" among the {table.ToLowerInvariant()}.");
    }

    static JsonObject Join(string table)
    {
        var file = $"levels/{table}.json";
        var all = LevelFile.Parse(file, Content.Text(file) ?? throw new FormatException($"The table {table} is missing."));
        foreach (var chapter in Chapter.All)
            foreach (var (name, entry) in chapter.Find(table.ToLowerInvariant()) ?? [])
                if (!all.TryAdd(name, entry.DeepClone()))
                    Log.Error($"{chapter.Folder} has a \"{name}\" among its {table.ToLowerInvariant()}, as others do.");
        return all;
    }
}
