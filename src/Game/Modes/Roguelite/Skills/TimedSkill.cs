using Torvane.Torm.Utilitys;
using static Torvane.AOEDamage;

namespace Torvane;

/// <summary>A skill that is used once in each cooldown. What it does in the seconds after that stands in its plan.</summary>
public abstract class TimedSkill : RaduvizoZSkill
{
    protected const float Hop = 0.2f;
    const int UsualBox = 8;

    /// <summary>How large its shots are, by level: each card is seen in the sky, the last one most. The first are those of a level 0.</summary>
    static readonly float[]
        shots = [1, 1, 1.1f, 1.2f, 1.35f, 1.7f], bullets = [1, 1, 1.1f, 1.2f, 1.3f, 1.45f], bolts = [0.5f, 0.5f, 0.58f, 0.66f, 0.76f, 0.95f];

    protected Transform characterTF;
    protected STimer shootTimer, skillTimer;

    readonly List<STimerData> plan = [];
    Action count;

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

    /// <summary>How likely a hit leaves a status, from 0 to 1.</summary>
    protected float Chance => SkillData.EffectHIT / 100;

    /// <summary>The other skills on board; nothing on the range.</summary>
    protected static RaduvizoZCallSkill.Post Board => RaduvizoZEvent.ReadPost<RaduvizoZCallSkill.Post>();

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
        WKDebug.Log(DevId.Torm, $"{Arm} Stop");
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
        // A gun has its last level early in a run, and would hit more with larger ones.
        shot.Tf.LocalScale = new(SkillType == TYPE.ACTIVE ? shots[SkillLevel] : 1);
        shot.Col2D.col.On = true;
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

    /// <summary>It touches nobody any more, but is seen for another moment.</summary>
    protected static void Retire(SceneObject shot, float seconds)
    {
        var shape = shot.Get<Collider>();
        shape.On = false;
        Later(seconds, () =>
        {
            // It may have been sent off anew.
            if (!shape.On)
                shot.SetActive(false);
        });
    }

    /// <summary>One of the shots that all ships fire.</summary>
    protected BulletController Shoot(Vector2 at, float turn, int type = 0, string pool = "BullPlayer")
    {
        var bullet = PoolUtils.Spawn<BulletController>(pool, at, turn);
        bullet.setBull(-1, UsualBox, SkillData.Damage, SkillData.Speed, type: type);
        bullet.mSpriteRenderer.Picture = SkillData.SkillSprite;
        bullet.SetScaleFade(1, bullets[SkillLevel]);
        bullet.onHitTarget = count ??= () => Dealt += SkillData.Damage;
        return bullet;
    }

    /// <summary>Hurts an enemy that an object of the skill has touched; answers nothing where it was none.</summary>
    protected IDamageable Hit(Collider touched, IDamageable.HitImpactType impact, float share = 1)
    {
        if (touched.Host.Layer != Layers.Enemy || touched.Host.GetIDamageable(true) is not { } target)
            return null;
        Hurt(target, impact, share);
        return target;
    }

    protected void Hurt(IDamageable target, IDamageable.HitImpactType impact, float share = 1)
    {
        target.TakeDamage((int)(SkillData.Damage * share), Host);
        target.SpawnHitImpact(impact, 1);
        target.RunTakeDamageAnim(Hop);
    }

    /// <summary>True where chance was with it.</summary>
    protected bool TryEffect(IDamageable target, float chance, EFFECT effect, float share = 1)
    {
        if (target == null || !Utilities.PercentRandom(chance))
            return false;
        Bring(target, effect, SkillData.EffectTime, SkillData.Damage * share);
        return true;
    }

    /// <summary>A status that counts as the skill's own.</summary>
    protected void Bring(IDamageable target, EFFECT effect, float time, float damage)
    {
        if (target is EnemyXImpact enemy)
            enemy.Attacker = Host;
        target.StartEffect(effect, time, damage);
    }

    /// <summary>The weapon is silent for as long as any skill wants it so.</summary>
    protected void HoldWeapon(bool isHeld) => Board?.ActivateMainWeapon(this, !isHeld);

    protected static void Heal()
    {
        ShipStatsManager.Instance.Heal(1);
        SoundManager.Instance.PlaySoundFx("Heal");
    }

    /// <summary>Goes with the ship and turns around it, in each physics step.</summary>
    protected void Circle(Transform holder)
    {
        holder.Position = Ship;
        holder.Rotation += SkillData.Speed * 60 * Time.Delta;
    }

    /// <summary>From straight up, to the left.</summary>
    protected static float AngleTo(Vector2 target, Vector2 from) => WKUtils.ShortWay(WKUtils.Get2DRotationToward(target, from));

    internal static IDamageable Nearest(Vector2 to, List<IDamageable> among)
    {
        IDamageable nearest = null;
        var least = float.MaxValue;
        foreach (var one in among)
            if (Vector2.DistanceSquared(to, one.Transform.Position) is var distance && distance < least)
                (nearest, least) = (one, distance);
        return nearest;
    }

    protected void Bolt(Transform from, Transform to, float seconds = 0.08f, Action then = null) =>
        PoolUtils.Spawn<ThunderLightning>("Lightning", from.Position).Setup(from, to, bolts[SkillLevel], Vector2.One, seconds, then);

    protected static void Crackle(Transform on) => PoolUtils.Spawn<WKChainBullet_Hit>("ThunderHit", on.Position).Follow(on);

    /// <summary>Gives areas the present figures. They are seen as large as they are.</summary>
    protected void Size(int kind, bool withDamage = true)
    {
        var scale = GetAOEIncreasingRate(SkillData.AOERanges[0]);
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
        (area.AOERange, area.EffectHit, area.EffectDamage) = (SkillData.AOERange, Chance, SkillData.Damage);
        // Where the figures have none, the area's own time stands.
        if (SkillData.EffectTimes.Length > 0)
            area.EffectTime = SkillData.EffectTime;
    }
}
