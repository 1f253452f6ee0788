namespace Torvane;

/// <summary>
/// The player's side of a live match, from the request to the result. It draws nothing: the screen before the battle and the battle itself hear of it. Sending is nested:
/// one's own update is handled before the send returns, so set all fields first, then send, then read anew.
/// </summary>
public abstract partial class PVPBaseController : Component, IPvPEventInterface
{
    public bool isMatchEnded, isDeath, isReplayWaiting, isGameStarted;

    /// <summary>Nobody asked for a rematch in time, and the link was given up.</summary>
    public bool forceDisconnectReplayTimeout;

    public PvPGameConfig mPvPGameConfig;

    /// <summary>The player himself is first. A place without a player is null.</summary>
    public PvPPlayerData[] mCachedPlayerDatas = [];

    /// <summary>Who left during the match, as he was last seen.</summary>
    public List<PvPPlayerData> mDisconnectedPlayerDatas = [];

    /// <summary>Attacks that have hit the player and made him immune for a while.</summary>
    public int pvpAttackCount;

    /// <summary>The match's number, the same for all its players.</summary>
    public int privateKey;

    protected float startPlayTime, endPlayTime;

    public PvPPlayerData LocalPlayer => mCachedPlayerDatas.FirstOrDefault();

    /// <summary>Seconds of play.</summary>
    public float MatchTime => startPlayTime == 0 ? 0 : MathF.Round((float)Time.Real - startPlayTime, 2);

    public int TotalMatchTime => (int)(endPlayTime - startPlayTime);

    /// <summary>The mean combat power of those present.</summary>
    public int AverageCP => mCachedPlayerDatas.Where(static player => player != null).Select(static player => (long)player.cp).DefaultIfEmpty().Sum() is var sum and > 0
        ? (int)(sum / mCachedPlayerDatas.Count(static player => player != null)) : 0;

    // Requests
    [StandIn] public void QuickPlay(PvPGameConfig config) { }
    [StandIn] public void QuickPlayOther() { }
    [StandIn] public void CreateRoomWithCode(PvPGameConfig config) { }
    [StandIn] public void JoinRoomWithCode(PvPGameConfig config) { }
    [StandIn] public void Replay() { }
    [StandIn] public void LeaveRoom(Action leaveSuccessCallback) => leaveSuccessCallback?.Invoke();
    [StandIn] public void Connect(Action<bool> callback, float delayCallBack) { }
    [StandIn] public void CheckBuyBoosters() { }

    // What happens in the own game
    [StandIn] public void FireGameEvent(PvPSyncDataCode gameEvent, PvPPlayerData data) { }

    /// <summary>The ship is back, safe for some seconds.</summary>
    [StandIn] public virtual void Revive(float invulDur) { }

    // Notices of the connection
    [StandIn] public void OnLeftRoom() { }
    [StandIn] public void OnOpponentConnected(RoomPlayer player) { }
    [StandIn] public void OnOpponentDisconnected(RoomPlayer player) { }
    [StandIn] public void JoinRoomFaild() { }
    [StandIn] public void CheckStartGame(bool isMasterClient) { }
    [StandIn] public void StartLoadingGame(int delay) { }
    [StandIn] public void OnParseJsonLevelData(string data) { }
    [StandIn] public void DispatchGameFlowEvent(PvPGameFlowEvent gameFlowEvent) { }
    [StandIn] public void onTimeTickCallback(string data) { }
    [StandIn] public void PublishLocalPlayerData(bool resetOnly) { }

    // Notices of the players
    [StandIn] public virtual void OnOpponentLoadGameCompleted() { }
    [StandIn] public virtual void OnOpponentWin(RoomPlayer player, PvPPlayerData winPlayerData) { }
    [StandIn] public virtual void OnOpponentDeath(PvPPlayerData deathPlayer) { }
    [StandIn] public virtual void OnOpponentDataChange(DataIn dataIn, PvPPlayerData opt, bool forceUpdate) { }
    [StandIn] public virtual void OnReplayRequestEvent(PvPPlayerData replayPlayer) { }
    [StandIn] public virtual void OnStartCountDown(PvPPlayerData triggerPlayer) { }
    [StandIn] public virtual void OnStopCountDown() { }
    [StandIn] public virtual void OnSyncEndgameWithWinPlayerData(PvPPlayerData[] winPlayers, PvPPlayerData[] losePlayers) { }
}
