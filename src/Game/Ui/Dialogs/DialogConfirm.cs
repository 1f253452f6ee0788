namespace Torvane;

/// <summary>
/// The question that every screen asks with: <c>DialogConfirm.Show(text, Yes)</c>. With an action for yes it has two buttons, without one
/// a single OK. The action runs once the dialog is gone, so it may open the next one.
/// </summary>
public partial class DialogConfirm : SingletonPopup<DialogConfirm>
{
    const float Around = 236, ToggleHeight = 60, ButtonHeight = 92, Gap = 20, Widest = 580, NarrowestButton = 214, WidestButton = 500;

    /// <summary>Questions that wait until the one on the screen is answered.</summary>
    static readonly Queue<(string Content, Action Open)> waiting = new();

    public Label txtTit, textContent;
    public PushButton YesButton, NoButton, OkButton;
    public Toggle DontAskAgainToggle;
    public RectTransform parent;

    public Action YesAction, NoAction;
    public Action<bool> DontAskAgainAction;

    /// <summary>Closing it by the back key or beside the dialog counts as no.</summary>
    public bool bgDarkCallNoAction = true;

    /// <summary>It stands above the question.</summary>
    internal override Component EnterPrice => YesButton.Host.Active ? this : null;

    /// <summary>Who goes through the pages by Tab and Enter buys nothing on the way. Whom somebody else has asked must answer.</summary>
    internal override Action TabAction => YesButton.Host.Active && NoAction == null ? Hide : null;

    /// <summary>The same question is not asked twice at a time.</summary>
    /// <param name="bgCallNo">Closing it by the back key or beside the dialog counts as no.</param>
    /// <param name="isRed">The No button is red.</param>
    /// <param name="picture">Makes what stands above the text.</param>
    public static void Show(string content, Action OnYesAction = null, Action OnNoAction = null, string title = "", Align align = Align.Center,
        int fontSize = 30, float lineSpacing = 2, Action<bool> OnDontAskAgain = null, string yesLabel = null, string noLabel = null, string okLabel = null,
        float yesWidth = 214, float noWidth = 214, float okWidth = 280, bool bgCallNo = true, bool isRed = false, Func<Element> picture = null)
    {
        WKDebug.Log(DevId.Lestrel, "Show Dialog confirm: " + content);
        if (_instance != null && _instance.IsShowed && _instance.textContent.Text == content)
            _instance.Reshow();
        else if (!waiting.Any(question => question.Content == content))
            waiting.Enqueue((content, Open));
        ShowNext();

        void Open()
        {
            var ui = Instance;
            (ui.YesAction, ui.NoAction, ui.DontAskAgainAction, ui.bgDarkCallNoAction) = (OnYesAction, OnNoAction, OnDontAskAgain, bgCallNo);
            ui.txtTit.Text = title;
            ui.txtTit.Transform.Parent.Host.SetActive(!string.IsNullOrEmpty(title));
            ui.YesButton.Text = yesLabel ?? Text("btn_yes");
            ui.NoButton.Text = noLabel ?? Text("btn_no");
            ui.OkButton.Text = okLabel ?? Text("title_ok");
            ui.NoButton.face.Picture = Atlas.Load("ui/button", isRed ? "danger" : null);
            var below = ui.PlaceButtons(OnYesAction != null, yesWidth, noWidth, okWidth);
            ui.DontAskAgainToggle.Host.SetActive(OnDontAskAgain != null);
            ui.DontAskAgainToggle.SetQuietly(false);
            if (OnDontAskAgain != null)
                below += ToggleHeight;
            if (picture != null)
                below += ui.PlaceAbove(picture());
            ui.textContent.Write(ui.parent, Around + below, content, align, fontSize, lineSpacing);
            ui.Open();
        }
    }

    /// <summary>What was asked is decided by now: the question goes without an answer.</summary>
    public static void TakeBack(string content)
    {
        if (_instance != null && _instance.textContent.Text == content)
            _instance.Answer(null);
    }

    public void OnClickYes() => Answer(YesAction);

    public void OnClickNo() => Answer(NoAction);

    public void OnClickOk() => Answer(YesAction + NoAction);

    public void OnClickDontAskAgain(bool isOn) => DontAskAgainAction?.Invoke(isOn);

    public override void OnClickBGDark() => Hide();

    public override void Hide() => Answer(bgDarkCallNoAction ? NoAction : null);

    public override void OnHideFinish()
    {
        base.OnHideFinish();
        ShowNext();
    }

    static void ShowNext()
    {
        if (!hasInstance && waiting.TryDequeue(out var question))
            question.Open();
    }

    /// <summary>Moves the text down for it. Answers what height that takes.</summary>
    float PlaceAbove(Element picture)
    {
        (picture as LayoutGroup)?.Rebuild(); // its height is known only then
        var text = textContent.Rect;
        parent.Host.Add(picture.Pin(0.5f, 1).At(0, text.AnchoredPosition.Y).Host);
        var height = picture.Rect.Height + Gap;
        text.AnchoredPosition -= new Vector2(0, height);
        return height;
    }

    /// <summary>Yes and No side by side, or one above the other where their texts need the room. Answers what height that takes beyond one row.</summary>
    float PlaceButtons(bool isQuestion, float yesWidth, float noWidth, float okWidth)
    {
        YesButton.Host.SetActive(isQuestion);
        NoButton.Host.SetActive(isQuestion);
        OkButton.Host.SetActive(!isQuestion);
        (YesButton.Rect.Width, NoButton.Rect.Width, OkButton.Rect.Width) = (Fit(yesWidth), Fit(noWidth), Fit(okWidth));
        if (!isQuestion)
            return 0;
        var (yes, no) = (YesButton.Rect, NoButton.Rect);
        var width = yes.Width + Gap + no.Width;
        if (width <= Widest)
        {
            no.AnchoredPosition += new Vector2((no.Width - width) / 2, 0);
            yes.AnchoredPosition += new Vector2((width - yes.Width) / 2, 0);
            return 0;
        }
        yes.AnchoredPosition += new Vector2(0, ButtonHeight + Gap);
        DontAskAgainToggle.Rect.AnchoredPosition += new Vector2(0, ButtonHeight + Gap);
        return ButtonHeight + Gap;

        static float Fit(float wanted) => Math.Clamp(wanted, NarrowestButton, WidestButton);
    }
}
