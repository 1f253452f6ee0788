/*
 * Checks that what is paid for arrives once, and that offers tell the truth about their savings.
 * The main test buys each pack of a family from a server that takes the order but whose answer is
 * lost, kills the game, and starts it three times to see credit and points settle and stay. Start
 * brings each session to a quiet screen and is also where an owed pack must arrive. The offers
 * table pairs pack numbers with product names for that test and for the comparison with the shop.
 */
namespace Torvane;

/// <summary>Every offer, bought by a player whose program ends between payment and pack.</summary>
public sealed class OfferPurchaseTests : IDisposable
{
    /// <summary>
    /// Given once for a whole family, so it has to outlast all its packs bought one after another.
    /// </summary>
    const int Credits = 100_000_000;

    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>The packs of each family, and what their products are called.</summary>
    static readonly Dictionary<IapStatus, (int[] Packs, Func<int, string> Product)> offers = new()
    {
        [IapStatus.StartPack] = ([1, 2], static pack => pack == 1 ? UIStarterPack3Day.Product : "startpack3sub"),
        [IapStatus.Sale] = ([.. Enum.GetValues<SalePackType>().Select(static pack => (int)pack).Where(static pack => PackTable.Of(IapStatus.Sale, pack).Length > 0)],
            static pack => $"salepack{pack}sale"),
        [IapStatus.FlashSale] = ([.. Enumerable.Range(1, 16)], static pack => UIFlashSale.ProductOf(pack - 1)),
        [IapStatus.BestSale] = ([.. Enumerable.Range(1, 16).Where(static pack => BestSale.ProductOf(pack) != null)], BestSale.ProductOf),
        [IapStatus.MonthlySale] = ([.. Enumerable.Range(1, 6)], static pack => $"monthlysale{pack}"),
        [IapStatus.PiggyBank] = ([1, 2, 3, 4], static pack => $"piggy{pack}"),
        [IapStatus.PVPSale] = ([1, 2, 3], static pack => pack switch { 1 => "pvpwin", 2 => "pvplose", _ => "pvpboth" }),
        [IapStatus.BossPack] = ([.. Enumerable.Range(1, 10)], BossPacks.Product),
        [IapStatus.Subscription] = ([1, 2, 3, 4], static pack => UiSubscription.ProductOf((SubscriptionState)pack)),
        [IapStatus.MonthlySubcription] = ([1, 2, 3], static pack => $"monthlysub{pack}"),
        [IapStatus.TorvaneShop] = ([.. TorvaneShop.Tabs.SelectMany(static tab => tab.Packs)], TorvaneShop.ProductOf),
    };

    /// <summary>
    /// One test case for each family, so a failure names it.
    /// </summary>
    public static TheoryData<IapStatus> Families => [.. offers.Keys];

    [Theory]
    [MemberData(nameof(Families))]
    public void Whoever_is_killed_between_payment_and_pack_finds_it_once(IapStatus family)
    {
        var (packs, product) = offers[family];
        Credit.Have(Credits);
        Start();
        foreach (var pack in packs)
        {
            var sku = product(pack);
            // Taken anew for each pack, since the ones before it have already changed credit,
            // points and stored data.
            var (credit, points, store) = (InAppManager.Credit, DecodeData.Get(GAMESTATE.VIP_POINT), WKEncryptedData.GetDataString());
            Web.Server = static request =>
            {
                LocalWorld.Answer(request);
                return null; // paid, and then nothing is heard of it
            };
            InAppManager.PurchaseProduct(sku, pack, family, isSale: true, extra: 1);
            game.Settle();
            DialogConfirm.Instance.YesButton.Click();
            game.Run(0.6); // the question goes, and the order leaves
            // Unchanged points show that the pack has not been delivered yet, so what follows
            // really tests the recovery.
            Assert.Equal(points, DecodeData.Get(GAMESTATE.VIP_POINT));
            // The first start follows a kill, the other two an ordinary end. The same sums are
            // expected each time: a pack that is missing fails at the first, one delivered again
            // at a later one.
            for (var start = 0; start < 3; start++)
            {
                StoreFile.Finish();
                game.Restart(isKilled: start == 0);
                // Puts back a server that answers; the one above would swallow each reply.
                Start();
                Assert.Equal((credit - Product.Price(sku), points + InAppManager.VipPoints(sku)), (InAppManager.Credit, DecodeData.Get(GAMESTATE.VIP_POINT)));
            }
            Assert.NotEqual(store, WKEncryptedData.GetDataString());
        }
    }

    [Fact]
    public void Pieces_of_a_skin_on_sale_are_told_once()
    {
        Start();
        const int Pack = FlashSaleManager.SkinPack;
        // Finds under which rank and item number the pieces of skin 1 are counted, which is where
        // the delivery must show.
        var (rank, item) = Inventory.FindMatrixItem(ItemManager.GetMatrixSkin(1));
        // Packs are counted from 1 in an order but from 0 in ProductOf, hence Pack + 1 beside
        // Pack.
        InAppManager.Fulfil(new() { id = "1", family = IapStatus.FlashSale, pack = Pack + 1, extra = 1, product = UIFlashSale.ProductOf(Pack) });
        // Exactly the pieces of one sale, with the reward window open. After it is put away below,
        // no second one may follow.
        Assert.Equal((UIFlashSale.SkinPieces, true), (ItemManager.GetValueItem(rank, item), UIRewardAll.IsShowing()));
        UIRewardAll.GoOn(); // what flies in is there
        UIRewardAll.GoOn();
        Assert.False(UIRewardAll.IsShowing());
    }

    [Fact]
    public void A_skin_that_was_won_meanwhile_is_no_longer_on_sale()
    {
        Start();
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        // Puts skin 1 on sale by hand, so the test doesn't depend on which one would be drawn.
        FlashSaleManager.currentSkinFlash = 1;
        FlashSaleManager.ShowSkinFlashSale(true);
        game.Settle();
        Assert.Equal((1, true), (FlashSaleManager.GetFlashSkinShow(), UIFlashSale.hasInstance));
        var (rank, item) = Inventory.FindMatrixItem(ItemManager.GetMatrixSkin(1));
        // The skin is won by another way while its sale is open. Within the next second the window
        // must close by itself and the sale report 0, or the player could pay for what he has.
        Inventory.SetUnlock(rank, item, 0, ItemSource.Matrix, "t");
        game.Run(1);
        Assert.Equal((0, false), (FlashSaleManager.GetFlashSkinShow(), UIFlashSale.hasInstance));
    }

    /// <summary>
    /// Begins a session and clears the screen. The server has to be set before Visit, because
    /// between a restart and the check of the balance nothing else runs that could fetch an owed
    /// pack.
    /// </summary>
    void Start()
    {
        Web.Server = LocalWorld.Answer;
        game.Load("Test/Empty");
        InAppManager.Visit();
        game.Step(3);
        // Puts away reward after reward until none is left; one left open would lie over the next
        // question.
        while (UIRewardAll.GoOn())
        {
        }
        ZELPlugins.PopupManager.Instance.HideAllPopup(static () => { });
        game.Settle();
    }

    /// <summary>No pack that the shop always has is cheaper than what an offer strikes out, bought as often as it takes to have as much.</summary>
    [Fact]
    public void What_an_offer_says_it_saves_is_true()
    {
        // How much a shop price may fall below the usual price before it counts as a
        // contradiction, to allow for rounded prices.
        const int Rounding = 5;
        (string Product, PackItem[] Items)[] shop =
        [
            .. DialogInapp.items.Concat(DialogInapp.packs).Select(static ware => (ware.Product, PackTable.Of(IapStatus.BuyItem, ware.Pack))),
            .. DialogInapp.crystals.Select(static ware => (ware.Product, PackTable.Of(IapStatus.BuyItem, ware.Pack))),
            .. DialogInapp.gold.Select(static ware => (ware.Product, new PackItem[] { new(TypeRewardAll.GOLD, ware.Pack) })),
            .. UIEventCoins.packs.Select(static ware => (ware.Product, new PackItem[] { new(TypeRewardAll.COIN_EVENT, ware.Coins) })),
        ];
        // Looks only at packs that have contents and claim a saving; the others make no promise to
        // check.
        foreach (var family in new[] { IapStatus.Sale, IapStatus.FlashSale, IapStatus.BestSale })
            foreach (var pack in offers[family].Packs)
                if (PackTable.Of(family, pack) is { Length: > 0 } items && offers[family].Product(pack) is var product && Product.Saving(product) > 0)
                    Assert.All(shop, ware => Assert.True(Product.Usual(product) <= Cost(ware.Product, ware.Items, items) + Rounding, $"{ware.Product} beats {product}"));

        // One ware is bought again and again, and all its parts come each time, so the scarcest
        // part decides. Wanted 500 gold and 2 stones from a ware of 200 and 1: the larger of 3 and
        // 2 is 3, thus three times its price. A ware that lacks a wanted kind costs infinity and
        // can't beat the offer; an amount below 1 counts as 1.
        static double Cost(string product, PackItem[] ware, PackItem[] wanted) => Product.Price(product).Value * wanted.Max(item =>
            Array.Find(ware, part => part.Kind == item.Kind) is { Kind: not TypeRewardAll.NONE } part ? Math.Ceiling(Math.Max(1, item.Amount) / Math.Max(1.0, part.Amount))
                : double.PositiveInfinity);
    }
}
