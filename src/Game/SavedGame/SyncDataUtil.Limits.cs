namespace Torvane;

// More limits.
public static partial class SyncDataUtil
{
    public const int LIMIT_POWER = 8, SKIN_POWER = 13, MAX_PILOT_ENERGY = 50;
    public const int MAX_ACHIVEMENT = 31, MAX_EXPERT_RANK = 6, MAX_LEVEL_HERO = 30;
    public const int REMAIN_BEST_SALE_TODAY = 5, SHOP_PACK_ONE_TODAY = 11;

    /// <summary>The play energy up to which it grows back by itself; talents and subscriptions raise it.</summary>
    public static int MAX_ENERGY_TIME = 100;

    /// <summary>How many crystals each boss drops at most.</summary>
    public static int[] maxValueCr =
    [
        2, 2, 2, 3, 3, 3, 3, 3, 4, 4, 4, 4, 4, 4, 4, 5, 5, 5, 5, 5, 5, 5, 5, 5, 6, 6, 6, 6, 6, 6, 6, 6, 6, 6, 6, 7, 7, 7, 7, 7, 7, 7, 7, 8, 8, 8, 8, 8, 9, 9,
    ];

    /// <summary>What each ship index adds to the chance that a merged ship drops, in percent.</summary>
    public static int[] dropMergeShip = [0, 0, 0, 0, 0, 1, 2, 4, 8, 12, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0];

    /// <summary>The player's chosen name, or the given one while he has none.</summary>
    public static string GetNameUser(string defaultName) =>
        WKEncryptedData.GetString("NameUser") is not ("" or "NoName" or "---") and var name ? name : defaultName;
}
