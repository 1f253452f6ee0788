using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization.Metadata;

namespace Torvane;

// What the world remembers of the player: one file, with an entry for each class that a feature keeps. It is enciphered; one in plain text is read, too.
static partial class LocalWorld
{
    internal const string MemoryFile = "world.json";

    static readonly JsonSerializerOptions form = new()
    {
        IncludeFields = true, TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { SkipNulls } },
    };
    static readonly Dictionary<Type, object> kept = [];
    static Dictionary<string, JsonNode> memory;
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
        if (kept.Count == 0 || JsonSerializer.Serialize(memory, form) is var text && text == written)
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
            return memory.GetValueOrDefault(typeof(T).Name).Deserialize<T>(form);
        }
        catch (JsonException failure)
        {
            Log.Error(failure, $"reading {typeof(T).Name} of the local world");
            return null;
        }
    }

    /// <summary>Where a record begins with something, like an empty list, it never has nothing.</summary>
    static void SkipNulls(JsonTypeInfo type)
    {
        foreach (var member in type.Properties)
            if (member.Set is { } set)
                member.Set = (record, value) =>
                {
                    if (value != null)
                        set(record, value);
                };
    }

    /// <summary>What a file remembers. Where an entry is there twice, the last one counts.</summary>
    static Dictionary<string, JsonNode> Read(string file)
    {
        try
        {
            return Files.ReadText(file) is { } text
                ? JsonSerializer.Deserialize<Dictionary<string, JsonNode>>(text is ['{', ..] ? text : Game.Decipher(text) ?? "")
                : null;
        }
        catch (JsonException failure)
        {
            Log.Error(failure, $"reading {file}");
            return null;
        }
    }
}
