/*
 * Shows offers to three kinds of player: a newcomer, one at level 60 with some ships, and one who
 * owns everything. A page names a player action, which writes the saved values, and an action that
 * opens the offer. Offer and Cards pass the first to ShopPages.Lent, followed by a visit to the
 * store; the second runs when the page begins. Offers that need the store's answer wait a moment
 * longer, through AfterStore or Late.
 */
namespace Torvane;

/// <summary>The gallery's pages on offers: as they first come, and to one who owns everything.</summary>
static class SalePages
{
    /// <summary>
    /// Days of play for the middle player, between the 1 of a newcomer and the 400 of an owner.
    /// </summary>
    const int Veteran = 30;

    [GalleryPage("Offers/Page of a newcomer")]
    static SceneObject FirstCards() => Cards(BeNew);

    [GalleryPage("Offers/Page of a player")]
    static SceneObject Cards() => Cards(Play);

    [GalleryPage("Offers/Page of an owner")]
    static SceneObject LastCards() => Cards(OwnAll);

    [GalleryPage("Offers/Starter pack")]
    static SceneObject Starter() => Offer(BeNew, static () => UIStarterPack3Day.Show(null));

    /// <summary>
    /// BeNew sets the day count to 1, so the 2 must be written after it or the page would show the
    /// first day again.
    /// </summary>
    [GalleryPage("Offers/Starter pack, second day")]
    static SceneObject StarterAgain() => Offer(static () =>
    {
        BeNew();
        ItemManager.SetCountDayClaimed();
        WKEncryptedData.SetInt("DayTotalPlay", 2);
    }, static () => UIStarterPack3Day.Show(null));

    [GalleryPage("Offers/Starter pack, last call")]
    static SceneObject StarterCheap() => Offer(BeNew, static () => UIRecommendStartpack.Show(null));

    [GalleryPage("Offers/First purchase")]
    static SceneObject First() => Offer(BeNew, UIFirstInappShow.Show);

    [GalleryPage("Offers/Sale of a ship")]
    static SceneObject Ship() => Offer(Play, static () => DialogSaleItem.Show((int)SalePackType.PirateKing, true, null));

    [GalleryPage("Offers/Sale of many things")]
    static SceneObject Millionaire() => Offer(OwnAll, static () => DialogSaleItem.Show((int)SalePackType.MillionairePack, true, null));

    [GalleryPage("Offers/Doubled crystals")]
    static SceneObject Doubled() => Offer(Play, static () => DialogSaleItem.Show((int)SalePackType.X2InappCrystal, true, null));

    [GalleryPage("Offers/Best sale")]
    static SceneObject Best() => Offer(Play, static () => AfterStore(static () => UIBestSale.Show(1, null)));

    [GalleryPage("Offers/Best sale, doubled crystals")]
    static SceneObject BestDoubled() => Offer(Play, static () => AfterStore(static () => UIBestSale.Show(4, null)));

    [GalleryPage("Offers/Flash sale")]
    static SceneObject Flash() => Offer(Play, static () => FlashSaleManager.ShowStoneFlashSale(3, true));

    [GalleryPage("Offers/Monthly sale")]
    static SceneObject Monthly() => Offer(Play, UIMonthlySale.Show);

    /// <summary>
    /// The points are set before PiggyBank.Fill is called, and both come after Play has made the
    /// player.
    /// </summary>
    [GalleryPage("Offers/Piggy bank")]
    static SceneObject Piggy() => Offer(static () =>
    {
        Play();
        ItemManager.SetPiggyEXPEarned(700);
        PiggyBank.Fill();
    }, UIPiggyBank.Show);

    /// <summary>
    /// Begins from the owner and goes well past the 700 points of the page above: level 6 and 9000
    /// points.
    /// </summary>
    [GalleryPage("Offers/Piggy bank, full")]
    static SceneObject FullPiggy() => Offer(static () =>
    {
        OwnAll();
        DecodeData.Set(GAMESTATE.PIGGY_LEVEL, 6);
        ItemManager.SetPiggyEXPEarned(9000);
        PiggyBank.Fill();
    }, UIPiggyBank.Show);

    [GalleryPage("Offers/Boss pack")]
    static SceneObject Boss() => Offer(Play, static () => DialogBossPack.Show(7, null, null));

    [GalleryPage("Offers/Boss pack, what may be in it")]
    static SceneObject BossDetail() => Offer(Play, static () => UiDetailBossPack.Show(MatrixRank.RANK_S));

    [GalleryPage("Offers/Duels")]
    static SceneObject Duels() => Offer(Play, UIBuyPVPSale.Show);

    [GalleryPage("Offers/Before a duel")]
    static SceneObject Duel() => Offer(Play, static () => UIPVPSale.Show(null));

    /// <summary>
    /// The window is opened once during preparation, because ClickReward is called on its Instance.
    /// With reward 2 picked and points added, the page then shows it again.
    /// </summary>
    [GalleryPage("Offers/Thanks")]
    static SceneObject Thanks() => Offer(static () =>
    {
        Play();
        UIGrateful.Show();
        UIGrateful.Instance.ClickReward(2);
        Stored.AddCode(GAMESTATE.VIP_POINT, 6);
    }, UIGrateful.Show);

    /// <summary>
    /// Visit comes after the player is written, so the store is visited with that player's level
    /// and days in place.
    /// </summary>
    static SceneObject Offer(Action player, Action open) => ShopPages.Lent(() =>
    {
        player();
        InAppManager.Visit();
    }, PopupPages.Page(open));

    /// <summary>
    /// Waits 0.2 seconds on the popup manager, not on the page, before opening the sale.
    /// </summary>
    static void AfterStore(Action open) => ZELPlugins.PopupManager.Instance.After(0.2f, open);

    /// <summary>
    /// Same preparation as in Offer, but the cards lie on the page itself, so Late takes the place
    /// of an Opener.
    /// </summary>
    static SceneObject Cards(Action player) => ShopPages.Lent(() =>
    {
        player();
        InAppManager.Visit();
    }, new Canvas("Offers") { new PageBackground(), new Late() }.Host);

    static void BeNew()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 8);
        WKEncryptedData.SetInt("DayTotalPlay", 1);
    }

    static void Play()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        WKEncryptedData.SetInt("DayTotalPlay", Veteran);
        // Gives ships 1 to 5, both ends included, by setting their saved value to 1.
        for (var ship = 1; ship <= 5; ship++)
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
    }

    static void OwnAll()
    {
        // The class name is needed: without it this method would call itself without end.
        ShopPages.OwnAll();
        WKEncryptedData.SetInt("DayTotalPlay", 400);
    }

    /// <summary>The cards, once the store has told what it sells.</summary>
    sealed class Late : Component
    {
        /// <summary>
        /// Builds the list inside the delayed call, not before it, so CardAttribute.Of is asked 0.3
        /// seconds after the page begins.
        /// </summary>
        protected override void OnBegin() => After(0.3f, () => Host.Add(CardPage.List(CardAttribute.Of(Shelf.Offers), 1100).Host));
    }
}
