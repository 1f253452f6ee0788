namespace Torvane;

/// <summary>Switches that outlive scenes.</summary>
[StandIn]
public static partial class WKBufferLite
{
    public static bool canDie = true;
}
