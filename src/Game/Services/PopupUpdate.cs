/*
 * Shows one popup in two forms, chosen by forceUpdate. Show takes the singleton, sets the flag,
 * text and buttons, and only then opens it. The flag is kept because Hide reads it later: an
 * optional popup just closes, a forced one ends in a restart of the game.
 */
namespace Torvane;

/// <summary>Asks for an update of the game. Without a forced one the player may go on as he is.</summary>
public class PopupUpdate : SingletonPopup<PopupUpdate>
{
    public Button btnLaster, btnUpdate, btnUpdateCenter;
    public Label txtContent;
    public bool forceUpdate;

    /// <param name="content">None keeps the popup's own words.</param>
    public static void Show(bool forceUpdate, string content)
    {
        var ui = Instance;
        ui.forceUpdate = forceUpdate;
        if (!string.IsNullOrEmpty(content))
            ui.txtContent.Text = content;
        // The single centre button overlaps the pair, so only one set may be active. All three are
        // set on each call, which leaves nothing over from an earlier Show.
        ui.btnLaster.Host.SetActive(!forceUpdate);
        ui.btnUpdate.Host.SetActive(!forceUpdate);
        ui.btnUpdateCenter.Host.SetActive(forceUpdate);
        ui.Open();
    }

    /// <summary>Nobody stays with a version that is too old.</summary>
    public override void Hide()
    {
        if (forceUpdate)
            Hide(static () => SyncUtils.QuitApp(restart: true));
        else
            base.Hide();
    }

    /// <summary>
    /// Opens the store but does not call Hide, so a forced popup does not restart the game at this
    /// point.
    /// </summary>
    public void ClickUpdate() => Links.Open(ServiceSettings.Instance.store);

    protected override Element Build() => new PopupFrame(Text("title_new_version"), 600, 440, Hide)
    {
        new Label(Text("msg_new_version"), 30, Ink.Ice, 500, 150, wrap: true) { Rich = false }.At(0, 40).Out(out txtContent),
        new SideButton(Text("btn_later"), Hide, 240).At(-132, -126).Out(out btnLaster),
        new MainButton(Text("btn_update"), ClickUpdate, 240).At(132, -126).Out(out btnUpdate),
        new MainButton(Text("btn_update"), ClickUpdate, 320).At(0, -126).Out(out btnUpdateCenter),
    };

    [GalleryPage("Popups/New version")]
    static SceneObject Example() => PopupPages.Page(static () => Show(false, null));

    [GalleryPage("Popups/New version, a must")]
    static SceneObject Must() => PopupPages.Page(static () => Show(true, "Duels have new rules. Who flies by the old ones cannot meet the others."));
}
