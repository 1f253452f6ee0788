/*
 * Brings the players of a finished match together for another one in the room they still share.
 * OfferReplay starts a count, Replay marks the player as waiting, and requests gather in
 * mReplayPlayers until every place is taken and CheckStartGame begins anew. Those who go are kept
 * in mCancelReplayPlayers; both lists decide whether a rematch is still possible and when the room
 * opens to others. If the count runs out first, the link is cut and a later Replay only reports
 * the timeout.
 */
using static Torvane.PvPConst;

namespace Torvane;

// The same players again, in the same room.
public abstract partial class PVPBaseController
{
    const float ResultSeconds = 3;
    const int PublishSeconds = 3;

    /// <summary>The player has asked for a rematch, and waits for the others.</summary>
    public bool isReplayWaiting;

    /// <summary>Nobody asked in time, and the link was given up.</summary>
    public bool forceDisconnectReplayTimeout;

    /// <summary>Others may join after the match.</summary>
    public bool isReplayRoomPubished;

    CountDownNumber countdownReplay;
    int replayButQuit;
    List<PvPPlayerData> mReplayPlayers = [], mCancelReplayPlayers = [];

    /// <summary>They publish their records only once they are in the room.</summary>
    List<RoomPlayer> mReplayNewConnectedPlayers = [];

    /// <summary>
    /// At least two of the places must not have been given up: with two players one leaver ends it
    /// (2 - 1 = 1), with four it takes three.
    /// </summary>
    bool IsCanReplay => mPvPGameConfig.maxPlayer - mCancelReplayPlayers.Count > 1;

    /// <summary>The player asks for a rematch.</summary>
    public void Replay()
    {
        CheckResetBet();
        if (countdownReplay != null)
            countdownReplay.StopCount();
        if (forceDisconnectReplayTimeout)
            DispatchGameFlowEvent(PvPGameFlowEvent.ReplayTimeOut);
        else if (!isMatchEnded)
            return;
        else
        {
            CheckBuyBoosters();
            // Must be set before the event: once the room's screen is there, OnLoadRoomComplete
            // reads isReplayWaiting and only then sends the request to all.
            ItemManager.isReplayPvP = isReplayWaiting = true;
            DispatchGameFlowEvent(PvPGameFlowEvent.LoadingWaitingRoom);
            SendWaitingState();
        }
        Cancel(CheckReplayTimeout);
        After(REPLAY_TIMEOUT, CheckReplayTimeout);
    }

    /// <summary>A player, perhaps this one, asks for a rematch.</summary>
    public virtual void OnReplayRequestEvent(PvPPlayerData replayPlayer)
    {
        // A second request by the same id is dropped, otherwise one player could fill two places
        // and start the match too early.
        if (mPvPGameConfig == null || !isMatchEnded || mReplayPlayers.Exists(player => player.id == replayPlayer.id))
            return;
        mReplayPlayers.Add(replayPlayer);
        Game?.OnReplayRequest(mReplayPlayers.Count);
        if (mReplayPlayers.Count == mPvPGameConfig.maxPlayer)
        {
            // Every machine gets here with the last request and prepares its data, but only the
            // master draws the number and the waves.
            CheckStartGame(Link.IsMaster);
            return;
        }
        CheckToPublishRoom();
        DispatchPlayerStateChangeEvent(DataIn.Room);
    }

    void StartCountDownReplay()
    {
        if (Game != null)
            After(ResultSeconds, OfferReplay);
    }

    void OfferReplay()
    {
        // Checked again, as the player may have asked or the battle's screen may have gone during
        // the three seconds.
        if (Game == null || isReplayWaiting)
            return;
        if (!IsCanReplay)
        {
            Game.OnLastOptHasLeaveRoom();
            return;
        }
        if (mReplayPlayers.Count > 0)
            Game.OnReplayRequest(mReplayPlayers.Count);
        if (countdownReplay == null)
            countdownReplay = CountDownNumber.CreateClockInstance(false);
        countdownReplay.StartCount(1, REPLAY_TIMEOUT, OnReplayCountdown);
    }

    void OnReplayCountdown(int remainSecond)
    {
        Game?.OnReplayRequest(mReplayPlayers.Count);
        Game?.OnReplayDelayCountdownTick(remainSecond);
        if (remainSecond > 0)
            return;
        // Set before the link is cut, so that OnLeftRoom takes this for a deliberate end and
        // returns early.
        forceDisconnectReplayTimeout = true;
        PvPPhotonEventHandler.Disconnect();
    }

    void SendWaitingState()
    {
        if (LocalPlayer == null)
            return;
        LocalPlayer.isReplay = true;
        Send(PvPSyncDataCode.GameDataChange, LocalPlayer);
    }

    /// <summary>Once everybody else has asked or gone, others may come.</summary>
    void CheckToPublishRoom()
    {
        Cancel(CheckReplayTimeout);
        // With four places, two requests and two who left without asking, 4 - 2 - 0 equals 2 and
        // the room opens.
        if (isMatchEnded && isReplayWaiting && mPvPGameConfig.maxPlayer - mReplayPlayers.Count - replayButQuit == mCancelReplayPlayers.Count)
            PublishRoomSoon();
    }

    void CheckReplayTimeout()
    {
        if (isReplayWaiting && !isReplayRoomPubished && Room != null)
            PublishRoomSoon();
    }

    void PublishRoomSoon()
    {
        // Holds from now on, not only when the count is over: newcomers are listed from here, and
        // CheckReplayTimeout does not start a second count. An arranged match stops below, without
        // being opened to strangers.
        isReplayRoomPubished = true;
        if (mPvPGameConfig.IsArranged)
        {
            DispatchGameFlowEvent(PvPGameFlowEvent.WaitOptReplayTimeOut);
            return;
        }
        Room?.OnLastReplayPlayerQuit(PublishSeconds);
        CountDownNumber.CreateClockInstance(false).StartCount(1, PublishSeconds, OnCountDownPublishRoom);
    }

    void OnCountDownPublishRoom(int remainSeconds)
    {
        // LeaveRoom clears the flag but does not stop this clock, so its remaining ticks must do
        // nothing.
        if (!isReplayWaiting)
            return;
        if (remainSeconds > 0)
        {
            Room?.OnLastReplayPlayerQuit(remainSeconds);
            return;
        }
        Room?.OnPublishRoomToFindOtherPlayer();
        Net.PublishRoom(mPvPGameConfig);
    }

    /// <summary>Somebody goes after the result, or while others wait for a rematch.</summary>
    void BookLeaver(RoomPlayer player)
    {
        if (PvPPlayerEventHandler.Instance.RecordOf(player) is not { } leaver)
            return;
        mCancelReplayPlayers.Add(leaver);
        if (isReplayRoomPubished)
            mReplayNewConnectedPlayers.Remove(player);
        if (mReplayPlayers.RemoveAll(one => one.id == leaver.id) > 0)
            replayButQuit++;
        if (!isReplayRoomPubished && !IsCanReplay && isMatchEnded)
        {
            // Stopped because at its end it would cut the link, though there is nobody left to
            // wait for.
            if (countdownReplay != null)
                countdownReplay.StopCount();
            Game?.OnLastOptHasLeaveRoom();
        }
        CheckToPublishRoom();
        if (isReplayWaiting)
            DispatchPlayerStateChangeEvent(DataIn.Room);
    }

    /// <summary>
    /// Looked up anew at each use, so a newcomer appears as soon as his record has come.
    /// </summary>
    IEnumerable<PvPPlayerData> Newcomers => mReplayNewConnectedPlayers.Select(PvPPlayerEventHandler.Instance.RecordOf).Where(static record => record != null);

    /// <summary>Who waits for the rematch, the player first, and who came since.</summary>
    List<PvPPlayerData> GetReplayOrNewPlayer()
    {
        IEnumerable<PvPPlayerData> all = isReplayRoomPubished ? [.. mReplayPlayers, .. Newcomers] : mReplayPlayers;
        // True sorts before false in descending order, and the sort is stable, so the others stay
        // in the order in which they asked or came.
        return [.. all.OrderByDescending(player => player.id == LocalPlayer?.id)];
    }
}
