namespace Torvane;

/// <summary>The ship of the roguelite mode.</summary>
[StandIn]
public partial class ShipTransformController : Component
{
    public void Explode() { }
}
