/*
 * Shows the group of packs that the chosen one belongs to as pages, and sells them. Show sets the
 * pack and the end before Present, because Present draws at once and both are needed by then.
 * Turning a page writes the field pack, so a redraw after a purchase opens on the same page. A
 * pack without a product leads to the crystal shop instead.
 */
namespace Torvane;

/// <summary>The packs of the best sale that are in front today, side by side.</summary>
public class UIBestSale : OfferPopup<UIBestSale>
{
    const int CrystalTab = 3;

    /// <summary>The one in front.</summary>
    public int pack;

    DateTime end;

    protected override TimeSpan? Left => end - ItemManager.Now;

    [Card(Shelf.Offers, 10)]
    static PlaceCard Card() => !BestSale.IsOn ? null : new("title_special_offer", static () => Show(ItemManager.packBestSaling, null))
    {
        Icon = "offers/best-sale", Palette = "card-gold", Picture = static () => new Icon("offers/best-sale", 150),
        Left = static () => BestSale.KindLeft, IsWide = true,
        Ribbon = BestSale.ProductOf(ItemManager.packBestSaling) is { } product ? $"-{Product.Saving(product)}%" : "x2",
    };

    public static void Show(int pack, Action whenClosed)
    {
        var ui = Instance;
        (ui.pack, ui.end) = (pack, ItemManager.Now + BestSale.KindLeft);
        ui.Present(whenClosed);
        BestSale.Note();
    }

    protected override Element Draw()
    {
        var packs = BestSale.GroupOf(pack);
        // A pack outside the group gives index -1, which becomes the first page.
        return new OfferPages([.. packs.Select(Offer)], Math.Max(0, Array.IndexOf(packs, pack)), page => pack = packs[page]);
    }

    OfferFrame Offer(int pack)
    {
        var (items, product) = (BestSalePacks.Of(pack, BestSale.Month), BestSale.ProductOf(pack));
        // A pack without items gets a heap of crystals, as OfferPicture.Of takes the first of them
        // and would throw on none.
        var frame = new OfferFrame(Text("title_special_offer"), items.Length == 0 ? new Pile("crystal", 6, 220) : OfferPicture.Of(items),
            items, product, () => ClickBuy(pack), Hide, () => end - ItemManager.Now);
        if (product != null)
            return frame.Note(Text("txt_remaining_x", BestSale.Remaining, SyncDataUtil.REMAIN_BEST_SALE_TODAY));
        return frame.Doubled(Text("msg_crystals_doubled"), static () => Instance.Hide(static () => DialogInapp.Show(CrystalTab, true, null, 1)));
    }

    void ClickBuy(int pack)
    {
        // Handing over Redraw keeps the popup open and writes the remaining number anew; without
        // it Buy would hide the popup.
        if (BestSale.Remaining > 0)
            Buy(BestSale.ProductOf(pack), pack, IapStatus.BestSale, Redraw, extra: BestSale.ExtraOf(pack));
        else
            ToastManager.Show(Text("msg_package_limit"));
    }
}
