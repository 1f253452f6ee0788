using static Torvane.PvPConst;

namespace Torvane;

// From the request for a match to its start.
public abstract partial class PVPBaseController
{
    const int VoteSeconds = 6, RandomShipSeconds = 5, LowestKey = 100, HighestKey = 100_000_000;

    protected bool isWaitingLoadingGamePlay, isWaitingDelayRoomPreview;

    Action whenRoomIsLoaded;
    Routine mWaitLoadingTimeOut, mDelayRoomPreview;
    CountDownNumber mCountDownStartLoading;
    bool eventLoadDoneSend;

    /// <summary>The player's battle is loaded.</summary>
    internal bool HasLoaded => eventLoadDoneSend;

    bool IsAllLoadCompleted => InRoom.Count() == mPvPGameConfig.maxPlayer && InRoom.All(static player => player.Get<int>(KEY_LOAD_COMPLETED) == 1);

    // Requests. The room is looked for when its screen is there.

    public void QuickPlay(PvPGameConfig config)
    {
        mPvPGameConfig = config;
        CheckResetBet();
        LoadRoom(() => Net.JoinRandomRoom(mPvPGameConfig));
    }

    /// <summary>Another opponent, from any room.</summary>
    public void QuickPlayOther()
    {
        CheckResetBet();
        ItemManager.isPvP22Invite = ItemManager.createOrJoinRoom = false;
        LeaveRoom(() =>
        {
            (mPvPGameConfig.password, mPvPGameConfig.roomFilterIndex) = ("", 0);
            QuickPlay(mPvPGameConfig);
        });
    }

    public void CreateRoomWithCode(PvPGameConfig config)
    {
        mPvPGameConfig = config;
        LoadRoom(() => Net.CreateRoomWithCode(mPvPGameConfig));
    }

    public void JoinRoomWithCode(PvPGameConfig config)
    {
        mPvPGameConfig = config;
        LoadRoom(() => Net.JoinRoomWithCode(mPvPGameConfig));
    }

    /// <summary>The one way out of a room. A match that runs is lost by it, and one that has not begun never was.</summary>
    public void LeaveRoom(Action leaveSuccessCallback)
    {
        isReplayWaiting = false;
        whenRoomIsLoaded = null;
        if (TZScript.PvpMultiverseManager.instanceExists)
            TZScript.PvpMultiverseManager.Instance.ResetMode();
        HaltStart();
        if (!isGameStarted)
            MatchStake.GiveBack();
        else
        {
            // What was still to come of this match would end the next one.
            CancelAll();
            if (countdownEndMatchClock != null)
                countdownEndMatchClock.StopCount();
            if (countdownReplay != null)
                countdownReplay.StopCount(); // at its end it hangs up, and nobody would hear that the room is left
            if (!isMatchEnded)
                MatchStake.Lose(mPvPGameConfig, MatchEnd.Abandoned);
            isMatchEnded = true;
            NoteRunning(0);
        }
        Net.LeaveRoom(leaveSuccessCallback);
    }

    public void Connect(Action<bool> callback, float delayCallBack)
    {
        Net.Connect();
        After(delayCallBack, () => callback?.Invoke(true));
    }

    public void JoinRoomFaild()
    {
        Room?.OnGameFlowEvent(PvPGameFlowEvent.JoinRoomFailed);
        if (mPvPGameConfig != null)
            mPvPGameConfig.password = "";
    }

    // The room

    public virtual void OnLoadRoomComplete()
    {
        if (isReplayWaiting)
        {
            mCachedPlayerDatas[0] = Room?.InitLocalPlayerData() ?? LocalPlayer;
            Send(PvPSyncDataCode.RequestReplay, LocalPlayer);
            if (!isReplayWaiting)
                return; // all had asked already
            Send(PvPSyncDataCode.ResetLoadRoomCompleted);
            Send(PvPSyncDataCode.GameDataChange);
            DispatchPlayerStateChangeEvent(DataIn.Room);
        }
        if (whenRoomIsLoaded is not { } enter)
            return;
        whenRoomIsLoaded = null;
        InitData(mPvPGameConfig);
        enter();
        DispatchPlayerStateChangeEvent(DataIn.Room);
    }

    /// <summary>The player is in the room, and shows himself.</summary>
    public void PublishLocalPlayerData(bool resetOnly)
    {
        MarkPlaying(false);
        if (!resetOnly)
            Send(PvPSyncDataCode.RoomDataChange);
    }

    public void OnOpponentConnected(RoomPlayer player)
    {
        CheckStartGame(Link.IsMaster);
        if (!isReplayRoomPubished || !isReplayWaiting && Room != null)
            return;
        mReplayNewConnectedPlayers.Add(player);
        DispatchPlayerStateChangeEvent(DataIn.Room);
    }

    /// <summary>In a full room the master draws the match's number and waves.</summary>
    public void CheckStartGame(bool isMasterClient)
    {
        if (mPvPGameConfig == null || InRoom.Count() != mPvPGameConfig.maxPlayer)
            return;
        if (isReplayWaiting)
        {
            InitData(mPvPGameConfig);
            PublishLocalPlayerData(false);
        }
        if (!isMasterClient || !Link.IsMaster)
            return;
        privateKey = Rand.Range(LowestKey, HighestKey);
        Net.UnpublishRoom(privateKey, mPvPGameConfig.maxPlayer);
        if (Room == null)
            return;
        Link.Raise((byte)PvPSyncDataCode.LevelData, Room.CreateLevelData());
        DispatchGameFlowEvent(PvPGameFlowEvent.AllPlayerJoinedRoomDone);
        StartLoadingGame(mPvPGameConfig.roomDelayTime);
    }

    public void OnParseJsonLevelData(string data)
    {
        if (data != null)
            Room?.OnReceivedSyncLevelDataEvent(data);
    }

    // The count

    public void StartLoadingGame(int delay)
    {
        HaltStart();
        isWaitingDelayRoomPreview = true;
        var (seconds, preview) = Preview();
        if (Room != null)
        {
            if (mCountDownStartLoading == null)
                mCountDownStartLoading = CountDownNumber.CreateClockInstance(false);
            mCountDownStartLoading.StopCount();
        }
        After(seconds + 1, DelayDispatchBetEvent);
        mDelayRoomPreview = Run(CountToBattle(seconds, preview, delay));
    }

    IEnumerator<Wait> CountToBattle(int previewSeconds, Action preview, int delay)
    {
        yield return 1;
        if (preview != null)
        {
            preview();
            yield return previewSeconds;
        }
        if (mCountDownStartLoading != null)
            mCountDownStartLoading.StartCount(1, delay, OnDelayCountdownTick);
        yield return delay;
        isWaitingDelayRoomPreview = false;
        ForceShowInitOwnedShip();
        isWaitingLoadingGamePlay = true;
        DispatchGameFlowEvent(PvPGameFlowEvent.StartLoadingGameScene);
    }

    /// <summary>What is chosen before some matches, and how long that takes.</summary>
    (int Seconds, Action Show) Preview() => this switch
    {
        _ when Room == null => (0, null),
        _ when TZScript.PvpMultiverseManager.instanceExists && TZScript.PvpMultiverseManager.Instance.HasRule => (VoteSeconds, Room.ShowVoteMode),
        _ when mPvPGameConfig.pvpType is PVPType.PVP1vs1Random or PVPType.PVP1vs3Random && !ItemManager.isReplayPvP => (RandomShipSeconds, Room.ShowRandomShip),
        _ => (0, null),
    };

    void OnDelayCountdownTick(int remainSecond)
    {
        DispatchPlayerStateChangeEvent(DataIn.Room);
        Room?.OnDelayCountdownTick(remainSecond);
    }

    void DelayDispatchBetEvent() => DispatchBetEvent(false);

    /// <summary>Everybody begins with ship 1, or with the one that chance gave him.</summary>
    void ForceShowInitOwnedShip()
    {
        if (LocalPlayer == null)
            return;
        LocalPlayer.TakeShip(ItemManager.IsPVPRandomShip() ? ItemManager.pvpRandomShip + 1 : 1);
        Send(PvPSyncDataCode.ForceRoomDataChange, LocalPlayer);
    }

    void HaltStart()
    {
        Halt(mDelayRoomPreview);
        Halt(mWaitLoadingTimeOut);
        Cancel(DelayDispatchBetEvent);
        isWaitingDelayRoomPreview = isWaitingLoadingGamePlay = false;
    }

    // The battle loads

    void LoadGamePlayComplete()
    {
        if (mPvPGameConfig == null)
            return;
        eventLoadDoneSend = true;
        countDownValue = 0;
        startPlayTime = 0;
        if (Link.Properties.GetValueOrDefault(KEY_ROOM_PLAYING) is 1)
        {
            DispatchBetEvent(true);
            DispatchGameFlowEvent(PvPGameFlowEvent.StartGameFailed);
            return;
        }
        isWaitingLoadingGamePlay = false;
        if (Link.Room == null && !PvPPhotonEventHandler.isReconnect)
        {
            DispatchGameFlowEvent(PvPGameFlowEvent.Disconnected); // the line was cut while the battle loaded
            return;
        }
        WaitForOthers(OPPONENT_WAIT_LOADING_TIME_OUT);
        PvPPlayerEventHandler.Instance.SendSyncData(PvPSyncDataCode.LoadGamePlayCompleted, 1);
    }

    public virtual void OnOpponentLoadGameCompleted()
    {
        UpdateAllPlayerState(DataIn.Game);
        if (!isGameStarted)
        {
            if (eventLoadDoneSend && IsAllLoadCompleted)
                StartMatch();
        }
        else if (!isMatchEnded && MatchTime < OPPONENT_WAIT_LOADING_TIME_OUT && InRoom.Any(static player => player.Get(KEY_LOAD_COMPLETED, 1) == 0))
            CallOff(); // somebody had given up waiting in the moment in which the last one was ready
    }

    /// <summary>After so many seconds the match begins, or never was.</summary>
    internal void WaitForOthers(float seconds)
    {
        Halt(mWaitLoadingTimeOut);
        mWaitLoadingTimeOut = Run(ICheckWaitingOpponentTimeOut(seconds));
    }

    IEnumerator<Wait> ICheckWaitingOpponentTimeOut(float watingTimeOut)
    {
        yield return Wait.Real(watingTimeOut);
        if (isGameStarted)
            yield break;
        if (IsAllLoadCompleted)
            StartMatch();
        else
            CallOff();
    }

    void StartMatch()
    {
        Halt(mWaitLoadingTimeOut);
        (isMatchEnded, isGameStarted) = (false, true);
        MatchStake.Begin();
        DispatchGameFlowEvent(PvPGameFlowEvent.StartGame);
    }

    void CallOff()
    {
        (isGameStarted, isMatchEnded) = (false, true);
        if (countdownEndMatchClock != null)
            countdownEndMatchClock.StopCount();
        DispatchBetEvent(true);
        PvPPlayerEventHandler.Instance.SendSyncData(PvPSyncDataCode.LoadGamePlayCompleted, 0);
        DispatchGameFlowEvent(PvPGameFlowEvent.WaitOptLoadingTimeOut);
    }

    void BeginMatch()
    {
        privateKey = Net.GetPrivateKey(mPvPGameConfig.maxPlayer);
        MarkPlaying(true);
        startPlayTime = (float)Time.Real;
        pvpAttackCount = 0;
        if (countdownEndMatchClock == null)
            countdownEndMatchClock = PVPCountDownClock.CreateClockInstance(false);
        countdownEndMatchClock.StartCountdown(0, TOTAL_MATCH_TIME_IN_MINUTES, 0, onTimeTickCallback, OnMatchEndTimeOutHandle);
        NoteRunning(mPvPGameConfig.pvpType);
    }

    /// <summary>Should the program be killed, the home screen tells of a match that was cut off. The end of one is saved with what it has brought.</summary>
    static void NoteRunning(PVPType type) => WKEncryptedData.SetInt(GAMESTATE.PVP_SAVE_STATE, (int)type);

    void LoadRoom(Action whenLoaded)
    {
        CheckBuyBoosters();
        ItemManager.isReplayPvP = false;
        whenRoomIsLoaded = whenLoaded;
        DispatchGameFlowEvent(PvPGameFlowEvent.LoadingWaitingRoom);
    }

    // The stake

    /// <summary>Who has won much today plays for nothing.</summary>
    void CheckResetBet()
    {
        if (mPvPGameConfig != null && PVPFeeManager.IsFree(mPvPGameConfig.pvpType))
            mPvPGameConfig.bet = 0;
    }

    /// <summary>Moves the stake; the listeners only show it.</summary>
    void DispatchBetEvent(bool added)
    {
        if (added)
            MatchStake.GiveBack();
        else
        {
            CheckResetBet();
            MatchStake.Take(mPvPGameConfig);
        }
        var amount = added ? mPvPGameConfig.bet : -mPvPGameConfig.bet;
        Room?.OnSubOrAddBetEvent(amount, mPvPGameConfig.betType);
        Game?.OnSubOrAddBetEvent(amount, mPvPGameConfig.betType);
    }

    // Boosters that were used up are bought again, if the player wants that.

    public void CheckBuyBoosters()
    {
        if (!MatchMode.AllowsBoosters || !PvpConfig.instance.autoRebuyBooster || !UIPvpBoosterSelector.autoBuyPvpBoosters)
            return;
        var missing = PvPBooster.All.Where(static booster => !booster.IsArmed && booster.CanArm).ToArray();
        if (missing.Length == 0 || !PvPBooster.TryPay(missing.Sum(static booster => booster.Price)))
            return;
        foreach (var booster in missing)
            booster.Arm();
        ToastManager.Show(Text("txt_activated_boosters"));
    }
}
