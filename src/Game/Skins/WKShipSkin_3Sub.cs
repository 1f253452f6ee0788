namespace Torvane;

/// <summary>The side guns of ship 3, which aim by themselves.</summary>
[StandIn]
public partial class WKShipSkin_3Sub : Component
{
    public static WKShipSkin_3Sub instance_3sub;

    public Transform[] tMuzzles = [];
}
