using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>Where laser rockets may fall in a wave: five sets for the hard difficulty, then five for the crazy one.</summary>
public sealed class DataPathRocket
{
    public DataBombLaser[][] sets;

    /// <summary>The sets that ship with the game, or nothing.</summary>
    public static DataPathRocket Read()
    {
        if (Content.Text("levels/DataRocket.json") is not { } text)
            return null;
        var data = JsonNode.Parse(text);
        return new() { sets = [.. Enumerable.Range(1, 10).Select(set => data["data" + set].AsArray().Select(Read).ToArray())] };
    }

    static DataBombLaser Read(JsonNode rocket) => new(rocket["positionX"].ToFloat(), rocket["timeDelayStart"].ToFloat());
}
