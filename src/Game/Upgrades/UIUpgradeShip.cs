namespace Torvane;

/// <summary>The screen on which ships are upgraded.</summary>
[StandIn]
public partial class UIUpgradeShip : Component
{
    public static UIUpgradeShip instance;

    public SceneObject uiMainSkin;
}
