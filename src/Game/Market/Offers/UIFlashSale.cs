/*
 * Offers a single pack until its time at FlashSaleManager is up, when the base class hides it.
 * Show must set idPack before Present, as drawing, time and product all depend on it. The skin
 * pack is the odd one: its content comes from the current skin, not from the table, and its frame
 * also tells how many pieces are still missing.
 */
namespace Torvane;

/// <summary>One thing at a low price, for some minutes.</summary>
public class UIFlashSale : OfferPopup<UIFlashSale>
{
    public const int SkinPieces = 4;

    /// <summary>From 0; its number in the store is one more.</summary>
    public int idPack;

    protected override TimeSpan? Left => FlashSaleManager.TimeLeft(idPack);

    public static void Show(int packSale)
    {
        var ui = Instance;
        ui.idPack = packSale;
        ui.Present();
    }

    public static string ProductOf(int pack) => $"flash{pack + 1}";

    /// <summary>
    /// The table counts from 1 like the store, so pack 2 reads entry 3.
    /// </summary>
    public static PackItem[] Items(int pack) => pack == FlashSaleManager.SkinPack
        ? [new(ItemManager.GetMatrixSkin(FlashSaleManager.currentSkinFlash), SkinPieces)] : PackTable.Of(IapStatus.FlashSale, pack + 1);

    public void ClickBuy() => Buy(ProductOf(idPack), idPack + 1, IapStatus.FlashSale, extra: FlashSaleManager.currentSkinFlash);

    protected override Element Draw()
    {
        var items = Items(idPack);
        // 0 and 1 are gold, 2 and 3 crystals; whatever no case names is sold as stones.
        var frame = new OfferFrame(Text(idPack switch
        {
            < 2 => "title_gold_pack",
            < 4 => "title_crystal_pack",
            FlashSaleManager.PiecePack => "title_legendary_pack",
            FlashSaleManager.SkinPack => "title_matrix_pack",
            _ => "title_stone_pack",
        }), OfferPicture.Of(items), items, ProductOf(idPack), ClickBuy, Hide, () => FlashSaleManager.TimeLeft(idPack));
        if (idPack != FlashSaleManager.SkinPack)
            return frame;
        var (rank, item) = Inventory.FindMatrixItem(items[0].Kind);
        return frame.Note(Text("txt_pieces_to_unlock", MatrixPieces.Needed((MatrixRank)rank, item) - MatrixPieces.Owned((MatrixRank)rank, item)));
    }
}
