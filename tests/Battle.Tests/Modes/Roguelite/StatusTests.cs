/*
 * Checks the statuses that weapons put on enemies: their damage, how pairs react, how long they
 * hold, and that nothing of them outlives the enemy. Place sets up the field and the first enemy,
 * and Spawn adds more to it, so Place has to come first. Enemies come from a pool, and an object
 * that was sent away may return as the next one. Several tests rely on this to find leftovers.
 */
using Torvane.Torm.Utilitys.Timer;
using static Torvane.AOEDamage;

namespace Torvane;

public class StatusTests
{
    /// <summary>
    /// Far above the highest total in the table below, 803, so that no enemy dies there and its
    /// loss can be read exactly.
    /// </summary>
    const float Health = 10_000;

    static Enemy Place(bool isBoss = false)
    {
        new SceneObject("Battle") { new Field { Mode = BattleMode.Of(GamePlayMode.RaduvizoZ) } }.Place();
        return Spawn(default, isBoss);
    }

    static Enemy Spawn(Vector2 at, bool isBoss = false)
    {
        // The enemy may have been used before, so its life and its boss flag are set anew before
        // StartNew.
        var enemy = PoolUtils.Spawn<Enemy>("EnemyNew", at);
        enemy.SetInfo((int)Health, 0, 0, 0, 0, 4, false, false, false, 0, false, 1, false, 0, 0, DropBonusEnemy.normal, false, 100, 0, false, 0, 0);
        enemy.boss = isBoss;
        enemy.StartNew(0, 0);
        Frame.Step();
        Frame.Step();
        return enemy;
    }

    static float Lost(Enemy enemy) => Health - enemy.hp;

    /// <summary>
    /// Each of 100 damage and 2 seconds, one right after the other: what they do at
    /// once, what they have done in the end, and what is left on the enemy meanwhile.
    /// </summary>
    [Theory]
    [InlineData("BURN", 0, 350, "BURN")]
    [InlineData("POISON", 0, 180, "POISON")]
    [InlineData("WOUND", 0, 500, "WOUND")]
    [InlineData("ZAP", 150, 150, "")]
    [InlineData("BURN BURN", 0, 350, "BURN")]
    [InlineData("BURN ZAP", 450, 450, "")]
    [InlineData("BURN FREEZE", 800, 800, "")]
    [InlineData("FREEZE BURN", 800, 800, "")]
    [InlineData("BURN WOUND", 700, 700, "")]
    [InlineData("WOUND BURN", 700, 700, "")]
    [InlineData("FREEZE ZAP", 375, 375, "")]
    [InlineData("WOUND ZAP", 150, 650, "WOUND")]
    [InlineData("WOUND FREEZE", 0, 0, "FREEZE")]
    [InlineData("FREEZE WOUND", 0, 0, "FREEZE")]
    [InlineData("WIND ZAP", 168, 168, "WIND")]
    [InlineData("WIND BURN", 0, 448, "BURN")]
    [InlineData("BURN WIND", 0, 448, "BURN")]
    [InlineData("WIND BURN BURN", 0, 448, "BURN")]
    [InlineData("WIND BURN FREEZE", 800, 800, "")]
    [InlineData("FREEZE WIND BURN", 800, 800, "")]
    [InlineData("WIND BURN POISON", 100, 352, "POISON")]
    [InlineData("WIND WOUND BURN", 803, 803, "")]
    [InlineData("WEAKEN", 0, 0, "")]
    public void Statuses_hurt_alone_and_more_in_pairs(string sequence, float atOnce, float inAll, string left)
    {
        using var game = new TestGame();
        var enemy = Place();
        // The statuses follow one another without a step between them. A second BURN adds nothing
        // to the 350 of the first. WOUND and ZAP do not react, so their 500 and 150 simply add up
        // to 650, while BURN and ZAP use each other up for 450 at once.
        foreach (var name in sequence.Split(' '))
            enemy.raduvizoZImpact.StartEffect(Enum.Parse<EFFECT>(name), 2, 100);
        Assert.Equal(atOnce, Lost(enemy));
        Assert.Equal(left, string.Join(' ', enemy.raduvizoZImpact.effects.Select(static effect => effect.Kind)));
        // Well past the 2 seconds of a status, so that damage over time is complete and a raised
        // damage factor must be back at 1.
        game.Run(6);
        Assert.Equal(inAll, Lost(enemy));
        Assert.Empty(enemy.raduvizoZImpact.effects);
        Assert.Equal(1, enemy.raduvizoZImpact.MulDamage, 0.001f);
    }

    [Fact]
    public void Fire_and_poison_leave_a_cloud_that_poisons_all_around()
    {
        using var game = new TestGame();
        var (enemy, neighbour, far) = (Place(), Spawn(new(1, 0)), Spawn(new(0, 4)));
        enemy.raduvizoZImpact.StartEffect(EFFECT.BURN, 2, 100);
        enemy.raduvizoZImpact.StartEffect(EFFECT.POISON, 2, 100);
        // The cloud reaches the neighbour one unit away, but not the enemy at four. Nothing is
        // stepped first, so this is the blast alone, before the poison has worked.
        Assert.Equal((100, 100, 0), (Lost(enemy), Lost(neighbour), Lost(far)));
        Assert.Equal(EFFECT.POISON, Assert.Single(neighbour.raduvizoZImpact.effects).Kind);
    }

    [Fact]
    public void Ice_holds_an_enemy_but_only_slows_what_a_boss_shoots()
    {
        using var game = new TestGame();
        var (enemy, boss) = (Place(), Spawn(new(0, 3), isBoss: true));
        (enemy.isFire, boss.isFire) = (false, true);
        boss.allShots.Add(new QorLinearShot());
        // A factor other than 1 shows that the frost halves what was there, 1.4 to 0.7, and gives
        // exactly that back.
        boss.SetBulletSpeedMult(1.4f);
        enemy.Transform.MoveTo(new(3, 0), 3).With(Ease.Linear);
        foreach (var one in new[] { enemy, boss })
            one.raduvizoZImpact.StartEffect(EFFECT.FREEZE, 1, 100);
        Assert.True(enemy.checkFrozen && boss.checkFrozen && enemy.frozenObj.ActiveSelf);
        Assert.Equal(0.7f, boss.SpeedBulletMult, 0.001f);
        var place = enemy.Transform.Position;
        // Still inside the one second of frost. Half a second later the enemy has been free for
        // about 0.4 seconds and must have moved on.
        game.Run(0.9);
        Assert.Equal(place, enemy.Transform.Position);
        game.Run(0.5);
        Assert.True(enemy.Transform.Position.X > place.X + 0.1f);
        Assert.False(enemy.checkFrozen || boss.checkFrozen || enemy.frozenObj.ActiveSelf);
        Assert.Equal((false, true), (enemy.isFire, boss.isFire)); // as before
        Assert.Equal(1.4f, boss.SpeedBulletMult, 0.001f);
    }

    /// <summary>The wind on a frozen one keeps it in the ice for longer. What cannot be frozen does not change.</summary>
    [Fact]
    public void Wind_prolongs_the_ice_and_a_failed_frost_does_nothing()
    {
        using var game = new TestGame();
        var enemy = Place();
        enemy.raduvizoZImpact.StartEffect(EFFECT.FREEZE, 1, 100);
        game.Run(0.5);
        enemy.raduvizoZImpact.StartEffect(EFFECT.WIND, 1, 0);
        // 1.6 seconds after a frost of one second: only the wind can have kept the ice. By 1.8
        // seconds it must be gone.
        game.Run(1.1);
        Assert.True(enemy.checkFrozen && !enemy.isStopFire);
        game.Run(0.2);
        Assert.False(enemy.checkFrozen);

        enemy.isFire = false;
        // A lucky enemy cannot be frozen. The failed attempt must not switch its fire on, as the
        // end of a real frost might.
        enemy.isLucky = true;
        enemy.raduvizoZImpact.StartEffect(EFFECT.FREEZE, 1, 100);
        Assert.False(enemy.isFire || enemy.checkFrozen);
        Assert.Empty(enemy.raduvizoZImpact.effects);
    }

    [Fact]
    public void An_enemy_leaves_its_statuses_behind_when_it_goes()
    {
        using var game = new TestGame();
        var enemy = Place();
        foreach (var kind in new[] { EFFECT.WIND, EFFECT.WOUND, EFFECT.POISON })
            enemy.raduvizoZImpact.StartEffect(kind, 2, 100);
        PoolUtils.Despawn(enemy.Transform, true);
        // Checked right after the despawn, without a step, so the enemy must be clean when it
        // enters the pool and not only when it leaves.
        Assert.Equal((false, 1), (enemy.isStopFire, enemy.raduvizoZImpact.MulDamage));
        var again = Spawn(new(1, 1));
        // Poison or a wound left from the former life would cost the returned enemy some health in
        // this second.
        game.Run(1);
        Assert.Same(enemy, again);
        Assert.Equal(0, Lost(again));
        Assert.Equal(0, Scenes.FindAll<WKEffectAttacher>().Count);
    }

    /// <summary>Statuses are kept from battle to battle, but all timers go to others then.</summary>
    [Fact]
    public void A_status_ends_no_wait_of_the_next_battle()
    {
        const int Waits = 1000;
        using var game = new TestGame();
        var enemy = Place();
        enemy.raduvizoZImpact.StartEffect(EFFECT.BURN, 1, 1);
        PoolUtils.Despawn(enemy.Transform, true);
        // Gives the timers back while the pooled enemy may still refer to the one of its burn. The
        // waits below then take them over.
        TimerManager.inst.RecallAllSData();
        var ended = 0;
        for (var i = 0; i < Waits; i++)
            TimerManager.inst.WaitForFrame(60, () => ended++);
        // Starting and ending new statuses must not stop a timer that now belongs to a wait. One
        // wrongly stopped would leave the count below 1000.
        foreach (var kind in new[] { EFFECT.BURN, EFFECT.FREEZE, EFFECT.WIND })
            Spawn(new(1, 1)).raduvizoZImpact.StartEffect(kind, 0.2f, 1);
        game.Run(2);
        Assert.Equal(Waits, ended);
    }

    [Fact]
    public void A_kill_may_set_off_the_same_blast_again()
    {
        using var game = new TestGame();
        var (enemy, neighbour, far) = (Place(), Spawn(new(0.5f, 0)), Spawn(new(3, 0)));
        var blast = PoolUtils.Spawn<AOEDamage>("PoisonExplosion", default);
        blast.Damage = Health;
        // The kill moves the same blast and triggers it again while its first Trigger is still
        // running. The outer pass must still reach the neighbour, although the position and the
        // hits of the blast have changed meanwhile. No step follows, so all three have to be dead
        // when the outer call returns.
        enemy.onKilled += () =>
        {
            blast.Transform.Position = far.Transform.Position;
            blast.Trigger();
        };
        blast.Trigger();
        Assert.All([enemy, neighbour, far], static hit => Assert.True(hit.hp <= 0));
    }
}
