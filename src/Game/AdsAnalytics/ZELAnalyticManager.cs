namespace Torvane;

/// <summary>Reports to the makers' own service.</summary>
[StandIn]
public static partial class ZELAnalyticManager
{
    public static void FirstOpenReport() { }
}
