namespace Torvane;

/// <summary>A reward for a video: for a rewarded one, else for an advertisement in its place.</summary>
static class RewardVideo
{
    /// <summary>On what a video pays for. Who sees no videos gets it as a gift.</summary>
    public static string Sign => ItemManager.IsAdFree ? "gift" : "video";

    /// <summary>What a button for a video says: there is none to watch for who has bought them away.</summary>
    public static string Word(string watch = "btn_video") => Text(ItemManager.IsAdFree ? "btn_free" : watch);

    public static bool IsReady => IronSourceManager.IsRewardVideoAvailable || IronSourceManager.IsInterAvailable;

    /// <summary>What a video is worth in gold; more, the further the player is.</summary>
    public static int Gold
    {
        get
        {
            const int Least = 1000, Step = 500;
            return Math.Max(Least, 5 * new EndGameGoldManager().LevelToGoldReward(ItemManager.PlayerLevel, 0, 10)) / Step * Step;
        }
    }

    /// <summary>False where there is neither, and the player is told so.</summary>
    /// <param name="whenWatched">Gives the reward.</param>
    /// <param name="advertisement">The place's name for an advertisement, where it has another one.</param>
    public static bool Play(PlacementName place, IEnumerator<Wait> whenWatched, string advertisement = null)
    {
        if (IronSourceManager.IsRewardVideoAvailable)
            IronSourceManager.ShowVideoAds(whenWatched, place);
        else if (IronSourceManager.IsInterAvailable)
            IronSourceManager.ShowInterAd(whenWatched, advertisement ?? place.ToString());
        else
        {
            ToastManager.Show(Text("txt_no_video"));
            return false;
        }
        return true;
    }
}
