namespace Torvane;

public partial class RoomManager
{
    /// <summary>Tells the player when there is no connection.</summary>
    [StandIn]
    public static bool CheckConnection()
    {
        if (!Web.Reachable)
            ToastManager.Show(LocalizationManager.GetLocalizedValue("msg_check_internet"));
        return Web.Reachable;
    }
}
