/*
 * Sells the tide's coins and pays out every purchase made with IapStatus.Event, those of the other
 * tide offers included. Build lays out an empty grid and row, and Refresh fills them with the
 * video, the packs and the links to other offers. A purchase comes back to Grant, which chooses by
 * pack number and uses the version in Extra to tell whether its tide is over.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>Where more coins of the tide come from: a video each hour, and packs.</summary>
sealed class UIEventCoins : SingletonPopup<UIEventCoins>, IFollowsPlayer
{
    /// <summary>
    /// Shares one range of numbers with the sub (1), the pass (2) and the coin packs (100 and up),
    /// so it must not meet any of them.
    /// </summary>
    public const int Sale = 99;

    const int FirstPack = 100, AnHour = 3600, ForACrystal = 40;

    /// <summary>
    /// The place in this list makes the pack number: the third entry is 102. Changing the order
    /// changes what a purchase already under way pays.
    /// </summary>
    internal static readonly (string Product, int Coins)[] packs =
    [
        ("ecoin199", 400), ("ecoin499", 2000), ("ecoin999", 5000), ("ecoin1999", 12000), ("ecoin4999", 40000),
    ];

    Grid grid;
    Row offers;

    /// <summary>
    /// Count stays 0 and CountOne does nothing, so videos are not counted here; the pause of an
    /// hour spaces them. The text in Amounts and the bounds in Draw have to be changed together.
    /// </summary>
    static EventTrade Video => new(new PackItem(COIN_EVENT, 30))
    {
        Video = (PlacementName.FreeEventCoin, "CountDownFreeEvent"), VideoPause = AnHour, Count = static () => 0, CountOne = static () => { },
        Amounts = "10-30", Draw = static present => present.Give(COIN_EVENT, Rand.Range(10, 31)),
    };

    public static bool HasFree => Video.IsReady;

    public static void Show() => Instance.Open();

    /// <summary>A pass, an offer or coins. What comes when its tide is over is paid in crystals.</summary>
    [Grants(IapStatus.Event)]
    static void Grant(Purchase purchase)
    {
        const int SubEvent = 1, Pass = 2;
        var isOver = purchase.Extra != GAMESTATE.version;
        switch (purchase.Pack)
        {
            // Has to stand before the two plain cases, which would otherwise switch on the sub or
            // the pass in the present tide for an old purchase.
            case SubEvent or Pass when isOver: purchase.Give(CRYSTAL, purchase.Pack == Pass ? 60 : 30); break;
            case SubEvent: ItemManager.SetSubEvent(1); break;
            case Pass: ItemManager.SetHalloweenPremiumRewardState(true); break;
            case Sale: UIEventCoinSale.Grant(purchase); break;
            // A number outside the list yields a default entry with 0 coins, which the pattern
            // rejects, so nothing is given. Number 102 finds 5000 coins.
            case >= FirstPack when packs.ElementAtOrDefault(purchase.Pack - FirstPack) is { Coins: > 0 } pack: Give(purchase, pack.Coins); break;
        }
    }

    /// <summary>
    /// After the tide 400 coins become 10 crystals and 12000 become 300. The division rounds down,
    /// and Math.Max keeps amounts below 40 from paying nothing.
    /// </summary>
    public static void Give(Purchase purchase, int coins)
    {
        if (purchase.Extra == GAMESTATE.version)
            purchase.Give(COIN_EVENT, coins);
        else
            purchase.Give(CRYSTAL, Math.Max(1, coins / ForACrystal));
    }

    /// <summary>The page below may have been too dear before.</summary>
    public override void Hide()
    {
        base.Hide();
        Manager.Refresh();
    }

    protected override Element Build() => new Sheet("Coins")
    {
        new PageBackground("green-space"), new PlaceHead(Text("btn_event_coins")),
        new Grid(new(TradeCard.Width, TradeCard.High), 12, 3).At(0, 90).Out(out grid), new Row(16).At(0, -320).Out(out offers),
        new Wallet((RewardLook.Of(COIN_EVENT).Icon, static () => ItemManager.GetEventCoin(), null)),
    };

    protected override void OnBegin()
    {
        if (HasFree)
            AnalysticManager.VideoPopupShow(PlacementName.FreeEventCoin);
        Refresh();
    }

    public void Refresh()
    {
        if (this == null)
            return;
        foreach (var row in (Element[])[grid, offers])
            while (row.Transform.Count > 0)
                row.Transform[0].Host.DestroyNow();
        grid.Add(new TradeCard(Video, "gold", Refresh));
        for (var pack = 0; pack < packs.Length; pack++)
        {
            var ((product, coins), number) = (packs[pack], FirstPack + pack);
            grid.Add(new ShopCard(new Icon("gold", 120) { Picture = RewardLook.Of(COIN_EVENT).Icon }, Grouped(coins),
                () => InAppManager.PurchaseProduct(product, number, IapStatus.Event, extra: GAMESTATE.version)).CostsCredit(product));
        }
        offers.Add(new SideButton(Text("title_event_combo"), UIEventCombo.Show, 300, 92, "gift"));
        // Once the tide is over without the sub bought, neither branch applies and the row holds
        // just the combo.
        if (UISubEvent.IsOffered)
            offers.Add(new SideButton(Text("title_sub_event"), UISubEvent.Show, 300, 92, "star"));
        else if (ItemManager.GetSubEvent() == 1)
            offers.Add(new PriceTag("check", Text("title_sub_event"), 34, Ink.Green).WithTip(Text("msg_sub_event")));
    }
}
