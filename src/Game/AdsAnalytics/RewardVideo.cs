namespace Torvane;

/// <summary>A reward for a video: for a rewarded one, else for an advertisement in its place.</summary>
static class RewardVideo
{
    public static bool IsReady => IronSourceManager.IsRewardVideoAvailable || IronSourceManager.IsInterAvailable;

    /// <summary>False where there is neither.</summary>
    /// <param name="whenWatched">Gives the reward.</param>
    /// <param name="advertisement">The place's name for an advertisement, where it has another one.</param>
    public static bool Play(PlacementName place, IEnumerator<Wait> whenWatched, string advertisement = null)
    {
        if (IronSourceManager.IsRewardVideoAvailable)
            IronSourceManager.ShowVideoAds(whenWatched, place);
        else if (IronSourceManager.IsInterAvailable)
            IronSourceManager.ShowInterAd(whenWatched, advertisement ?? place.ToString());
        else
            return false;
        return true;
    }
}
