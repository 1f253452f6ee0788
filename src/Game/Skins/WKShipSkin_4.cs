namespace Torvane;

/// <summary>The look of ship 4 with its missiles.</summary>
[StandIn]
public partial class WKShipSkin_4 : WKShipSkin
{
    public static WKShipSkin_4 ship4Instance;

    public SpriteRenderer[] missiles = [];
}
