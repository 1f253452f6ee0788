/*
 * Asks once before all progress is thrown away: Cancel only hides the popup, and the other button
 * calls SyncGameManager.CreateNewGame with no further question.
 */
namespace Torvane;

/// <summary>Asks whether to throw all progress away and begin anew.</summary>
public partial class DialogNewGame : SingletonPopup<DialogNewGame>
{
    public Button ButtonCancel, ButtonNewGame;

    public void Show() => Open();

    public void OnClickCancel() => Hide();

    public void OnClickNewGame() => SyncGameManager.CreateNewGame();

    /// <summary>
    /// The frame is given no close action, so Cancel is the way back that this layout offers.
    /// </summary>
    protected override Element Build() => new PopupFrame(Text("title_new_game"), 600, 400)
    {
        new Label(Text("msg_new_game"), 28, Ink.Ice, 500, 140, wrap: true).At(0, 50),
        new Row(20)
        {
            new SideButton(Text("btn_cancel"), OnClickCancel, 240).Out(out ButtonCancel),
            new DangerButton(Text("title_new_game"), OnClickNewGame, 240).Out(out ButtonNewGame),
        }.At(0, -110),
    };
}
