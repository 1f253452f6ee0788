namespace Torvane;

/// <summary>
/// A small tilted picture in the corner that leads to another game,
/// and changes to the next one every few seconds. After a battle of
/// the tide it may be the tide's subscription in its place.
/// </summary>
public class FloatAdManager : TSingleton<FloatAdManager>
{
    const float FLOAT_ADS_COOLDOWN_IN_SECONDS = 600, Tilt = 10;

    public Tile floatAdButton, btnSubEvent;
    public WebImage adsIcon;
    public Label floatAdTitle;

    AdsItem[] apps;
    int adIndex;
    double lastShowTime = -FLOAT_ADS_COOLDOWN_IN_SECONDS;

    /// <summary>After a battle of the tide, for who is not subscribed: once when he has seen the offer, and now and then by chance.</summary>
    static bool MayOfferSubscription => BattleMode.Current.OffersSubscription;

    /// <summary>Not again within ten minutes.</summary>
    public void ShowAd(AdsItem[] all)
    {
        const int Seen = 1, Reminded = 2;
        const float ChanceOfSubscription = 0.1f;
        if (Time.Real - lastShowTime < FLOAT_ADS_COOLDOWN_IN_SECONDS)
            return;
        var isSeen = ItemManager.GetShowSubOnetime(GAMESTATE.SUB_BIG_EVENT) == Seen;
        if (MayOfferSubscription && (isSeen || Rand.Value < ChanceOfSubscription))
        {
            if (isSeen)
                ItemManager.SetShowSubOnetime(GAMESTATE.SUB_BIG_EVENT, Reminded);
            lastShowTime = Time.Real;
            btnSubEvent.Host.SetActive(true);
            return;
        }
        if (all.Length == 0)
            return;
        apps = all;
        adIndex = Rand.Range(0, apps.Length);
        floatAdButton.Host.SetActive(true);
        floatAdButton.Transform.LocalRotation = Rand.Range(0, 2) == 0 ? Tilt : -Tilt;
        ShowNext();
    }

    public void HideAd()
    {
        floatAdButton.Host.SetActive(false);
        btnSubEvent.Host.SetActive(false);
    }

    public void OnClickFloatAds() => Links.Open(apps[adIndex].adsUrl);

    static void ClickSub()
    {
        CrossAdsManager.HideFloatAds();
        UISubEvent.Show();
    }

    protected override void OnWake() => Host.Add(new Canvas("Float", order: 150, layer: SortingLayers.Of("dialog"))
    {
        new Tile(150, 180, OnClickFloatAds)
        {
            new WebImage("ui/glow", 120, 120, "Ads").At(0, 18).Out(out adsIcon),
            new Label("", 20, width: 140, height: 30).At(0, -66).Out(out floatAdTitle),
        }.Pin(0, 0).At(24, 60).Hidden().Out(out floatAdButton),
        new Tile(150, 180, ClickSub)
        {
            new Icon("gift", 110) { Picture = RewardLook.Of(TypeRewardAll.COIN_EVENT).Icon }.At(0, 18),
            new Label(Text("title_sub_event"), 20, width: 140, height: 44, wrap: true).At(0, -62),
        }.Pin(0, 0).At(24, 285).Hidden().Out(out btnSubEvent), // between the result and its buttons
    }.Host);

    protected override void OnFrame()
    {
        if (floatAdButton.Host.ActiveSelf && Time.Real - lastShowTime > CrossAdsManager.config.changeAdsDuration)
            ShowNext();
    }

    void ShowNext()
    {
        lastShowTime = Time.Real;
        adIndex = (adIndex + 1) % apps.Length;
        adsIcon.Address = apps[adIndex].floatAdsImageUrl;
        floatAdTitle.Text = apps[adIndex].adsTitle;
    }
}
