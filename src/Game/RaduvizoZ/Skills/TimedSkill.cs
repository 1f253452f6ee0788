using static Torvane.AOEDamage;

namespace Torvane;

/// <summary>A skill that is used once in each cooldown. What it does in the seconds after that stands in its plan.</summary>
public abstract class TimedSkill : RaduvizoZSkill
{
    protected const float Hop = 0.2f;
    const int UsualBox = 8;

    /// <summary>Of its shots, where they are those that all ships fire.</summary>
    public Picture picture;

    protected Transform characterTF;
    protected STimer shootTimer, skillTimer;

    readonly List<STimerData> plan = [];

    public override int SkillLevel
    {
        get => base.SkillLevel;
        set
        {
            base.SkillLevel = value;
            if (value is >= 0 and <= MAX_LEVEL)
                SetLevel(value);
        }
    }

    protected Vector2 Ship => characterTF.Position;

    protected int Damage => (int)SkillData.Damage;

    /// <summary>Of a status, from 0 to 1.</summary>
    protected float Chance => SkillData.EffectHIT / 100;

    /// <summary>A drone sets its skill up each time it comes; what it needs is made once.</summary>
    public override void Initialize(Transform characterTF)
    {
        this.characterTF = characterTF;
        if (shootTimer != null)
            return;
        (shootTimer, skillTimer) = (TimerManager.inst.PopSTimer(), TimerManager.inst.PopSTimer());
        objCon?.OnInit();
        Prepare();
        SkillLevel = 0;
    }

    public override void SkillExecute() => shootTimer.Start(SkillData.CoolDown, SkillActivation, isLoop: true);

    public override void SkillActivation()
    {
        base.SkillActivation();
        if (plan.Count > 0)
            skillTimer.Start(plan);
    }

    public override void OnActivationLevelUp()
    {
        plan.Clear();
        Plan();
        // In the order in which they were named, where several come at once.
        STimerData[] inTime = [.. plan.OrderBy(static step => step.Time)];
        plan.Clear();
        plan.AddRange(inTime);
    }

    public override void Stop()
    {
        shootTimer.Stop();
        StopActivation();
    }

    /// <summary>Ends what the present use still does.</summary>
    protected virtual void StopActivation() => skillTimer.Stop();

    /// <summary>Once, when its objects are there.</summary>
    protected virtual void Prepare() { }

    /// <summary>Counts and sizes that a level brings.</summary>
    protected virtual void SetLevel(int level) { }

    /// <summary>Names what each use does, with <see cref="At"/>. It is asked anew after each change of level.</summary>
    protected virtual void Plan() { }

    protected void At(float time, Action step) => plan.Add(new(time, step));

    protected static void Later(float seconds, Action call) => TimerManager.inst.WaitForTime(seconds, call);

    protected void Listen(int kind, Action<Collider, SceneObject, Body> hit)
    {
        foreach (var one in objCon.Data[kind])
            one.Col2D._OnTriggerEnter2D = hit;
    }

    /// <summary>Sends the next of a kind on its way.</summary>
    protected SkillObjContainer Launch(int kind, Vector2 at, float turn = 0)
    {
        var shot = objCon.Pop(kind);
        shot.Tf.ShowAt(at, turn);
        shot.RgBody.Velocity = shot.Tf.Up * (SkillData.Speed * AMPLIFY_SPEED);
        objCon.Push(kind, shot);
        return shot;
    }

    /// <summary>Shows the next of a kind, and hides it after a while.</summary>
    protected SkillObjContainer ShowNext(int kind, Vector2 at, float turn = 0)
    {
        var next = objCon.Pop(kind);
        next.Tf.ShowAt(at, turn);
        objCon.Push(kind, next);
        return next;
    }

    /// <summary>One of the shots that all ships fire.</summary>
    protected BulletController Shoot(Vector2 at, float turn, int type = 0, string pool = "BullPlayer")
    {
        var bullet = PoolUtils.Spawn<BulletController>(pool, at, turn);
        bullet.setBull(-1, UsualBox, SkillData.Damage, SkillData.Speed, type: type);
        bullet.mSpriteRenderer.Picture = picture;
        return bullet;
    }

    /// <summary>Hurts an enemy that an object of the skill has touched; answers nothing where it was none.</summary>
    protected IDamageable Hit(Collider touched, IDamageable.HitImpactType impact, float share = 1)
    {
        if (touched.Host.Layer != Layers.Enemy || touched.Host.GetIDamageable(true) is not { } target)
            return null;
        target.TakeDamage((int)(SkillData.Damage * share), null);
        target.SpawnHitImpact(impact, 1);
        target.RunTakeDamageAnim(Hop);
        return target;
    }

    protected void TryEffect(IDamageable target, float chance, EFFECT effect, float share = 1)
    {
        if (target != null && Utilities.PercentRandom(chance))
            target.StartEffect(effect, SkillData.EffectTime, SkillData.Damage * share);
    }

    /// <summary>Gives areas the present figures. Their pictures grow along from the scale that they had at first.</summary>
    protected void Size(int kind, bool withDamage = true)
    {
        var scale = GetAOEIncreasingRate(1);
        foreach (var one in objCon.Data[kind])
        {
            Size(one.AOEDamage, withDamage);
            one.Tf.LocalScale = new(scale);
        }
    }

    protected void Size(AOEDamage area, bool withDamage = true)
    {
        if (withDamage)
            area.Damage = SkillData.Damage;
        (area.AOERange, area.EffectHit, area.EffectTime, area.EffectDamage) = (SkillData.AOERange, Chance, SkillData.EffectTime, SkillData.Damage);
    }
}
