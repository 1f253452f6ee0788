namespace Torvane;

/// <summary>One pack: the sale of the day with its time, or any of them at the usual price.</summary>
public class DialogSaleItem : OfferPopup<DialogSaleItem>
{
    const int DoubledGold = 10, DoubledCrystals = 12, CrystalTab = 3;

    public int currentPack;
    public bool isSale;

    protected override TimeSpan? Left => isSale ? DailySale.Left ?? TimeSpan.Zero : null;

    [Card(Shelf.Offers, 20)]
    static PlaceCard Card() =>
        GAMESTATE.isBestSale || DailySale.Pack is not (not 0 and var pack) ? null : new("title_offer", static () => Show(DailySale.Pack, true, null))
        {
            Icon = "gift", Palette = "card-red", Picture = () => Picture(pack, 140), Left = DailySale.Left == null ? null : static () =>
                DailySale.Left ?? default,
            Ribbon = Product.Saving(ProductOf(pack, true)) is > 0 and var percent ? $"-{percent}%" : "x2",
        };

    /// <summary>The pack of the day, unasked.</summary>
    public static void ShowRandom(Action whenClosed, bool isSale)
    {
        // At its usual price, the pack that is on sale today gives way to another.
        while (!isSale && (int)ItemManager.showedPack == WKEncryptedData.GetInt("ItemSale") && !ItemManager.CheckSaleShow())
            ItemManager.showedPack = SalePackRecommender.GetRecommendSalePack();
        var pack = isSale && DailySale.Pack is not 0 and var ofDay ? ofDay : (int)ItemManager.showedPack;
        if (checkSale(pack))
            Show(pack, isSale && DailySale.Is(pack), whenClosed);
        else
            Show((int)SalePackType.OfferPack, false, whenClosed);
    }

    public static void Show(int item, bool sale, Action whenClosed)
    {
        if (sale)
            DailySale.Begin(item);
        var ui = Instance;
        (ui.currentPack, ui.isSale) = (item, sale);
        ui.Present(whenClosed);
    }

    /// <summary>There is such a pack, and the player lacks something that is in it.</summary>
    public static bool checkSale(int packIndex) =>
        IsDoubled(packIndex)
            || PackTable.Of(IapStatus.Sale, packIndex) is { Length: > 0 } items
            && Product.Price(ProductOf(packIndex, false)) != null && !PackTable.IsPointless(items);

    internal static string ProductOf(int pack, bool sale) => $"salepack{pack}{(sale ? "sale" : "")}";

    /// <summary>Not a pack, but a day on which all crystals or gold of the shop count twice.</summary>
    static bool IsDoubled(int pack) => pack is DoubledGold or DoubledCrystals;

    static Element Picture(int pack, float height) =>
        IsDoubled(pack) ? new Pile(pack == DoubledGold ? "gold" : "crystal", 5, height * 0.8f) : OfferPicture.Of(PackTable.Of(IapStatus.Sale, pack), height);

    protected override Element Draw()
    {
        var (pack, sale) = (currentPack, isSale);
        var product = ProductOf(pack, sale);
        var frame = new OfferFrame(Text(sale ? "title_offer" : "title_special_offer"), Picture(pack, OfferPicture.High),
            PackTable.Of(IapStatus.Sale, pack), product,
            () => ClickBuy(product), Hide, sale ? static () => DailySale.Left ?? default : null);
        if (!IsDoubled(pack))
            return frame;
        if (pack == DoubledCrystals)
            WKEncryptedData.SetInt("x2Crystal", 1);
        return frame.Doubled(Text(pack == DoubledGold ? "msg_gold_doubled" : "msg_crystals_doubled"),
            () => Hide(() => DialogInapp.Show(CrystalTab, true, null, pack == DoubledGold ? 0 : 1)));
    }

    void ClickBuy(string product) => Buy(product, currentPack, IapStatus.Sale, isSale: isSale);
}
