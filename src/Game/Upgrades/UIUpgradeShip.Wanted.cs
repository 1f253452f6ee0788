namespace Torvane;

public partial class UIUpgradeShip : Component
{
    [StandIn]
    public static UIUpgradeShip instance;

    /// <summary>The skins of the drone on view.</summary>
    [StandIn]
    public SceneObject droneSkinObj;
}
