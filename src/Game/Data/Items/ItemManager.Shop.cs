using System.Globalization;

namespace Torvane;

// What was bought today, this week and this month, and when offers may be shown.
public partial class ItemManager
{
    const string NextOffer = "TimeShowPopupInapp";

    /// <summary>How often a sale pack may be shown in battles, as a sale and at its full price; 0 is without a limit.</summary>
    static readonly (int Sale, int Full)[] showLimits =
        [(2, 2), (2, 1), (0, 1), (0, 2), (3, 2), (3, 3), (3, 3), (3, 3), (3, 3), (2, 1), (0, 0), (2, 2), (0, 0), (2, 1), (1, 1), (2, 1), (1, 0), (2, 0)];

    public static int GetBestSaleBuyedToday() => DecodeData.Get(GAMESTATE.BESTSALE_PACK_BUYED_TODAY);
    /// <summary>Adds to it; 0 clears it.</summary>
    public static void SetBestSaleBuyedToday(int value) => Stored.AddOrClearCode(GAMESTATE.BESTSALE_PACK_BUYED_TODAY, value);

    public static int GetSaleBuyedToday() => DecodeData.Get(GAMESTATE.SALE_PACK_BUYED_TODAY);
    /// <summary>Adds to it; 0 clears it.</summary>
    public static void SetSaleBuyedToday(int value) => Stored.AddOrClearCode(GAMESTATE.SALE_PACK_BUYED_TODAY, value);

    public static int GetShopPackBuyed(int pack) => DecodeData.Get(GAMESTATE.SHOP_PACK_BUYED_TODAY + pack);
    /// <summary>Adds to it; 0 clears it.</summary>
    public static void SetShopPackBuyed(int pack, int value) => Stored.AddOrClearCode(GAMESTATE.SHOP_PACK_BUYED_TODAY + pack, value);

    /// <summary>How often the one offer of a pack of crystals was used.</summary>
    public static int GetOneTimeOffer(int pack) => WKEncryptedData.GetInt("OneTimeOfferCrystal" + pack);
    /// <summary>Counts one more.</summary>
    public static void SetOneTimeOffer(int pack) => Stored.AddInt("OneTimeOfferCrystal" + pack, 1);

    public static int GetIAPGoldToday() => WKEncryptedData.GetInt(GAMESTATE.IAP_GOLD_TODAY);
    public static void SetIAPGoldToday(int value) => WKEncryptedData.SetInt(GAMESTATE.IAP_GOLD_TODAY, value);

    public static int GetVideoRemainToday(int type) => WKEncryptedData.GetInt(GAMESTATE.VIDEO_REMAIN_TODAY + type);

    /// <summary>1 counts a video, anything else clears.</summary>
    public static void SetVideoRemainToday(int type, int value) => Stored.CountInt(GAMESTATE.VIDEO_REMAIN_TODAY + type, value == 1 ? 1 : 0);

    public static int GetVideoRecordWatched(int type) => WKEncryptedData.GetInt(GAMESTATE.VIDEO_RECORD_TOTAL + type);

    /// <summary>1 counts a video, anything else clears. Gives the new count.</summary>
    public static int SetVideoRecordWatched(int type, int value)
    {
        Stored.CountInt(GAMESTATE.VIDEO_RECORD_TOTAL + type, value == 1 ? 1 : 0);
        return GetVideoRecordWatched(type);
    }

    public static int GetCrystalVideo(int pack) => WKEncryptedData.GetInt(GAMESTATE.CRYSTAL_VIDEO + pack);
    /// <summary>Counts one more, whatever the value; 0 begins anew.</summary>
    public static void SetCrystalVideo(int pack, int value) => Stored.CountInt(GAMESTATE.CRYSTAL_VIDEO + pack, value);

    public static int GetPackBuyed(int pack) => DecodeData.Get(GAMESTATE.TORVANE_SHOP_BUYED + pack);
    public static void SetPackBuyed(int pack, int value) => DecodeData.Set(GAMESTATE.TORVANE_SHOP_BUYED + pack, value);

    public static int GetNumVideoTorvane(int type) => DecodeData.Get(GAMESTATE.NUM_VIDEO_TORVANE + type);
    /// <summary>Counts one more, whatever the value; 0 begins anew.</summary>
    public static void SetNumVideoTorvane(int type, int value) => Stored.CountCode(GAMESTATE.NUM_VIDEO_TORVANE + type, value);

    public static int GetRemainHunterToday(int pack) => DecodeData.Get(GAMESTATE.REMAIN_HUNTER_SHOP + pack);
    /// <summary>Counts one more, whatever the value; 0 begins anew.</summary>
    public static void SetRemainHunterToday(int pack, int value) => Stored.CountCode(GAMESTATE.REMAIN_HUNTER_SHOP + pack, value);

    public static int GetRemainStoneEventToday(int pack) => DecodeData.Get(GAMESTATE.REMAIN_STONE_EXCHANGE + pack);
    /// <summary>Counts one more, whatever the value; 0 begins anew.</summary>
    public static void SetRemainStoneEventToday(int pack, int value) => Stored.CountCode(GAMESTATE.REMAIN_STONE_EXCHANGE + pack, value);

    public static int GetClanGoldBuyed(int pack) => DecodeData.Get(GAMESTATE.CLAN_GOLD_BUYED + pack);
    public static void SetClanGoldBuyed(int pack, int value) => DecodeData.Set(GAMESTATE.CLAN_GOLD_BUYED + pack, value);

    public static int GetCountDayClaimed() => DecodeData.Get(GAMESTATE.START_PACK_3DAY);
    /// <summary>Counts one more.</summary>
    public static void SetCountDayClaimed() => Stored.AddCode(GAMESTATE.START_PACK_3DAY, 1);

    public static int GetPilotMonthly() => Prefs.GetInt($"{GAMESTATE.MONTHLY_SALE_PILOT}{Now.Year}{Now.Month}");

    public static void SetPilotMonthly(int value)
    {
        Prefs.SetInt($"{GAMESTATE.MONTHLY_SALE_PILOT}{Now.Year}{Now.Month}", value);
        Prefs.Save();
    }

    public static int GetPiggyItem(int item) => DecodeData.Get(GAMESTATE.PIGGY_ITEM + item);
    /// <summary>Counts one more, whatever the value; 0 begins anew.</summary>
    public static void SetPiggyItem(int item, int value) => Stored.CountCode(GAMESTATE.PIGGY_ITEM + item, value);

    public static int GetPiggyEXP() => DecodeData.Get(GAMESTATE.PIGGY_EXP);
    /// <summary>Adds to it; 0 clears it.</summary>
    public static void SetPiggyEXP(int value) => Stored.AddOrClearCode(GAMESTATE.PIGGY_EXP, value);

    public static int GetPiggyLevel() => DecodeData.Get(GAMESTATE.PIGGY_LEVEL, 1);
    /// <summary>Counts one more, whatever the value; 0 begins anew at 1.</summary>
    public static void SetPiggyLevel(int value) => Stored.CountCode(GAMESTATE.PIGGY_LEVEL, value, start: 1);

    public static int GetPiggyEXPEarned() => DecodeData.Get(GAMESTATE.PIGGY_EXP_EARN);
    /// <summary>Adds to it; 0 clears it.</summary>
    public static void SetPiggyEXPEarned(int value) => Stored.AddOrClearCode(GAMESTATE.PIGGY_EXP_EARN, value);

    /// <summary>
    /// Whether an offer may open by itself: one a day, and never over something else or in a battle. All offers wait on their page anyway, and what the player
    /// presses need not ask.
    /// </summary>
    /// <param name="from">The popup that it takes the place of, if any.</param>
    public static bool IsOfferAllowed(ZELPlugins.BasePopup from = null) =>
        GetBestSaleBuyedToday() < SyncDataUtil.REMAIN_BEST_SALE_TODAY && PauseLeft(NextOffer, cooldown_Popup_Inapp) == TimeSpan.Zero
        && ZELPlugins.PopupManager.IsFree(from) && !CardPage.IsOpen && (UIGameplay.instance == null || UIGameplay.instance.isOver);

    /// <summary>The day's offer has come up by itself.</summary>
    public static void CountOffer() => WriteTimestamp(NextOffer, Now.AddSeconds(cooldown_Popup_Inapp));

    /// <summary>Asks for an offer that surely follows.</summary>
    public static bool CheckShowPopupInapp(ZELPlugins.BasePopup from = null)
    {
        var isAllowed = IsOfferAllowed(from);
        if (isAllowed)
            CountOffer();
        return isAllowed;
    }

    /// <summary>Whether a pack may be shown in a battle, which counts as showing it.</summary>
    public static bool IsShowSalePack(int packSale, bool isSale)
    {
        var (sale, full) = showLimits.ElementAtOrDefault(packSale);
        var limit = isSale ? sale : full;
        if (limit == 0)
            return true;
        var key = (isSale ? GAMESTATE.SHOW_TIME_SALE : GAMESTATE.SHOW_TIME_NOTSALE) + packSale;
        if (WKEncryptedData.GetInt(key) >= limit)
            return false;
        Stored.AddInt(key, 1);
        return true;
    }

    /// <summary>What a player short of gold is offered, by his best ship and how far it is upgraded.</summary>
    public static GroupGoldCrystal GetGroupNeedGoldCrystal()
    {
        var ship = GetSpaceshipMax();
        var isFull = DecodeData.Get(GAMESTATE.LIMIT_POWER2 + ship) >= SyncDataUtil.LIMIT_POWER
            && DecodeData.Get(GAMESTATE.POWER_UP_SHIP2 + ship) >= SyncDataUtil.POWER;
        if (ship == 10 || isFull)
            return GroupGoldCrystal.CRYSTAL;
        return ship >= 8 ? GroupGoldCrystal.GOLD_MAX : GroupGoldCrystal.GOLD_MIN;
    }

    /// <summary>The crystals that the missing gold costs.</summary>
    public static int GetCrystalFromGold(int goldCost)
    {
        var missing = goldCost - DecodeData.Get(GAMESTATE.GOLD);
        return missing switch
        {
            < 2_000 => 1,
            < 11_000 => missing / 1_000,
            < 15_000 => 10,
            < 200_000 => Math.Min((int)(missing / 15_000f * 10), 100),
            _ => (int)(missing / 200_000f * 100),
        };
    }

    public static void ShowAdsNotEnoughGold()
    {
        if (on_off_free_gold == 1)
            Soon(UIDialogBuyItem.ShowGoldAds);
    }

    public static void ShowAdsNotEnoughCrystal() => Soon(UIDialogBuyItem.ShowCrystalAds);

    public static void ShowInviteFriend(int crystalNeed)
    {
        if (on_off_invite_friend != 1)
            return;
        InviteFriends.Show(false, () =>
        {
            if (GetDayTotalPlay() > 1 && !(GoldInapp.instanceExists && GoldInapp.Instance.IsSaleLabelShown))
                FlashSaleManager.ShowCrystalFlashSale(crystalNeed, false);
        });
    }

    /// <summary>Weeks begin on Sunday, and the first is that of 1 January.</summary>
    public static int GetNumberWeekOfYear(DateTime date) =>
        CultureInfo.InvariantCulture.Calendar.GetWeekOfYear(date, CalendarWeekRule.FirstDay, DayOfWeek.Sunday);

    public static int GetNumberMonthOfYear(DateTime date) => date.Month;

    /// <summary>Unless the player leaves the page or the screen meanwhile, or turns to something else.</summary>
    static void Soon(Action show)
    {
        var (scene, page) = (Scenes.Current, ZELPlugins.PopupManager.Instance.Top);
        TimerManager.inst.WaitForTime(0.3f, () =>
        {
            if (Scenes.Current == scene && ZELPlugins.PopupManager.IsFree(page))
                show();
        });
    }
}
