/*
 * Tries the weapons one by one against enemies that stand still or against the ship itself. Stand
 * places the enemies with far more health than a test takes from them, so nobody dies and Lost can
 * read the damage from what is missing. Where timing matters, a test looks once before the effect
 * is due and once after it.
 */
using Torvane.Torm.Utilitys.Physics;

namespace Torvane;

/// <summary>The beam, the chain, the finder and the area that all sides fight with.</summary>
public class ArmsTests
{
    const float Full = 100_000;

    /// <summary>
    /// Health and its maximum are set together, so that Full is a true full health to subtract
    /// from.
    /// </summary>
    static List<Enemy> Stand(params (float X, float Y)[] places) => [.. places.Select(place =>
    {
        var enemy = PoolUtils.Spawn<Enemy>("EnemyNew", new(place.X, place.Y));
        enemy.hp = enemy.maxHp = Full;
        return enemy;
    })];

    static IEnumerable<float> Lost(IEnumerable<Enemy> enemies) => enemies.Select(enemy => Full - enemy.hp);

    [Fact]
    public void A_chain_hits_the_nearest_first_and_each_once()
    {
        using var game = new ShipGame();
        var enemies = Stand((0, 2), (2, 3), (-2, 3), (2.5f, 5), (-2.5f, 5));
        game.Ship.Transform.Position = new(-1, -3); // its own shots miss them all
        game.Gun.FireChainLightning(game.Ship.Transform, 10, 3, true);
        // This is long enough for the first strike and too short for the next jump.
        game.Run(0.04);
        Assert.True(enemies[0].hp < Full);
        Assert.Single(enemies, enemy => enemy.hp < Full);
        game.Run(0.5);
        Assert.Equal(3, enemies.Count(enemy => enemy.hp < Full));
        // The losses are rounded and reduced to the different ones. A single value is left if each
        // jump deals the same damage and nobody was hit twice.
        Assert.Single(Lost(enemies).Where(lost => lost > 0).Select(lost => MathF.Round(lost)).Distinct());
        Assert.Null(Scenes.Find<WKChainBullet>());
    }

    /// <summary>The middle of a boss has no body of its own, and wastes no jump.</summary>
    [Fact]
    public void A_chain_strikes_the_parts_of_a_boss()
    {
        using var game = new ShipGame();
        game.Gun.shootBanned = true;
        var boss = SmallBoss.Make(new Vector2(0, 3), 10_000, null, ["A"]);
        game.Run(0.1);
        boss.canTakeDamage = true;
        var before = boss.Part("A").hp;
        // There is one jump to spend, so if the middle of the boss took it, part A would lose
        // nothing.
        game.Gun.FireChainLightning(game.Ship.Transform, 10, 1, false);
        game.Run(0.3);
        Assert.True(boss.Part("A").hp < before);
    }

    [Theory]
    [InlineData(0, true, false)]
    [InlineData(1, true, true)]
    public void A_beam_ends_at_the_first_or_goes_on(float pierce, bool near, bool far)
    {
        using var game = new ShipGame();
        // The second stands behind the first on the line of the beam, the third beside it. Even a
        // piercing beam names the nearer one as its HitEnemy.
        var enemies = Stand((0, 1), (0, 4), (2, 1));
        var beam = new LineLaser { pierce = pierce, damagePerSecond = 100 };
        new SceneObject("Beam", at: new(0, -3)) { beam }.Place();
        game.Run(1);
        Assert.Equal([near, far, false], enemies.Select(enemy => enemy.hp < Full));
        Assert.Same(enemies[0], beam.HitEnemy);
        Assert.InRange(beam.HitPoint.Y, 0, 1);
    }

    [Fact]
    public void A_beam_for_the_ship_warns_it_first()
    {
        using var game = new ShipGame();
        game.Ship.Transform.Position = default;
        // The turn lets the beam run from the left towards the ship. Its warning takes 0.5
        // seconds: at 0.4 the ship must live, at 0.8 it must be dead.
        new SceneObject("Beam", at: new(-3, 0), turn: -90) { new LineLaser { mask = Layers.Mask(Layers.Player), warning = 0.5f } }.Place();
        game.Run(0.4);
        Assert.False(game.Ship.IsDeath);
        game.Run(0.4);
        Assert.True(game.Ship.IsDeath);
    }

    /// <summary>What an enemy in the middle loses, and one near the edge.</summary>
    [Theory]
    [InlineData(AOEDamage.TYPE.SINGLE_EXPLODE, 100, 100)]
    [InlineData(AOEDamage.TYPE.MULTIPLE_EXPLODE, 99, 99)]
    [InlineData(AOEDamage.TYPE.INCREASE_MULTIPLE_EXPLODE, 99, 33)]
    [InlineData(AOEDamage.TYPE.INCREASE_SINGLE_EXPLODE, 100, 100)]
    public void An_area_shares_out_its_damage(AOEDamage.TYPE type, float middle, float edge)
    {
        using var game = new ShipGame();
        // They stand 0, 2.2 and 4 from the centre of an area with range 2.
        var enemies = Stand((0, 1), (0, 3.2f), (0, 5));
        var area = PoolUtils.Spawn<AreaBlast>("AreaBlast", new(0, 1));
        (area.type, area.Damage, area.AOERange, area.numOfExplode, area.timeExplode) = (type, 100, 2, 3, 0.3f);
        area.Trigger();
        game.Run(0.5);
        // Three blows share 100 as whole numbers, 33 each, which makes 99. When the area grows,
        // the one at the edge is reached by a single blow and loses 33.
        Assert.Equal([middle, edge, 0], Lost(enemies));
        game.Run(1);
        Assert.False(area.Host.Active);
    }

    [Fact]
    public void A_ring_for_the_ship_kills_it_when_it_gets_there()
    {
        using var game = new ShipGame();
        game.Ship.Transform.Position = default;
        // The ship stands 2 away from the centre, so the growth of the ring decides when it dies,
        // not its start.
        AreaBlast.At(new(0, 2), 1, 3, growTime: 1, isEnemy: true);
        game.Run(0.4);
        Assert.False(game.Ship.IsDeath);
        game.Run(0.6);
        Assert.True(game.Ship.IsDeath);
    }

    [Fact]
    public void A_search_fills_the_list_anew_nearest_first()
    {
        using var game = new ShipGame();
        var enemies = Stand((0, 1), (1, 1), (2, 1));
        var finder = new TargetDetection<Enemy>(["Enemy"], enemies[1], 2);
        List<Enemy> found = [enemies[2]];
        // The list begins with an enemy who must not be in the result, which shows that a search
        // clears it first.
        finder.CheckTargets(new(0, 1), 5, found);
        Assert.Equal([enemies[0]], found); // the third was too many, the second is left out
        finder.Condition = 2;
        // This search finds nobody who meets the condition, and the list must then end up empty
        // instead of keeping the earlier result.
        finder.CheckTargets(new(0, 1), new Vector2(9, 1), 0, found);
        Assert.Empty(found);
    }
}
