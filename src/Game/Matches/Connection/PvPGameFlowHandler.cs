/*
 * Hands the requests of the screens and the notices of the connection to one of two controllers,
 * which is chosen by the mode anew at each call. The controllers hold the match itself; kept here
 * are only the mode and the two listeners, one for the room and one for the battle.
 * SetPhotoEventCallback has to come before a request, so that the request and the events of the
 * players reach the same controller. The listeners are static, so a screen can enter itself
 * without touching the instance.
 */
namespace Torvane;

/// <summary>The way from the screens and the battle to the live match, and back to whoever of them listens.</summary>
public partial class PvPGameFlowHandler : TSingleton<PvPGameFlowHandler>, IPvPEventInterface
{
    /// <summary>
    /// Setting this alone moves the calls made through this class, but not the events of the
    /// players: PvPPlayerEventHandler keeps the controller it was last given.
    /// </summary>
    public PVPMode mode;
    /// <summary>
    /// Both live side by side, each with its own mPvPGameConfig, so a change of mode also changes
    /// what Config shows, and that may be null.
    /// </summary>
    public PVPBaseController PVPSingleGameFlowHandler, PVPTeamGameFlowHandler;

    /// <summary>The screen before the battle, and the battle: whichever is there hears of the match.</summary>
    public static IRoomCallback RoomCallback { get; private set; }

    /// <summary>
    /// There is one place only: a new listener drives out the old one, and null means that no
    /// battle listens.
    /// </summary>
    public static IGameCallback GameCallback { get; private set; }

    /// <summary>What runs the present match.</summary>
    public PVPBaseController PVPController => mode == PVPMode.PVPTeam ? PVPTeamGameFlowHandler : PVPSingleGameFlowHandler;

    /// <summary>The present or the last match; null before the first.</summary>
    public PvPGameConfig Config => PVPController.mPvPGameConfig;

    public int TotalMatchTime => PVPController.TotalMatchTime;

    /// <summary>
    /// Without an instance or a config Type is null, which equals no kind of match, so the answer
    /// is false.
    /// </summary>
    public static bool isChampionsLeague => Type == PVPType.PvP1vs1Champion;

    /// <summary>
    /// A room code such as "1234" is a number and gives false; a room named "ab12" gives true,
    /// except in a clan duel. Before the first match it is false as well.
    /// </summary>
    public static bool isFriend => hasInstance && Instance.Config is { IsArranged: true, pvpType: not PVPType.PvP1vs1Clan };

    /// <summary>Traps and boosters are as strong as they can be.</summary>
    public static bool noAttackRestriction => isChampionsLeague || isFriend;

    /// <summary>
    /// Asks hasInstance first, so that a mere question does not reach for the singleton.
    /// </summary>
    static PVPType? Type => hasInstance ? Instance.Config?.pvpType : null;

    /// <summary>Before each request for a match.</summary>
    public void SetPhotoEventCallback(PVPMode mode)
    {
        Log.Info(mode.ToString());
        // The mode must be set before the next line, because PVPController reads it; the other way
        // round, the events would go to the controller of the previous mode.
        this.mode = mode;
        PvPPlayerEventHandler.Instance.eventInterface = PVPController;
    }

    public static void SetRoomCallback(IRoomCallback roomCallback)
    {
        Log.Info("add roomCall back");
        RoomCallback = roomCallback;
    }

    public static void SetGameCallback(IGameCallback gameCallback) => GameCallback = gameCallback;

    /// <summary>
    /// A null Config matches none of the three, so this is false before the first match.
    /// </summary>
    public bool IsSuperLeague() => Config?.pvpType is PVPType.PvP1vs1Super or PVPType.PvP1vs3Super or PVPType.PvP2vs2Super;

    // Requests of the screens

    public void QuickPlay(PvPGameConfig config) => PVPController.QuickPlay(config);
    public void QuickPlayOther() => PVPController.QuickPlayOther();
    public void CreateRoomWithCode(PvPGameConfig config) => PVPController.CreateRoomWithCode(config);
    public void JoinRoomWithCode(PvPGameConfig config) => PVPController.JoinRoomWithCode(config);
    public void Replay() => PVPController.Replay();
    public void LeaveRoom(Action leaveSuccessCallback) => PVPController.LeaveRoom(leaveSuccessCallback);

    /// <param name="callback">Is called after the delay, connected or not.</param>
    public void Connect(Action<bool> callback, float delayCallBack) => PVPController.Connect(callback, delayCallBack);

    /// <summary>Something has happened in the own game.</summary>
    public void FireGameEvent(PvPSyncDataCode gameEvent, PvPPlayerData data = null) => PVPController.FireGameEvent(gameEvent, data);

    // Notices of the connection

    public void OnLeftRoom() => PVPController.OnLeftRoom();
    public void OnOpponentConnected(RoomPlayer otherPlayer) => PVPController.OnOpponentConnected(otherPlayer);
    public void OnOpponentDisconnected(RoomPlayer otherPlayer) => PVPController.OnOpponentDisconnected(otherPlayer);
    public void JoinRoomFaild() => PVPController.JoinRoomFaild();
    public void CheckStartGame(bool isMasterClient) => PVPController.CheckStartGame(isMasterClient);
    public void StartLoadingGame(int delay) => PVPController.StartLoadingGame(delay);
    public void OnParseJsonLevelData(string data) => PVPController.OnParseJsonLevelData(data);
    public void DispatchGameFlowEvent(PvPGameFlowEvent gameFlowEvent) => PVPController.DispatchGameFlowEvent(gameFlowEvent);
    /// <summary>
    /// A lost connection has no method of its own in the controller; it arrives as a flow event,
    /// like those of DispatchGameFlowEvent.
    /// </summary>
    public void OnDisconnectFromPhoton() => PVPController.DispatchGameFlowEvent(PvPGameFlowEvent.Disconnected);
    public void onTimeTickCallback(string data) => PVPController.onTimeTickCallback(data);
    public void PublishLocalPlayerData(bool resetOnly) => PVPController.PublishLocalPlayerData(resetOnly);

    // Notices of the players

    public void OnOpponentLoadGameCompleted() => PVPController.OnOpponentLoadGameCompleted();
    public void OnOpponentWin(RoomPlayer player, PvPPlayerData winPlayerData) => PVPController.OnOpponentWin(player, winPlayerData);
    public void OnOpponentDeath(PvPPlayerData deathPlayer) => PVPController.OnOpponentDeath(deathPlayer);
    public void OnOpponentDataChange(DataIn dataIn, PvPPlayerData opt, bool forceUpdate) => PVPController.OnOpponentDataChange(dataIn, opt, forceUpdate);
    public void OnReplayRequestEvent(PvPPlayerData replayPlayer) => PVPController.OnReplayRequestEvent(replayPlayer);
    public void OnStartCountDown(PvPPlayerData triggerPlayer) => PVPController.OnStartCountDown(triggerPlayer);
    public void OnStopCountDown() => PVPController.OnStopCountDown();

    public void OnSyncEndgameWithWinPlayerData(PvPPlayerData[] winPlayers, PvPPlayerData[] losePlayers) =>
        PVPController.OnSyncEndgameWithWinPlayerData(winPlayers, losePlayers);

    protected override void OnWake()
    {
        // Both are made at once, since the mode may change later and PVPController only picks
        // between them.
        PVPSingleGameFlowHandler = Host.AddComponent<PVPSingleGameFlowHandler>();
        PVPTeamGameFlowHandler = Host.AddComponent<PVPTeamGameFlowHandler>();
        // Comes last, as PVPController would still be null before the components are added. Until
        // SetPhotoEventCallback is called, the initial mode decides who hears of the players.
        PvPPlayerEventHandler.Instance.eventInterface = PVPController;
    }
}
