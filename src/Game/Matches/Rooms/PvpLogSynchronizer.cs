namespace Torvane;

/// <summary>Brings one text of each player to all others of his room, and sends it again until they say that they have it.</summary>
public sealed class PvpLogSynchronizer : Component
{
    const float resendInterval = 5;

    /// <summary>Events of the room that carry the texts, and the answers.</summary>
    public const byte ReceiveLog = 201, AcknowledgeLog = 202;

    /// <summary>The latest text of each player, by his number in the room.</summary>
    public readonly Dictionary<int, string> playerLogs = [];

    static PvpLogSynchronizer instance;

    readonly Dictionary<int, int> receivedVersions = [];
    readonly HashSet<int> pendingPlayers = [];

    string latestLogJson = "", room;
    int latestVersion;
    float resendTimer;

    public static bool HasInstance => instance != null;

    public static PvpLogSynchronizer Instance =>
        instance != null ? instance : instance = Singletons.Create<PvpLogSynchronizer>(nameof(PvpLogSynchronizer), keep: true);

    static RoomLink Link => PvPPhotonEventHandler.Instance.Link;

    public static void BroadcastActionLog(string text)
    {
        if (HasInstance)
            instance.Broadcast(text);
        else
            Log.Error("The synchroniser of the players' logs is missing.");
    }

    /// <summary>Events of the room come here. Those meant for others, or not whole, are passed over.</summary>
    internal static void Hear(byte code, object content, int sender)
    {
        if (HasInstance && content is Dictionary<string, object> said && said.GetValueOrDefault("to") is int to
            && to == Link.Me?.Number && said.GetValueOrDefault("version") is int version)
            instance.Take(code, sender, version, said.GetValueOrDefault("text") as string);
    }

    /// <summary>Who comes late hears the latest text, too.</summary>
    internal static void Greet(RoomPlayer player)
    {
        if (!HasInstance)
            return;
        instance.CheckRoom();
        instance.pendingPlayers.Add(player.Number);
        instance.SendTo(player.Number);
    }

    internal static void Forget(RoomPlayer player)
    {
        if (HasInstance)
            instance.pendingPlayers.Remove(player.Number);
    }

    /// <summary>What is raised; an answer has no text.</summary>
    internal static Dictionary<string, object> Letter(int to, int version, string text = null)
    {
        Dictionary<string, object> letter = new() { ["to"] = to, ["version"] = version };
        if (text != null)
            letter["text"] = text;
        return letter;
    }

    protected override void OnFrame()
    {
        if (pendingPlayers.Count == 0 || (resendTimer += Time.UnscaledDelta) < resendInterval)
            return;
        resendTimer = 0;
        SendRound();
    }

    void Broadcast(string text)
    {
        CheckRoom();
        latestLogJson = text;
        latestVersion++;
        resendTimer = 0;
        pendingPlayers.Clear();
        pendingPlayers.UnionWith(Link.Others.Select(static other => other.Number));
        SendRound();
    }

    void SendRound()
    {
        foreach (var player in pendingPlayers.ToArray())
            SendTo(player);
    }

    void SendTo(int player) => Link.Raise(ReceiveLog, Letter(player, latestVersion, latestLogJson));

    /// <summary>A text that came twice is answered twice: the first answer may be lost.</summary>
    void Take(byte code, int sender, int version, string text)
    {
        CheckRoom();
        if (code == AcknowledgeLog)
        {
            if (version == latestVersion)
                pendingPlayers.Remove(sender);
            return;
        }
        if (version > receivedVersions.GetValueOrDefault(sender, -1))
            (receivedVersions[sender], playerLogs[sender]) = (version, text ?? "");
        Link.Raise(AcknowledgeLog, Letter(sender, version));
    }

    /// <summary>Numbers belong to a room: in the next one they are other people, and the match is another one.</summary>
    void CheckRoom()
    {
        if (room == Link.Room)
            return;
        (room, latestLogJson) = (Link.Room, "");
        playerLogs.Clear();
        receivedVersions.Clear();
        pendingPlayers.Clear();
    }
}
