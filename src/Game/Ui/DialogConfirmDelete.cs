/*
 * Asks for confirmation by a typed word. Show fills the shared instance with texts and actions and
 * chooses which buttons are visible; Build lays out the controls that it fills. The Yes button
 * answers only if the typed text matches, while cancelling and closing lead to NoAction.
 */
using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>Asks for a word to be typed before something is lost for good.</summary>
public partial class DialogConfirmDelete : SingletonPopup<DialogConfirmDelete>
{
    const float Around = 330;

    public Label txtTit, textContent;
    public InputField ifDelete;
    public PushButton YesButton, NoButton, OkButton;
    public RectTransform parent;

    public Action YesAction, NoAction;
    public string confirmWord;

    public static void Show(string title = "Delete Account", string content = "Are you sure?", string confirmWord = "DELETE", Action OnYesAction = null,
        Action OnNoAction = null, Align align = Align.Center, int fontSize = 25, float lineSpacing = 2, string btnConfirm = "Delete")
    {
        var ui = Instance;
        // While the dialog is up, a second call only shows it again: the new texts and actions are
        // dropped and the first question stays. The cast reaches the inherited Show, since a plain
        // call would find the static one, whose parameters all have defaults.
        if (ui.IsShowed)
        {
            ((BasePopup)ui).Show();
            return;
        }
        (ui.YesAction, ui.NoAction, ui.confirmWord) = (OnYesAction, OnNoAction, confirmWord);
        ui.txtTit.Text = title.ToUpperInvariant();
        ui.textContent.Write(ui.parent, Around, content, align, fontSize, lineSpacing);
        ui.ifDelete.Placeholder.Text = confirmWord;
        ui.YesButton.Text = btnConfirm.ToUpperInvariant();
        foreach (var button in new[] { ui.YesButton, ui.NoButton })
            button.Host.SetActive(OnYesAction != null);
        // OK stands in when there is no action to confirm, so it is never visible along with Yes
        // and No.
        ui.OkButton.Host.SetActive(OnYesAction == null);
        ((BasePopup)ui).Show();
    }

    public void OnClickYes()
    {
        // The comparison is exact, case included: with DELETE wanted, "delete" only shakes the
        // field and leaves the dialog open.
        if (ifDelete.Text == confirmWord)
        {
            Answer(YesAction);
            return;
        }
        ToastManager.Show("Incorrect entry");
        ifDelete.Transform.ShakePlace(0.35f, 14, 20, 0).Unscaled();
    }

    public void OnClickNo() => Answer(NoAction);

    /// <summary>
    /// Adding delegates skips a null one. As OK shows only without a YesAction, this comes down to
    /// NoAction.
    /// </summary>
    public void OnClickOk() => Answer(YesAction + NoAction);

    public override void Hide()
    {
        // Without this check, hiding a dialog that is already closed would run NoAction once more.
        if (!IsShowed)
            return;
        NoAction?.Invoke();
        base.Hide();
    }

    [Template("PopUps/DialogConfirmDelete")]
    static SceneObject Build()
    {
        var ui = new DialogConfirmDelete();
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
