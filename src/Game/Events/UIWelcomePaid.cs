/*
 * Opens a thank-you popup and stores a flag that makes IsDue false. IsDue holds only while
 * VipRewards.State(1) is claimable and that flag is still 0; Show does not check it, so asking
 * first is up to the caller. The level choice given to Show is kept until Hide, which may go on to
 * UICustomItem.
 */
namespace Torvane;

/// <summary>Thanks a new VIP, once, and reminds him of his gift when he goes on playing without it.</summary>
public class UIWelcomePaid : SingletonPopup<UIWelcomePaid>
{
    const string Thanked = "WelcomePaid";

    public SceneObject packVip, packSkin1, packCrystal;
    public Button btnClaim;
    public int[] crystals = [];

    bool showAtChooseLevel;

    public static bool IsDue => VipRewards.State(1) == VipRewards.Claimable && WKEncryptedData.GetInt(Thanked) == 0;

    /// <param name="showAtChooseLevel">The preparation of the level follows.</param>
    public static void Show(bool getVip, bool getSkin, bool getCrystals, bool showAtChooseLevel)
    {
        var ui = Instance;
        ui.showAtChooseLevel = showAtChooseLevel;
        ui.packVip.SetActive(getVip);
        ui.Open();
        WKEncryptedData.SetInt(Thanked, 1);
    }

    public override void Hide()
    {
        // A call on a popup that is not shown does nothing, so UICustomItem is not opened a second
        // time.
        if (IsShowed)
            Hide(showAtChooseLevel ? static () => UICustomItem.Show(false) : null);
    }

    protected override Element Build() => new PopupFrame(Text("title_thank_you"), 620, 520)
    {
        new Rays(520).At(0, 40),
        new Row(24)
        {
            new Icon("vip", 170).Out(out packVip),
            new Icon("ship", 170).Hidden().Out(out packSkin1),
            new Icon("crystal", 170).Hidden().Out(out packCrystal),
        }.At(0, 50),
        new Label(Text("msg_thank_you"), 28, Ink.Ice, 520, 70, wrap: true).At(0, -75),
        new MainButton(Text("btn_great"), Hide).At(0, -180).Out(out btnClaim),
    };
}
