/*
 * Checks which sprite parts an event ship switches on for a level, using two parts and two levels
 * built in memory.
 */
namespace Torvane.Tests;

public sealed class EventShipTests
{
    [Theory]
    [InlineData(2, 2, "-")]
    [InlineData(0, 1, "hull wing")]
    [InlineData(3, 1, "hull wing")]
    public void A_level_shows_its_parts_and_one_that_is_not_there_changes_nothing(int level, int expected, string shown)
    {
        SceneObject hull = new("hull") { new SpriteRenderer() }, wing = new("wing") { new SpriteRenderer() };
        var ship = new EventShipController { parts = [hull.Get<SpriteRenderer>(), wing.Get<SpriteRenderer>()], levels = [new() { ["hull"] = Picture.White, ["wing"] = Picture.White }, []] };
        ship.SetLevel(1);
        // Levels count from 1: 2 picks the empty entry, so no part stays on, while 0 and 3 match
        // none and leave level 1 showing.
        ship.SetLevel(level);
        Assert.Equal((expected, shown), (ship.shipLevel, string.Join(' ', ship.parts.Where(static part => part.On).Select(static part => part.Host.Name).DefaultIfEmpty("-"))));
    }
}
