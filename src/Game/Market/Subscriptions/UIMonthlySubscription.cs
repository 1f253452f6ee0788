/*
 * Offers the monthly packs of MonthlySubscriptionManager as pages of one popup, each bought
 * through InAppManager products. Show picks the page to open on and presents the popup; Draw then
 * makes a SubscriptionFrame for each pack, running or not. Packs count from 0 in this code, but
 * products, texts, pictures and the number given to Buy count from 1. A purchase ends in Redraw,
 * which builds the frames again from the current state.
 */
namespace Torvane;

/// <summary>The three monthly packs, side by side.</summary>
public class UIMonthlySubscription : OfferPopup<UIMonthlySubscription>
{
    /// <summary>
    /// Kept up to date by the pages as they turn, so that Redraw stays on the page in view.
    /// </summary>
    int page;

    [Card(Shelf.Offers, 45)]
    static PlaceCard Card() => !Entry.IsTold(Place.Shop) ? null : new("btn_monthly_packs", static () => Show(null))
    {
        Icon = "calendar", Palette = "card-teal", Picture = static () => new Icon("offers/pass-battle", 140),
    };

    /// <summary>The player can pay for a subscription that he lacks.</summary>
    public static bool IsInReach => Enumerable.Range(0, MonthlySubscriptionManager.Packs)
        .Any(static pack => !MonthlySubscriptionManager.IsRunning(pack) && InAppManager.IsInReach(Product(pack)));

    public static void Show(Action whenClosed) => Show(whenClosed, null);

    /// <summary>It opens on the first one that the player lacks.</summary>
    /// <param name="has">By pack, whether it brings what he looks for.</param>
    public static void Show(Action whenClosed, bool[] has)
    {
        var ui = Instance;
        // Without has, the lookup gives null, which is not false, so only IsRunning counts. With
        // has = [false, true, true] and pack 1 running, it opens on pack 2. When no pack fits,
        // FirstOrDefault gives 0, the first page.
        ui.page = Enumerable.Range(0, MonthlySubscriptionManager.Packs)
            .FirstOrDefault(pack => !MonthlySubscriptionManager.IsRunning(pack) && has?[pack] != false);
        ui.Present(whenClosed);
    }

    /// <param name="pack">From 0.</param>
    public void ClickBuy(int pack) => Buy(Product(pack), pack + 1, IapStatus.MonthlySubcription, Redraw);

    protected override int Ongoing => Enumerable.Range(0, MonthlySubscriptionManager.Packs).Count(MonthlySubscriptionManager.IsRunning);

    protected override Element Draw()
    {
        var offers = new OfferPages([.. Enumerable.Range(0, MonthlySubscriptionManager.Packs).Select(Frame)], page, turned => page = turned);
        if (TestList.Of(Tests) is { } tests)
            offers.Add(tests);
        return offers;
    }

    (string, Action)[] Tests =>
    [
        ("Show time",
            static () =>
                ToastManager.Show(string.Join('\n', Enumerable.Range(0, MonthlySubscriptionManager.Packs).Select(MonthlySubscriptionManager.TimeLeft)))),
        ("Reset", () =>
        {
            // Clearing alone would leave the old countdowns in view, since a frame settles between
            // countdown and buy button when it is made.
            MonthlySubscriptionManager.Clear();
            Redraw();
        }),
        .. new[] { InboxItem.SUB_CARD, InboxItem.SUB_SUPER_CARD, InboxItem.SUB_PREMIUM_CARD }.Select(static card => ($"Letter with {card}",
            (Action)(() => PopupOpenMail.Show(new("letter_from_desk", "Test", "", "TestMail", "Test", 0)
            {
                ibId = WKUtils.NewId_FromRandomLong(), global = true, itemsType = [card], itemsAmount = [1],
            })))),
    ];

    static string Product(int pack) => $"monthlysub{pack + 1}";

    /// <summary>
    /// A left of null gives the frame its buy button; a running pack gets a countdown instead. No
    /// days are passed, so the frame leaves out the section with the sum of all gifts.
    /// </summary>
    PopupFrame Frame(int pack) => new SubscriptionFrame(Text("txt_monthly_pack", pack + 1), new Icon($"offers/subscription-monthly-{pack + 1}", 150),
        Text($"benefit_monthly_subs_{pack + 1}"),
        MonthlySubscriptionManager.AtOnce(pack), MonthlySubscriptionManager.GetDailyReward(pack),
        Text("txt_sub_monthly_detail", Text("txt_monthly_pack", pack + 1), InAppManager.GetPrice(Product(pack))),
        Product(pack), () => ClickBuy(pack), Hide, MonthlySubscriptionManager.IsRunning(pack) ? () => MonthlySubscriptionManager.TimeLeft(pack) : null);
}
