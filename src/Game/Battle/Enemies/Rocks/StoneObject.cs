/*
 * Turns one rock's entry in a wave record into an immutable value, settling its chance of a drop
 * as it is read.
 */
using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>What a rock wave's record says of one rock.</summary>
public readonly record struct StoneObject(
    float x, float delayTime, int type, float hp, float speed, int point, bool isDrop, int percentDrop, bool isIron, bool isExplose, string who = "")
{
    /// <summary>Bigger ones drop more often.</summary>
    const int DropPerType = 3;

    public static StoneObject Read(JsonNode data)
    {
        var rock = new WaveRecord(data);
        var type = rock.Whole("type");
        // The drop chance rises with the type as recorded: a percentDrop of 10 becomes 13 for type
        // 1 and 19 for type 3.
        return new(rock.Number("x"), rock.Number("delayTime"), type, rock.Number("hp"), rock.Number("speed"), rock.Whole("point"), rock.Flag("isDrop"),
            rock.Whole("percentDrop") + DropPerType * type, rock.Flag("isIron", false), rock.Flag("isExplose", false), data["who"]?.ToString() ?? "");
    }
}
