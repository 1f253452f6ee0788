/*
 * Decides what a pack of the great sale holds and grants it once bought. Grant passes the
 * purchase's Pack and Extra to Of, where Extra serves as the month; event coins go through
 * UIEventCoins, the rest straight to the purchase.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The great sale. Its first pack changes with the month.</summary>
static class BestSalePacks
{
    /// <summary>
    /// Pack 1 with month 3 gives 400 crystals, 100,000 gold and 4 mythical chests. Month 0 falls
    /// back to PackTable, and a month past the end of the table gives the crystals alone.
    /// </summary>
    const int OfTheMonth = 1, Crystals = 400;

    /// <summary>
    /// Shared by several months, so a change here alters each of them.
    /// </summary>
    static readonly (TypeRewardAll, int)[]
        chests = [(NORMAL_CHEST, 3), (EPIC_CHEST, 3), (MYTHICAL_CHEST, 3)], drones = [(TICKET_MINISHIP, 30), (PIECE, 15)];

    /// <summary>What comes with the crystals, by month; the first month has only crystals, but more.</summary>
    static readonly (TypeRewardAll, int)[][] months =
    [
        [], [(TICKET_MINISHIP, 40), (PIECE, 20)], chests, [(GOLD, 100_000), (MYTHICAL_CHEST, 4)],
        [(EVOLVE_STONE_8, 10), (EVOLVE_STONE_9, 10), (EVOLVE_STONE_10, 10)],
        chests, drones, [(GOLD, 300_000)], chests, [(EVOLVE_STONE_9, 30), (PIECE, 5)], drones, [(MYTHICAL_CHEST, 5), (ZAROZED_CHEST, 5), (MILITARY_CHEST, 15)],
        [(OVERLOAD_BALL, 50), (ZAROZED_CHEST, 5), (ZAROZED_KEY, 5)], [(CHRONO_SHARD, 150), (ZAROZED_CHEST, 3)], [(MYTHICAL_CHEST, 5), (ZAROZED_CHEST, 5)],
        [(ZAROZED_KEY, 5), (ZAROZED_CHEST, 5)], [(MILITARY_CHEST, 50)], [(OVERLOAD_BALL, 100)],
    ];

    /// <param name="month">Whose pack it is, or 0.</param>
    public static PackItem[] Of(int pack, int month) => pack != OfTheMonth || month == 0 ? PackTable.Of(IapStatus.BestSale, pack)
        : [new(CRYSTAL, Crystals), .. (months.ElementAtOrDefault(month) ?? []).Select(static item => new PackItem(item.Item1, item.Item2))];

    [Grants(IapStatus.BestSale)]
    static void Grant(Purchase purchase)
    {
        ItemManager.SetBestSaleBuyedToday(1);
        foreach (var item in Of(purchase.Pack, purchase.Extra))
            if (item.Kind == COIN_EVENT)
                UIEventCoins.Give(purchase, item.Amount);
            else
                purchase.Give(item.Kind, item.Amount);
    }
}
