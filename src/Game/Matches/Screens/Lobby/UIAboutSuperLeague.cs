/*
 * Fills the shared HelpPopup with a heading and three icon lines about the super league; the last
 * line takes its two numbers from DuelKind's constants.
 */
namespace Torvane;

/// <summary>What is different in the super league.</summary>
public sealed class UIAboutSuperLeague : HelpPopup<UIAboutSuperLeague>
{
    protected override string Heading => Text("txt_super_league");

    protected override (string Icon, string Text)[] Lines =>
    [
        ("evolve", Text("txt_super_league_skills")), ("swords", Text("txt_super_league_fair")),
        ("clock", Text("txt_super_league_starts", DuelKind.SuperStarts, DuelKind.SuperFromVideo + 1)),
    ];

    public static void Show() => Instance.Open();
}
