/*
 * Checks the special weapons and abilities of single ships, and that a ship comes back armed and
 * mortal after a death, a change of ships or an evolution. Stand and Lost, imported from
 * StandingEnemy, place targets and tell how much health they have lost; where a target may already
 * be hurt, the tests compare two readings. Time moves only through Run and RunUntil. Ship numbers
 * start at one, while ChangePlayer and evolveLevel take the number minus one.
 */
using static Torvane.StandingEnemy;

namespace Torvane;

/// <summary>What only one ship can do, and that it always finds back from there.</summary>
public class FleetTests
{
    const int Ship5 = 5, Ship6 = 6, Ship8 = 8, Ship9 = 9;

    [Fact]
    public void The_beam_of_ship_5_burns_the_first_and_lets_go_of_the_one_before()
    {
        using var game = new ShipGame(ship: Ship5);
        game.Ship.Transform.Position = new(0, -4);
        // Two stand in one column, so the first shields the one behind it; the third is 2 to the
        // side and is reached only after the gun moves.
        Enemy first = Stand(0, 0), behind = Stand(0, 2), aside = Stand(2, 0);
        game.Run(0.5);
        Assert.True(Lost(first) > 0);
        Assert.Equal((0, 0), (Lost(behind), Lost(aside)));
        game.Gun.Transform.Position = new(2, -4);
        // Gives the beam time to let go before the reading is taken; a loss after that would mean
        // that it still holds the first.
        game.Run(0.2);
        var before = Lost(first);
        game.Run(0.5);
        Assert.Equal(before, Lost(first));
        Assert.True(Lost(aside) > 0);
    }

    [Fact]
    public void The_beam_of_ship_9_grows_weaker_behind_each_target()
    {
        using var game = new ShipGame(ship: Ship9);
        // Silences the gun, so the losses below come from the single Fire9_Main call alone.
        game.Gun.shootBanned = true;
        game.Run(0.2);
        game.Ship.Transform.Position = new(0, -4);
        Enemy[] row = [Stand(0, 0), Stand(0, 1.5f), Stand(0, 3)];
        game.Gun.Fire9_Main(5);
        Assert.True(Lost(row[0]) > 0);
        // What gets past a target keeps 0.6 of its strength: 1, then 0.6, then 0.6 * 0.6 = 0.36.
        Assert.Equal(0.6, Lost(row[1]) / Lost(row[0]), 0.02);
        Assert.Equal(0.36, Lost(row[2]) / Lost(row[0]), 0.02);
    }

    [Fact]
    public void Who_dies_infected_explodes_but_a_crowd_does_so_once()
    {
        using var game = new ShipGame(ship: Ship6);
        game.Gun.Fire6(5);
        game.Gun.shootBanned = true;
        var near = Stand(0, 3);
        // Two explosions at the same spot and moment. The expected loss is 0.9 of a single total,
        // so the second must add nothing.
        game.Gun.Bull6_InjectedExplode(new(0, 3), false);
        game.Gun.Bull6_InjectedExplode(new(0, 3), false);
        game.Run(0.3);
        Assert.Equal(0.9f * game.Gun.bull6_injExp_dmg_total, Lost(near), 0.1f);
    }

    [Fact]
    public void The_fuse_of_ship_8_goes_off_with_its_shield()
    {
        using var game = new ShipGame(ship: Ship8, before: static () => ItemManager.SetSpaceshipSkinIndex(Ship8, 4));
        game.Run(0.5);
        var fed = Stand(0, game.Ship.Transform.Position.Y + 5);
        // Stands off to the side of the ship's line of fire but close to the ship, where the blast
        // reaches it.
        var near = Stand(1.4f, game.Ship.Transform.Position.Y + 0.6f);
        game.Run(2);
        Assert.True(Lost(fed) > 0);
        var before = Lost(near);
        game.Battle.totalEnemiesKilled += 10; // a full charge sweeps shots away, too
        var shot = PoolUtils.Spawn<EBull>("BullEnemy", game.Ship.Transform.Position + new Vector2(-1.8f, 1.4f));
        // A shot that stands still cannot leave the field by itself, so its absence later means
        // that it was swept away.
        shot.speed = 0;
        game.Run(4);
        Assert.False(shot.Host.Active);
        // The more was fed, the more; a full one has a core besides, which is twice as strong.
        Assert.Equal(3 * (float)game.Ship.ship8skin4_chargedDamage * game.Ship.ship8skin4_expDmgMult, Lost(near) - before, 0.1f);
        Assert.False(game.Ship.ship8skin4_shieldAnim.Host.Active);
    }

    [Fact]
    public void Shots_break_on_the_comet_of_ship_9()
    {
        using var game = new ShipGame(ship: Ship9);
        var shot = PoolUtils.Spawn<EBull>("BullEnemy", game.Ship.Transform.Position + new Vector2(0, 3));
        shot.speed = 0;
        // The shot has to outlast the first second, or the later check would not show that the
        // comet broke it.
        game.Run(1);
        Assert.True(shot.Host.Active);
        game.Run(7);
        Assert.False(shot.Host.Active);
    }

    /// <summary>Death, a change of ships and a new form come at the worst moment: while the ability protects the ship.</summary>
    [Theory]
    [InlineData(Ship5), InlineData(Ship6), InlineData(Ship8), InlineData(Ship9), InlineData(10), InlineData(11), InlineData(12), InlineData(13), InlineData(14), InlineData(15)]
    public void No_ability_lasts_for_ever(int ship)
    {
        // Evolution is kept out of the first half, so only the ability itself is tested; level 2
        // comes after the revive.
        ItemManager.evolveLevel[ship - 1] = 0;
        using var game = new ShipGame(ship: ship);
        game.Run(0.5); // shields are up, frost is drawn in
        // Index 0 is ship 1, which is not among the tested ones, so the ability is left behind
        // while it runs.
        game.Ship.ChangePlayer(0);
        game.Run(0.1);
        Assert.False(game.Ship.safeLifeShieldBomb);
        game.Ship.ChangePlayer(ship - 1);
        game.Run(0.5);
        (game.Gun.countShipRevive11, game.Gun.countShipRevive12, game.Gun.countShipRevive13, game.Gun.countShipRevive14, game.Gun.countShipRevive15) = (2, 2, 2, 2, 2); // they fall apart no more
        // Protection or a second life may swallow the first death, so a second one follows unless
        // the ship is already dead.
        for (var death = 0; death < 2 && !game.Ship.IsDeath; death++)
            game.Ship.Die(true, "a test");
        game.Run(1);
        Assert.False(game.Ship.safeLifeShieldBomb);
        game.Battle.Relife(1);
        ItemManager.evolveLevel[ship - 1] = 2;
        game.Run(1);
        game.Ship.ActivateEvolve(true);
        game.Run(30);
        Assert.True(game.Gun.Host.Active);
        Assert.True(game.Game.RunUntil(() => !game.Gun.CheckShootBanned(), 1)); // the next form may just begin
        // No further form may begin, or its own protection would be mistaken for an ability that
        // does not end.
        ItemManager.evolveLevel[ship - 1] = 0;
        game.Run(16); // the longest charge has its end
        Assert.False(game.Ship.safeLifeShieldBomb || game.Ship.isInvul);
        // Being mortal again is not enough: the ship must also hit what stands straight ahead of
        // it.
        var target = Stand(game.Ship.Transform.Position.X, 2);
        game.Run(1);
        Assert.True(Lost(target) > 0);
    }

    /// <summary>Who pays more must not get less, whatever he has upgraded. The second of the free ships is for those who like it.</summary>
    [Fact, Trait("Category", "Long")]
    public void No_dearer_ship_is_weaker()
    {
        using var game = new ShipGame();
        var range = new DamageRange();
        foreach (var (power, level) in DamageRange.Stages)
        {
            // The bar starts anew at each stage, since power and level change the numbers for the
            // whole fleet.
            var strongest = 0.0;
            // The order of ShipModel.All counts here, as each ship is held against the strongest
            // before it.
            foreach (var model in ShipModel.All.Where(static model => model.Number > 2))
            {
                var (one, crowd) = range.Measure(model.Number, power, level);
                // The mean of one target and a crowd may fall 2 percent behind: against 1000, 985
                // passes and 970 fails.
                Assert.True((one + crowd) / 2 > strongest * 0.98,
                    $"Ship {model.Number} with power {power} does {(one + crowd) / 2:0}, a cheaper one {strongest:0}.");
                // The larger value is kept, so a ship that passed with 985 against 1000 does not
                // lower the bar for the next; otherwise the small allowances would add up.
                strongest = Math.Max(strongest, (one + crowd) / 2);
            }
        }
    }

    /// <summary>With a certain wing it stays for a last long spin.</summary>
    [Theory, InlineData(0), InlineData(30)]
    public void One_costume_of_ship_3_brings_a_top_that_burns_what_its_beams_sweep_over(int wing)
    {
        using var game = new ShipGame(ship: 3, before: () => (ItemManager.costumeTryNow, ItemManager.wingTryNow) = ((3, (int)ShipCostume.ZEL25), wing));
        game.Gun.shootBanned = true;
        game.Ship.ActivateEvolve(true);
        var enemy = Stand(0, -1);
        game.Run(5);
        var top = game.Ship.evolve3DroneExt;
        Assert.True(top.Host.Active && Lost(enemy) > 0);
        // With wing 30 the spin must begin within 6. With wing 0 the wait has to run out and
        // return false.
        Assert.Equal(wing == 30, game.Game.RunUntil(() => top.isExtAnimPlaying, 6));
        Assert.True(game.Game.RunUntil(() => !top.Host.Active, 7));
    }

    [Fact]
    public void Lightning_bursts_on_what_is_wet()
    {
        using var game = new ShipGame();
        game.Gun.shootBanned = true;
        Enemy wet = Stand(0, 1), beside = Stand(1.2f, 1.4f);
        wet.AddElementalStatus(ElementalStatus.Wet, 5);
        game.Gun.FireChainLightning(game.Ship.Transform, 10, 1, false);
        game.Run(1);
        // The losses are added up, so the two together must have taken at least two bursts,
        // however the lightning itself was shared.
        Assert.True(Lost(wet) + Lost(beside) >= 2 * ShipConfig.instance.chLiExDm);
    }

    [Fact]
    public void The_blades_of_a_golden_ship_are_golden()
    {
        using var game = new ShipGame(ship: 13, before: static () => ItemManager.evolveLevel[12] = 3);
        game.Run(1);
        // The power display is made by hand and put in place first, because golden mode is later
        // ended through it.
        UIGameplay.instance.uiZarozedPower = new SceneObject("Power") { new UIHexPower() }.Place().Get<UIHexPower>();
        UIGameplay.instance.ForceGoldenShip();
        game.Run(0.5);
        Assert.Equal("golden", game.Gun.blade13Left.sprBlade.Picture.Palette);
        UIGameplay.instance.uiZarozedPower.RemoveGolden();
        game.Run(0.5);
        Assert.NotEqual("golden", game.Gun.blade13Left.sprBlade.Picture.Palette);
    }
}
