namespace Torvane;

/// <summary>What is different in the masters' league of survival.</summary>
public sealed class UIMasterLeague : HelpPopup<UIMasterLeague>
{
    protected override string Heading => Text("title_master_league");

    protected override (string Icon, string Text)[] Lines =>
    [
        ("ship", Text("txt_master_own")), ("trophy", Text("txt_master_points")), ("stone", Text("txt_master_prize")),
    ];

    public static void Show() => Instance.Open();
}
