/*
 * Lays out the confirm dialog and fills the fields that Show and its helpers work on.
 */
namespace Torvane;

public partial class DialogConfirm
{
    const float Foot = 44;

    /// <summary>
    /// The three buttons share one starting place, from which PlaceButtons shifts Yes and No. The
    /// check box starts at 44 + 92 + 14 = 150, just above a single row.
    /// </summary>
    protected override Element Build() => new PopupFrame("", 640, 300)
    {
        new Label("", 30, Ink.Ice, 540, wrap: true).Pin(0.5f, 1).At(0, -64).Out(out textContent),
        new CheckBox(Text("txt_dont_ask_again"), changed: OnClickDontAskAgain, width: 320)
            .Pin(0.5f, 0).At(0, Foot + ButtonHeight + 14).Out(out DontAskAgainToggle),
        new SideButton("", OnClickNo, height: ButtonHeight).Pin(0.5f, 0).At(0, Foot).Out(out NoButton),
        new MainButton("", OnClickYes, height: ButtonHeight).Pin(0.5f, 0).At(0, Foot).Out(out YesButton),
        new MainButton("", OnClickOk, height: ButtonHeight).Pin(0.5f, 0).At(0, Foot).Out(out OkButton),
    }.Out(out parent).Out(out txtTit);
}
