namespace Torvane;

/// <summary>
/// What the chosen level of the chosen hero world gives. A planet has two stones: some levels give one when they are won for the first time, the last level perhaps one
/// of each every day.
/// </summary>
static class HeroPrizes
{
    public const int Levels = 10;

    const string TakenToday = "heroDailyStone"; // a digit for each stone

    /// <summary>By planet, from the first on.</summary>
    static readonly int[] gold = [1000, 1500, 2000, 2500, 3000];

    public static int Planet => Math.Clamp(ItemManager.planetHero, 1, gold.Length);

    /// <summary>The next level to be won on this planet; outside 1 to 10 it is on another one.</summary>
    static int Next => DecodeData.Get(GAMESTATE.LEVEL_HERO, 1) - Levels * (Planet - 1);

    public static bool IsNew => Level == Next;

    public static bool IsDaily => Level == Levels;

    public static int Gold => (gold[Planet - 1] + Level * 100) / (IsNew ? 1 : 10);

    public static bool HasCrystal => Next <= Levels && GAMESTATE.heroCrystalLevels.Contains(Level);

    static int Level => GameManager.levelScene;

    /// <summary>The ship whose stone it is, from 1.</summary>
    /// <param name="which">The planet's first or second one, from 0.</param>
    public static int StoneOf(int which) => 2 * Planet - 1 + which;

    public static bool HasStone(int which) => IsDaily
        ? WKEncryptedData.GetString(TakenToday).ElementAtOrDefault(StoneOf(which) - 1) != '1'
        : (which == 0 ? GAMESTATE.heroStone1Levels : GAMESTATE.heroStone2Levels).Contains(Level);

    /// <summary>The level was won: the player gets its prizes, and the next one opens.</summary>
    public static void Give(GameManager battle)
    {
        GameManager.goldMake = Gold;
        GoldInapp.UpdateGold(Gold, CollectGold.HeroMode, PVPType.PvP1vs1);
        if (IsNew && HasCrystal)
            GoldInapp.UpdateCrystal(1, CollectCrystal.WinHeroMode, "", true, battle.BindingToken, TransactionSource.WinHeroMode);
        for (var which = 0; which < 2; which++)
            if (HasStone(which) && (IsDaily ? Rand.Value < GAMESTATE.heroStoneRate : IsNew))
                GiveStone(battle, StoneOf(which));
        if (!IsNew)
            return;
        var won = DecodeData.Get(GAMESTATE.LEVEL_HERO, 1);
        DecodeData.Set(GAMESTATE.LEVEL_HERO, won + 1);
        AchivermentManager.passLevelHero = won;
        AchivermentManager.Instance.UpdateData();
    }

    static void GiveStone(GameManager battle, int ship)
    {
        battle.stonesTaken.Add(ship);
        ItemManager.SetEvolveStone(ship, 1, battle.BindingToken, TransactionSource.WinHeroMode);
        if (!IsDaily)
            return;
        var taken = WKEncryptedData.GetString(TakenToday).PadRight(Levels, '0').ToCharArray();
        taken[ship - 1] = '1';
        WKEncryptedData.SetString(TakenToday, new(taken));
    }
}
