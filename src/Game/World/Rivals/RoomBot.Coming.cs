namespace Torvane;

// Who comes into which room, and when.
public sealed partial class RoomBot
{
    const int FirstComes = 3, LastComes = 8;

    static readonly List<RoomBot> here = [];

    /// <summary>When the next one enters each room that waits.</summary>
    static readonly Dictionary<string, double> visits = [];

    /// <summary>Friends who are on their way into a room that a code leads to.</summary>
    static readonly Dictionary<string, Queue<Person>> invited = [];

    /// <summary>A friend comes into the room of this name as soon as the player is in it. Nobody else does.</summary>
    internal static void Invite(string room, Person friend)
    {
        if (!invited.TryGetValue(room, out var friends))
            invited[room] = friends = new();
        friends.Enqueue(friend);
    }

    /// <summary>Sends rivals to rooms that wait, and lets those go on who play.</summary>
    public static void StepAll(Rooms rooms)
    {
        foreach (var bot in here.ToArray())
            bot.Step();
        here.RemoveAll(static bot => bot.IsGone);
        var now = Time.Real;
        var waiting = rooms.Waiting.Where(room => (room.IsListed || invited.ContainsKey(room.Name)) && room.Players.Any(static player => !IsBot(player.Id) && !player.IsAway)).ToArray();
        foreach (var room in waiting)
        {
            if (!visits.TryGetValue(room.Name, out var due))
                visits[room.Name] = now + Rand.Range((float)FirstComes, LastComes);
            else if (now >= due && Send(rooms, room))
                visits[room.Name] = now + Rand.Range(1f, 3);
        }
        foreach (var name in visits.Keys.Where(name => !Array.Exists(waiting, room => room.Name == name)).ToArray())
            visits.Remove(name);
    }

    static bool Send(Rooms rooms, Room room)
    {
        var host = room.Players.First(static player => !IsBot(player.Id));
        if (PvPPlayerData.Parse(host.Get<Dictionary<string, object>>(PvPConst.KEY_PLAYER_DATA)) is not { } player)
            return false;
        Person person;
        if (invited.TryGetValue(room.Name, out var friends))
        {
            if (!friends.TryDequeue(out person))
                return false;
        }
        else
        {
            var filter = room.Properties.GetValueOrDefault(PvPConst.KEY_ROOM_FILTER + room.MaxPlayers) is int number ? number : 0;
            person = Rivals.For(filter, player.cp, [.. room.Players.Select(static one => one.Id), .. here.Select(static bot => bot.person.Id)]);
        }
        var bot = new RoomBot(rooms.Connect, static () => Time.Real, person, player);
        bot.hasStake = PvPGameFlowHandler.hasInstance && PvPGameFlowHandler.Instance.Config is { bet: > 0 };
        bot.Join(room.Name);
        here.Add(bot);
        return true;
    }
}
