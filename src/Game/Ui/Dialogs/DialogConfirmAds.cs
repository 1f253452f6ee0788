/*
 * Puts a question with a single button that carries a text and an icon for the cost. Show fills
 * the shared instance and opens it. The button answers with YesAction, every other way through
 * Hide runs NoAction first.
 */
namespace Torvane;

/// <summary>A question whose one button names a cost, as a rule a video.</summary>
public partial class DialogConfirmAds : SingletonPopup<DialogConfirmAds>
{
    const float Around = 236;

    public Label txtTit, textContent;
    public PushButton OkButton;
    public RectTransform parent;

    public Action YesAction, NoAction;

    /// <summary>The player has asked for it.</summary>
    internal override Button EnterButton => OkButton;

    public static void Show(string content, Action OnYesAction = null, Action OnNoAction = null, string title = "", Align align = Align.Center,
        int fontSize = 30, float lineSpacing = 2, TypeRewardAll typeCost = TypeRewardAll.NONE, string textCost = null, float sizeButton = 350)
    {
        var ui = Instance;
        // A question already on the screen keeps its texts and actions; those of this call are
        // dropped.
        if (ui.IsShowed)
        {
            ui.Open();
            return;
        }
        (ui.YesAction, ui.NoAction) = (OnYesAction, OnNoAction);
        ui.txtTit.Text = title;
        // The title's parent goes with it, so that no empty title bar is left.
        ui.txtTit.Transform.Parent.Host.SetActive(!string.IsNullOrEmpty(title));
        ui.textContent.Write(ui.parent, Around, content, align, fontSize, lineSpacing);
        // Without a YesAction there is no button, and the dialog can only be closed.
        ui.OkButton.Host.SetActive(OnYesAction != null);
        ui.OkButton.Text = textCost ?? RewardVideo.Word("btn_watch");
        ui.OkButton.Rect.Width = sizeButton;
        // A cost without a sprite leaves the button's icon as it is.
        if (UIRewardAll.GetSprite(typeCost) is { } icon)
            ui.OkButton.icon.Picture = icon;
        ui.Open();
    }

    public void OnClickOk() => Answer(YesAction);

    public override void Hide()
    {
        // Keeps NoAction from running when the dialog is not up.
        if (!IsShowed)
            return;
        NoAction?.Invoke();
        base.Hide();
    }

    protected override Element Build() => new PopupFrame("", 620, 300, OnCloseClick)
    {
        new Label("", 30, Ink.Ice, 520, wrap: true).Pin(0.5f, 1).At(0, -64).Out(out textContent),
        new MainButton("", OnClickOk, height: 92, icon: RewardVideo.Sign).Pin(0.5f, 0).At(0, 44).Out(out OkButton),
    }.Out(out parent).Out(out txtTit);
}
