namespace Torvane;

/// <summary>What a squad is good for, and what it takes.</summary>
public sealed class UIPilotSquadInfo : HelpPopup<UIPilotSquadInfo>
{
    protected override (string Icon, string Text)[] Lines =>
        [("pilot", Text("txt_help_squad")), ("friends", Text("txt_find_squad")), ("unlock", Text("txt_squad_needs_seats"))];

    public static void Show() => Instance.Open();
}
