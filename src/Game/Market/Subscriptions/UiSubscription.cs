/*
 * Shows the subscriptions as pages to buy, and in a second, smaller popup what a running one
 * brings and how long it lasts. UiSubscription.Show sets the kind asked for, Draw builds a page
 * for it and for each kind that is not active, and turning a page moves the field shown along.
 * ClickBuy and Hide both work by kind: one buys its product, the other counts that it was closed.
 * UiSubscriptionBenefit reads the same table through NameOf, AboutOf and IconOf, and is opened by
 * its badges.
 */
using static Torvane.SubscriptionState;

namespace Torvane;

/// <summary>The subscriptions side by side: those that the player can have, and the one that he asked for.</summary>
public class UiSubscription : OfferPopup<UiSubscription>
{
    /// <summary>By kind: its product, its name, its badge, and what is better while it runs.</summary>
    static readonly (string Product, string Name, string Badge, string About)[] all =
    [
        ("subgold", "txt_premium_gold_sub", "golden", "txt_gold_sub_about"), ("subcrystal", "txt_premium_crystal_sub", "crystal", "txt_crystal_sub_about"),
        ("sublegendary30", "txt_premium_legendary_sub", "legendary", null), ("subbattle", "txt_premium_battle_sub", "battle", "txt_battle_sub_about"),
    ];

    /// <summary>
    /// The kind of the page in view, not just the one asked for: it changes with each turn, and
    /// both Draw and Hide depend on it.
    /// </summary>
    SubscriptionState shown;

    /// <summary>
    /// The table has no row for Nothing, which is 0, so kind 1 reads row 0. Nothing itself would
    /// give the index -1 and throw, here and in the lookups below.
    /// </summary>
    public static string IconOf(SubscriptionState kind) => "offers/subscription-" + all[(int)kind - 1].Badge;

    public static string ProductOf(SubscriptionState kind) => all[(int)kind - 1].Product;

    public static string NameOf(SubscriptionState kind) => Text(all[(int)kind - 1].Name);

    /// <summary>
    /// Empty for the legendary one, which has no text, and for the golden one while gold is doubled
    /// anyway. SubscriptionFrame then leaves out its lines.
    /// </summary>
    public static string AboutOf(SubscriptionState kind) =>
        all[(int)kind - 1].About is { } about && !(kind == GoldenSubscription && GameManager.IsGoldDoubled) ? Text(about) : "";

    [Card(Shelf.Offers, 40)]
    static PlaceCard Card() => !Entry.IsTold(Place.Shop) ? null : new("btn_subscriptions", static () => Show(ClientSubscriptionManager.showSubscription, null))
    {
        Icon = "card", Palette = "card-teal", Picture = static () => new Icon("offers/pass-summons", 140),
    };

    /// <param name="typeSub">Nothing where the player has all of them: then they can only be looked at.</param>
    public static void Show(SubscriptionState typeSub, Action whenClosed)
    {
        var ui = Instance;
        // Draw keeps the kind in shown even if it is active. With Nothing here and all four
        // running, there would be no page left.
        ui.shown = typeSub == Nothing ? GoldenSubscription : typeSub;
        ui.Present(whenClosed);
    }

    public void ClickBuy(SubscriptionState kind) => Buy(ProductOf(kind), (int)kind, IapStatus.Subscription, () =>
    {
        ToastManager.Show(Text(LocalizationKey.txt_success));
        // The kind just bought is active now, but as it is still in shown it keeps its page, with
        // a countdown in place of the button.
        Redraw();
    });

    /// <summary>Whoever closes one often enough is no longer asked after battles.</summary>
    public override void Hide()
    {
        // Only a popup that is open counts, so this must come before base.Hide. The count goes to
        // the page in view: opened on the golden one and closed on the battle one, it adds 1 for
        // kind 4.
        if (IsShowed)
            ItemManager.SetCountShowSub((int)shown, ItemManager.GetCountShowSub((int)shown) + 1);
        base.Hide();
    }

    protected override int Ongoing => SubscriptionKeys.All.Count(static keys => keys.IsActive);

    protected override Element Draw()
    {
        // With the golden and crystal ones running and crystal asked for, the pages are crystal,
        // legendary, battle. ToArray fixes that list: the filter reads shown, which changes on
        // turning, and the page numbers below must keep meaning the same kinds.
        var kinds = Enum.GetValues<SubscriptionState>().Where(kind => kind != Nothing && (kind == shown || !SubscriptionKeys.Of(kind).IsActive)).ToArray();
        var pages = new OfferPages([.. kinds.Select(Frame)], Math.Max(0, Array.IndexOf(kinds, shown)), page => shown = kinds[page]);
        pages.Add(LinksBelow().At(0, -540));
        return pages;
    }

    /// <summary>The makers' pages about subscriptions; what has no address has no button.</summary>
    static Row LinksBelow()
    {
        var (settings, row) = (ServiceSettings.Instance, new Row(10));
        foreach (var (name, address) in new[]
        {
            ("btn_terms", settings.terms), ("btn_policy", settings.policy), ("btn_subscription_terms", settings.subscriptionTerms),
        })
            if (address != "")
                row.Add(new SmallButton(Text(name), () => Links.Open(address), 216));
        return row;
    }

    PopupFrame Frame(SubscriptionState kind)
    {
        // With days above 0 the frame also sums up the whole run: 100 at once and 10 a day over 30
        // days make 400.
        var ((product, name, _, _), keys, days) = (all[(int)kind - 1], SubscriptionKeys.Of(kind), ClientSubscriptionManager.DaysOf(kind));
        var isBattle = kind == BattleSubscription;
        return new SubscriptionFrame(Text(name), new Icon(IconOf(kind), 160), AboutOf(kind), ClientSubscriptionManager.AtOnce(kind),
            ClientSubscriptionManager.Daily(kind),
            Text(isBattle ? "txt_sub_weekly_detail" : "txt_sub_monthly_detail", Text(name), InAppManager.GetPrice(product)),
            product, () => ClickBuy(kind), Hide,
            keys.IsActive ? () => ItemManager.ReadTimestamp(keys.End, ItemManager.Now) - ItemManager.Now : null, days);
    }
}

/// <summary>How long a subscription still runs.</summary>
public class UiSubscriptionBenefit : SingletonPopup<UiSubscriptionBenefit>
{
    /// <summary>
    /// Static, so that it can be set before there is an instance.
    /// </summary>
    static SubscriptionState shown;

    /// <summary>One for each that runs; pressed it tells how long.</summary>
    public static Row Badges()
    {
        var row = new Row(8);
        foreach (var keys in SubscriptionKeys.All)
            if (keys.IsActive)
                row.Add(new Button(40, 40, () => Show(keys.State)) { new Icon(UiSubscription.IconOf(keys.State), 38) });
        return row;
    }

    public static void Show(SubscriptionState sub)
    {
        // Must come before Open, because Build reads it.
        shown = sub;
        Instance.Open();
    }

    protected override Element Build()
    {
        var items = ClientSubscriptionManager.Daily(shown);
        // Without daily items the text moves up and gets 190 of height instead of 64.
        return new PopupFrame(UiSubscription.NameOf(shown), 600, 460, Hide)
        {
            items.Length > 0 ? PackCard.Cells(items, 480).At(0, 76) : null,
            new Label(UiSubscription.AboutOf(shown), 24, Ink.Ice, 500, items.Length > 0 ? 64 : 190, wrap: true).At(0, items.Length > 0 ? -24 : 50),
            new Label(Text("txt_days_left", SubscriptionKeys.Of(shown).DaysLeft), 32, Ink.Gold, 500, 44).At(0, -100),
        };
    }
}
