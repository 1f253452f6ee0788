namespace Torvane;

/// <summary>Advertisements.</summary>
[StandIn]
public static partial class IronSourceManager
{
    public static bool IsAllowInter() => false;
}
