/*
 * Turns one JSON record of a rock wave into an immutable value, with the drop chance already
 * raised by the rock's type.
 */
using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>What a rock wave's record says of one rock.</summary>
public readonly record struct StoneObject(
    float x, float delayTime, int type, float hp, float speed, int point, bool isDrop, int percentDrop, bool isIron, bool isExplose)
{
    /// <summary>Bigger ones drop more often.</summary>
    const int DropPerType = 3;

    /// <summary>
    /// The last two flags may be missing and are then false. A percentDrop of 10 with type 2
    /// becomes 10 + 3 * 2 = 16.
    /// </summary>
    public static StoneObject Read(JsonNode rock) => new(
        rock["x"].ToFloat(), rock["delayTime"].ToFloat(), rock["type"].ToInt(), rock["hp"].ToFloat(), rock["speed"].ToFloat(), rock["point"].ToInt(),
        rock["isDrop"].ToBool(), rock["percentDrop"].ToInt() + DropPerType * rock["type"].ToInt(),
        rock.ContainsKey("isIron") && rock["isIron"].ToBool(), rock.ContainsKey("isExplose") && rock["isExplose"].ToBool());
}
