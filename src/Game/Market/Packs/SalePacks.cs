namespace Torvane;

/// <summary>What the offers of a day sell.</summary>
static class SalePacks
{
    const int DoubleCrystals = 12, LastCounted = 17;

    /// <summary>Cards that are raised to a level, by pack.</summary>
    public static readonly Dictionary<int, (int Card, int Level)> cards = new()
    {
        [18] = (Cards.Damage, 1), [19] = (Cards.Damage, 2), [20] = (Cards.Damage, 3), [21] = (Cards.Power, 1), [22] = (Cards.Power, 2), [23] = (Cards.Power, 3),
        [25] = (Cards.SuperTime, 2), [26] = (Cards.SuperTime, 3),
    };

    [Grants(IapStatus.Sale)]
    static void Grant(Purchase purchase)
    {
        var pack = purchase.Pack;
        if (purchase.IsSale && DailySale.Is(pack)) // by now there may be that of another day
            DailySale.End();
        purchase.GivePack();
        if (cards.TryGetValue(pack, out var card))
        {
            purchase.Show(CardPacks.RewardOf(card.Card), Cards.Raise(card.Card, card.Level));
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
