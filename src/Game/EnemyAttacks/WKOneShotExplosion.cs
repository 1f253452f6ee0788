namespace Torvane;

/// <summary>A blast that plays once, and may hurt what stands in it.</summary>
[StandIn]
public partial class WKOneShotExplosion : Component
{
    public float castExpDamage;
}
