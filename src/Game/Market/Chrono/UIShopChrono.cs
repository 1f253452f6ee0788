/*
 * Sells the day's things for shards and lets the player swap them for others. Build makes the
 * lasting page, while Setup replaces the sheet on it with cards, buttons and event row, so it
 * needs the page to exist. A card's index in ChronoManager.GetTodayItems is its position, by which
 * ChronoManager is asked what is sold there and whether it can still be bought. Purchases and
 * resets go through ChronoManager, whose Changed event runs Setup again.
 */
namespace Torvane;

/// <summary>The shop's page for chrono shards: six things of past events, others each day.</summary>
public class UIShopChrono : SingletonPopup<UIShopChrono>
{
    const string TabName = "tab_chrono";
    public const int FromLevel = 50;
    const float CardGap = 16;

    public PlacePage page;
    public PushButton btnReset, btnStack;
    public List<ShopCard> chronoItems = [];

    SceneObject shown;

    /// <summary>
    /// Names everything that the shop may offer on some day, not just today's things.
    /// </summary>
    [Gives]
    static Source Prizes() => new("btn_chrono_shop", Tab, ChronoNormalShopConfig.instance.listPastItems.Select(static item => item.typeReward));

    [Tab(Place.Shop, 40)]
    static PlaceTab Tab() => new("clock", TabName, Show) { FromLevel = FromLevel };

    /// <summary>Until the next things come.</summary>
    static TimeSpan TimeLeft => TimeSpan.FromDays(1) - TimeFromToGoogle.UtcNow.TimeOfDay;

    public static void Show()
    {
        Instance.Setup();
        Instance.Open();
    }

    /// <summary>The shop goes, and the tide's scene comes: most shards are found there.</summary>
    public static void OpenEvent() => ZELPlugins.PopupManager.Instance.HideAllPopup(EventController.ClickEvent);

    public static void ShowInfo() => UIItemInfo.Show(TypeRewardAll.CHRONO_SHARD);

    protected override Element Build()
    {
        var built = new PlacePage(TabAttribute.Of(Place.Shop), TabName, Text("btn_chrono_shop"),
            new CountdownPill("", 158) { Left = static () => TimeLeft }, wallet: ChronoShards.Wallet()).Out(out page);
        if (ChronoShards.Tests(Setup) is { } tests)
            page.Cover(tests);
        return built;
    }

    protected override void OnBegin()
    {
        ChronoManager.Changed += Setup;
        // Looks once a second whether the number of today's things differs from the cards shown,
        // as when the list was still empty at opening. Only the count is compared; other changes
        // arrive through ChronoManager.Changed.
        Every(1, 1, () =>
        {
            if (ChronoManager.GetTodayItems().Count != chronoItems.Count)
                Setup();
        });
    }

    protected override void OnDestroyed() => ChronoManager.Changed -= Setup;

    void Setup()
    {
        shown?.DestroyNow();
        var sheet = new Sheet("Today");
        shown = sheet.Host;
        page.Add(sheet);
        var items = ChronoManager.GetTodayItems();
        // The cards keep the order of the list, because Card takes the index as the position to
        // buy from.
        chronoItems = [.. items.Select(Card)];
        // An empty list means a failed load if the connection is cut, and otherwise one that is
        // still awaited. The buttons below are added either way.
        if (items.Count == 0)
            sheet.Add(Web.Cut ? new EmptyState("clock", Text("msg_cant_load")) : new WaitSign());
        var grid = new Grid(new(ShopCard.Width, 258), CardGap, 3);
        foreach (var card in chronoItems)
            grid.Add(card);
        sheet.Add(grid.At(0, 130));
        sheet.Add(new Row(18)
        {
            new PushButton(Text("title_refresh_chrono"), ClickReset, 340, 104, icon: "refresh").Out(out btnReset),
            new SideButton(Text("btn_my_pieces"), UIChronoStack.Show, 330, 104, "piece").Out(out btnStack),
        }.At(0, -250));
        sheet.Add(new Row(18)
        {
            new IconButton("info", ShowInfo, 84),
            TimeEvent.status > 1 ? new SideButton(Text("title_event_tide"), OpenEvent, 340, 92, "star") : null,
            TimeEvent.status > 1 ? new CountdownPill("", 190) { Left = static () => TimeSpan.FromSeconds(TimeEvent.seconds) } : null,
        }.At(0, -366));
    }

    /// <summary>
    /// The thing listed and the thing sold at a position can differ: a different kind means that
    /// fragments are sold in its place. Picture and count follow what is sold, while the price on
    /// the card comes from the listed item.
    /// </summary>
    ShopCard Card(ChronoShopItem item, int position)
    {
        var sold = ChronoManager.SoldAt(position);
        var isFragment = sold.typeReward != item.typeReward;
        var (owned, needed) = ChronoManager.PartsOf(sold);
        // Fragments have no goal to count towards, so they show just the number owned, say 3,
        // where parts show 3/5.
        var card = new ShopCard(ChronoPart.Picture(sold, 124), isFragment || needed == 0 ? $"{owned}" : $"{owned}/{needed}", () => ClickBuy(sold, position));
        card.price.icon.Picture = ChronoShards.Icon;
        (card.price.amount.Text, card.price.amount.Tint) = ($"{item.price}", ItemManager.GetChronoShard() >= item.price ? Color.White : Ink.Danger);
        var isBought = !ChronoManager.CheckAvailableToBuy(position);
        // A position that was bought is closed in either case. Owning the complete thing closes it
        // only when its own parts are sold, since fragments can still go into other things.
        if (isBought || !isFragment && ChronoManager.IsComplete(item))
        {
            card.Costs("check", Text(isBought ? "txt_claimed" : "txt_owned"));
            card.Interactable = false;
        }
        return card;
    }

    /// <summary>
    /// Takes what is sold, not what is listed, and exchanges it only after the player confirms. The
    /// position goes along so that ChronoManager knows which of the day's offers was used.
    /// </summary>
    static void ClickBuy(ChronoShopItem item, int position)
    {
        SoundManager.PlayClick();
        DialogConfirm.Show(Text("msg_buy_sure"), () => ChronoManager.ExchangeItem(item, position), picture: () => Named(item));
    }

    /// <summary>
    /// The picture for the confirmation. Fragments get an explanation in place of a name, and the
    /// line about pieces appears only if more than one is needed.
    /// </summary>
    static Column Named(ChronoShopItem item)
    {
        var column = new Column(8)
        {
            ChronoPart.Picture(item, 150),
            ChronoPart.IsFragment(item.typeReward)
                ? new Label(Text("txt_fragments_about"), 23, Ink.Gold, 500, 64, wrap: true)
                : new Label(ChronoShards.NameOf(item.typeReward), 27, Ink.Gold, 480, 38),
            ChronoManager.PartsOf(item).Needed is > 1 and var pieces ? new Label(Text("txt_one_of_pieces", pieces), 23, Ink.Ice) : null,
            new PriceTag(ChronoShards.Icon, item.price, 40),
        };
        column.Rebuild();
        return column;
    }

    /// <summary>Once for a video, then for crystals.</summary>
    void ClickReset()
    {
        // With a maximum of 3, done at 0 offers the video, 1 and 2 ask for crystals, and 3 only
        // shows the notice. The question names the refreshes left: 3, then 2, then 1.
        var (done, most) = (ChronoManager.GetTodayReset, ChronoNormalShopConfig.instance.maxCountRefresh);
        if (done >= most)
            ToastManager.Show(Text("msg_no_renewal"));
        else if (done == 0)
            DialogConfirmAds.Show(Text("msg_refresh_chrono", most),
                static () => RewardVideo.Play(PlacementName.RefreshChrono, VideoDone(), "RefreshChrono"), title: Text("title_refresh_chrono"));
        else
            DialogConfirm.Show(Text("msg_refresh_chrono", most - done), () =>
            {
                if (ChronoManager.GetTodayReset < done) // another day began while he was asked, and its first one costs nothing
                    ToastManager.Show(Text("txt_offer_over"));
                else if (GoldInapp.CheckCrystal(ChronoManager.ResetPrice))
                    ChronoManager.ResetTodayItems(isPaid: true);
                else
                    UIDialogBuyItem.ShowNotEnoughCrystal(ChronoManager.ResetPrice);
            }, picture: static () => new PriceTag("crystal", ChronoManager.ResetPrice, 52));
    }

    /// <summary>
    /// As an iterator it does nothing when called: the reset waits until the enumerator handed to
    /// RewardVideo is run, and then one frame more.
    /// </summary>
    static IEnumerator<Wait> VideoDone()
    {
        yield return Wait.Frame;
        ChronoManager.ResetTodayItems(isPaid: false);
    }
}

/// <summary>A part of something: the thing itself, with a piece at its corner. Fragments have the colour of their rarity.</summary>
static class ChronoPart
{
    /// <summary>
    /// Indexed by rarity. Picture clamps the index, so a rarity of 7 would look like Mythic instead
    /// of throwing.
    /// </summary>
    static readonly Tier[] tiers = [Tier.Common, Tier.Rare, Tier.Epic, Tier.Legend, Tier.Mythic];

    /// <summary>
    /// A range test on the enum's values: whatever lies between the first and last of these kinds
    /// counts as a fragment, so no other reward may be numbered in between.
    /// </summary>
    public static bool IsFragment(TypeRewardAll kind) => kind is >= TypeRewardAll.CUSTOM_PART_CHRONO_I and <= TypeRewardAll.CUSTOM_PART_CHRONO_V;

    public static ItemCell Picture(ChronoShopItem item, float size)
    {
        var cell = new ItemCell("piece", "", tiers[Math.Clamp(item.rare, 0, tiers.Length - 1)], size);
        // A fragment keeps the plain piece icon that the cell was made with. Other things get
        // their own icon and a small piece at 32% of the cell's size, about 40 for a cell of 124.
        if (IsFragment(item.typeReward))
            return cell;
        cell.icon.Picture = RewardLook.Of(item.typeReward).Icon;
        cell.Add(new Icon("piece", size * 0.32f).Pin(1, 0).At(6, -4));
        return cell;
    }
}
