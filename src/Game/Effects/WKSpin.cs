namespace Torvane;

/// <summary>Turns its object without end.</summary>
[StandIn]
public partial class WKSpin : Component
{
    public bool zeroOnEnable, zeroOnDisable;
}
