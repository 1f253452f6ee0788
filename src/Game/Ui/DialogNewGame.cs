/*
 * Asks before a new game is begun, with a fixed text and two buttons. Build wires them: cancelling
 * only hides the popup, confirming goes straight to SyncGameManager.
 */
using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>Asks whether to throw all progress away and begin anew.</summary>
public partial class DialogNewGame : SingletonPopup<DialogNewGame>
{
    public Button ButtonCancel, ButtonNewGame;

    /// <summary>
    /// Spares callers the four arguments of the inherited overload, which differ from this one only
    /// by their number.
    /// </summary>
    public void Show() => Show(null, true, null, false);

    public void OnClickCancel() => Hide();

    /// <summary>
    /// Nothing is asked again after this click, and the popup does not hide itself here.
    /// </summary>
    public void OnClickNewGame() => SyncGameManager.CreateNewGame();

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
                new SideButton(Text("btn_cancel"), ui.OnClickCancel, 240).Out(out ui.ButtonCancel),
                new DangerButton(Text("title_new_game"), ui.OnClickNewGame, 240).Out(out ui.ButtonNewGame),
            }.At(0, -110),
        }.Host;
    }
}
