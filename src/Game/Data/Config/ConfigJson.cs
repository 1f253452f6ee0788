using System.Text.Json;
using System.Text.Json.Serialization;

namespace Torvane;

/// <summary>Records as JSON by their public fields. What a text lacks keeps its default, and a list in the text replaces the default one.</summary>
static class ConfigJson
{
    static readonly JsonSerializerOptions options = new() { IncludeFields = true, AllowTrailingCommas = true, ReadCommentHandling = JsonCommentHandling.Skip };
    static readonly JsonSerializerOptions indented = new(options) { WriteIndented = true };
    static readonly JsonSerializerOptions shipped = new(options) { UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow };

    public static T Read<T>(string json) => JsonSerializer.Deserialize<T>(json, options);

    /// <summary>A record of content/tuning, or the defaults where it has none. What is wrong there is told with its file and line.</summary>
    public static T Shipped<T>(string name) where T : new()
    {
        try
        {
            return Content.Text($"tuning/{name}.json") is { } json ? JsonSerializer.Deserialize<T>(json, shipped) : new();
        }
        catch (JsonException exception)
        {
            throw new FormatException($"content/tuning/{name}.json:{exception.LineNumber + 1}: {exception.Message}", exception);
        }
    }

    public static string Write<T>(T record, bool isIndented = false) => JsonSerializer.Serialize(record, isIndented ? indented : options);
}
