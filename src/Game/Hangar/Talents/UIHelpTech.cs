/*
 * Fills the shared help popup with two lines, one on cores and one on the tree.
 */
namespace Torvane;

/// <summary>Explains the tech tree.</summary>
public class UIHelpTech : HelpPopup<UIHelpTech>
{
    protected override (string Icon, string Text)[] Lines => [("core", Text("txt_help_tech_cores")), ("up", Text("txt_help_tech_tree"))];

    public static void Show() => Instance.Open();
}
