namespace Torvane;

// What duels and tournaments leave from screen to screen.
public partial class ItemManager
{
    /// <summary>The kind of match; the way back from the arena clears it.</summary>
    public static PvPMode pvpMode;

    /// <summary>Both fly with everything at its best. Whoever leaves the match clears it.</summary>
    public static bool isPvpFullSkill;

    /// <summary>The match follows another one, is in a room of one's own, or came by invitation. A new opponent clears them.</summary>
    public static bool isReplayPvP, createOrJoinRoom, isPvP22Invite;

    /// <summary>In a match of two teams whose places were chosen by friends: the player is on the red one.</summary>
    public static bool isRedTeam;

    /// <summary>The player is on his way into the arena.</summary>
    public static bool isJoiningArena;

    /// <summary>He turned back on the way.</summary>
    public static bool backWhileJoiningArena;

    /// <summary>Both players of the last match want to talk: the lobby opens with that.</summary>
    public static bool fromChat;

    /// <summary>The lobby opens with the survival matches.</summary>
    public static bool isShowSurvival;

    /// <summary>Duels with drawn ships are open, as the schedule tells.</summary>
    public static bool isPvPRandom;

    /// <summary>The stage of the day that the player's power has opened; it adds to the points of a win.</summary>
    public static int stagePvPCP => PvPSeason.StagesOpen - 1;

    /// <summary>The sales that double the points of a win, and that forgive a loss, count for the coming match.</summary>
    public static bool boosterX2, boosterZero;

    /// <summary>
    /// The last result followed from the player's team or from an empty list, not from his name. Results mark it, so that it is seen in a test.
    /// </summary>
    public static bool forceWinTest;

    /// <summary>What a press on a rival's face does; nothing where the service does not want it.</summary>
    public static Action ProfileOf(string id) => UpdateProfileBehaviour.config.hPvpPL || string.IsNullOrEmpty(id) ? null : () => ShowUserProfile(id);

    /// <summary>How often the home screen asked for the player's points in this run.</summary>
    public static int countGetPVPPoint;

    /// <summary>The points, and those of past seasons, have come.</summary>
    public static bool isGetPVPPoint, isGetSeasonHistory;

    /// <summary>His place of today, as he last saw it.</summary>
    public static int saveTodayRank;

    /// <summary>The points changed by a level since the last visit.</summary>
    public static bool isNotiPVPRanking;

    /// <summary>The last season's prize is waiting.</summary>
    public static bool isPVPSeasonClaimable;

    /// <summary>Milliseconds to the season's end.</summary>
    public static long timePVPSeason;

    /// <summary>The league of the last tournament; the start finds it.</summary>
    public static int tournamentLeague;

    /// <summary>Another league that is looked at; -1 is none.</summary>
    public static int viewLeague = -1;

    /// <summary>The strength of those who meet in the tournament; its button sets it.</summary>
    public static CPRange activeTourCP = CPRange.Range_1;
}

public partial class GAMESTATE
{
    /// <summary>The level at which duels open.</summary>
    public const int LEVEL_PVP_UNLOCK = 12;

    /// <summary>The running season. Each lasts four weeks.</summary>
    public static int PVP_SEASON => LocalWorld.SeasonOfDuels;

    /// <summary>The game is introduced by a duel, as the tuning says.</summary>
    public static bool tutPVPFirst;

    /// <summary>When survival matches are open, as the schedule tells.</summary>
    public static SurvivalSetting survivalSetting = new();

    /// <summary>The range of rooms for the player's squad, which he may lead.</summary>
    public static int rangeIdSurvivalSquadGame;
    public static bool isLeaderSquad;

    /// <summary>When the last survival battle began to load.</summary>
    public static DateTime TimeStartSurvivalGame;

    /// <summary>Who may enter the champion room, as the schedule tells.</summary>
    public static PvPChampionRoomSetting championRoomSetting = new();

    /// <summary>Players whom the service suggests as opponents.</summary>
    public static List<string> sugIds = [], sugName = [];

    /// <summary>Their avatars, and their duel points.</summary>
    public static List<int> sugAvas = [], sugPoints = [];
}
