namespace Torvane;

public partial class UIUpgradeShip
{
    /// <summary>The skins of the drone on view.</summary>
    [StandIn]
    public SceneObject droneSkinObj;
}
