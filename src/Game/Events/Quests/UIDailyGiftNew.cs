/*
 * Hands out one gift a day from a table of 28, together with VIP and event extras. Show brings the
 * gift day up to date, sets the shared flags and opens the popup. ClickGetDailyGift then asks
 * HomeController to release the gift, collects everything in one Present and shows it. The day is
 * read once, when the popup object is created, and held between 1 and 28, so cells and claim agree
 * on it.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The gift of each day, on a way of 28. It is handed out where <see cref="HomeController.TakeDailyGift"/> allows it.</summary>
public partial class UIDailyGiftNew : SingletonPopup<UIDailyGiftNew>
{
    /// <summary>
    /// Doubles the gift of the day only; what vipGifts adds keeps its amount.
    /// </summary>
    const int FirstVipWithTwice = 9;

    static readonly PackItem[] gifts =
    [
        new(GOLD, 1000), new(ITEM_POWER, 3), new(ITEM_SUPER, 2), new(CRYSTAL, 1), new(GOLDEN_LIFE, 1), new(ITEM_SHIELD, 1), new(CRYSTAL, 2),
        new(GOLDEN_LIFE, 1), new(GOLD, 3000), new(ITEM_MISSILE, 1), new(NORMAL_CHEST, 1), new(GOLDEN_LIFE, 1), new(ITEM_SUPER, 3), new(CRYSTAL, 3),
        new(ITEM_SHIELD, 2), new(GOLD, 5000), new(GOLDEN_LIFE, 2), new(ITEM_MISSILE, 2), new(ITEM_LIFE, 2), new(GOLDEN_LIFE, 2), new(CRYSTAL, 4),
        new(EPIC_CHEST, 1), new(GOLDEN_LIFE, 2), new(GOLD, 10000), new(CRYSTAL, 5), new(GOLDEN_LIFE, 3), new(ITEM_LIFE, 3), new(MYTHICAL_CHEST, 1),
    ];

    /// <summary>What each VIP level adds to every day.</summary>
    static readonly (int FromVip, PackItem Gift)[] vipGifts =
    [
        (1, new(GOLD, 1000)), (1, new(SPIN, 1)), (3, new(CRYSTAL, 1)), (5, new(NORMAL_CHEST, 1)),
        (7, new(TICKET_MINISHIP, 1)), (8, new(EPIC_CHEST, 1)), (13, new(MYTHICAL_CHEST, 1)),
        (14, new(MILITARY_CHEST, 1)), (14, new(BOSS_RUSH_COIN, 1000)), (15, new(ZAROZED_KEY, 1)), (15, new(ZAROZED_CHEST, 1)),
    ];

    public MainButton btnClaim;

    /// <summary>From 1.</summary>
    readonly int day = Math.Clamp(HomeController.dayReturn, 1, gifts.Length);

    internal override bool IsOver => HomeController.IsGiftDayOver;

    internal override Action Anew => Show;

    public static void Show()
    {
        // Must come before Instance, as a new popup takes its day from dayReturn at creation, and
        // before the waiting flag is read below.
        HomeController.FollowGiftDay();
        UIRewardAll.isAllowShowSub = ItemManager.isShowDailyGift = HomeController.IsDailyGiftWaiting;
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_DAILY_START);
        Instance.Open();
    }

    public void ClickGetDailyGift()
    {
        // The order matters: for a day that is over, TakeDailyGift is not even called. Nothing is
        // given or reported unless it returns true.
        if (IsOver || !HomeController.TakeDailyGift())
            return;
        btnClaim.Interactable = false;
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_DAILY_SUCCESS);
        if (day >= 3)
            WKEncryptedData.SetInt("Pass3Days", 1);
        var present = new Present(TransactionSource.DailyGift, DetailSource.DailyGift);
        // Counts days from 0 here, so day 1 is sent as 0, while AnalysticManager below gets it
        // from 1. The token is that of the present that holds the gifts.
        UpdateProfileBehaviour.OnClaimDailyGift(day - 1, present.Token);
        PavoRequestBehaviour.VipBenefitClan(ItemManager.vip);
        present.Give(OfVip());
        present.Give([GiftOf(day)]);
        if (ItemManager.isCurrentEvent && ItemManager.PlayerLevel >= SyncDataUtil.LEVEL_EVENT)
            present.Give(COIN_EVENT, ItemManager.GetSubEvent() == 1 ? 40 : 20);
        if (ItemManager.isEasterEggEvent)
            present.Give(EASTER_EGG, 1);
        AnalysticManager.DailyGift(day);
        ItemManager.isRewardDailyGift = HomeController.isGiftTaken = true;
        present.Show();
    }

    /// <summary>Once the player has taken note of his gift: the popup goes.</summary>
    public static void ShowPopupInapp()
    {
        if (hasInstance)
            _instance.Hide();
    }

    /// <summary>
    /// Clears the flags that Show and the claim have set; isGiftTaken stays as it is.
    /// </summary>
    protected override void OnDestroyed() => ItemManager.isShowDailyGift = ItemManager.isRewardDailyGift = false;

    /// <summary>What a VIP level adds to every day.</summary>
    public static IEnumerable<PackItem> AddedBy(int vip) => vipGifts.Where(entry => entry.FromVip == vip).Select(static entry => entry.Gift);

    /// <summary>
    /// Adds up all levels reached: VIP 5 gets gold, a spin, a crystal and a normal chest, where
    /// AddedBy(5) names the chest alone.
    /// </summary>
    static IEnumerable<PackItem> OfVip() => vipGifts.Where(static entry => ItemManager.vip >= entry.FromVip).Select(static entry => entry.Gift);

    static PackItem GiftOf(int day)
    {
        // Expects a day from 1 to 28. Day 9 is 3000 gold, and 6000 from VIP 9 on; the doubled gift
        // is a copy, so the table keeps its amounts.
        var gift = gifts[day - 1];
        return ItemManager.vip >= FirstVipWithTwice ? gift with { Amount = 2 * gift.Amount } : gift;
    }
}
