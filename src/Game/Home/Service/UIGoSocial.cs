/*
 * Invites the player to one community and notes when that may happen again. Show fills the popup
 * for the number it is given, writes the note and opens it; ClickGo opens the address and hides
 * it. The caller's action runs once hiding has finished, whether or not the player followed the
 * invitation.
 */
namespace Torvane;

/// <summary>Invites the player to one of the game's communities, each at most once in twenty days.</summary>
public sealed class UIGoSocial : SingletonPopup<UIGoSocial>
{
    public const int Days = 20;

    static readonly string[] contentSocial =
    [
        "Have more fun and game experiences", "Know and explore the game easier",
        "Where players discuss their strategies and share tips", "We run so many events here, you could check and join it",
    ];

    public Icon imgSocial;
    public Label txtSocial, txtContent;

    int currentSocial;
    Action closeAction;

    public static void Show(int typeSocial, Action whenClosed)
    {
        var ui = Instance;
        (ui.currentSocial, ui.closeAction) = (typeSocial, whenClosed);
        // Of indexes a fixed table with the number less one, so typeSocial must be from 1 to 7;
        // anything else throws.
        var (name, icon) = PopupSocialNetwork.Of(typeSocial);
        ui.imgSocial.Set(icon);
        (ui.txtSocial.Text, ui.txtContent.Text) = (name, contentSocial[Rand.Looks.Range(0, contentSocial.Length)]);
        // Each community has a key of its own, "TSOSHOW23" for number 3. It is written on showing,
        // so an invitation that is merely closed counts too. Show does not look at the time
        // itself; that is up to its caller.
        ItemManager.WriteTimestamp("TSOSHOW2" + typeSocial, TimeFromToGoogle.Now.AddDays(Days));
        ui.Open();
    }

    public void ClickGo()
    {
        Links.Open(PopupSocialNetwork.Address(currentSocial));
        Hide();
    }

    public override void OnHideFinish()
    {
        base.OnHideFinish();
        closeAction?.Invoke();
    }

    protected override Element Build() => new PopupFrame(Text("btn_community"), 580, 560, OnCloseClick)
    {
        new Icon("chat", 150).At(0, 120).Out(out imgSocial),
        new Label("", 36) { Outline = 3 }.At(0, 10).Out(out txtSocial),
        new Label("", 25, Ink.Ice, 480, 76, wrap: true).At(0, -56).Out(out txtContent),
        new MainButton(Text("btn_go"), ClickGo, 320).At(0, -180),
    };
}
