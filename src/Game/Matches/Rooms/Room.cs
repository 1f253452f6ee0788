namespace Torvane;

/// <summary>A room as its service sees it.</summary>
public sealed class Room(string name, int maxPlayers, string version, double opened)
{
    /// <summary>A place, and whoever sits there. Without a guest his link is lost.</summary>
    internal sealed class Seat(RoomPlayer player, Rooms.Guest guest)
    {
        public readonly RoomPlayer player = player;
        public Rooms.Guest guest = guest;
        public double awaySince;
    }

    internal readonly List<Seat> seats = [];
    internal int lastNumber;

    /// <summary>Nobody was in it yet.</summary>
    internal bool isNew = true;

    public string Name => name;

    public int MaxPlayers => maxPlayers;

    /// <summary>Only programs of this version enter.</summary>
    public string Version => version;

    /// <summary>The service's seconds at its opening, from which the room's own clock counts.</summary>
    public double Opened => opened;

    /// <summary>More may come.</summary>
    public bool IsOpen { get; internal set; } = true;

    /// <summary>Whoever looks for any room may find it. The others are entered by their names.</summary>
    public bool IsListed { get; internal set; }

    public Dictionary<string, object> Properties { get; } = [];

    public IEnumerable<RoomPlayer> Players => seats.Select(static seat => seat.player);

    public bool HasPlace => IsOpen && seats.Count < maxPlayers;
}
