namespace Torvane;

/// <summary>
/// Shows the makers' other games: floating over a result, over the whole screen after a battle, and in a list. Where there is none, nothing comes.
/// </summary>
public static class CrossAdsManager
{
    static CrossAdsConfig read;
    static Dictionary<AdsItem, HouseAdShowConfig> shown;
    static int next;

    public static CrossAdsConfig config
    {
        get => read ?? (config = ConfigJson.Shipped<CrossAdsConfig>("games"));
        set
        {
            read = value;
            shown = value.adsList.ToDictionary(static app => app, app => new HouseAdShowConfig(app.packageName, value));
        }
    }

    public static AdsItem[] MoreGames => [.. config.adsList.Where(static app => app.enableMoreGame)];

    public static void ShowFloatAds() => FloatAdManager.Instance.ShowAd([.. config.adsList.Where(static app => app.floatAdsImageUrl != "")]);

    public static void HideFloatAds()
    {
        if (FloatAdManager.hasInstance)
            FloatAdManager.Instance.HideAd();
    }

    /// <summary>False where none has its turn; the callback runs when a shown one is closed.</summary>
    public static bool ShowInterAd(Action whenClosed)
    {
        if (config.adsList.Length == 0)
            return false;
        var app = config.adsList[next++ % config.adsList.Length];
        if (!shown[app].IsShouldShowAd())
            return false;
        shown[app].MarkShowSuccess();
        HideFloatAds();
        InterstitialAds.ShowInterstitalAds(app, whenClosed);
        return true;
    }
}
