/*
 * Checks that a change of ship, a change of skin and the loss of a merged part each leave exactly
 * the right ship shown. Changes are made through the ship's own methods, and the tests then
 * compare the gun, the current skin and the visible models, which must agree.
 */
namespace Torvane;

public class ShipKindTests
{
    [Fact]
    public void A_change_shows_the_other_ship_and_arms_it()
    {
        // Games are started with a ship's number, counted from one, but ChangePlayer and the lists
        // count from zero. Ship 2 is thus shown as index 1.
        using var game = new ShipGame(ship: 2);
        Assert.Equal([1], Shown(game));
        ItemManager.upgradeSkin[0][3] = 5;
        game.Ship.ChangePlayer(3);
        game.Step();
        Assert.Equal([3], Shown(game));
        Assert.Equal((3, 3, 5), (game.Gun.typeBull, game.Ship.currentPlayerType, game.Gun.skinPowerUpgrade[0]));
        Assert.Equal(3, WKShipSkin.instance.shipIndex);
        Assert.Same(WKShipSkin.instance, game.Gun.currentWKShipSkin);
        Assert.Same(WKShipSkin.instance.muzzle, game.Gun.psFireMuzzle);
    }

    [Fact]
    public void Another_skin_of_the_same_ship_replaces_the_present_one()
    {
        using var game = new ShipGame();
        var before = WKShipSkin.instance;
        game.Ship.SetShipSkin(3);
        Assert.Equal((0, 3), (WKShipSkin.instance.shipIndex, WKShipSkin.instance.skinIndex));
        Assert.False(before.Host.Active);
        game.Ship.SetShipSkin(99); // there is no such skin
        Assert.Equal(3, WKShipSkin.instance.skinIndex);
        Assert.True(WKShipSkin.instance.Host.Active);
    }

    [Fact]
    public void A_merged_ship_falls_into_its_parts_one_after_the_other()
    {
        using var game = new ShipGame();
        // Both values are handed on by reference from one death to the next, so they must live
        // outside the loop.
        int count = 0, part = -1;
        var ships = new List<int>();
        for (var death = 0; death < 3; death++)
        {
            game.Ship.DieShipMerge(14, ref count, ref part);
            ships.Add(game.Ship.GetTypeShip());
        }
        // Which part comes first is not fixed, hence the sorting. The third death finds no further
        // part and keeps the ship of the second.
        Assert.Equal([0, 9], ships[..2].Order());
        Assert.Equal(ships[1], ships[2]);
    }

    [Fact]
    public void The_skin_waits_with_its_intro_until_the_ship_has_flown_in()
    {
        using var game = new TestGame();
        // This is set before the level loads. At 1.2 seconds the ship is still flying in, so the
        // intro must not have begun; it may start once countMove is 2.
        WKBossTest.instance = new();
        game.Load("Level");
        game.Run(1.2);
        Assert.False(WKShipSkin.instance.isPlayingIntro);
        Assert.True(game.RunUntil(() => GameManager.Instance.countMove == 2, 5));
        game.Step(3);
        Assert.True(WKShipSkin.instance.isPlayingIntro);
    }

    /// <summary>
    /// The pattern also passes over places in the list that hold no ship.
    /// </summary>
    static List<int> Shown(ShipGame game) => [.. Enumerable.Range(0, GameManager.ShipCount).Where(ship => game.Ship.playerType[ship] is { Active: true })];
}
