using static Torvane.PvPGameFlowEvent;

namespace Torvane;

/// <summary>Two members of a clan fight for a stake. The room has the name of who was challenged; it shows nothing itself, the clan's lobby does.</summary>
public class ClanRoomManager : PvPRoomBehaviour
{
    const int Filter = 1_111_111, StartDelay = 5;
    const float ConnectSeconds = 3;

    /// <summary>The room that is asked for, until the player goes.</summary>
    string wanted;

    /// <summary>Who heard of the matches before this one did, and does so again afterwards.</summary>
    IRoomCallback before;

    static PvPGameFlowHandler Flow => PvPGameFlowHandler.Instance;

    /// <summary>The challenger opens the room.</summary>
    public void OnClickCreate(string nameRoom) => Ask(nameRoom, Flow.CreateRoomWithCode);

    /// <summary>The challenged one accepts.</summary>
    public void OnClickJoin(string nameRoom) => Ask(nameRoom, config =>
    {
        Flow.JoinRoomWithCode(config);
        ClanPvPChat.Instance.SenMessageAccept();
    });

    /// <summary>Also before there was a room.</summary>
    public void Leave()
    {
        wanted = null;
        PvPGameManager.CheckResetPVPMode();
        Sortie.Renew(); // he wears his own again
        Flow.LeaveRoom(null);
    }

    /// <summary>The more matches in a day, the smaller the stake. Who has won much plays for nothing.</summary>
    public static PvPGameConfig ConfigFor(string nameRoom, int turnsToday)
    {
        var (bet, type) = turnsToday switch { <= 1 => (4, BetType.Crystal), 2 => (2, BetType.Crystal), _ => (10_000, BetType.Gold) };
        if (PVPFeeManager.IsFree(PVPType.PvP1vs1Clan))
            bet = 0;
        var config = PvPGameConfig.CreateGameConfig(2, bet, type, nameRoom, PVPType.PvP1vs1Clan, StartDelay);
        config.roomFilters = [Filter];
        return config;
    }

    public override PvPPlayerData InitLocalPlayerData()
    {
        var data = RoomManager.CreatePlayerData(2, false, false);
        (data.arenaWin, data.arenaRemainHeart) = (-1, -1);
        return data;
    }

    public override string CreateLevelData()
    {
        PvPLevelGenerator.Instance.CreateLevelData(RoomManager.CalcCPRange());
        return PvPLevelGenerator.Instance.ToJsonString();
    }

    public override void OnReceivedSyncLevelDataEvent(string jsonLevelData) => PvPLevelGenerator.Instance.ParseLevelData(jsonLevelData);

    public override void OnGameFlowEvent(PvPGameFlowEvent eventType)
    {
        switch (eventType)
        {
            case Disconnected:
                PhotonRegionSelector.ReportLoss(5);
                GiveUp("popup_disconnected");
                break;
            case StartLoadingGameScene:
                ClanPvPChat.Instance.Begin();
                break;
            case WaitOptReplayTimeOut:
                GiveUp("msg_wait_one_player_timeout");
                break;
            case JoinRoomFailed:
                GiveUp("msg_join_room_failed");
                break;
        }
    }

    /// <summary>Who stays away has lost.</summary>
    public static void WinByAbsence() => Store(hasWon: true);

    protected override void OnEnabled()
    {
        before = PvPGameFlowHandler.RoomCallback;
        base.OnEnabled();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (PvPGameFlowHandler.RoomCallback == null && before as Component != null)
            PvPGameFlowHandler.SetRoomCallback(before);
    }

    void Ask(string nameRoom, Action<PvPGameConfig> request)
    {
        wanted = nameRoom;
        Flow.SetPhotoEventCallback(PVPMode.PVPSingle);
        Flow.Connect(_ =>
        {
            if (this == null || wanted != nameRoom)
                return;
            var config = ConfigFor(nameRoom, GAMESTATE.turnPlayClanPvP);
            MatchSearch.Prepare(config);
            (RoomManager.winPointEnd, RoomManager.losePointEnd) = (0, 0); // members of one clan play for the stake alone
            request(config);
            Enter();
        }, ConnectSeconds);
    }

    /// <summary>The member is back in the clan's lobby, where others can challenge him.</summary>
    void GiveUp(string why)
    {
        Leave();
        DialogConfirm.Show(Text(why));
        ClanPvPChat.Instance.HideWaiting();
    }

    [Books]
    static void BookDuel(MatchLedger.Row row, MatchEnd end)
    {
        if (row.type != PVPType.PvP1vs1Clan || end == MatchEnd.Void)
            return;
        GAMESTATE.turnPlayClanPvP++;
        Store(end == MatchEnd.Won);
    }

    static void Store(bool hasWon)
    {
        GAMESTATE.dataEndClanPvP.win = hasWon;
        Clan.StoreClanPvPHistory.Request(GAMESTATE.dataEndClanPvP);
    }

    [Each(Turn.Day, 81)]
    static void BeginDay() => GAMESTATE.turnPlayClanPvP = 0;
}
