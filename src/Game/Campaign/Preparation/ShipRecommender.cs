namespace Torvane;

/// <summary>
/// Tells a player who does not get past a level which ship would help: a number from 1, or -1 for none. It remembers one run of the program.
/// </summary>
public static class ShipRecommender
{
    /// <summary>The first ship that is sold. Those before it are everybody's.</summary>
    public const int FirstForSale = 4;

    const int NoThing = -1, BestShip = 10;
    const string Told = "ShipRecommendNew";

    /// <summary>From which level on a ship is worth its price.</summary>
    static readonly int[] unlockLevel = [0, 0, 0, 9, 17, 25, 33, 41, 53, 65];

    /// <summary>Starts of a level before the one that recommends a ship, those up to the one that recommends a skin, and losses in a row.</summary>
    const int FIRST_PLAY_COUNT_MAX = 4, CardStart = 6, LOSE_COUNT_MAX = 7;

    /// <summary>By difficulty: the ship for all levels up to one.</summary>
    static readonly (int LastLevel, int Ship)[][] ships =
    [
        [(9, NoThing), (19, 4), (29, 5), (39, 6), (49, 7), (59, 8), (69, 9), (100, 10)],
        [(0, NoThing), (10, 4), (20, 5), (30, 6), (40, 7), (50, 8), (60, 9), (100, 10)],
        [(0, NoThing), (10, 5), (20, 6), (30, 7), (40, 8), (50, 9), (100, 10)],
    ];

    public static int[] levelLoseCounters = new int[SyncDataUtil.MAX_LEVEL + 1], firstLevelCounters = new int[SyncDataUtil.MAX_LEVEL + 1];
    public static int currentShip = NoThing;
    public static bool isFistRecommended, isRecommendingCard;

    /// <summary>A start forgets the last recommendation a second later.</summary>
    static double forgetAt = double.MaxValue;

    /// <summary>Asked when a level is started.</summary>
    public static int GetRecommendShipOnStart(int level, int difficulty, int currentShipIndex)
    {
        if (Time.Real >= forgetAt)
            currentShip = NoThing;
        if (firstLevelCounters[level]++ == FIRST_PLAY_COUNT_MAX)
        {
            currentShip = GetSuitableShip(level, difficulty);
            isFistRecommended = true;
        }
        forgetAt = Time.Real + 1;
        return currentShip;
    }

    /// <summary>Asked right after it: this start recommends a skin instead.</summary>
    public static bool IsShouldRecommendCard(int level)
    {
        isRecommendingCard = firstLevelCounters[level] == CardStart;
        if (isRecommendingCard)
            levelLoseCounters[level] = 0;
        return isRecommendingCard;
    }

    /// <summary>Asked after each result.</summary>
    public static int GetRecommendShip(int level, int difficulty, int currentShipIndex, bool isWin)
    {
        if (!isFistRecommended || isRecommendingCard)
            return NoThing;
        if (isWin)
        {
            levelLoseCounters[level] = 0;
            return NoThing;
        }
        forgetAt = double.MaxValue;
        return currentShip = ++levelLoseCounters[level] % LOSE_COUNT_MAX == 0 ? GetSuitableShip(level, difficulty) : NoThing;
    }

    /// <summary>The first ship that the player has reached, does not own and was never told of, if he can buy it now; else 0.</summary>
    public static int GetShipInReach()
    {
        for (var ship = FirstForSale; ship <= unlockLevel.Length; ship++)
            if (!ItemManager.GetSpaceshipUnlock(ship - 1)
                && unlockLevel[ship - 1] <= ItemManager.PlayerLevel && WKEncryptedData.GetInt(Told + ship) == 0
                && (ship == FirstForSale || ItemManager.OwnsShip(UpgradeWP.ShipBefore(ship))))
                return ShipPrice.OfUnlock(ship).HasMoney ? ship : 0;
        return 0;
    }

    public static void TellOf(int ship) => WKEncryptedData.SetInt(Told + ship, 1);

    /// <summary>The ship that suits a level, where it is better than all that the player owns.</summary>
    public static int GetSuitableShip(int level, int difficulty)
    {
        var row = Array.Find(ships[Math.Clamp(difficulty, 0, ships.Length - 1)], row => level <= row.LastLevel);
        return row.Ship > GetMaxOwnedShipIndex() ? row.Ship : NoThing;
    }

    public static int GetMaxOwnedShipIndex()
    {
        var ship = BestShip;
        while (ship > 0 && !ItemManager.GetSpaceshipUnlock(ship - 1))
            ship--;
        return ship;
    }
}
