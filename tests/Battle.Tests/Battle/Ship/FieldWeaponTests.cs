/*
 * Tests weapons and hazards that work by area or by time instead of by plain shots: super powers
 * that end, zones, traps, ice and barrages. Targets come from Stand with a known amount of health,
 * so damage is read as Full minus what is left. Where the ship's own gun could blur the result it
 * is banned first, and effects are either given time with Run or called directly for a single
 * tick.
 */
namespace Torvane;

public class FieldWeaponTests
{
    /// <summary>
    /// Far more than the hits here take, so a target outlives the test and its loss can be read
    /// off.
    /// </summary>
    const float Full = 100_000;

    static Enemy Stand(float x, float y)
    {
        var enemy = PoolUtils.Spawn<Enemy>("EnemyNew", new(x, y));
        enemy.hp = enemy.maxHp = Full;
        // The target must not shoot back, or it could kill the ship while the effect is being
        // measured.
        enemy.Get<EnemyFly>().isHaveFire = false;
        return enemy;
    }

    /// <summary>What a wing does when its super power ends, and what the booster does all the time.</summary>
    public static TheoryData<string, Action<ShipGame>> Weapons => new()
    {
        { "wing 9", game => EndSuper(game, 9) },
        { "wing 13", game => EndSuper(game, 13) },
        { "electro bomb", game => (game.Gun.bombType, ItemManager.activeBoom) = (BombType.Electro, true) },
        { "death ray", _ => WKExpertItemManager.FirePiercingLaser(0.2f, 3) },
        { "flame column", game => game.Ship.InitFlameColumn(50) },
    };

    static void EndSuper(ShipGame game, int wing)
    {
        // The wing has to be chosen before the super power starts; RemoveSuper then ends it at
        // once, and that end is what sets off the effect under test.
        ItemManager.wingTryNow = wing;
        game.Ship.SuperPower(false, 0, 0);
        game.Gun.RemoveSuper();
    }

    [Theory, MemberData(nameof(Weapons))]
    public void It_hurts_an_enemy_that_no_shot_meets(string weapon, Action<ShipGame> use)
    {
        using var game = new ShipGame();
        game.Ship.Transform.Position = new(0, -4);
        var enemy = Stand(0.4f, 3);
        // With the gun silent, any loss comes from the weapon under test. The electro bomb is the
        // exception and needs the gun, so there the enemy is moved aside to x = 3, out of the line
        // of fire.
        game.Gun.shootBanned = weapon != "electro bomb";
        use(game);
        if (weapon == "electro bomb")
            enemy.Transform.Position = new(3, 3);
        game.Run(2.5);
        Assert.True(enemy.hp < Full, weapon);
    }

    [Fact]
    public void An_ice_column_holds_what_flies_into_it()
    {
        using var game = new ShipGame();
        game.Ship.Transform.Position = new(0, -4);
        // Both stand at the same height, so only the 2.5 to the side decides who freezes.
        var (inside, outside) = (Stand(0, 3), Stand(2.5f, 3));
        game.Ship.ActivateIceColumn();
        game.Run(0.5);
        Assert.True(inside.checkFrozen);
        Assert.False(outside.checkFrozen);
    }

    [Fact]
    public void A_trap_silences_the_weapon_near_it()
    {
        using var game = new ShipGame();
        game.Ship.Transform.Position = new(0, -3);
        // The trap starts 2.5 above the ship, too far to reach it, and is then moved to 1.5, which
        // is near enough.
        var trap = new SceneObject("Trap", at: new(0, -0.5f)) { new WKEMPTrap { duration = 0.5f } };
        trap.Place();
        game.Run(0.2);
        Assert.False(game.Gun.isFrozen);
        trap.Transform.Position = new(0, -1.5f);
        game.Run(0.2);
        Assert.True(game.Gun.isFrozen);
        trap.SetActive(false);
        // Longer than the trap's duration of 0.5, so the freeze must have run out by itself once
        // the trap is gone.
        game.Run(0.7);
        Assert.False(game.Gun.isFrozen);
    }

    /// <summary>Tick damage 10 at weapon level 4: a zone that grows with it deals five times as much.</summary>
    [Theory]
    [InlineData(0, 10)]
    [InlineData(1, 50)]
    public void A_zone_grows_with_the_weapon(float growth, float expected)
    {
        using var game = new ShipGame();
        var enemy = Stand(0, 3);
        game.Gun.shootBanned = true;
        game.Gun.levelBull = 4;
        var zone = new PveDotZoneLite { lvlBullIncrMult = growth };
        new SceneObject("Zone", at: new(0, 3)) { zone }.Place();
        // Called by hand with no Run around it, so exactly one tick is compared.
        zone.DamageEnemiesInRange();
        Assert.Equal(expected, Full - enemy.hp, 0.5f);
    }

    /// <summary>The boss feels 20 whatever stands in the zone, as long as some of it can be hurt.</summary>
    [Theory]
    [InlineData(true, 10)]
    [InlineData(false, 20)]
    public void A_zone_shares_its_damage_among_the_open_parts_of_a_boss(bool isOtherOpen, float expected)
    {
        using var game = new ShipGame();
        var boss = SmallBoss.Make(new(0, 3), 1000, null, ["A", "B"]);
        // With both parts open the 20 is split into 10 and 10; with B shut, A takes the whole 20.
        boss.Part("B").enableDamage = isOtherOpen;
        var (part, before) = (boss.Part("A"), boss.Part("A").hp);
        var zone = new PveDotZoneLite { lvlBullIncrMult = 0 };
        new SceneObject("Zone", at: new(0, 3)) { zone }.Place();
        zone.DamageEnemiesInRange();
        Assert.Equal(expected, before - part.hp, 0.5f);
    }

    /// <summary>
    /// Without a count there is one shot for each of the three points. A count of 5 goes round the
    /// points again, and a count of 2 stops before the third.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 3)]    // once from each point
    [InlineData(5, 0.1f, 5)] // on and on until all are out
    [InlineData(2, 0.1f, 2)]
    public void A_barrage_fires_so_many_shots(int count, float gap, int expected)
    {
        using var game = new ShipGame();
        var shots = 0;
        var gun = new QorLinearShot
        {
            _BulletPrefab = Content.Load("Pools/BullPlayer"), _BulletNum = 1, _BulletSpeed = 1, _SetTargetFromTag = false, onPreShot = _ => shots++,
        };
        var points = Enumerable.Range(0, 3).Select(i => new SceneObject("Point", at: new(i, 0))).ToList();
        var isOver = false;
        var barrage = new WKShuffleShot
        {
            shot = gun, shotPoints = [.. points.Select(point => point.Transform)], shotCount = count,
            fixedGap = gap, totalShotDur = 0.3f, onFinishBarrage = () => isOver = true,
        };
        new SceneObject("Barrage") { new SceneObject("Gun") { gun }, points, barrage }.Place();
        barrage.StartShooting();
        // The longest barrage takes about 5 * 0.1 = 0.5, so the finish callback has to have come
        // by now.
        game.Run(1.5);
        Assert.Equal(expected, shots);
        Assert.True(isOver);
    }
}
