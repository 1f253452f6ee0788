/*
 * Answers what guests ask, once Hear has read it into a table. Do sorts requests by the guest's
 * state: until he has linked with an id only a beat is answered, then Enter brings him into a
 * room, and from there DoInside takes over. Seat and Return set guest.room and guest.seat together
 * and Free clears both, which moves him between these states. Whoever enters or returns gets the
 * whole room through TellRoom, while the others hear only of the change.
 */
namespace Torvane;

// What a guest may ask. Whatever makes no sense where he is goes unheard.
public sealed partial class Rooms
{
    void Do(Guest guest, Dictionary<string, object> said)
    {
        // A missing key or a value of another type gives the default of T, so a bad field reads as
        // null or 0 instead of throwing.
        T Said<T>(string key) => said.GetValueOrDefault(key) is T value ? value : default;

        var what = Said<string>("do");
        if (what == "link")
        {
            (guest.id, guest.name, guest.version) = (Said<string>("id"), Said<string>("name"), Said<string>("version"));
            Tell(guest, "linked");
        }
        else if (what == "beat")
            Tell(guest, "beat", ("sent", Said<double>("sent")), ("clock", clock() - (guest.room?.Opened ?? 0)));
        else if (guest.id == null)
            return;
        else if (guest.room == null)
            Enter(guest, what, Said<string>("room"), Said<int>("players"),
                Said<Dictionary<string, object>>("wanted") ?? [], Said<Dictionary<string, object>>("mine") ?? []);
        else
            DoInside(guest, what, Said<Dictionary<string, object>>("changed") ?? [], said);
    }

    void Enter(Guest guest, string way, string name, int players, Dictionary<string, object> wanted, Dictionary<string, object> mine)
    {
        switch (way)
        {
            case nameof(RoomRequest.Random):
                // An empty wanted fits any listed room of his version and size; a wanted key that
                // the room lacks fits only null. Without a match found is null, and Seat answers
                // with the failure.
                var found = Waiting.FirstOrDefault(room => room.IsListed && room.Version == guest.version && room.MaxPlayers == players
                    && wanted.All(one => Equals(room.Properties.GetValueOrDefault(one.Key), one.Value)));
                Seat(guest, found, way, mine);
                break;
            case nameof(RoomRequest.Create):
                if (string.IsNullOrEmpty(name))
                    name = $"{Guid.NewGuid():N}";
                // Open would replace a room that has this name already, so a taken name must stop
                // here.
                if (players is < 1 or > 8 || rooms.ContainsKey(name))
                {
                    Tell(guest, "failed", ("way", way), ("cause", "the room is there already"));
                    break;
                }
                var made = Open(name, players, guest.version);
                // Random passes over unlisted rooms, so one made without properties is reached by
                // its name until a "room" request lists it.
                made.IsListed = wanted.Count > 0;
                foreach (var (key, value) in wanted)
                    made.Properties[key] = value;
                Seat(guest, made, way, mine);
                break;
            case nameof(RoomRequest.Join):
                Seat(guest, name == null ? null : Find(name), way, mine);
                break;
            case nameof(RoomRequest.Rejoin):
                Return(guest, name == null ? null : Find(name));
                break;
        }
    }

    void Seat(Guest guest, Room room, string way, Dictionary<string, object> mine)
    {
        if (room is not { HasPlace: true } || room.Version != guest.version)
        {
            Tell(guest, "failed", ("way", way), ("cause", "there is no such room"));
            return;
        }
        // Step removes new rooms that wait too long; from here on the room lasts until Free takes
        // its last seat.
        room.isNew = false;
        var player = new RoomPlayer { Number = ++room.lastNumber, Id = guest.id, Name = guest.name, Properties = mine };
        var seat = new Room.Seat(player, guest);
        room.seats.Add(seat);
        (guest.room, guest.seat) = (room, seat);
        // TellRoom reads guest.room and guest.seat, so both must be set by now.
        TellRoom(guest);
        TellOthers(room, seat, "entered", ("player", Describe(player)));
    }

    /// <summary>He takes the place that was kept for him.</summary>
    void Return(Guest guest, Room room)
    {
        // Only a seat that Cut has emptied matches, and only until Step frees it after KeptPlace.
        // He keeps his number and properties.
        var seat = room?.seats.Find(seat => seat.guest == null && seat.player.Id == guest.id);
        if (seat == null)
        {
            Tell(guest, "failed", ("way", nameof(RoomRequest.Rejoin)), ("cause", "the place is gone"));
            return;
        }
        (seat.guest, seat.player.IsAway, guest.room, guest.seat) = (guest, false, room, seat);
        TellRoom(guest);
        TellOthers(room, seat, "away", ("number", seat.player.Number), ("away", false));
    }

    void DoInside(Guest guest, string what, Dictionary<string, object> changed, Dictionary<string, object> said)
    {
        var (room, seat) = (guest.room, guest.seat);
        switch (what)
        {
            case "leave":
                // Free clears his room and seat, so his next request goes to Enter again.
                Free(room, seat);
                Tell(guest, "gone");
                break;
            case "mine":
                seat.player.Take(changed);
                TellOthers(room, seat, "player", ("number", seat.player.Number), ("changed", changed));
                break;
            case "room":
                foreach (var (key, value) in changed)
                    room.Properties[key] = value;
                if (said.GetValueOrDefault("open") is bool isOpen)
                    room.IsOpen = isOpen;
                // Listing goes one way: false is ignored here, while "open" works in both
                // directions.
                if (said.GetValueOrDefault("listed") is true)
                    room.IsListed = true;
                TellOthers(room, seat, "room", ("changed", changed));
                break;
            case "raise":
                TellOthers(room, seat, "raised", ("code", said.GetValueOrDefault("code")),
                    ("content", said.GetValueOrDefault("content")), ("number", seat.player.Number));
                break;
        }
    }

    void TellRoom(Guest guest)
    {
        var room = guest.room;
        var players = new Dictionary<string, object>();
        foreach (var player in room.Players)
            players[$"{player.Number}"] = Describe(player);
        // The clock counts from the room's opening, as in a beat: opened at 100 and asked at 130,
        // it gives 30.
        Tell(guest, "joined", ("room", room.Name), ("places", room.MaxPlayers), ("number", guest.seat.player.Number), ("properties", room.Properties),
            ("players", players), ("clock", clock() - room.Opened));
    }

    static Dictionary<string, object> Describe(RoomPlayer player) => new()
    {
        ["number"] = player.Number, ["id"] = player.Id, ["name"] = player.Name, ["away"] = player.IsAway, ["properties"] = player.Properties,
    };
}
