namespace Torvane;

/// <summary>Numbers that hold for the whole game: how many there are of everything, and what talents give.</summary>
public static partial class SyncDataUtil
{
    public const int MAX_LEVEL = 200, MAX_SHIP = 15, MAX_ZAROZED_SHIP = 15, MAX_DRONE = 15, MAX_TALENT = 13, MAX_PILOT = 30, MAX_WING = 32, MAX_SKIN_DRONE = 15,
        MAX_SKIN_SHIP_NEW = 7, MAX_COSTUME_SHIP = 14, START_BULLET = 7, MAX_BULLET = 15, POWER = 40, LEVEL_EVOLVE_OPEN = 6, MAX_VIDEO_INGAME = 6,
        LEVEL_EVENT = 12;

    public const int LIMIT_POWER = 8, LIFE_TIME_MINI = 14, SKIN_POWER = 13, DRONE_POWER = 15, FIRST_PILOT_ENERGY = 50, TIME_PILOT_REGEN = 900, MIN_PRESETS = 2,
        MAX_PILOT_SQUAD = 20;

    /// <summary>The more pilots there are, the fresher is each.</summary>
    public static int MAX_PILOT_ENERGY => FIRST_PILOT_ENERGY + 5 * (PilotManager.GetTotalPilotOwned() / 10);
    public const int MAX_ACHIVEMENT = 31, MAX_EXPERT_RANK = 6, MAX_LEVEL_HERO = 30, MAX_BOSS_RAID_LV = 325;
    public const int REMAIN_BEST_SALE_TODAY = 5, SHOP_PACK_ONE_TODAY = 11;

    /// <summary>The power from which a ship, and each of its skins, goes on only when it was promoted.</summary>
    public const int PROMOTION_SKIN_POWER = 10, PROMOTION_POWER = 30;

    /// <summary>The card pieces that ship 10 costs.</summary>
    public const int PIECE_UNLOCK_GUN10 = 50;

    public static readonly int[] VALUE_TALENT_POWER_UP = [2, 3, 4, 5];

    /// <summary>The play energy up to which it grows back by itself; talents and subscriptions raise it.</summary>
    public static int MAX_ENERGY_TIME = 100;

    /// <summary>How many crystals each boss drops at most.</summary>
    public static int[] maxValueCr =
    [
        2, 2, 2, 3, 3, 3, 3, 3, 4, 4, 4, 4, 4, 4, 4, 5, 5, 5, 5, 5, 5, 5, 5, 5, 6, 6, 6, 6, 6, 6, 6, 6, 6, 6, 6, 7, 7, 7, 7, 7, 7, 7, 7, 8, 8, 8, 8, 8, 9, 9,
    ];

    /// <summary>What each ship index adds to the chance that a merged ship drops, in percent.</summary>
    public static readonly int[] dropMergeShip = [0, 0, 0, 0, 0, 1, 2, 4, 8, 12, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0];

    // By talent level, from 1.
    public static readonly float[]
        VALUE_TALENT_SUPER_TIME = [0.6f, 1.3f, 2, 2.6f, 3.3f, 4, 4.6f, 5.3f, 6, 6.6f, 7.3f, 8],
        VALUE_TALENT_SHIELD_TIME = VALUE_TALENT_SUPER_TIME,
        VALUE_TALENT_DRONE_TIME = VALUE_TALENT_SUPER_TIME,
        VALUE_TALENT_BOMB_DAMAGE = [2, 4, 6, 8, 10, 12, 14, 16, 18, 20, 22, 25],
        VALUE_TALENT_SLOW_ENEMY = VALUE_TALENT_BOMB_DAMAGE,
        VALUE_TALENT_SLOW_BULLET = VALUE_TALENT_BOMB_DAMAGE,
        VALUE_TALENT_STONE_RATE = VALUE_TALENT_BOMB_DAMAGE,
        VALUE_TALENT_DAMAGE = [1.6f, 3.3f, 5, 6.6f, 8.3f, 10, 11.6f, 13.3f, 15, 16.6f, 18.3f, 20],
        VALUE_TALENT_LUCKY_SHIP = VALUE_TALENT_DAMAGE,
        VALUE_TALENT_DRONE_DAMAGE = VALUE_TALENT_DAMAGE,
        VALUE_TALENT_QUEST_ITEM = [5, 10, 15, 20, 25, 30, 35, 40, 45, 50, 55, 60],
        VALUE_TALENT_EVOLVE_TIME = [0.3f, 0.6f, 1, 1.3f, 1.6f, 2, 2.3f, 2.6f, 3, 3.3f, 3.6f, 4];

    /// <summary>The class of players that the service counts this one to.</summary>
    public static int userClassifed
    {
        get => WKEncryptedData.GetInt("uc");
        set => WKEncryptedData.SetInt("uc", value);
    }

    /// <summary>The player's chosen name, or the given one while he has none.</summary>
    public static string GetNameUser(string defaultName) =>
        WKEncryptedData.GetString("NameUser") is not ("" or "NoName" or "---") and var name ? name : defaultName;

    /// <summary>A name as the player reads it: who has none is himself.</summary>
    public static string ShownName(string name) => name == "NoName" ? Text("txt_you") : name;

    public static void SetNameUser(string name)
    {
        WKEncryptedData.SetString("NameUser", name);
        GAMESTATE.name = GAMESTATE.Us.n = name;
    }
}
