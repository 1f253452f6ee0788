namespace Torvane;

/// <summary>Tells what golden ships are, and how one is made.</summary>
public class UIZarozedInfo : HelpPopup<UIZarozedInfo>
{
    protected override (string Icon, string Text)[] Lines =>
    [
        ("chest", Text("txt_golden_help_parts")), ("link", Text("txt_golden_help_merge")), ("star", Text("txt_golden_help_battle")),
    ];

    public static void Show() => Instance.Open();
}
