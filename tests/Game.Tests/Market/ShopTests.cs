/*
 * Opens the shop in a test game and buys there as a player would, then checks saved data, credit
 * and the cards that remain. The constructor gives credit, level and a ship, lets the visit be
 * answered, and opens tab 3; tests change tabs through the buttons at the foot. Cards are found by
 * the price written on them, so a changed price or label shows up as a card that cannot be found.
 * Purchases go through the confirm dialog, or straight through InAppManager.Fulfil where only the
 * outcome matters.
 */
namespace Torvane;

/// <summary>The shop, as a player meets it.</summary>
public sealed class ShopTests : IDisposable
{
    readonly TestGame game = new();

    /// <summary>
    /// Credit, server and level come before the visit, and the steps after it let the answer arrive
    /// before the shop is opened.
    /// </summary>
    public ShopTests()
    {
        Credit.Have(1000);
        Web.Server = LocalWorld.Answer;
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(3), 1);
        InAppManager.Visit();
        game.Step(2);
        DialogInapp.Show(3, true, null, 1);
        game.Settle();
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Looked up at each use and not kept, so it is still right after a restart or when the shop is
    /// opened again.
    /// </summary>
    static DialogInapp Shop => DialogInapp.Instance;

    /// <summary>
    /// Takes the first card with exactly this text and throws if there is none. Where several share
    /// a price, their order on the page decides.
    /// </summary>
    ShopCard Card(string price) => Shop.scrollResources.Host.AllInChildren<ShopCard>().First(card => card.price.amount.Text == price);

    [Fact]
    public void The_free_crystal_comes_once_a_day_and_the_gold_after_a_pause()
    {
        for (var video = 0; video < 2; video++)
        {
            // Both rounds ask for the same text. Once the crystal has been taken its card no
            // longer reads VIDEO, so the second round finds the gold.
            game.Press(Card("VIDEO"));
            game.Watch();
            game.RunUntil(UIRewardAll.IsShowing, 2);
            while (UIRewardAll.GoOn())
            {
            }
        }
        Assert.Equal((1, true), (DecodeData.Get(GAMESTATE.CRYSTAl), DecodeData.Get(GAMESTATE.GOLD) >= 1000));
        Assert.DoesNotContain(Shop.scrollResources.Host.AllInChildren<ShopCard>(), static card => card.price.amount.Text == "VIDEO");
    }

    [Fact]
    public void The_sale_of_the_day_is_sold_by_the_shop_as_well()
    {
        // The sale is written before the tab is pressed, because the page is filled with what is
        // on sale at that moment.
        WKEncryptedData.SetInt("DayTotalPlay", 10);
        WKEncryptedData.SetInt("TimeSale", ItemManager.Now.DayOfYear);
        WKEncryptedData.SetInt("ItemSale", (int)SalePackType.DroneTicket);
        game.Press(Shop.page.foot.buttons[1]);
        game.Settle();
        Card(InAppManager.GetPrice("salepack4sale")).Click();
        Confirm();
        Assert.Equal((20, 0), (ItemManager.GetTicketMiniship(), DailySale.Pack));
    }

    [Fact]
    public void What_is_bought_over_the_shop_is_not_sold_twice()
    {
        game.Press(Shop.page.foot.buttons[1]);
        game.Settle();
        // Checked first, so that the absence below is due to the purchase and not to a label that
        // never existed. The page is not refreshed by the test: the shop has to take the card away
        // itself.
        Assert.Contains(Shop.scrollResources.Host.AllInChildren<ShopCard>(), IsWithoutVideos);
        InAppManager.Fulfil(new() { id = "1", product = "skipads", family = IapStatus.SkipAds, pack = 1 });
        Assert.DoesNotContain(Shop.scrollResources.Host.AllInChildren<ShopCard>(), IsWithoutVideos);

        static bool IsWithoutVideos(ShopCard card) => card.amount.Text == "Skip all videos";
    }

    [Fact]
    public void Cards_are_not_sold_to_who_has_learned_as_much()
    {
        game.Press(Shop.page.foot.buttons[2]);
        Assert.True(HasCards());
        foreach (var (talent, level) in new[] { (TalentID.POWER_UP, 3), (TalentID.DAMAGE, 9), (TalentID.SUPER_TIME, 9) })
            ItemManager.SetTalentLevel(talent, level, TalentSource.NONE, "");
        // Talents were changed behind the page's back. Going to another tab and returning fills it
        // anew.
        game.Press(Shop.page.foot.buttons[1]);
        game.Press(Shop.page.foot.buttons[2]);
        Assert.False(HasCards());

        // These packs are known by the picture of the reward, as neither price nor text would tell
        // them apart reliably.
        static bool HasCards() => Shop.scrollResources.Host.AllInChildren<PackCard>().Any(static card =>
            card.Host.AllInChildren<Image>().Any(static image => image.Picture == RewardLook.Of(TypeRewardAll.CARD_DAMAGE_GOLD).Icon));
    }

    [Fact]
    public void Who_lacks_crystals_gets_as_many_for_his_credit_as_in_the_shop()
    {
        // This pack holds 20 crystals, or 40 when doubled, as
        // The_first_crystals_of_a_pack_come_twice shows. For 30 missing crystals it is enough only
        // when doubled.
        const int Pack = 110;
        WKEncryptedData.SetInt("x2Crystal", 1);
        ItemManager.SetOneTimeOffer(Pack);
        DecodeData.Set(GAMESTATE.CRYSTAl, 0);
        UIDialogBuyItem.ShowNotEnoughCrystal(30);
        game.Settle();
        game.Press(UIDialogBuyItem.Instance.btnBuy);
        Confirm();
        Assert.Equal(40, DecodeData.Get(GAMESTATE.CRYSTAl));
    }

    /// <summary>
    /// Expects that a buy button has just been pressed. The dialog has to settle before its button
    /// can be clicked, and the run afterwards lets the purchase go through.
    /// </summary>
    void Confirm()
    {
        game.Settle();
        DialogConfirm.Instance.YesButton.Click();
        game.Run(2);
    }

    /// <summary>Also while the first purchase of a heap is doubled.</summary>
    [Fact]
    public void A_larger_heap_of_crystals_costs_less_for_each()
    {
        (int Amount, decimal Each) last = (0, decimal.MaxValue);
        for (var heap = 0; heap < 6; heap++)
        {
            // Asking for one crystal more than the last heap held leads to the next larger one:
            // after a heap of 40, for 41. The start with 0 crystals at the highest possible price
            // lets the first heap pass.
            var (pack, product) = DialogInapp.CrystalsFor(last.Amount + 1);
            var amount = ShopPacks.Shown(pack)[0].Amount;
            var each = (decimal)Product.Price(product) / amount;
            Assert.True(amount > last.Amount && each < last.Each, $"{amount} crystals: {each:0.000} each");
            last = (amount, each);
        }
    }

    [Fact]
    public void A_stone_is_free_every_third_day()
    {
        game.Press(Shop.page.foot.buttons[1]);
        Card("FREE").Click();
        game.Step(2);
        // Which of the ten kinds of stone comes is left open, so the sum over them is checked.
        Assert.Equal(1, Enumerable.Range(1, 10).Sum(ItemManager.GetEvolveStone));
        Assert.False(FreeStone.IsReady);
        // A little more than three days, to be clear of the limit. Both clocks are moved by the
        // same span, so that they agree.
        var later = TimeSpan.FromDays(3.1);
        (MachineClock.UtcNow, MachineClock.Elapsed) = (() => DateTime.UtcNow + later, () => later.TotalSeconds);
        Assert.True(FreeStone.IsReady);
    }

    [Fact]
    public void Gold_buys_one_booster_or_one_flight_at_a_time()
    {
        // Exactly 4,000 + 2,000 + 1,500. Ending at 0 shows that each price was taken once, and the
        // prices still on the shelf must then be marked as too high.
        DecodeData.Set(GAMESTATE.GOLD, 7500);
        game.Press(Shop.page.foot.buttons[1]);
        var shelf = Shop.scrollResources.Host.InChildren<ItemController>();
        foreach (var price in new[] { "4,000", "2,000", "1,500" })
        {
            shelf.Host.AllInChildren<ShopCard>().First(card => card.price.amount.Text == price).Click();
            game.Step(2);
            game.Press(DialogConfirm.Instance.YesButton);
            game.Step(2);
        }
        Assert.Equal((0, 1, 1, 1), (DecodeData.Get(GAMESTATE.GOLD), ItemManager.numBoom, ItemManager.numSuper, ItemManager.GetNumSpaceShip(4)));
        Assert.All(shelf.Host.AllInChildren<ShopCard>(), static card => Assert.Equal(Ink.Danger, card.price.amount.Tint));
    }

    /// <summary>
    /// Late gold finds no ship any more to go into. Who turns crystals into gold first must not get more chests than for the crystals themselves.
    /// </summary>
    [Fact]
    public void Who_has_won_the_campaign_buys_chests_for_gold()
    {
        var price = GameText.Grouped(ItemController.goldMythicalChest);
        game.Press(Shop.page.foot.buttons[1]);
        // The campaign is not won yet, so the chest must not be on the page for gold.
        Assert.DoesNotContain(Shop.scrollResources.Host.AllInChildren<ShopCard>(), card => card.price.amount.Text == price);

        DecodeData.Set(GAMESTATE.LEVEL, SyncDataUtil.MAX_LEVEL);
        DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + SyncDataUtil.MAX_LEVEL, 1);
        // One more than the price, so that the 1 left over shows the exact price was taken.
        DecodeData.Set(GAMESTATE.GOLD, ItemController.goldMythicalChest + 1);
        // The shop is already open and the saved data changed beneath it, so it has to be filled
        // again to offer the chest.
        DialogInapp.Refresh();
        game.Settle();
        Card(price).Click();
        game.Settle();
        game.Press(DialogConfirm.Instance.YesButton);
        game.Settle();
        Assert.Equal((1, 1), (DecodeData.Get(GAMESTATE.GOLD), ItemManager.GetChest(TypeChest.MythicalChest)));
        // The division is done in floating point; with whole numbers, a price below 100 would
        // become 0 and the comparison would say nothing.
        Assert.True(ItemController.goldMythicalChest > Chests.Price(TypeChest.MythicalChest) / 100f * ExchangeItemButton.GoldFor(140, 10_000, 140_000));
    }

    [Theory, InlineData(0), InlineData(1), InlineData(2)]
    public void A_page_that_is_filled_anew_stays_where_it_was(int tab)
    {
        game.Press(Shop.page.foot.buttons[tab]);
        game.Settle();
        // A place away from the top, so that a page which jumps back to its beginning is noticed.
        Shop.scrollResources.Place = new(0, 0.4f);
        DialogInapp.Refresh();
        game.Step(2);
        Assert.Equal(0.4f, Shop.scrollResources.Place.Y, 0.01f);
    }

    [Fact]
    public void Who_buys_pieces_of_the_week_s_skin_reads_whose_it_is_and_how_many_it_takes()
    {
        const int Week = 13;
        ItemManager.SetSkinMatrixSaling(Week);
        DecodeData.Set(GAMESTATE.CRYSTAl, 50);
        game.Press(Shop.page.foot.buttons[1]);
        game.Settle();
        Card("50").Click();
        game.Settle();
        // Here 50 is the number of pieces the skin takes, not the price of the card. Nothing is
        // bought, so the player still has 0.
        Assert.Contains(DialogConfirm.Instance.Host.AllInChildren<Label>(), static label => label.Text == "Star Comet: 0/50 pieces");
    }

    [Fact]
    public void The_next_ship_and_each_boss_pack_are_sold_once()
    {
        game.Press(Shop.page.foot.buttons[2]);
        Assert.Equal([1, 2], BossPacks.Available);
        // Both are read before buying: once the ship is owned, Ships.Next would name another one.
        // The first two cards are that ship and boss pack 1, which is why only pack 2 remains.
        var (ship, wares) = (Ships.Next, Shop.scrollResources.Host.AllInChildren<PackCard>());
        foreach (var ware in wares[..2])
        {
            ware.buy.Click();
            game.Press(DialogConfirm.Instance.YesButton);
            game.Step(3);
            while (UIRewardAll.GoOn())
            {
            }
            game.PressBack(); // the points
        }
        // Going back must have closed only what lay over the shop, so the shop itself is still
        // shown.
        Assert.Equal((true, true), (ItemManager.OwnsShip(ship), Shop.IsShowed));
        Assert.Equal([2], BossPacks.Available);
    }

    [Fact]
    public void Without_a_sale_of_the_day_no_pack_is_called_so()
    {
        game.Press(Shop.page.foot.buttons[2]);
        Assert.Equal(0, DailySale.Pack);
        Assert.DoesNotContain(Shop.scrollResources.Host.AllInChildren<Label>(), static label => label.Text == LocalizationManager.GetLocalizedValue("title_offer"));
    }

    [Theory]
    [InlineData(1), InlineData(2), InlineData(3)]
    public void All_that_costs_credit_comes_for_its_price(int tab)
    {
        // The restart drops what the constructor set up, so credit, server, level and the open
        // shop have to be made again.
        game.Restart();
        Credit.Have(1_000_000);
        Web.Server = LocalWorld.Answer;
        DecodeData.Set(GAMESTATE.LEVEL, 200);
        DecodeData.Set(GAMESTATE.SKIP_ADS_BUYED, 1);
        WKEncryptedData.SetInt("x2Gold", 1);
        InAppManager.Visit();
        game.Step(2);
        DialogInapp.Show(tab, true, null, 1);
        game.Settle();
        // From the last ware to the first, with the list read anew each time. A ware that
        // disappears when sold then leaves the places before it unchanged; counting upwards would
        // skip its neighbour.
        for (var i = Wares().Count - 1; i >= 0; i--)
        {
            var (price, click) = Wares()[i];
            var credit = InAppManager.Credit;
            click();
            game.Press(DialogConfirm.Instance.YesButton);
            game.Step(3);
            // The credit that has gone must read exactly as the price on the card did, and a
            // reward must be on show.
            Assert.Equal((price, true), (Product.Write(credit - InAppManager.Credit), UIRewardAll.IsShowing()));
            while (UIRewardAll.GoOn())
            {
            }
            game.PressBack(); // the points
        }

        // A point in the price marks a card sold for credit, such as 2.99. Prices in gold or
        // crystals are whole numbers, such as 4,000, and are left out.
        static List<(string Price, Action Click)> Wares() =>
        [
            .. Shop.scrollResources.Host.AllInChildren<PackCard>().Select(static card => (card.buy.Text, (Action)card.buy.Click)),
            .. Shop.scrollResources.Host.AllInChildren<ShopCard>().Where(static card => card.price.amount.Text.Contains('.'))
            .Select(static card => (card.price.amount.Text, (Action)card.Click)),
        ];
    }

    [Fact]
    public void A_pack_of_stones_is_sold_once_a_day()
    {
        const int Stones = 55;
        InAppManager.Fulfil(new() { id = "1", product = "stonemid", family = IapStatus.BuyItem, pack = Stones });
        Assert.True(ShopPacks.IsSoldOut(Stones));
        // Moves the game to the next day; the pack may be sold again only after the calendar has
        // been run.
        MachineClock.UtcNow = static () => DateTime.UtcNow.AddDays(1);
        _ = Calendar.Instance;
        game.Run(2);
        Assert.False(ShopPacks.IsSoldOut(Stones));
    }

    [Fact]
    public void The_gold_is_in_view_for_who_asks_for_gold()
    {
        // The constructor opened the same tab with 1 as the last argument. With 0 the page must
        // stand at its very top.
        DialogInapp.Show(3, true, null, 0);
        game.Run(2);
        Assert.Equal(0, Shop.scrollResources.Place.Y, 0.01);
    }

    [Fact]
    public void The_first_crystals_of_a_pack_come_twice()
    {
        // The first purchase gives 40, the second adds the plain 20 and makes 60. Each has its own
        // id, so they count as two purchases.
        foreach (var expected in new[] { 40, 60 })
        {
            InAppManager.Fulfil(new() { id = $"{expected}", product = "crystal3", family = IapStatus.BuyItem, pack = 110 });
            Assert.Equal(expected, DecodeData.Get(GAMESTATE.CRYSTAl));
        }
    }

    [Fact]
    public void Pieces_of_the_skin_of_the_week_are_sold_once()
    {
        const int Price = 300;
        ItemManager.ResetNowDayMatrix();
        var (rank, item) = Inventory.FindMatrixItem(ItemManager.GetMatrixSkin(ItemManager.GetSkinMatrixSaling()));
        // Enough for two purchases, so it is not a lack of crystals that removes the card after
        // the first. Half of it must be left.
        GoldInapp.UpdateCrystal(2 * Price, CollectCrystal.Chest, "", true, "", TransactionSource.Chest);
        game.Press(Shop.page.foot.buttons[1]);
        Card($"{Price}").Click();
        game.Settle();
        game.Press(DialogConfirm.Instance.YesButton);
        game.Settle();
        Assert.Equal((7, Price), (ItemManager.GetValueItem(rank, item), DecodeData.Get(GAMESTATE.CRYSTAl)));
        Assert.DoesNotContain(Shop.scrollResources.Host.AllInChildren<ShopCard>(), static card => card.price.amount.Text == $"{Price}");
        // Begins the sale of the pieces anew. Card throws if the price has not come back, so the
        // last line checks just that.
        ItemManager.ResetNowDayMatrix();
        DialogInapp.Refresh();
        Assert.NotNull(Card($"{Price}"));
    }

    [Fact]
    public void Crystals_buy_boosters_once_for_each_yes()
    {
        GoldInapp.UpdateCrystal(9, CollectCrystal.Chest, "", true, "", TransactionSource.Chest);
        game.Press(Shop.page.foot.buttons[1]);
        Card("5").Click();
        game.Settle();
        // The button is kept, because it is clicked again after the first press has answered the
        // dialog. Of 9 crystals 4 must be left, so the price of 5 was taken once.
        var yes = DialogConfirm.Instance.YesButton;
        game.Press(yes);
        yes.Clicked();
        game.Settle();
        ItemManager.UpdateNumPower(true);
        Assert.Equal((10, 4), (ItemManager.numPower, DecodeData.Get(GAMESTATE.CRYSTAl)));
        Assert.InRange(ExchangeItemButton.GoldFor(100, 100, 1000), 100_000, 250_000);
    }
}
