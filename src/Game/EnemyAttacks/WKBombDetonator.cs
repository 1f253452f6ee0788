namespace Torvane;

/// <summary>Sets bombs off, one after the other.</summary>
[StandIn]
public partial class WKBombDetonator : Component
{
    public float gapMult = 1;
}
