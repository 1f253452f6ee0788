/*
 * Schedules a series of spear throws over four slots behind the ship; each goes from a circle,
 * through a waiting spear, to a flight that ends in a blast. The holder of the slots trails the
 * ship, and a spear leaves it for its flight and is put back before it appears again. At the
 * highest level four more throws end in crosses, whose arms hurt and freeze through OnHit. Build
 * takes the skill as an argument, so a derived skill can use the same scene with its own count,
 * sizes and hit handling.
 */
using Torvane.Torm.Utilitys;
using static Torvane.AOEDamage;

namespace Torvane;

/// <summary>Circles light up behind the ship, spears form in them and fly. At last four more burst into crosses.</summary>
public class IceSpearsSkill : TimedSkill
{
    protected const int ICE_EXPLOSION = 0, ICE_CROSS_EXPLOSION = 1;
    /// <summary>
    /// FIRE_DISTANCE is travelled in FLY_TIME; Aiming is the pause between a spear's appearance and
    /// its flight.
    /// </summary>
    const float ACCUMULATE_TIME = 1.2f, CAST_TIME = 0.4f, FIRE_DISTANCE = 6.5f, FLY_TIME = 0.3f, Aiming = 0.3f, ShortFlight = 0.85f, Gone = 0.4f, Follows = 8;

    /// <summary>
    /// Indexed by SkillLevel; the highest entry does not include the four crosses that Plan adds.
    /// </summary>
    static readonly int[] counts = [4, 4, 8, 12, 16, 16];

    /// <summary>Behind the ship.</summary>
    static readonly Vector2[] slots = [new(-0.6f, -0.9f), new(0.6f, -0.9f), new(-1.5f, -0.5f), new(1.5f, -0.5f)];

    public Transform spearParents;
    /// <summary>
    /// This array, spearCastVfxs, spearVfxs and slots share one index, the slot number, and must
    /// keep the same length.
    /// </summary>
    public Transform[] spearTfs = [];
    public Particles[] spearCastVfxs = [];

    /// <summary>A breath of frost lies round the ship as long as it calls spears.</summary>
    public Particles castSpellParticle;

    public VFXController[] spearVfxs = [];

    protected virtual int fireNum => counts[SkillLevel];

    protected override void Prepare()
    {
        // The arms live inside the pooled blasts, so the handler is attached once to each copy
        // here rather than at every burst.
        foreach (var cross in objCon.Data[ICE_CROSS_EXPLOSION])
            foreach (var arm in cross.Tf.Host.Get<IceCrossVFX>().Collider2Ds)
                arm._OnTriggerEnter2D = OnHit;
        // SizeBlasts is virtual, so a derived skill's version is the one that runs.
        updateProperty = SizeBlasts;
    }

    protected virtual void SizeBlasts()
    {
        Size(ICE_EXPLOSION);
        Size(ICE_CROSS_EXPLOSION);
    }

    protected override void Plan()
    {
        At(0, () => castSpellParticle.Play());
        // Throws start 0.4 seconds apart, so a slot comes round again after 1.6. Its spear appears
        // at 1.2, flies at 1.5, bursts at 1.8 and has shrunk away by 2.2, well before its next
        // appearance at 2.8.
        for (var i = 0; i < fireNum; i++)
            Throw(i % slots.Length, i * CAST_TIME, Aiming, ICE_EXPLOSION);
        // With 16 throws the last starts at 6 and bursts at 7.8, so an end of 8.1 lies just behind
        // it.
        var end = fireNum * CAST_TIME + 1.7f;
        if (SkillLevel >= MAX_LEVEL)
            for (var spear = 0; spear < slots.Length; spear++)
                Throw(spear, end - 0.15f, Aiming - 0.1f, ICE_CROSS_EXPLOSION);
        At(end + SkillData.WaitTime, StopActivation);
    }

    protected override void StopActivation()
    {
        base.StopActivation();
        castSpellParticle.Stop();
        for (var i = 0; i < spearTfs.Length; i++)
            PutBack(i);
    }

    /// <summary>
    /// Closes a share of the gap each step, 16 percent at a step of 0.02 seconds, so the spears lag
    /// softly. The cap at 1 keeps a long step from overshooting.
    /// </summary>
    protected override void OnPhysicsStep() => spearParents.Position += (Ship - spearParents.Position) * Math.Min(1, Follows * Time.Delta);

    protected virtual void OnHit(Collider other, SceneObject arm, Body body)
    {
        // Only a target that Hit returns is frozen; for anything else it gives null.
        if (Hit(other, IDamageable.HitImpactType.ExplodeSpecial) is { } target)
            target.StartEffect(EFFECT.FREEZE, SkillData.EffectTime, SkillData.Damage);
    }

    void Throw(int spear, float at, float aiming, int blast)
    {
        At(at, () => spearCastVfxs[spear].Restart());
        At(at + ACCUMULATE_TIME, () => Appear(spear));
        At(at + ACCUMULATE_TIME + aiming, () => SpearProjectile(spear, blast));
    }

    void Appear(int spear)
    {
        // The spear may still hang where it last burst, so it must return to its slot before it is
        // shown.
        PutBack(spear);
        var transform = spearTfs[spear];
        transform.Host.SetActive(true);
        transform.LocalScale = default;
        transform.ScaleTo(1, 0.15f).With(Ease.OutBack);
        SoundManager.Instance.PlaySoundFx("Run Pipe", 0.7f, 0, 1 + 0.12f * spear);
    }

    void SpearProjectile(int spear, int blast)
    {
        var transform = spearTfs[spear];
        // Leaves the trailing holder, or the ship's movement would bend the flight.
        transform.SetParent(Transform);
        // The inner pair flies 6.5 units and the outer pair 5.525. Starting from -0.9 and -0.5,
        // they burst about 5.6 and 5 units ahead of where the ship's slots were.
        transform.MoveTo(transform.Position + new Vector2(0, FIRE_DISTANCE * (spear < 2 ? 1 : ShortFlight)), FLY_TIME).With(Ease.Linear).Then(() =>
        {
            ShowNext(blast, transform.Position);
            SoundManager.Instance.PlaySoundFx("Run Glass", 0.8f);
            spearVfxs[spear].Stop(VFXController.STOP_TYPE.TRAIL_REMAIN);
            transform.ScaleTo(0, Gone);
        });
    }

    void PutBack(int spear)
    {
        var transform = spearTfs[spear];
        // Stopping the tween comes first: a flight left running would move the spear out of its
        // slot again, and its Then would still set off a blast.
        Tweens.Stop(transform);
        transform.Host.SetActive(false);
        // The world position is given up on purpose, since the slot is set in the holder's own
        // space next.
        transform.SetParent(spearParents, keepWorld: false);
        transform.LocalPosition = slots[spear];
    }

    [Template("Run/IceSpears")]
    static SceneObject Build() => Build(new IceSpearsSkill());

    internal static SceneObject Build(IceSpearsSkill skill)
    {
        var ice = StatusTemplates.Of(EFFECT.FREEZE);
        var holder = new SceneObject("Spears");
        skill.spearParents = holder.Transform;
        skill.spearTfs = new Transform[slots.Length];
        skill.spearCastVfxs = new Particles[slots.Length];
        skill.spearVfxs = new VFXController[slots.Length];
        for (var i = 0; i < slots.Length; i++)
        {
            // Starts inactive, as Appear is what shows it.
            var spear = new SceneObject("Spear", at: slots[i], active: false)
            {
                new SpriteRenderer("run/shots/frost") { Size = new(0.5f, 1.3f), Order = 6 },
                new TrailRenderer("engine/trail", 0.3f) { Lifetime = 0.18f, Color = ice.Fade(0.6f), Order = 5 },
            };
            // A breath of cold hangs where it has flown; the gleam round it ends with it.
            var breath = new Particles("engine/smoke")
            {
                RateOverDistance = 5, From = Emitter.Circle(0.12f), Lifetime = (0.5f, 0.9f),
                Speed = (0, 0.2f), Size = (0.3f, 0.55f), Angle = (0, 360), Look = ShipModel.Light, Order = 4,
                Colors = new Gradient(Color.White, ice).Fade((0, 0.35f), (1, 0)),
            };
            var gleam = new Particles("engine/star")
            {
                Rate = 14, From = Emitter.Box(0.5f, 1.2f), Lifetime = (0.2f, 0.4f), Speed = 0, Size = (0.1f, 0.24f),
                InWorld = false, Look = ShipModel.Light, Order = 7, Colors = new Gradient(Color.White, ice),
            };
            spear.Add(skill.spearVfxs[i] = new() { MainParticle = breath, ObjectParticle = [gleam] });
            spear.Add(new SceneObject("Breath") { breath, new SceneObject("Gleam") { gleam } });
            skill.spearTfs[i] = spear.Transform;
            // A single particle that outlasts the gathering by 0.2 seconds, so the circle is still
            // fading as the spear appears in it. It plays only when Throw restarts it.
            skill.spearCastVfxs[i] = new("effects/frost")
            {
                Loop = false, PlayOnEnable = false, Bursts = [new(1)], From = Emitter.Circle(), Speed = 0,
                Lifetime = ACCUMULATE_TIME + 0.2f, Size = 1, Spin = 140, InWorld = false, Order = 4,
                Sizes = new() { { 0, 0.2f }, { 0.3f, 1 }, { 1, 0.8f } },
                Colors = new Gradient(Color.White, ice).Fade((0, 0), (0.3f, 0.9f), (0.9f, 0.9f), (1, 0)),
            };
            holder.Add(spear);
            // The circle is a sibling of the spear, not its child: it has to show while the spear
            // is hidden and stay behind when it flies.
            holder.Add(new SceneObject("Circle", at: slots[i]) { skill.spearCastVfxs[i] });
        }
        skill.castSpellParticle = new("effects/frost")
        {
            PlayOnEnable = false, Rate = 1.5f, From = Emitter.Circle(), Speed = 0, Lifetime = 1.4f,
            Size = 2.3f, Spin = 50, InWorld = false, Look = ShipModel.Light, Order = 3,
            Colors = new Gradient(ice, ice).Fade((0, 0), (0.5f, 0.35f), (1, 0)),
        };
        holder.Add(new SceneObject("Frost", at: new(0, -0.16f)) { skill.castSpellParticle });
        var cross = SkillParts.Blast("Cross", ice, Freezing());
        // Must be added before the pool is made from this blast, because Prepare looks for the
        // component on each pooled copy.
        IceCrossVFX.AddTo(cross);
        skill.acFire = ["Run Organ"];
        // The pools stand in the order of ICE_EXPLOSION and ICE_CROSS_EXPLOSION.
        var arm = SkillParts.Arm(skill, null, (SkillParts.Blast("Ice", ice, Freezing()), 8), (cross, 6));
        arm.Add(holder);
        return arm;

        // Makes a new component on each call, since the two blasts cannot share one.
        static AOEDamage Freezing() => new() { effects = [new(EFFECT.FREEZE, 1, 1)] };
    }
}
