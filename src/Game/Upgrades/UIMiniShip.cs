namespace Torvane;

/// <summary>The drone on view in the hangar.</summary>
[StandIn]
public partial class UIMiniShip : Component
{
    public static UIMiniShip instance;

    public void SetInfo() { }
}
