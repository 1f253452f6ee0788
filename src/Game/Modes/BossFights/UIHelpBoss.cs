namespace Torvane;

/// <summary>Explains the battles against bosses that were beaten before.</summary>
public class UIHelpBoss : HelpPopup<UIHelpBoss>
{
    protected override (string Icon, string Text)[] Lines => [("skull", Text("txt_help_boss_again")), ("crystal", Text("txt_help_boss_crystals"))];

    public static void Show() => Instance.Open();
}
