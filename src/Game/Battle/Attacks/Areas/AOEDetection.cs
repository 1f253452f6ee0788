namespace Torvane;

/// <summary>
/// A blast in a circle, or a row of them: at once, again and again, or as a ring that grows. It plays its effects, hurts on a schedule, and
/// goes after a while. What a blast does to its targets is the subclass's.
/// </summary>
public abstract class AOEDetection<T> : Component where T : class
{
    /// <summary>In the last one each target is hit once, by the first blast that reaches it.</summary>
    public enum TYPE { SINGLE_EXPLODE, MULTIPLE_EXPLODE, INCREASE_MULTIPLE_EXPLODE, INCREASE_SINGLE_EXPLODE }

    public TYPE type;
    public float Damage;                          // of the whole; a type with several full hits shares it out
    public float AOERange = 1.5f;
    public float existTime = 1.5f;
    public int numOfExplode;
    public float timeExplode;                     // seconds over which they are spread
    public Transform explodeTF;                   // the centre; its own object without one
    public Particles[] particleSystems = [];
    public IDamageable.HitImpactType hitImpactType = IDamageable.HitImpactType.None;
    public bool autoTrigger = true;               // whenever it is shown
    public bool autoPushToPool;
    public Action ReleaseAction;

    protected readonly List<T> targets = [], oldTargets = [];
    protected TargetDetection<T> targetDetection;
    int life;

    /// <summary>Those of the latest blast.</summary>
    public IReadOnlyList<T> Targets => targets;

    protected Vector2 Centre => (explodeTF ?? Transform).Position;

    protected override void OnWake() => ReleaseAction ??= () => PoolUtils.Despawn(Transform, false);

    protected override void OnEnabled()
    {
        life++;
        if (autoTrigger)
        {
            Trigger();
            return;
        }
        foreach (var effect in particleSystems)
        {
            effect.Stop();
            effect.Clear();
        }
    }

    public virtual void Trigger()
    {
        var started = life;
        TimerManager.inst.WaitForTime(existTime, () =>
        {
            if (started == life)
                End();
        });
        foreach (var effect in particleSystems)
            if (!effect.IsPlaying)
                effect.Play();
        if (type == TYPE.SINGLE_EXPLODE)
        {
            DealDamage((int)Damage, AOERange);
            return;
        }
        var blast = 0;
        TimerManager.inst.TriggerLoopAction(() =>
        {
            // One that is shown again elsewhere has nothing to do with these any more.
            if (started == life && !IsDestroyed)
                Explode(++blast);
        }, timeExplode / Math.Max(1, numOfExplode), numOfExplode);
    }

    protected abstract void DealDamage(int damage, float aoeRange);

    protected void FindTargets(float aoeRange)
    {
        targetDetection.CheckTargets(Centre, aoeRange, targets);
        if (type != TYPE.INCREASE_SINGLE_EXPLODE)
            return;
        targets.RemoveAll(oldTargets.Contains);
        oldTargets.AddRange(targets);
    }

    void Explode(int blast)
    {
        var share = type switch
        {
            TYPE.MULTIPLE_EXPLODE => (int)Damage / numOfExplode,
            TYPE.INCREASE_MULTIPLE_EXPLODE => (int)(Damage / numOfExplode),
            _ => (int)Damage,
        };
        DealDamage(share, type == TYPE.MULTIPLE_EXPLODE ? AOERange : AOERange * blast / numOfExplode);
    }

    void End()
    {
        if (IsDestroyed)
            return;
        oldTargets.Clear();
        if (autoPushToPool)
            ReleaseAction();
        Host.SetActive(false);
    }
}
