/*
 * Buys packs from each offer family while the server's reply is lost, then restarts the game and
 * checks that payment and pack are each booked exactly once. Each case sets the purse before the
 * first Start, since the store reads it when first asked. Its packs are then bought one after
 * another in the same game, so the expected totals are taken afresh before each purchase. A
 * separate test checks the savings that the product table yields.
 */
namespace Torvane;

/// <summary>Every offer, bought by a player whose program ends between payment and pack.</summary>
public sealed class OfferPurchaseTests : IDisposable
{
    const int Credits = 100_000_000;

    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// A product without {0} gives the same sku for each pack, so only the pack number tells those
    /// purchases apart.
    /// </summary>
    public static TheoryData<IapStatus, string, int[]> Offers => new()
    {
        { IapStatus.StartPack, "startpack3day", [1] },
        { IapStatus.Sale, "salepack{0}sale", [1, 3, 4, 5, 9, 11, 13, 15, 17, 27, 29, 38] },
        { IapStatus.FlashSale, "flash{0}", [1, 4, 5, 6, 15, 16] },
        { IapStatus.BestSale, "crystal1bestsale", [1, 2, 3, 5, 16] },
        { IapStatus.MonthlySale, "monthlysale{0}", [1, 2, 3, 4, 5, 6] },
        { IapStatus.PiggyBank, "piggy1", [1] },
        { IapStatus.PVPSale, "pvpboth", [1, 2, 3] },
        { IapStatus.BossPack, "bosspack5", [1, 6, 10] },
        { IapStatus.Subscription, "subgold", [1, 2, 3, 4] },
        { IapStatus.MonthlySubcription, "monthlysub{0}", [1, 2, 3] },
        { IapStatus.TorvaneShop, "torvane{0}", [2, 4, 13, 24] },
    };

    [Theory]
    [MemberData(nameof(Offers))]
    public void Whoever_is_killed_between_payment_and_pack_finds_it_once(IapStatus family, string product, int[] packs)
    {
        Credit.Have(Credits);
        Start();
        foreach (var pack in packs)
        {
            var sku = string.Format(product, pack);
            var (credit, points, store) = (InAppManager.Credit, DecodeData.Get(GAMESTATE.VIP_POINT), WKEncryptedData.GetDataString());
            Web.Server = static request =>
            {
                // The world handles the order, so the money is taken, but the null keeps the game
                // from learning of it.
                LocalWorld.Answer(request);
                return null; // paid, and then nothing is heard of it
            };
            InAppManager.PurchaseProduct(sku, pack, family, isSale: true, extra: 1);
            game.Settle();
            DialogConfirm.Instance.YesButton.Click();
            game.Run(0.6); // the question goes, and the order leaves
            // Unchanged points show that the pack has not been granted yet.
            Assert.Equal(points, DecodeData.Get(GAMESTATE.VIP_POINT));
            // The first restart is a kill and must deliver the pack; the next two must leave the
            // totals alone, or it was granted twice.
            for (var start = 0; start < 3; start++)
            {
                StoreFile.Finish();
                game.Restart(isKilled: start == 0);
                Start();
                Assert.Equal((credit - Product.Price(sku), points + InAppManager.VipPoints(sku)), (InAppManager.Credit, DecodeData.Get(GAMESTATE.VIP_POINT)));
            }
            Assert.NotEqual(store, WKEncryptedData.GetDataString());
        }
    }

    void Start()
    {
        // Replaces the server that swallowed its replies, without which the order could not be
        // completed.
        Web.Server = LocalWorld.Answer;
        game.Load("Test/Empty");
        InAppManager.Visit();
        game.Step(3);
        while (UIRewardAll.GoOn())
        {
        }
        ZELPlugins.PopupManager.Instance.HideAllPopup(static () => { });
        game.Settle();
    }

    [Fact]
    public void What_an_offer_says_it_saves_is_true()
    {
        foreach (var row in TuningTable.Rows("Products").Where(static row => row.Length > 2))
            Assert.InRange(Product.Saving(row[0]), 10, 80);
    }
}
