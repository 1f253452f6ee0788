/*
 * Checks, for each language setting, that the wave and time labels of a player's panel stay large
 * enough to read and do not run into each other.
 */
using static Torvane.Localization.GameText;

namespace Torvane;

public class MatchDisplayTests
{
    [Theory, InlineData(true), InlineData(false)]
    public void How_far_a_player_is_can_be_read_in_every_language(bool isDuel)
    {
        const float LeastSize = 11.5f;
        using var game = new TestGame();
        var panel = MatchDisplay.Panel(place: 1, isDuel, isTeam: false);
        new Canvas("Match") { panel.Host.Get<Element>() }.Host.Place();
        foreach (var language in Enum.GetValues<LanguageSetting>())
        {
            LocalizationManager.ChangeLaguage(language);
            (panel.wave.Text, panel.waveTime.Text) = (Text("txt_match_wave", 38), Text("txt_match_time", 128));
            Assert.All([panel.wave, panel.waveTime], label => Assert.True(label.ShownSize >= LeastSize, $"{language}: {label.Text}"));
            // Both labels share the width of one bar, so their widths are added; half a unit is
            // allowed for rounding.
            Assert.True(panel.wave.TextWidth + panel.waveTime.TextWidth <= panel.playerUI.progImmune.Rect.Width + 0.5f, $"{language}: one over the other");
        }
    }
}
