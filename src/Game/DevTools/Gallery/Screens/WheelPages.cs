/*
 * Opens the wheels and the matrix for a chosen player. BeNew, BeRich and Collect write the
 * player's state, and ShopPages.Lent runs one of them as the page wakes, after the store is lent
 * and before the popup's action opens a screen. Collect builds on BeRich, so a change there
 * reaches the matrix pages too. Part of the state is stored by key and part sits in static fields
 * of ItemManager.
 */
namespace Torvane;

/// <summary>The gallery's pages on the wheels and the matrix: for who has nothing, and for who has much.</summary>
static class WheelPages
{
    [GalleryPage("Wheels/Lucky wheel, first day")]
    static SceneObject First() => ShopPages.Lent(BeNew, PopupPages.Page(SpinController.Show));

    [GalleryPage("Wheels/Lucky wheel of a strong pilot")]
    static SceneObject Rich() => ShopPages.Lent(BeRich, PopupPages.Page(static () => Turn(0)));

    [GalleryPage("Wheels/Daily wheel")]
    static SceneObject Daily() => ShopPages.Lent(BeRich, PopupPages.Page(static () => Turn(1)));

    [GalleryPage("Wheels/Ship wheel")]
    static SceneObject Ship() => ShopPages.Lent(BeRich, PopupPages.Page(static () => Turn(2)));

    /// <summary>
    /// The event is opened from the wheel screen, so Show comes first. BeRich has set isSpinEvent,
    /// which marks the event as running.
    /// </summary>
    [GalleryPage("Wheels/Event wheel")]
    static SceneObject Event() => ShopPages.Lent(BeRich, PopupPages.Page(static () =>
    {
        SpinController.Show();
        SpinController.OpenEvent();
    }));

    [GalleryPage("Wheels/Event quests")]
    static SceneObject Quests() => ShopPages.Lent(BeRich, PopupPages.Page(UISpinEventDetail.Show));

    /// <summary>
    /// The prizes come from a new LuckySpin, so no wheel has to be open.
    /// </summary>
    [GalleryPage("Wheels/Chances")]
    static SceneObject Chances() => ShopPages.Lent(BeRich, PopupPages.Page(static () => UISpinChances.Show(new LuckySpin().Prizes)));

    [GalleryPage("Matrix/Board, first day")]
    static SceneObject NewBoard() => ShopPages.Lent(BeNew, PopupPages.Page(MatrixController.Show));

    [GalleryPage("Matrix/Board with tickets")]
    static SceneObject Board() => ShopPages.Lent(Collect, PopupPages.Page(MatrixController.Show));

    [GalleryPage("Matrix/My pieces")]
    static SceneObject Pieces() => ShopPages.Lent(Collect, PopupPages.Page(UIStackMatrix.Show));

    [GalleryPage("Matrix/My pieces, none")]
    static SceneObject NoPieces() => ShopPages.Lent(BeNew, PopupPages.Page(UIStackMatrix.Show));

    [GalleryPage("Matrix/All items")]
    static SceneObject All() => ShopPages.Lent(Collect, PopupPages.Page(UIListMatrix.Show));

    [GalleryPage("Matrix/Offer after a battle")]
    static SceneObject Offer() => ShopPages.Lent(Collect, PopupPages.Page(static () => UIBuyMatrix.Show(null)));

    /// <summary>
    /// Selected takes the wheel by its place: 0 for the lucky one, 1 for the daily, 2 for the
    /// ship's. Instance is used only after Show.
    /// </summary>
    static void Turn(int wheel)
    {
        SpinController.Show();
        SpinController.Instance.choice.Selected = wheel;
    }

    /// <summary>
    /// Differs from the shop's newcomer: level 6, one play today, and secFreeSpin at 0, where
    /// BeRich has 2400.
    /// </summary>
    static void BeNew()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 6);
        WKEncryptedData.SetInt("DayTotalPlay", 1);
        ItemManager.secFreeSpin = 0;
    }

    /// <summary>
    /// Writes everything the wheel pages need, the event's state included, so that one player
    /// serves them all.
    /// </summary>
    static void BeRich()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 80);
        DecodeData.Set(GAMESTATE.GOLD, 1_250_000);
        DecodeData.Set(GAMESTATE.CRYSTAl, 340);
        DecodeData.Set("CFST1", 1);
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(8), 0); // who has this ship has no wheel for it
        WKEncryptedData.SetInt("DayTotalPlay", 1);
        WKEncryptedData.SetInt("NumSpin", 3);
        WKEncryptedData.SetInt("CoutSpinS8", 2);
        (ItemManager.combatPower, ItemManager.secFreeSpin, ItemManager.vip) = (400_000, 2400, 8);
        (ItemManager.isSpinEvent, ItemManager.timeSpinEvent, ItemManager.spinEventSeason) = (true, 150_000, 3);
        ItemManager.SetFirstSpinDetail(1);
        ItemManager.SetNumSpinEvent(1);
        ItemManager.SetConsumeEnergySpin(240);
        ItemManager.SetClaimSpinQuest(1, 1);
    }

    static void Collect()
    {
        // Goes first, so that what follows adds to a complete player.
        BeRich();
        DecodeData.Set(GAMESTATE.MATRIX_FREE_TURN, 4);
        // Each entry is a rank, an item and its number of pieces: item 0 of rank S has 12. Items
        // left out are not written here.
        foreach (var (rank, item, pieces) in ((MatrixRank, int, int)[])[(MatrixRank.RANK_S, 0, 12), (MatrixRank.RANK_S, 2, 3),
            (MatrixRank.RANK_A, 4, 22), (MatrixRank.RANK_B, 5, 7)])
            ItemManager.SetValueItem((int)rank, item, pieces);
        // Zip pairs the items with the four counts in order and stops at the shorter list, so
        // items after the fourth get nothing. Pieces are given one to a call: with four items or
        // more, 2 + 7 + 1 + 15 makes 25 calls.
        foreach (var (item, pieces) in WKExpertItemManager.readyExpertItemInfos.Zip([2, 7, 1, 15]))
            for (var i = 0; i < pieces; i++)
                MatrixPieces.Give(MatrixRank.EXPERT_ITEM, (int)item.itemId, ItemSource.Matrix, "");
    }
}
