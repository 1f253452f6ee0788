/*
 * Offers one boss pack in a popup and lists, in a second one, the matrix items of a rank. Each
 * Show stores its choice in fields before it opens the popup, since Draw and IsListed read it from
 * there.
 */
namespace Torvane;

/// <summary>The pack that follows each four bosses.</summary>
public class DialogBossPack : OfferPopup<DialogBossPack>
{
    /// <summary>From 1.</summary>
    public int currentPack;

    /// <summary>
    /// Replaced at each Show, even by null, so that no earlier caller hears of this purchase.
    /// </summary>
    Action callBackBuy;

    public static void Show(int pack, Action whenBought, Action whenClosed)
    {
        var ui = Instance;
        (ui.currentPack, ui.callBackBuy) = (pack, whenBought);
        ui.Present(whenClosed);
    }

    public static bool IsInReach(int pack) => InAppManager.IsInReach(BossPacks.Product(pack));

    /// <summary>
    /// The buyer's callback, if any, runs before Hide is called.
    /// </summary>
    public void ClickBuy() => Buy(BossPacks.Product(currentPack), currentPack, IapStatus.BossPack, () =>
    {
        callBackBuy?.Invoke();
        Hide();
    });

    protected override Element Draw()
    {
        var items = PackTable.Of(IapStatus.BossPack, currentPack);
        return new OfferFrame(Text("txt_boss_pack", currentPack), OfferPicture.Of(items), items, BossPacks.Product(currentPack), ClickBuy, Hide);
    }
}

/// <summary>All things of a rank of which a pack can hold pieces.</summary>
public class UiDetailBossPack : MatrixListPopup<UiDetailBossPack>
{
    static MatrixRank shown;
    static bool isAny;

    protected override string Title => "btn_all_items";

    /// <param name="isAny">See <see cref="PackItem.IsAny"/>.</param>
    public static void Show(MatrixRank rank, bool isAny = false)
    {
        (shown, UiDetailBossPack.isAny) = (rank, isAny);
        Instance.Open();
    }

    /// <summary>
    /// The rank is compared first, so the pool is looked up only for items of the shown rank.
    /// </summary>
    protected override bool IsListed(MatrixRank rank, int item) => rank == shown && MatrixPieces.Pool(rank, isAny).Contains(item);
}
