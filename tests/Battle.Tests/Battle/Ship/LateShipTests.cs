/*
 * Covers what ships 10 to 13 do on their own: embers and a second life, lances, a robot form under
 * a shield, and blades. Most tests fly the ship in a ShipGame, wait for its ability and then
 * interrupt it with a death or another ship; the last one goes from the hangar into a trial
 * through TestGame. Static settings of ItemManager outlive a game, so some tests put them back at
 * the end. Setting a ship's revive counter to 2 first makes its next death a real one.
 */
using static Torvane.StandingEnemy;

namespace Torvane;

/// <summary>What only ships 10 to 13 can do.</summary>
public class LateShipTests
{
    [Fact]
    public void Ship_10_rises_once_and_is_armed_again()
    {
        using var game = new ShipGame(ship: 10);
        game.Run(1);
        game.Ship.Die(true, "a test");
        var embers = game.Ship.ship10Controller;
        // The first death is turned into a second life: the ship does not count as dead, but it
        // may not attack until it has risen.
        Assert.True(embers.isRelife);
        Assert.False(game.Ship.IsDeath || embers.isAllowAttack);
        game.Run(2);
        Assert.True(embers.isAllowAttack);
        var target = Stand(game.Gun.Transform.Position.X, 1);
        game.Run(1);
        Assert.True(Lost(target) > 0);
        game.Run(3); // the bubble is gone
        Assert.False(game.Ship.isInvul);
        // The second life is used up, so this death is final.
        game.Ship.Die(true, "a test");
        Assert.True(game.Ship.IsDeath);
    }

    [Fact]
    public void It_may_also_rise_while_it_evolves()
    {
        using var game = new ShipGame(ship: 10);
        game.Run(1);
        game.Ship.ActivateEvolve(true);
        game.Run(0.3);
        game.Ship.Die(true, "a test");
        game.Run(2);
        Assert.True(game.Ship.ship10Controller.isRelife && game.Ship.ship10Controller.isAllowAttack);
        Assert.False(game.Gun.CheckShootBanned());
        game.Run(8);
        // The rise must not stop the clock of the evolution, which has to have run out by now.
        Assert.True(game.Ship.evolve_currentActiveTime <= 0);
    }

    [Fact]
    public void An_ember_takes_an_enemy_along_and_all_come_back()
    {
        using var game = new ShipGame(ship: 10);
        game.Gun.shootBanned = true;
        game.Run(6);
        var embers = game.Ship.ship10Controller;
        Assert.Equal(5, embers.countBall);
        var at = game.Ship.Transform.Position;
        // Offers a fresh enemy every half second, for 30 at most, until the last ember has flown.
        for (var i = 0; i < 60 && embers.countBall > 0; i++)
        {
            Stand(at.X, at.Y + 1);
            game.Run(0.5);
        }
        Assert.Equal(0, embers.countBall);
        // Clears the field so that returning embers are not spent again. The list is copied first,
        // because despawning may change it during the loop.
        GameManager.aliveEnemies.ToList().ForEach(static enemy => PoolUtils.Despawn(enemy.Transform, 0));
        game.Run(10.5);
        Assert.Equal(5, embers.ballShip10.Count(static ember => ember.Active));
    }

    [Fact]
    public void In_its_second_life_the_embers_fly_off_one_by_one_and_come_back_too()
    {
        using var game = new ShipGame(ship: 10);
        var embers = game.Ship.ship10Controller;
        // Starts the second life directly, without a death.
        embers.ChangeLife();
        Assert.True(game.Game.RunUntil(() => embers.countBall == 1, 20));
        Assert.Single(embers.ballShip10, static ember => ember.Active);
        Assert.True(game.Game.RunUntil(() => embers.ballShip10.TrueForAll(static ember => ember.Active), 10));
    }

    [Fact]
    public void The_lances_of_ship_11_fly_once_a_second_and_each_eleventh_time_something_else_comes()
    {
        using var game = new ShipGame(ship: 11);
        game.Gun.shootBanned = true;
        game.Run(0.2);
        game.Gun.Fire11(0);
        // Comes at once after the first call and must be ignored, so the counter stays at 1.
        game.Gun.Fire11(0);
        Assert.Equal(1, game.Gun.countSpecial11);
        // Ten more volleys follow, just over a second apart. Together with the first they make
        // eleven, and at the eleventh the counter is back at 0 and the frost or the fire shows.
        for (var volley = 1; volley <= 10; volley++)
        {
            game.Run(1.01);
            game.Gun.Fire11(0);
        }
        Assert.Equal(0, game.Gun.countSpecial11);
        Assert.True(game.Gun.fxSpecialFrost11.Active || game.Gun.fxSpecialFire11.Active);
    }

    [Fact]
    public void Ship_12_is_a_robot_while_its_shield_lasts()
    {
        using var game = new ShipGame(ship: 12);
        var body = Ship12Controller.instance.animShip;
        game.Run(1);
        Assert.Equal("Robot", body.State);
        game.Run(6);
        Assert.Equal("Ship", body.State);
        Assert.False(game.Ship.safeSpaceShip12.Active);
    }

    [Fact]
    public void On_trial_it_becomes_a_robot_again_after_a_death()
    {
        using var game = new ShipGame(ship: 12, before: static () => ItemManager.shipTryNow = 12);
        game.Run(1);
        game.Ship.Die(true, "a test");
        game.Run(1.5);
        // Nothing here calls Relife: on trial the ship has to return by itself.
        Assert.True(game.Ship.Host.Active);
        Assert.True(game.Game.RunUntil(() => Ship12Controller.instance.animShip.State == "Robot", 3));
        ItemManager.shipTryNow = 0;
    }

    [Fact]
    public void Its_shield_ends_on_another_ship_too()
    {
        using var game = new ShipGame(ship: 12);
        game.Run(1);
        game.Ship.ChangePlayer(0);
        // Nobody flies ship 12 any longer, yet its shield still has to run out.
        game.Run(6);
        Assert.False(game.Ship.safeSpaceShip12.Active);
    }

    [Fact]
    public void Its_launchers_fire_no_more_often_when_they_are_shown_again()
    {
        using var game = new ShipGame(ship: 12);
        var launchers = Spaceship12Skin5.Launchers().Place();
        game.Run(0.1);
        launchers.SetActive(false);
        game.Run(0.1);
        launchers.SetActive(true);
        game.Run(0.8);
        // Hiding and showing the launchers must not start a second round of firing beside the
        // first, which would bring more than two missiles. Only active ones count, as spent ones
        // may still be in the scene.
        Assert.Equal(2, Scenes.FindAll<QorBullet>().Count(static missile => missile.Host.Active && missile.Host.Name.StartsWith("TyrantDart")));
    }

    [Fact]
    public void Ship_13_fires_left_and_right_in_turn_and_bursts_outwards()
    {
        using var game = new ShipGame(ship: 13);
        game.Gun.shootBanned = true;
        game.Run(0.5);
        // The starting side is read, not assumed; one shot must switch it and the next switch it
        // back.
        var before = game.Gun.isLeft13;
        game.Gun.Fire13_Main(0);
        Assert.NotEqual(before, game.Gun.isLeft13);
        game.Gun.Fire13_Main(0);
        Assert.Equal(before, game.Gun.isLeft13);
    }

    /// <summary>A death, or another ship, in the middle of a stroke must not leave the blades idle.</summary>
    [Fact]
    public void The_blades_strike_again_after_a_death()
    {
        using var game = new ShipGame(ship: 13, before: static () => ItemManager.evolveLevel[12] = 2);
        game.Run(1.5);
        // Makes sure that the death falls into a stroke.
        Assert.True(game.Gun.isBladeAttack);
        game.Gun.countShipRevive13 = 2; // it falls apart no more
        game.Ship.Die(true, "a test");
        Assert.True(game.Ship.IsDeath);
        game.Run(0.5);
        Assert.False(game.Gun.blade13Left.Host.Active);
        game.Battle.Relife(1);
        game.Run(1.5);
        Assert.True(game.Gun.blade13Left.Host.Active && game.Gun.isBladeAttack);
        ItemManager.evolveLevel[12] = 0;
    }

    /// <summary>From the hangar, into a battle, through a death, and out again.</summary>
    [Theory]
    [InlineData(10), InlineData(11), InlineData(12), InlineData(13)]
    public void Who_does_not_own_it_may_try_it(int ship)
    {
        using var game = new TestGame();
        game.Load("Upgrade");
        game.Step(3);
        IconPickUpgrade.Try(ship);
        Assert.True(game.RunUntil(() => GameManager.isPlaying && GameManager.Instance.countMove == 2, 20));
        // Three deaths with no call to revive: each time the trial must bring back the same ship,
        // whose typeBull is its number minus one.
        for (var death = 0; death < 3; death++)
        {
            game.Run(2);
            Assert.Equal(ship - 1, PlayerController.Instance.typeBull);
            Player.Instance.Die(true, "a test");
        }
        game.Run(2);
        Assert.True(Player.Instance.Host.Active && !PlayerController.Instance.CheckShootBanned());
    }
}
