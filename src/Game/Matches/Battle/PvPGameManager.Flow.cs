/*
 * Carries the battle through its match, from the waiting room to the result and the way home.
 * OnGameFlowEvent receives the events and starts the match, ends it, calls it off or gives it up
 * when the link is lost. An ended match is booked first, then its results run, and after a duel
 * the players may go on to a replay or a chat. Many ways out first call CheckResetPVPMode, because
 * the mode and skills of a match are kept in static state that outlives the battle.
 */
using Torvane.TZScript;
using static Torvane.PvPGameFlowEvent;

namespace Torvane;

// What the match's course means for the battle. Stake, points and hearts have moved already when it hears of them.
public partial class PvPGameManager
{
    const float BeforeReplay = 5, BeforeChat = 4;

    /// <summary>
    /// Each is set before its event is handled, so that a repeated event does nothing. Disconnected
    /// and MatchEndedWhileInBackground share the first: whichever comes first is handled, the other
    /// is passed over.
    /// </summary>
    public bool isAmDisconntected, isWinCalled, isLoseCalled;

    /// <summary>
    /// Read anew at each use, so it is false once CheckResetPVPMode has cleared the mode.
    /// </summary>
    static bool IsArena => ItemManager.pvpMode == PvPMode.PVPArena;

    bool IsDuel => maxPlayer == 2;

    /// <summary>What only matches put on goes off again.</summary>
    public static void CheckResetPVPMode()
    {
        // The flag is cleared along with what it stands for, so a second call, as when a timeout
        // follows another way out, skips this part.
        if (ItemManager.isPvpFullSkill)
        {
            ItemManager.isPvpFullSkill = false;
            ItemManager.EnableSkinSuperLeague();
        }
        ItemManager.CheckResetPVPRandomShip();
        if (IsArena)
            ItemManager.pvpMode = PvPMode.None;
    }

    public override void OnGameFlowEvent(PvPGameFlowEvent eventType)
    {
        Log.Info("OnGameFlowEvent: " + eventType);
        switch (eventType)
        {
            case Disconnected when !isAmDisconntected:
                UIPvpMatchSummary.AddEvent(PvpSumEventType.Disconnect);
                LoseLink();
                break;
            case OptDisconnected:
                UIPvpMatchSummary.AddEvent(PvpSumEventType.Opp_Disconnect);
                break;
            case MatchEndedWhileInBackground when !isAmDisconntected:
                LoseLink();
                break;
            case LoadGamePlayFaildCauseTimeOut:
                CheckResetPVPMode();
                Tell("msg_load_game_timeout", LeaveRoomAndGoPvPHome);
                break;
            case StartGame:
                StartMatch();
                break;
            case WaitOptLoadingTimeOut:
                CallOff();
                break;
            // With no next step the dialog only closes, and the player stays where he is.
            case ReplayTimeOut:
                CheckResetPVPMode();
                Tell("txt_replay_timeout", null);
                break;
            case StartGameFailed:
                Tell("msg_start_game_failed", LeaveRoomAndGoPvPHome);
                break;
            case LoadingWaitingRoom:
                // Two players come first, whether or not the mode has teams; the invitation
                // matters only with teams. Four players in teams by invitation thus wait in
                // "RoomPvPTeamFriend".
                WaitScene.LoadScene(maxPlayer == 2 ? "RoomPVP2" : !Mode.HasTeams ? "RoomPvP" : ItemManager.isPvP22Invite ? "RoomPvPTeamFriend" : "RoomPvPTeam");
                break;
            case WinGame when !isWinCalled:
                isWinCalled = true;
                EndMatch(hasWon: true);
                break;
            case LoseGame when !isLoseCalled:
                isLoseCalled = true;
                EndMatch(hasWon: false);
                break;
        }
    }

    public override void OnReplayDelayCountdownTick(int remainSeconds)
    {
        // There is no result in the arena or before the dialog exists, and then the ticks are
        // dropped.
        if (Result is not { } dialog)
            return;
        dialog.ShowReplayTime(remainSeconds);
        if (remainSeconds == 0)
            dialog.ReplayTimeOut();
    }

    public override void OnReplayRequest(int count) => Result?.ShowRejoindCount(count);

    public override void OnLastOptHasLeaveRoom() => Result?.ReplayTimeOut(Text(IsDuel ? "pvp_one_player_left_room" : "pvp_all_player_left_room"));

    static MultiDialogWinLose Result => IsArena ? null : MultiDialogWinLose.Instance.OrNull();

    protected void StartMatch()
    {
        gameStartTime = Clock;
        UIPvpMatchSummary.AddEvent(PvpSumEventType.Game_Start);
        // A booster is used up only here, when the match starts, and only if it is active and of
        // the kind listed. CallOff leaves these flags alone. The Save at the end of this method
        // keeps the change.
        if (Mode.HasBoosters)
            foreach (var (isTaken, booster) in new[]
            {
                (ItemManager.activeInvi && ItemManager.typeActiveInvi == PvPBooster.Shield.Kind, PvPBooster.Shield),
                (ItemManager.activeBoom && ItemManager.typeActiveBomb == PvPBooster.Bomb.Kind, PvPBooster.Bomb),
                (ItemManager.activeSupport && ItemManager.typeActiveSupport == PvPBooster.Support.Kind, PvPBooster.Support),
            })
                if (isTaken)
                    WKEncryptedData.SetBool(booster.Flag, false);
        if (!ItemManager.isPvpFullSkill)
        {
            // Ranges start at 1 and the list at 0: range 3 gives index 2, and 0 or 1 both give 0.
            // An index past the end of the list gives the default value instead of an exception.
            var league = Math.Max(RoomManager.CalcCPRange() - 1, 0);
            mPVPStartHPController = new(Flow.PVPController.mCachedPlayerDatas, league, PvpConfig.instance.stHpMul.ElementAtOrDefault(league));
        }
        isGameStarted = true;
        if (LevelManager.instanceExists)
            LevelManager.Instance.StartEndless();
        vsAnimation?.SetActive(true);
        if (PvpMultiverseManager.instanceExists && PvpMultiverseManager.Instance is { isOnTime: true, indexSelected: >= 0 } rules)
            CallOut(PanelVoteMultiverse.NameOf(rules.PvpMultiverseModeType), Ink.Gold);
        WKEncryptedData.Save(false, true);
    }

    /// <summary>Somebody's battle was not there in time: this match never was.</summary>
    void CallOff()
    {
        if (RoomManager.winPointEnd >= 1)
            ItemManager.SetTotalMatchPVP(-1);
        // Whoever looks for another match keeps the mode he has chosen; it is reset only if he
        // declines. Without that choice it is reset at once, and the dialog has leaving as its one
        // way on.
        if (UIGameplay.CanFindAnother(Config))
        {
            DialogConfirm.Show(MatchStake.NobodyCame("msg_wait_one_player_timeout_find"), Flow.QuickPlayOther, () =>
            {
                CheckResetPVPMode();
                LeaveRoomAndGoPvPHome();
            });
            return;
        }
        CheckResetPVPMode();
        DialogConfirm.Show(MatchStake.NobodyCame("msg_wait_one_player_timeout"), null, () =>
        {
            // Booked before the room is left: in a clan duel the absence of the other counts as a
            // win.
            if (Config.pvpType == PVPType.PvP1vs1Clan)
                ClanRoomManager.WinByAbsence();
            LeaveRoomAndGoPvPHome();
        });
    }

    /// <summary>A match that runs is lost by it; the controller has seen to that.</summary>
    void LoseLink()
    {
        isAmDisconntected = true;
        if (player != null)
            player.SetActive(false);
        CheckResetPVPMode();
        waitFinishMsg?.SetActive(false);
        // A clan duel leads to "Home", everything else, also a missing Config, to the home of its
        // mode.
        Tell("popup_disconnected",
            Config?.pvpType == PVPType.PvP1vs1Clan ? static () => Flow.LeaveRoom(static () => WaitScene.LoadScene("Home")) : LeaveRoomAndGoPvPHome);
        PhotonRegionSelector.ReportLoss(4);
        WKEncryptedData.Save();
    }

    void EndMatch(bool hasWon)
    {
        // Takes back the question from AskToLeave, found by the same text, which may still be open
        // when the match ends.
        DialogConfirm.TakeBack(Text("msg_leave_match"));
        // Extra points go only to winners in teams, in a room without password. Just the extra is
        // added to the stake, as the points themselves have moved already: 30 points at 20 percent
        // give 30 * 20 / 100 = 6, and winPointEnd becomes 36.
        if (hasWon && Mode.HasTeams && string.IsNullOrEmpty(Config.password))
        {
            mvpPoint = RoomManager.winPointEnd * MvpPercent([.. playerInGames.Select(static panel => panel.waveValue)]) / 100;
            RoomManager.winPointEnd += mvpPoint;
            MatchStake.AddPoints(mvpPoint);
        }
        Book(hasWon);
        state = (hasWon, IsDuel) switch
        {
            (true, true) => State.WinMulti,
            (false, true) => State.LoseMulti,
            (true, false) => State.Win4Pvp,
            _ => State.Lose4PvP,
        };
        waitFinishMsg?.SetActive(false);
        countDown.Text = "";
        RunResults(); // not in the next frame, which the program may not live to see
        if (IsDuel)
            CheckAutoNextAction();
    }

    /// <summary>What stays of the match, also of one that was left.</summary>
    void Book(bool hasWon)
    {
        // Reached from EndMatch and, for one who leaves a running match, from AskToLeave, where it
        // counts as a loss.
        UIPvpMatchSummary.AddEvent(hasWon ? PvpSumEventType.Win : PvpSumEventType.Lose);
        UIPvpMatchSummary.UpdateLocalPlayer();
        ItemManager.ClearBoosterSelect();
        PvPLevelGenerator.IncreaseMatchCount();
        // Difficulty follows matches without teams only. A loss counts whatever the points, a win
        // only from 1 point on: a win with 0 changes nothing.
        if (!Mode.HasTeams && !hasWon)
            PVPDifficultController.Instance.Lose(IsDuel);
        else if (!Mode.HasTeams && RoomManager.winPointEnd >= 1)
            PVPDifficultController.Instance.Win(IsDuel);
        ItemManager.CountMatch(maxPlayer, Mode.HasTeams, hasWon);
        SendUserPvPHistory(hasWon);
    }

    /// <summary>What both have agreed upon while they still flew.</summary>
    void CheckAutoNextAction()
    {
        if (InGameChatManager.Instance is not { } chat)
            return;
        chat.HideControlButton();
        // Emptied first, so that an earlier partner's id does not remain when no chat follows.
        WKEncryptedData.SetString("OptId", "");
        if (!UIGameplay.CanPlayAgain(Config))
            chat.isRegisterReplay = false; // the result's own button tells what is missing
        // A replay goes before a chat if both are agreed. Whether he may play is asked only after
        // the delay, and a refusal leads home.
        if (chat.IsReplayAfterMatch())
            After(BeforeReplay, () => ZelClientLib.RequestMananger.ValidateBeforePlay(isAllowed =>
            {
                if (isAllowed)
                    Flow.Replay();
                else
                    LeaveRoomAndGoPvPHome();
            }));
        else if (chat.IsGoChatAfterMatch())
            After(BeforeChat, () => Flow.LeaveRoom(() =>
            {
                // Both are set before the scene loads, so that it can find them from its start.
                ItemManager.fromChat = true;
                WKEncryptedData.SetString("OptId", chat.optChatSenderId);
                WaitScene.LoadScene("EndLessChose");
            }));
    }

    /// <summary>The one way out while the match runs.</summary>
    public virtual void AskToLeave()
    {
        if (!Flow.PVPController.isMatchEnded)
            DialogConfirm.Show(Text("msg_leave_match"), () =>
            {
                // Asked again on the answer, since the match may have started or ended while the
                // dialog was open. Only a running match is booked as lost; before the start he
                // simply leaves.
                if (Flow.PVPController is { isGameStarted: true, isMatchEnded: false })
                    Book(hasWon: false);
                LeaveRoomAndGoPvPHome();
            }, static () => { });
    }

    static void LeaveRoomAndGoPvPHome()
    {
        Log.Info("LeaveRoomAndGoPvPHome");
        // Taken before the room is left, so that the later callback does not depend on what Config
        // holds by then.
        var home = Config;
        Flow.LeaveRoom(() =>
        {
            if (home != null)
                UIGameplay.LoadPvPHome(home);
            else
                WaitScene.LoadScene(IsArena ? "ArenaHome" : "EndLessChose");
        });
    }

    /// <summary>
    /// There is no second choice here, and a null next becomes an empty action.
    /// </summary>
    static void Tell(string text, Action next) => DialogConfirm.Show(Text(text), null, next ?? (static () => { }));
}
