/*
 * Builds the confirm dialog's component and the frame around it, and hands the text, check box,
 * buttons, frame and title out to the component's fields.
 */
namespace Torvane;

public partial class DialogConfirm
{
    const float Foot = 44;

    [Template("PopUps/DialogConfirm")]
    static SceneObject Build()
    {
        var ui = new DialogConfirm();
        // Yes, No and OK all start at the same place, Foot above the lower edge; the check box
        // stands above them by their height plus 14.
        return new PopupFrame("", 640, 300)
        {
            ui,
            new Label("", 30, Ink.Ice, 540, wrap: true).Pin(0.5f, 1).At(0, -64).Out(out ui.textContent),
            new CheckBox(Text("txt_dont_ask_again"), changed: ui.OnClickDontAskAgain, width: 320)
                .Pin(0.5f, 0).At(0, Foot + ButtonHeight + 14).Out(out ui.DontAskAgainToggle),
            new SideButton("", ui.OnClickNo, height: ButtonHeight).Pin(0.5f, 0).At(0, Foot).Out(out ui.NoButton),
            new MainButton("", ui.OnClickYes, height: ButtonHeight).Pin(0.5f, 0).At(0, Foot).Out(out ui.YesButton),
            new MainButton("", ui.OnClickOk, height: ButtonHeight).Pin(0.5f, 0).At(0, Foot).Out(out ui.OkButton),
        }.Out(out ui.parent).Out(out ui.txtTit).Host;
    }
}
