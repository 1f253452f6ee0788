namespace Torvane;

/// <summary>Asks the other players of a match once a second to answer, and shows how long that takes. Who does not want to see it still answers.</summary>
public sealed class NetworkStabilityMonitor : Component
{
    /// <summary>Events of the room: each carries who sends it, and the question's number.</summary>
    public const byte PingEventCode = 17, PongEventCode = 18;

    const int NumbersOfPlayer = 100_000, maxRttListSize = 10, Lost = 100;
    const float pingInterval = 1, networkIssueTime = 4, highRttThreshold = 2000;

    static NetworkStabilityMonitor instance;

    readonly Dictionary<int, double> pingRequests = [];

    /// <summary>The last answers of each player in milliseconds, by his number in the room, and when the newest came.</summary>
    readonly Dictionary<int, Queue<float>> rttResults = [];
    readonly Dictionary<int, double> lastRttReceivedTimePerPlayer = [];
    int pingRequestId;
    double lastPingTime;

    static RoomLink Link => PvPPhotonEventHandler.Instance.Link;

    /// <summary>The question names who asked.</summary>
    internal static void Hear(byte code, object content)
    {
        if (content is not int[] { Length: 2 } said)
            return;
        if (code == PingEventCode && Link.Me != null)
            Link.Raise(PongEventCode, new[] { Link.Me.Number, said[1] });
        else if (code == PongEventCode && instance.OrNull() is { } monitor)
            monitor.Take(said[0], said[1]);
    }

    protected override void OnWake() => instance = this;

    protected override void OnFrame()
    {
        if (!WKUI_PvpPlayer.ShowsNetwork || Link.Me == null)
            return;
        if (Time.Real - lastPingTime >= pingInterval)
            Ask();
        if (PvPGameManager.pvpInstance.OrNull() is not { playerInGames: [var own, ..] panels })
            return;
        foreach (var player in Link.Others)
            if (rttResults.TryGetValue(player.Number, out var times) && panels.FirstOrDefault(panel => panel.playerData?.id == player.Id) is { } panel)
                Show(panel, times.Average(), Time.Real - lastRttReceivedTimePerPlayer[player.Number] < networkIssueTime);
        Show(own, (float)Link.RoundTrip * 1000, true);
    }

    static void Show(PVPPlayerInGame panel, float time, bool isThere) =>
        panel.playerUI.ShowNetwork(Decimal(time, "0.0"),
            isThere && time < highRttThreshold ? Ink.Green : Ink.Danger);

    void Ask()
    {
        lastPingTime = Time.Real;
        if (pingRequests.Count > Lost)
            pingRequests.Clear();
        var request = Link.Me.Number * NumbersOfPlayer + pingRequestId++;
        pingRequests[request] = Time.Real;
        Link.Raise(PingEventCode, new[] { Link.Me.Number, request });
    }

    /// <summary>All the others answer the same question.</summary>
    void Take(int player, int request)
    {
        if (!pingRequests.TryGetValue(request, out var sent))
            return;
        var times = rttResults.TryGetValue(player, out var known) ? known : rttResults[player] = new();
        times.Enqueue((float)(Time.Real - sent) * 1000);
        if (times.Count > maxRttListSize)
            times.Dequeue();
        lastRttReceivedTimePerPlayer[player] = Time.Real;
    }
}
