/*
 * Shows the packs of TorvaneShop in three tabs, each with a card for the video pack on top and the
 * packs for credit below. Build makes only the page with its tabs and countdown; ClickTab fills in
 * the list and replaces it as a whole on each call. Purchases and videos are recorded in
 * TorvaneShop, and Refresh draws the current tab again from there. The cards hold no state of
 * their own, so a change shows only after such a redraw.
 */
namespace Torvane;

/// <summary>The shop whose packs come back each day, each week and each month.</summary>
public class UITorvaneShop : SingletonPopup<UITorvaneShop>, IFollowsPlayer
{
    const float Top = 172;

    /// <summary>
    /// In the order of TorvaneShop.Tabs, as a place here is used as the index there. A further tab
    /// needs an entry in both.
    /// </summary>
    static readonly string[] names = ["tab_today", "tab_week", "tab_month"];

    public PlacePage page;
    public ScrollView list;
    public CountdownPill left;

    int tab;

    [Card(Shelf.Offers, 70)]
    static PlaceCard Card() => !Entry.IsTold(Place.Shop) ? null : new("btn_torvane_shop", Show)
    {
        Icon = "crown", Palette = "card-purple", Picture = static () => new Icon("offers/torvane-shop", 150),
        Sign = static () => Enumerable.Range(0, names.Length).Any(TorvaneShop.HasVideo) ? -1 : 0,
    };

    /// <summary>It opens where a video waits.</summary>
    public static void Show()
    {
        var tab = Enumerable.Range(0, names.Length).FirstOrDefault(TorvaneShop.HasVideo);
        Instance.ClickTab(tab);
        Instance.Open();
        // Asked again because tab 0 is also what FirstOrDefault gives when no tab has a video.
        if (TorvaneShop.HasVideo(tab))
            AnalysticManager.VideoPopupShow(PlacementName.TorvaneShop);
    }

    public static void Refresh()
    {
        if (!hasInstance)
            return;
        // ClickTab puts a new list in place of the old one, so the scroll position is saved first
        // and set on the new one.
        var place = _instance.list.Place;
        _instance.ClickTab(_instance.tab);
        _instance.list.Place = place;
    }

    void IFollowsPlayer.Refresh() => Refresh();

    /// <param name="indexTab">0 for the day, 1 for the week, 2 for the month.</param>
    public void ClickTab(int indexTab)
    {
        // Comes first, since VideoCard reads the field and not the parameter.
        tab = indexTab;
        page.foot.Lit = names[tab];
        list?.Host.DestroyNow();
        var (videoPack, _, packs) = TorvaneShop.Tabs[tab];
        var column = new Column(14, 720, 0, VerticalAlign.Top) { Padding = new(0, 12, 0, 24) };
        column.Add(VideoCard(videoPack));
        // A pointless pack gets no card at all, while a bought one stays in the list as claimed.
        foreach (var pack in packs)
            if (!TorvaneShop.IsPointless(pack))
                column.Add(Card(pack));
        page.Add(new ScrollView(720, 1280 - Top - FootBar.Room, layout: column).Pin(0.5f, 1).At(0, -Top).Out(out list));
        // Reads the field on each call, so the countdown follows the tab.
        left.Left = () => TorvaneShop.RenewedIn(tab);
    }

    protected override Element Build() => new PlacePage(
        [.. names.Select((name, i) => new PlaceTab("calendar", name, () => ClickTab(i)) { Sign = () => TorvaneShop.HasVideo(i) ? -1 : 0 })],
        names[0], Text("btn_torvane_shop"), new CountdownPill("", 158).Out(out left), wallet: GoldInapp.ShopBar()).Out(out page);

    PackCard Card(int pack)
    {
        var card = new PackCard(PackTable.Of(IapStatus.TorvaneShop, pack), TorvaneShop.ProductOf(pack), () => ClickBuy(pack));
        if (TorvaneShop.IsBought(pack))
            Close(card);
        return card;
    }

    PackCard VideoCard(int pack)
    {
        var (watched, videos) = (TorvaneShop.Watched(tab), TorvaneShop.Tabs[tab].Videos);
        var card = new PackCard(PackTable.Of(IapStatus.TorvaneShop, pack), null, ClickVideo, Text("txt_for_videos", watched, videos));
        card.buy.icon.Set(RewardVideo.Sign);
        (card.buy.Text, card.buy.caption.Tint) = (RewardVideo.Word("btn_watch"), Ink.OnGold);
        // In the week's tab, 3 of 3 videos close the card as claimed. After 1 of 3, with today's
        // video seen, the button is only marked closed, and ClickVideo answers with a message.
        if (watched >= videos)
            Close(card);
        else
            card.buy.IsClosed = !TorvaneShop.HasVideo(tab); // it tells that the next one is for tomorrow
        return card;
    }

    static void Close(PackCard card)
    {
        card.buy.Interactable = false;
        card.buy.Text = Text("txt_claimed");
        card.buy.icon.Host.SetActive(false);
    }

    static void ClickBuy(int pack)
    {
        SoundManager.PlayClick();
        InAppManager.PurchaseProduct(TorvaneShop.ProductOf(pack), pack, IapStatus.TorvaneShop, static purchase =>
        {
            // The grant only notes pieces of the player's choice as owed; this opens the choice.
            // If nothing is owed, it does nothing.
            if (purchase.success)
                UISelectMatrixPiece.ShowOwed();
        });
    }

    void ClickVideo()
    {
        if (!TorvaneShop.HasVideo(tab))
        {
            ToastManager.Show(Text("msg_video_tomorrow"));
            return;
        }
        ItemManager.SetCountClickVideoReward();
        AnalysticManager.VideoPopupClick(PlacementName.TorvaneShop);
        // The tab is bound when VideoDone is called, so changing tabs during the video does not
        // move the credit to another pack. Its steps run only once the player of the video goes
        // through them.
        RewardVideo.Play(PlacementName.TorvaneShop, TorvaneShop.VideoDone(tab), "TorvaneShop");
    }
}
