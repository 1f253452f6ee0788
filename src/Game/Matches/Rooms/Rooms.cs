namespace Torvane;

/// <summary>
/// The rooms in which players meet. It knows nothing of the game: it seats people, keeps
/// what they publish, and tells it to the others, all in one order. Everything is copied
/// at the door, where each side hands bytes to the other; null says that the line is cut.
/// </summary>
public sealed partial class Rooms(Func<double> clock)
{
    /// <summary>Somebody at the door.</summary>
    internal sealed class Guest
    {
        public Action<byte[]> tell;
        public string id, name, version;
        public Room room;
        public Room.Seat seat;
        public double heard;
    }

    /// <summary>Seconds of silence after which a link counts as lost, and for which a place is kept then.</summary>
    public const double Silence = 10, KeptPlace = PvPConst.PLAYER_DISCONNECT_TIMEOUT / 1000.0;

    /// <summary>For how long an empty room waits for its first player.</summary>
    const double EmptyRoom = 300;

    readonly Dictionary<string, Room> rooms = [];
    readonly List<Guest> guests = [];

    /// <summary>Rooms in which somebody may still take a place.</summary>
    public IEnumerable<Room> Waiting => rooms.Values.Where(static room => room.HasPlace);

    public Room Find(string name) => rooms.GetValueOrDefault(name);

    /// <summary>A room without a player yet, for whom a friend waits.</summary>
    public Room Open(string name, int maxPlayers, string version) => rooms[name] = new(name, maxPlayers, version, clock());

    /// <summary>The door: takes how to reach somebody, and gives how he reaches the rooms.</summary>
    public Action<byte[]> Connect(Action<byte[]> tell)
    {
        var guest = new Guest { tell = tell, heard = clock() };
        guests.Add(guest);
        return message => Hear(guest, message);
    }

    /// <summary>Links that are silent for too long are lost, and places are not kept for ever. To be called all the time.</summary>
    public void Step()
    {
        var now = clock();
        foreach (var guest in guests.Where(guest => now - guest.heard > Silence).ToArray())
            Cut(guest);
        foreach (var room in rooms.Values.ToArray())
        {
            foreach (var seat in room.seats.Where(seat => seat.guest == null && now - seat.awaySince >= KeptPlace).ToArray())
                Free(room, seat);
            if (room.isNew && now - room.Opened > EmptyRoom)
                rooms.Remove(room.Name);
        }
    }

    void Hear(Guest guest, byte[] message)
    {
        if (!guests.Contains(guest))
            return;
        guest.heard = clock();
        if (message == null)
            Cut(guest);
        else if (PlainTable.Read(message) is { } said)
            Do(guest, said);
    }

    void Cut(Guest guest)
    {
        guests.Remove(guest);
        guest.tell(null);
        if (guest is not { room: { } room, seat: { } seat })
            return;
        (seat.guest, seat.awaySince, seat.player.IsAway) = (null, clock(), true);
        TellOthers(room, seat, "away", ("number", seat.player.Number), ("away", true));
    }

    void Free(Room room, Room.Seat seat)
    {
        room.seats.Remove(seat);
        if (seat.guest != null)
            (seat.guest.room, seat.guest.seat) = (null, null);
        if (room.seats.Count == 0)
            rooms.Remove(room.Name);
        TellOthers(room, seat, "left", ("number", seat.player.Number));
    }

    static void Tell(Guest guest, string what, params (string, object)[] more) => guest?.tell(Message(what, more));

    static void TellOthers(Room room, Room.Seat seat, string what, params (string, object)[] more)
    {
        var message = Message(what, more);
        foreach (var other in room.seats.ToArray())
            if (other != seat)
                other.guest?.tell(message);
    }

    internal static byte[] Message(string what, params (string Key, object Value)[] more)
    {
        var table = new Dictionary<string, object> { ["do"] = what };
        foreach (var (key, value) in more)
            table[key] = value;
        return PlainTable.Write(table);
    }
}
