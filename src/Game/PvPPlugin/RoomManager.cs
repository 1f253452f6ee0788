namespace Torvane;

/// <summary>The room in which a live match gathers.</summary>
[StandIn]
public partial class RoomManager : Component
{
    public static bool isCanLeaveRoom = true;

    /// <summary>Tells the player when there is no connection.</summary>
    public static bool CheckConnection()
    {
        if (!Web.Reachable)
            ToastManager.Show(Text("msg_check_internet"));
        return Web.Reachable;
    }
}
