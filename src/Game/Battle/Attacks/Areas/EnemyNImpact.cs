/*
 * Turns a status into direct calls on the enemy, so StartEffect here takes no pooled effect and
 * adds none to the list. HurryFire saves isFire and timeLoop, changes them and starts a timer;
 * EndHurry puts them back when the timer ends or the enemy is disabled. A set changeFireRateTimer
 * means that the saved values are still owed.
 */
using static Torvane.AOEDamage;

namespace Torvane;

/// <summary>The same outside the card mode: the enemy's own ice and fire in place of that mode's statuses, and what drives enemies on.</summary>
public class EnemyNImpact : EnemyXImpact
{
    const float Alarm = 1;

    public static bool IsBuffASCanFire = true;
    public static float BulletSpeed = 7;

    bool originCanFire;
    float originFireTime;
    STimer changeFireRateTimer;

    public override void StartEffect(EFFECT type, float time, float damage)
    {
        if (time <= 0 || enemy == null || enemy.hp <= 0)
            return;
        switch (type)
        {
            case EFFECT.FREEZE:
                enemyFly?.BeFrozen(time);
                break;
            case EFFECT.BURN:
                enemy.ApplyBurned(time, 0);
                break;
            // A second buff during the first is dropped, because HurryFire would save the
            // shortened loop as the original and EndHurry would restore that.
            case EFFECT.FIRE_RATE_BUFF when !enemy.boss && changeFireRateTimer == null:
                HurryFire(time, damage);
                break;
            case EFFECT.IMMEDIATELY_ATTACK when !enemy.boss && enemy.GetType() == typeof(Enemy):
                Attack();
                break;
        }
    }

    protected override void OnDisabled()
    {
        EndHurry();
        base.OnDisabled();
    }

    /// <summary>
    /// The extra rate is a share on top of the normal one: with 0.5, a timeLoop of 2 becomes 2 /
    /// 1.5, about 1.33.
    /// </summary>
    void HurryFire(float time, float more)
    {
        (originCanFire, originFireTime) = (enemy.isFire, enemy.timeLoop);
        (enemy.isFire, enemy.timeLoop) = (IsBuffASCanFire, enemy.timeLoop / (1 + more));
        enemy.ActiveFire(true);
        AttachVFXEffect(EFFECT.FIRE_RATE_BUFF, 0);
        changeFireRateTimer = TimerManager.inst.PopSTimer();
        changeFireRateTimer.Start(time, EndHurry);
    }

    void EndHurry()
    {
        // OnDisabled comes here without a buff too, and then the saved values are unset or stale
        // and must not be written.
        if (changeFireRateTimer == null)
            return;
        (enemy.isFire, enemy.timeLoop) = (originCanFire, originFireTime);
        DetachVFXEffect(EFFECT.FIRE_RATE_BUFF, 0);
        TimerManager.inst.StopTimer(ref changeFireRateTimer);
    }

    void Attack()
    {
        var (couldFire, speed) = (enemy.isFire, enemy.speedBullet);
        enemy.speedBullet = BulletSpeed;
        enemy.ActiveFire(true);
        AttachVFXEffect(EFFECT.IMMEDIATELY_ATTACK, Alarm);
        (enemy.isFire, enemy.speedBullet) = (couldFire, speed);
    }
}
