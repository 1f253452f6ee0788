using static Torvane.PvPGameFlowEvent;

namespace Torvane;

/// <summary>Two members of a clan fight for a stake. The room has the name of who was challenged; it shows nothing itself, the clan's lobby does.</summary>
public class ClanRoomManager : PvPRoomBehaviour
{
    const int Filter = 1_111_111, StartDelay = 5;
    const float ConnectSeconds = 3;

    static PvPGameFlowHandler Flow => PvPGameFlowHandler.Instance;

    /// <summary>The challenger opens the room.</summary>
    public void OnClickCreate(string nameRoom) => Ask(nameRoom, Flow.CreateRoomWithCode);

    /// <summary>The challenged one accepts.</summary>
    public void OnClickJoin(string nameRoom) => Ask(nameRoom, Flow.JoinRoomWithCode);

    /// <summary>The more matches in a day, the smaller the stake.</summary>
    public static PvPGameConfig ConfigFor(string nameRoom, int turnsToday)
    {
        var (bet, type) = turnsToday switch { <= 1 => (4, BetType.Crystal), 2 => (2, BetType.Crystal), _ => (10_000, BetType.Gold) };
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
                UpdateProfileBehaviour.OnDisconnect(0, 5);
                GiveUp("popup_disconnected");
                break;
            case StartLoadingGameScene:
                WaitScene.LoadScene("LoadingClanEndLessMulti");
                break;
            case WaitOptReplayTimeOut:
                GiveUp("msg_wait_one_player_timeout");
                break;
            case JoinRoomFailed:
                GiveUp("msg_join_room_failed");
                break;
        }
    }

    static void Ask(string nameRoom, Action<PvPGameConfig> request)
    {
        Flow.SetPhotoEventCallback(PVPMode.PVPSingle);
        Flow.Connect(_ =>
        {
            request(ConfigFor(nameRoom, GAMESTATE.turnPlayClanPvP));
            Flow.FireGameEvent(PvPSyncDataCode.LoadRoomCompleted);
        }, ConnectSeconds);
    }

    /// <summary>The member is back in the clan's lobby, where others can challenge him.</summary>
    static void GiveUp(string why)
    {
        Flow.LeaveRoom(null);
        DialogConfirm.Show(Text(why));
        ClanPvPChat.Instance.HideWaiting();
    }
}
