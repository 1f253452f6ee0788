namespace Torvane;

// What the player is told while he does something else: not more than he looks at.
public partial class SocketManager
{
    const int PauseOfNotice = 20, LongestPauseOfNotice = 120;

    sealed record Listener(Component Owner, Action<string, string, int> Message, Action<string, string, int> Status, Action<string, string, int> Challenge);

    static readonly List<Listener> listeners = [];
    static double lastNotice = double.MinValue;

    /// <summary>The player is where he can be told. In a battle he is not.</summary>
    public static bool IsHeard => listeners.Exists(static listener => listener.Owner != null);

    /// <summary>Whoever has the list of his friends before him sees it there.</summary>
    static bool MayTell => IsHeard && !PopupChatSocket.IsShown && Time.Real - lastNotice > Math.Min(PauseOfNotice * turnIgnoreNoti, LongestPauseOfNotice);

    /// <summary>Tells of messages, of friends who come and of challenges, each with the friend's id, name and avatar, as long as the listener lives.</summary>
    public static void Listen(Component listener, Action<string, string, int> message, Action<string, string, int> status, Action<string, string,
        int> challenge)
    {
        listeners.RemoveAll(static listener => listener.Owner == null);
        listeners.Add(new(listener, message, status, challenge));
    }

    static void TellOfMessage(ChatReceipt line)
    {
        if (MayTell)
            Tell(listener => listener.Message(line.fK, line.fN, line.fA));
    }

    static void TellOfStatus(UserStatus status)
    {
        if (MayTell)
            Tell(listener => listener.Status(status.k, status.n, status.a));
    }

    static void Tell(Action<Listener> tell)
    {
        lastNotice = Time.Real;
        foreach (var listener in listeners.Where(static listener => listener.Owner != null).ToArray())
            tell(listener);
    }
}
