/*
 * Decides where a back press leads once nothing lies over the popups. GoBack hands battles to
 * GoBackInBattle and the big event to its manager; on other screens it tries a panel, then the top
 * popup, and calls Leave when neither uses up the press. Leave picks a scene or a manager's own
 * way out by type. Where the player came from is kept outside, in WayBack and in static fields of
 * ItemManager.
 */
namespace Torvane;

/// <summary>Where back leads from each screen.</summary>
public partial class EventBackButton
{
    /// <summary>
    /// The numbers run from 0 to 26 without a gap. Leave does nothing for a type above RaduvizoZ,
    /// so a new highest number needs that bound moved with it.
    /// </summary>
    public const int
        Nowhere = -1, Home = 0, LevelSelect = 1, Hangar = 2, Battle = 3, Screen = 4, PvPRoom = 5, PvPLobby = 6, Tournament = 7, PvPMode = 8,
        TournamentLeague = 9, BigEvent = 10, EventBattle = 11, WorldBossHome = 12, WorldBossBattle = 13, PvPResult = 14, PausingBattle = 15,
        ClanHome = 16, ArenaEntry = 17, Arena = 18, ClanBattle = 19, ClanPvPLobby = 20, ClanChat = 21, SurvivalRoom = 22, SecondaryScreen = 23,
        SurvivalSquad = 24, ClanScreen = 25, RaduvizoZ = 26;

    /// <summary>It is one of those between which the player goes to and fro, not a battle or a room.</summary>
    public bool IsOfScreen =>
        type is Home or LevelSelect or Hangar or Screen or PvPLobby or Tournament or TournamentLeague or BigEvent
            or WorldBossHome or ArenaEntry or SecondaryScreen or RaduvizoZ;

    void GoBack()
    {
        if (type is Battle or PausingBattle or EventBattle or WorldBossBattle)
            GoBackInBattle();
        else if (type == BigEvent)
            Manager.Back();
        else if (!ClosePanel())
        {
            // Read before hiding, since afterwards another popup may be on top. A popup that is a
            // screen of its own and did close takes the player on to Leave in the same press; one
            // that is still showed keeps him here.
            var top = Popups.Top;
            if (!Popups.SequenceHidePopup() || top is { isOfScreen: true, IsShowed: false })
                Leave();
        }
    }

    /// <summary>Closes what a screen has over its popups. True also where the player must stay as he is.</summary>
    bool ClosePanel() => type switch
    {
        ClanBattle => GameManager.state == GameManager.State.Playing,
        LevelSelect or Screen => TalentManager.instance.OrNull()?.GoBack() == true,
        _ => false,
    };

    void Leave()
    {
        switch (type)
        {
            case Nowhere or > RaduvizoZ:
                break;
            case Home:
                if (!CardPage.GoBack() && !isHasty) // who presses on and on wants to come here, and no further
                    AskToQuit();
                break;
            case Hangar:
                LeaveHangar();
                break;
            case PvPRoom:
                if (RoomManager.isCanLeaveRoom)
                    RoomManager.Instance.Leave();
                break;
            // The guarded case must stand before the plain one. Only an arena config is caught
            // here; another one, or none, goes on to LoadPvPHome.
            case PvPMode when PvPGameFlowHandler.Instance.Config is { pvpType: PVPType.PVPArena }:
                WaitScene.LoadScene("EndLessChose");
                break;
            case PvPMode or PvPResult:
                LoadPvPHome();
                break;
            case Tournament or TournamentLeague:
                WaitScene.LoadScene(WayBack.Origin("ChoseLevel"));
                break;
            case ClanHome:
                ClanHomeManager.Instance.BackAction();
                break;
            case ArenaEntry:
                ItemManager.pvpMode = default;
                // Or-ed in, so a flag that is already set survives a press made while nobody is
                // joining.
                ItemManager.backWhileJoiningArena |= ItemManager.isJoiningArena;
                WaitScene.LoadScene("EndLessChose");
                break;
            case Arena:
                WaitScene.LoadScene("ArenaHome");
                break;
            case ClanPvPLobby:
                ClanPvPChat.Instance.ActionBack();
                break;
            case ClanBattle or ClanChat or ClanScreen:
                WaitScene.LoadScene("ClanHome");
                break;
            case SurvivalRoom:
                SurvivalRoomManager.instance.OnClickLeaveRoom();
                break;
            case SurvivalSquad:
                LoobySurvivalSquad.instance.ButonLeave();
                break;
            // The pattern takes the last action in the list. With an empty list it doesn't match,
            // and the case below leaves the scene.
            case RaduvizoZ when RaduvizoZManager.CloseActions is [.., var close]:
                close(); // the panel takes its action off by itself
                break;
            case PvPLobby or SecondaryScreen or RaduvizoZ or WorldBossHome:
                WaitScene.LoadScene(WayBack.Origin());
                break;
            default:
                if (ItemManager.sceneAfterBack is { Length: > 0 } scene)
                {
                    // Emptied before the scene loads, so this target serves one press and the next
                    // falls back to the usual way.
                    ItemManager.sceneAfterBack = "";
                    WaitScene.LoadScene(scene);
                }
                else
                    LoadHomeOrLevels();
                break;
        }
    }

    static void LoadHomeOrLevels() => WaitScene.LoadScene(ItemManager.isBackSelectLV ? "ChoseLevel" : WayBack.Origin());

    static void LoadPvPHome()
    {
        if (PvPGameFlowHandler.Instance.Config is { } config)
            UIGameplay.LoadPvPHome(config);
        else
            WaitScene.LoadScene("EndLessChose");
    }
}
