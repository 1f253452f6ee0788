/*
 * Drains the bytes queued on the current line, turns each message into a change of the link's
 * state and then tells the listener. Step drives it all: it sends a beat, hands each message to
 * Hear, and ends the line through Lose when it is cut or silent. State is updated before the
 * listener is called, so a callback sees the new room and may itself connect or hang up.
 */
namespace Torvane;

// What the service tells.
public sealed partial class RoomLink
{
    /// <summary>Hears what has come since the last step. To be called all the time, on the thread of the listener.</summary>
    public void Step()
    {
        if (line == null)
            return;
        var now = clock();
        if (now - line.lastBeat >= Beat)
        {
            line.lastBeat = now;
            Tell("beat", ("sent", now));
        }
        // The line is read anew on each pass, because a callback may have dropped it or opened
        // another.
        while (line != null && line.heard.TryDequeue(out var message))
        {
            line.lastHeard = now;
            if (message == null)
                Lose("the line is cut");
            else if (PlainTable.Read(message) is { } said)
                Hear(said);
        }
        // Counted from the opening, too, so a link that is never answered also fails after five
        // seconds.
        if (line != null && now - line.lastHeard > Silence)
        {
            line.tell?.Invoke(null);
            Lose("nobody answers");
        }
    }

    void Lose(string cause)
    {
        // Forget clears IsReady, so it is read first. LastRoom and the own properties survive,
        // which Rejoin needs.
        var wasReady = IsReady;
        Forget();
        if (wasReady)
            listener.OnLinkLost(cause);
        else
            listener.OnLinkFailed(cause);
    }

    void Hear(Dictionary<string, object> said)
    {
        T Said<T>(string key) => said.GetValueOrDefault(key) is T value ? value : default;

        // Null for one's own number as well, since Others never holds Me; the guarded cases then
        // pass the message over.
        var player = Others.Find(other => other.Number == Said<int>("number"));
        switch (Said<string>("do"))
        {
            case "linked":
                IsReady = true;
                listener.OnLinked();
                break;
            case "beat":
                RoundTrip = clock() - Said<double>("sent");
                // Half the round trip stands for the answer's way back: sent at 10.0, heard at
                // 10.2 with a clock of 35.1, gives 35.1 + 0.1 - 10.2 = 25 seconds ahead.
                clockAhead = Room == null ? 0 : Said<double>("clock") + RoundTrip / 2 - clock();
                break;
            case "joined":
                Settle(Said<string>("room"), Said<int>("places"), Said<int>("number"), Said<Dictionary<string, object>>("players"));
                Properties = Said<Dictionary<string, object>>("properties");
                // No travel time is known for this message, so the clock lags by it until the next
                // beat is answered.
                clockAhead = Said<double>("clock") - clock();
                listener.OnJoined();
                break;
            case "failed" when Enum.TryParse<RoomRequest>(Said<string>("way"), out var request):
                listener.OnJoinFailed(request, Said<string>("cause"));
                break;
            case "gone":
                // Unlike a lost link, this ends the stay: nothing is carried into the next room,
                // while the line stays ready.
                mine.Clear();
                LastRoom = null;
                LeaveBehind();
                listener.OnLeft();
                break;
            case "entered":
                var newcomer = Read(Said<Dictionary<string, object>>("player"));
                Others.Add(newcomer);
                listener.OnPlayerEntered(newcomer);
                break;
            case "left" when player != null:
                // If 2 leaves and 3 is the lowest left, 3 hears OnMasterChanged before
                // OnPlayerLeft.
                Change(() => Others.Remove(player));
                listener.OnPlayerLeft(player);
                break;
            case "away" when player != null:
                Change(() => player.IsAway = Said<bool>("away"));
                listener.OnPlayerAway(player);
                break;
            case "player" when player != null:
                var changed = Said<Dictionary<string, object>>("changed");
                player.Take(changed);
                listener.OnPropertiesChanged(player, changed);
                break;
            case "room":
                foreach (var (key, value) in Said<Dictionary<string, object>>("changed"))
                    Properties[key] = value;
                listener.OnRoomChanged(Said<Dictionary<string, object>>("changed"));
                break;
            case "raised":
                listener.OnRaised(Said<byte>("code"), said.GetValueOrDefault("content"), Said<int>("number"));
                break;
        }
    }

    /// <summary>The room's master may be another one afterwards.</summary>
    void Change(Action change)
    {
        var wasMaster = IsMaster;
        change();
        if (IsMaster != wasMaster)
            listener.OnMasterChanged();
    }

    /// <summary>
    /// Own properties come from this side's copy, not from the service's list.
    /// </summary>
    void Settle(string room, int places, int number, Dictionary<string, object> players)
    {
        (Room, LastRoom, Places) = (room, room, places);
        Others.Clear();
        foreach (var player in players.Values.Cast<Dictionary<string, object>>().Select(Read).OrderBy(static player => player.Number))
            if (player.Number == number)
                Me = new() { Number = number, Id = player.Id, Name = player.Name, Properties = new(mine) };
            else
                Others.Add(player);
    }

    static RoomPlayer Read(Dictionary<string, object> player) => new()
    {
        Number = (int)player["number"], Id = (string)player["id"], Name = (string)player["name"], IsAway = (bool)player["away"],
        Properties = (Dictionary<string, object>)player["properties"],
    };
}
