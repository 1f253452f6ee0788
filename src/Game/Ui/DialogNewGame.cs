using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>Asks whether to throw all progress away and begin anew.</summary>
public partial class DialogNewGame : SingletonPopup<DialogNewGame>
{
    public Button ButtonCancel, ButtonNewGame;

    protected override void OnBegin()
    {
        ButtonCancel.Clicked += OnClickCancel;
        ButtonNewGame.Clicked += OnClickNewGame;
    }

    public void Show() => Show(null, true, null, false);

    public void OnClickCancel() => Hide();

    public void OnClickNewGame() => SyncGameManager.CreateNewGame();
}
