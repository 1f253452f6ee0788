/*
 * Runs the waiting room from the request for a match to the loading of its battle. OnBegin
 * prepares the screen and calls Enter; from then on the overrides react to player data, countdown
 * ticks and flow events. Player data fills the seats and stakes, ticks open or close the way back,
 * and StartLoadingGameScene leads to LoadBattle. Failures go through GiveUp, the player's own wish
 * through Leave, and both end in LoadHome. The number of seat cards and Config.pvpType decide much
 * of what differs between modes.
 */
using static Torvane.PvPGameFlowEvent;

namespace Torvane;

/// <summary>The screen between the request for a match and its battle: who has come, what it is about, and the count.</summary>
public partial class RoomManager : PvPRoomBehaviour
{
    const int WAIT_JOIN_WITH_CODE_MINUTES = 5, MasterRange = 6;

    public static RoomManager Instance;

    /// <summary>The way back is open.</summary>
    public static bool isCanLeaveRoom = true;

    /// <summary>
    /// Their number sets the size of the match: it tells when the room is full, how many lives a
    /// player gets and which scene loads.
    /// </summary>
    public PvPPlayerProfile[] playerProfiles = [];
    public bool isPvPTeam, isClanTour;

    public Label waitingStatus, roomCode, countDownText, countDownStartGameText, txtLeague, txtMyTeam, txtOpTeam;
    public SceneObject waiting, roomCodeUIGroup, countDownStartGameEffect, championRoomIcon, ojVs, leaveButton, boostersButton;
    public PowerMark imgLeague;
    public RandomShip randomShip;
    public AnimBetController stakes;
    public TZScript.PanelVoteMultiverse panelVoteMultiverse;

    /// <summary>The opponents, once the room is full.</summary>
    public string[] optIds = [], optNames = [];
    public int[] optAvaOffs = [];

    /// <summary>
    /// Set by LoadBattle. From then on changes in the player list no longer touch the seats, and a
    /// new record names ship 1 unless the ship comes by chance.
    /// </summary>
    bool isStartLoadingGame;

    int maxPlayer => playerProfiles.Length;

    static PvPGameFlowHandler Flow => PvPGameFlowHandler.Instance;

    /// <summary>
    /// The "or" belongs to the type pattern, so the invitation is required for both team types;
    /// without a Config the result is false.
    /// </summary>
    static bool IsInvitedTeams => ItemManager.isPvP22Invite && Config?.pvpType is PVPType.PvP2vs2 or PVPType.PvP2vs2Super;

    /// <summary>Tells the player when there is no connection.</summary>
    public static bool CheckConnection()
    {
        if (!Web.Reachable)
            ToastManager.Show(Text("msg_check_internet"));
        return Web.Reachable;
    }

    public override PvPPlayerData InitLocalPlayerData() => CreatePlayerData(maxPlayer, false, isStartLoadingGame);

    public override string CreateLevelData()
    {
        // A team goes by its average power. A ship by chance decides by its index, so 5 gives
        // range 3, and otherwise the player's own power counts.
        var range = isPvPTeam
            ? CalcCPRange(Flow.PVPController.AverageCP)
            : ItemManager.IsPVPRandomShip() ? RandomShipToCPRange(ItemManager.pvpRandomShip)
            : CalcCPRange();
        // The generator holds the level, so it has to be created before it is written out as text.
        PvPLevelGenerator.Instance.CreateLevelData(range);
        return PvPLevelGenerator.Instance.ToJsonString();
    }

    public override void OnReceivedSyncLevelDataEvent(string jsonLevelData)
    {
        // The level that was received is read in first, then adjusted to this player's range.
        PvPLevelGenerator.Instance.ParseLevelData(jsonLevelData);
        PvPLevelGenerator.Instance.ModifyData(CalcCPRange());
    }

    /// <summary>
    /// Only a negative amount shows the stakes; zero or more hides them.
    /// </summary>
    public override void OnSubOrAddBetEvent(int betAmount, BetType betType) => stakes.Host.SetActive(betAmount < 0);

    public override void OnSomePlayerDataChangeEvent(IReadOnlyList<PvPPlayerData> listPlayerDatas, DataIn dataPlace)
    {
        // Lists are ignored once a battle exists or is loading, and while the second record has an
        // empty id. A second record that is null still passes and leaves its seat empty.
        if (!GameManager.hasInstance && !isStartLoadingGame && !(listPlayerDatas.Count > 1 && listPlayerDatas[1] is { id: "" }))
            UpdatePlayerListUI(listPlayerDatas);
    }

    public override void OnDelayCountdownTick(int remainSeconds)
    {
        PvPLevelGenerator.Instance.ModifyData(CalcCPRange());
        // -1 means that no count is running, which clears the number and opens the way back. 0
        // still belongs to the count and plays the closing sound.
        var isCounting = remainSeconds != -1;
        countDownStartGameEffect.SetActive(isCounting);
        countDownStartGameText.Text = isCounting ? $"{remainSeconds}" : "";
        if (isCounting)
        {
            countDownStartGameText.Transform.PunchScale(0.3f, 0.3f, 4).Unscaled();
            SoundManager.instance.PlaySoundFx(remainSeconds == 0 ? "Countdown Go" : "Countdown");
            HideLeaveButton();
        }
        else
            ShowLeaveButton();
        // The rolling ship that ShowRandomShip started comes to rest on the drawn one at three
        // seconds.
        if (ItemManager.IsPVPRandomShip() && remainSeconds == 3 && randomShip != null)
            randomShip.StopRandomShip(ItemManager.pvpRandomShip);
    }

    public override void OnLastReplayPlayerQuit(int countDownSeconds) => waitingStatus.Text = Text("txt_opt_quit") + countDownSeconds;

    public override void OnPublishRoomToFindOtherPlayer() => waitingStatus.Text = Text("txt_replay_find_other");

    public override void ShowRandomShip()
    {
        if (!ItemManager.IsPVPRandomShip() || randomShip == null)
            return;
        randomShip.Host.SetActive(true);
        randomShip.RandomShipAnimate();
    }

    public override void ShowVoteMode()
    {
        // The panel only sends the vote to the others; nothing is decided here.
        if (TZScript.PvpMultiverseManager.Instance.isOnTime && panelVoteMultiverse != null)
            panelVoteMultiverse.Setup(static vote => PvPPlayerEventHandler.Instance.SendSyncData(PvPSyncDataCode.PlayerVote, vote));
    }

    public override void OnGameFlowEvent(PvPGameFlowEvent eventType)
    {
        switch (eventType)
        {
            case Disconnected:
                PhotonRegionSelector.ReportLoss(3);
                GiveUp("popup_disconnected");
                break;
            case StartLoadingGameScene:
                LoadBattle();
                break;
            case LoadGamePlayFaildCauseTimeOut:
                GiveUp("msg_load_game_timeout");
                break;
            case WaitOptReplayTimeOut:
                GiveUp("msg_wait_one_player_timeout");
                break;
            case AllPlayerJoinedRoomDone:
                // This also disarms CloseRoom, which leaves only while the waiting sign is up.
                waiting.SetActive(false);
                break;
            case JoinRoomFailed:
                GiveUp("msg_join_room_failed");
                break;
        }
    }

    /// <summary>The player goes back to where he asked for the match.</summary>
    public void Leave()
    {
        ItemManager.isReplayPvP = false;
        PvPGameManager.CheckResetPVPMode();
        // LoadHome is handed over to LeaveRoom here, whereas GiveUp keeps it back for its dialog.
        Flow.LeaveRoom(LoadHome);
    }

    public void ShowLeaveButton() => SetCanLeave(true);

    public void HideLeaveButton() => SetCanLeave(false);

    protected override void OnWake() => Instance = this;

    protected override void OnBegin()
    {
        ItemManager.backWhileJoiningArena = false;
        ItemManager.isHome = false;
        CrossAdsManager.HideFloatAds();
        SoundManager.instance.PlayMusic("Event Intro", false);
        foreach (var seat in playerProfiles)
            seat.ClearData();
        championRoomIcon.SetActive(Config?.pvpType == PVPType.PvP1vs1Champion);
        // LeagueName has six entries counted from 0: range 6 reads entry 5, and a range of 0 would
        // be raised to 1 and read entry 0.
        var league = Math.Clamp(CalcCPRange(), 1, MasterRange);
        txtLeague.Text = isClanTour ? Text("txt_power_tour") : LeagueName[league - 1];
        imgLeague.Show(league);
        // The flag is static and may still be false from an earlier room, so it is set anew.
        ShowLeaveButton();
        ShowWait();
        // Seats, league and waiting text are in place before the room is entered.
        Enter();
    }

    static void LoadHome()
    {
        // Without a Config the mode alone decides where the player lands.
        if (Config is { } config)
            UIGameplay.LoadPvPHome(config);
        else
            WaitScene.LoadScene(ItemManager.pvpMode == PvPMode.PVPArena ? "ArenaHome" : "EndLessChose");
    }

    /// <summary>Everything is back with the player before he reads why.</summary>
    static void GiveUp(string why)
    {
        PvPGameManager.CheckResetPVPMode();
        // No scene is given, because the player goes home only from the dialog that follows.
        Flow.LeaveRoom(null);
        DialogConfirm.Show(Text(why), null, LoadHome);
    }

    void ShowWait()
    {
        var controller = Flow.PVPController;
        // True only if Config has a password, so Config.IsArranged below needs no null check. An
        // arranged room hides its code, yet its clock runs all the same.
        var isPrivate = !string.IsNullOrEmpty(Config?.password) && !controller.isReplayWaiting;
        roomCodeUIGroup.SetActive(isPrivate && !Config.IsArranged);
        roomCode.Text = Config?.password ?? "";
        // The first three characters of the time are cut off, so a text like 00:04:59 would show
        // as 04:59.
        if (isPrivate)
            CountDownClock.CreateClockInstance(false).StartCountdown(0, WAIT_JOIN_WITH_CODE_MINUTES, 0, left => countDownText.Text = left[3..], CloseRoom);
        // The order matters: a name needs exactly two cached records with the second present, and
        // the next case catches every other replay wait.
        waitingStatus.Text = controller switch
        {
            { isReplayWaiting: true, mCachedPlayerDatas: [_, { } other] } => Text("txt_waiting_x_name", $"<color=#ffffff>{other.name}</color>"),
            { isReplayWaiting: true } => Text("txt_waiting_replay_player"),
            _ => Text(Config switch
            {
                { IsArranged: true } => "txt_waiting_replay_player",
                { pvpType: PVPType.PvPCoUp } => "pvp_wait_mate",
                _ => "pvp_wait_opponent",
            }),
        };
    }

    /// <summary>Nobody has come to a room with a code.</summary>
    void CloseRoom()
    {
        // The clock is not stopped when the room fills, so it may run out later and must then do
        // nothing.
        if (waiting.ActiveSelf)
            Leave();
    }

    void LoadBattle()
    {
        isStartLoadingGame = true;
        // The ids come from the last time the room was full; they are entered in the calculator
        // before the scene changes.
        foreach (var opponent in optIds)
            Calculator.AddOpponents(opponent);
        // The two special types are tested before the general case for two seats; with more seats
        // only isPvPTeam counts.
        WaitScene.LoadScene((maxPlayer, Config.pvpType) switch
        {
            (2, PVPType.PVP1vs1ClanTour) => "LoadingMultiClanTour",
            (2, PVPType.PvPCoUp) => "CoUpGamePlay",
            (2, _) => "LoadingEndLessMulti",
            _ => isPvPTeam ? "Loading4PlayerTeamGame" : "Loading4PlayerGame",
        });
    }

    void SetCanLeave(bool can)
    {
        // The flag and the button change together. Boosters can be opened only while the way back
        // is, and only in modes that allow them.
        isCanLeaveRoom = can;
        leaveButton.SetActive(can);
        boostersButton.SetActive(can && MatchMode.AllowsBoosters);
    }
}
