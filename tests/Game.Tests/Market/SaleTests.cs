/*
 * Plays the offers of a test game and checks what each sale gives, when it ends and when it
 * returns. The constructor ties the machine clock to the field now, so a test moves time by
 * assigning now, then runs the game so that open dialogs and the calendar meet the new time. Saved
 * values such as ItemSale or DayTotalPlay are written directly to bring about a state. Purchases
 * mostly enter through InAppManager.Fulfil, past the confirm dialog; a few tests click their way
 * through it. xUnit builds a new instance for each case, so no case inherits the clock or saved
 * data set up by this constructor.
 */
using Torvane.Tests;
using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>Sales: what they sell, how long, and when they come again.</summary>
public sealed class SaleTests : IDisposable
{
    readonly TestGame game = new();
    /// <summary>
    /// A Wednesday, six hours before midnight. The clock lambdas read this field at each call, so a
    /// new value counts at once; tests rely on both the weekday and the hour.
    /// </summary>
    DateTime now = new(2027, 1, 20, 18, 0, 0);

    /// <summary>
    /// The clock is set before the scene loads, so that nothing in it starts on another time. With
    /// an offset of zero, local time and UTC are the same, and midnight in the game is midnight of
    /// now. Elapsed is derived from the same field, so both clocks move together.
    /// </summary>
    public SaleTests()
    {
        (MachineClock.Offset, MachineClock.UtcNow, MachineClock.Elapsed) = (static () => TimeSpan.Zero, () => now, () => (now - TestContent.Start).TotalSeconds);
        Web.Server = LocalWorld.Answer;
        DecodeData.Set(GAMESTATE.LEVEL, 40);
        WKEncryptedData.SetInt("DayTotalPlay", 10);
        game.Load("Test/Empty");
        // The value is dropped; only the read matters, and it takes place while the clock already
        // shows now.
        _ = ItemManager.Now;
        game.Run(1);
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The cards are asked for anew at each call, so the answer follows the present state. A
    /// missing card gives false here, while SignOf and Press throw on it.
    /// </summary>
    static bool HasCard(string name) => CardAttribute.Of(Shelf.Offers).Any(card => card.Name == name);

    /// <summary>
    /// Single throws if the card is missing or there twice, so a test that expects a card fails
    /// here and not at a later check.
    /// </summary>
    static int SignOf(string name) => CardAttribute.Of(Shelf.Offers).Single(card => card.Name == name).Sign();

    static void Press(string name) => CardAttribute.Of(Shelf.Offers).Single(card => card.Name == name).Press();

    /// <summary>
    /// Pilot 4 is owned in each row. Choice 5 adds a second pilot and leaves nothing owed, so the
    /// pair is (0, 2). With 0 or 4 the count stays at 1 and one free choice is owed, which gives
    /// (1, 1).
    /// </summary>
    [Theory]
    [InlineData(0, 1), InlineData(5, 0), InlineData(4, 1)] // nobody was chosen, a new pilot, one who has come another way since
    public void The_pilot_of_the_month_is_never_one_whom_the_player_has(int chosen, int owed)
    {
        ItemManager.SetPilotMonthly(chosen);
        PilotManager.SetPilotUnlock(4, 1, PilotSource.NONE, "");
        InAppManager.Fulfil(new() { id = "1", product = "monthlysale6", family = IapStatus.MonthlySale, pack = 6 });
        Assert.Equal((owed, 2 - owed), (UISelectPilotIAP.Owed, PilotManager.GetTotalPilotOwned()));
    }

    [Fact]
    public void Who_buys_the_pack_with_a_pilot_chooses_him_at_once()
    {
        // A Saturday on which the monthly sale runs. The constructor's Wednesday is replaced
        // before the game runs on.
        now = new(2027, 1, 9, 12, 0, 0);
        // This purchase goes through the confirm dialog and is paid from credit, unlike one that
        // enters by Fulfil.
        Credit.Have(100_000);
        InAppManager.Visit();
        game.Run(2);
        UIMonthlySale.Show();
        game.Settle();
        UIMonthlySale.Instance.ClickBuy(6);
        game.Settle();
        game.Press(DialogConfirm.Instance.YesButton);
        game.Run(1);
        // Each call moves the reward screens on by one; false means that none is left. Only then
        // is the choice of a pilot reached.
        while (UIRewardAll.GoOn())
        {
        }
        game.Settle();
        UISelectPilotIAP.Instance.ClickSelectPilot(7);
        game.Press(UISelectPilotIAP.Instance.btnDone);
        Assert.Equal((1, 0), (PilotManager.GetPilotUnlock(7), UISelectPilotIAP.Owed));
    }

    [Fact]
    public void Who_has_all_pilots_gets_something_else_for_one_that_he_has_paid()
    {
        UISelectPilotIAP.AddOwed();
        for (var pilot = 1; pilot <= SyncDataUtil.MAX_PILOT; pilot++)
            PilotManager.SetPilotUnlock(pilot, 1, PilotSource.NONE, "");
        // Called twice to show that a repetition adds nothing: after both calls there are 50
        // crystals, no debt and no open dialog.
        UISelectPilotIAP.ShowOwed();
        UISelectPilotIAP.ShowOwed();
        Assert.Equal((false, 0, 50), (UISelectPilotIAP.hasInstance, UISelectPilotIAP.Owed, DecodeData.Get(GAMESTATE.CRYSTAl))); // the choice could not be left
    }

    [Fact]
    public void The_pack_of_the_day_goes_once_its_ship_is_there()
    {
        const int Ship = 8;
        // Read before ItemSale is written, so that any choice the getter makes for the day is
        // already behind it and cannot replace the 13.
        _ = DailySale.Pack;
        WKEncryptedData.SetInt("ItemSale", 13);
        Assert.Equal(13, DailySale.Pack);
        // Ownership is written straight to the saved data, and the next read of Pack gives 0, no
        // pack, without the game running in between. Pack therefore has to be checked against
        // owned ships when it is read.
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(Ship), 1);
        Assert.Equal(0, DailySale.Pack);
    }

    [Fact]
    public void A_ship_from_an_offer_begins_the_next_battles_as_one_from_the_hangar_does()
    {
        InAppManager.Fulfil(new() { id = "1", product = "salepack7sale", family = IapStatus.Sale, pack = 7, isSale = true });
        // The battles and the starting ship are checked after Restore. Ship 6 goes with a
        // startShip of 5, one less than its number.
        UIChooseSpaceship.Restore(isCampaign: true);
        Assert.Equal((true, UIChooseSpaceship.FirstBattles, 5), (ItemManager.OwnsShip(6), ItemManager.GetNumSpaceShip(6), ItemManager.startShip));
    }

    [Theory]
    [InlineData(1, 5), InlineData(4, 3), InlineData(6, 1)]
    public void A_pack_of_the_month_is_sold_a_few_times(int pack, int most)
    {
        now = new(2027, 1, 9, 12, 0, 0);
        game.Run(2);
        // The loop looks once more than the pack may be bought. For pack 1 with a limit of 5, the
        // looks after 0 to 4 purchases show the price, and the sixth shows the text for owned. The
        // purchase comes after the check, so bought is the number made before this look.
        for (var bought = 0; bought <= most; bought++)
        {
            UIMonthlySale.Show();
            Assert.Equal(bought < most ? InAppManager.GetPrice($"monthlysale{pack}") : LocalizationManager.GetLocalizedValue("txt_owned"),
                UIMonthlySale.Instance.cards[pack - 1].price.amount.Text);
            InAppManager.Fulfil(new() { id = $"{bought}", product = $"monthlysale{pack}", family = IapStatus.MonthlySale, pack = pack });
        }
    }

    /// <summary>
    /// The two rows stand on either side of a limit: 120,000 gold still leads to pack 0, one more
    /// to pack 1.
    /// </summary>
    [Theory]
    [InlineData(120_000, 0), InlineData(120_001, 1)]
    public void A_flash_sale_that_may_not_open_waits_and_its_time_begins_with_the_first_look(int gold, int pack)
    {
        ItemManager.CountOffer();
        // With false the sale may not open by itself. It has to remain as a card on the shelf,
        // with sign -1 until it is looked at.
        FlashSaleManager.ShowGoldFlashSale(gold, false);
        Assert.False(UIFlashSale.hasInstance);
        now = now.AddHours(2);
        Assert.Equal(-1, SignOf("title_flash_sale"));
        Press("title_flash_sale");
        game.Settle();
        Assert.Equal(0, SignOf("title_flash_sale")); // he has seen it
        // Two hours have passed since the sale came up and 20 minutes are still left, so the
        // countdown starts with the press on the card.
        Assert.Equal((pack, 20), (UIFlashSale.Instance.idPack, (int)FlashSaleManager.TimeLeft(pack).TotalMinutes));
        // One minute beyond the 20. The game has to run for the open dialog to notice and close.
        now = now.AddMinutes(21);
        game.Run(1);
        Assert.Equal((false, false), (UIFlashSale.hasInstance, HasCard("title_flash_sale")));

        now = now.AddHours(23); // a day after it began, it may come again
        // 23 hours and 21 minutes after the first look, so still too early. The next hour makes it
        // 24 hours and 21 minutes, and the sale opens.
        FlashSaleManager.ShowGoldFlashSale(gold, true);
        Assert.False(UIFlashSale.hasInstance);
        now = now.AddHours(1);
        FlashSaleManager.ShowGoldFlashSale(gold, true);
        Assert.True(UIFlashSale.hasInstance);
        // The purchase counts packs from one, while idPack counts from zero, hence the added 1.
        InAppManager.Fulfil(new() { id = "1", product = "flash1", family = IapStatus.FlashSale, pack = pack + 1 });
        game.Run(1);
        Assert.False(UIFlashSale.hasInstance);
        FlashSaleManager.ShowGoldFlashSale(gold, true); // whoever buys need not wait
        Assert.True(UIFlashSale.hasInstance);
    }

    /// <summary>
    /// From 18:00, eight hours reach 02:00 of the next day, while six end at midnight. The rows
    /// thus cover a pack that outlasts the day and one that does not.
    /// </summary>
    [Theory]
    [InlineData((int)SalePackType.OfferPack, 8), InlineData((int)SalePackType.PackStone2, 6)]
    public void The_pack_of_the_day_lasts_eight_hours_or_till_midnight_and_is_sold_once(int pack, int hours)
    {
        _ = DailySale.Pack;
        WKEncryptedData.SetInt("ItemSale", pack);
        // Null means that the countdown has not begun. It starts when the card is pressed, not
        // when the pack is chosen.
        Assert.Null(DailySale.Left);
        Press("title_offer");
        Assert.Equal((pack, TimeSpan.FromHours(hours)), (DailySale.Pack, DailySale.Left));
        InAppManager.Fulfil(new() { id = "1", product = "salepack3sale", family = IapStatus.Sale, pack = pack, isSale = true });
        Assert.False(HasCard("title_offer"));
        now = now.AddDays(1);
        WKEncryptedData.SetInt("DayTotalPlay", 11);
        Assert.NotEqual(0, DailySale.Pack);
        Press("title_offer");
        // From 18:00 this leads to 03:00, past midnight and past eight hours, so the new pack is
        // over whichever of the two limits it has.
        now = now.AddHours(9);
        game.Run(1);
        Assert.Equal((0, false), (DailySale.Pack, DialogSaleItem.hasInstance));
    }

    [Fact]
    public void What_is_on_sale_is_not_offered_at_its_usual_price_too()
    {
        // OfferPack is both the pack shown before and the sale of the day. The dialog must still
        // open, but with another pack.
        ItemManager.showedPack = SalePackType.OfferPack;
        WKEncryptedData.SetInt("ItemSale", (int)SalePackType.OfferPack);
        ItemManager.SetDaySaleItem(9, (int)SalePackType.OfferPack);
        DialogSaleItem.ShowRandom(null, false);
        Assert.NotEqual(SalePackType.OfferPack, ItemManager.showedPack);
        Assert.True(DialogSaleItem.hasInstance);
    }

    [Fact]
    public void On_Sundays_the_gold_of_the_shop_counts_twice()
    {
        ItemManager.SetDaySaleNew(10);
        // The calendar is fetched while it is still Wednesday, so that it sees the date change
        // when the game runs after the jump.
        _ = Calendar.Instance;
        // Wednesday 20 January plus four days is Sunday the 24th.
        now = now.AddDays(4);
        game.Run(2);
        Assert.Equal((10, 8000), (DailySale.Pack, ShopPacks.Shown(4000)[0].Amount));
        // The heap of 4,000 pays 8,000 and is shown with its plain amount afterwards. The heap of
        // 13,000 has not been bought and still shows 26,000.
        InAppManager.Fulfil(new() { id = "1", product = "gold4000", family = IapStatus.BuyItem, pack = 4000 });
        Press("title_offer"); // each heap does so once, however often he looks
        Assert.Equal((8000, 4000, 26_000), (DecodeData.Get(GAMESTATE.GOLD), ShopPacks.Shown(4000)[0].Amount, ShopPacks.Shown(13_000)[0].Amount));
        now = now.AddDays(1);
        game.Run(2);
        Assert.Equal(4000, ShopPacks.Shown(4000)[0].Amount);
    }

    [Fact]
    public void On_a_Sunday_on_which_all_crystals_count_twice_gold_does_not()
    {
        ItemManager.SetDaySaleNew(10);
        _ = Calendar.Instance;
        // A Sunday that also falls into the days of isBlackFriday. That one wins: there is no pack
        // of the day, and 4,000 gold stay 4,000.
        now = new(2029, 11, 25, 18, 0, 0);
        game.Run(2);
        Assert.Equal((true, 0, 4000), (ItemManager.isBlackFriday, DailySale.Pack, ShopPacks.Shown(4000)[0].Amount));
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void Whoever_looks_at_the_offers_as_a_day_begins_gets_the_pack_of_that_day(bool looks)
    {
        ItemManager.SetDaySaleNew(3);
        _ = Calendar.Instance;
        game.Run(2);
        // Midnight exactly. With looks set, Pack is read before the game has run into the new day;
        // the order of the two must not change which pack comes out.
        now = now.Date.AddDays(1);
        if (looks)
            _ = DailySale.Pack;
        game.Run(2);
        Assert.Equal((int)SalePackType.PackStone7, DailySale.Pack);
    }

    [Fact]
    public void The_best_sale_has_other_packs_in_front_each_day_or_two()
    {
        now = new(2026, 12, 31, 18, 0, 0);
        var packs = new List<int>();
        for (var day = 0; day < 7; day++)
        {
            WKEncryptedData.SetInt("DayTotalPlay", 10 + day);
            // Switched on in each round, so that the order of packs is tested whether or not a
            // sale would be on at that date.
            GAMESTATE.isBestSale = true;
            BestSale.CheckBestSalePack(1);
            packs.Add(ItemManager.packBestSaling);
            now = now.AddDays(1);
        }
        Assert.Equal([4, 4, 7, 7, 2, 2, 3], packs);
        // Pack 0 ends the sale, and the doubling of crystals has to end with it.
        BestSale.Follow(0, 0, now);
        Assert.Equal((0, 0), (ItemManager.packBestSaling, WKEncryptedData.GetInt("x2Crystal")));
    }

    [Fact]
    public void What_a_best_sale_has_in_front_stays_there_as_long_as_it_says()
    {
        now = new(2027, 2, 25, 18, 0, 0); // one begins
        var kinds = new HashSet<int>();
        for (var look = 0; look < 14; look++)
        {
            var pack = Look();
            Assert.True(BestSale.KindLeft <= BestSale.Left);
            kinds.Add(pack);
            // This goes to 30 seconds before the announced end, where the pack must be unchanged.
            // The minute added afterwards leads 30 seconds past it, so the next round begins with
            // whatever follows.
            now += BestSale.KindLeft - TimeSpan.FromSeconds(30);
            Assert.Equal(pack, Look());
            now += TimeSpan.FromMinutes(1);
        }
        // Without this, a sale that showed one pack all along would pass the checks above.
        Assert.True(kinds.Count > 2);

        int Look()
        {
            game.Run(2);
            InAppManager.Visit();
            game.Step(3);
            return ItemManager.packBestSaling;
        }
    }

    [Theory, InlineData(1, true), InlineData(0, false)]
    public void The_last_package_of_a_best_sale_is_sold_in_the_shop_and_on_its_own_page(int left, bool isSold)
    {
        const int Pack = 2;
        Credit.Have(100_000);
        BestSale.Follow(Pack, 0, now.AddDays(6.5));
        ItemManager.packBestSaling = Pack;
        // Leaves exactly left packages for today: with 1 the buy button must ask for confirmation,
        // with 0 it must not. The question is never answered with yes, so the shop does not use up
        // the package that the page needs.
        ItemManager.SetBestSaleBuyedToday(SyncDataUtil.REMAIN_BEST_SALE_TODAY - left);
        BestSale.InShop.buy.Click();
        game.Settle();
        Assert.Equal(isSold, DialogConfirm.hasInstance);
        // Closes the dialog from the shop; otherwise hasInstance could still be true from there
        // when the page is checked.
        PopupManager.Instance.HideAllPopup(null);
        game.Settle();
        UIBestSale.Show(Pack, null);
        game.Settle();
        Scenes.Find<OfferFrame>().buy.Click();
        game.Settle();
        Assert.Equal(isSold, DialogConfirm.hasInstance);
    }

    [Fact]
    public void Nothing_of_the_best_sale_touches_a_newcomer()
    {
        WKEncryptedData.SetInt("DayTotalPlay", 2);
        _ = Calendar.Instance;
        BestSale.Follow(1, 0, now.AddDays(7));
        List<(int, int, int)> days = [];
        for (var day = 0; day < 2; day++)
        {
            now = now.AddDays(1);
            game.Run(2);
            // The count of days is read back and not written, as the calendar has to raise it from
            // 2 to 3 and 4 itself. On day 3 the sale that was running is gone; on day 4 one with
            // pack 4 and doubled crystals is there.
            days.Add((ItemManager.GetDayTotalPlay(), ItemManager.packBestSaling, WKEncryptedData.GetInt("x2Crystal")));
        }
        Assert.Equal([(3, 0, 0), (4, 4, 1)], days);
    }

    [Fact]
    public void Each_kind_of_pack_comes_up_in_a_best_sale_within_a_year()
    {
        var packs = new HashSet<int>();
        for (var day = 0; day < 365; day++, now = now.AddDays(1))
        {
            WKEncryptedData.SetInt("DayTotalPlay", 10 + day);
            ItemManager.CountOffer();
            InAppManager.Visit();
            game.Step(3);
            if (!BestSale.IsOn)
                continue;
            UIBestSale.Show(ItemManager.packBestSaling, null);
            // Pack and month are put into one number: pack 2 without a month gives 200, and pack 1
            // in month 3 gives 103. Hence the values from 101 to 199 at the end stand for pack 1
            // with a month.
            packs.UnionWith(BestSale.GroupOf(ItemManager.packBestSaling).Select(static pack => pack * 100 + BestSale.Month));
            // The page is closed before the next day, so that the following one opens on a free
            // screen.
            game.PressBack();
            game.Settle();
        }
        Assert.Superset(new HashSet<int> { 200, 300, 400, 500, 600, 700, 1500 }, packs);
        Assert.Contains(packs, static pack => pack > 100 && pack < 200); // of a month
    }

    /// <summary>The first credit is 2.00. One of them costs 2.99, the other 1.99.</summary>
    [Theory, InlineData(SalePackType.OfferPack, false), InlineData(SalePackType.FlowShip, true)]
    public void No_sale_opens_by_itself_that_the_player_cannot_pay(SalePackType pack, bool isShown)
    {
        WKEncryptedData.SetInt("ItemSale", (int)pack);
        // The day is written beside the pack, so that the pack counts as today's. Other tests read
        // DailySale.Pack first instead.
        WKEncryptedData.SetInt("TimeSale", ItemManager.Now.DayOfYear);
        InAppManager.Visit();
        game.Step(3);
        HomeController.ActiveSalePack();
        Assert.Equal(isShown, DialogSaleItem.hasInstance);
    }

    [Fact]
    public void One_of_three_thanks_can_be_chosen()
    {
        UIGrateful.Show();
        UIGrateful.Instance.ClickReward(2);
        // The second click must do nothing: the 2 crystals of the first remain, without gold or
        // pieces.
        UIGrateful.Instance.ClickReward(3);
        Assert.Equal((0, 2, 0), (DecodeData.Get(GAMESTATE.GOLD), DecodeData.Get(GAMESTATE.CRYSTAl), ItemManager.GetPiece()));
    }

    [Fact]
    public void The_piggy_bank_fills_with_battles_and_is_sold_as_it_stands()
    {
        DecodeData.Set(GAMESTATE.PIGGY_LEVEL, 2);
        ItemManager.SetPiggyEXPEarned(520);
        PiggyBank.Fill();
        // Of the 520 earned, 500 go into the bank and 20 wait for the next filling. The sum runs
        // over the slots 0 to 10.
        Assert.Equal((500, 20, 10), (ItemManager.GetPiggyEXP(), ItemManager.GetPiggyEXPEarned(), Enumerable.Range(0, 11).Sum(ItemManager.GetPiggyItem)));
        // Noted before the sale, which empties the bank and raises its level.
        var crystals = ItemManager.GetPiggyItem(0);
        InAppManager.Fulfil(new() { id = "1", product = "piggy2", family = IapStatus.PiggyBank, pack = 1 });
        Assert.Equal((4000, crystals, 3, 0, 1),
            (DecodeData.Get(GAMESTATE.GOLD), DecodeData.Get(GAMESTATE.CRYSTAl), ItemManager.GetPiggyLevel(), ItemManager.GetPiggyEXP(), PiggyBank.Content.Length));
        // Far more than fits. The bank must stop when full, with 70 in slot 0, however much is
        // still waiting.
        ItemManager.SetPiggyEXPEarned(100_000);
        for (var visit = 0; visit < 3; visit++)
            PiggyBank.Fill();
        Assert.True(PiggyBank.IsFull);
        Assert.Equal(70, ItemManager.GetPiggyItem(0));
    }

    [Fact]
    public void The_starter_pack_pays_one_day_at_a_time_and_three_in_all()
    {
        WKEncryptedData.SetInt("DayTotalPlay", 1);
        // Lives may be there already, so only the difference is checked.
        var lives = ItemManager.GetGoldenLife();
        InAppManager.Fulfil(new() { id = "1", product = "startpack3day", family = IapStatus.StartPack, pack = 1 });
        UIStarterPack3Day.Show(null);
        UIStarterPack3Day.Instance.ClickClaim();
        Assert.Equal((true, 3, 0), (ItemManager.OwnsShip(4), ItemManager.GetGoldenLife() - lives, ItemManager.GetMiniShip(1)));
        WKEncryptedData.SetInt("DayTotalPlay", 5); // whoever comes late claims the rest at once
        // Two days are left to claim, but there are four clicks. The other two must give nothing,
        // and the count stays at 3.
        for (var claim = 0; claim < 4; claim++)
            UIStarterPack3Day.Instance.ClickClaim();
        Assert.Equal((1, 1, true, 1),
            (ItemManager.GetMiniShip(1), ItemManager.GetEpicChest(), Inventory.GetUnlockShipSkin(4, 1), ItemManager.GetDroneSkin(1, 1)));
        Assert.Equal((3, false), (ItemManager.GetCountDayClaimed(), UIStarterPack3Day.IsOffered));
    }

    [Fact]
    public void The_last_call_for_the_starter_pack_leads_on_to_the_days_that_can_be_claimed()
    {
        var closed = 0;
        WKEncryptedData.SetInt("DayTotalPlay", 3);
        InAppManager.Visit();
        game.Step(3);
        // The callback counts how often the dialog reports that it was closed. After a purchase it
        // must stay at 0, since the player goes on to the page for claiming.
        UIRecommendStartpack.Show(() => closed++);
        game.Settle();
        game.Press(UIRecommendStartpack.Instance.Host.AllInChildren<PushButton>().Single(static button => button.Text == InAppManager.GetPrice("startpack3sub")));
        game.Settle();
        DialogConfirm.Instance.YesButton.Click();
        game.Run(2);
        while (UIRewardAll.GoOn())
            game.Run(1);
        // The purchase has claimed the first day already, so the press below makes it two.
        Assert.Equal((0, 1), (closed, ItemManager.GetCountDayClaimed()));
        game.Press(UIStarterPack3Day.Instance.btnClaim);
        Assert.Equal((2, false), (ItemManager.GetCountDayClaimed(), UIRecommendStartpack.hasInstance));
    }

    /// <summary>A newcomer, a player on a Saturday of the monthly sale, and one who owns everything.</summary>
    [Theory]
    [InlineData(5, 1, false), InlineData(60, 30, false), InlineData(200, 400, true)]
    public void Each_card_opens_its_offer_and_back_closes_it(int level, int days, bool ownsAll)
    {
        now = new(2027, 1, 9, 12, 0, 0);
        DecodeData.Set(GAMESTATE.LEVEL, level);
        WKEncryptedData.SetInt("DayTotalPlay", days);
        // ownsAll is part of the loop's condition, so for the other players no ship is added.
        for (var ship = 1; ownsAll && ship <= SyncDataUtil.MAX_SHIP; ship++)
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
        DecodeData.Set("FirstBuyInapp", 1);
        ItemManager.CountOffer();
        game.Load("Home");
        game.Run(2);
        // Popups that the home scene opened by itself are removed, as the loop below expects each
        // card to open exactly one on a free screen.
        PopupManager.Instance.HideAllPopup(static () => { });
        game.Settle();
        // Taken once before the loop, since looking at an offer may change the shelf while it is
        // being walked through.
        var cards = CardAttribute.Of(Shelf.Offers);
        Assert.InRange(cards.Length, ownsAll ? 7 : level == 60 ? 9 : 1, 20);
        foreach (var card in cards)
        {
            card.Press();
            game.Settle();
            game.Run(1);
            Assert.True(PopupManager.Instance.popupStacks.Count == 1, card.Name);
            game.PressBack();
            game.Settle();
            Assert.True(PopupManager.IsScreenFree, card.Name);
        }
    }
}
