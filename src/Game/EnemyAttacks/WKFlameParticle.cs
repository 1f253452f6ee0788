namespace Torvane;

/// <summary>Flames that heat the ship.</summary>
[StandIn]
public partial class WKFlameParticle : Component
{
    public float tempPerHit = 3;
}
