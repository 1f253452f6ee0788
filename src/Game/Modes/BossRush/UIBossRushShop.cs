/*
 * Sells three goods for raid coins and renews them for crystals or after a video. The lasting
 * state is reached through NewbieEventManager: the item at each place, whether it is bought, the
 * coins and the renewal counters. Opening, buying and renewing all lead to SetInfoItem, which
 * rebuilds the goods and buttons from that state, so changes must be stored before it is called.
 */
using static Torvane.NewbieEventManager;

namespace Torvane;

/// <summary>Three goods for raid coins, each to be had once. New ones come every day, and sooner for crystals or a video.</summary>
public sealed class UIBossRushShop : SingletonPopup<UIBossRushShop>
{
    /// <summary>
    /// Crystals and Video are keys of two separate renewal counters, not amounts.
    /// </summary>
    const int Places = 3, Crystals = 0, Video = 1;
    const int maxRemainCrystal = 5, maxRemainVideo = 1;
    const float Width = 600, CellSize = 124;

    public PriceButton[] btnExchange = new PriceButton[Places];
    public Row goods;
    public Label txtCoin;
    public PriceButton btnRenew;
    public SideButton btnRenewVideo;

    static TypeRewardAll CoinKind => TypeRewardAll.BOSS_RUSH_COIN;

    static ItemShopRaid At(int place) => raidShopSO.itemSlot[GetItemBRShopSale(place)];

    /// <summary>What is for sale at a place. Where it is part of a golden ship, it is another part each time.</summary>
    static TypeRewardAll KindAt(int place) =>
        At(place).iconType == TypeRewardAll.ZAROZED_PARTGOLDEN11 && GetZarozedPartSaling() > 0 ? (TypeRewardAll)GetZarozedPartSaling() : At(place).iconType;

    /// <summary>
    /// The counter picks the price, and the last price repeats once the table runs out: with three
    /// prices, a count of 4 uses index 2. The table needs at least one entry.
    /// </summary>
    static int RenewalCost => raidShopSO.costRenew[Math.Min(GetRemainRenewRushShop(Crystals), raidShopSO.costRenew.Length - 1)];

    public static void Show() => Instance.Open();

    public void ClickBuy(int place)
    {
        var item = At(place);
        if (GetItemBRShopBuyed(place) != 0)
            return;
        if (GetBossRushCoin() < item.cost)
        {
            ToastManager.Show(Text("msg_no_raid_coin"));
            return;
        }
        // Read once, so that the kind reported is also the kind given.
        var kind = KindAt(place);
        var present = new Present(TransactionSource.BossRush, DetailSource.Event);
        // The setter takes a change rather than a new balance: a settled fight passes the coins
        // earned, a purchase passes the cost as a negative.
        SetBossRushCoin(-item.cost);
        SetItemBRShopBuyed(place, 1);
        // The kind is named only where KindAt put another part in place of the item's own;
        // otherwise NONE is sent.
        if (UpdateProfileBehaviour.ENABLED)
            UpdateProfileBehaviour.OnExchangeBossRush(GetItemBRShopSale(place), kind == item.iconType ? TypeRewardAll.NONE : kind, present.Token);
        present.Give(kind, item.quantity);
        SetInfoItem();
        Scenes.Find<UIBossRush>()?.UpdateTxtCoin();
        present.Show();
    }

    public void ClickRenewCrystal()
    {
        // The limit is tested before paying, so no crystals are spent on a renewal that would be
        // refused.
        if (GetRemainRenewRushShop(Crystals) >= maxRemainCrystal)
            ToastManager.Show(Text("msg_no_renewal"));
        else if (GoldInapp.TryPayCrystal(RenewalCost, SpendCrystal.BossRush, WKUtils.NewId_FromRandomLong(), TransactionSource.BossRush))
            RenewSuccess(Crystals);
        else
            UIDialogBuyItem.ShowNotEnoughCrystal(RenewalCost);
    }

    public void ClickRenewVideo()
    {
        if (GetRemainRenewRushShop(Video) >= maxRemainVideo)
        {
            ToastManager.Show(Text("msg_no_renewal"));
            return;
        }
        AnalysticManager.VideoPopupClick(PlacementName.RenewRushShop);
        ItemManager.SetCountClickVideoReward();
        // Calling AfterVideo only creates the iterator. None of its body, and so no renewal, runs
        // until it is stepped through.
        RewardVideo.Play(PlacementName.RenewRushShop, AfterVideo());
    }

    IEnumerator<Wait> AfterVideo()
    {
        yield return Wait.Frame;
        AnalysticManager.VideoWatched(PlacementName.RenewRushShop);
        RenewSuccess(Video);
    }

    void RenewSuccess(int way)
    {
        RenewBRShop();
        SetRemainRenewRushShop(way, 1);
        // The renewal above is stored even if the popup has gone by now; only the redraw depends
        // on it.
        if (this != null)
            SetInfoItem();
    }

    protected override Element Build() => new PopupFrame(Text("title_raid_shop"), Width + 40, 640, OnCloseClick)
    {
        new CountdownPill("") { Left = static () => Calendar.LeftToday }.At(-120, 232),
        new Row(8) { new Icon("gold", 44) { Picture = RewardLook.Of(CoinKind).Icon }, new Label("", 32).Out(out txtCoin) }.At(140, 232),
        new Row(14).At(0, 40).Out(out goods),
        new Row(16)
        {
            new PriceButton(Text("btn_new_goods"), ClickRenewCrystal, 330, 112, icon: "refresh").Out(out btnRenew),
            new SideButton("", ClickRenewVideo, 200, 112, RewardVideo.Sign).Out(out btnRenewVideo),
        }.At(0, -210),
    };

    protected override void OnBegin()
    {
        // Must come first: it decides whether the video button is enabled, and the offer is
        // reported only if it is.
        SetInfoItem();
        if (btnRenewVideo.Interactable)
            AnalysticManager.VideoPopupShow(PlacementName.RenewRushShop);
    }

    public void SetInfoItem()
    {
        txtCoin.CountTo(GetBossRushCoin());
        // Takes the first child until none is left, which relies on DestroyNow removing it from
        // the list at once; a delayed removal would keep the loop running.
        while (goods.Transform.Count > 0)
            goods.Transform[0].Host.DestroyNow();
        for (var place = 0; place < Places; place++)
            goods.Add(Good(place));
        btnRenew.Set("crystal", RenewalCost, GoldInapp.CheckCrystal(RenewalCost));
        // Only the limit disables the button. With too few crystals it can still be clicked and
        // leads to the dialog for buying more.
        btnRenew.Interactable = GetRemainRenewRushShop(Crystals) < maxRemainCrystal;
        btnRenewVideo.Interactable = GetRemainRenewRushShop(Video) < maxRemainVideo;
        // Shows the videos left: a limit of 1 and a count of 0 give 1. A count above the limit
        // shows 0, not a negative number.
        btnRenewVideo.caption.Text = $"{Math.Max(0, maxRemainVideo - GetRemainRenewRushShop(Video))}";
    }

    Tile Good(int place)
    {
        var (item, isSold) = (At(place), GetItemBRShopBuyed(place) != 0);
        var cell = RewardLook.Cell(KindAt(place), item.quantity, CellSize);
        cell.Chosen = isSold;
        // A new button replaces the old one at each redraw, so a reference kept from before goes
        // stale.
        btnExchange[place] = new(Text("btn_buy"), () => ClickBuy(place), 172, 104, "green") { Interactable = !isSold };
        btnExchange[place].Set(RewardLook.Of(CoinKind).Icon, item.cost, GetBossRushCoin() >= item.cost);
        return new Tile(192, 290) { cell.At(0, 62), btnExchange[place].At(0, -78) };
    }
}
