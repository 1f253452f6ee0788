/*
 * Four popups that sell things for the tide through InAppManager.PurchaseProduct. Each purchase
 * carries a pack number, an IapStatus and GAMESTATE.version as its extra. Purchases with
 * IapStatus.Event are paid out by UIEventCoins.Grant, which hands the coin sale back to
 * UIEventCoinSale.Grant; the combo has its own Grant here. Both compare the extra with the current
 * version, so a purchase from an earlier tide is paid in another way. How often something was
 * bought or taken is kept in ItemManager and DecodeData, and the popups read it anew when they are
 * built or refreshed.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The pass of the tide.</summary>
sealed class UITidePass : SingletonPopup<UITidePass>
{
    const string Product = "tidepass";
    /// <summary>
    /// Must equal Pass in UIEventCoins.Grant, which picks what to pay by this number alone; the
    /// product name plays no part there.
    /// </summary>
    const int Pack = 2;

    internal override bool IsOver => !HalloweenPassManager.IsOffered;

    public static void Show() => Instance.Open();

    protected override Element Build() =>
        new OfferFrame(Text("title_event_pass"), new Icon("gift", 260) { Picture = RewardLook.Of(HalloweenPassManager.FirstGift.Kind).Icon },
        [.. new[] { ZAROZED_CHEST, ZAROZED_KEY, EPIC_CHEST, COIN_EVENT }.Select(HalloweenPassManager.PremiumOf)], Product,
        () => InAppManager.PurchaseProduct(Product, Pack, IapStatus.Event, purchase =>
        {
            // A purchase that fails leaves the offer open for another try. The answer may also
            // come when the popup is already gone, hence the test of hasInstance.
            if (purchase.success && hasInstance)
                Hide();
        }, extra: GAMESTATE.version), Hide, static () => TimeSpan.FromSeconds(TimeEvent.seconds)) { new Label(Text("msg_tide_pass"), 21, Ink.Ice, 560, 68, wrap: true).At(0, -198) };
}

/// <summary>Once a tide: battles and levels bring more of its coins from then on.</summary>
sealed class UISubEvent : SingletonPopup<UISubEvent>
{
    const string Product = "tidesub";

    /// <summary>It serves until the tide ends.</summary>
    public static bool IsOffered => ItemManager.GetSubEvent() == 0 && !TimeEvent.IsTideOver;

    internal override bool IsOver => !IsOffered;

    public static void Show()
    {
        // Written before the popup opens and only while it is still 0, so later visits do not
        // write it again.
        if (ItemManager.GetShowSubOnetime(GAMESTATE.SUB_BIG_EVENT) == 0)
            ItemManager.SetShowSubOnetime(GAMESTATE.SUB_BIG_EVENT, 1);
        Instance.Open();
    }

    protected override Element Build() =>
        new OfferFrame(Text("title_sub_event"), new Icon("gift", 250) { Picture = RewardLook.Of(COIN_EVENT).Icon }, [], Product,
        () => InAppManager.PurchaseProduct(Product, 1, IapStatus.Event, purchase =>
        {
            if (purchase.success && hasInstance)
                Hide();
        }, extra: GAMESTATE.version), Hide, static () => TimeSpan.FromSeconds(TimeEvent.seconds)) { new Label(Text("msg_sub_event"), 25, Ink.Ice, 540, 110, wrap: true).At(0, -110) };
}

/// <summary>In its last two days the tide sells some coins cheaper, three times to each player.</summary>
sealed class UIEventCoinSale : SingletonPopup<UIEventCoinSale>
{
    const int MAX_BUY_TIME = 3, EventCoin = 2000;
    const string Product = "ecoinsale";

    /// <summary>
    /// Needs the switch in the config, a moment inside the sale's span, and fewer than three
    /// purchases. The card, the invitation and IsOver all go by this one test.
    /// </summary>
    static bool IsOn =>
        EventConfig.instance.ShowFlashSale == 1 && EventCalendar.CoinSale(ItemManager.Now).Contains(ItemManager.Now)
            && ItemManager.GetEventCoinFlashSale() < MAX_BUY_TIME;

    internal override bool IsOver => !IsOn;

    [Card(Shelf.Offers, 55)]
    static PlaceCard Card() => !IsOn || ItemManager.PlayerLevel < EventController.FirstLevel ? null : new("title_coin_sale", Show)
    {
        Icon = "gold", Palette = "card-teal", Picture = static () => new Icon("gold", 130) { Picture = RewardLook.Of(COIN_EVENT).Icon },
        Left = static () => EventCalendar.CoinSale(ItemManager.Now).End - ItemManager.Now,
    };

    public static void Show() => Instance.Open();

    /// <summary>Comes up by itself once a day, if no other offer has.</summary>
    public static void Invite()
    {
        // The mark for today is set only after every test has passed. An attempt that is turned
        // away leaves it unset, and a later call on the same day can still open the offer.
        if (!IsOn || ItemManager.GetEventCoinFlashSaleShowToday() || !InAppManager.IsInReach(Product) || !ItemManager.CheckShowPopupInapp())
            return;
        ItemManager.SetEventCoinFlashSaleShowToday(1);
        Show();
    }

    public static void Grant(Purchase purchase)
    {
        // A purchase from an earlier tide does not use up one of the three of this tide. Give then
        // pays it in crystals: 2000 / 40 = 50.
        if (purchase.Extra == GAMESTATE.version)
            ItemManager.SetEventCoinFlashSale(1);
        UIEventCoins.Give(purchase, EventCoin);
    }

    protected override Element Build() =>
        new OfferFrame(Text("title_coin_sale"), new Icon("gift", 250) { Picture = RewardLook.Of(COIN_EVENT).Icon }, [new(COIN_EVENT, EventCoin)], Product,
        () => InAppManager.PurchaseProduct(Product, UIEventCoins.Sale, IapStatus.Event, _ =>
        {
            // Closes whatever the purchase came to, unlike the pass and the sub above, which wait
            // for success.
            if (hasInstance)
                Hide();
        }, isSale: true, extra: GAMESTATE.version), Hide, static () => EventCalendar.CoinSale(ItemManager.Now).End - ItemManager.Now)
        .Note(Text("txt_remaining_x", MAX_BUY_TIME - ItemManager.GetEventCoinFlashSale(), MAX_BUY_TIME));
}

/// <summary>Three packs of coins, one after the other, each with something free behind it.</summary>
sealed class UIEventCombo : SingletonPopup<UIEventCombo>
{
    const string SkuPack = "tidecombo";

    /// <summary>
    /// Packs are numbered from 1, and both arrays are read at pack - 1. They need the same length:
    /// the rows are counted by this one, GiveRest by extras.
    /// </summary>
    static readonly int[] eventCoin = [3000, 4000, 5000];
    static readonly PackItem[][] extras = [[new(MILITARY_CHEST, 5)], [new(MYTHICAL_CHEST, 2)], [new(ZAROZED_CHEST, 3), new(ZAROZED_KEY, 3)]];

    Column rows;

    /// <summary>
    /// The version is part of the key, so the count begins at 0 again with each new version, and
    /// the old one need not be cleared.
    /// </summary>
    static string BoughtKey => "ECB" + GAMESTATE.version;

    public static int GetComboBuyed() => DecodeData.Get(BoughtKey);

    public static void Show() => Instance.Open();

    [Grants(IapStatus.EventCombo)]
    static void Grant(Purchase purchase)
    {
        // Pack has to be 1 to 3 here, since it indexes both arrays.
        UIEventCoins.Give(purchase, eventCoin[purchase.Pack - 1]);
        // Raising the count is what unlocks the free part, which the player then claims by
        // himself. For an earlier tide everything is given at once: pack 1 brings 3000 / 40 = 75
        // crystals and its five chests.
        if (purchase.Extra == GAMESTATE.version)
            Stored.AddCode(BoughtKey, 1);
        else
            Array.ForEach(extras[purchase.Pack - 1], free => purchase.Give(free.Kind, free.Amount)); // nobody could take it any more
    }

    /// <summary>What comes free with the pack can be taken.</summary>
    static bool IsWaiting(int pack) => GetComboBuyed() >= pack && DecodeData.Get(TakenKey(pack)) == 0;

    /// <summary>
    /// The number in the key counts from 0, so pack 1 is stored under a key that ends in 0.
    /// Changing this would make parts already taken look untaken.
    /// </summary>
    static string TakenKey(int pack) => $"ECF{GAMESTATE.version}{pack - 1}";

    /// <summary>Gives all that came free and was not taken, when the tide is over.</summary>
    public static void GiveRest(Present present)
    {
        for (var pack = 1; pack <= extras.Length; pack++)
            if (IsWaiting(pack))
                TakeFree(pack, present);
    }

    static void TakeFree(int pack, Present present)
    {
        // Marked as taken before it is given, so that a second call finds IsWaiting false.
        DecodeData.Set(TakenKey(pack), 1);
        present.Give(extras[pack - 1]);
    }

    void ClickBuy(int pack)
    {
        // With nothing bought, pack 2 gives 0 + 1 < 2 and the hint appears, while pack 1 goes on
        // to the purchase. A pack already bought meets neither test, and the click does nothing.
        if (GetComboBuyed() + 1 < pack)
            ToastManager.Show(Text("msg_previous_offer"));
        else if (GetComboBuyed() < pack)
            InAppManager.PurchaseProduct(SkuPack, pack, IapStatus.EventCombo, _ => Refresh(), extra: GAMESTATE.version);
    }

    void ClickClaimFree(int pack)
    {
        // A pack not bought yet gets a hint; one whose free part is already taken returns silently
        // below.
        if (GetComboBuyed() < pack)
        {
            ToastManager.Show(Text("msg_offer_first"));
            return;
        }
        if (!IsWaiting(pack))
            return;
        var present = new Present(TransactionSource.IAP, DetailSource.IAP);
        TakeFree(pack, present);
        present.Show();
        Refresh();
    }

    protected override Element Build() => new PopupFrame(Text("title_event_combo"), 680, 640, Hide) { new Column(14).At(0, -14).Out(out rows) };

    protected override void OnBegin() => Refresh();

    void Refresh()
    {
        // Refresh is also the answer to a purchase, which may come after the popup has closed.
        if (this == null)
            return;
        // Takes the first child until none is left. This ends only because DestroyNow removes the
        // child at once; a delayed removal would loop for ever.
        while (rows.Transform.Count > 0)
            rows.Transform[0].Host.DestroyNow();
        for (var pack = 1; pack <= eventCoin.Length; pack++)
        {
            // The click handlers need a copy of their own. They would otherwise share the loop
            // variable, which stands at 4 when the loop is done.
            var (number, isBought) = (pack, GetComboBuyed() >= pack);
            var row = new Tile(620, 166)
            {
                new PriceTag("gold", eventCoin[pack - 1], 32) { icon = { Picture = RewardLook.Of(COIN_EVENT).Icon } }.Pin(0, 1).At(22, -20),
                isBought
                    ? new Icon("check", 60, Ink.Green).Pin(0, 0).At(80, 18)
                    : new PushButton("", () => ClickBuy(number), 210, 80, "gold", "credit").Costs(SkuPack).Pin(0, 0).At(18, 14),
                new Icon("plus", 46, Ink.Cyan).At(-30, 0),
                PackCard.Cells(extras[pack - 1], 164).At(78, 0),
                new SmallButton(Text("btn_free"), () => ClickClaimFree(number), 120, "green", height: 64) { Interactable = IsWaiting(pack) }
                    .Pin(1, 0.5f).At(-16, 0),
            };
            rows.Add(row);
        }
    }
}
