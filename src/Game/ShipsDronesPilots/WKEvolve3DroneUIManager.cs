namespace Torvane;

/// <summary>The escort of ship 3 on a menu.</summary>
[StandIn]
public partial class WKEvolve3DroneUIManager : Component
{
    public void RefreshSkin(int skinIndex) { }
}
