namespace Torvane;

/// <summary>What the social server told of friends.</summary>
[StandIn]
public static partial class DataStorage
{
    public static List<string> listUserOnline = [];
}
