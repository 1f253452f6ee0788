using static Torvane.AOEDamage;

namespace Torvane;

/// <summary>
/// A status on one enemy. One of a kind that the enemy has already is refused; of two different ones, many pairs make something stronger together, which the
/// one that was there first sees to.
/// </summary>
public abstract class BaseEffect
{
    public const float INTERVAL_TIME = 0.25f, MAX_MUL_DAMAGE = 3.5f, MAX_MUL_TIME = 3, AMP_FREEZE_ELECTRIC = 1.5f, AMP_ICE_MELTING = 2;
    public const string EFFECT_INDICATOR_NAME = "EffectIndicator";

    protected const float MarkTime = 1;

    static readonly EFFECT[] order = [EFFECT.WEAKEN, EFFECT.WIND, EFFECT.BURN, EFFECT.ZAP, EFFECT.FREEZE, EFFECT.WOUND, EFFECT.POISON];

    /// <summary>By the lower of two places in that order: which of the higher ones it combines with.</summary>
    static readonly EFFECT[][] combines =
    [
        [EFFECT.ZAP, EFFECT.FREEZE, EFFECT.POISON], [EFFECT.BURN, EFFECT.FREEZE, EFFECT.POISON], [EFFECT.ZAP, EFFECT.FREEZE, EFFECT.WOUND, EFFECT.POISON],
        [EFFECT.FREEZE, EFFECT.WOUND], [EFFECT.WOUND], [], [],
    ];

    public float BaseDamage = 100, BaseTime;

    /// <summary>Who brought it.</summary>
    public SceneObject Source;

    protected readonly float PROPERTY_MUL_DAMAGE, PROPERTY_MUL_TIME;
    protected EnemyXImpact raduvizoZImpact;
    protected BaseEffect combineEffect;

    float mulDamage = 1, mulTime = 1;
    STimer timer;

    protected BaseEffect(EFFECT kind, float damage = 1, float time = 1)
    {
        (Kind, PROPERTY_MUL_DAMAGE, PROPERTY_MUL_TIME) = (kind, damage, time);
        Index = Array.IndexOf(order, kind);
    }

    public event Action<BaseEffect> _OnEffectStop;

    public EFFECT Kind { get; }

    public int Index { get; }

    public bool IsCombining => combineEffect != null;

    public float MulDamage
    {
        get => mulDamage;
        set => mulDamage = Math.Clamp(value, 0, MAX_MUL_DAMAGE);
    }

    public float MulTime
    {
        get => mulTime;
        set => mulTime = Math.Clamp(value, 0, MAX_MUL_TIME);
    }

    public float LastDamage => BaseDamage * mulDamage * PROPERTY_MUL_DAMAGE;

    public float LastTime => BaseTime * mulTime * PROPERTY_MUL_TIME;

    /// <summary>Both without what the wind gave them, which ends with the status.</summary>
    public float OwnDamage => BaseDamage * PROPERTY_MUL_DAMAGE;

    public float OwnTime => BaseTime * PROPERTY_MUL_TIME;

    /// <summary>Its own only while it lasts: at the end of a battle all timers go to others, but statuses stay.</summary>
    protected STimer Timer => timer ??= TimerManager.inst.PopSTimer();

    /// <summary>Begins, or deals with the one that was just combined into it. Answers a status that goes on to the others of the enemy.</summary>
    public abstract BaseEffect Trigger(EnemyXImpact impact);

    public virtual void Stop()
    {
        if (timer != null)
            TimerManager.inst.StopTimer(ref timer);
        _OnEffectStop?.Invoke(this);
        if (Release() is { } other)
            EndOther(other);
        mulDamage = mulTime = 1;
        (raduvizoZImpact, Source) = (null, null);
    }

    public virtual void AddEffect(BaseEffect effect) => combineEffect ??= effect;

    public virtual bool IsCanCombine(BaseEffect other)
    {
        var (lower, higher) = Index < other.Index ? (this, other) : (other, this);
        return Array.IndexOf(combines[lower.Index], higher.Kind) >= 0;
    }

    /// <summary>Lets go of the other one without ending it.</summary>
    protected BaseEffect Release()
    {
        var other = combineEffect;
        combineEffect = null;
        return other;
    }

    protected static void EndOther(BaseEffect other)
    {
        other.Stop();
        EffectManager.Inst.PushEffect(other, checkDuplicate: false);
    }

    /// <summary>Both end in one blow.</summary>
    protected void Burst(float damage, float hop, COMBINE_EFFECT mark)
    {
        var (impact, source) = (raduvizoZImpact, Source);
        Stop();
        if (impact.TakeDamage((int)damage, source) <= 0)
            return;
        impact.RunTakeDamageAnim(hop);
        impact.AttachVFXEffect(mark, MarkTime);
    }

    /// <summary>Both end in an area around the enemy.</summary>
    protected void Explode(string area, float damage, float time = 0, float effectDamage = 0)
    {
        var (at, source) = (raduvizoZImpact.Transform.Position, Source);
        Stop();
        var blast = PoolUtils.Spawn<AOEDamage>(area, at);
        (blast.Damage, blast.EffectTime, blast.EffectDamage, blast.Source) = (damage, time, effectDamage, source);
        blast.Trigger();
    }
}
