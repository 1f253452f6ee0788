/*
 * Puts single enemies under stun, slow, damage over time, wetness, interference, area effects and
 * shrinking, and checks how these start, combine and wear off. Each test opens a game of its own,
 * which `using` ends again, and most take their enemy from `Spawn`. Effects are applied by direct
 * calls, and then the game is stepped or run for just so long that the state before or after a
 * deadline can be read. Times are therefore chosen a little off the durations, and changing a
 * duration means changing the run after it.
 */
namespace Torvane;

public class EnemyStatusTests
{
    static Enemy Spawn(bool isShield = false)
    {
        var enemy = PoolUtils.Spawn<Enemy>("EnemyNew", default);
        // The 1000 is the health from which the damage test counts down. The shield is the one
        // thing that callers choose.
        enemy.SetInfo(1000, 0, 0, 0, 0, 4, false, false, false, 0, isShield, 1, false, 0, 0, DropBonusEnemy.normal, false, 100, 0, false, 0, 0);
        enemy.StartNew(0, 0);
        Frame.Step();
        Frame.Step();
        return enemy;
    }

    [Fact]
    public void The_longer_stun_and_the_stronger_slow_win()
    {
        using var game = new TestGame();
        var enemy = Spawn();
        // No frame passes between these calls, so nothing has counted down: 1 after 2 leaves 2,
        // and 3 after that gives 3.
        enemy.ApplyStun(2);
        enemy.ApplyStun(1);
        Assert.Equal(2, enemy.stunDuration);
        enemy.ApplyStun(3);
        Assert.Equal(3, enemy.stunDuration);

        enemy.ApplySlowed(1, 0.5f);
        // The weaker slow is refused whole: its 9 seconds do not lengthen the stronger one, which
        // still ends after 1.
        enemy.ApplySlowed(9, 0.8f);
        Assert.Equal((1, 0.5f), (enemy.slowedDuration, enemy.currentSpeedMult));
        Assert.Equal(1 / 0.375f, enemy.timeLoopMult);
        game.Run(1.1);
        // At rest the duration is -1, not 0, and both multipliers are back at 1.
        Assert.Equal((-1, 1, 1), (enemy.slowedDuration, enemy.currentSpeedMult, enemy.timeLoopMult));
    }

    [Fact]
    public void Damage_over_time_adds_up_and_a_second_dose_goes_on_from_the_first()
    {
        using var game = new TestGame();
        var enemy = Spawn();
        enemy.ApplyDoT(100, 2, DamageType.Pure);
        game.Run(1.02);
        // 100 over 2 seconds is 50 a second. The 55 that are gone after 1.02 seconds fit eleven
        // bites of 5, the first of them at once.
        Assert.Equal(945, enemy.hp, 0.1f);
        enemy.ApplyDoT(50, 1, DamageType.Pure);
        game.Run(2);
        // The second dose takes the place of what was left of the first: 945 - 50 = 895, where
        // paying both in full would end at 850. The tolerance lets one bite of 5 fall on either
        // side.
        Assert.Equal(895, enemy.hp, 5.1f);
        Assert.DoesNotContain("EnemyDoTEffect", enemy.attachedEffects.Keys);
    }

    /// <summary>Also the first one, which has to be made.</summary>
    [Fact]
    public void An_icicle_that_breaks_wets_only_who_is_near_it()
    {
        using var game = TestBattle.Load();
        var enemy = Spawn();
        // About 4.2 away from where the enemy was spawned. The far one has to come first, since
        // wetness from the near one could still be there and spoil this check.
        PoolUtils.Spawn("IcicleBurst", new(3, 3));
        game.Step(2);
        Assert.False(enemy.HasElementalStatus(ElementalStatus.Wet));
        PoolUtils.Spawn("IcicleBurst", default);
        game.Step(2);
        Assert.True(enemy.HasElementalStatus(ElementalStatus.Wet));
    }

    [Fact]
    public void Interference_takes_the_shield_down_until_a_later_turn_of_its_cycle()
    {
        using var game = new TestGame();
        var enemy = Spawn(isShield: true);
        Assert.False(enemy.protectByShield);
        game.Run(1.2);
        Assert.True(enemy.protectByShield && enemy.objShield.Active);
        // It works at once, without a frame in between, and holds for 2.5 seconds: 2.2 seconds
        // later the shield must still be down, 4.2 seconds later it must be up.
        enemy.GotHitByEMP(2.5f);
        Assert.False(enemy.protectByShield || enemy.objShield.Active);
        game.Run(2.2); // a turn goes by in which it would have come up
        Assert.False(enemy.protectByShield);
        game.Run(2);
        Assert.True(enemy.protectByShield);
    }

    [Theory]
    [InlineData(AOEDamage.EFFECT.FREEZE), InlineData(AOEDamage.EFFECT.BURN), InlineData(AOEDamage.EFFECT.FIRE_RATE_BUFF), InlineData(AOEDamage.EFFECT.IMMEDIATELY_ATTACK)]
    public void What_an_area_does_to_it_passes_and_comes_again(AOEDamage.EFFECT effect)
    {
        using var game = TestBattle.Load();
        Player.Instance.canDie = false;
        var enemy = Spawn();
        (enemy.isLoop, enemy.timeLoop) = (true, 3);
        var before = Look();
        // The second round shows that an effect which has worn off can take hold again and leaves
        // nothing that adds up.
        for (var time = 0; time < 2; time++)
        {
            enemy.raduvizoZImpact.StartEffect(effect, 1, 0.5f);
            game.Step(2);
            Assert.NotEqual(before, Look());
            game.Run(2.5);
            // Bullets are counted in `Look`, so those still flying from a forced attack would make
            // the enemy seem changed after the effect has passed.
            EBull.DestroyAll();
            Assert.Equal(before, Look());
        }

        (bool, bool, float, int) Look() => (enemy.checkFrozen, enemy.burnedDuration > 0, enemy.timeLoop, Scenes.FindAll<EBull>().Count + enemy.attachedEffects.Count);
    }

    /// <summary>Neither the plain shot that each has nor a pattern of his own.</summary>
    [Fact]
    public void Who_is_held_by_ice_or_interference_fires_nothing_until_it_lets_go()
    {
        using var game = TestBattle.Load();
        Player.Instance.canDie = false;
        var enemy = Spawn();
        var (shot, fired) = Gun.Place(new QorNwayShot { _BulletNum = 1, _WayNum = 1, FireEnemy = enemy });
        foreach (var hold in new Action[] { () => enemy.raduvizoZImpact.StartEffect(AOEDamage.EFFECT.FREEZE, 1, 0), () => enemy.GotHitByEMP(1) })
        {
            // Without this the shot that was let through after the first hold would make the
            // second round's check for emptiness fail.
            fired.Clear();
            hold();
            game.Step(2);
            // The pattern is fired by hand during the hold and again after it, so an empty list
            // means that it was refused, not that its turn had not come.
            shot.Shot();
            Assert.Empty(fired);
            Assert.False(enemy.shootingAllowed);
            game.Run(2.5);
            shot.Shot();
            Assert.Single(fired);
        }
    }

    [Fact]
    public void A_ticking_bomb_quickens()
    {
        using var game = new TestGame();
        var enemy = Spawn();
        enemy.ShowTickingTimeBomb(2);
        // Read before any time passes, as the measure for the rate at 1.9 of the 2 seconds.
        var slow = enemy.fxTickingTimeBomb.Rate;
        game.Run(1.9);
        Assert.InRange(enemy.fxTickingTimeBomb.Rate, 8 * slow, 10 * slow);
    }

    [Fact]
    public void A_boss_shrinks_softens_and_grows_back()
    {
        using var game = new TestGame();
        var boss = new Enemy { boss = true };
        new SceneObject("Boss", Layers.Enemy, scale: 2) { boss }.Place();
        boss.SetHp(1000);
        game.Step();
        // Taking away a shrink that was never applied must change nothing, neither now nor for the
        // one that follows.
        boss.RemoveShrink(3);
        game.Run(0.5);
        Assert.Equal(2, boss.Transform.LocalScale.X);
        boss.ApplyShrink(3, 0);
        // Twice counts once: 2 * 0.7 = 1.4, where adding up would give 0.98. One removal then
        // undoes both.
        boss.ApplyShrink(3, 0);
        game.Run(0.5);
        Assert.Equal(1.4f, boss.Transform.LocalScale.X, 0.001f);
        Assert.Equal(1.3f, boss.dmgRecvMult, 0.001f);
        boss.RemoveShrink(3);
        game.Run(0.5);
        // Tuples are compared exactly, so the multiplier is rounded first to drop what float
        // arithmetic leaves over.
        Assert.Equal((2, 1), (boss.Transform.LocalScale.X, MathF.Round(boss.dmgRecvMult, 3)));
    }
}
