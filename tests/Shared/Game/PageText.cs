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

    /// <summary>
    /// And what he sees there beside words: arrows and dots, what is chosen ('>') and what he cannot pay ('!'), the stars of a victory, and which ship, drone or
    /// pilot it is.
    /// </summary>
    public static string Seen() =>
        string.Concat(InOrder.Where(IsSeen).Select(static part => See(part) + Read(part))).Replace(" · · ", " · ").Trim(' ', '·');

    public static string Of(Element part) => Write(part.Host.AllInChildren<Element>());

    /// <summary>Before that what is seen without words, and the notice over it: "red 5 · 40% · tab Items · page 2".</summary>
    public static string Whole()
    {
        string[] said = [Marks, Notice, Now()];
        return string.Join(" · ", said.Where(static text => text != ""));
    }

    public static string Marks => string.Join(" · ", Parts.Where(IsSeen).Select(Mark).Where(static mark => mark != null));

    /// <summary>What the one says and the other does not.</summary>
    public static string Without(string page, string other, int most = int.MaxValue) => string.Join(" · ", page.Split(" · ").Except(other.Split(" · ")).Take(most));

    /// <summary>What is told in passing.</summary>
    public static string Notice => ToastManager.Instance is { isShowing: true, textToast.Text: var told } ? $"({told})" : "";

    /// <summary>What can be pressed and bears these words, and as little else as can be.</summary>
    public static Button Find(string words) => FindAll(words).FirstOrDefault();

    public static IEnumerable<Button> FindAll(string words) => Parts.OfType<Button>()
        .Where(button => button.Host.Active && button.InParents<Gallery>() == null && Of(button).Contains(words, StringComparison.Ordinal))
        .OrderBy(static button => Of(button).Length);

    public static bool IsUnderToast(Label text)
    {
        var toast = ToastManager.Instance.toastObj;
        return Height(text.Host, top: false) < Height(toast, top: true) && Height(text.Host, top: true) > Height(toast, top: false);

        static float Height(SceneObject part, bool top) => ((RectTransform)part.Transform) is var rect ? rect.ToWorld(top ? rect.Max : rect.Min).Y : 0;
    }

    static List<Element> Parts => PopupManager.Instance.Top is { } popup ? popup.Host.AllInChildren<Element>() : Scenes.FindAll<Element>();

    /// <summary>As they hang together, so that each sign stands with its thing.</summary>
    static IEnumerable<Element> InOrder => PopupManager.Instance.Top != null ? Parts : Scenes.FindAll<Element>(inactive: true);

    static string Write(List<Element> parts, int most = int.MaxValue) =>
        string.Concat(parts.Where(IsSeen).Select(Read).Where(static text => text != null).Take(most)).TrimEnd(' ', '·');

    static bool IsSeen(Element part) => part.Host.Active && part is not ITinted { Tint.A: < 0.1f }
        && part.InParents<CanvasGroup>() is null or { TotalAlpha: > 0.5f } && part.InParents<Gallery>() == null;

    static string See(Element part) => part switch
    {
        Badge { number.Text: "" } badge => badge.IsArrow ? "↑ " : "• ",
        Label { Text.Length: > 0 } label when label.Tint == Ink.Danger => "!",
        Image { Picture.Path: "ui/chosen" } => "> ",
        ShipStage { Skin: { } skin } => $"(ship {skin.shipIndex + 1}{Dress("skin", skin.skinIndex)}{Dress("costume", skin.selectedCostume)}) ",
        ShipPicture ship when ship.Host.AllInChildren<Image>().Find(static part => part.Picture?.Palette != null) is { Picture: { } drawn } =>
            $"(ship {drawn.Path.Split('/')[1]} {drawn.Palette}) ",
        DronePicture drone => $"({drone.body.Picture}) ",
        StarCrown crown => $"({crown.stars.Count(static star => star.Host.ActiveSelf)} stars) ",
        Image { Picture.Path: { } path } and not Icon when path.StartsWith("pilots/", StringComparison.Ordinal) || !path.Contains('/') && !path.StartsWith("globe", StringComparison.Ordinal) => $"({path.Trim()}) ",
        Tile => "· ", // each begins anew
        _ => null,
    };

    static string Dress(string kind, int number) => number > 0 ? $" {kind}{number}" : "";

    static string Mark(Element part) => part switch
    {
        Label { Text.Length: > 0, Tint: var tint } text when tint.R > 0.6f && tint.R > 2 * tint.G && tint.R > 1.7f * tint.B => $"red {text.Text.Replace('\n', ' ')}",
        ProgressBar bar => bar.Next > bar.Value ? $"{bar.Value:0%} to {bar.Next:0%}" : $"{bar.Value:0%}",
        Image { Kind: ImageKind.Filled } wedge => $"{wedge.Amount:0%}",
        ItemCell { Chosen: true } cell => $"marked {Of(cell)}",
        Tile { Chosen: true } tile => $"bright {Named(tile)}",
        TabBar { names.Count: > 0 } bar => $"tab {bar.names[bar.Selected].Text}",
        Pages pages => $"page {pages.Page + 1}",
        Badge { Count: < 0 } => "dot",
        Sheet { Host.Name: "Hero", Rect.AnchoredPosition: var place } => $"ship at {place.X:0}, {place.Y:0}",
        _ => null,
    };

    /// <summary>By its first words, or as the third in its row.</summary>
    static string Named(Element part) =>
        Of(part).Split(" · ")[0] is { Length: > 0 } words ? words.Replace("[", "").Replace("]", "") : $"#{part.Host.Transform.SiblingIndex + 1}";

    static string Read(Element part) => part switch
    {
        Label { Text.Length: > 0 } label => label.Text.Replace('\n', ' ') + " · ",
        Icon { Picture.Path: { } path } => $"[{path[(path.LastIndexOf('/') + 1)..]}] ",
        Toggle toggle => toggle.IsOn ? "on " : "off ",
        Button { Interactable: false } or PushButton { IsClosed: true } => "shut ",
        _ => null,
    };
}
