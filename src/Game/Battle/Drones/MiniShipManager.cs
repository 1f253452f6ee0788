namespace Torvane;

/// <summary>The drones that can be called in this battle.</summary>
public class MiniShipManager : Component
{
    public static MiniShipManager instance;

    /// <summary>From the first; those that do not exist yet are missing.</summary>
    public MiniShipController[] miniships = new MiniShipController[SyncDataUtil.MAX_DRONE];

    public BladeShip13 blade13Left, blade13Right;

    /// <summary>A drone by its number, or none.</summary>
    public static MiniShipController Drone(int number) =>
        instance != null && number >= 1 && number <= instance.miniships.Length ? instance.miniships[number - 1] : null;

    protected override void OnWake() => instance = this;
}
