using System.Globalization;
using Torvane.TZScript;

namespace Torvane;

/// <summary>
/// The battle of a match: the same waves for all its players, each on a field of his own. The match's controller knows how it stands and when it is over; here
/// is shown what it tells.
/// </summary>
public partial class PvPGameManager : GameManager
{
    const int SoonestEnd = 30, SoonestEndOfTeams = 15;

    /// <summary>The player's own record. It lives on from the waiting room to the rematch.</summary>
    public static PvPPlayerData localPlayerData;

    public static PvPGameManager pvpInstance;

    /// <summary>The room's name; a rematch in it has a number behind that.</summary>
    public static string matchId = "";

    public static PVPDifficultyHandler pvpDifficultyHandler;
    public static PVPStartHPController mPVPStartHPController;

    public SceneObject vsAnimation, waitFinishMsg, display;
    public Label waveTeamA, waveTeamB, countDown, txtLead, txtWait;
    public AttackNotice notice;

    /// <summary>By the place that the controller gives: 0 is the player, and in team matches 1 his mate.</summary>
    public PVPPlayerInGame[] playerInGames = [];

    public double gameStartTime;          // by the clock of all
    public bool isGameStarted, isCountdownTick, isCountdownEndingTick;
    public int maxPlayer, _remainingTime, teammateUsedRevive, avgLeagueIndex;

    protected static PvPGameFlowHandler Flow => PvPGameFlowHandler.Instance;

    protected static PvPGameConfig Config => Flow.Config;

    static double Clock => PvPPhotonEventHandler.NetworkTime;

    /// <summary>Milliseconds since the match began.</summary>
    public float gameTime => isGameStarted ? (float)((Clock - gameStartTime) * 1000) : 0;

    public PVPPlayerInGame teammate => playerInGames.FirstOrDefault(static panel => panel.playerData is { localPosIndex: 1 });

    /// <summary>His blessing is charged, and can bring the player back once.</summary>
    public bool teammateCanRevive => teammate?.playerData is { bSupport: 0 } && teammateUsedRevive == 0;

    protected override void OnWake()
    {
        pvpInstance = this;
        if (ItemManager.pvpMode != PvPMode.PVPArena)
            ItemManager.pvpMode = ((MatchMode)Mode).Type;
        matchId = NextMatchId(matchId, PvPPhotonEventHandler.Instance.Link.Room);
        Log.Info("PvP Match Id: " + matchId);
        pvpDifficultyHandler = new(PvPLevelGenerator.GetMatchCount());
        mPVPStartHPController = null;
        base.OnWake();
    }

    internal static string NextMatchId(string last, string room)
    {
        if (string.IsNullOrEmpty(room))
            return "undefined";
        if (last != room && !last.StartsWith(room + "_", StringComparison.Ordinal))
            return room;
        return $"{room}_{(last == room ? 0 : int.Parse(last[(room.Length + 1)..], CultureInfo.InvariantCulture)) + 1}";
    }

    /// <summary>In place of what other battles begin with: the match itself starts when all have loaded.</summary>
    protected override void OnBegin()
    {
        UIPvpMatchSummary.Init();
        localPlayerData ??= InitLocalPlayerData();
        foreach (var panel in playerInGames)
            panel.InitPlayerUI();
        maxPlayer = playerInGames.Length;
        player = Player.Instance != null ? Player.Instance.Host : null;
        avgLeagueIndex = RoomManager.CalcCPRange(Flow.PVPController.AverageCP) - 1;
        ItemManager.backWhileJoiningArena = false;
        WKEncryptedData.SetInt(GAMESTATE.FIRST_PLAY_PVP, 1);
        ResetShipDrops();
        localPlayerData.TakeShip(ItemManager.IsPVPRandomShip() ? ItemManager.pvpRandomShip + 1 : 1);
        Flow.FireGameEvent(PvPSyncDataCode.GameDataChange, localPlayerData);
        ApplyItemStatMods();
        InitSpawn();
        goldMake = goldBossMake = countSave = 0;
        checkGameOver = false;
        timeGameOver = 0;
        state = State.StartGame;
        CheckAvaiableMini();
        if (ItemManager.isPvpFullSkill)
            ItemManager.countAvaiableMini = SyncDataUtil.MAX_DRONE;
        if (RoomManager.winPointEnd >= 1)
            ItemManager.SetTotalMatchPVP(1);
        if (Config?.pvpType switch { PVPType.PvP1vs1Super => 1, PVPType.PvP2vs2Super => 2, PVPType.PvP1vs3Super => 3, _ => 0 } is > 0 and var league)
            ItemManager.SetRemainSuperLeague(league, 1);
        WKInit();
        UpdatePlayingGameProfile();
        WKDebugHotkey.instance?.OnClickToggleAI(true);
    }

    protected override void OnPhysicsStep()
    {
        if (localPlayerData != null)
            localPlayerData.photonTime = Clock;
    }

    public override bool IsPVPGameStarted() => isGameStarted;

    // What the controller asks

    public override PvPPlayerData InitLocalPlayerData()
    {
        Log.Info("InitLocalPlayerData ingame");
        return RoomManager.CreatePlayerData(Config?.maxPlayer ?? playerInGames.Length, Config?.pvpType is PVPType.PvP2vs2 or PVPType.PvP2vs2Super, false);
    }

    public override bool IsFirstHigherSecondResult(PvPPlayerData first, PvPPlayerData second) => first.IsAheadOf(second);

    /// <summary>No lead in waves ends a match that chicken decides.</summary>
    public override bool IsLoseSoFarCompareWithLeader(PvPPlayerData localPlayer, PvPPlayerData leader)
    {
        if (PvpMultiverseManager.IsRunning(PvpMultiverseModeType.ChickenDinner))
            return false;
        var isFar = leader.wave - localPlayer.wave >= PvPConst.ABOVE_WAVE_TO_WIN
            || leader.wave >= (Mode.HasTeams ? PvPConst.FINISH_WAVE_TO_WIN_TEAM : PvPConst.FINISH_WAVE_TO_WIN);
        return isFar && (Mode.HasTeams ? (int)Flow.PVPController.MatchTime > SoonestEndOfTeams : localPlayer.matchTime > SoonestEnd
            && leader.matchTime > SoonestEnd);
    }

    // What the player says

    public override void RegisterGoChat()
    {
        localPlayerData.chatAfterMacth = true;
        Publish();
    }

    public override void RegisterReplay()
    {
        localPlayerData.replayAfterMath = true;
        Publish();
    }

    public override void SendShortChat(int chatCode)
    {
        localPlayerData.chatCode = chatCode;
        Publish();
    }

    static void Publish() => Flow.FireGameEvent(PvPSyncDataCode.GameDataChange, localPlayerData);
}
