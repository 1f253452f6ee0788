namespace Torvane;

// What ships have learned, and the player with them.
public static partial class Inventory
{
    const int ExpLimitPower = 100, ExpPower = 40, ExpEvolve = 500, ShipsOfProfile = 10, LastProfileLevel = 150;

    /// <summary>The experience with which each rank begins.</summary>
    public static readonly int[] expPoint = [0, 2000, 5000, 10000, 20000, 30000, 40000];

    /// <summary>How wide a rank is on the screen.</summary>
    public static readonly int[] expPointUI = [0, 2000, 3000, 5000, 10000, 10000, 10000];

    /// <summary>What a ship's skins are worth, from its first.</summary>
    static readonly int[] expSkins = [200, 400, 600, 800, 1000];

    /// <summary>All of a ship's experience: what it earned, and what its levels and skins are worth.</summary>
    public static int GetExpExpert(int ship)
    {
        var exp = DecodeData.Get(GAMESTATE.LIMIT_POWER2 + ship) * ExpLimitPower + DecodeData.Get(GAMESTATE.POWER_UP_SHIP2 + ship) * ExpPower
            + ItemManager.GetShipUnlockEvolve(ship) * ExpEvolve + DecodeData.Get(GAMESTATE.EXPERT_EXP_SHIP + ship);
        for (var skin = 1; skin <= expSkins.Length; skin++)
            if (DecodeData.Get($"{GAMESTATE.SKIN}{ship}{skin}") == 1)
                exp += expSkins[skin - 1];
        return exp;
    }

    /// <summary>Adds to what a ship has earned; 0 clears it.</summary>
    public static void SetExpExpert(int ship, int value)
    {
        Stored.AddOrClearCode(GAMESTATE.EXPERT_EXP_SHIP + ship, value);
        if (value != 0)
            UpdateProfileBehaviour.OnGainShipExp(ship, value);
    }

    /// <summary>The experience within the rank that it is enough for.</summary>
    public static int GetExpNEW(int ship)
    {
        var exp = GetExpExpert(ship);
        return exp - expPoint.Last(start => exp >= start);
    }

    /// <summary>The expert rank of a ship, 0 to 6.</summary>
    public static int GetUnlockRank(int ship) => DecodeData.Get(GAMESTATE.EXPERT_RANK_SHIP + ship);

    /// <summary>1 is one rank up, 0 none and 6 the highest; nothing else is a change.</summary>
    public static void SetUnlockRank(int ship, int value)
    {
        if (value is 0 or 1 or SyncDataUtil.MAX_EXPERT_RANK)
            DecodeData.Set(GAMESTATE.EXPERT_RANK_SHIP + ship, value == 1 ? GetUnlockRank(ship) + 1 : value);
    }

    public static int GetUserProfileEXP() => Enumerable.Range(1, ShipsOfProfile).Sum(GetExpExpert);

    /// <summary>The player's level by all that his ships have learned, 1 to 150.</summary>
    public static int GetUserProfileLevel()
    {
        var exp = GetUserProfileEXP();
        var next = UserEXPManager.listUserLv.FindIndex(row => row.exp > exp);
        var level = Math.Clamp(next < 0 ? UserEXPManager.listUserLv.Count : next, 1, LastProfileLevel);
        WKDebug.Log(DevId.Lestrel, "Calculate user level: " + level);
        return level;
    }
}
