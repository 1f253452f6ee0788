/*
 * Fills a help popup with a heading and four lines, each an icon name with its text, and opens it
 * through Show.
 */
namespace Torvane;

/// <summary>Tells what the combat power is made of.</summary>
public class PanelCPInfo : HelpPopup<PanelCPInfo>
{
    protected override string Heading => Text("txt_cp_why");

    protected override (string Icon, string Text)[] Lines =>
    [
        ("ship", Text("txt_cp_ships")), ("drone", Text("txt_cp_companions")), ("pilot", Text("txt_cp_pilots")), ("gear", Text("txt_cp_gear")),
    ];

    public static void Show() => Instance.Open();
}
