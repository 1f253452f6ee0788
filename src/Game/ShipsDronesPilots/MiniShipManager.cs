namespace Torvane;

/// <summary>The drones that fly with the player.</summary>
[StandIn]
public partial class MiniShipManager : Component
{
    public static MiniShipManager instance;

    public Component[] miniships = [];

    public BladeShip13 blade13Left, blade13Right;

    /// <summary>A drone by its number, or none.</summary>
    public static MiniShipController Drone(int number) =>
        instance != null && number >= 1 && number <= instance.miniships.Length ? instance.miniships[number - 1] as MiniShipController : null;
}
