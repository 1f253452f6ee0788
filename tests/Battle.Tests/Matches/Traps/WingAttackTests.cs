/*
 * Sends the wings of other players through TryWing and checks when their beams, eggs, bombs,
 * clovers and whirlpool act and when they end. Until runs the game to a condition and returns the
 * time that took, so delays can be held to a range. The ship can't be hurt but still gets debuffs,
 * which is how many of the effects are seen. It is put at (0, 9) where it should be out of reach.
 */
namespace Torvane.Tests;

/// <summary>What the wings of other players do on this field.</summary>
public sealed class WingAttackTests : IDisposable
{
    readonly TestGame game = TestBattle.Load();

    public WingAttackTests()
    {
        TrapManager.InitInstance();
        GameManager.state = GameManager.State.Playing;
        Player.Instance.SetInvul(1000);
    }

    static PlayerController Ship => PlayerController.Instance;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Fails if the condition doesn't come within atMost seconds. The time counts from this call,
    /// not from the start of the attack.
    /// </summary>
    double Until(Func<bool> condition, double atMost)
    {
        var start = Time.Now;
        Assert.True(game.RunUntil(condition, atMost));
        return Time.Now - start;
    }

    [Fact]
    public void Slowing_beams_hold_a_ship_that_stays_a_second_after_they_are_seen()
    {
        TrapManager.instance.TryWing(SuperWings.Summer);
        // Beams without damage are the sign to wait for. The slowing is timed from here, so the
        // second's delay doesn't depend on when the wing shows them.
        Until(static () => Scenes.FindAll<LineLaser>().Any(static beam => beam.damagePerSecond == 0 && beam.Host.Active), 3);
        Assert.InRange(Until(static () => Ship.HasDebuff(PlayerDebuff.Slow), 3), 0.95, 1.2);
    }

    [Fact]
    public void Dragon_eggs_burst_when_the_ship_comes_near_or_after_a_while()
    {
        TrapManager.instance.TryWing(SuperWings.Dragon);
        var eggs = TrapManager.instance.Trap<TrapDragonBomb>().dragonBombs;
        game.Run(2.1);
        // Only the first egg is approached. It bursts within half a second, while the others burst
        // on their own within six more.
        Ship.Transform.Position = eggs[0].Transform.Position;
        game.Run(0.5);
        Assert.False(eggs[0].Host.Active);
        Assert.InRange(Until(() => !Array.Exists(eggs, static egg => egg.Host.Active), 8), 0, 6);
    }

    [Fact]
    public void Dragon_fire_makes_an_egg_burst_far_around()
    {
        TrapManager.instance.TryWing(SuperWings.Dragon);
        var eggs = TrapManager.instance.Trap<TrapDragonBomb>().dragonBombs;
        // Far from the eggs, so that none bursts because of the ship.
        Ship.Transform.Position = new(0, 9);
        game.Run(2.1);
        PoolUtils.Spawn(RivalBulls.Dragonfire, eggs[1].Transform.Position);
        game.Run(0.9);
        // The fire sets off the egg it was put on and leaves its neighbours whole.
        Assert.Equal([true, false, true], eggs.Select(static egg => egg.Host.Active));
        // The range of 3 tells this blast from those of other sizes.
        Assert.Contains(Scenes.FindAll<AreaBlast>(), static blast => blast.AOERange == 3);
    }

    [Fact]
    public void Whoever_stays_at_a_stun_bomb_is_disturbed_for_longer()
    {
        TrapManager.instance.TryWing(SuperWings.Liberty);
        var bomb = TrapManager.instance.Trap<TrapMiniStunBomb>().slowBombs[0];
        // The ship is put back on the bomb before each step, so that it stays there as long as the
        // bomb is active, and waits far off otherwise.
        for (var end = Time.Now + 7; Time.Now < end; game.Step())
            Ship.Transform.Position = bomb.Active ? bomb.Transform.Position : new(0, 9);
        Ship.Transform.Position = new(0, 9);
        Assert.InRange(Ship.GetDebuffDur(PlayerDebuff.Disrupted), 3, 4);
    }

    [Fact]
    public void Clovers_stun_unless_they_are_shot()
    {
        TrapManager.instance.TryWing(SuperWings.Fortune);
        game.Run(1.2);
        var clovers = Scenes.FindAll<CloverEnemy>().ToArray();
        Assert.Equal(3, clovers.Length);
        foreach (var clover in clovers)
            clover.enemy.TakeDamageByLazer(1e6f, 0, DamageType.Beam, 1);
        game.Run(1);
        Assert.Empty(Scenes.FindAll<CloverEnemy>());
        game.Run(15);
        Assert.False(Ship.HasDebuff(PlayerDebuff.Stun));
        TrapManager.instance.TryWing(SuperWings.Fortune);
        // The second time nothing may shoot the clovers: shots under way are removed, and the
        // weapon stays frozen for 20 seconds, longer than the wait of 16.
        foreach (var gun in Scenes.FindAll<BulletController>())
            gun.Destroy();
        Ship.FreezeWeapon(20);
        Assert.InRange(Until(static () => Ship.HasDebuff(PlayerDebuff.Stun), 16), 14.9, 15.2);
    }

    [Fact]
    public void A_whirlpool_takes_shots_in_and_gives_them_back()
    {
        TrapManager.instance.TryWing(SuperWings.Tidal);
        var pool = TrapManager.instance.Trap<TrapWhirpool>();
        game.Run(0.2);
        var shot = PoolUtils.Spawn<BulletController>("BullPlayer", pool.Transform.Position);
        shot.setBullet(900, 1);
        // The shot could hit three times, so if it is gone below, the pool has swallowed it and
        // not just been hit.
        shot.hitsBeforeDes = 3;
        game.Run(0.7);
        // At least 900, since the ship's own shots may fall into the pool too.
        Assert.True(pool.dmgTaken >= 900, $"{pool.dmgTaken}");
        Assert.False(shot.Host.Active);
        Until(static () => Scenes.FindAll<EBull>().Any(static bullet => bullet.Host.Active), 3);
        // Timed from the first bullet that comes out, not from the pool's appearance.
        Assert.InRange(Until(() => !pool.activating, 8), 2, 7);
    }

    [Fact]
    public void Each_change_takes_only_a_few_enemies()
    {
        Enemy[] enemies = [.. Enumerable.Range(0, 20).Select(static i => PoolUtils.Spawn<Enemy>("EnemyNew", new(i % 5 - 2, 2 + i / 5)))];
        // They can't be hurt, so the ship's shots don't thin them out before they are counted.
        foreach (var enemy in enemies)
            (enemy.enableDamage, enemy.isFire) = (false, true);
        TrapManager.instance.ActiveShield(5);
        TrapManager.instance.ActiveFrozen();
        TrapManager.instance.ActiveBombBullet();
        game.Run(2);
        // Of twenty enemies five get the shield, as asked for, three the frost and two the bombs.
        // Four seconds later the traps no longer mark any of these changes as running.
        Assert.Equal((5, 3, 2),
            (enemies.Count(static enemy => enemy.isShield), enemies.Count(static enemy => enemy.isFrozenAttack), enemies.Count(static enemy => enemy.isFireBomb)));
        game.Run(4);
        Assert.Equal((false, false, false), (TrapManager.instance.isShield, TrapManager.instance.isFrozen, TrapManager.instance.isBombBullet));
    }

    /// <summary>Nothing stays behind, and nothing goes wrong while several come at once.</summary>
    [Fact]
    public void All_of_them_end()
    {
        // The wings are all called in the same moment, so that they run over each other. After 22
        // seconds clovers, pool, stun bombs and beams have to be gone.
        for (var wing = 0; wing <= SuperWings.Tidal; wing++)
            TrapManager.instance.TryWing(wing);
        game.Run(22);
        Assert.Empty(Scenes.FindAll<CloverEnemy>());
        Assert.False(TrapManager.instance.Trap<TrapWhirpool>().activating);
        Assert.DoesNotContain(TrapManager.instance.Trap<TrapMiniStunBomb>().slowBombs, static bomb => bomb.Active);
        Assert.DoesNotContain(TrapManager.instance.Trap<TrapSlow>().Lasers, static laser => laser.Active);
    }
}
