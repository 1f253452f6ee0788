using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>A mistake in what somebody wrote, and the place where it stands.</summary>
sealed class LevelFault(JsonNode at, string message) : FormatException(message)
{
    /// <summary>As JSON names it, like "$.waves[2].groups[0].path".</summary>
    public string Place { get; } = at?.GetPath() ?? "$";

    /// <summary>The line of a place in a text, from 1. What was only worked out from the text stands where the nearest thing around it does.</summary>
    public static int Line(string text, string place)
    {
        var bytes = Encoding.UTF8.GetBytes(text);
        var reader = new Utf8JsonReader(bytes);
        var around = new Stack<(string Place, int Next)>(); // the next element of an array; below zero for an object
        var name = "";
        long nameStart = 0, found = 0;
        while (reader.Read())
        {
            if (reader.TokenType is JsonTokenType.EndArray or JsonTokenType.EndObject)
            {
                around.Pop();
                continue;
            }
            if (reader.TokenType == JsonTokenType.PropertyName)
            {
                (name, nameStart) = (reader.GetString(), reader.TokenStartIndex);
                continue;
            }
            var (here, start) = ("$", reader.TokenStartIndex);
            if (around.Count > 0)
            {
                var (outer, next) = around.Pop();
                (here, start) = next < 0 ? ($"{outer}.{name}", nameStart) : ($"{outer}[{next}]", start);
                around.Push((outer, next < 0 ? next : next + 1));
            }
            if (place.StartsWith(here, StringComparison.Ordinal) && (place.Length == here.Length || place[here.Length] is '.' or '['))
                found = start;
            if (reader.TokenType is JsonTokenType.StartArray or JsonTokenType.StartObject)
                around.Push((here, reader.TokenType == JsonTokenType.StartArray ? 0 : -1));
        }
        return bytes.AsSpan(0, (int)found).Count((byte)'\n') + 1;
    }
}
