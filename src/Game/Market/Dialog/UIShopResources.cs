/*
 * Offers two videos in the shop, one for a crystal and one for gold, with a card, a click and a
 * reward routine for each. The click hands the routine to RewardVideo by way of Watch. The routine
 * checks the limit again, marks it as used, pays and calls DialogInapp.Refresh, which builds the
 * cards anew from the stored counter and timestamp.
 */
namespace Torvane;

/// <summary>What the shop gives for a video: a crystal once a day, and gold every half hour, the more the further the player is.</summary>
static class UIShopResources
{
    const int CrystalVideos = 0, GoldVideos = 6; // by which the day's videos are counted
    /// <summary>
    /// In seconds. The first is the pause that a video here sets; the second goes to PauseLeft when
    /// the rest is read.
    /// </summary>
    const int GoldPause = 1800, LongestGoldPause = 3000; // after other videos for gold

    /// <summary>
    /// Despite its name the counter tells what was taken: at 0 the crystal is still open, and the 1
    /// from FreeCrystalDone closes it.
    /// </summary>
    public static bool HasCrystal => ItemManager.GetVideoRemainToday(CrystalVideos) < 1;

    /// <summary>What could be had now.</summary>
    public static bool HasVideo => RewardVideo.IsReady && (HasCrystal || GoldWait <= TimeSpan.Zero);

    internal static TimeSpan GoldWait => ItemManager.PauseLeft(GAMESTATE.SHOP_VIDEO_GOLD_CD, LongestGoldPause);

    public static ShopCard CrystalCard() => FreeCard(new Pile("crystal", 1), "1", PlacementName.FreeCrystal, ClickFreeCrystal);

    public static ShopCard GoldCard()
    {
        var card = FreeCard(new Pile("gold", 1), Grouped(RewardVideo.Gold), PlacementName.FreeGold, ClickFreeGold);
        if (GoldWait <= TimeSpan.Zero)
            return card;
        // During the pause the card can't be clicked, and the GoldClock on its host keeps writing
        // the time left.
        card.Waits("");
        card.Interactable = false;
        card.Host.Add(new GoldClock { card = card });
        card.ribbon.Host.SetActive(false);
        return card;
    }

    static ShopCard FreeCard(Element picture, string amount, PlacementName place, Action click)
    {
        // Building the card already reports the offer as shown, so a Refresh that builds it again
        // reports it again.
        ItemManager.SetCountDontWatchFree(1);
        AnalysticManager.VideoPopupShow(place);
        return new ShopCard(picture, amount, click).IsFree(RewardVideo.Word()).WithRibbon(Text("btn_free"), "green");
    }

    static void ClickFreeCrystal() => Watch(PlacementName.FreeCrystal, PlacementName.BonusCrystal, FreeCrystalDone());

    static void ClickFreeGold() => Watch(PlacementName.FreeGold, PlacementName.FreeGold, FreeGoldDone());

    /// <summary>
    /// Calling an iterator method runs none of its body, so reward does nothing until it is stepped
    /// through after being handed on.
    /// </summary>
    internal static void Watch(PlacementName offer, PlacementName place, IEnumerator<Wait> reward)
    {
        SoundManager.PlayClick();
        ItemManager.SetCountClickVideoReward();
        AnalysticManager.VideoPopupClick(offer);
        RewardVideo.Play(place, reward, offer.ToString());
    }

    /// <summary>The shop may be gone by now, or the crystal taken for another video.</summary>
    static IEnumerator<Wait> FreeCrystalDone()
    {
        yield return Wait.Frame;
        if (!HasCrystal)
            yield break;
        var token = WKUtils.NewId_FromRandomLong();
        ItemManager.SetVideoRemainToday(CrystalVideos, 1);
        ItemManager.SetVideoRecordWatched(CrystalVideos, 1);
        Count(PlacementName.FreeCrystal);
        GoldInapp.UpdateCrystal(1, CollectCrystal.WatchVideoInShop3, "Crytal", true, token, TransactionSource.WatchVideoInShop3);
        UpdateProfileBehaviour.OnWatchVideoInShop3(token);
        UIRewardAll.ShowCrystal(1);
        DialogInapp.Refresh();
    }

    static IEnumerator<Wait> FreeGoldDone()
    {
        yield return Wait.Frame;
        if (GoldWait > TimeSpan.Zero)
            yield break;
        var gold = RewardVideo.Gold;
        ItemManager.SetVideoRemainToday(GoldVideos, 1);
        Count(PlacementName.FreeGold);
        // Has to come before Refresh, or the new card would be ready at once. A video done at
        // 12:00 opens the next at 12:30.
        ItemManager.WriteTimestamp(GAMESTATE.SHOP_VIDEO_GOLD_CD, ItemManager.Now.AddSeconds(GoldPause));
        GoldInapp.UpdateGold(gold, CollectGold.WatchVideoInShop, PVPType.PvP1vs1);
        UIRewardAll.ShowGold(gold);
        DialogInapp.Refresh();
    }

    static void Count(PlacementName place)
    {
        ItemManager.SetCountDontWatchFree(0);
        AnalysticManager.VideoWatched(place);
        ItemManager.SetDailyVideoWatched(1);
        SoundManager.instance.PlaySoundUI("daily_gift");
    }

    /// <summary>Counts down on the card, and makes it ready.</summary>
    sealed class GoldClock : Component
    {
        public ShopCard card;

        protected override void OnFrame()
        {
            // The format holds only the minutes within an hour, so the pause has to stay below
            // one: 1800 seconds show as 30:00. At zero the rebuilt page gets a gold card without a
            // clock.
            var left = GoldWait;
            if (left > TimeSpan.Zero)
                card.price.amount.Text = $"{left:mm\\:ss}";
            else
                DialogInapp.Refresh();
        }
    }
}
