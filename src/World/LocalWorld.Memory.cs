using System.Text.Json;
using System.Text.Json.Nodes;

namespace Torvane;

// What the world remembers of the player: one file, with an entry for each class that a feature keeps. It is enciphered; one in plain text is read, too.
static partial class LocalWorld
{
    internal const string MemoryFile = "world.json";

    static readonly JsonSerializerOptions form = new() { IncludeFields = true };
    static readonly Dictionary<Type, object> kept = [];
    static JsonObject memory;
    static string written;

    /// <summary>The one record of its class, as it was left. What an answer changes in it is saved before the answer goes out.</summary>
    public static T Keep<T>() where T : class, new()
    {
        if (!kept.TryGetValue(typeof(T), out var record))
            kept[typeof(T)] = record = Remember<T>() ?? new();
        return (T)record;
    }

    /// <summary>Only needed where something changes without being asked.</summary>
    public static void Save()
    {
        foreach (var (type, record) in kept)
            memory[type.Name] = JsonSerializer.SerializeToNode(record, type, form);
        if (kept.Count == 0 || memory.ToJsonString(form) is var text && text == written)
            return;
        Files.Write(MemoryFile, Game.Encipher(text), keepPrevious: true);
        written = text;
    }

    /// <summary>Goes back to what was last saved: who is told that nothing came of his request has neither paid for it nor used it up.</summary>
    static void Forget()
    {
        kept.Clear();
        memory = null;
    }

    static T Remember<T>() where T : class
    {
        memory ??= Read(MemoryFile) ?? Read(Files.Previous(MemoryFile)) ?? [];
        try
        {
            return memory[typeof(T).Name].Deserialize<T>(form);
        }
        catch (JsonException failure)
        {
            Log.Error(failure, $"reading {typeof(T).Name} of the local world");
            return null;
        }
    }

    static JsonObject Read(string file)
    {
        try
        {
            return Files.ReadText(file) is { } text ? JsonNode.Parse(text is ['{', ..] ? text : Game.Decipher(text) ?? "") as JsonObject : null;
        }
        catch (JsonException failure)
        {
            Log.Error(failure, $"reading {file}");
            return null;
        }
    }
}
