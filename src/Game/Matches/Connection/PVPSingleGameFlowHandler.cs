/*
 * Judges a free-for-all match for the own player alone. Deaths and departures lead to
 * CheckWinState, fresh battle data to CheckLoseLeaderEvent, and a finished count or match timeout
 * to EndByRank; a win goes out through SendSyncEndGameWinResult, a loss through LoseSoon or a
 * LoseGame event. They share the base's table, where slot 0 is the player and null an empty place,
 * and the flags isDeath and isMatchEnded. Set these flags before sending, because handling the own
 * update can lead back into the same checks.
 */
using static Torvane.PvPSyncDataCode;

namespace Torvane;

/// <summary>A match in which everybody plays for himself. Each side finds only two things: that its player has won, which it claims, or has lost.</summary>
public partial class PVPSingleGameFlowHandler : PVPBaseController
{
    /// <summary>
    /// Counts the deaths published in the room, so whoever has left is not among them, unlike in
    /// IsAllDeathOrDisconnected.
    /// </summary>
    static int GetDeathCount => InRoom.Count(static player => player.Get<int>(PvPConst.KEY_PLAYER_DEATH) == 1);

    /// <summary>The player included.</summary>
    bool IsAllDeathOrDisconnected => Present.Count(static player => player.isDefeat) + mDisconnectedPlayerDatas.Count == mPvPGameConfig.maxPlayer;

    /// <summary>Nobody present ranks above him; equals are all the highest.</summary>
    bool IsHigherAllRemainOthers => Game == null || Present.Skip(1).All(other => !Game.IsFirstHigherSecondResult(other, LocalPlayer));

    protected override void Death()
    {
        if (Game == null || mPvPGameConfig == null)
            return;
        // Set before the sends: CheckLoseLeaderEvent reads it if the own update is handled inside
        // them.
        isDeath = true;
        SendDefeatState();
        Send(PvPSyncDataCode.Death, LocalPlayer);
    }

    public override void OnOpponentDeath(PvPPlayerData deathPlayer)
    {
        if (!isGameStarted)
            return;
        CheckWinState();
        UpdateAllPlayerState(DataIn.Game);
    }

    /// <summary>A fallen leader who is overtaken has lost.</summary>
    protected override bool IsLoseOnCountDownTick()
    {
        // Only the player who started the count can lose by it. An equal result is not yet a loss.
        if (!IsCountdownTriggerIsMe || IsHigherAllRemainOthers)
            return false;
        Send(StopCountDown);
        isDeath = true;
        SendDefeatState();
        Send(PvPSyncDataCode.Death, LocalPlayer);
        return true;
    }

    protected override void OnCountDownFinishHandle() => EndByRank();

    protected override void OnMatchEndTimeOutHandle()
    {
        if (isMatchEnded)
            return;
        EndByRank();
        Game?.OnCountDownTickEvent("");
    }

    protected override void WaitForForceLoseMatch()
    {
        if (isMatchEnded)
            return;
        // With both flags up first, a refresh nested in the sends finds the match ended and does
        // not judge it again.
        isMatchEnded = isDeath = true;
        SendDefeatState();
        DispatchGameFlowEvent(PvPGameFlowEvent.LoseGame);
        Send(PvPSyncDataCode.Death, LocalPlayer);
    }

    protected override void OnOpponentDisconnectedHandle(RoomPlayer player)
    {
        // Before the start nobody is booked as a leaver; the waiting room is merely read anew.
        if (!isGameStarted)
        {
            UpdateAllPlayerState(DataIn.Room);
            return;
        }
        if (isMatchEnded || PvPPlayerEventHandler.Instance.RecordOf(player) is not { } leaver)
            return;
        var slot = Array.FindIndex(mCachedPlayerDatas, one => one?.id == leaver.id);
        if (slot >= 0)
        {
            // The seat is this side's own numbering, so it comes from the cached entry, which must
            // be read before the slot is emptied.
            leaver.localPosIndex = mCachedPlayerDatas[slot].localPosIndex;
            mCachedPlayerDatas[slot] = null;
        }
        // Comes before the win check, which is put off as long as a countdown has its player.
        if (mTriggerCountdownPlayer?.id == leaver.id)
            OnStopCountDown();
        mDisconnectedPlayerDatas.Add(leaver);
        if (mTriggerCountdownPlayer == null && mPvPGameConfig.pvpType != PVPType.PvPCoUp) // a mate's flight goes on
            CheckWinState();
    }

    protected override void CheckLoseLeaderEvent()
    {
        // Whoever is dead or has started the count is judged by CheckWinState and
        // IsLoseOnCountDownTick instead.
        if (!isGameStarted || isMatchEnded || isDeath || IsCountdownTriggerIsMe || Game == null || LocalPlayer == null)
            return;
        PvPPlayerData best = null;
        foreach (var other in Present.Skip(1))
            if (best == null || Game.IsFirstHigherSecondResult(other, best))
                best = other;
        // Nobody else is present, so there is no one to compare with.
        if (best == null)
            return;
        // The one behind is passed first, the leader second; swapping them would turn a win into a
        // loss.
        if (Game.IsLoseSoFarCompareWithLeader(best, LocalPlayer))
            SendSyncEndGameWinResult();
        else if (Game.IsLoseSoFarCompareWithLeader(LocalPlayer, best))
            LoseSoon();
    }

    protected override void DispatchLeaderPosisionChangeEvent()
    {
        PvPPlayerData leader = null;
        // A player who is not below the leader replaces him, so of equal results the last in the
        // table leads.
        foreach (var player in Present)
            if (leader == null || Game != null && !Game.IsFirstHigherSecondResult(leader, player))
                leader = player;
        // The last index starts at -1, which is no seat, so the first leader is reported; after
        // that only a change is.
        if (leader == null || leader.localPosIndex == mLastLeaderPositionIndex)
            return;
        mLastLeaderPositionIndex = leader.localPosIndex;
        Game?.OnChangeLeaderEvent(leader.localPosIndex);
    }

    /// <summary>Once in a match, the strongest of the others first.</summary>
    protected override void AssignFisrtTimeLocalPosIndex(DataIn dataIn)
    {
        if (isAssignLocalPosIndex || !isGameStarted || isMatchEnded)
            return;
        isAssignLocalPosIndex = true;
        // Copied into an array first, because Present reads the very table the loop overwrites.
        // Gaps close up: with four places and two others, slots 1 and 2 are filled and 3 is null.
        PvPPlayerData[] others = [.. Present.Skip(1).Order()];
        for (var slot = 1; slot < mCachedPlayerDatas.Length; slot++)
            mCachedPlayerDatas[slot] = slot <= others.Length ? others[slot - 1] : null;
        // Later refreshes may order the table differently, but ParserAllPlayerData carries these
        // seats over by id.
        foreach (var (slot, player) in mCachedPlayerDatas.Index())
            if (player != null)
                player.localPosIndex = slot;
    }

    protected override void SendSyncEndGameWinResult()
    {
        base.SendSyncEndGameWinResult();
        SendEnd(player => player.id == LocalPlayer.id);
    }

    void CheckWinState()
    {
        if (IsAllDeathOrDisconnected && mTriggerCountdownPlayer == null)
        {
            SendSyncEndGameWinResult();
            return;
        }
        if (isMatchEnded)
            return;
        // A survivor wins only when all others have fallen and none ranks above him: with 3 in the
        // room, 2 fallen and a lower result, he plays on.
        var (fallen, all, isHighest) = (GetDeathCount, InRoom.Count(), IsHigherAllRemainOthers);
        if (!isDeath)
        {
            if (fallen == all - 1 && isHighest)
                SendSyncEndGameWinResult();
        }
        else if (!isHighest)
        {
            isMatchEnded = true;
            DispatchGameFlowEvent(PvPGameFlowEvent.LoseGame);
        }
        else if (fallen == all)
            SendSyncEndGameWinResult();
        else
        {
            // Dead but still highest while others fly: they get the length of the count to
            // overtake him.
            Send(StartCountDown, LocalPlayer);
            Game?.ShowMsgWaitWhileCountdownResult(true);
        }
    }

    void EndByRank()
    {
        // A tie counts as highest, and so does being the only one present.
        if (IsHigherAllRemainOthers)
            SendSyncEndGameWinResult();
        else
            LoseSoon();
    }
}
