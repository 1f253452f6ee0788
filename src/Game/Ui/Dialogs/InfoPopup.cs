/*
 * Shows a title and a message with nothing to answer: Show fills the fields that Build handed out,
 * then opens the popup.
 */
namespace Torvane;

/// <summary>A title and a message, over the other popups or in their place.</summary>
public class InfoPopup : SingletonPopup<InfoPopup>
{
    const float Around = 130;

    public Label title, message;

    RectTransform parent;

    /// <summary>
    /// Does not ask whether the popup is already up, so a second call replaces the text. The
    /// overlay flag goes on to the inherited Show.
    /// </summary>
    public static void Show(string title, string message, bool overlay)
    {
        var ui = Instance;
        ui.title.Text = title;
        ui.message.Write(ui.parent, Around, message, Align.Center, 28, 1);
        ui.Show(null, overlay);
    }

    protected override Element Build() => new PopupFrame("", 600, 300, OnCloseClick)
    {
        new Label("", 28, Ink.Ice, 500, wrap: true).Pin(0.5f, 1).At(0, -70).Out(out message),
    }.Out(out parent).Out(out title);
}
