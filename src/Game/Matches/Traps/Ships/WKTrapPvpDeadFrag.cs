/*
 * Hangs fragments on living enemies and turns their deaths into bursts. Activate calls Infect,
 * which asks Hosts for enemies in random order and attaches a pooled WKTrapPvpDeadFrag_Buff to as
 * many as the count allows. From then on the buff works alone: it follows its enemy frame by
 * frame, bursts once the enemy is gone, and returns to the pool. Enemy.deadFragBuffs, raised in
 * Attach and lowered at the burst, limits how many an enemy carries. Infect returns what found no
 * host, and WKTrapPvpCyberpunk6 fires that off directly.
 */
namespace Torvane;

/// <summary>Plants fragments in enemies. Each bursts where its enemy dies, and hurts a ship that is near.</summary>
public class WKTrapPvpDeadFrag : Component, IRivalTrap
{
    /// <summary>Bullets of a burst.</summary>
    public int numShots = 5;

    [Attacks(PvpAttackType.Ship, 6, Skin = 5)]
    static PvpAttack Attack() => PvpAttack.By<WKTrapPvpDeadFrag>("dead-frag", "txt_attack_pvpdeadfrag");

    /// <summary>What flies out of a burst.</summary>
    protected virtual Template Splinter => RivalBulls.Fragment;

    public virtual void Activate(int level) => Infect(TrapStrength.Of(new[] { 6, 8 }, [6, 10])[TrapStrength.Evolved(level)]);

    /// <summary>Each enemy gets one at most. What is left over finds none.</summary>
    protected int Infect(int count)
    {
        // Limits across attacks, since one call gives an enemy a single fragment. The second
        // number of each pair is for champions.
        int most = TrapStrength.Of(1, 2), mostOfLarge = TrapStrength.Of(3, 4);
        ShowInfection();
        // Hosts has finished its filtering by now, so the counts that Attach raises do not disturb
        // the loop. With a count of 9 and 6 hosts, 3 are returned.
        foreach (var enemy in Hosts(enemy => enemy.deadFragBuffs < (enemy.enemyOld ? mostOfLarge : most)).Take(count))
        {
            PoolUtils.Spawn<WKTrapPvpDeadFrag_Buff>("TrapDeadFrag", enemy.centerPos).Attach(enemy, numShots, Splinter);
            count--;
        }
        return count;
    }

    /// <summary>Sparks settle on the enemies.</summary>
    public static void ShowInfection()
    {
        SoundManager.instance.PlaySoundFx("Infect");
        PoolUtils.Spawn("TrapInfection", new(0, 3.5f));
    }

    /// <summary>Enemies of the wave in any order. Bosses and those that come and go take nothing on.</summary>
    public static IEnumerable<Enemy> Hosts(Func<Enemy, bool> fits)
    {
        // FindAll gives a new list, so the shuffle leaves the order of aliveEnemies alone. The
        // pattern also turns away null before fits sees it.
        var enemies = GameManager.aliveEnemies.FindAll(enemy => enemy is { boss: false, isTeleAttack: false, isLucky: false, isNotInWave: false, hp: > 0 } && fits(enemy));
        enemies.Shuffle();
        return enemies;
    }

    [Template("Traps/WKTrapPvpDeadFrag")]
    static SceneObject Build() => new("WKTrapPvpDeadFrag") { new WKTrapPvpDeadFrag() };

    /// <summary>
    /// Released after 1.5 s, when the last sparks, which live 1.2 s at most, are gone.
    /// </summary>
    [Template("Pools/TrapInfection")]
    static SceneObject Infection() => new("TrapInfection")
    {
        new EffectRelease { time = 1.5f },
        new Particles("engine/star")
        {
            Loop = false, Bursts = [new(50)], From = Emitter.Box(6.5f, 4), Lifetime = (0.6f, 1.2f),
            Speed = 0.4f, Size = (0.15f, 0.5f), StartColor = Color.Hex("#FF6AD5"), Order = 35,
        },
    };
}

/// <summary>
/// One planted fragment. It comes from a pool, so Attach has to set whatever may differ from its
/// last use.
/// </summary>
public sealed class WKTrapPvpDeadFrag_Buff : Component
{
    /// <summary>
    /// Spin turns the picture, and a third of it, about 53, bends the bullets of the burst.
    /// </summary>
    const float expRadius = 1.5f, Spin = 160;

    public QorCircleShot shot;

    Enemy target;
    bool isActive;

    public void Attach(Enemy enemy, int bullets, Template splinter)
    {
        (target, isActive) = (enemy, true);
        // Paired with the decrement in OnFrame. Without that, the enemy would count as full for
        // later attacks.
        target.deadFragBuffs++;
        (shot._BulletNum, shot._BulletPrefab) = (bullets, splinter);
    }

    protected override void OnFrame()
    {
        if (!isActive)
            return;
        // An enemy without life, switched off or gone ends the ride. The position is then no
        // longer updated, so the burst comes where the enemy was last seen.
        if (target != null && target is { hp: > 0, Host.Active: true })
        {
            Transform.Position = target.centerPos;
            return;
        }
        // Clamped, so the count cannot fall below zero if it was reset in the meantime.
        if (target != null)
            target.deadFragBuffs = Math.Max(0, target.deadFragBuffs - 1);
        // Cleared before the burst, so that a further frame cannot set it off twice.
        isActive = false;
        shot.Shot();
        AreaBlast.At(Transform.Position, 1, expRadius, isEnemy: true);
        SoundManager.instance.PlaySoundFx("Small Explosion 3");
        PoolUtils.Despawn(Transform, false);
    }

    [Template("Pools/TrapDeadFrag")]
    static SceneObject Build()
    {
        var buff = new WKTrapPvpDeadFrag_Buff
        {
            shot = new() { _BulletSpeed = 2.6f, _AccelerationTurn = Spin / 3, useRandomAngle = true, _InitialPooling = false },
        };
        return new("TrapDeadFrag")
        {
            buff, buff.shot, new SceneObject("Sign") { new SpriteRenderer("rivals/traps/fragment") { Size = new(1), Order = 34 }, new WKSpin { speed = Spin } },
        };
    }
}

/// <summary>Fragments in more enemies with each level of the skin. Those that find none fly off at once.</summary>
public sealed class WKTrapPvpCyberpunk6 : WKTrapPvpDeadFrag
{
    /// <summary>
    /// Fires the fragments left without a host, from the trap's own place near the upper edge.
    /// </summary>
    public QorCircleShot instantShot;

    [Attacks(PvpAttackType.Ship, 6, Skin = 7)]
    static PvpAttack Attack() => PvpAttack.By<WKTrapPvpCyberpunk6>("cyberpunk-6", "txt_attack_pvpdeadfrag");

    protected override Template Splinter => RivalBulls.NeonFragment;

    public override void Activate(int level)
    {
        // Must come before Infect, which hands numShots to the buffs.
        numShots = PvpConfig.instance.s6k7nS;
        // With strength 2 and no champion 9 are due: 4 hosts leave 5 to fly off, while 9 hosts
        // leave 0 and nothing is fired.
        instantShot._BulletNum = Infect(TrapStrength.Of(new[] { 3, 6, 9 }, [4, 8, 12])[TrapStrength.OfSkin(level)]);
        if (instantShot._BulletNum > 0)
            instantShot.Shot();
    }

    [Template("Traps/WKTrapPvpCyberpunk6")]
    static SceneObject Build()
    {
        var trap = new WKTrapPvpCyberpunk6
        {
            instantShot = new() { _BulletPrefab = RivalBulls.NeonFragment, _BulletSpeed = 3, useRandomAngle = true, _InitialPooling = false },
        };
        return new("WKTrapPvpCyberpunk6", at: new(0, 5.2f)) { trap, trap.instantShot };
    }
}
