namespace Torvane;

public partial class RoomManager
{
    /// <summary>Seconds more between two ships for who wins much.</summary>
    public static float impactAdditionShipCooldown;
}
