/*
 * Opens a page or a question at 23:59, moves the clock past midnight, and only then answers or
 * looks again. AnswerTomorrow does this for purchases: what was promised must be kept, and what
 * belongs to the new day must not be used up or charged wrongly. For pages left open, the buttons
 * are compared before midnight, after it, and on a page opened afresh. The clock is a field that
 * the tests move, so midnight passes between two frames.
 */
using Torvane.Tests;

namespace Torvane;

/// <summary>What a player was asked or shown shortly before midnight, and answers after it.</summary>
public sealed class OverMidnightTests : IDisposable
{
    /// <summary>
    /// Which part of the shop DialogInapp.Show opens. Card then searches what is listed there.
    /// </summary>
    const int Items = 2, Crystals = 3;

    readonly TestGame game = new();
    DateTime now = new(2027, 2, 7, 23, 59, 0);

    /// <summary>
    /// Clock and server come before the scene and the visit, so that the day begins on the date of
    /// the test. The known purse of 1000 crystals is what the later sums start from.
    /// </summary>
    public OverMidnightTests()
    {
        (MachineClock.Offset, MachineClock.UtcNow) = (static () => TimeSpan.Zero, () => now);
        MachineClock.Elapsed = () => (now - TestContent.Start).TotalSeconds;
        Web.Server = LocalWorld.Answer;
        Credit.Have(1_000_000);
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        DecodeData.Set(GAMESTATE.CRYSTAl, 1000);
        WKEncryptedData.SetInt("DayTotalPlay", 41);
        game.Load("Test/Empty");
        _ = Calendar.Instance;
        InAppManager.Visit();
        game.Run(2);
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("gold400000", 800_000, GAMESTATE.GOLD), InlineData("crystal7", 1800, GAMESTATE.CRYSTAl)]
    public void Double_is_double(string product, int amount, string purse)
    {
        ItemManager.SetOneTimeOffer(111);
        // Both doublings are switched on, whichever product the case buys.
        ShopPacks.DoubleAllGold(true);
        WKEncryptedData.SetInt("x2Crystal", 1);
        DialogInapp.Show(Crystals, true, null, 1);
        var before = DecodeData.Get(purse);
        AnswerTomorrow(Card(InAppManager.GetPrice(product)));
        // By now neither doubling may be in force, yet the purse must have grown by the doubled
        // amount, as the card said when it was pressed: 800,000 for gold400000.
        Assert.False(ShopPacks.IsGoldDoubled || WKEncryptedData.GetInt("x2Crystal") == 1);
        Assert.Equal(before + amount, DecodeData.Get(purse));
    }

    [Fact]
    public void The_sale_of_the_new_day_is_still_there()
    {
        WKEncryptedData.SetInt("ItemSale", (int)SalePackType.MillionairePack);
        DialogInapp.Show(1, true, null, 1);
        var buttons = DialogInapp.Instance.scrollResources.Host.AllInChildren<PushButton>();
        // Buttons carry no product name, so the one of this sale is found by its price.
        AnswerTomorrow(buttons.First(static button => button.Text == InAppManager.GetPrice("salepack15sale")));
        // The answer pays for yesterday's sale. Ending that one must not wipe out the sale the new
        // day has set.
        Assert.NotEqual(0, WKEncryptedData.GetInt("ItemSale"));
    }

    [Fact]
    public void Pieces_of_the_last_skin_are_none_of_the_next()
    {
        var skin = ItemManager.GetSkinMatrixSaling();
        DialogInapp.Show(Items, true, null, 1);
        // Eight days, so that the skin on sale has surely changed; the next line makes certain of
        // it.
        AnswerTomorrow(Card("300"), days: 8);
        Assert.NotEqual(skin, ItemManager.GetSkinMatrixSaling());
        // 1000 - 300 = 700: the crystals are paid, but the new skin's count of bought pieces stays
        // at 0, or its buyer would find part of its stock gone.
        Assert.Equal((700, 0), (DecodeData.Get(GAMESTATE.CRYSTAl), ItemManager.GetSkinMatrixBuyed(3)));
    }

    [Fact]
    public void The_first_renewal_of_the_new_day_costs_no_crystals()
    {
        UIShopChrono.Show();
        game.Run(2);
        // Uses the free renewal of the old day, so the button pressed next asks for crystals. When
        // the yes comes the new day's free one is due, and the purse must stay at 1000.
        ChronoManager.ResetTodayItems(isPaid: false);
        game.Run(2);
        AnswerTomorrow(UIShopChrono.Instance.btnReset);
        Assert.Equal((1000, 0), (DecodeData.Get(GAMESTATE.CRYSTAl), ChronoManager.GetTodayReset));
    }

    /// <summary>What uses up some of the day's chances, and the page that offers them.</summary>
    static readonly Dictionary<string, (Action Use, Action Show)> pages = new()
    {
        ["run"] = (static () => DecodeData.Set(GAMESTATE.X_WATCH_X_ENERGY_REMAIN, 0), UIWatchAds.Show),
        ["letters"] = (static () => WKEncryptedData.SetInt(GAMESTATE.LETTER_ADS_REMAIN, 0), UILetterManager.Show),
        ["wheel"] = (static () => { }, SpinController.Show),
        ["matrix"] = (static () => DecodeData.Set(GAMESTATE.MATRIX_PAID_TURN, 9), MatrixController.Show),
        ["medals"] = (static () => ItemManager.SetRemainHunterToday(1, 10), ShowMedals),
    };

    public static TheoryData<string> Pages => [.. pages.Keys];

    /// <summary>
    /// Two things are needed: the page has changed since yesterday, and it shows just what a newly
    /// opened one does. The first alone would accept a wrong refresh, the second a page that
    /// midnight doesn't touch.
    /// </summary>
    [Theory, MemberData(nameof(Pages))]
    public void A_page_left_open_offers_what_the_new_day_brings(string page)
    {
        var (use, show) = pages[page];
        use();
        var old = Open();
        now = now.AddDays(1);
        game.Run(2);
        var left = Offered();
        // The old page must go first, or the one opened for comparison might be the same.
        game.CloseAll();
        Assert.NotEqual(old, left);
        Assert.Equal(Open(), left);

        (string, bool)[] Open()
        {
            show();
            game.Settle();
            return Offered();
        }

        // Describes the top popup by its buttons: the joined texts of each, and whether it can be
        // pressed.
        static (string, bool)[] Offered() =>
        [
            .. ZELPlugins.PopupManager.Instance.Top.Host.AllInChildren<Button>()
                .Select(static button => (string.Join(' ', button.Host.AllInChildren<Label>().Select(static label => label.Text)), button.Interactable)),
        ];
    }

    static void ShowMedals()
    {
        UIEventBoss.Show();
        // Medals are on the last tab of the boss page, which opens on another.
        UIEventBoss.Instance.Host.InChildren<FootBar>().tabs[^1].Press();
    }

    /// <summary>
    /// Takes the first card with this text as its price, so the price must tell the wanted card
    /// from those listed before it.
    /// </summary>
    ShopCard Card(string price) => DialogInapp.Instance.scrollResources.Host.AllInChildren<ShopCard>().First(card => card.price.amount.Text == price);

    /// <summary>
    /// The question is asked on the old day and answered on the new one. The two seconds between
    /// let the game notice midnight while the question is open; without them the yes would meet
    /// yesterday's state.
    /// </summary>
    void AnswerTomorrow(Button card, int days = 1)
    {
        game.Settle();
        card.Click();
        game.Settle();
        now = now.AddDays(days);
        game.Run(2);
        DialogConfirm.Instance.YesButton.Click();
        game.Run(2);
    }
}
