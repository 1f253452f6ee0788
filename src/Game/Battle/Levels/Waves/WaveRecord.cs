using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>Reads one record of a wave. Each value counts by its text, so that 5 and "5" are the same; what has no default must be there.</summary>
readonly struct WaveRecord(JsonNode data)
{
    public bool Has(string key) => data.ContainsKey(key);

    public int Whole(string key, int? otherwise = null) => Find(key, otherwise != null)?.ToInt() ?? otherwise.Value;

    public float Number(string key, float? otherwise = null) => Find(key, otherwise != null)?.ToFloat() ?? otherwise.Value;

    public bool Flag(string key, bool? otherwise = null) => Find(key, otherwise != null)?.ToBool() ?? otherwise.Value;

    /// <summary>Nothing where the record has none.</summary>
    public string Text(string key) => Find(key, true) is { } text && text.ToString() is { Length: > 0 } some ? some : null;

    public Color Color(string key, Color? otherwise = null) => Find(key, otherwise != null) is { } hex ? Engine.Color.Hex(hex.ToString()) : otherwise.Value;

    /// <summary>As many points as one key says, from the two keys followed by their numbers.</summary>
    public Vector2[] Points(string count, string x, string y)
    {
        var points = new Vector2[Whole(count)];
        for (var i = 0; i < points.Length; i++)
            points[i] = new(Number(x + i), Number(y + i));
        return points;
    }

    JsonNode Find(string key, bool isOptional) =>
        data is JsonObject && data[key] is { } found ? found : isOptional ? null : throw new FormatException($"A record lacks \"{key}\".");
}
