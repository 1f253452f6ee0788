namespace Torvane;

/// <summary>An area that hurts all in it, enemies or the ship, and may leave statuses on them.</summary>
public class AOEDamage : AOEDetection<IDamageable>
{
    const int MostTargets = 40;
    const float Hop = 0.2f;

    public enum EFFECT { FREEZE, WIND, BURN, ZAP, WOUND, WEAKEN, POISON, CHANGE_TEMP, FIRE_RATE_BUFF, IMMEDIATELY_ATTACK }

    /// <summary>What two statuses on one target make together.</summary>
    public enum COMBINE_EFFECT { BLOOD_LOSS, OVERLOAD, ICE_BREAKING, ICE_MELTING }

    public record struct EffectData(EFFECT Type, float Time, float Damage);

    public string ENEMY_LAYER = "Enemy";          // "Player" for an area that is meant for the ship
    public List<EffectData> effects = [];
    public float EffectHit = 1;                   // the chance that a status takes hold
    public SceneObject Source;                    // whose blast it is, where it does not lie below him

    public float EffectTime
    {
        set => SetEffect(0, time: value);
    }

    public float EffectDamage
    {
        set => SetEffect(0, damage: value);
    }

    public List<float> EffectTimes
    {
        set
        {
            for (var i = 0; i < effects.Count; i++)
                SetEffect(i, time: value[i]);
        }
    }

    public List<float> EffectDamages
    {
        set
        {
            for (var i = 0; i < effects.Count; i++)
                SetEffect(i, damage: value[i]);
        }
    }

    public void AddEffect(EFFECT type, float time, float damage) => effects.Add(new(type, time, damage));

    public void RemoveAllEffect() => effects.Clear();

    protected override void OnWake()
    {
        base.OnWake();
        targetDetection = new([ENEMY_LAYER], null, MostTargets);
    }

    protected override void DealDamage(int damage, float aoeRange)
    {
        FindTargets(aoeRange);
        // A kill may bring this very blast about again, elsewhere.
        foreach (var target in targets.ToArray())
        {
            if (damage > 0)
                target.TakeDamage(damage, Source ?? Host);
            foreach (var effect in effects)
                InflictEffect(effect, target);
            target.RunTakeDamageAnim(Hop);
            target.SpawnHitImpact(hitImpactType, 1);
        }
    }

    protected virtual void InflictEffect(EffectData effect, IDamageable target)
    {
        if (Rand.Value < EffectHit)
            target.StartEffect(effect.Type, effect.Time, effect.Damage);
    }

    /// <summary>The damage of a status is shared by all blasts.</summary>
    void SetEffect(int index, float? time = null, float? damage = null)
    {
        if (index >= effects.Count)
            return;
        var old = effects[index];
        effects[index] = old with { Time = time ?? old.Time, Damage = damage / Math.Max(1, numOfExplode) ?? old.Damage };
    }
}
