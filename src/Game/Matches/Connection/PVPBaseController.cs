using static Torvane.PvPConst;

namespace Torvane;

/// <summary>
/// The player's side of a live match, from the request to the result. It draws nothing:
/// the screen before the battle and the battle itself hear of it. Sending is nested:
/// one's own update is handled before the send returns, so set all fields first, then send, then read anew.
/// </summary>
public abstract partial class PVPBaseController : Component, IPvPEventInterface
{
    /// <summary>The player's side of the match is over; every rule that could still end it asks this first.</summary>
    public bool isMatchEnded;

    /// <summary>His ship is out of the match.</summary>
    public bool isDeath;

    /// <summary>All have loaded, and the match runs, or has run.</summary>
    public bool isGameStarted;

    public PvPGameConfig mPvPGameConfig;

    /// <summary>The player himself is first. A place without a player is null.</summary>
    public PvPPlayerData[] mCachedPlayerDatas = [];

    /// <summary>Who left during the match, as he was last seen.</summary>
    public List<PvPPlayerData> mDisconnectedPlayerDatas = [];

    /// <summary>Attacks that have hit the player and made him immune for a while.</summary>
    public int pvpAttackCount;

    /// <summary>The match's number, the same for all its players.</summary>
    public int privateKey;

    protected int mLastLeaderPositionIndex;
    protected bool isAssignLocalPosIndex;
    protected float startPlayTime, endPlayTime;

    PvPGameFlowEvent? result;

    public PvPPlayerData LocalPlayer => mCachedPlayerDatas.FirstOrDefault();

    /// <summary>Seconds of play.</summary>
    public float MatchTime => startPlayTime == 0 ? 0 : MathF.Round((float)Time.Real - startPlayTime, 2);

    public int TotalMatchTime => (int)(isMatchEnded ? endPlayTime - startPlayTime : MatchTime);

    /// <summary>The mean combat power of those present.</summary>
    public int AverageCP => Present.Any() ? (int)(Present.Sum(static player => (long)player.cp) / Present.Count()) : 0;

    protected static IRoomCallback Room => PvPGameFlowHandler.RoomCallback;

    protected static IGameCallback Game => PvPGameFlowHandler.GameCallback;

    protected static PvPPhotonEventHandler Net => PvPPhotonEventHandler.Instance;

    protected static RoomLink Link => Net.Link;

    /// <summary>All who are in the room, the player first.</summary>
    protected static IEnumerable<RoomPlayer> InRoom => Link.Me == null ? [] : [Link.Me, .. Link.Others];

    /// <summary>All who began the match.</summary>
    public IEnumerable<PvPPlayerData> Everybody => GetAllPlayer().Where(static player => player != null);

    protected IEnumerable<PvPPlayerData> Present => mCachedPlayerDatas.Where(static player => player != null);

    protected bool IsTeams => mPvPGameConfig?.pvpType is PVPType.PvP2vs2 or PVPType.PvP2vs2Super;

    /// <summary>Each match begins here, the rematch, too.</summary>
    public virtual void InitData(PvPGameConfig config)
    {
        forceDisconnectReplayTimeout = isReplayRoomPubished = false;
        replayButQuit = 0;
        (mReplayPlayers, mCancelReplayPlayers, mReplayNewConnectedPlayers) = ([], [], []);
        result = null;
        eventLoadDoneSend = isAssignLocalPosIndex = syncEndgameWithWinPlayerData = isPauseWhilePlayingGame = isReturnFromBackgroundThread = false;
        isMatchEnded = isDeath = isReplayWaiting = isWaitingLoadingGamePlay = isWaitingDelayRoomPreview = isGameStarted = false;
        privateKey = 0;
        ItemManager.forceWinTest = false;
        mLastLeaderPositionIndex = -1;
        mTriggerCountdownPlayer = null;
        mPvPGameConfig = config;
        mCachedPlayerDatas = new PvPPlayerData[config.maxPlayer];
        mDisconnectedPlayerDatas = [];
        PvPPlayerEventHandler.Instance.InitData();
        var mine = Room?.InitLocalPlayerData();
        mine = Game?.InitLocalPlayerData() ?? mine ?? new();
        mine.isLocalPlayer = true;
        mCachedPlayerDatas[0] = mine;
        PvPPlayerEventHandler.Instance.SetData(PvPPlayerData.CreateData(mine));
        MarkPlaying(false);
    }

    /// <summary>Something has happened in the own game.</summary>
    public void FireGameEvent(PvPSyncDataCode gameEvent, PvPPlayerData data)
    {
        switch (gameEvent)
        {
            case PvPSyncDataCode.GameDataChange: OnGameDataChange(data); break;
            case PvPSyncDataCode.LoadGamePlayCompleted when !eventLoadDoneSend: LoadGamePlayComplete(); break;
            case PvPSyncDataCode.LoadRoomCompleted: OnLoadRoomComplete(); break;
            case PvPSyncDataCode.WinOnReachTargetFirst: OnReachTargetFirst(); break;
            case PvPSyncDataCode.Death: Death(); break;
        }
    }

    /// <summary>Sends the player's record while it may still change the result.</summary>
    public virtual void OnGameDataChange(PvPPlayerData data)
    {
        if (data == null || mPvPGameConfig == null || isMatchEnded || !IsTeams && (isDeath || LocalPlayer is { isDefeat: true }))
            return;
        data.matchTime = MatchTime;
        Send(PvPSyncDataCode.GameDataChange, data);
    }

    /// <summary>Tells both listeners. A match has one result: the first.</summary>
    public void DispatchGameFlowEvent(PvPGameFlowEvent gameFlowEvent)
    {
        switch (gameFlowEvent)
        {
            case PvPGameFlowEvent.Disconnected when forceDisconnectReplayTimeout:
                return;
            case PvPGameFlowEvent.Disconnected when !isGameStarted:
                Halt(mWaitLoadingTimeOut); // nobody has stayed away
                MatchStake.GiveBack();
                break;
            case PvPGameFlowEvent.StartGame:
                BeginMatch();
                break;
            case PvPGameFlowEvent.WinGame or PvPGameFlowEvent.LoseGame when result != null:
                return;
            case PvPGameFlowEvent.WinGame or PvPGameFlowEvent.LoseGame:
                result = gameFlowEvent;
                EndMatch(gameFlowEvent == PvPGameFlowEvent.WinGame);
                break;
        }
        Room?.OnGameFlowEvent(gameFlowEvent);
        Game?.OnGameFlowEvent(gameFlowEvent);
        if (gameFlowEvent == PvPGameFlowEvent.Disconnected && isGameStarted && !isMatchEnded)
            Show(false);
    }

    public virtual void OnOpponentWin(RoomPlayer player, PvPPlayerData winPlayerData) { }

    public virtual void OnOpponentDataChange(DataIn dataIn, PvPPlayerData opt, bool forceUpdate)
    {
        UpdateAllPlayerState(dataIn);
        if (!forceUpdate || opt == null)
            return;
        foreach (var player in Present.Where(player => player.id == opt.id))
        {
            (player.ownedShip, player.shipSkill, player.shipSkinLevel) = (opt.ownedShip, opt.shipSkill, opt.shipSkinLevel);
            (player.evolveLevel, player.pvpShip1SkillDelay, player.shipCostume, player.goldenShip) = (opt.evolveLevel,
                opt.pvpShip1SkillDelay, opt.shipCostume, opt.goldenShip);
        }
    }

    /// <summary>Takes over what is published of all players, and judges anew.</summary>
    public void UpdateAllPlayerState(DataIn dataIn)
    {
        if (mPvPGameConfig == null)
            return;
        if (!isGameStarted || !isMatchEnded)
        {
            ParserAllPlayerData(dataIn);
            AssignFisrtTimeLocalPosIndex(dataIn);
            if (dataIn == DataIn.Game && !isGameStarted && LocalPlayer != null)
                LocalPlayer.localPosIndex = 0;
        }
        if (dataIn == DataIn.Game)
        {
            CheckLoseLeaderEvent();
            DispatchLeaderPosisionChangeEvent();
        }
        DispatchPlayerStateChangeEvent(dataIn);
    }

    public void OnOpponentDisconnected(RoomPlayer player)
    {
        if (mPvPGameConfig == null)
            return;
        if (mCountDownStartLoading != null)
        {
            Room?.OnDelayCountdownTick(-1);
            mCountDownStartLoading.StopCount();
        }
        if (Room == null || isReplayWaiting)
            BookLeaver(player);
        if (!isReplayWaiting)
            OnOpponentDisconnectedHandle(player);
        DispatchGameFlowEvent(PvPGameFlowEvent.OptDisconnected);
    }

    // What decides who has won: the flows fill it in.

    protected abstract void Death();
    protected abstract void OnOpponentDisconnectedHandle(RoomPlayer player);
    public abstract void OnOpponentDeath(PvPPlayerData deathPlayer);
    protected abstract bool IsLoseOnCountDownTick();
    protected abstract void OnCountDownFinishHandle();
    protected abstract void AssignFisrtTimeLocalPosIndex(DataIn dataIn);
    protected abstract void CheckLoseLeaderEvent();
    protected abstract void DispatchLeaderPosisionChangeEvent();
    protected abstract void OnMatchEndTimeOutHandle();

    protected static void Send(PvPSyncDataCode code, PvPPlayerData record = null) =>
        PvPPlayerEventHandler.Instance.SendSyncData(code, record == null ? null : PvPPlayerData.CreateData(record));

    protected static void MarkPlaying(bool isPlaying) => Link.SetRoom(new() { [KEY_ROOM_PLAYING] = isPlaying ? 1 : 0 });

    protected void DispatchPlayerStateChangeEvent(DataIn dataIn)
    {
        if (dataIn == DataIn.Room)
            Room?.OnSomePlayerDataChangeEvent(isReplayWaiting ? GetReplayOrNewPlayer() : mCachedPlayerDatas, DataIn.Room);
        else
            Game?.OnSomePlayerDataChangeEvent(mCachedPlayerDatas, DataIn.Game, mDisconnectedPlayerDatas);
    }

    /// <summary>Teams and panels are assigned here, and not taken from the others.</summary>
    void ParserAllPlayerData(DataIn dataIn)
    {
        var table = new PvPPlayerData[mPvPGameConfig.maxPlayer];
        foreach (var (slot, player) in InRoom.Take(table.Length).Index())
        {
            if (PvPPlayerEventHandler.Instance.RecordOf(player) is not { } record)
                continue;
            table[slot] = record;
            if (Present.FirstOrDefault(known => known.id == record.id) is { } known)
                (record.teamId, record.localPosIndex) = (known.teamId, known.localPosIndex);
            if (dataIn == DataIn.Game && !isGameStarted)
                record.localPosIndex = slot;
        }
        if (table[0] != null)
            table[0].isLocalPlayer = true;
        mCachedPlayerDatas = table;
    }
}
