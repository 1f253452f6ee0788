/*
 * Wind and ice change the enemy, wait on the timer for LastTime, and take their changes back in
 * Stop, so each way of ending them has to pass through it. Wind that was there first gives its
 * strength to the newcomer, ends, and returns it to the caller. Ice settles its pairs itself, in a
 * blow or by staying on. A zap begins and ends within Trigger, and the last status only notes its
 * enemy.
 */
using static Torvane.AOEDamage;

namespace Torvane;

/// <summary>Silences an enemy, and opens it to all damage. It fans fire, ice and poison, and is spent by that.</summary>
public sealed class WindEffect() : BaseEffect(EFFECT.WIND)
{
    const float EFFECT_TIME_AMPLIFY_RATE = 1.2f, EFFECT_DAME_AMPLIFY_RATE = 1.12f;

    public static void Amplify(BaseEffect other)
    {
        other.MulDamage *= EFFECT_DAME_AMPLIFY_RATE;
        other.MulTime *= EFFECT_TIME_AMPLIFY_RATE;
    }

    public override BaseEffect Trigger(EnemyXImpact impact)
    {
        if (IsCombining)
        {
            // Stop ends whatever is still combined, so the other one must be released first to go
            // on.
            var other = Release();
            Amplify(other);
            Stop();
            return other;
        }
        raduvizoZImpact = impact;
        impact.AttachVFXEffect(EFFECT.WIND, 0);
        impact.ShowIndicator(EFFECT.WIND);
        impact.enemy.isStopFire = true;
        impact.MulDamage *= EFFECT_DAME_AMPLIFY_RATE;
        Timer.Start(LastTime, Stop);
        return null;
    }

    public override void Stop()
    {
        // With no enemy there is nothing to take back. Without this test a second Stop would
        // divide MulDamage by 1.12 again.
        if (raduvizoZImpact is { } impact)
        {
            impact.DetachVFXEffect(EFFECT.WIND, 0);
            impact.enemy.isStopFire = false;
            impact.MulDamage /= EFFECT_DAME_AMPLIFY_RATE;
        }
        base.Stop();
    }
}

/// <summary>
/// Holds an enemy in ice. A boss only shoots slower. One that cannot be frozen stays as it was, and one that thaws goes on as before: ice that made
/// the peaceful ones fire would help them.
/// </summary>
public sealed class FreezeEffect() : BaseEffect(EFFECT.FREEZE)
{
    const float SLOW_BULLET_SPEED_RATE = 0.5f, SparkAbove = 0.5f;

    float initEnemyBulletSpeed;
    /// <summary>
    /// The first is true from a successful TryFreeze until Stop, so that only ice that took hold is
    /// thawed. The second remembers whether the enemy was firing before.
    /// </summary>
    bool holds, fires;

    public override BaseEffect Trigger(EnemyXImpact impact)
    {
        raduvizoZImpact = impact;
        switch (combineEffect)
        {
            case null:
                // A refusal leaves holds false, so Stop skips Thaw and only lets go of the enemy.
                if (holds = TryFreeze())
                {
                    impact.ShowIndicator(EFFECT.FREEZE);
                    Timer.Start(LastTime, Stop);
                }
                else
                    Stop();
                break;
            case BurnEffect burn:
                // The burn counts with its whole duration, the ice once. With 100 as base damage
                // of both and 2 seconds of burn, this is 2 * (100 + 100 * 3) = 800, without the
                // wind's share.
                Burst(AMP_ICE_MELTING * (OwnDamage + burn.OwnDamage * burn.OwnTime), 0.3f, COMBINE_EFFECT.ICE_MELTING);
                break;
            case ZapEffect zap:
                Burst(AMP_FREEZE_ELECTRIC * (zap.LastDamage + LastDamage), 0.2f, COMBINE_EFFECT.ICE_BREAKING);
                break;
            case WindEffect:
                WindEffect.Amplify(this);
                EndOther(Release());
                // The time starts anew at its larger length, 2.4 seconds for 2. TryFreeze is not
                // called again, as it would save the halved bullet speed as the initial one.
                Timer.Start(LastTime, Stop);
                break;
            default:
                // The newcomer ends here, while the ice keeps its running timer.
                EndOther(Release());
                break;
        }
        return null;
    }

    public override void Stop()
    {
        // Thaw needs the enemy, which the base call forgets.
        if (holds)
            Thaw(raduvizoZImpact);
        holds = false;
        base.Stop();
    }

    static bool IsBig(Enemy enemy) => enemy.boss || enemy.enemyOld;

    bool TryFreeze()
    {
        var (enemy, flight) = (raduvizoZImpact.enemy, raduvizoZImpact.enemyFly);
        // All refusals come before the first change, so a refused enemy stays untouched. A small
        // one needs a flight, because holding that still is what freezes it.
        if (enemy.checkFrozen || enemy.isLucky || enemy.isTeleporting || !enemy.Host.Active || !enemy.isInsideScreen || !IsBig(enemy) && flight == null)
            return false;
        enemy.RemoveSlowed();
        BulletController.SpawnImpact("EffHitBull8Skin1", enemy.VisualTransform.Position + new Vector2(0, SparkAbove), 0, ImpactType.BulletImpact, false, 1);
        // This has to be read before stopFire, for Thaw to know whether firing should resume.
        fires = enemy.isFire;
        enemy.stopFire();
        if (IsBig(enemy))
        {
            // Thaw writes this value back instead of doubling: 1.2 becomes 0.6 and then 1.2 again.
            initEnemyBulletSpeed = enemy.SpeedBulletMult;
            enemy.SetBulletSpeedMult(initEnemyBulletSpeed * SLOW_BULLET_SPEED_RATE);
        }
        else
            flight.HoldStill();
        raduvizoZImpact.AttachVFXEffect(EFFECT.FREEZE, IsBig(enemy) ? 1 : 0);
        return enemy.checkFrozen = true;
    }

    void Thaw(EnemyXImpact impact)
    {
        var enemy = impact.enemy;
        if (IsBig(enemy))
            enemy.SetBulletSpeedMult(initEnemyBulletSpeed);
        impact.DetachVFXEffect(EFFECT.FREEZE, IsBig(enemy) ? 1 : 0);
        if (!enemy.Host.Active)
            return;
        enemy.checkFrozen = false;
        if (GameManager.hasInstance)
            GameManager.Instance.PlayOneShotExplosion("EffHitBull7", impact.Transform.Position);
        // An enemy that was not firing when it froze is not made to fire now.
        if (fires && !enemy.isFire)
        {
            enemy.isFire = true;
            enemy.ActiveFire(false);
        }
        if (IsBig(enemy))
            return;
        enemy.StartAnim();
        impact.enemyFly.MoveOn();
    }
}

/// <summary>A single strike.</summary>
public sealed class ZapEffect() : BaseEffect(EFFECT.ZAP, damage: 1.5f)
{
    public override BaseEffect Trigger(EnemyXImpact impact)
    {
        raduvizoZImpact = impact;
        // Base damage of 100 gives a strike of 150. Source is read here, before Stop clears it.
        if (impact.TakeDamage((int)LastDamage, Source) > 0)
        {
            impact.RunTakeDamageAnim(0.3f);
            impact.ShowIndicator(EFFECT.ZAP);
            impact.SpawnHitImpact(IDamageable.HitImpactType.Laser, 1);
        }
        Stop();
        return null;
    }
}

/// <summary>Nothing brings it yet, and it does nothing.</summary>
public sealed class WeakenEffect() : BaseEffect(EFFECT.WEAKEN)
{
    public override BaseEffect Trigger(EnemyXImpact impact)
    {
        raduvizoZImpact = impact;
        return null;
    }

    /// <summary>
    /// The other status is not kept, so IsCombining stays false and Stop has nothing else to end.
    /// </summary>
    public override void AddEffect(BaseEffect effect) { }
}
