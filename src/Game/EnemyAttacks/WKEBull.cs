namespace Torvane;

/// <summary>Lets a pattern bullet burst into more of them.</summary>
[StandIn]
public partial class WKEBull : Component
{
    public float[] explodeDelayRange = [0, 0];
    public int expBullNumOverride;
    public float speedMult = 1;
}
