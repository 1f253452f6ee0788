using System.Collections.Concurrent;

namespace Torvane;

/// <summary>
/// Somebody's line to the rooms, and all that he knows of the one he
/// is in. It speaks bytes with whatever service it is given: that
/// takes how to reach this side, and gives how to reach it, or null.
/// </summary>
/// <param name="clock">This side's real seconds.</param>
public sealed partial class RoomLink(IRoomEvents listener, Func<double> clock)
{
    /// <summary>One line, from its opening to its end. What comes late on an old one is not heard.</summary>
    sealed class Line
    {
        public readonly ConcurrentQueue<byte[]> heard = new();
        public Action<byte[]> tell;
        public double lastHeard, lastBeat;
    }

    const double Beat = 1, Silence = 5;

    readonly Dictionary<string, object> mine = [];
    Line line;
    double clockAhead;

    /// <summary>Linked, and ready for a room.</summary>
    public bool IsReady { get; private set; }

    public bool IsLinking => line != null && !IsReady;

    /// <summary>The room's name, or null outside.</summary>
    public string Room { get; private set; }

    /// <summary>The last room, which one may still come back to.</summary>
    public string LastRoom { get; private set; }

    public int Places { get; private set; }

    public RoomPlayer Me { get; private set; }

    /// <summary>The others, in the order of their coming.</summary>
    public List<RoomPlayer> Others { get; } = [];

    public Dictionary<string, object> Properties { get; private set; } = [];

    public bool IsMaster => Me != null && Others.All(other => other.IsAway || other.Number > Me.Number);

    /// <summary>Seconds since the room was opened, the same for all in it.</summary>
    public double Clock => clock() + clockAhead;

    /// <summary>Seconds to the service and back.</summary>
    public double RoundTrip { get; private set; }

    public void Connect(Func<Action<byte[]>, Action<byte[]>> service, string id, string name, string version)
    {
        Disconnect();
        var opened = new Line { lastHeard = clock(), lastBeat = clock() };
        opened.tell = service?.Invoke(opened.heard.Enqueue);
        line = opened;
        if (opened.tell == null)
            opened.heard.Enqueue(null);
        else
            opened.tell(Rooms.Message("link", ("id", id), ("name", name), ("version", version)));
    }

    /// <summary>Leaves the room at once and for good, and hangs up. Nobody is told of it on this side.</summary>
    public void Disconnect()
    {
        if (Room != null)
            Tell("leave");
        var old = line;
        Forget();
        old?.tell?.Invoke(null);
    }

    /// <summary>Any room with these properties and so many places.</summary>
    public void JoinRandom(Dictionary<string, object> wanted, int players) =>
        Tell(nameof(RoomRequest.Random), ("wanted", wanted), ("players", players), ("mine", mine));

    /// <param name="name">Null for any.</param>
    /// <param name="properties">By which others find it; without any only its name leads there.</param>
    public void Create(string name, int players, Dictionary<string, object> properties = null) =>
        Tell(nameof(RoomRequest.Create), ("room", name), ("players", players), ("wanted", properties), ("mine", mine));

    public void Join(string name) => Tell(nameof(RoomRequest.Join), ("room", name), ("mine", mine));

    /// <summary>Takes the place again that a lost link has left.</summary>
    public void Rejoin() => Tell(nameof(RoomRequest.Rejoin), ("room", LastRoom));

    public void Leave() => Tell("leave");

    /// <summary>Publishes something of oneself. One's own side hears of it inside this call, before anybody else.</summary>
    public void SetMine(Dictionary<string, object> changed)
    {
        var message = Rooms.Message("mine", ("changed", changed));
        var copy = (Dictionary<string, object>)PlainTable.Read(message)["changed"];
        foreach (var (key, value) in copy)
            mine[key] = value;
        if (Me == null)
            return;
        Me.Take(copy);
        line?.tell?.Invoke(message);
        listener.OnPropertiesChanged(Me, copy);
    }

    /// <param name="isOpen">Whether more may come; null leaves it as it is.</param>
    public void SetRoom(Dictionary<string, object> changed, bool? isOpen = null)
    {
        if (Room == null)
            return;
        foreach (var (key, value) in changed)
            Properties[key] = value;
        Tell("room", ("changed", changed), ("open", isOpen), ("listed", isOpen));
    }

    /// <summary>Tells all others something once.</summary>
    public void Raise(byte code, object content) => Tell("raise", ("code", code), ("content", content));

    void Tell(string what, params (string, object)[] more) => line?.tell?.Invoke(Rooms.Message(what, more));

    void Forget()
    {
        line = null;
        IsReady = false;
        LeaveBehind();
    }

    void LeaveBehind()
    {
        Room = null;
        Me = null;
        Others.Clear();
        Properties = [];
        clockAhead = 0;
    }
}
