namespace Torvane;

/// <summary>Limits of live matches, and the short keys under which their data travels.</summary>
public static class PvPConst
{
    /// <summary>Only programs of one version meet.</summary>
    public static string version = "58.5";

    public const int intVersion = 30;

    // Limits of a match, in seconds if nothing else is said.
    public const int PLAYER_DISCONNECT_TIMEOUT = 30_000; // milliseconds
    public const int REPLAY_TIMEOUT = 10;
    public const int COUNT_DOWN_ON_DEATH = 45;
    public const int OPPONENT_WAIT_LOADING_TIME_OUT = 15;
    public const int TOTAL_MATCH_TIME_IN_MINUTES = 5;

    // Leads, in waves, that decide a match before its time.
    public const int ABOVE_WAVE_TO_WIN = 6;
    public const int FINISH_WAVE_TO_WIN = 31;
    public const int FINISH_WAVE_TO_WIN_TEAM = 51;

    // A room's properties. The filter's key ends in the number of players.
    public const string KEY_ROOM_FILTER = "a", KEY_ROOM_PLAYING = "k", KEY_PLAYER_VOTE_RESULT = "pvr";

    // A player's properties.
    public const string KEY_EVENT_CODE = "c", KEY_PLAYER_DATA = "g", KEY_LOAD_COMPLETED = "d", KEY_PLAYER_DEATH = "f", KEY_DEATH_PLAYER_DATA = "h";
    public const string KEY_HIGHEST_DEATH_PLAYER_DATA = "i", KEY_REPLAY_REQUEST = "j", KEY_START_COUNTDOWN = "l", KEY_STOP_COUNTDOWN = "m";
    public const string KEY_END_GAME_SYNC_DATA = "am", KEY_PLAYER_VOTE = "pv";

    // A player's record.
    public const string ID_KEY = "ad", DEFEATED_KEY = "q", MATCH_TIME_KEY = "r", KEY_TEAM_ID = "al", PVP_POIN_KEY = "u", KEY_REPLAY = "an", NAME_KEY = "t";
    public const string CP_KEY = "v", WIN_PERCENTAGE_KEY = "w", SHIELD_KEY = "sh", BOMB_KEY = "bo", SUPPORT_KEY = "su", OWNER_SHIP_KEY = "x";
    public const string KEY_UNLOCKED_SHIPS = "ao", SHIP_SKILL_KEY = "y", KEY_UNLOCKED_SKINS = "ap", COUNTRY_CODE_KEY = "z", WAVE_KEY = "aa", LIFE_KEY = "ac";
    public const string WAVE_TIME_KEY = "ab", VIP_KEY = "p", KEY_CHAT_CODE = "ae", KEY_CHAT_AFTER_MATCH = "af", KEY_REPLAY_AFTER_MATCH = "ag";
    public const string KEY_CHAT_SENDER_ID = "ah", KEY_ARENA_WIN = "ai", KEY_ARENA_REMAIN_HEART = "ak", KEY_SUPER_WING_PVP = "ax", KEY_AVATAR_CLAN = "aq";
    public const string KEY_AVATAR_CLAN_VIP = "ar", KEY_CLAN_NAME = "as", KEY_AVA_OFF = "ba", KEY_WIN_POINT = "at", KEY_START_LEVEL_BULLET = "ay";
    public const string KEY_TOTAL_UNIT = "az", KEY_LEVEL_USER = "ls", KEY_IS_RED_TEAM = "rt", KEY_HIDE_RANK = "hr", KEY_HIDE_TITLE = "ht",
        KEY_HIDE_POINT = "hp";
    public const string KEY_HIDE_WIN = "hw", KEY_COUNT_ITEM = "ci", KEY_EVOLVE_MAXSHIP_LV = "evm", KEY_EVOLVE_LV = "ev", KEY_DRONE_EVOLVE_LV = "evd";
    public const string KEY_WING_PVP = "wp", KEY_DRONE_PVP = "dp", KEY_DRONE_SKIN_PVP = "ds", KEY_LAST_HONOR = "lh", KEY_PILOT = "pl", KEY_EXPERT_PVP = "ep";
    public const string KEY_SHIP_COSTUME = "sc", KEY_GOLDEN_SHIP = "gs", KEY_PHOTON_TIME = "pt", SHIP1_DELAY_KEY = "sd", KEY_FORCE_SKILL = "fs";
    public const string KEY_PROTECT_PROG = "pp", KEY_PROTECT_AVAIL_TIME = "pa", SHIP_SKIN_LEVEL_KEY = "yl", KEY_CUSTOM_EVENTS = "ce";
    public const string KEY_CUSTOM_EVENTS_PARAMS = "cep";
}
