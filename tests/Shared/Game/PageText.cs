using Torvane.ZELPlugins;

namespace Torvane.Tests;

/// <summary>
/// What a player reads on a page, as one line: its texts, the signs before them, "shut" before what cannot be pressed, and how a switch stands. Of several
/// popups it is the one on top.
/// </summary>
/// <example><c>Assert.Equal("[gold] 500 · [crystal] 3 · BUY", PageText.Now());</c></example>
static class PageText
{
    public static string Now(int most = int.MaxValue) => Write(Parts, most);

    public static string Of(Element part) => Write(part.Host.AllInChildren<Element>());

    /// <summary>What can be pressed and bears these words, and as little else as can be.</summary>
    public static Button Find(string words) => Parts.OfType<Button>()
        .Where(button => button.Host.Active && button.InParents<Gallery>() == null && Of(button).Contains(words, StringComparison.Ordinal))
        .MinBy(static button => Of(button).Length);

    public static bool IsUnderToast(Label text)
    {
        var toast = ToastManager.Instance.toastObj;
        return Height(text.Host, top: false) < Height(toast, top: true) && Height(text.Host, top: true) > Height(toast, top: false);

        static float Height(SceneObject part, bool top) => ((RectTransform)part.Transform) is var rect ? rect.ToWorld(top ? rect.Max : rect.Min).Y : 0;
    }

    static List<Element> Parts => PopupManager.Instance.Top is { } popup ? popup.Host.AllInChildren<Element>() : Scenes.FindAll<Element>();

    static string Write(List<Element> parts, int most = int.MaxValue) =>
        string.Concat(parts.Where(IsSeen).Select(Read).Where(static text => text != null).Take(most)).TrimEnd(' ', '·');

    static bool IsSeen(Element part) => part.Host.Active && part is not ITinted { Tint.A: < 0.1f }
        && part.InParents<CanvasGroup>() is null or { TotalAlpha: > 0.5f } && part.InParents<Gallery>() == null;

    static string Read(Element part) => part switch
    {
        Label { Text.Length: > 0 } label => label.Text.Replace('\n', ' ') + " · ",
        Icon { Picture.Path: { } path } => $"[{path[(path.LastIndexOf('/') + 1)..]}] ",
        Toggle toggle => toggle.IsOn ? "on " : "off ",
        Button { Interactable: false } or PushButton { IsClosed: true } => "shut ",
        _ => null,
    };
}
