namespace Torvane;

/// <summary>Ground that burns for a while.</summary>
[StandIn]
public partial class WKBurningZone : Component
{
    public float dmgPerSec;
}
