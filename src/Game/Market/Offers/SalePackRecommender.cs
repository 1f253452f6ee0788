using static Torvane.SalePackType;

namespace Torvane;

/// <summary>One kind of sale pack, and how much it suits the player: what he has outgrown is no longer drawn.</summary>
public class SalePackInfo(SalePackType packType)
{
    public const int defaultViewScore = 10;

    const int LastShip = 10;

    /// <summary>The packs of single ships: from which level on they are pointless, and above which ship.</summary>
    static readonly Dictionary<SalePackType, (int Level, int Ship)> ships = new()
    {
        [FlowShip] = (20, 3), [LaserShip] = (30, 4), [ArrangeShip] = (40, 5), [ThroughShip] = (50, 6), [PirateKing] = (81, 7), [Terminator] = (int.MaxValue, 8),
    };

    public readonly SalePackType packType = packType;
    public int viewScore = defaultViewScore;

    /// <summary>Has the player any ship beyond this one?</summary>
    public static bool OwnedStrongerShip(int ship) => Enumerable.Range(ship + 1, LastShip - ship).Any(ItemManager.OwnsShip);

    /// <summary>Its share of all scores, in whole percent.</summary>
    public int CalculatePercentage(int totalViewScore) => totalViewScore == 0 ? 0 : viewScore * 100 / totalViewScore;

    public int CalculateViewScore() => viewScore = packType switch
    {
        X2InappCrystal => 0, // it weighs as much as a twelfth of all
        GunPack => Math.Max(0,
            defaultViewScore - (ItemManager.OwnsShip(4) ? 1 : 0) - (ItemManager.OwnsShip(5) ? 2 : 0) - (ItemManager.OwnsShip(6) ? 4 : 0) - (ItemManager.OwnsShip(7) ? 8 : 0)),
        SuperShip => Math.Max(0, defaultViewScore - (ItemManager.OwnsShip(8) ? 4 : 0) - (ItemManager.OwnsShip(9) ? 8 : 0)),
        UltraPack => ItemManager.OwnsShip(7) ? 0 : OwnedStrongerShip(7) ? 5 : defaultViewScore,
        _ when ships.TryGetValue(packType, out var limit) => ItemManager.PlayerLevel >= limit.Level || OwnedStrongerShip(limit.Ship) ? 0 : defaultViewScore,
        _ => defaultViewScore,
    };
}

/// <summary>Draws the sale pack of a day.</summary>
public static class SalePackRecommender
{
    const int DoubledCrystalsShare = 12;

    /// <summary>The last one is drawn where no other is.</summary>
    static readonly SalePackInfo[] listPacks =
    [
        .. new[]
        {
            ArrangeShip, LegendaryPack, FlowShip, GunPack, KingPack, LaserShip, MillionairePack, OfferPack, PirateKing, SuperShip, MythicalPack, Terminator,
            ThroughShip, DroneTicket, UltraPack, X2InappCrystal, GoldPack1, GoldPack2, PackStone1, PackStone2, PackStone3, PackStone4, PackStone5, PackStone6,
            PackStone7, PackStone8, PackStone9, PackStone10,
        }.Select(static pack => new SalePackInfo(pack)),
    ];

    public static int CalculateTotalViewScore()
    {
        var sum = listPacks.Sum(static pack => pack.CalculateViewScore());
        Array.Find(listPacks, static pack => pack.packType == X2InappCrystal).viewScore = sum / DoubledCrystalsShare;
        return sum + sum / DoubledCrystalsShare;
    }

    /// <summary>For developers: how often each kind would be drawn for this player.</summary>
    public static void LogShares()
    {
        var total = CalculateTotalViewScore();
        foreach (var pack in listPacks)
            Log.Info($"Pack: {pack.packType} show {pack.CalculatePercentage(total)} percentage");
    }

    /// <summary>Each with the chance that its score has among all.</summary>
    public static SalePackType GetRecommendSalePack()
    {
        var draw = Rand.Range(0, CalculateTotalViewScore());
        foreach (var pack in listPacks)
            if ((draw -= pack.viewScore) < 0)
                return pack.packType;
        return listPacks[^1].packType;
    }
}
