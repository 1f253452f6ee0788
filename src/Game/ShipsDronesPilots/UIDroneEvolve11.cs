namespace Torvane;

/// <summary>A picture of one of ship 11's escorts.</summary>
[StandIn]
public partial class UIDroneEvolve11 : Component
{
    public void Show(int indexSkin) { }
}
