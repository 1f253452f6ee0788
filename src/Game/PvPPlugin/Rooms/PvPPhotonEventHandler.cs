namespace Torvane;

/// <summary>The player's line to the rooms of live matches.</summary>
public partial class PvPPhotonEventHandler : PvPSington<PvPPhotonEventHandler>, IRoomEvents
{
    /// <summary>What leads to the rooms: it takes how to reach this side, and gives how to reach it, or null. Without it there are none.</summary>
    public static Func<Action<byte[]>, Action<byte[]>> Service;

    /// <summary>A lost link is being restored.</summary>
    public static bool isReconnect;

    public RoomLink Link { get; private set; }

    /// <summary>Seconds on the clock that all players of a match share.</summary>
    public static double NetworkTime => _instance != null ? _instance.Link.Clock : Time.Real;

    [StandIn]
    public static void Disconnect() { }

    protected override void OnWake() => Link = new(this, static () => Time.Real);

    protected override void OnFrame()
    {
        LocalWorld.StepRooms();
        Link.Step();
    }
}
