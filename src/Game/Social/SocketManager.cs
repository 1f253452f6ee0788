namespace Torvane;

/// <summary>The line to the social server.</summary>
[StandIn]
public static partial class SocketManager
{
    /// <summary>Notices that were shown since the player last looked.</summary>
    public static int turnIgnoreNoti;

    /// <summary>A match can be begun.</summary>
    public static bool isCanPlay;

    public static void AcceptPvPReq(string userId) { }

    /// <summary>Tells of messages, of friends who come and of challenges, each with the friend's id, name and avatar, as long as the listener lives.</summary>
    public static void Listen(Component listener, Action<string, string, int> message, Action<string, string, int> status, Action<string, string, int> challenge) { }

    public static void Login() { }

    /// <summary>Others whom the player has met in a match.</summary>
    public static void MeetUser(List<string> ids) { }
}
