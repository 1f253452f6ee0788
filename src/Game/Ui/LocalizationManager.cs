using System.Globalization;
using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>The texts of the game in the player's language: one file for each folder of the game.</summary>
[StandIn]
public static partial class LocalizationManager
{
    static readonly Lazy<Dictionary<string, string>> english = new(() => Read("English"));

    /// <summary>A key that has no text yet stands for itself.</summary>
    public static string GetLocalizedValue(string key) => english.Value.GetValueOrDefault(key, key);

    public static string GetLocalizedValue(string key, params object[] replaceValues) =>
        string.Format(CultureInfo.InvariantCulture, GetLocalizedValue(key), replaceValues);

    static Dictionary<string, string> Read(string language)
    {
        var texts = new Dictionary<string, string>();
        var folder = Path.Combine(Content.Folder, "texts", language);
        if (Directory.Exists(folder))
            foreach (var file in Directory.EnumerateFiles(folder, "*.json").Order(StringComparer.Ordinal))
                foreach (var (key, text) in JsonNode.Parse(File.ReadAllText(file)).AsObject())
                    texts.TryAdd(key, (string)text);
        return texts;
    }
}
