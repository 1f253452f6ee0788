namespace Torvane;

/// <summary>Counters of how far a player has come.</summary>
[StandIn]
public static partial class DataProcess
{
    public static void SetDataParams(string key, int value) { }
}
