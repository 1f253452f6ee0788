using System.Text.Json;

namespace Torvane;

/// <summary>Records as JSON by their public fields. What a text lacks keeps its default, and a list in the text replaces the default one.</summary>
static class ConfigJson
{
    static readonly JsonSerializerOptions options = new() { IncludeFields = true, AllowTrailingCommas = true, ReadCommentHandling = JsonCommentHandling.Skip };
    static readonly JsonSerializerOptions indented = new(options) { WriteIndented = true };

    public static T Read<T>(string json) => JsonSerializer.Deserialize<T>(json, options);

    public static string Write<T>(T record, bool isIndented = false) => JsonSerializer.Serialize(record, isIndented ? indented : options);
}
