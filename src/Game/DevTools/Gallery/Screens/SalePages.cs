/*
 * Shows the game's offers to players at different points: BeNew for a newcomer, Play for a regular
 * one, OwnAll for one who has everything, and Shards for one with Chrono pieces. Offer joins such
 * a set-up with a popup and visits the store after the set-up, and Cards does the same for the
 * page of offer cards. Some things need a moment after that visit, so AfterStore, Late and Date
 * wait a fraction of a second before they act. On is for offers tied to the calendar: its Date
 * component moves the game's clock for as long as the page is open.
 */
namespace Torvane;

/// <summary>The gallery's pages on offers: as they first come, and to one who owns everything.</summary>
static class SalePages
{
    const int Veteran = 30;

    [GalleryPage("Offers/Page of a newcomer")]
    static SceneObject FirstCards() => Cards(BeNew);

    [GalleryPage("Offers/Page of a player")]
    static SceneObject Cards() => Cards(Play);

    [GalleryPage("Offers/Page of an owner")]
    static SceneObject LastCards() => Cards(OwnAll);

    [GalleryPage("Offers/Starter pack")]
    static SceneObject Starter() => Offer(BeNew, static () => UIStarterPack3Day.Show(null));

    [GalleryPage("Offers/Starter pack, second day")]
    static SceneObject StarterAgain() => Offer(static () =>
    {
        // BeNew writes 1 as the days played, so the 2 for the second day has to come after it.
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

    /// <summary>
    /// Opened through AfterStore, as this popup has to wait until the store has been visited.
    /// </summary>
    [GalleryPage("Offers/Best sale")]
    static SceneObject Best() => Offer(Play, static () => AfterStore(static () => UIBestSale.Show(1, null)));

    [GalleryPage("Offers/Best sale, doubled crystals")]
    static SceneObject BestDoubled() => Offer(Play, static () => AfterStore(static () => UIBestSale.Show(4, null)));

    [GalleryPage("Offers/Flash sale")]
    static SceneObject Flash() => Offer(Play, static () => FlashSaleManager.ShowStoneFlashSale(3, true));

    [GalleryPage("Offers/Monthly sale")]
    static SceneObject Monthly() => On(new(2027, 1, 9), Play, UIMonthlySale.Show);

    [GalleryPage("Offers/Piggy bank")]
    static SceneObject Piggy() => Offer(static () =>
    {
        Play();
        // The EXP is set before Fill is called, so that the bank is filled from the new amount.
        ItemManager.SetPiggyEXPEarned(700);
        PiggyBank.Fill();
    }, UIPiggyBank.Show);

    [GalleryPage("Offers/Piggy bank, full")]
    static SceneObject FullPiggy() => Offer(static () =>
    {
        OwnAll();
        // Raises the bank's level before the EXP and the filling, so that both are reckoned at the
        // level shown.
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

    [GalleryPage("Offers/Thanks")]
    static SceneObject Thanks() => Offer(static () =>
    {
        Play();
        WKEncryptedData.SetInt("ClaimGrateful1", 1);
        Stored.AddCode(GAMESTATE.VIP_POINT, 6);
        WKEncryptedData.SetInt("ShowGrateful", 1); // since he had no points
        // The countdown is stored as its end, 20 hours from now, so time is left on it when the
        // popup opens.
        ItemManager.WriteTimestamp("CountDownGrateful", ItemManager.Now.AddHours(20));
    }, UIGrateful.Show);

    [GalleryPage("Offers/Subscriptions")]
    static SceneObject Subscriptions() => Offer(Play, static () => UiSubscription.Show(SubscriptionState.GoldenSubscription, null));

    [GalleryPage("Offers/Subscriptions, legendary")]
    static SceneObject Legendary() => Offer(Play, static () => UiSubscription.Show(SubscriptionState.LegendarySubscription, null));

    [GalleryPage("Offers/Subscriptions, battle")]
    static SceneObject OfBattles() => Offer(Play, static () => UiSubscription.Show(SubscriptionState.BattleSubscription, null));

    [GalleryPage("Offers/Subscriptions, owned")]
    static SceneObject Owned() => Offer(OwnAll, static () => UiSubscription.Show(SubscriptionState.CrystalSubcription, null));

    [GalleryPage("Offers/Subscription of a profile")]
    static SceneObject Benefit() => Offer(OwnAll, static () => UiSubscriptionBenefit.Show(SubscriptionState.GoldenSubscription));

    [GalleryPage("Offers/Monthly packs")]
    static SceneObject Months() => Offer(Play, static () => UIMonthlySubscription.Show(null));

    [GalleryPage("Offers/Monthly packs, owned")]
    static SceneObject MonthsOwned() => Offer(OwnAll, static () => UIMonthlySubscription.Show(null));

    [GalleryPage("Offers/Offer of the day")]
    static SceneObject LiveOps() => Offer(static () =>
    {
        // Play comes first, since it unlocks ship 1, the one this skin's offer refers to.
        Play();
        Rentmanager.HandleLiveOps(new() { id = 1, reference = GAMESTATE.SKIN + "11", referenceShip = UpgradeWP.GetSpaceShipPrefsNew(1), price = 150 });
    }, UILiveOps.Show);

    [GalleryPage("Offers/Rent")]
    static SceneObject Rent() => On(new(2027, 1, 9), static () =>
    {
        Play();
        Rentmanager.offer = new() { index = 7, _price1 = 5, _price2 = 25 };
    }, UIRentGun.Show);

    [GalleryPage("Offers/Torvane shop")]
    static SceneObject Torvane() => Offer(Play, UITorvaneShop.Show);

    [GalleryPage("Offers/Torvane shop, sold out")]
    static SceneObject TorvaneBought() => Offer(static () =>
    {
        OwnAll();
        // Packs are numbered from 1 here, and 27 is included.
        for (var pack = 1; pack <= 27; pack++)
            ItemManager.SetPackBuyed(pack, 1);
    }, UITorvaneShop.Show);

    [GalleryPage("Offers/Torvane shop, choice")]
    static SceneObject Choice() => Offer(static () =>
    {
        Play();
        // Writes down three choices as owed; ShowOwed then opens the popup for them, so without
        // this line there would be nothing to choose.
        UISelectMatrixPiece.Owe(MatrixRank.RANK_S, 3);
    }, UISelectMatrixPiece.ShowOwed);

    [GalleryPage("Offers/Chrono page")]
    static SceneObject Chrono() => Offer(Shards, static () => AfterStore(UIShopChrono.Show));

    [GalleryPage("Offers/Chrono gear")]
    static SceneObject ChronoGear() => Offer(Shards, UIChronoShop.Show);

    [GalleryPage("Offers/Chrono gear, all of it")]
    static SceneObject ChronoGearOwned() => Offer(static () =>
    {
        OwnAll();
        ItemManager.SetShieldUnlocked_LA(true);
        ItemManager.SetShieldAugmented_LA(true);
    }, UIChronoShop.Show);

    [GalleryPage("Offers/Chrono pieces")]
    static SceneObject ChronoStack() => Offer(Shards, UIChronoStack.Show);

    /// <summary>
    /// Takes the first item of the list, to which the loop in Shards gives 0 parts, so its transfer
    /// starts from nothing.
    /// </summary>
    [GalleryPage("Offers/Chrono fragments")]
    static SceneObject ChronoTransfer() => Offer(Shards, static () => UIChronoTransfer.Show(ChronoNormalShopConfig.instance.listPastItems[0]));

    [GalleryPage("Offers/Chrono trader")]
    static SceneObject ChronoTrader() => Offer(Shards, UIChronoTrader.Show);

    /// <summary>
    /// A regular player with some of everything for the Chrono shops, on top of what Play sets.
    /// </summary>
    static void Shards()
    {
        Play();
        ItemManager.SetChronoShard(60, TransactionSource.Chrono, "gallery");
        // The remainder spreads the parts, so items in a row have 0, 1, 2, 3 and then 0 again, and
        // the page shows different stages side by side.
        foreach (var (item, i) in ChronoNormalShopConfig.instance.listPastItems.Select(static (item, i) => (item, i)))
            ItemManager.SetPartChrono(item.typeReward, i % 4);
        // Universal is included as the last rarity. The amounts fall as the rarity rises: 9 for
        // the first, 8 for the next, and so on.
        for (var rare = 0; rare <= ChronoManager.Universal; rare++)
            ItemManager.SetPartChrono(ChronoManager.FragmentOf(rare), 9 - rare);
    }

    /// <summary>
    /// Like Offer, but for a given day. The popup page gets an empty action, because the real one
    /// must not run before the clock has moved; Date runs it instead.
    /// </summary>
    static SceneObject On(DateTime day, Action player, Action open)
    {
        var page = Offer(player, static () => { });
        page.Add(new Date { day = day, open = open });
        return page;
    }

    /// <summary>
    /// The player is set up before the store is visited, so that the visit already sees his level
    /// and what he owns.
    /// </summary>
    static SceneObject Offer(Action player, Action open) => ShopPages.Lent(() =>
    {
        player();
        InAppManager.Visit();
    }, PopupPages.Page(open));

    /// <summary>
    /// Waits 0.2 seconds on the popup manager rather than on the page, whose object is out of reach
    /// from here.
    /// </summary>
    static void AfterStore(Action open) => ZELPlugins.PopupManager.Instance.After(0.2f, open);

    /// <summary>
    /// The cards are a screen and no popup, so this uses a canvas of its own; Late fills it a
    /// little later.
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

    /// <summary>
    /// A player well past the start: level 60, many days played, and the first five ships owned.
    /// </summary>
    static void Play()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        WKEncryptedData.SetInt("DayTotalPlay", Veteran);
        for (var ship = 1; ship <= 5; ship++)
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
    }

    static void OwnAll()
    {
        // The class name is needed: without it the method would call itself without end.
        ShopPages.OwnAll();
        WKEncryptedData.SetInt("DayTotalPlay", 400);
        foreach (var keys in SubscriptionKeys.All)
        {
            WKEncryptedData.SetInt(keys.Active, 1);
            // A subscription needs both its active mark and an end that lies ahead, so each runs
            // for 12 more days.
            ItemManager.WriteTimestamp(keys.End, ItemManager.Now.AddDays(12));
        }
        for (var pack = 0; pack < MonthlySubscriptionManager.Packs; pack++)
            MonthlySubscriptionManager.UnlockSub(pack, "gallery");
    }

    /// <summary>What is there only on some days. The clock goes right again with the page.</summary>
    sealed class Date : Component
    {
        public DateTime day;
        public Action open;

        /// <summary>
        /// The clock as it was when the component was made, kept both to build the moved clock on
        /// and to put back at the end.
        /// </summary>
        readonly Func<double> elapsed = MachineClock.Elapsed;

        protected override void OnBegin() => After(0.4f, () =>
        {
            // Measured before the clock is replaced, while Now is still the real time. With the
            // day ten days off it is 864,000 seconds; for a day gone by it is negative and the
            // clock goes back.
            var ahead = (day - ItemManager.Now).TotalSeconds;
            // Calls the kept function and not MachineClock.Elapsed, which would by then be this
            // lambda and call itself for ever. Only an offset is added, so time still runs and
            // countdowns move.
            MachineClock.Elapsed = () => elapsed() + ahead;
            open();
        });

        /// <summary>
        /// Holds even if the page closes before the 0.4 seconds are over: the clock is then set to
        /// what it already is.
        /// </summary>
        protected override void OnDestroyed() => MachineClock.Elapsed = elapsed;
    }

    /// <summary>The cards, once the store has told what it sells.</summary>
    sealed class Late : Component
    {
        /// <summary>
        /// The list is made inside the delayed action, not before, because it reads the offers at
        /// the moment it is built.
        /// </summary>
        protected override void OnBegin() => After(0.3f, () => Host.Add(CardPage.List(CardAttribute.Of(Shelf.Offers), 1100).Host));
    }
}
