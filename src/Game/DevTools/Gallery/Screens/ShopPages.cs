/*
 * Puts the shop's tabs, its VIP page and its purchases before a chosen kind of player. A marked
 * method picks a player action, mostly BeNew or OwnAll, and Shop, Pay or Vip makes the page. Lent
 * then adds a Borrowed and a Player to it, and the Player runs the action as it wakes. The order
 * matters: first the store is lent, then the player's state is written, then the screen opens and
 * reads it.
 */
namespace Torvane;

/// <summary>The gallery's pages on the shop: as a newcomer sees it, and as one who owns everything.</summary>
static class ShopPages
{
    const int Packs = 1, Items = 2, Crystals = 3;

    [GalleryPage("Shop/Crystals of a newcomer")]
    static SceneObject FirstCrystals() => Shop(Crystals, BeNew);

    [GalleryPage("Shop/Crystals of an owner")]
    static SceneObject LastCrystals() => Shop(Crystals, OwnAll);

    [GalleryPage("Shop/Items of a newcomer")]
    static SceneObject FirstItems() => Shop(Items, BeNew);

    [GalleryPage("Shop/Items of an owner")]
    static SceneObject LastItems() => Shop(Items, OwnAll);

    [GalleryPage("Shop/Items for gold")]
    static SceneObject ForGold() => Shop(Items, static () =>
    {
        BeNew();
        DecodeData.Set(GAMESTATE.GOLD, 2600);
    }, height: 0);

    [GalleryPage("Shop/Items with the sale of the day")]
    static SceneObject OnSale() => Shop(Items, static () =>
    {
        BeNew();
        WKEncryptedData.SetInt("DayTotalPlay", 10);
        // The day is taken when the action runs, so the sale is today's whenever the page is
        // opened.
        WKEncryptedData.SetInt("TimeSale", ItemManager.Now.DayOfYear);
        WKEncryptedData.SetInt("ItemSale", (int)SalePackType.DroneTicket);
    }, height: 0.5f);

    [GalleryPage("Shop/Packs of a newcomer")]
    static SceneObject FirstPacks() => Shop(Packs, BeNew);

    [GalleryPage("Shop/Packs of an owner")]
    static SceneObject LastPacks() => Shop(Packs, OwnAll);

    [GalleryPage("Shop/VIP of a newcomer")]
    static SceneObject FirstVip() => Vip(BeNew);

    [GalleryPage("Shop/VIP of an owner")]
    static SceneObject LastVip() => Vip(OwnAll);

    [GalleryPage("Shop/VIP with a gift")]
    static SceneObject VipGift() => Vip(static () =>
    {
        BeNew();
        // The points go in before ReCalcVip, which would otherwise reckon without them.
        Stored.AddCode(GAMESTATE.VIP_POINT, 60);
        InAppManager.ReCalcVip();
    });

    [GalleryPage("Shop/Videos of the day")]
    static SceneObject Videos() => Lent(BeNew, PopupPages.Page(UIVideoRecord.Show));

    [GalleryPage("Shop/A purchase")]
    static SceneObject Question() => Pay("crystal3", 110);

    [GalleryPage("Shop/Too little credit")]
    static SceneObject Refusal() => Pay("crystal7", 111);

    [GalleryPage("Shop/VIP points")]
    static SceneObject Points() => PopupPages.Page(static () => DialogGetVipPoint.Show(5));

    /// <summary>
    /// A height below 1 glides the list to that place, 0.3 seconds after the dialog is shown; the
    /// default of 1 leaves the list where it opens. Thus 0.5 is used for the sale and 0 for the
    /// gold items.
    /// </summary>
    static SceneObject Shop(int tab, Action player, float height = 1) => Lent(player, PopupPages.Page(() =>
    {
        InAppManager.Visit();
        DialogInapp.Show(tab, true, null, 1);
        if (height < 1)
            DialogInapp.Instance.After(0.3f, () => DialogInapp.Instance.scrollResources.GlideToPlace(new(0, height)));
    }));

    /// <summary>Once the store has told how much credit there is.</summary>
    static SceneObject Pay(string product, int pack) => Lent(BeNew, PopupPages.Page(() =>
    {
        InAppManager.Visit();
        // The purchase is put off by 0.2 seconds after the visit, so it does not run in the same
        // call.
        ZELPlugins.PopupManager.Instance.After(0.2f, () => InAppManager.PurchaseProduct(product, pack, IapStatus.BuyItem));
    }));

    static SceneObject Vip(Action player)
    {
        // Lent comes before the parts, so that the player stands on the page ahead of anything
        // VipController builds.
        var page = Lent(player, new("Page"));
        foreach (var part in VipController.Build())
            page.Add(part);
        return page;
    }

    /// <summary>
    /// Adds to the page it is given and returns that same object. Borrowed must go on before
    /// Player, since Player writes to the store as soon as it wakes.
    /// </summary>
    internal static SceneObject Lent(Action player, SceneObject page)
    {
        page.Add(new ResultPages.Borrowed());
        page.Add(new Player { be = player });
        return page;
    }

    static void BeNew()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 8);
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(3), 1);
    }

    /// <summary>
    /// WheelPages has its own players, but SkinPages borrows this one for the set of equipment.
    /// </summary>
    internal static void OwnAll()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 200);
        DecodeData.Set(GAMESTATE.VIP_POINT, 10_000);
        DecodeData.Set(GAMESTATE.SKIP_ADS_BUYED, 1);
        DecodeData.Set(GAMESTATE.GOLD, 128_400_000);
        DecodeData.Set(GAMESTATE.CRYSTAl, 98_400);
        // Follows the VIP points, from which the rank is reckoned.
        InAppManager.ReCalcVip();
        // Ships, packs and VIP levels are all counted from 1, with the last number included.
        for (var ship = 1; ship <= 15; ship++)
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
        for (var pack = 1; pack <= 10; pack++)
            WKEncryptedData.SetInt("BossPack" + pack, 1);
        for (var level = 1; level <= InAppManager.MostVip; level++)
            WKEncryptedData.SetInt("CollectVip" + level, VipRewards.Claimed);
        foreach (var card in new[] { GAMESTATE.CARD_POWER, GAMESTATE.CARD_DAMAGE, GAMESTATE.CARD_SUPER_TIME })
            ItemManager.RaiseCard(card, 3);
    }

    /// <summary>Once the store is lent, and before anything else begins.</summary>
    sealed class Player : Component
    {
        /// <summary>
        /// Must be set in the initializer, before the component is added: OnWake calls it without a
        /// check for null.
        /// </summary>
        public Action be;

        protected override void OnWake() => be();
    }
}
