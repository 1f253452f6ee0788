/*
 * Shows the cross-promotion screens with two invented entries. A page hands its opener to Page,
 * which wraps it in a delegate for PopupPages.Page that first puts the invented list into the
 * shared static CrossAdsManager.config. The page also carries a Leaving component, which cleans
 * that shared state up when the page goes.
 */
namespace Torvane;

/// <summary>How the makers' other games would be shown, if they had any: with two that do not exist.</summary>
static class GamePages
{
    static readonly CrossAdsConfig two = new()
    {
        houseAdShowPercentage = 100, houseAdMaxShowTimeInGame = int.MaxValue, houseAdMaxShowTimeInOneSession = int.MaxValue,
        adsList =
        [
            new()
            {
                adsTitle = "Lamplighter", adsDescription = "Ten dark towns, one ladder. Mind the moths.",
                adsRate = "4.6", adsUrl = "https://example.com/lamplighter", packageName = "lamplighter",
                adsIconUrl = "vote/first-light", floatAdsImageUrl = "vote/first-light", enableMoreGame = true,
            },
            new()
            {
                adsTitle = "Teapot Phoenix", adsDescription = "Hatch it, feed it, keep it off the curtains.",
                adsRate = "4.2", adsUrl = "https://example.com/teapot", packageName = "teapot",
                adsIconUrl = "vote/phoenix-hatching-in-a-teapot", floatAdsImageUrl = "vote/phoenix-hatching-in-a-teapot", enableMoreGame = true,
            },
        ],
    };

    [GalleryPage("Other games/List")]
    static SceneObject List() => Page(MoreAdsControllerPopup.Show);

    [GalleryPage("Other games/One")]
    static SceneObject One() => Page(static () => CrossAdsManager.ShowInterAd(null));

    [GalleryPage("Other games/In the corner")]
    static SceneObject Corner() => Page(CrossAdsManager.ShowFloatAds);

    /// <summary>
    /// Switches the button's host on directly instead of calling a show method, so
    /// FloatAdManager.Instance must exist by the time the delegate runs.
    /// </summary>
    [GalleryPage("Other games/The tide's subscription")]
    static SceneObject Subscription() => Page(static () => FloatAdManager.Instance.btnSubEvent.Host.SetActive(true));

    static SceneObject Page(Action open)
    {
        var page = PopupPages.Page(() =>
        {
            // Must come before open, which takes no argument: the list can reach the screens only
            // through this shared config.
            CrossAdsManager.config = two;
            open();
        });
        page.Add(new Leaving());
        return page;
    }

    sealed class Leaving : Component
    {
        protected override void OnDestroyed()
        {
            // The floating ad does not belong to this page's own tree, so it is hidden explicitly.
            // After that a blank config replaces the invented one; the config from before the page
            // is not kept.
            CrossAdsManager.HideFloatAds();
            CrossAdsManager.config = new();
        }
    }
}
