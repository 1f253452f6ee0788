namespace Torvane;

/// <summary>Sells one pack of the shop: at its price, doubled while there is a sale, or as the one offer that each pack of crystals has once.</summary>
static class InappButton
{
    /// <summary>How a pack is sold now.</summary>
    readonly record struct Offer(string Product, int Amount, string Ribbon, bool IsDouble = false);

    public static ShopCard Card(int pack, string product, Element picture)
    {
        var offer = Now(pack, product);
        var card = new ShopCard(picture, offer.Amount > 0 ? Grouped(offer.Amount) : Count(pack), () => Buy(offer.Product, pack, IapStatus.BuyItem, offer.IsDouble))
            .Costs("credit", InAppManager.GetPrice(offer.Product), InAppManager.CanPay(offer.Product));
        return offer.Ribbon == null ? card : card.WithRibbon(offer.Ribbon);
    }

    /// <summary>For every button of the shop, which then shows what is left for sale.</summary>
    public static void Buy(string product, int pack, IapStatus family, bool isSale = false)
    {
        SoundManager.PlayClick();
        InAppManager.PurchaseProduct(product, pack, family, static purchase =>
        {
            if (purchase.success)
                DialogInapp.Refresh();
        }, isSale);
    }

    static Offer Now(int pack, string product)
    {
        if (ShopPacks.IsCrystals(pack))
        {
            var crystals = ShopPacks.Crystals(pack);
            var isDouble = IsCrystalSale(pack);
            return isDouble || ShopPacks.HasOneTimeOffer(pack) ? new(product, crystals * 2, "x2", isDouble) : new(product, crystals, null);
        }
        if (ShopPacks.goldSwitches.TryGetValue(pack, out var name))
            return WKEncryptedData.GetInt(name) == 1 ? new(product, pack * 2, "x2", true) : new(product, pack, null);
        var sale = product + "sale";
        return WKEncryptedData.GetInt("ItemSale") == pack && Product.Price(sale) != null ? new(sale, 0, "SALE") : new(product, 0, null);
    }

    /// <summary>The more a player buys, the larger are the packs that are doubled for him.</summary>
    static bool IsCrystalSale(int pack)
    {
        const int Second = 110, Third = 109;
        return pack != ShopPacks.FirstCrystals && WKEncryptedData.GetInt("x2Crystal") == 1 && ItemManager.GetGroupUserInapp() switch
        {
            1 => true,
            2 => pack != Second,
            _ => pack is not (Second or Third),
        };
    }

    static string Count(int pack) => PackTable.Of(IapStatus.BuyItem, pack) is [var first, ..] ? "x" + Grouped(first.Amount) : "";
}
