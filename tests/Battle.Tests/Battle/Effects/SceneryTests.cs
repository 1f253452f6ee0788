/*
 * Checks the scenery behind the levels: that something keeps passing, and that regions have their
 * own kind. The first test watches one scenery for three minutes, looking once a second; the
 * second only reads what Region and Sceneries give for a level.
 */
namespace Torvane.Tests;

public class SceneryTests
{
    [Fact]
    public void Something_always_drifts_by_and_never_the_same_twice_in_a_row()
    {
        using var game = new TestGame();
        new SceneObject("Camera") { new Camera() }.Place();
        var region = Region.At(EnvType.Swamp);
        var sky = new QorBackground { mater = [region] };
        new SceneObject("Space") { sky }.Place();
        var scenery = Sceneries.Of(region, sky).Place().Get<LevelEnvironment>();
        var seen = new List<LevelEnvObject>();
        var unseen = 0;
        for (var second = 0; second < 180; second++)
        {
            game.Run(1);
            // An object still in view is not added again, because it is among the last two noted.
            // It counts anew only after two others have come by.
            foreach (var thing in scenery.envObjects)
                if (thing.Host.Active && thing.IsVisibleOnScreen && !seen.TakeLast(2).Contains(thing))
                    seen.Add(thing);
            // Counts the seconds in a row without an active object, and one such object sets it
            // back to 0.
            unseen = scenery.envObjects.Any(thing => thing.Host.Active) ? 0 : unseen + 1;
            Assert.True(unseen < 3);
        }
        Assert.True(seen.Count > 3);
        Assert.True(seen.Distinct().Count() > 2);
    }

    [Fact]
    public void Each_region_has_a_scenery_of_its_own_and_the_last_a_piece_of_each()
    {
        using var game = new TestGame();
        // Regions are 20 levels long, so these are their first levels.
        int[] firsts = [1, 21, 41, 61, 81, 101, 121, 141, 161, 181];
        Assert.Equal([EnvType.None, EnvType.Swamp, EnvType.Undersea, EnvType.Glacier, EnvType.Volcanic, EnvType.Blight, EnvType.Storm, EnvType.Nexus, EnvType.Inferno, EnvType.None],
            firsts.Select(level => Region.OfLevel(level).scenery));
        Assert.Equal(9,
            Sceneries.Of(Region.OfLevel(181), new()).AllInChildren<LevelEnvObject>(inactive: true).Select(thing => thing.Host.Name).Distinct().Count());
    }
}
