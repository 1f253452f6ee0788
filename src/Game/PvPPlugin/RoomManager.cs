namespace Torvane;

/// <summary>The room in which a live match gathers.</summary>
[StandIn]
public partial class RoomManager : Component
{
    public static bool isCanLeaveRoom = true;

    /// <summary>The player's class by combat power, 1 to 6.</summary>
    public static int CalcCPRange() => 1;
}
