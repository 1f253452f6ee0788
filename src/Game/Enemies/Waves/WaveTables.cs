/*
 * Looks up shared wave parts by name, parsing each table's file on first use and keeping it for
 * later calls.
 */
using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>What the waves of all levels share, by name: kinds of enemies, paths and formations.</summary>
static class WaveTables
{
    static readonly Dictionary<string, JsonObject> tables = [];

    public static JsonNode Kind(string name) => Find("Kinds", name);

    public static JsonNode Path(string name) => Find("Paths", name);

    public static JsonNode Formation(string name) => Find("Formations", name);

    /// <summary>
    /// Hands out the kept node itself, so a change to it reaches every later caller. It already has
    /// a parent, and has to be cloned before it can join another JSON tree.
    /// </summary>
    static JsonNode Find(string table, string name)
    {
        if (!tables.TryGetValue(table, out var entries))
        {
            var text = Content.Text($"levels/{table}.json") ?? throw new FormatException($"The table {table} is missing.");
            tables.Add(table, entries = JsonNode.Parse(text).AsObject());
        }
        // An unknown name throws, so callers need no null check.
        return entries[name] ?? throw new FormatException($"There is no \"{name}\" among the {table.ToLowerInvariant()}.");
    }
}
