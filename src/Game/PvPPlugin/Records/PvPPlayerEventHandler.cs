using static Torvane.PvPSyncDataCode;

namespace Torvane;

/// <summary>Publishes what is new of the player in a live match, and passes on what the others publish.</summary>
public partial class PvPPlayerEventHandler : TSingleton<PvPPlayerEventHandler>
{
    /// <summary>Hears of all players, the own one included.</summary>
    public IPvPEventInterface eventInterface;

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
            case ForceRoomDataChange when Record(props, PvPConst.KEY_PLAYER_DATA) is { } record:
                eventInterface.OnOpponentDataChange(DataIn.Room, record, true);
                break;
            case LoadGamePlayCompleted:
                eventInterface.OnOpponentLoadGameCompleted();
                break;
            case Death when Record(props, PvPConst.KEY_DEATH_PLAYER_DATA) is { } record:
                eventInterface.OnOpponentDeath(record);
                break;
            case StartCountDown when Record(props, PvPConst.KEY_HIGHEST_DEATH_PLAYER_DATA) is { } record:
                eventInterface.OnStartCountDown(record);
                break;
            case StopCountDown:
                eventInterface.OnStopCountDown();
                break;
            case RequestReplay when Record(props, PvPConst.KEY_REPLAY_REQUEST) is { } record:
                eventInterface.OnReplayRequestEvent(record);
                break;
            case EndGamePlayersData when props.GetValueOrDefault(PvPConst.KEY_END_GAME_SYNC_DATA) is Dictionary<string, object> end:
                TakeResult(end);
                break;
            case Reconnect when !player.Equals(PvPPhotonEventHandler.Instance.Link.Me):
                Welcome();
                break;
            case PlayerVote:
                DrawMode();
                break;
        }
    }

    static PvPPlayerData Record(Dictionary<string, object> props, string key) => PvPPlayerData.Parse(props.GetValueOrDefault(key) as Dictionary<string, object>);

    void TakeResult(Dictionary<string, object> end)
    {
        var config = PvPGameFlowHandler.Instance.Config;
        var isTeams = config.pvpType is PVPType.PvP2vs2 or PVPType.PvP2vs2Super;
        PvPPlayerData[] List(string key, int count) => [.. Enumerable.Range(1, count).Select(i => Entry(end, $"{key}{i}"))];
        eventInterface.OnSyncEndgameWithWinPlayerData(List("win", isTeams ? 2 : 1), List("lose", isTeams ? 2 : config.maxPlayer - 1));
    }

    static PvPPlayerData Entry(Dictionary<string, object> end, string key)
    {
        if (!end.ContainsKey(key))
            Log.Info("Key not exit!");
        return Record(end, key);
    }

    /// <summary>Who comes back hears again what he may have missed.</summary>
    [StandIn]
    void Welcome() { }

    /// <summary>The master draws the mode anew after each vote.</summary>
    [StandIn]
    void DrawMode() { }
}
