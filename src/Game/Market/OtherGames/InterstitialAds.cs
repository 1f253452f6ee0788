/*
 * Shows one game over the whole screen and runs a callback when it closes. ShowInterstitalAds
 * fills the single instance and then opens it; a later call overwrites both game and callback.
 */
namespace Torvane;

/// <summary>One of the makers' other games, over the whole screen.</summary>
public class InterstitialAds : SingletonPopup<InterstitialAds>
{
    public AdsItem config;
    public WebImage icon;
    public Label title, desc, rate;

    Action finishCallback;

    public static void ShowInterstitalAds(AdsItem config, Action finishCallback)
    {
        // Instance comes first, because icon and the labels are assigned in Build.
        var ui = Instance;
        (ui.config, ui.finishCallback) = (config, finishCallback);
        ui.icon.Address = config.adsIconUrl;
        (ui.title.Text, ui.desc.Text, ui.rate.Text) = (config.adsTitle, config.adsDescription, config.adsRate);
        ui.Open();
    }

    /// <summary>
    /// The frame's close button and OnClickAd both end here, so finishCallback also runs after the
    /// link was opened.
    /// </summary>
    public override void Hide() => Hide(finishCallback);

    public void OnClickAd()
    {
        Links.Open(config.adsUrl);
        Hide();
    }

    protected override Element Build() => new PopupFrame(Text("btn_more_games"), 620, 820, Hide)
    {
        new Image("ui/glow", 520, 440, Color.White.Fade(0.14f)).At(0, 130),
        new WebImage("ui/glow", 300, 300, "Ads").At(0, 130).Out(out icon),
        new Label("", 42, width: 540, height: 60) { Outline = 3 }.At(0, -80).Out(out title),
        new Label("", 26, Ink.Ice, 500, 90, wrap: true).At(0, -152).Out(out desc),
        new Row(8) { new Icon("star", 34), new Label("", 28, Ink.Gold, 60, 40).Out(out rate) }.At(0, -226),
        new MainButton(Text("btn_go"), OnClickAd, 320).At(0, -318),
    };
}
