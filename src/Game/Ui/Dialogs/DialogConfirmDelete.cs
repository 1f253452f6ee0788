/*
 * Guards a grave step by a word the player has to type. Show fills the shared instance and picks
 * either Yes and No or a lone OK, then opens it. Yes compares the typed text with confirmWord
 * before it answers; No and Hide lead to NoAction.
 */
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
    /// <summary>
    /// Kept as given, since the typed text is compared with it and the placeholder shows it as the
    /// hint.
    /// </summary>
    public string confirmWord;

    public static void Show(string title = "Delete Account", string content = "Are you sure?", string confirmWord = "DELETE", Action OnYesAction = null,
        Action OnNoAction = null, Align align = Align.Center, int fontSize = 25, float lineSpacing = 2, string btnConfirm = "Delete")
    {
        var ui = Instance;
        // The first question wins: while it is up, this call's texts, word and actions are
        // ignored.
        if (ui.IsShowed)
        {
            ui.Open();
            return;
        }
        (ui.YesAction, ui.NoAction, ui.confirmWord) = (OnYesAction, OnNoAction, confirmWord);
        ui.txtTit.Text = title;
        ui.textContent.Write(ui.parent, Around, content, align, fontSize, lineSpacing);
        ui.ifDelete.Placeholder.Text = confirmWord;
        ui.YesButton.Text = btnConfirm;
        // Yes and No come and go together; without a YesAction only OK is left, which lies between
        // them and would overlap both.
        foreach (var button in new[] { ui.YesButton, ui.NoButton })
            button.Host.SetActive(OnYesAction != null);
        ui.OkButton.Host.SetActive(OnYesAction == null);
        ui.Open();
    }

    public void OnClickYes()
    {
        // Upper and lower case count, and so do spaces: "DELETE " does not pass for "DELETE".
        if (ifDelete.Text == confirmWord)
        {
            Answer(YesAction);
            return;
        }
        // A wrong word is no answer: neither action runs, and the player may try again.
        ToastManager.Show(Text("msg_wrong_word"));
        ifDelete.Transform.ShakePlace(0.35f, 14, 20, 0).Unscaled();
    }

    public void OnClickNo() => Answer(NoAction);

    /// <summary>
    /// Either action may be null, as adding delegates then gives the other one. OK is visible only
    /// when YesAction is null, so NoAction alone is run.
    /// </summary>
    public void OnClickOk() => Answer(YesAction + NoAction);

    public override void Hide()
    {
        // Hiding twice must not run NoAction twice.
        if (!IsShowed)
            return;
        NoAction?.Invoke();
        base.Hide();
    }

    protected override Element Build() => new PopupFrame("", 620, 380)
    {
        new Label("", 25, Ink.Ice, 520, wrap: true).Pin(0.5f, 1).At(0, -70).Out(out textContent),
        new TextBox(500).Pin(0.5f, 0).At(0, 164).Out(out ifDelete),
        new SideButton(Text("btn_cancel"), OnClickNo, 240).Pin(0.5f, 0).At(-130, 44).Out(out NoButton),
        new DangerButton("", OnClickYes, 240).Pin(0.5f, 0).At(130, 44).Out(out YesButton),
        new SideButton(Text("title_ok"), OnClickOk, 280).Pin(0.5f, 0).At(0, 44).Out(out OkButton),
    }.Out(out parent).Out(out txtTit);
}
