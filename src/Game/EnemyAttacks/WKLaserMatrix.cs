namespace Torvane;

/// <summary>Beams that come one after the other.</summary>
[StandIn]
public partial class WKLaserMatrix : Component
{
    public float timeMult = 1;
}
