/*
 * Plays no advertisement: the show methods start the caller's coroutine straight away, and both
 * availability properties follow ItemManager.IsAdFree.
 */
namespace Torvane;

/// <summary>Advertisements.</summary>
[StandIn]
public static partial class IronSourceManager
{
    public static bool IsAllowInter() => false;

    /// <summary>Who bought the advertisements away gets the rewards at once.</summary>
    public static bool IsRewardVideoAvailable => ItemManager.IsAdFree;

    public static bool IsInterAvailable => ItemManager.IsAdFree;

    /// <summary>
    /// The reward comes from running whenWatched; the place is not used.
    /// </summary>
    public static void ShowVideoAds(IEnumerator<Wait> whenWatched, PlacementName posAds) => WKCoroutineHost.StartCor(whenWatched);
    public static void ShowInterAd(IEnumerator<Wait> whenClosed, string where) => WKCoroutineHost.StartCor(whenClosed);
}
