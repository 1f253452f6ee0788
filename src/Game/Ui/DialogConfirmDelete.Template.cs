/*
 * Builds the component and frame of the dialog that wants a word typed, and hands its controls out
 * to the component's fields.
 */
namespace Torvane;

static class DialogConfirmDeleteTemplate
{
    [Template("PopUps/DialogConfirmDelete")]
    static SceneObject Build()
    {
        var ui = new DialogConfirmDelete();
        // Cancel and the red button stand 130 to either side of the middle. OK takes the middle
        // and overlaps both, so it must not show together with them.
        return new PopupFrame("", 620, 380)
        {
            ui,
            new Label("", 25, Ink.Ice, 520, wrap: true).Pin(0.5f, 1).At(0, -70).Out(out ui.textContent),
            new TextBox(500).Pin(0.5f, 0).At(0, 164).Out(out ui.ifDelete),
            new SideButton(Text("btn_cancel"), ui.OnClickNo, 240).Pin(0.5f, 0).At(-130, 44).Out(out ui.NoButton),
            new DangerButton("", ui.OnClickYes, 240).Pin(0.5f, 0).At(130, 44).Out(out ui.YesButton),
            new SideButton(Text("title_ok"), ui.OnClickOk, 280).Pin(0.5f, 0).At(0, 44).Out(out ui.OkButton),
        }.Out(out ui.parent).Out(out ui.txtTit).Host;
    }
}
