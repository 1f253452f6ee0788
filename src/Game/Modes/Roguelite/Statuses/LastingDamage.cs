/*
 * Burn, poison and wound run on one looping timer that hurts the enemy at each tick until their
 * time is over. Trigger starts a status, or settles a pair through Combine once AddEffect has
 * stored the other one. A pair ends in a blow or an area, lets this status begin again, or ends
 * this one and returns the other to the caller. Stop clears the enemy and the wind's factors, so
 * whatever is still needed must be read before it.
 */
using static Torvane.AOEDamage;

namespace Torvane;

/// <summary>A status that bites four times a second.</summary>
public abstract class LastingDamage(EFFECT kind, float damage, float time) : BaseEffect(kind, damage, time)
{
    const float Hop = 0.1f;

    Action bite;
    float currentTime;

    public override BaseEffect Trigger(EnemyXImpact impact)
    {
        raduvizoZImpact = impact;
        if (IsCombining)
            return Combine();
        Begin();
        return null;
    }

    public override void Stop()
    {
        // This must come before the base call, which forgets the enemy.
        raduvizoZImpact?.DetachVFXEffect(Kind, 0);
        base.Stop();
    }

    protected abstract BaseEffect Combine();

    protected void Begin()
    {
        currentTime = 0;
        raduvizoZImpact.AttachVFXEffect(Kind, 0);
        raduvizoZImpact.ShowIndicator(Kind);
        Timer.Start(INTERVAL_TIME, bite ??= Bite, isLoop: true);
    }

    /// <summary>The wind fans it.</summary>
    protected void BeginAnew()
    {
        WindEffect.Amplify(this);
        // Begin counts from zero again, now with the larger figures. A second wind multiplies once
        // more, to 1.2544 for damage, until Stop sets the factors back to 1.
        EndOther(Release());
        Begin();
    }

    void Bite()
    {
        var impact = raduvizoZImpact;
        // LastDamage is meant for a whole second: 100 gives bites of 25, and fractions are
        // dropped.
        if (impact.TakeDamage((int)(LastDamage * INTERVAL_TIME), Source) <= 0)
            return;
        impact.RunTakeDamageAnim(Hop);
        if (currentTime > LastTime)
            Stop();
        else
            currentTime += INTERVAL_TIME;
    }
}

public sealed class BurnEffect() : LastingDamage(EFFECT.BURN, 1, 1.5f)
{
    protected override BaseEffect Combine()
    {
        switch (combineEffect)
        {
            case ZapEffect zap:
                // The sum is worked out before Explode stops both. With a base of 100 for 2
                // seconds, the burn brings 100 * 3 and a zap of base 100 another 150, which makes
                // 450.
                Explode("OverloadExplosion", LastDamage * LastTime + zap.LastDamage);
                break;
            case FreezeEffect ice:
                Burst(AMP_ICE_MELTING * (OwnDamage * OwnTime + ice.OwnDamage), 0.3f, COMBINE_EFFECT.ICE_MELTING);
                break;
            case WoundEffect wound:
                Burst(LastDamage * LastTime + wound.LastDamage * wound.LastTime, 0.3f, COMBINE_EFFECT.BLOOD_LOSS);
                break;
            case PoisonEffect:
                Explode("PoisonExplosion", OwnDamage, OwnTime, BaseDamage);
                break;
            default:
                BeginAnew();
                break;
        }
        return null;
    }
}

public sealed class PoisonEffect() : LastingDamage(EFFECT.POISON, 0.75f, 1)
{
    protected override BaseEffect Combine()
    {
        if (combineEffect is BurnEffect)
            Explode("PoisonExplosion", OwnDamage, OwnTime, BaseDamage);
        else
            BeginAnew();
        return null;
    }
}

public sealed class WoundEffect() : LastingDamage(EFFECT.WOUND, 2, 1)
{
    protected override BaseEffect Combine()
    {
        switch (combineEffect)
        {
            case BurnEffect burn:
                Burst(LastDamage * LastTime + burn.LastDamage * burn.LastTime, 0.2f, COMBINE_EFFECT.BLOOD_LOSS);
                return null;
            case ZapEffect:
                // Release keeps the zap from being ended along with the wound if the stroke stops
                // it. The zap strikes and stops itself, then goes back to the manager, and the
                // wound starts its time anew.
                var (impact, zap) = (raduvizoZImpact, Release());
                zap.Trigger(impact);
                EffectManager.Inst.PushEffect(zap, checkDuplicate: true);
                // The stroke may have been the last one.
                if (raduvizoZImpact != null)
                    Begin();
                return null;
            default:
                // Only ice is left by the table of pairs. It is released first, since Stop would
                // otherwise end it too.
                var ice = Release();
                Stop();
                return ice;
        }
    }
}
