namespace Torvane;

/// <summary>The drones that fly with the player.</summary>
[StandIn]
public partial class MiniShipManager : Component
{
    public static MiniShipManager instance;

    public Component[] miniships = [];
}
