/*
 * Short popups made of a title, a wrapped message and, in some subclasses, a row of buttons. A
 * static Show on the subclass hands its texts to Open through the one shared Instance, so each
 * call overwrites what the last one wrote. Build has to run before Open, because Open writes into
 * the labels, frame and row that Build stores. QuestionPopup also keeps a callback, which Answer
 * calls with the choice before it hides the popup.
 */
namespace Torvane;

/// <summary>A title, a message, and what the player may do about it: the shortest way to a new popup.</summary>
public abstract class MessagePopup<T> : SingletonPopup<T> where T : MessagePopup<T>, new()
{
    const float Around = 130, ButtonHeight = 116;

    public Label title, message;

    RectTransform parent;
    Row buttons;

    /// <summary>Stand at its foot.</summary>
    protected virtual PushButton[] Buttons => [];

    protected override Element Build()
    {
        buttons = new Row(20).Pin(0.5f, 0).At(0, 44);
        // Each read of Buttons may make new buttons, as in QuestionPopup, so it is read only here.
        foreach (var button in Buttons)
            buttons.Add(button);
        return new PopupFrame("", 600, 300, OnCloseClick)
        {
            new Label("", 28, Ink.Ice, 500, wrap: true).Pin(0.5f, 1).At(0, -70).Out(out message),
            buttons,
        }.Out(out parent).Out(out title);
    }

    protected void Open(string title, string message, bool overlay)
    {
        this.title.Text = title;
        // Write gets 130 besides the message when the row is empty, and 130 + 116 = 246 when it
        // holds buttons.
        this.message.Write(parent, Around + (buttons.Transform.Count > 0 ? ButtonHeight : 0), message, Align.Center, 28, 1);
        Show(null, overlay, null, false);
    }
}

/// <summary>Tells something.</summary>
public class InfoPopup : MessagePopup<InfoPopup>
{
    public static void Show(string title, string message, bool overlay) => Instance.Open(title, message, overlay);
}

/// <summary>Asks for a yes or a no.</summary>
public class QuestionPopup : MessagePopup<QuestionPopup>
{
    public Action<bool> OnButtonClickCallback;

    protected override PushButton[] Buttons => [new SideButton(Text("btn_no"), OnNoClick, 214), new MainButton(Text("btn_yes"), OnYesClick, 214, 92)];

    public static void Show(string title, string message, bool overlay, Action<bool> callback)
    {
        // Set before opening, so that a press is answered to this caller and not to the previous
        // one. Null is allowed: then a press only hides the popup.
        Instance.OnButtonClickCallback = callback;
        Instance.Open(title, message, overlay);
    }

    public void OnYesClick() => Answer(true);

    public void OnNoClick() => Answer(false);

    void Answer(bool isYes)
    {
        OnButtonClickCallback?.Invoke(isYes);
        Hide();
    }
}

/// <summary>Says that the player has to wait.</summary>
public class Loader : MessagePopup<Loader>
{
    public static void Show(string message, bool overlay) => Instance.Open(Text("title_loading"), message, overlay);
}
