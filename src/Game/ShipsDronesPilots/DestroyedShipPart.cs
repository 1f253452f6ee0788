namespace Torvane;

/// <summary>Takes off debris what must not live on in it.</summary>
[StandIn]
public partial class DestroyedShipPart : Component
{
    public void PostExplode() { }
}
