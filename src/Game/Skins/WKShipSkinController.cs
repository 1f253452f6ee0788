namespace Torvane;

/// <summary>Dresses a ship in its skins.</summary>
[StandIn]
public partial class WKShipSkinController : Component
{
    public void ChangeSkin(int index, int costume) { }
}
