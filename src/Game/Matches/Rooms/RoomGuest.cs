using static Torvane.PvPSyncDataCode;

namespace Torvane;

/// <summary>Somebody in a room who has no game of his own: he publishes a record that others write for him. To be stepped all the time.</summary>
public class RoomGuest : IRoomEvents
{
    readonly Func<Action<byte[]>, Action<byte[]>> service;
    PlayerProperties properties = new();
    Action join;

    public RoomGuest(Func<Action<byte[]>, Action<byte[]>> service, Func<double> clock, PvPPlayerData record)
    {
        (this.service, Record) = (service, record);
        Link = new(this, clock);
        properties.Update(RoomDataChange, PvPPlayerData.CreateData(record));
    }

    public RoomLink Link { get; }

    /// <summary>What he publishes of himself; the others know of a change after the next <see cref="Publish"/>.</summary>
    public PvPPlayerData Record { get; }

    public void Join(string room) => Enter(() => Link.Join(room));

    /// <summary>Looks for any room, and opens none.</summary>
    public void JoinRandom(int filter, int players) => Enter(() => Link.JoinRandom(new() { [PvPConst.KEY_ROOM_FILTER + players] = filter }, players));

    /// <summary>A new match: nothing of the last one is published any more.</summary>
    public void Begin()
    {
        properties = new();
        Array.Clear(Record.customEvents); // the next battle would take them for new ones
        Publish(RoomDataChange);
    }

    /// <summary>His record as it is now, and the update's code.</summary>
    public void Publish(PvPSyncDataCode code = GameDataChange) => Say(code, PvPPlayerData.CreateData(Record));

    public void Say(PvPSyncDataCode code, object data = null)
    {
        properties.Update(code, data);
        Link.SetMine(properties.Table);
    }

    public void Load(bool isLoaded = true) => Say(LoadGamePlayCompleted, isLoaded ? 1 : 0);

    /// <summary>He is out of the match.</summary>
    public void Fall()
    {
        (Record.life, Record.isDefeat) = (0, true);
        Publish();
        Publish(Death);
    }

    /// <summary>He says that he has won, perhaps with a mate, and who has lost.</summary>
    public void Claim(IEnumerable<PvPPlayerData> others, Func<PvPPlayerData, bool> isMate) =>
        Say(EndGamePlayersData, PVPBaseController.EndFor(others.Prepend(Record), player => player == Record || isMate(player)));

    public void Leave() => Link.Disconnect();

    public virtual void Step() => Link.Step();

    public virtual void OnLinked() => join?.Invoke();

    public virtual void OnJoined() => Publish(RoomDataChange);

    public virtual void OnPropertiesChanged(RoomPlayer player, Dictionary<string, object> changed) { }

    public virtual void OnPlayerLeft(RoomPlayer player) { }

    public virtual void OnRaised(byte code, object content, int sender) { }

    void Enter(Action way)
    {
        join = way;
        if (Link.IsReady)
            way();
        else if (!Link.IsLinking)
            Link.Connect(service, Record.id, Record.name, PvPConst.version);
    }
}
