using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization.Metadata;

namespace Torvane;

// What the world remembers of the player: an entry for each class that a feature keeps. Earlier games had a file of their own for it, enciphered or in plain
// text.
static partial class LocalWorld
{
    internal const string OldFile = "world.json";

    static readonly JsonSerializerOptions form = new()
    {
        IncludeFields = true, TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { SkipComputed, SkipNulls } },
    };
    static readonly Dictionary<Type, object> kept = [];
    static Dictionary<string, JsonNode> memory;

    /// <summary>The one record of its class, as it was left. What an answer changes in it is saved together with what the game makes of the answer.</summary>
    public static T Keep<T>() where T : class, new()
    {
        if (!kept.TryGetValue(typeof(T), out var record))
            kept[typeof(T)] = record = Remember<T>() ?? new();
        return (T)record;
    }

    /// <summary>What belongs to one turn of something that comes again and again.</summary>
    interface IOfRound
    {
        /// <summary>0 for none.</summary>
        int Round { get; set; }
    }

    sealed class PastRounds
    {
        /// <summary>By class and round.</summary>
        public OrderedDictionary<string, JsonNode> records = [];
    }

    /// <summary>The record of one round. That of another one is put aside: a clock that was wrong finds it there again.</summary>
    static T Keep<T>(int round) where T : class, IOfRound, new()
    {
        var record = Keep<T>();
        if (record.Round == round)
            return record;
        var known = Swap(Keep<PastRounds>().records, NameOf(record.Round), JsonSerializer.SerializeToNode(record, form), NameOf(round));
        kept[typeof(T)] = record = known?.Deserialize<T>(form) ?? new() { Round = round };
        return record;

        static string NameOf(int round) => $"{typeof(T).Name} {round}";
    }

    /// <summary>Puts aside what belongs to one round, and gives that of another one; null where the player has not been in it.</summary>
    static T Swap<TKey, T>(OrderedDictionary<TKey, T> past, TKey from, T mine, TKey to) where T : class
    {
        const int Most = 60;
        past[from] = mine;
        if (past.Count > Most)
            past.RemoveAt(0); // the one that was left first
        return past.Remove(to, out var known) ? known : null;
    }

    /// <summary>Only needed where something changes without being asked.</summary>
    public static void Save()
    {
        foreach (var (type, record) in kept)
            memory[type.Name] = JsonSerializer.SerializeToNode(record, type, form);
        if (kept.Count > 0 && JsonSerializer.Serialize(memory, form) is var text && text != Game.Memory)
            Game.Memory = text;
    }

    /// <summary>Goes back to what was last saved: who is told that nothing came of his request has neither paid for it nor used it up.</summary>
    static void Forget()
    {
        kept.Clear();
        memory = null;
    }

    static T Remember<T>() where T : class
    {
        memory ??= Read(Game.Memory, "what the world remembers") ?? ReadFile(OldFile) ?? ReadFile(Files.Previous(OldFile)) ?? [];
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

    /// <summary>What follows from the rest of a record is not kept.</summary>
    static void SkipComputed(JsonTypeInfo type)
    {
        foreach (var member in type.Properties.Where(static member => member.Set == null).ToArray())
            type.Properties.Remove(member);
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

    static Dictionary<string, JsonNode> ReadFile(string name)
    {
        try
        {
            return Files.HasFolder && Files.ReadText(name) is { } text ? Read(text is ['{', ..] ? text : Game.Decipher(text) ?? "", name) : null;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Error(failure, "reading " + name);
            return null;
        }
    }

    /// <summary>Where an entry is there twice, the last one counts.</summary>
    static Dictionary<string, JsonNode> Read(string text, string what)
    {
        try
        {
            return text == null ? null : JsonSerializer.Deserialize<Dictionary<string, JsonNode>>(text);
        }
        catch (JsonException failure)
        {
            Log.Error(failure, "reading " + what);
            return null;
        }
    }
}
