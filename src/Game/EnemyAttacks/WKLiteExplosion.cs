namespace Torvane;

/// <summary>A small blast that hurts enemies around a point.</summary>
[StandIn]
public partial class WKLiteExplosion : Component
{
    public float damage;
}
