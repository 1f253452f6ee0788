/*
 * Judges a two-against-two match from the own team's view. A refresh assigns teams and seats, then
 * compares the summed results; deaths and departures go through CheckWinState, and the end of a
 * count or of the time through EndByRank. Wins are sent by SendSyncEndGameWinResult, mostly by way
 * of ClaimWin, and losses come through LoseSoon or ForceLoseMatch. Those who left keep their team
 * and still count in the sums, so the table and mDisconnectedPlayerDatas must be read together.
 * Sends can lead back into these checks, so isMatchEnded is set before a result is sent.
 */
using static Torvane.PvPSyncDataCode;

namespace Torvane;

/// <summary>A match of two teams of two, whose waves are added up. Every side forms the teams by the same rule.</summary>
public partial class PVPTeamGameFlowHandler : PVPBaseController
{
    /// <summary>
    /// The mate's slot in the table, which AssignFisrtTimeLocalPosIndex brings about by its swap.
    /// </summary>
    const int Mate = 1;

    /// <summary>
    /// Assigned teams are 1 and 2.
    /// </summary>
    int MyTeam => LocalPlayer?.teamId ?? 0;

    bool IsMyTeamLeading => GetLeaderTeamIndex() == 0;

    bool IsMyTeamMateDisconnected => mDisconnectedPlayerDatas.Exists(player => player.teamId == MyTeam) || mCachedPlayerDatas[Mate] == null;

    /// <summary>
    /// False also when the mate has left; IsMateOut covers that case with the other test.
    /// </summary>
    bool IsMyTeamMateDefeated => Present.Skip(1).FirstOrDefault(player => player.teamId == MyTeam) is { isDefeat: true };

    bool IsMateOut => IsMyTeamMateDisconnected || IsMyTeamMateDefeated;

    /// <summary>The waves of both, those who left included.</summary>
    public int GetMyTeamAWave() => Everybody.Where(player => player.teamId == MyTeam).Sum(static player => player.wave);

    public int GetTeamOptWave() => Everybody.Where(player => player.teamId != MyTeam).Sum(static player => player.wave);

    /// <summary>What both have collected; nothing, where a match is not about that.</summary>
    public int GetMyTeamItems() => Everybody.Where(player => player.teamId == MyTeam).Sum(static player => player.countItem);

    public int GetTeamOptItems() => Everybody.Where(player => player.teamId != MyTeam).Sum(static player => player.countItem);

    protected override void Death()
    {
        if (mPvPGameConfig == null || Game == null)
            return;
        // Does something only if the mate is already out; the first death in a team starts no
        // count.
        CheckTriggerCountDown();
        isDeath = true;
        SendDefeatState();
        Send(PvPSyncDataCode.Death, LocalPlayer);
    }

    public override void OnOpponentDeath(PvPPlayerData deathPlayer)
    {
        if (!isGameStarted)
            return;
        CheckShowWaitingMsg();
        CheckWinState();
        // The refresh can itself end the match, by the comparison or a change of leader, so
        // isMatchEnded is read anew afterwards.
        UpdateAllPlayerState(DataIn.Game);
        // Nobody of this team can catch up. The others will say so, unless their word is lost.
        if (!isMatchEnded && isDeath && IsMateOut && !IsMyTeamLeading)
            LoseSoon();
    }

    /// <summary>A fallen team that is overtaken gives up; the count runs on.</summary>
    protected override bool IsLoseOnCountDownTick()
    {
        // Without a trigger player the last test holds as well, since null equals no team, and
        // nothing happens.
        if (isMatchEnded || IsMyTeamLeading || mTriggerCountdownPlayer?.teamId != MyTeam)
            return false;
        // From here on a refresh nested in the sends neither replaces the table nor compares the
        // teams again.
        isMatchEnded = true;
        SendDefeatState();
        Send(PvPSyncDataCode.Death, LocalPlayer);
        OnStopCountDown();
        LoseSoon();
        return false;
    }

    protected override void OnCountDownFinishHandle() => EndByRank();

    protected override void OnMatchEndTimeOutHandle()
    {
        EndByRank();
        Game?.OnCountDownTickEvent("");
    }

    protected override void WaitForForceLoseMatch()
    {
        // Stops further comparisons at once, although a team that is behind gets its loss only
        // after the delay.
        isMatchEnded = true;
        if (IsMyTeamLeading)
            SendSyncEndGameWinResult();
        else
            After(ForcedLoss, ForceLoseMatch);
    }

    protected override void OnOpponentDisconnectedHandle(RoomPlayer player)
    {
        if (!isGameStarted)
        {
            UpdateAllPlayerState(DataIn.Room);
            return;
        }
        if (!isMatchEnded && PvPPlayerEventHandler.Instance.RecordOf(player) is { } leaver)
        {
            var slot = Array.FindIndex(mCachedPlayerDatas, one => one?.id == leaver.id);
            if (slot >= 0)
            {
                (leaver.teamId, leaver.localPosIndex) = (mCachedPlayerDatas[slot].teamId, mCachedPlayerDatas[slot].localPosIndex);
                // Emptied only after team and seat are copied to the leaver; his waves and the
                // test for a missing mate depend on that team.
                mCachedPlayerDatas[slot] = null;
            }
            mDisconnectedPlayerDatas.Add(leaver);
            // The player fell earlier and was waiting for his mate, whose departure may now put
            // the whole team out.
            if (isDeath && mTriggerCountdownPlayer == null)
                CheckTriggerCountDown();
        }
        CheckShowWaitingMsg();
        CheckWinState();
    }

    protected override void CheckLoseLeaderEvent()
    {
        // Unlike in the single match, a dead player still judges here, because his mate may be
        // flying on.
        if (!isGameStarted || isMatchEnded || Game == null)
            return;
        PvPPlayerData Sum(bool isMine)
        {
            // Waves and wave times are added, but the match time is the longer one: waves 12 and 9
            // with times 80 and 95 give 21 and 95. DefaultIfEmpty keeps Max from throwing on an
            // empty team.
            var team = Everybody.Where(player => player.teamId == MyTeam == isMine).ToArray();
            return new()
            {
                wave = team.Sum(static player => player.wave),
                waveTime = team.Sum(static player => player.waveTime),
                matchTime = team.Select(static player => player.matchTime).DefaultIfEmpty().Max(),
            };
        }

        var (mine, others) = (Sum(true), Sum(false));
        if (Game.IsLoseSoFarCompareWithLeader(others, mine))
            ClaimWin();
        else if (Game.IsLoseSoFarCompareWithLeader(mine, others))
            LoseSoon();
    }

    protected override void DispatchLeaderPosisionChangeEvent()
    {
        if (!isGameStarted || GetLeaderTeamIndex() is var leader && leader == mLastLeaderPositionIndex)
            return;
        // Stored before CheckWinState, whose sends may lead back here; otherwise the same change
        // would be reported twice.
        mLastLeaderPositionIndex = leader;
        Game?.OnChangeLeaderEvent(leader);
        if (!isMatchEnded) // whoever overtakes a fallen team has won
            CheckWinState();
    }

    /// <summary>Friends choose their sides; else the strongest flies with the weakest. The player's mate comes next to him.</summary>
    protected override void AssignFisrtTimeLocalPosIndex(DataIn dataIn)
    {
        var all = mCachedPlayerDatas;
        // Runs at each refresh while the table is full. After a departure the null stops it, and
        // the teams ParserAllPlayerData carried over stay in force.
        if (Array.IndexOf(all, null) >= 0)
            return;
        var isInvited = ItemManager.isPvP22Invite;
        // The friends' choice counts only if exactly two are red; any other split falls back to
        // strength.
        if (isInvited && all.Count(static player => player.isRedTeam) == 2)
            foreach (var player in all)
                player.teamId = player.isRedTeam ? 1 : 2;
        else
        {
            // Ranks 0 and 3 make team 2, ranks 1 and 2 team 1: strengths 90, 70, 50 and 30 give
            // 120 against 120.
            foreach (var (rank, player) in all.Order().Index())
                player.teamId = rank is 0 or 3 ? 2 : 1;
            if (isInvited)
                all[0].isRedTeam = all[0].teamId == 2;
        }
        // Needs a second player of the own team in the table, or the index is -1 and the swap
        // throws. Teams 1, 2, 2, 1 become 1, 1, 2, 2.
        var mate = Array.FindIndex(all, 1, player => player.teamId == all[0].teamId);
        (all[Mate], all[mate]) = (all[mate], all[Mate]);
        foreach (var (slot, player) in all.Index())
            if (!isGameStarted || !isMatchEnded)
                player.localPosIndex = slot;
    }

    protected override void SendSyncEndGameWinResult()
    {
        base.SendSyncEndGameWinResult();
        // Matches the mate too, so the win is the team's and not only the sender's.
        SendEnd(player => player.teamId == MyTeam);
    }

    /// <summary>0: the player's own. Of equal teams that of the best single player leads.</summary>
    int GetLeaderTeamIndex()
    {
        // Items decide first, waves only when items are equal: 4 items against 5 is behind
        // whatever the waves, 5 against 5 with 21 waves to 19 leads.
        var lead = (GetMyTeamItems(), GetMyTeamAWave()).CompareTo((GetTeamOptItems(), GetTeamOptWave()));
        if (lead != 0)
            return lead > 0 ? 0 : 1;
        PvPPlayerData best = null;
        foreach (var player in Everybody)
            if (best == null || Game != null && !Game.IsFirstHigherSecondResult(best, player))
                best = player;
        return best == null || best.teamId == MyTeam ? 0 : 1;
    }

    /// <summary>The second to fall of a leading team gives the others a last chance.</summary>
    void CheckTriggerCountDown()
    {
        if (!isMatchEnded && IsMateOut && IsMyTeamLeading)
            Send(StartCountDown, LocalPlayer);
    }

    void CheckShowWaitingMsg()
    {
        // No message for a team that is out and behind, as it has nothing left to wait for. The
        // argument is true while the mate still plays.
        if (isDeath && !isMatchEnded && !(IsMateOut && !IsMyTeamLeading))
            Game?.ShowMsgWaitOptPlaying(!IsMateOut);
    }

    void CheckWinState()
    {
        var gone = mDisconnectedPlayerDatas.Count(player => player.teamId != MyTeam);
        var fallen = Present.Count(player => player.teamId != MyTeam && player.isDefeat);
        // Two departures win whatever the score. If at least one opponent fell instead, his team's
        // result stands and must be beaten.
        if (gone == 2 || gone + fallen == 2 && IsMyTeamLeading)
            ClaimWin();
    }

    void EndByRank()
    {
        // Equal sums are settled by the best single player in GetLeaderTeamIndex, so a draw still
        // has a leader.
        if (!isMatchEnded && IsMyTeamLeading)
            ClaimWin();
        LoseSoon();
    }

    void ClaimWin()
    {
        isMatchEnded = true;
        SendSyncEndGameWinResult();
    }

    void ForceLoseMatch()
    {
        // Runs after the delay. If a result has been dispatched meanwhile, DispatchGameFlowEvent
        // drops this loss.
        isDeath = true;
        SendDefeatState();
        DispatchGameFlowEvent(PvPGameFlowEvent.LoseGame);
        Send(PvPSyncDataCode.Death, LocalPlayer);
    }
}
