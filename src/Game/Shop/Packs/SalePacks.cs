/*
 * Grants a bought pack of the day's offers, then records the purchase according to its number: a
 * raised card, doubled crystals, or a mark that it was bought with or without a sale.
 */
namespace Torvane;

/// <summary>What the offers of a day sell.</summary>
static class SalePacks
{
    const int DoubleCrystals = 12, LastCounted = 17;

    /// <summary>Cards that are raised to a level, by pack.</summary>
    static readonly Dictionary<int, (string Card, int Level)> cards = new()
    {
        [18] = (GAMESTATE.CARD_DAMAGE, 1), [19] = (GAMESTATE.CARD_DAMAGE, 2), [20] = (GAMESTATE.CARD_DAMAGE, 3),
        [21] = (GAMESTATE.CARD_POWER, 1), [22] = (GAMESTATE.CARD_POWER, 2), [23] = (GAMESTATE.CARD_POWER, 3),
        [25] = (GAMESTATE.CARD_SUPER_TIME, 2), [26] = (GAMESTATE.CARD_SUPER_TIME, 3),
    };

    [Grants(IapStatus.Sale)]
    static void Grant(Purchase purchase)
    {
        purchase.GivePack();
        var pack = purchase.Pack;
        if (purchase.IsSale)
            DailySale.End();
        // Cards come first because their numbers lie above LastCounted: pack 19 raises its card to
        // level 2, while 24 has no entry and ends at the return below.
        if (cards.TryGetValue(pack, out var card))
        {
            ItemManager.RaiseCard(card.Card, card.Level);
            // Marked as not on sale even when IsSale is set.
            ItemManager.SetCountNotSaleShow(pack, true);
        }
        else if (pack == DoubleCrystals)
            WKEncryptedData.SetInt("x2Crystal", 1);
        else if (pack > LastCounted)
            return;
        else if (purchase.IsSale)
            ItemManager.SetCountSaleShow(pack, true);
        else
            ItemManager.SetCountNotSaleShow(pack, true);
    }
}
