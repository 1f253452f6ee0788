using static Torvane.PvPGameFlowEvent;

namespace Torvane;

/// <summary>Hears of live matches on the screens between them: one that has been found while the player was there leads on from any of them.</summary>
public class PvPModeManager : PvPRoomBehaviour
{
    /// <summary>The screen belongs to the tournament of clans.</summary>
    public bool isPvpClanTour;

    static PvPGameConfig Config => PvPGameFlowHandler.Instance.Config;

    protected override void OnBegin() => CrossAdsManager.HideFloatAds();

    public override void OnGameFlowEvent(PvPGameFlowEvent eventType)
    {
        Log.Info($"OnGameFlowEvent: {eventType}");
        if (eventType == ReplayTimeOut)
            PvPGameFlowHandler.Instance.LeaveRoom(static () => WaitScene.LoadScene(ItemManager.pvpMode == PvPMode.PVPArena ? "ArenaHome" : "Home"));
        else if (eventType == LoadingWaitingRoom)
        {
            // He went back while his match was still being looked for.
            if (ItemManager.pvpMode == PvPMode.None && ItemManager.backWhileJoiningArena)
            {
                ItemManager.backWhileJoiningArena = false;
                return;
            }
            WaitScene.LoadScene(RoomFor(Config));
        }
        ItemManager.isJoiningArena = false;
    }

    string RoomFor(PvPGameConfig config) => config switch
    {
        _ when ItemManager.pvpMode == PvPMode.PVPArena => "RoomArena",
        { maxPlayer: 2 } => isPvpClanTour ? "RoomClanTour" : "RoomPVP2",
        _ when PvPGameFlowHandler.Instance.mode == PVPMode.PVPTeam => ItemManager.isPvP22Invite ? "RoomPvPTeamFriend" : "RoomPvPTeam",
        _ => "RoomPvP",
    };
}
