namespace Torvane;

/// <summary>
/// Sells one pack of the shop: at its price, as the sale of the day, doubled while there is a sale, or as the one offer that each pack of crystals has once.
/// </summary>
static class InappButton
{
    /// <summary>How a pack is sold now.</summary>
    readonly record struct Offer(string Product, string Amount, string Ribbon, bool IsSale = false, IapStatus Family = IapStatus.BuyItem);

    public static ShopCard Card(int pack, string product, Element picture)
    {
        var offer = Now(pack, product);
        var card = new ShopCard(picture, offer.Amount, Click).CostsCredit(offer.Product);
        if (ShopPacks.IsLimited(pack))
            card.WithTip(Text("txt_remaining_x", ShopPacks.IsSoldOut(pack) ? 0 : 1, 1));
        if (ShopPacks.IsSoldOut(pack))
            card.Waits(Calendar.LeftToday.ToShortText());
        return offer.Ribbon == null ? card : card.WithRibbon(offer.Ribbon);

        void Click()
        {
            if (ShopPacks.IsSoldOut(pack))
                ToastManager.Show(Text("msg_package_limit"));
            else
                Buy(offer.Product, pack, offer.Family, offer.IsSale);
        }
    }

    /// <summary>For every button of the shop.</summary>
    public static void Buy(string product, int pack, IapStatus family, bool isSale = false, int extra = 0)
    {
        SoundManager.PlayClick();
        InAppManager.PurchaseProduct(product, pack, family, isSale: isSale, extra: extra);
    }

    /// <summary>"-60%": how much less a product costs than another, or than a part of it.</summary>
    public static string Saving(string product, string usual, double part = 1) =>
        $"-{Math.Round(100 - 100 * (Product.Price(product) ?? 0) / (part * (Product.Price(usual) ?? 1)))}%";

    static Offer Now(int pack, string product)
    {
        var isSale = IsCrystalSale(pack) || ShopPacks.CountsTwice(pack);
        if (ShopPacks.IsCrystals(pack) || ShopPacks.goldSwitches.ContainsKey(pack))
        {
            var (usual, amount) = (ShopPacks.IsCrystals(pack) ? ShopPacks.Crystals(pack) : pack, ShopPacks.Shown(pack, isSale)[0].Amount);
            return new(product, Grouped(amount), amount > usual ? "x2" : null, isSale);
        }
        var (kind, number, _) = PackTable.Of(IapStatus.BuyItem, pack)[0];
        if (DailySale.Is(pack) && PackTable.Of(IapStatus.Sale, pack) is [var ofDay] && ofDay.Kind == kind)
            return new(DialogSaleItem.ProductOf(pack, true), "x" + Grouped(ofDay.Amount), Text("btn_sale"), true, IapStatus.Sale);
        return new(product, kind == TypeRewardAll.GOLD ? Grouped(number) : "x" + Grouped(number), null);
    }

    /// <summary>The more a player buys, the larger are the packs that are doubled for him.</summary>
    public static bool IsCrystalSale(int pack)
    {
        const int Second = 110, Third = 109;
        return ShopPacks.IsCrystals(pack) && pack != ShopPacks.FirstCrystals
            && WKEncryptedData.GetInt("x2Crystal") == 1 && ItemManager.GetGroupUserInapp() switch
            {
                1 => true,
                2 => pack != Second,
                _ => pack is not (Second or Third),
            };
    }
}
