/*
 * Shows the match clock and the count after a leader's fall, and settles on this machine whether
 * the player has won. A claimant's message lists winners and losers;
 * OnSyncEndgameWithWinPlayerData turns it into a verdict, and Show marks the match as ended and
 * dispatches the win or loss. Timers give a result where no message comes, and an arriving message
 * cancels them. EndMatch stops the clock, books the result through MatchStake and leads on to the
 * rematch. OnPause and OnLeftRoom share two flags, by which a lost room becomes a defeat or a
 * match that never was.
 */
using System.Globalization;
using Torvane.TZScript;
using static Torvane.PvPConst;

namespace Torvane;

// The clock, the count that a fallen leader starts, and the result on which all agree.
public abstract partial class PVPBaseController
{
    /// <summary>
    /// In seconds: a loss waits 2 for somebody else's claim, an own claim waits 15 for the agreed
    /// result, and a result decided by score comes after 1.
    /// </summary>
    protected const float ForcedLoss = 2;
    const float ClaimFallback = 15, LaterClaim = 1;
    const int EndingSeconds = 30;

    protected PvPPlayerData mTriggerCountdownPlayer;
    /// <summary>
    /// The number the running count shows next. It outlives the routine, so a restarted count can
    /// go on from it.
    /// </summary>
    protected int countDownValue;

    Routine mICountDown;
    PVPCountDownClock countdownEndMatchClock;
    bool syncEndgameWithWinPlayerData;
    bool isReturnFromBackgroundThread, isPauseWhilePlayingGame;

    protected bool IsCountdownTriggerIsMe => mTriggerCountdownPlayer != null && mTriggerCountdownPlayer.id == LocalPlayer?.id;

    /// <summary>The match's clock says what is left.</summary>
    public void onTimeTickCallback(string data)
    {
        // The first part is skipped, so "00:01:05" gives 1 * 60 + 5 = 65. In the last 30 seconds
        // both events go out, the ending one first.
        var parts = data.Split(':');
        var (minutes, seconds) = (int.Parse(parts[1], CultureInfo.InvariantCulture), int.Parse(parts[2], CultureInfo.InvariantCulture));
        var left = $"{minutes * 60 + seconds}";
        if (minutes == 0 && seconds <= EndingSeconds)
            Game?.OnCountDownEndingMatchTickEvent(left);
        Game?.OnCountDownEndMatchTickEvent(left);
    }

    /// <summary>The others have some seconds to get further than a leader who fell.</summary>
    public virtual void OnStartCountDown(PvPPlayerData triggerPlayer)
    {
        mTriggerCountdownPlayer = triggerPlayer;
        if (isMatchEnded)
            return;
        // Without this two routines would count down countDownValue together, and
        // OnCountDownFinishHandle could run twice.
        Halt(mICountDown);
        mICountDown = Run(ICountDown(COUNT_DOWN_ON_DEATH));
    }

    public virtual void OnStopCountDown()
    {
        mTriggerCountdownPlayer = null;
        Halt(mICountDown);
        Game?.OnCountDownTickEvent("");
    }

    /// <summary>One that begins while another runs goes on where that one is.</summary>
    IEnumerator<Wait> ICountDown(int maxValue)
    {
        // If 7 was shown last, countDownValue is 6 and a new count starts there. At 1 or below it
        // starts from maxValue. Zero is shown as well, so a count from 10 takes eleven ticks.
        var left = countDownValue > 1 ? countDownValue : maxValue;
        while (left >= 0)
        {
            Game?.OnCountDownTickEvent(left.ToString(CultureInfo.InvariantCulture));
            // A player who has lost already does not wait for zero: the value is cleared for the
            // next count, the number stays one more second, and OnCountDownFinishHandle is not
            // reached.
            if (Game != null && IsLoseOnCountDownTick())
            {
                countDownValue = 0;
                yield return 1;
                Game?.OnCountDownTickEvent("");
                yield break;
            }
            countDownValue = --left;
            yield return 1;
        }
        Game?.OnCountDownTickEvent("");
        OnCountDownFinishHandle();
    }

    // Who claims to have won says so to all, himself first.

    protected virtual void SendSyncEndGameWinResult() => After(ClaimFallback, ForceShowUIWin);

    /// <summary>The end as the winner tells it.</summary>
    internal static Dictionary<string, object> EndFor(IEnumerable<PvPPlayerData> all, Func<PvPPlayerData, bool> isWinner)
    {
        // Each side is numbered from 1: two winners and one loser give win1, win2 and lose1. Empty
        // places are skipped and use up no number.
        var end = new Dictionary<string, object>();
        foreach (var side in all.Where(static player => player != null).GroupBy(isWinner))
            foreach (var (i, player) in side.Index())
                end[$"{(side.Key ? "win" : "lose")}{i + 1}"] = PvPPlayerData.CreateData(player);
        return end;
    }

    protected void SendEnd(Func<PvPPlayerData, bool> isWinner) =>
        PvPPlayerEventHandler.Instance.SendSyncData(PvPSyncDataCode.EndGamePlayersData, EndFor(GetAllPlayer(), isWinner));

    /// <summary>Everybody who began the match, at his panel's place.</summary>
    protected PvPPlayerData[] GetAllPlayer()
    {
        // With nobody disconnected this is the cached array itself, so a change to it changes the
        // match's own list. Otherwise a new array is filled by localPosIndex, and places that
        // nobody held stay null.
        if (mDisconnectedPlayerDatas.Count == 0)
            return mCachedPlayerDatas;
        var all = new PvPPlayerData[mPvPGameConfig.maxPlayer];
        foreach (var player in mDisconnectedPlayerDatas.Concat(Present))
            all[player.localPosIndex] = player;
        return all;
    }

    /// <summary>Where chicken decides, nobody wins by being through with the waves: the others collect until time is up.</summary>
    void OnReachTargetFirst()
    {
        if (!isMatchEnded && !PvpMultiverseManager.IsRunning(PvpMultiverseModeType.ChickenDinner))
            SendSyncEndGameWinResult();
    }

    public virtual void OnSyncEndgameWithWinPlayerData(PvPPlayerData[] winPlayers, PvPPlayerData[] losePlayers)
    {
        if (!isGameStarted)
            return;
        if (!syncEndgameWithWinPlayerData)
        {
            // Only the first message is judged by its names. Its wave, time and item counts
            // replace the local ones, so that the panels show the numbers the claimant decided by.
            syncEndgameWithWinPlayerData = true;
            foreach (var player in Present)
                if (winPlayers.Concat(losePlayers).FirstOrDefault(one => one?.id == player.id) is { } end)
                    (player.wave, player.waveTime, player.countItem) = (end.wave, end.waveTime, end.countItem);
            var verdict = Verdict(winPlayers, losePlayers);
            if (verdict is { } hasWon)
            {
                // Removes the timer that would bring the same result a second time.
                Cancel(hasWon ? ForceShowUIWin : WaitForForceLoseMatch);
                Show(hasWon);
            }
            if (mTriggerCountdownPlayer != null)
                OnStopCountDown();
            DispatchPlayerStateChangeEvent(DataIn.Game);
            if (verdict != null)
                return;
        }
        // Reached by a later message, or by a first one that gives no verdict. The score then
        // decides after a second, and outside team matches the player wins.
        Cancel(WaitForForceLoseMatch);
        Cancel(ForceShowUIWin);
        After(LaterClaim, () => Show(!IsTeams || IsMyTeamAhead()));
    }

    /// <summary>By the player's name, else by his team's, else by the side on which nobody stands.</summary>
    bool? Verdict(PvPPlayerData[] winners, PvPPlayerData[] losers)
    {
        bool Has(PvPPlayerData[] side, Func<PvPPlayerData, bool> who) => side.Any(one => one != null && who(one));

        if (Has(winners, one => one.id == LocalPlayer.id))
            return true;
        if (Has(losers, one => one.id == LocalPlayer.id))
            return false;
        ItemManager.forceWinTest = true;
        if (Has(winners, one => one.teamId == LocalPlayer.teamId))
            return true;
        if (Has(losers, one => one.teamId == LocalPlayer.teamId))
            return false;
        // Neither his name nor his team is listed here. No winners and one stranger among the
        // losers gives true, no losers gives false, and strangers on both sides give null, which
        // leaves it to the score.
        return winners.All(static one => one == null) ? true : losers.All(static one => one == null) ? false : null;
    }

    bool IsMyTeamAhead()
    {
        (int, int, int) Sum(bool isMine)
        {
            // Reads as (same team) == isMine, so one function sums both sides. The sums compare
            // from left to right: (12, 8, 90) beats (12, 7, 95), as the items are equal and 8
            // waves are more than 7. A tie counts as ahead.
            var team = Present.Where(player => player.teamId == LocalPlayer.teamId == isMine).ToArray();
            return (team.Sum(static player => player.countItem), team.Sum(static player => player.wave), team.Sum(static player => player.waveTime));
        }

        return Sum(true).CompareTo(Sum(false)) >= 0;
    }

    void Show(bool hasWon)
    {
        // Set before the event, because whoever hears it may ask for a rematch, and Replay refuses
        // that while the match is not ended.
        isMatchEnded = true;
        DispatchGameFlowEvent(hasWon ? PvPGameFlowEvent.WinGame : PvPGameFlowEvent.LoseGame);
    }

    void ForceShowUIWin() => Show(true);

    /// <summary>A loss stands if nobody has claimed the match in the meantime.</summary>
    protected void LoseSoon() => After(ForcedLoss, WaitForForceLoseMatch);

    protected abstract void WaitForForceLoseMatch();

    /// <summary>The first result, of whichever kind.</summary>
    void EndMatch(bool hasWon)
    {
        endPlayTime = (float)Time.Real;
        if (countdownEndMatchClock != null)
            countdownEndMatchClock.StopCount();
        Game?.ShowMsgWaitWhileCountdownResult(false);
        // Cleared before the booking, since the ledger saves when it settles and so stores both
        // together. Win and Lose move something only the first time for each match.
        NoteRunning(0);
        if (mPvPGameConfig == null)
            return;
        if (hasWon)
            MatchStake.Win(mPvPGameConfig);
        else
            MatchStake.Lose(mPvPGameConfig);
        StartCountDownReplay();
    }

    // The own ship

    protected void SendDefeatState() => SendState(isDefeat: true);

    /// <summary>The ship is back, safe for some seconds.</summary>
    public virtual void Revive(float invulDur)
    {
        UIPvpMatchSummary.AddEvent(PvpSumEventType.Revived);
        UIPvpMatchSummary.UpdateLocalPlayer();
        isDeath = false;
        // With rvCkD at 0 the ship is brought back in any case, otherwise only if it is really
        // dead.
        if (GameManager.hasInstance && (PvpConfig.instance.rvCkD == 0 || Player.instanceExists && Player.Instance.IsDeath))
            GameManager.Instance.Relife(invulDur);
        if (LevelManager.instanceExists)
            LevelManager.Instance.OnRevive();
        if (TrapManager.instance != null)
            TrapManager.instance.OnPvpRevive();
        Game?.ShowMsgWaitOptPlaying(false);
        SendState(isDefeat: false);
        Send(PvPSyncDataCode.Revive);
    }

    /// <summary>Sent even when nothing else of the player is sent any more: the others count the defeated.</summary>
    void SendState(bool isDefeat)
    {
        // The battle keeps a record of its own beside LocalPlayer. Both must agree, but only
        // LocalPlayer is sent.
        if (PvPGameManager.localPlayerData is { } battle)
            battle.isDefeat = isDefeat;
        if (LocalPlayer == null)
            return;
        LocalPlayer.isDefeat = isDefeat;
        Send(PvPSyncDataCode.GameDataChange, LocalPlayer);
    }

    // The window was minimised, or the room is gone.

    protected override void OnPause(bool paused)
    {
        // The argument is not looked at, so going and coming back both set this. A dead player
        // counts as still playing only while the running count is his own, as he may yet win by
        // it.
        isReturnFromBackgroundThread = true;
        if (isGameStarted && !isMatchEnded && (!(Player.instanceExists && Player.Instance.IsDeath) || IsCountdownTriggerIsMe))
            isPauseWhilePlayingGame = true;
    }

    public void OnLeftRoom()
    {
        // Read first, because HaltStart clears both.
        var (wasCounting, wasLoading) = (isWaitingDelayRoomPreview, isWaitingLoadingGamePlay);
        HaltStart();
        Halt(mICountDown);
        // A link that was given up after the rematch count, or lost without a pause before, is not
        // handled here.
        if (forceDisconnectReplayTimeout || !isReturnFromBackgroundThread)
            return;
        isReturnFromBackgroundThread = false;
        if (isPauseWhilePlayingGame)
        {
            if (isMatchEnded)
                return;
            isMatchEnded = true;
            DispatchGameFlowEvent(PvPGameFlowEvent.MatchEndedWhileInBackground);
            DispatchGameFlowEvent(PvPGameFlowEvent.LoseGame);
        }
        else if (wasCounting || wasLoading)
        {
            isMatchEnded = true;
            // The battle had not begun, so the stake goes back instead of being lost.
            DispatchBetEvent(true);
            DispatchGameFlowEvent(PvPGameFlowEvent.LoadGamePlayFaildCauseTimeOut);
        }
    }
}
