using System.Reflection;
using System.Text.Json.Nodes;

namespace Torvane.Tests;

/// <summary>
/// What a deed changes in the save, as one line: "CRYSTAl-8 EVOLVE_STONE3+2". Every number is in it, whether it was paid, won or counted, so that nobody need
/// think of those that might be forgotten. Times and words are left out, and what the world remembers.
/// </summary>
/// <example><c>Assert.Equal("GOLD-500 NumShield+1 TOTAL_GOLD_SPEND+500", Ledger.Of(() => game.Press(buy)));</c></example>
static class Ledger
{
    const long LargestAmount = 1_500_000_000; // beyond it are times

    /// <summary>What is noted with any deed, and means nothing to the player.</summary>
    static readonly string[] bookkeeping = ["UpdateProfileCache", "SessionIndex", "UtcDif"];

    /// <summary>By the keys as they are stored.</summary>
    static readonly Dictionary<string, string> names = typeof(GAMESTATE).GetFields(BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static)
        .Where(static field => field.IsLiteral && field.FieldType == typeof(string))
        .GroupBy(static field => (string)field.GetRawConstantValue()).Where(static key => key.Key.Length > 1).ToDictionary(static key => key.Key, static key => key.First().Name);

    /// <param name="but">Begins the names of what does not matter here, as a counter that each payment moves.</param>
    public static string Of(Action deed, params string[] but)
    {
        var before = Read();
        deed();
        var after = Read();
        return string.Join(' ', before.Keys.Union(after.Keys)
            .Select(key => (Name: NameOf(key), Change: after.GetValueOrDefault(key) - before.GetValueOrDefault(key)))
            .Where(entry => entry.Change != 0 && !bookkeeping.Concat(but).Any(entry.Name.StartsWith)).OrderBy(static entry => entry.Name, StringComparer.Ordinal)
            .Select(static entry => $"{entry.Name}{entry.Change:+#;-#}"));
    }

    public static string NameOf(string key)
    {
        for (var length = key.Length; length > 1; length--)
            if (names.TryGetValue(key[..length], out var name))
                return name + key[length..];
        return key;
    }

    static Dictionary<string, long> Read()
    {
        WKEncryptedData.EndFrame();
        Dictionary<string, long> numbers = [];
        foreach (var (key, value) in WKEncryptedData.encData.ints)
            Add(key, value);
        foreach (var (key, value) in WKEncryptedData.encData.strings)
            if (bookkeeping.Any(key.StartsWith))
                continue;
            else if (value.StartsWith('{') || value.StartsWith('['))
                Flatten(key, JsonNode.Parse(value));
            else if (value.Length > 2 && value.All(static digit => digit is '0' or '1'))
                Add(key, DecodeData.DecodeValue(value));
        return numbers;

        void Add(string key, long value)
        {
            if (Math.Abs(value) < LargestAmount)
                numbers[key] = value;
        }

        void Flatten(string path, JsonNode node)
        {
            if (node is JsonObject record)
                foreach (var (name, part) in record)
                    Flatten($"{path}.{name}", part);
            else if (node is JsonArray list)
                for (var i = 0; i < list.Count; i++)
                    Flatten($"{path}.{i}", list[i]);
            else if (node is JsonValue value)
                if (value.TryGetValue(out long number))
                    Add(path, number);
                else if (value.TryGetValue(out bool isTrue))
                    Add(path, isTrue ? 1 : 0);
        }
    }
}
