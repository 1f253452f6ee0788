/*
 * Shows short messages in a single bubble that is loaded on the first request and then reused.
 * ShowDialog sets the text, turns the bubble on and starts a routine that turns it off again.
 */
namespace Torvane;

/// <summary>Tells the player something during a battle, in a bubble that goes by itself.</summary>
public sealed class HUDAssistant : Component
{
    static HUDAssistant _instance;

    public Label txtDialog;

    Routine leaving;

    static HUDAssistant Instance => _instance != null ? _instance : _instance = Content.Load("WK/UI/HUDAssistant").Make<HUDAssistant>();

    /// <param name="text">None shows the last one; at first that is how ship 15's black hole works.</param>
    public static void ShowDialog(string text, float duration)
    {
        var one = Instance;
        if (!string.IsNullOrEmpty(text))
            one.txtDialog.Text = text;
        one.Host.SetActive(true);
        // The countdown of the message before has to stop first, or it would hide this one too
        // early.
        one.Halt(one.leaving);
        // The duration is only a lower limit: a text that takes 6 seconds to read stays for 6 even
        // if 3 were asked for.
        one.leaving = one.Run(one.Leave(Math.Max(duration, TimeToRead(one.txtDialog.Text))));
    }

    IEnumerator<Wait> Leave(float duration)
    {
        yield return duration;
        Host.SetActive(false);
    }

    [GalleryPage("Battle/A hint")]
    static SceneObject Hint() => PopupPages.Page(static () => ShowDialog(null, 9));

    [Template("WK/UI/HUDAssistant")]
    static SceneObject Build()
    {
        const float In = 0.25f;
        var one = new HUDAssistant();
        var canvas = new Canvas("Assistant", order: 20)
        {
            new Panel(600, 130)
            {
                // Scales the bubble itself, as the empty path means the animator's own object.
                new Animator { new Clip("In", In).Scale("", (0, 0.8f), (In, 1)).With(Ease.OutBack) },
                new Icon("info", 62, Ink.Cyan).Pin(0, 0.5f).At(26, 0),
                new Label(Text("txt_s15_hint"), 25, Ink.Ice, 470, 110, Align.Left, wrap: true).Pin(0, 0.5f).At(108, 0).Out(out one.txtDialog),
            }.Pin(0.5f, 1).At(0, -150),
        }.Host;
        canvas.Add(one);
        return canvas;
    }
}
