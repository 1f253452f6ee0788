namespace Torvane;

/// <summary>
/// The one way to a rewarded video, which is a short card of the game's own: see <see cref="UIVideoCard"/>.
/// Advertisements that come unasked do not exist, so the rules that pace them always say no.
/// </summary>
public static class IronSourceManager
{
    public static bool IsAllowInter() => false;

    /// <summary>Who bought the videos away gets the rewards at once.</summary>
    public static bool IsRewardVideoAvailable => ItemManager.IsAdFree || Web.Reachable && LocalWorld.VideosLeft > 0;

    public static bool IsInterAvailable => ItemManager.IsAdFree;

    /// <param name="whenWatched">Gives the reward. It never starts where the player leaves before the end, and does not need the screen that asked.</param>
    public static void ShowVideoAds(IEnumerator<Wait> whenWatched, PlacementName posAds)
    {
        FBManager.AppsFlyerTrackEvent("af_rewarded_logicgame");
        Log.Info("ADS:Show Video " + posAds);
        if (ItemManager.IsAdFree)
            GetReward(whenWatched);
        else if (IsRewardVideoAvailable && !UIVideoCard.hasInstance)
        {
            ItemManager.SetOpenVideoReward();
            UIVideoCard.Show(() =>
            {
                LocalWorld.CountVideo();
                AnalyticsRevenueAds.SendEvent(new()
                {
                    AdFormat = "RewardVideo", AdUnitIdentifier = nameof(UIVideoCard), CountryCode = "US", NetworkName = "own", Placement = "place",
                },
                    "ad_impression_zel");
                GetReward(whenWatched);
            });
        }
    }

    public static void ShowInterAd(IEnumerator<Wait> whenClosed, string where)
    {
        if (ItemManager.IsAdFree)
            GetReward(whenClosed);
    }

    static void GetReward(IEnumerator<Wait> reward)
    {
        if (ItemManager.isShowDailyGift)
        {
            UIRewardAll.ShowRewardSubscription();
            UIDailyGiftNew.ShowPopupInapp();
            ItemManager.isShowDailyGift = false;
        }
        NewQuestManager.SetDailyQuestProgress(NewDailyQuestID.WATCH_ADS, 1);
        NewbieEventManager.CompleteQuest(QuestData7DaySO.Type.Watch_Video, 1);
        ItemManager.SetCountVideoReward();
        ItemManager.SetLastVideoWatched();
        ItemManager.ResetTimeSpamInter();
        WKCoroutineHost.StartCor(reward);
    }
}
