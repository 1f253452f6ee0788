namespace Torvane;

/// <summary>Sells the live-operation offer of the day for crystals.</summary>
public class UILiveOps : SingletonPopup<UILiveOps>
{
    const int CrystalTab = 3;

    /// <summary>The offers that this version of the game can show.</summary>
    public static FullLiveOps[] listLiveOps = [];

    public PushButton price;
    public Image avatar;
    public Label name;

    LiveOps offer;

    /// <summary>An offer that this version does not know is not shown.</summary>
    public static void Show()
    {
        if (Rentmanager.currentLiveOps is not { } offer || listLiveOps.ElementAtOrDefault(offer.id - 1) is not { } look)
            return;
        var ui = Instance;
        ui.offer = offer;
        ui.name.Text = look._name;
        ui.avatar.Picture = look._avatar;
        ui.price.Text = Grouped(offer.price);
        ui.Open();
    }

    public void BuyLiveOps()
    {
        if (GoldInapp.CheckCrystal(offer.price))
            DialogConfirm.Show(Text(LocalizationKey.txt_rent_buy), Buy);
        else
            UIDialogBuyItem.ShowNotEnoughCrystal(offer.price);
    }

    public void InApp() => DialogInapp.Show(CrystalTab, false, null, 1);

    void Buy()
    {
        var token = WKUtils.NewId_FromRandomLong();
        if (GAMESTATE.hasLiveOps == 0 || !GoldInapp.TryPayCrystal(offer.price, SpendCrystal.LiveOps, token, TransactionSource.LiveOps))
            return;
        if (UpdateProfileBehaviour.ENABLED)
            UpdateProfileBehaviour.OnBuyLiveOps(offer.reference, offer.id, token);
        WKEncryptedData.SetInt(offer.reference, 1);
        AnalysticManager.LogEvent("LiveOps", "0");
        GAMESTATE.hasLiveOps = 0;
        Hide(static () => DialogConfirm.Show(Text(LocalizationKey.txt_success)));
    }

    protected override Element Build() => new PopupFrame(Text("title_offer"), 620, 620, Hide)
    {
        new Rays(620).At(0, 60),
        new Image("ui/icons/ship", 260, 260) { KeepAspect = true }.At(0, 70).Out(out avatar),
        new Label("", 36) { Outline = 3 }.At(0, -100).Out(out name),
        new MainButton("", BuyLiveOps, icon: "crystal").At(0, -210).Out(out price),
        Built.Popup<DialogInapp>() ? new IconButton("plus", InApp, 72).At(250, -210) : null,
    };
}
