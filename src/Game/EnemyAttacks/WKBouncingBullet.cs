namespace Torvane;

/// <summary>Lets a bullet glance off reflectors.</summary>
[StandIn]
public partial class WKBouncingBullet : Component
{
    public int maxBounces;
}
