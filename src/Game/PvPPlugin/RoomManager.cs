namespace Torvane;

/// <summary>The room in which a live match gathers.</summary>
[StandIn]
public partial class RoomManager : Component
{
    public static bool isCanLeaveRoom = true;

    /// <summary>Seconds more between two ships for who wins much.</summary>
    public static float impactAdditionShipCooldown;

    /// <summary>By how many percent enemies grow for who wins much.</summary>
    public static float impactHPOnWinPercentage;

    /// <summary>The player's class by combat power, 1 to 6.</summary>
    public static int CalcCPRange() => 1;

    /// <summary>Tells the player when there is no connection.</summary>
    public static bool CheckConnection()
    {
        if (!Web.Reachable)
            ToastManager.Show(Text("msg_check_internet"));
        return Web.Reachable;
    }

    /// <summary>The skin that a ship wears; the index counts from 0.</summary>
    public static int GetShipSkinIndex(int shipIndex) => ItemManager.GetSpaceshipSkinIndex(shipIndex + 1);
}
