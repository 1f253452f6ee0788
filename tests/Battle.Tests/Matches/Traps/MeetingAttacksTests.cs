/*
 * Checks attacks that act on each other or are sent back: boosts, thrown back attacks, bombers,
 * bomb chains, bubbles, clovers, smoke and a drone's shield. The tests put the pieces on the field
 * by hand or through TrapManager, let the game run for a set time and look at what is still
 * active. Where one thing should cause another, several first check that nothing happens without
 * it.
 */
namespace Torvane.Tests;

/// <summary>Attacks that set each other off, or help the ship.</summary>
public sealed class MeetingAttacksTests : IDisposable
{
    readonly TestGame game = TestBattle.Load();

    public MeetingAttacksTests()
    {
        TrapManager.InitInstance();
        GameManager.state = GameManager.State.Playing;
        Player.Instance.SetInvul(1000);
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("a")]
    [InlineData("b")]
    public void A_boost_takes_the_place_of_the_last_and_ends(string second)
    {
        // The second boost starts at 2 seconds and lasts until 7. At 6.5 the total is 0.5, not
        // 0.7, and the end of the first, due at 5, hasn't taken it away. At 7.5 nothing is left.
        // This holds whether the second has the first's name or another.
        var booster = TrapManager.instance.buffPvpDamageBooster;
        var damage = GameManager.Instance.mod_Damage;
        booster.Activate("a", 0.2f, 5);
        Assert.Equal(0.2f, damage.total, 0.001f);
        game.Run(2);
        booster.Activate(second, 0.5f, 5);
        game.Run(4.5);
        Assert.Equal(0.5f, damage.total, 0.001f);
        game.Run(1);
        Assert.Equal(0, damage.total);
    }

    /// <summary>As strong as it was sent. The number is that of its guns after a second.</summary>
    [Theory]
    [InlineData(PvpAttackType.Booster, "2|3|1|-30.00", 1), InlineData(PvpAttackType.Booster, "2|3|1|", 0), InlineData(PvpAttackType.Booster, "2|3|1|none", 0)]
    [InlineData(PvpAttackType.Ship, "2|5|0|0|13", 1), InlineData(PvpAttackType.Ship, "1|7|0|0|13", 3), InlineData(PvpAttackType.Ship, "1|2|0|7|1", 1), InlineData(PvpAttackType.Ship, "1|7|0|0", 0)]
    [InlineData(PvpAttackType.Drone, "4|4|1", 1), InlineData(PvpAttackType.Drone, "4|3|1", 0)]
    public void An_attack_that_is_thrown_back_comes_if_it_is_whole(PvpAttackType kind, string record, int guns)
    {
        // A record that lacks something must bring nothing and not fail: a booster whose last part
        // is empty or no number, or a ship with four parts in place of five. "1|7|0|0|13" brings
        // three guns, "1|7|0|0" none.
        TrapManager.instance.ReflectAttack(kind, record);
        game.Run(1);
        // Ships and boosters show as active muzzles, drones as themselves, so one sum serves all
        // kinds.
        Assert.Equal(guns, Scenes.FindAll<TrapMuzzle>().Count(static gun => gun.Host.Active) + Scenes.FindAll<DronePVPSkill>().Count);
    }

    [Fact]
    public void A_bomber_that_is_called_while_it_leaves_turns_back()
    {
        var bomber = TrapManager.instance.Trap<WKTrapPvpLaserBomber>();
        bomber.Activate(0);
        // Waits for the moment when the last shot is spent and the weapon is already above 6 on
        // its way out, so that the second call meets it while leaving.
        Assert.True(game.RunUntil(() => bomber.nShots == 0 && bomber.weapon.Transform.LocalPosition.Y > 6, 20));
        bomber.Activate(0);
        game.Run(4);
        // The first departure must not switch the weapon off after the second call. It has to go
        // only when the second visit is over.
        Assert.True(bomber.weapon.ActiveSelf);
        game.Run(12);
        Assert.False(bomber.weapon.ActiveSelf);
    }

    [Fact]
    public void Of_four_chains_of_bombs_all_go_off()
    {
        var trap = TrapManager.instance.Trap<WKTrapPvpChainLightning>();
        for (var i = 0; i < 4; i++)
        {
            // Sides 0 and 1 take turns, 0.8 seconds apart, so that a chain is called while earlier
            // ones may still be laying or firing.
            trap.Activate(i % 2);
            game.Run(0.8);
        }
        game.Run(2);
        Assert.All(trap.detonators.SelectMany(static one => one.bombs), static bomb => Assert.InRange(bomb.Transform.Position.X, -3.6f, 3.6f));
        game.Run(16);
        Assert.DoesNotContain(Scenes.FindAll<WKBomb>(), static bomb => bomb.Host.Active);
        // A detonator has to be both idle and switched off, or it couldn't be taken for a new
        // chain in a clean state.
        Assert.All(trap.detonators, static one => Assert.Equal((false, false), (one.isFiring, one.Host.Active)));
    }

    /// <summary>Each time that it is there, and at no other.</summary>
    [Fact]
    public void A_whirlpool_throws_out_the_bubbles_that_come_into_it()
    {
        var pool = TrapManager.instance.Trap<TrapWhirpool>();
        // The second round begins with the pool gone, so its first check shows that a pool which
        // has ended throws nothing, and the rest that it works again.
        for (var time = 0; time < 2; time++)
        {
            Assert.Equal(0, Thrown());
            TrapManager.instance.TryWing(SuperWings.Tidal);
            game.Run(0.5);
            Assert.InRange(Thrown(), 1, 9);
            Assert.True(game.RunUntil(() => !pool.activating, 20));
            game.Run(5);
        }

        int Thrown()
        {
            // Counts the running bullets before and after, so that those already on the field
            // don't matter.
            var before = Scenes.FindAll<EBull>().Count(static shot => shot.Running);
            pool.ShootBubble();
            game.Run(0.2);
            return Scenes.FindAll<EBull>().Count(static shot => shot.Running) - before;
        }
    }

    [Fact]
    public void A_clover_sets_off_another_that_it_touches()
    {
        var enemy = PoolUtils.Spawn<CloverEnemy>("CloverEnemy", new(0, 3));
        game.Run(0.5);
        // Alone the clover lasts, so its end below comes from the touch.
        Assert.True(enemy.Host.Active);
        PoolUtils.Spawn<CloverObject>("CloverCCS5", new(0, 3));
        game.Run(0.2);
        Assert.False(enemy.Host.Active);
    }

    [Fact]
    public void Smoke_burns_where_a_neon_bomb_flies_through_it_and_fades_elsewhere()
    {
        var smoke = PoolUtils.Spawn<TrapFirework_Smoke>("SmokeGrey", new(0, 3));
        // The second smoke is far from the bomb and shows that smoke doesn't burn by itself.
        var other = PoolUtils.Spawn<TrapFirework_Smoke>("SmokeGrey", new(0, -3));
        PoolUtils.Spawn(Content.Load("RivalBulls/NeonBomb"), new(0, 3));
        game.Run(0.2);
        Assert.Equal((true, false), (smoke.toxicCloud.Active, other.toxicCloud.Active));
        game.Run(4);
        Assert.Equal((false, false), (smoke.Host.Active, other.Host.Active));
    }

    [Fact]
    public void Smoke_burns_where_the_lightning_of_neon_bombs_crosses_it()
    {
        var detonator = TrapManager.instance.Trap<WKTrapPvpCyberpunk5>().detonators[0];
        detonator.Host.SetActive(true);
        // The bomb lies 4 below the smoke and doesn't touch it. The check before DetonateAll
        // proves this, so only the lightning can set the smoke alight.
        detonator.bombs.Add(PoolUtils.Spawn(Content.Load("RivalBulls/NeonBomb"), new(0, -3)).Host.Get<WKBomb>());
        var smoke = PoolUtils.Spawn<TrapFirework_Smoke>("SmokeGrey", new(0, 1));
        game.Run(0.2);
        Assert.False(smoke.toxicCloud.Active);
        detonator.DetonateAll();
        game.Run(0.1);
        Assert.True(smoke.toxicCloud.Active);
    }

    [Fact]
    public void The_seventh_drones_shield_stops_shots_once_it_has_formed()
    {
        Assert.True(TrapManager.instance.ActiveSkillDrone(7, isTry: true, 2, 0));
        game.Run(0.5);
        // The shield is tried at about 0.5 and 1.6 seconds: the first shot passes, the second is
        // stopped.
        Assert.False(IsStopped());
        game.Run(1);
        Assert.True(IsStopped());

        bool IsStopped()
        {
            // A new shot for each try, set where the shield should be. If it is no longer active
            // after 0.1 seconds, something has stopped it.
            var shot = PoolUtils.Spawn<BulletController>("BullPlayer", new(0, 3.2f));
            shot.setBullet(1, 1);
            game.Run(0.1);
            return !shot.Host.Active;
        }
    }
}
