/*
 * Builds the component and frame of the new game question; the two buttons are handed out to its
 * fields and get no click action here.
 */
namespace Torvane;

static class DialogNewGameTemplate
{
    [Template("PopUps/DialogNewGame")]
    static SceneObject Build()
    {
        var ui = new DialogNewGame();
        return new PopupFrame(Text("title_new_game"), 600, 400)
        {
            ui,
            new Label(Text("msg_new_game"), 28, Ink.Ice, 500, 140, wrap: true).At(0, 50),
            new Row(20)
            {
                new SideButton(Text("btn_cancel"), width: 240).Out(out ui.ButtonCancel),
                new DangerButton(Text("title_new_game"), width: 240).Out(out ui.ButtonNewGame),
            }.At(0, -110),
        }.Host;
    }
}
