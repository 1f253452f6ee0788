using static Torvane.PvPSyncDataCode;

namespace Torvane;

/// <summary>Publishes what is new of the player in a live match, and passes on what the others publish.</summary>
public partial class PvPPlayerEventHandler : TSingleton<PvPPlayerEventHandler>
{
    /// <summary>Hears of all players, the own one included.</summary>
    public IPvPEventInterface eventInterface;

    readonly Dictionary<RoomPlayer, PvPPlayerData> records = [];
    PlayerProperties properties = new();

    /// <summary>Nothing of the last match is published any more.</summary>
    public void InitData() => properties = new();

    /// <summary>A record that goes out with the next update.</summary>
    public void SetData(Dictionary<string, object> initPlayerData) => properties.Table[PvPConst.KEY_PLAYER_DATA] = initPlayerData;

    /// <summary>The own match handles it before this returns.</summary>
    public void SendSyncData(PvPSyncDataCode eventCode, object data = null)
    {
        if (eventCode == EndGamePlayersData)
            Log.Info($"SendSyncData: {eventCode}");
        properties.Update(eventCode, data);
        PvPPhotonEventHandler.Instance.Link.SetMine(properties.Table);
    }

    /// <summary>A record that is not whole changes nothing.</summary>
    public void OnReceivedSyncData(RoomPlayer player, PvPSyncDataCode pvpEventCode, Dictionary<string, object> props)
    {
        if (pvpEventCode == EndGamePlayersData)
            Log.Info($"OnReceivedSyncData: {pvpEventCode}");
        if (props == null || eventInterface == null)
            return;
        switch (pvpEventCode)
        {
            case RoomDataChange:
                eventInterface.OnOpponentDataChange(DataIn.Room, null, false);
                break;
            case GameDataChange:
                eventInterface.OnOpponentDataChange(DataIn.Game, null, false);
                break;
            case ForceRoomDataChange when Record(player, props, PvPConst.KEY_PLAYER_DATA) is { } record:
                eventInterface.OnOpponentDataChange(DataIn.Room, record, true);
                break;
            case LoadGamePlayCompleted:
                eventInterface.OnOpponentLoadGameCompleted();
                break;
            case Death when Record(player, props, PvPConst.KEY_DEATH_PLAYER_DATA) is { } record:
                eventInterface.OnOpponentDeath(record);
                break;
            case StartCountDown when Record(player, props, PvPConst.KEY_HIGHEST_DEATH_PLAYER_DATA) is { } record:
                eventInterface.OnStartCountDown(record);
                break;
            case StopCountDown:
                eventInterface.OnStopCountDown();
                break;
            case RequestReplay when Record(player, props, PvPConst.KEY_REPLAY_REQUEST) is { } record:
                eventInterface.OnReplayRequestEvent(record);
                break;
            case EndGamePlayersData when props.GetValueOrDefault(PvPConst.KEY_END_GAME_SYNC_DATA) is Dictionary<string, object> end:
                TakeResult(end);
                break;
            case Reconnect when !IsMe(player):
                TellWhereIAm();
                TellIfFallen();
                break;
            case PlayerVote when TZScript.PvpMultiverseManager.instanceExists:
                TZScript.PvpMultiverseManager.Instance.RandomMode();
                break;
        }
    }

    /// <summary>
    /// What a player last published of himself, as far as it was whole. Nobody becomes another one within a room.
    /// </summary>
    public PvPPlayerData RecordOf(RoomPlayer player)
    {
        var known = records.GetValueOrDefault(player);
        var record = PvPPlayerData.Parse(player.Get<Dictionary<string, object>>(PvPConst.KEY_PLAYER_DATA));
        if (record == null || known != null && record.id != known.id)
            return known;
        return records[player] = record;
    }

    /// <summary>Another room has other people.</summary>
    public void ForgetRecords() => records.Clear();

    /// <summary>Before the match: that this player has loaded it. Then the others have a moment to say the same.</summary>
    public void TellWhereIAm()
    {
        if (PvPGameFlowHandler.Instance.PVPController is not { isGameStarted: false, HasLoaded: true } match)
            return;
        SendSyncData(LoadGamePlayCompleted, 1);
        match.WaitForOthers(0.1f);
    }

    public void TellIfFallen()
    {
        if (Player.instanceExists && Player.Instance.IsDeath)
            PvPGameFlowHandler.Instance.FireGameEvent(Death);
    }

    static bool IsMe(RoomPlayer player) => ReferenceEquals(player, PvPPhotonEventHandler.Instance.Link.Me);

    /// <summary>A record that a player sends besides is about himself.</summary>
    PvPPlayerData Record(RoomPlayer player, Dictionary<string, object> props, string key) =>
        PvPPlayerData.Parse(props.GetValueOrDefault(key) as Dictionary<string, object>) is { } record && record.id == RecordOf(player)?.id ? record : null;

    /// <summary>One broken entry, and the whole message does not count.</summary>
    void TakeResult(Dictionary<string, object> end)
    {
        var config = PvPGameFlowHandler.Instance.Config;
        if (config == null || end.Values.Any(static entry => PvPPlayerData.Parse(entry as Dictionary<string, object>) == null))
            return;
        var isTeams = config.pvpType is PVPType.PvP2vs2 or PVPType.PvP2vs2Super;
        PvPPlayerData[] List(string key, int count) => [.. Enumerable.Range(1, count).Select(i => Entry(end, $"{key}{i}"))];
        eventInterface.OnSyncEndgameWithWinPlayerData(List("win", isTeams ? 2 : 1), List("lose", isTeams ? 2 : config.maxPlayer - 1));
    }

    static PvPPlayerData Entry(Dictionary<string, object> end, string key)
    {
        if (!end.ContainsKey(key))
            Log.Info("Key not exit!");
        return PvPPlayerData.Parse(end.GetValueOrDefault(key) as Dictionary<string, object>);
    }
}
