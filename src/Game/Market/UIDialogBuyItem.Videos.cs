using static Torvane.TypeRewardAll;

namespace Torvane;

// Gold or a crystal for a video, once the player has turned down to pay.
public partial class UIDialogBuyItem
{
    const int GoldVideo = 1, CrystalVideo = 2;
    const string TakenToday = "EnoughCrystalToday";

    /// <summary>What the player lacked last; the sale that follows is as large.</summary>
    static int goldNeed;

    int typeAds = GoldVideo, valueAds;

    public static void ShowGoldAds() => Offer(GoldVideo, RewardVideo.Gold, GOLD, "txt_noti_freegold", PlacementName.NotEnoughGold);

    public static void ShowCrystalAds() => Offer(CrystalVideo, 1, CRYSTAL, "txt_watch_ads_crystal", PlacementName.BonusCrystal);

    /// <summary>Seconds until the next gold for a video.</summary>
    public static int GetCooldownFreeGold() => ItemManager.PlayerLevel switch { < 26 => 600, <= 50 => 1200, <= 80 => 1800, <= 120 => 2400, _ => 3000 };

    public void ClickAds()
    {
        AnalysticManager.VideoPopupClick(typeAds == CrystalVideo ? PlacementName.BonusCrystal : PlacementName.NotEnoughGold);
        RewardVideo.Play(PlacementName.NotEnoughGold, Reward(typeAds, valueAds), "NotEnough");
    }

    static void Offer(int type, int amount, TypeRewardAll kind, string content, PlacementName place)
    {
        var ui = Instance;
        ui.Open(Text("title_gift"), ItemManager.IsAdFree ? "" : Text(content), kind, amount, "", default, null, static () => { });
        (ui.typeAds, ui.valueAds) = (type, amount);
        ui.imgItem.amount.Text = ItemRewardAll.ValueText(kind, amount);
        ui.btnAds.Host.SetActive(true);
        ui.btnBuy.Host.SetActive(false);
        ui.Fit();
        AnalysticManager.VideoPopupShow(place);
    }

    /// <summary>One offer after the notice that gold is missing: a video, or a sale if the last such video is not long enough ago.</summary>
    static void OfferGold()
    {
        if (ItemManager.typeShowEnoughAds != 1)
            return;
        ItemManager.typeShowEnoughAds = 0;
        if (RewardVideo.IsReady && UIShopResources.GoldWait <= TimeSpan.Zero)
            ItemManager.ShowAdsNotEnoughGold();
        else
            FlashSaleManager.ShowGoldFlashSale(goldNeed, false);
    }

    /// <summary>After the notice that crystals are missing: one a day.</summary>
    static void OfferCrystal(int missing)
    {
        if (RewardVideo.IsReady && WKEncryptedData.GetInt(TakenToday) == 0)
            ItemManager.ShowAdsNotEnoughCrystal();
        else
            ItemManager.ShowInviteFriend(missing);
    }

    /// <summary>Given before the dialog goes, so that it cannot get lost on the way.</summary>
    static IEnumerator<Wait> Reward(int type, int amount)
    {
        yield return Wait.Frame;
        var token = WKUtils.NewId_FromRandomLong();
        UpdateProfileBehaviour.OnNotEnoughResource(type, token);
        if (type == GoldVideo)
        {
            GoldInapp.UpdateGold(amount, CollectGold.NotEnoughGoldAds, PVPType.PvP1vs1);
            ItemManager.WriteTimestamp(GAMESTATE.SHOP_VIDEO_GOLD_CD, ItemManager.Now.AddSeconds(GetCooldownFreeGold()));
        }
        else
        {
            GoldInapp.UpdateCrystal(amount, CollectCrystal.NotEnoughCrystalAds, "", true, token, TransactionSource.NotEnoughCrystalAds);
            WKEncryptedData.SetInt(TakenToday, 1);
        }
        AnalysticManager.VideoWatched(type == GoldVideo ? PlacementName.NotEnoughGold : PlacementName.BonusCrystal);
        Action show = type == GoldVideo ? () => UIRewardAll.ShowGold(amount) : () => UIRewardAll.ShowCrystal(amount);
        if (hasInstance && _instance.IsShowed)
            ((ZELPlugins.BasePopup)_instance).Hide(show);
        else
            show();
    }
}
