/*
 * Answers the events of the rooms' service and passes them on to the game flow, the player
 * records, the log and the network monitor. It also restores a link lost in the middle of a match:
 * OnConnectionFail sets isReconnect and plans MainReconect, which connects again; OnLinked then
 * rejoins the room and OnJoined ends in Return. A try that fails comes back to OnConnectionFail
 * and plans the next one, until GiveUp ends it. Since isReconnect changes what several handlers
 * do, it must be cleared on both ways out.
 */
using Torvane.TZScript;
using static Torvane.PvPConst;

namespace Torvane;

// What the rooms' service tells, and how a lost link is restored.
public partial class PvPPhotonEventHandler
{
    const int TriesInMatch = 29, TriesBefore = 14;
    const float TryEvery = 1;

    /// <summary>A lost link is being restored.</summary>
    public static bool isReconnect;

    /// <summary>
    /// The count starts anew with each lost link, not with each try; the limit is chosen at the
    /// same moment.
    /// </summary>
    int countRetryReconnect, maxCounRetryConnect = TriesInMatch;

    /// <summary>
    /// Counts as alive, too, while there is no ship at all, as before the battle has loaded.
    /// </summary>
    static bool IsShipAlive => !(Player.instanceExists && Player.Instance.IsDeath);

    void IRoomEvents.OnLinked()
    {
        if (ItemManager.GetMoreInfo() > 0)
            ToastManager.Show($"Connected to: {PhotonRegionSelector.RegionName}");
        // While a match is being restored, the way leads back to the old room, and a waiting
        // request is left alone.
        if (isReconnect)
        {
            Link.Rejoin();
            return;
        }
        var ask = whenLinked;
        // Cleared before the call, so that a request which sets a new one does not lose it.
        whenLinked = null;
        ask?.Invoke();
    }

    void IRoomEvents.OnJoined()
    {
        // He chose to leave while the join was still under way, so the room is left at once and
        // OnLeft does the rest.
        if (isLeavingRoom)
        {
            Link.Leave();
            return;
        }
        // A return must not go through the steps below: they would draw a new mode and forget the
        // records of a match still being flown.
        if (isReconnect)
        {
            Return();
            return;
        }
        if (Link.IsMaster && PvpMultiverseManager.instanceExists)
            PvpMultiverseManager.Instance.RandomMode();
        leaveRoomCallback = null;
        IsLeftRoom = isJoiningRoom = false;
        PvPPlayerEventHandler.Instance.ForgetRecords();
        Flow.PublishLocalPlayerData(false);
    }

    /// <summary>
    /// What follows depends on the request: a failed rejoin ends the match, a failed random search
    /// tries the next filter or creates a room, and the other requests report failure. After a wish
    /// to leave, no further room is sought.
    /// </summary>
    void IRoomEvents.OnJoinFailed(RoomRequest request, string cause)
    {
        Log.Info($"{request}: {cause}");
        if (request == RoomRequest.Rejoin)
        {
            isRoomDestroy = true;
            GiveUp();
        }
        else if (isLeavingRoom)
            isJoiningRoom = false;
        else if (request == RoomRequest.Random)
            LookFurther(Flow.Config);
        else
        {
            isJoiningRoom = false;
            Flow.JoinRoomFaild();
        }
    }

    void IRoomEvents.OnLeft()
    {
        isLeavingRoom = isJoiningRoom = false;
        IsLeftRoom = true;
        Flow.OnLeftRoom();
        // Taken even if it is not called afterwards.
        var callback = TakeCallback();
        if (!Flow.PVPController.forceDisconnectReplayTimeout)
            callback?.Invoke();
    }

    /// <summary>
    /// A failed try and a lost link share one handler, which is what keeps the tries going.
    /// </summary>
    void IRoomEvents.OnLinkFailed(string cause) => OnConnectionFail(cause);

    void IRoomEvents.OnLinkLost(string cause) => OnConnectionFail(cause);

    void IRoomEvents.OnPlayerEntered(RoomPlayer player)
    {
        PvpLogSynchronizer.Greet(player);
        Flow.OnOpponentConnected(player);
    }

    void IRoomEvents.OnPlayerLeft(RoomPlayer player)
    {
        PvpLogSynchronizer.Forget(player);
        Flow.OnOpponentDisconnected(player);
    }

    void IRoomEvents.OnPropertiesChanged(RoomPlayer player, Dictionary<string, object> changed)
    {
        // Changes heard during a restoration are dropped. A change without an event code, or with
        // one that is no byte, is passed on as code 0.
        if (!isReconnect)
            PvPPlayerEventHandler.Instance.OnReceivedSyncData(player,
                (PvPSyncDataCode)(changed.GetValueOrDefault(KEY_EVENT_CODE) is byte code ? code : 0), changed);
    }

    void IRoomEvents.OnRoomChanged(Dictionary<string, object> changed)
    {
        // A vote result that is no int counts as mode 0.
        if (changed.TryGetValue(KEY_PLAYER_VOTE_RESULT, out var mode))
            PvpMultiverseManager.Instance.SetPvpMultiverseModeType(mode is int type ? type : 0);
    }

    /// <summary>The waves come from the room's master, and only waves that can be flown begin a match.</summary>
    void IRoomEvents.OnRaised(byte code, object content, int sender)
    {
        if (code is PvpLogSynchronizer.ReceiveLog or PvpLogSynchronizer.AcknowledgeLog)
            PvpLogSynchronizer.Hear(code, content, sender);
        if (code == CoUpCharacter.Moved)
            CoUpCharacter.Hear(content);
        if (code is NetworkStabilityMonitor.PingEventCode or NetworkStabilityMonitor.PongEventCode)
            NetworkStabilityMonitor.Hear(code, content);
        // The master is left out, and the text is checked before it is parsed, because what
        // follows starts the loading.
        if (code != (byte)PvPSyncDataCode.LevelData || Link.IsMaster || Flow.Config == null || content is not string waves || !PvPLevelGenerator.IsWhole(waves))
            return;
        // The waves must be in place before the flow hears that all have joined and loading
        // begins.
        Flow.OnParseJsonLevelData(waves);
        Flow.DispatchGameFlowEvent(PvPGameFlowEvent.AllPlayerJoinedRoomDone);
        Flow.StartLoadingGame(Flow.Config.roomDelayTime);
    }

    void LookFurther(PvPGameConfig config)
    {
        // With three filters, failures at index 0 and 1 lead to searches with 1 and 2; a failure
        // at 2 creates a room with the properties of the first filter.
        if (config.roomFilterIndex < config.roomFilters.Length - 1)
        {
            config.roomFilterIndex++;
            Link.JoinRandom(CreateRoomProps(config, config.roomFilterIndex), config.maxPlayer);
            return;
        }
        Log.Info("Creating romm..............");
        Link.Create(null, config.maxPlayer, CreateRoomProps(config, 0));
        AnalysticManager.PVPRoomMatchEvent(config.maxPlayer == 2 ? "PVPMatchTwoPlayer" : "PVPMatchFourPlayer", config.roomFilters[0], config.roomFilterIndex);
    }

    /// <summary>Whoever still flies tries to come back for as long as his place is kept; for everybody else the match is over.</summary>
    void OnConnectionFail(string cause)
    {
        Log.Info($"The link to the rooms: {cause}, {GameManager.state}");
        AnalysticManager.TrackingEventPvPConnectionFaid(cause);
        // Only the first loss passes here. Later failures find isReconnect set, skip the reset and
        // so keep their count.
        if (!isReconnect && PvPGameFlowHandler.GameCallback != null && GameManager.state == GameManager.State.Playing && IsShipAlive && Link.LastRoom != null)
        {
            isReconnect = true;
            countRetryReconnect = 0;
            maxCounRetryConnect = Flow.PVPController.isGameStarted ? TriesInMatch : TriesBefore;
        }
        if (isReconnect)
            After(TryEvery, MainReconect);
        else
            Flow.OnDisconnectFromPhoton();
    }

    void MainReconect()
    {
        // The restoration may have ended between the planning and this call.
        if (!isReconnect)
            return;
        // With a limit of 29, the thirtieth call gives up instead of connecting. A match that has
        // ended meanwhile is not worth another try.
        if (countRetryReconnect >= maxCounRetryConnect || Flow.PVPController.isMatchEnded)
        {
            GiveUp();
            return;
        }
        countRetryReconnect++;
        Connect();
    }

    void GiveUp()
    {
        // Cleared first, so that a MainReconect still planned does nothing.
        isReconnect = isJoiningRoom = isLeavingRoom = false;
        IsLeftRoom = true;
        Link.Disconnect();
        Flow.OnLeftRoom();
        TakeCallback()?.Invoke();
        Flow.OnDisconnectFromPhoton();
    }

    /// <summary>Back in the room: both sides tell what the other may have missed.</summary>
    void Return()
    {
        // Must come before the sending: OnPropertiesChanged ignores everything while it is set,
        // and one's own properties are heard inside the call that sets them.
        isReconnect = false;
        countRetryReconnect = 0;
        PvPPlayerEventHandler.Instance.TellWhereIAm();
        PvPPlayerEventHandler.Instance.SendSyncData(PvPSyncDataCode.Reconnect);
        PvPPlayerEventHandler.Instance.TellIfFallen();
    }
}
