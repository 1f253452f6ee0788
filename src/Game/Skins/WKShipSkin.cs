namespace Torvane;

/// <summary>The look of the ship in play.</summary>
[StandIn]
public partial class WKShipSkin : Component
{
    public static WKShipSkin instance;

    public bool isAugmented;
}
