/*
 * Gives each pooled template several lives and reports fields and doings that carry over from one
 * to the next. Live spawns an object under equal conditions, records its state at the start, lets
 * a fate act on it and returns it to the pool. Two plain lives show what varies by itself, then
 * Harm loads the object with effects, and the life after that is compared with the first. Findings
 * are gathered and reported together at the end. The order of the lives matters, as does the
 * doings field, which holds only what the latest call of Live saw.
 */
namespace Torvane.Tests;

/// <summary>Battles take enemies, shots, rocks, effects and the like from pools: nobody may notice what has happened to them in their last life.</summary>
public sealed class SecondLifeTests : IDisposable
{
    /// <summary>What is drawn by lot, found once for good, or set anew before anybody asks for it.</summary>
    static readonly string[] mayStay =
    [
        ".actualSpeed", "._Angle", ".attachers", ".attractDir", "Blast/Harm BulletController.dmg", "Blast/Harm BulletController.stunDuration", ".carried",
        "._CenterAngle", ".chargeProgress", ".Count", ".countZic", ".curAcTarcdelay", ".curAngle", ".dist", ".distanceToPlayer", ".dmgTakenInHalfSec",
        ".enemyDetection", ".fxTickingTimeBomb", "._hpDelta", ".isActiveBomd", ".lastBullet", ".lastPlayerPosition", ".lastShift", ".life",
        ".loopFastAttack", ".matchObject", ".myAngle", ".nextBullet", ".perHit", ".playerDetection", ".Points", ".randomExploseStone",
        ".randomFrozen", ".randomIronStone", ".randomPos", ".ship", "._ShotCtrl", ".spd", ".target", ".targetDetection", ".targets",
        "._TargetTransform", ".Text", ".tickingRate", ".timeSpawnRed", ".timeTillNextShot", ".typeBigEnemy", ".waiting", ".weaponPath",
    ];

    readonly TestGame game = TestBattle.Load();
    /// <summary>
    /// Something for enemies to be pulled towards; it stays in place for the whole test.
    /// </summary>
    readonly SceneObject hole = new SceneObject("Hole").Place();

    /// <summary>Of the last one.</summary>
    List<string> doings;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Whatever_comes_back_from_its_pool_is_as_new()
    {
        game.Run(3);
        // The ship neither dies nor shoots, and the level brings no enemies, so what happens to an
        // object comes from the test.
        Player.Instance.canDie = false;
        PlayerController.Instance.shootBanned = true;
        LevelManager.Instance.Host.SetActive(false);
        List<string> left = [];
        foreach (var template in Content.All("Pools/").Concat(Content.All("EnemyBulls/")).ToArray())
        {
            if (template.Path is "Pools/Bonus" or "Pools/RaduvizoZSkillBox")
                continue; // one brings what the ship lacks, and the other cannot break so soon
            // A first life whose state is thrown away, so that what is found once for good is
            // already there when the comparison begins.
            Live(template, Use);
            // Kept at once, because the next call of Live replaces the field.
            var begun = doings;
            var (first, second) = (Live(template), Live(template));
            Live(template, Harm);
            // Gives whatever the harmed life left running a moment to act on the object while it
            // lies in the pool.
            game.Run(0.2);
            var third = Live(template);
            if (!begun.SequenceEqual(doings))
                left.Add($"{template.Path} does {string.Join(", ", begun)} and later {string.Join(", ", doings)}");
            foreach (var (what, before) in first)
            {
                // The second life shows what changes without harm, the third what harm leaves
                // behind. A field that is missing there gives null.
                var (again, now) = (second.GetValueOrDefault(what), third.GetValueOrDefault(what));
                // What differs each time turns, or goes by the clock; but no figure may grow from life to life. Its first frames may have a physics step more.
                var stays = Equals(again, before) ? !ObjectState.IsSame(now, before)
                    : again is float and not 0 && !(before is float figure && Math.Abs(figure - (float)again) < 1.5f * Time.PhysicsStep);
                // If two plain lives both have 4 and the third has 2, the field is reported. If
                // they have 10 and 12 it is reported as growing, but a difference of one physics
                // step passes. Allowed names match by their ending, so an entry with a path before
                // the field covers less than one with the field alone.
                if (stays && !Array.Exists(mayStay, what.EndsWith))
                    left.Add($"{template.Path}{what}: {before}, {again}, then {now}");
            }
        }
        Assert.True(left.Count == 0, "These keep something from their last life. It is reset in OnEnabled, or may stay:\n" + string.Join("\n", left));
    }

    /// <summary>What can be read of it when it has just begun.</summary>
    Dictionary<string, object> Live(Template template, Action<SceneObject> fate = null)
    {
        // Two delegates are equal when they have the same method and target, so this is true only
        // for the call that passes Harm.
        var isHard = fate == Harm;
        // In the hard life the ship stands where the object appears, so that they touch; otherwise
        // it keeps away.
        PlayerController.Instance.Transform.Position = new(0, isHard ? 2 : -4);
        // The same seed for each life makes the same draws, so chance does not pass for something
        // left over.
        Rand.Seed(5);
        var thing = PoolUtils.Spawn(template, new(0, 2)).Host;
        var (enemy, rock) = (thing.Get<Enemy>(), thing.Get<Stone>());
        if (enemy != null)
        {
            // Nearly all values differ from those of the plain lives, so one that is not set again
            // shows up in the life that follows.
            if (isHard)
                enemy.SetInfo(100, 10, 1, 10, 0.1f, 4, true, false, true, 0.5f, true, 0.2f, true, 3, 1, DropBonusEnemy.normal, true, 100, 1, true, -1, 0.5f);
            else
                enemy.SetInfo(40, 0, 0, 10, 0, 4, fate == Use, false, false, 0, false, 1, false, 0, 0, DropBonusEnemy.normal, false, 100, 0, false, -1, 0);
            enemy.StartNew(0, 0);
            enemy.eFly?.StartFly(new() { paths = [new(0, 2), new(1, 2)], durationMove = 1 }, 0, false);
        }
        if (rock is { chicken: false })
            rock.SetInfo(isHard ? 3 : 1, 50, 2, false, 0, 10, isIron: false, isExplose: isHard && !rock.hasOneLook);
        game.Step(2);
        // Read before the fate acts, so the result tells how the object began and not what became
        // of it.
        var state = ObjectState.Of(thing);
        doings = ObjectState.Doings(thing);

        var other = isHard ? PoolUtils.Spawn(template, new(0.3f, 2)) : null; // some melt together
        fate?.Invoke(thing);
        // The fate may have ended it already. What still lives is killed the regular way, so that
        // its death can leave traces too.
        if (thing.Active)
        {
            enemy?.Kill();
            rock?.Destroy();
        }
        game.Step();
        PoolUtils.Despawn(thing.Transform, true);
        // The companion is destroyed, not given back, so that the next spawn gets the object that
        // was harmed.
        other?.Host.Destroy();
        game.Step();
        return state;
    }

    void Use(SceneObject thing)
    {
        game.Run(0.3);
        if (thing.Get<Enemy>() is not { } enemy)
            return;
        // A single point of damage and the look of being hit: an ordinary life, with nothing that
        // lasts.
        enemy.AddHealth(-1, DamageType.Projectile);
        enemy.TakeDmg();
        game.Run(0.3);
    }

    void Harm(SceneObject thing)
    {
        game.Run(0.4);
        // The enemy may have gone in the time before, and one in the pool must not be given
        // effects.
        if (thing.Active && thing.Get<Enemy>() is { } enemy)
        {
            // The effects of 5 seconds outlast the 1.4 below, so they are still on when Live ends
            // this life, which is when they could be carried over.
            enemy.ApplyBurned(5, 1);
            enemy.ApplySlowed(5, 0.5f);
            enemy.ApplyStun(5);
            enemy.ApplyRuptured(5);
            enemy.GotHitByEMP(5);
            enemy.ApplyDoT(10, 5, DamageType.Pure);
            enemy.AddElementalStatus(ElementalStatus.Wet, 5);
            enemy.ApplyInjectedExplosion();
            enemy.SetInvincible(5);
            enemy.enableShield();
            enemy.SetAngry(true);
            enemy.eFly?.Stun(5);
            enemy.eFly?.BeFrozen(5);
            enemy.SetMoveSpeedMult(0.3f);
            enemy.SetFireRateMult(0.3f);
            enemy.GetPulled(hole.Transform, 5);
            enemy.ShowTickingTimeBomb(1);
            enemy.TakeDmg();
        }
        game.Run(1.4);
        // Comes last, since a shot that hits the floor may end there; Live copes with an object
        // that is no longer active.
        thing.Get<EBull>()?.HitFlore();
    }
}
