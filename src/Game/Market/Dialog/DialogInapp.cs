namespace Torvane;

/// <summary>
/// The shop: crystals and gold, items, and packs, each on a page of its own. It is bought with credit, which grows with the days on which one plays.
/// </summary>
public partial class DialogInapp : SingletonPopup<DialogInapp>, IFollowsPlayer
{
    /// <summary>The tabs, as those who open the shop number them. Coins lie on the page of the crystals.</summary>
    const int Coins = 0, Packs = 1, Items = 2, Crystals = 3;

    const string CrystalsTab = "tab_crystals", ItemsTab = "tab_items", PacksTab = "tab_packs";
    const float Top = 172, Gap = 14;

    /// <summary>Called once, when the shop is gone.</summary>
    public Action callBackClose;

    public PlacePage page;
    public ScrollView scrollResources;
    public Badge videos;

    [Tab(Place.Shop, 10)]
    static PlaceTab TabOfCrystals() => Tab("crystal", CrystalsTab, Crystals, static () => BestSale.IsNew || UIShopResources.HasVideo ? -1 : 0);

    [Tab(Place.Shop, 20)]
    static PlaceTab TabOfItems() =>
        Tab("bomb", ItemsTab, Items, static () => Entry.Sum(FreeStone.IsReady ? 1 : 0, BestSale.HasNewTickets ? -1 : 0));

    [Tab(Place.Shop, 30)]
    static PlaceTab TabOfPacks() => Tab("gift", PacksTab, Packs, static () => 0);

    /// <param name="isOverlay">Off, all other popups are hidden first.</param>
    /// <param name="scroll">How high on the page of the crystals: 1 is its top, and 0 the gold.</param>
    public static void Show(int tab, bool isOverlay, Action whenClosed, float scroll)
    {
        var ui = Instance;
        ui.callBackClose = whenClosed;
        ui.Open(tab);
        if (tab is Coins or Crystals)
            ui.scrollResources.GlideToPlace(new(0, scroll));
        if (ItemManager.isHome && HomeController.instanceExists)
            HomeController.Instance.CheckShowAvatar(false);
        ui.Show(overlay: isOverlay);
    }

    /// <summary>Drone tickets and overload orbs lie there. What is open below stays.</summary>
    public static void ShowItems() => Show(Items, true, null, 1);

    public static void ShowPacks() => Show(Packs, true, null, 1);

    /// <summary>What was bought may change what is for sale.</summary>
    public static void Refresh()
    {
        if (!hasInstance)
            return;
        var place = _instance.scrollResources.Place;
        _instance.Open(_instance.page.foot.Lit switch { ItemsTab => Items, PacksTab => Packs, _ => Crystals });
        _instance.scrollResources.Place = place;
    }

    internal override Action Again => page.foot.tabs[page.foot.Selected].Press;

    void IFollowsPlayer.Refresh() => Refresh();

    protected override Element Build() =>
        new PlacePage(Place.Shop, CrystalsTab, Text("btn_shop"),
            new IconButton("video", UIVideoRecord.Show, 72).WithBadge(-Math.Sign(UIVideoRecord.Waiting), out videos)).Out(out page);

    protected override void OnBegin()
    {
        CrossAdsManager.HideFloatAds();
        Every(1, 1, () => videos.Count = -Math.Sign(UIVideoRecord.Waiting));
    }

    protected override void OnDestroyed() => callBackClose?.Invoke();

    static PlaceTab Tab(string icon, string name, int tab, Func<int> sign) =>
        new(icon, name, () => Show(tab, true, hasInstance ? _instance.callBackClose : null, 1)) { FromLevel = HomeController.FirstShopLevel, Sign = sign };

    void Open(int tab)
    {
        scrollResources?.Host.DestroyNow();
        var column = new Column(Gap, 720, 0, VerticalAlign.Top) { Padding = new(0, 12, 0, 24) };
        if (ItemManager.PlayerLevel >= VipBar.FromLevel && !ItemManager.isShowUIEventDrone && UIGameplay.instance == null) // it leads away from both
            column.Add(new VipBar(VipController.Enter));
        page.foot.Lit = tab switch { Packs => PacksTab, Items => ItemsTab, _ => CrystalsTab };
        (tab switch { Packs => FillPacks, Items => FillItems, _ => (Action<Column>)FillCrystals })(column);
        page.Add(new ScrollView(720, 1280 - Top - FootBar.Room, layout: column).Pin(0.5f, 1).At(0, -Top).Out(out scrollResources));
    }
}
