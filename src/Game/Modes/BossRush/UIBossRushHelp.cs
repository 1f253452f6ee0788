/*
 * Opens a help popup that pairs four icons with localized lines on the clock, strength, league and
 * coins.
 */
namespace Torvane;

/// <summary>What the boss rush is about.</summary>
public class UIBossRushHelp : HelpPopup<UIBossRushHelp>
{
    protected override (string Icon, string Text)[] Lines =>
        [("clock", Text("txt_rush_clock")), ("skull", Text("txt_rush_strength")), ("medal", Text("txt_rush_league")), ("shop", Text("txt_rush_coins"))];

    public static void Show() => Instance.Open();
}
