/*
 * Builds the popup around a single UIDialogMessage component, and each Out call stores a finished
 * part in the field that its OnBegin and Show use later, so every field must be filled here.
 */
namespace Torvane;

static class UIDialogMessageTemplate
{
    [Template("PopUps/UIDialogMessage")]
    static SceneObject Build()
    {
        var ui = new UIDialogMessage();
        return new PopupFrame(Text("title_message"), 640, 400)
        {
            ui,
            new Label("", 28, Ink.Ice, 540, wrap: true).Pin(0.5f, 1).At(0, -70).Out(out ui.txtContent),
            new SideButton(Text("btn_go_page"), width: 260, icon: "link").Pin(0.5f, 0).At(-140, 44).Out(out ui.btnGoPage),
            new MainButton(Text("title_ok"), width: 260, height: 92).Pin(0.5f, 0).At(140, 44).Out(out ui.btnOk),
        }.Out(out ui.panel).Host;
    }
}
