namespace Torvane;

/// <summary>Shows how far something has come that goes on behind the game. Whoever asks for it fills in the texts and the bar.</summary>
public abstract class ProgressPopup<T> : SingletonPopup<T> where T : ProgressPopup<T>, new()
{
    const float Width = 600, Collapsed = 224, Toggle = 0.5f;

    public ProgressBar progBar;
    public Label txtStatus, txtTime, txtInfo;
    public RectTransform dialogContainer;

    /// <summary>On the bar.</summary>
    public Label txtProg => progBar.text;

    protected abstract string Title { get; }

    protected abstract string Why { get; }

    public void ClickClose() => Hide();

    /// <summary>Unfolds the explanation, or folds it again.</summary>
    public void ClickInfo()
    {
        var isShown = !txtInfo.Host.ActiveSelf;
        txtInfo.Host.SetActive(isShown);
        Tweens.Drive(dialogContainer, dialogContainer.Height, isShown ? Collapsed + txtInfo.TextHeight + 16 : Collapsed,
            Toggle, height => dialogContainer.Height = height).Unscaled();
    }

    protected override Element Build() => new PopupFrame(Title, Width, Collapsed, ClickClose)
    {
        new ProgressBar(Width - 80, 0, Ink.Green, 36, "").Pin(0.5f, 1).At(0, -76).Out(out progBar),
        new Label("", 25, Ink.Ice, 330, 44, Align.Left).Pin(0, 1).At(42, -142).Out(out txtStatus),
        new Label("", 24, Ink.Dim, 110, 44, Align.Right).Pin(1, 1).At(-114, -142).Out(out txtTime),
        new IconButton("info", ClickInfo, 60).Pin(1, 1).At(-40, -134),
        new Label(Why, 23, Ink.Ice, Width - 80, wrap: true).Pin(0.5f, 0).At(0, 26).Hidden().Out(out txtInfo),
    }.Out(out dialogContainer);
}
