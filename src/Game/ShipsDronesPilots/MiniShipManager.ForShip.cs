namespace Torvane;

public partial class MiniShipManager
{
    /// <summary>A drone by its number, or none.</summary>
    [StandIn]
    public static MiniShipController Drone(int number) =>
        instance != null && number >= 1 && number <= instance.miniships.Length ? instance.miniships[number - 1] as MiniShipController : null;
}
