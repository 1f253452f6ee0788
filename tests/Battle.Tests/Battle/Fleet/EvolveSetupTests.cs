/*
 * Builds a small form by hand and checks that WKEvolveSetup picks line width and visible objects
 * from the evolve level of the ship at fixedShipIndex. The form starts inactive and is switched on
 * only after the level is set.
 */
namespace Torvane.Tests;

public sealed class EvolveSetupTests
{
    /// <summary>A list of three has nothing of its own for the third level, one of four has.</summary>
    [Theory]
    [InlineData(0, 0.1f, "a")]
    [InlineData(2, 0.3f, "c")]
    [InlineData(3, 0.3f, "c d")]
    public void A_form_shows_what_belongs_to_its_ships_evolve_level(int level, float width, string shown)
    {
        using var game = new TestGame();
        SceneObject a = new("a"), b = new("b"), c = new("c"), d = new("d");
        var line = new LineRenderer();
        var form = new SceneObject("Form", active: false)
        {
            line, a, b, c, d,
            new WKEvolveSetup
            {
                fixedShipIndex = 4, levelOnlyObjs = [[a], [b], [c], [c, d]], lineWidthPairs = [new() { lines = [line], widths = [0.1f, 0.2f, 0.3f] }],
            },
        }.Place();
        // Level 3 has a fourth object list but no fourth width, so the width stays at the last,
        // 0.3.
        ItemManager.evolveLevel[4] = level;
        form.SetActive(true);
        Assert.Equal((width, shown), (line.Width, string.Join(' ', new[] { a, b, c, d }.Where(static thing => thing.Active).Select(static thing => thing.Name))));
    }
}
