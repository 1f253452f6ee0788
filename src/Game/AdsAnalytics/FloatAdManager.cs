/*
 * OnWake builds the tile hidden, ShowAd takes the list and reveals it, and OnFrame moves on to the
 * next picture while it is visible. Both waits read lastShowTime, which ShowNext sets, so the ten
 * minutes count from the latest change of picture.
 */
namespace Torvane;

/// <summary>A small tilted picture in the corner that leads to another game, and changes to the next one every few seconds.</summary>
public class FloatAdManager : TSingleton<FloatAdManager>
{
    const float FLOAT_ADS_COOLDOWN_IN_SECONDS = 600, Tilt = 10;

    public Tile floatAdButton;
    public WebImage adsIcon;
    public Label floatAdTitle;

    AdsItem[] apps;
    int adIndex;
    /// <summary>
    /// Starts a full cooldown back so that the first call passes: at second 5, 5 + 600 = 605 is not
    /// below 600.
    /// </summary>
    double lastShowTime = -FLOAT_ADS_COOLDOWN_IN_SECONDS;

    /// <summary>Not again within ten minutes.</summary>
    public void ShowAd(AdsItem[] all)
    {
        if (Time.Real - lastShowTime < FLOAT_ADS_COOLDOWN_IN_SECONDS)
            return;
        apps = all;
        // Needs at least one entry, as ShowNext takes a remainder by the length. ShowNext also
        // steps on first, so the entry after this one is shown.
        adIndex = Rand.Range(0, apps.Length);
        floatAdButton.Host.SetActive(true);
        floatAdButton.Transform.LocalRotation = Rand.Range(0, 2) == 0 ? Tilt : -Tilt;
        ShowNext();
    }

    public void HideAd() => floatAdButton.Host.SetActive(false);

    public void OnClickFloatAds() => Links.Open(apps[adIndex].adsUrl);

    protected override void OnWake() => Host.Add(new Canvas("Float", order: 150, layer: SortingLayers.Of("dialog"))
    {
        new Tile(150, 180, OnClickFloatAds)
        {
            new WebImage("ui/glow", 120, 120, "Ads").At(0, 18).Out(out adsIcon),
            new Label("", 20, width: 140, height: 30).At(0, -66).Out(out floatAdTitle),
        }.Pin(0, 0).At(24, 60).Hidden().Out(out floatAdButton),
    }.Host);

    protected override void OnFrame()
    {
        if (floatAdButton.Host.ActiveSelf && Time.Real - lastShowTime > CrossAdsManager.config.changeAdsDuration)
            ShowNext();
    }

    void ShowNext()
    {
        lastShowTime = Time.Real;
        // Wraps round at the end: with 3 apps, index 2 leads to 3 % 3 = 0.
        adIndex = (adIndex + 1) % apps.Length;
        adsIcon.Address = apps[adIndex].floatAdsImageUrl;
        floatAdTitle.Text = apps[adIndex].adsTitle;
    }
}
