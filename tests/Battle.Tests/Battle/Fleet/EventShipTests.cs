/*
 * Checks how EventShipController picks the parts to show for a level, first on a controller built
 * by hand and then in the loaded event level. There the event ship has to stay visible, with the
 * player's own sprites off, through a change of ship and a revival.
 */
namespace Torvane.Tests;

public sealed class EventShipTests
{
    /// <summary>
    /// Levels count from 1: 2 selects the second entry of levels, which is empty, so no part stays
    /// on. 0 and 3 lie outside the two entries, so level 1 and its two parts stay.
    /// </summary>
    [Theory]
    [InlineData(2, 2, "-")]
    [InlineData(0, 1, "hull wing")]
    [InlineData(3, 1, "hull wing")]
    public void A_level_shows_its_parts_and_one_that_is_not_there_changes_nothing(int level, int expected, string shown)
    {
        SceneObject hull = new("hull") { new SpriteRenderer() }, wing = new("wing") { new SpriteRenderer() };
        var ship = new EventShipController
        {
            parts = [hull.Get<SpriteRenderer>(), wing.Get<SpriteRenderer>()], levels = [new() { ["hull"] = Picture.White, ["wing"] = Picture.White }, []],
        };
        ship.SetLevel(1);
        ship.SetLevel(level);
        Assert.Equal((expected, shown),
            (ship.shipLevel, string.Join(' ', ship.parts.Where(static part => part.On).Select(static part => part.Host.Name).DefaultIfEmpty("-"))));
    }

    /// <summary>Also when the player changes to another ship, and when he falls.</summary>
    [Fact]
    public void In_the_tide_it_flies_in_place_of_the_players_ship()
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 40);
        DecodeData.Set("EventShipLevel", 2);
        GameManager.levelScene = 3;
        game.Load("LevelEvent");
        game.Run(3);
        var ship = Player.Instance;
        Check();
        ship.ChangePlayer(1);
        game.Step(3);
        Check();
        ship.ClearInvulStatus();
        ship.Die(true, "a test");
        game.Run(0.5);
        Assert.False(ship.eventShipCtrl.partContainer.Active);
        GameManager.Instance.Relife(0.1f);
        game.Run(2);
        Check();

        void Check()
        {
            Assert.Equal((2, true), (ship.eventShipCtrl.shipLevel, ship.eventShipCtrl.partContainer.Active));
            Assert.Contains(ship.eventShipCtrl.parts, static part => part.On && part.Host.Active && part.Bounds.Size.Y is > 0.5f and < 2);
            // Inactive objects are searched too, so a sprite of the skin that is hidden but still
            // switched on also fails.
            Assert.All(WKShipSkin.instance.Host.AllInChildren<SpriteRenderer>(inactive: true), static own => Assert.False(own.On));
        }
    }
}
