using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>What the tide's second coins buy.</summary>
public sealed class MatrixExchangeConfig : WKRemoteScriptableObject<MatrixExchangeConfig>
{
    /// <summary>So many entries are things to collect; the later ones can be had only once.</summary>
    public const int Counted = 9;

    /// <summary>The limit is the first of the limit counts. Random pilots are the event's own: the first of them, then the second.</summary>
    public ChronoShopItem[] listItems;

    protected internal override void Complete() => listItems ??=
    [
        Item(MYTHICAL_CHEST, 1, 250, 1), Item(EPIC_CHEST, 1, 60, 5), Item(PIECE, 2, 90, 3), Item(TICKET_MINISHIP, 3, 25, 10), Item(GOLD, 5000, 15, 10),
        Item(ZAROZED_KEY, 1, 250, 1), Item(ZAROZED_CHEST, 1, 250, 2), Item(TICKET_MATRIX, 1, 60, 5), Item(OVERLOAD_BALL, 5, 30, 5),
        Item(RANDOM_PILOT, 1, 1200, 1), Item(RANDOM_PILOT, 1, 1600, 1), Item(AUGMENT_S12K5, 1, 900, 1), Item(AUGMENT_S13K4, 1, 900, 1),
    ];

    static ChronoShopItem Item(TypeRewardAll kind, int amount, int price, int limit) => new()
    {
        typeReward = kind, amount = amount, price = price, limitCount = [limit],
    };
}
