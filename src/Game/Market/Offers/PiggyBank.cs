namespace Torvane;

/// <summary>
/// What the piggy bank holds. Each battle earns it experience, and the home screen moves that into it: for each fifty a crystal or a stone. It is sold as it
/// stands, and then begins anew, a level higher.
/// </summary>
static class PiggyBank
{
    public const int FromLevel = 13, Crystals = 0;
    const int Step = 50, Stones = 10;

    public static readonly int[] valueGoldDefault = [2000, 4000, 6000, 8000];

    /// <summary>The experience that fills it, by level.</summary>
    static readonly int[] maxEXP = [1150, 2100, 4500, 4500];

    /// <summary>By level, the most crystals, and then the most stones of each ship.</summary>
    static readonly int[][] itemPiggy = [[15, 2, 2, 2, 2], [30, 2, 2, 2, 2, 2, 2], [70, 2, 2, 2, 2, 3, 3, 3, 3], [70, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2]];

    /// <summary>What a stone counts against a crystal, by ship.</summary>
    static readonly int[] ratePiggy = [1, 2, 2, 2, 3, 3, 4, 4, 5, 5, 5];

    /// <summary>Higher ones are like the last.</summary>
    public static int Level => Math.Clamp(ItemManager.GetPiggyLevel(), 1, maxEXP.Length);

    public static int Most => maxEXP[Level - 1];

    public static bool IsFull => ItemManager.GetPiggyEXP() >= Most;

    public static bool IsThere => ItemManager.PlayerLevel >= FromLevel;

    /// <summary>All that is in it: the gold of its level, crystals and stones.</summary>
    public static PackItem[] Content =>
    [
        new(TypeRewardAll.GOLD, valueGoldDefault[Level - 1]),
        .. Enumerable.Range(0, Stones + 1)
        .Select(static item => new PackItem(item == Crystals ? TypeRewardAll.CRYSTAL : TypeRewardAll.EVOLVE_STONE_1 + item - 1, ItemManager.GetPiggyItem(item)))
            .Where(static item => item.Amount > 0),
    ];

    /// <summary>Moves what battles have earned into it.</summary>
    /// <returns>What it holds more than before.</returns>
    public static PackItem[] Fill()
    {
        if (!IsThere)
            return [];
        var steps = Math.Min((Most - ItemManager.GetPiggyEXP()) / Step, ItemManager.GetPiggyEXPEarned() / Step);
        if (steps <= 0)
            return [];
        var before = Content.ToDictionary(static item => item.Kind, static item => item.Amount);
        ItemManager.SetPiggyEXP(steps * Step);
        DecodeData.Set(GAMESTATE.PIGGY_EXP_EARN, ItemManager.GetPiggyEXPEarned() - steps * Step);
        for (; steps > 0; steps--)
            AddItem(itemPiggy[Level - 1]);
        return [.. Content.Select(item => item with { Amount = item.Amount - before.GetValueOrDefault(item.Kind) }).Where(static item => item.Amount > 0)];
    }

    [Grants(IapStatus.PiggyBank)]
    static void Break(Purchase purchase)
    {
        foreach (var item in Content)
            purchase.Give(item.Kind, item.Amount);
        ItemManager.SetPiggyLevel(1);
        ItemManager.SetPiggyEXP(0);
        ItemManager.SetPiggyEXPEarned(0);
        for (var item = 0; item <= Stones; item++)
            ItemManager.SetPiggyItem(item, 0);
    }

    static void AddItem(int[] most)
    {
        var crystals = ItemManager.GetPiggyItem(Crystals);
        var stones = Enumerable.Range(1, Stones).Sum(static ship => ItemManager.GetPiggyItem(ship) * ratePiggy[ship]);
        var hasRoom = crystals < most[Crystals];
        if (hasRoom && stones >= crystals)
            ItemManager.SetPiggyItem(Crystals, 1);
        else if (Enumerable.Range(1, most.Length - 1).Where(ship => ItemManager.GetPiggyItem(ship) < most[ship]).OrderBy(ItemManager.GetPiggyItem)
            .FirstOrDefault() is not 0 and var ship)
            ItemManager.SetPiggyItem(ship, 1);
        else if (hasRoom)
            ItemManager.SetPiggyItem(Crystals, 1);
    }
}
