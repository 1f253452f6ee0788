/*
 * Fills the column that Open makes for the lit tab, one method for each page, with cards in the
 * order in which they are added. The state of the player is read while filling, so a change shows
 * after Refresh has built the page anew. The tables pair a pack number with its product;
 * InappButton turns the rows of crystals, gold and items into cards, and PackCard those of packs.
 */
namespace Torvane;

// What lies on the three pages.
public partial class DialogInapp
{
    /// <summary>Each pack with its product, and how large its heap looks.</summary>
    internal static readonly (int Pack, string Product, int Heap)[]
        crystals = [(112, "crystal1", 2), (110, "crystal3", 3), (109, "crystal4", 4), (108, "crystal5", 5), (107, "crystal6", 6), (111, "crystal7", 7)],
        gold =
        [
            (4000, "gold4000", 2), (13_000, "gold13000", 3), (30_000, "gold30000", 4),
            (70_000, "gold70000", 5), (200_000, "gold200000", 6), (400_000, "gold400000", 7),
        ];

    /// <summary>
    /// The number finds the contents in PackTable; the row itself gives the place on the page and
    /// the product charged. On the day of its sale a pack may be charged by
    /// DialogSaleItem.ProductOf instead.
    /// </summary>
    internal static readonly (int Pack, string Product)[]
        items =
        [
            (101, "power10"), (102, "super10"), (103, "life10"), (104, "missile10"), (105, "shield10"), (60, "goldenlife15"), (4, "ticket10"), (57, "piece10"),
            (1, "myth10"), (59, "stonelow"), (55, "stonemid"), (56, "stonehigh"), (58, "overload25"),
        ],
        packs =
        [
            (3, "offerpack"), (11, "captainpack"), (17, "goldcards"), (9, "chest40"), (0, "gunpack"), (2, "ultrapack"), (14, "supership"), (15, "millionaire"),
        ];

    /// <summary>The smallest heap that covers what is missing; the largest, where none does.</summary>
    public static (int Pack, string Product) CrystalsFor(int missing)
    {
        // Relies on crystals being listed from small to large, as the first match wins. The amount
        // is the one shown now, so a heap on sale counts with what the sale gives.
        var (pack, product, _) = crystals.FirstOrDefault(heap => ShopPacks.Shown(heap.Pack, InappButton.IsCrystalSale(heap.Pack))[0].Amount >= missing,
            crystals[^1]);
        return (pack, product);
    }

    void FillCrystals(Column page)
    {
        if (BestSale.InShop is { } sale)
            page.Add(sale);
        var grid = Cards();
        if (UIShopResources.HasCrystal)
            grid.Add(UIShopResources.CrystalCard());
        foreach (var (pack, product, heap) in crystals)
            grid.Add(InappButton.Card(pack, product, new Pile("crystal", heap)));
        if (CrystalVideos.Card() is { } card)
            grid.Add(card);
        grid.Add(UIShopResources.GoldCard());
        foreach (var offer in ExchangeItemButton.Gold())
            grid.Add(offer);
        if (ItemManager.GetIAPGoldToday() == 0)
            grid.Add(GoldOfTheDay());
        foreach (var (pack, product, heap) in gold)
            grid.Add(InappButton.Card(pack, product, new Pile("gold", heap)));
        page.Add(grid);
    }

    void FillItems(Column page)
    {
        if (BestSale.OfTickets is { } sale)
            page.Add(sale);
        // Made before the grid is filled, because its chest goes in among the other cards, while
        // the controller itself stands below the grid.
        var (grid, forGold) = (Cards(), new ItemController(Gap));
        grid.Add(FreeStone.Card());
        if (forGold.chest != null)
            grid.Add(forGold.chest);
        foreach (var offer in ExchangeItemButton.Boosters().Concat(ExchangeItemButton.SkinPieces()))
            grid.Add(offer);
        // The var pattern matches whatever comes, so it only names the contents. Whether a booster
        // is endless is asked of the first thing alone.
        foreach (var (pack, product) in items)
            if (PackTable.Of(IapStatus.BuyItem, pack) is var things && !Booster.IsEndless(things[0].Kind))
                grid.Add(InappButton.Card(pack, product, Heap(things)));
        if (!ItemManager.IsAdFree)
            grid.Add(new ShopCard(new Icon("video", 100), Text("txt_no_videos"), static () => InappButton.Buy("skipads", 1, IapStatus.SkipAds))
                .CostsCredit("skipads"));
        if (!GameManager.IsGoldDoubled)
            grid.Add(new ShopCard(new Pile("gold", 4), Text("title_double_gold"),
                static () => InappButton.Buy("doublegold", ShopPacks.DoubleGold, IapStatus.BuyItem))
                .CostsCredit("doublegold").WithRibbon("x2").WithTip(Text("msg_double_gold")));
        page.Add(grid);
        page.Add(forGold);
    }

    void FillPacks(Column page)
    {
        // 0 means that there is no ship to offer; any other number serves as both the ship and the
        // pack.
        if (Ships.Next is not 0 and var ship)
            Add([new(Ships.Kind(ship), 0)], Ships.Product(ship), ship, IapStatus.UnLock, Capitals(ShipName(ship)));
        foreach (var pack in BossPacks.Available)
            Add(PackTable.Of(IapStatus.BossPack, pack), BossPacks.Product(pack), pack, IapStatus.BossPack, Text("txt_boss_pack", pack));
        page.Add(new SubscriptionInShop(Refresh));
        // The daily sale is tested first: such a pack takes its contents, product and title from
        // the sale, and is shown without the test for pointless packs, which applies to the normal
        // offer only.
        foreach (var (pack, product) in packs)
            if (DailySale.Is(pack))
                Add(PackTable.Of(IapStatus.Sale, pack), DialogSaleItem.ProductOf(pack, true), pack, IapStatus.Sale, Text("title_offer"));
            else if (PackTable.Of(IapStatus.BuyItem, pack) is var items && !PackTable.IsPointless(items))
                Add(items, product, pack, IapStatus.BuyItem);
        var cards = Cards();
        foreach (var card in CardPacks.OfToday())
            cards.Add(card);
        page.Add(cards);

        void Add(PackItem[] items, string product, int pack, IapStatus family, string title = null) =>
            page.Add(new PackCard(items, product, () => InappButton.Buy(product, pack, family, isSale: family == IapStatus.Sale), title));
    }

    /// <summary>Once a day, for less than as a part of the next larger heap, unless that counts twice.</summary>
    static ShopCard GoldOfTheDay()
    {
        // Half the price of Larger is the measure. If the two cost 4 and 10, Saving reckons 100 -
        // 100 * 4 / (0.5 * 10) = 20, and the ribbon reads "-20%".
        const string Product = "gold100000", Larger = "gold200000";
        var card = InappButton.Card(ShopPacks.GoldOfTheDay, Product, new Pile("gold", 5));
        return ShopPacks.IsGoldDoubled ? card : card.WithRibbon(InappButton.Saving(Product, Larger, 0.5));
    }

    internal static Grid Cards() => new(new(ShopCard.Width, ShopCard.High), Gap, 3);

    /// <summary>One thing stands large, several stand side by side.</summary>
    static Element Heap(PackItem[] items)
    {
        // Several pictures share the room and overlap by 8. Two get 190 / 2 + 10 = 105 each, 202
        // in all; three get about 73 each, 204 in all.
        const float Whole = 104, Room = 190;
        if (items.Length == 1)
            return Picture(items[0], Whole);
        var row = new Row(-8);
        foreach (var item in items)
            row.Add(Picture(item, Room / items.Length + 10));
        return row;

        static Icon Picture(PackItem item, float size) => new("gift", size) { Picture = RewardLook.Of(item.Kind).Icon };
    }
}
