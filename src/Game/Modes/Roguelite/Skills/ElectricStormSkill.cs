/*
 * Runs a storm cloud that hops to random places and strikes whoever is near. Plan sets the whole
 * course beforehand: Create shows the cloud, hops and hunts overlap, and End lets it drift off or,
 * at the highest level, blow up. Hunt refills the shared target list and DealDamage strikes from
 * it, which is why the cloud can go on striking its last victims while it leaves. Every course
 * closes in StopActivation, which also silences the loop that Create starts.
 */
using static Torvane.AOEDamage;

namespace Torvane;

/// <summary>A cloud that hops about and picks its victims. At last it ends in a blast.</summary>
public sealed class ElectricStormSkill : TimedSkill
{
    const int EXPLOSION = 0, Hops = 5;
    const float moveTime = 0.3f, Leaving = 0.6f;

    static readonly Vector2 away = new(0, 20);

    public SceneObject storm, fury;

    TargetDetection<IDamageable> targetDetection;
    /// <summary>
    /// Kept between beats: Hunt refills it, and the strikes on the way out use what the last hunt
    /// left.
    /// </summary>
    readonly List<IDamageable> targets = [];

    public override int Id => 14;

    /// <summary>
    /// Drawn anew at each reading, so each hop gets its own place when it begins, not when it is
    /// planned.
    /// </summary>
    static Vector2 RandomPosition => new(Rand.Range(-3, 3), Rand.Range(-3f, 5.5f));

    protected override void Prepare() => updateProperty = () => Size(EXPLOSION);

    protected override void SetLevel(int level)
    {
        // Made anew for each level, as its figure goes in through the constructor: 3 up to level
        // 3, 6 from level 4.
        targetDetection = new([ENEMY_LAYER], null, level < 4 ? 3 : 6);
        fury.SetActive(level >= MAX_LEVEL);
    }

    protected override void Plan()
    {
        // The beat must be above zero, since both striking loops move forward only by it.
        var (wait, beat) = (SkillData.WaitTime, SkillData.DamagingInterval);
        At(0, Create);
        for (var i = 1; i <= Hops; i++)
            At(i * wait, () => storm.Transform.MoveTo(RandomPosition, moveTime).With(Ease.Linear));
        // The place where the cloud appears and its five hops get one wait each. With a wait of 1
        // and a beat of 0.5 the end is at 6, with hunts from 0.5 to 5.5 and, below the highest
        // level, parting strikes at 6 and 6.5.
        var end = (Hops + 1) * wait;
        for (var at = beat; at < end; at += beat)
            At(at, Hunt);
        At(end, End);
        // On its way out it strikes those whom it found last.
        for (var at = end; SkillLevel < MAX_LEVEL && at < end + Leaving; at += beat)
            At(at, DealDamage);
    }

    protected override void StopActivation()
    {
        base.StopActivation();
        Tweens.Stop(storm.Transform);
        storm.SetActive(false);
        audioHelper.StopLoopSfx();
    }

    void Create()
    {
        // A movement left from an earlier cloud would otherwise drag the new one away from its
        // place.
        Tweens.Stop(storm.Transform);
        storm.Transform.ShowAt(RandomPosition);
        audioHelper.PlayLoopSfx(0.3f, "Run Storm");
    }

    void Hunt()
    {
        targetDetection.CheckTargets(storm.Transform.Position, SkillData.AOERange, targets);
        DealDamage();
    }

    void DealDamage()
    {
        // Needed before every strike, because on the way out the list isn't refilled and its
        // targets may have died or been switched off since.
        targets.RemoveAll(static target => target.Hp <= 0 || !target.Transform.Host.Active);
        foreach (var target in targets)
        {
            target.RunTakeDamageAnim(Hop);
            Crackle(target.Transform);
            Bolt(storm.Transform, target.Transform);
            // Animation, sparks and bolt come with every strike; the chance decides only whether
            // the effect and its damage are brought.
            if (Utilities.PercentRandom(Chance))
                Bring(target, EFFECT.ZAP, 1, SkillData.Damage);
        }
        if (targets.Count > 0)
            SoundManager.Instance.PlaySoundFx("Zap", 0.6f, 0.1f);
    }

    void End()
    {
        if (SkillLevel < MAX_LEVEL)
        {
            // StopActivation waits until the cloud has arrived, so it stays visible and loud on
            // its way out.
            storm.Transform.MoveTo(away, Leaving).With(Ease.InQuad).Then(StopActivation);
            return;
        }
        // The blast takes the cloud's place, so it must be shown before StopActivation hides the
        // cloud.
        ShowNext(EXPLOSION, storm.Transform.Position);
        SoundManager.Instance.PlaySoundFx("Run Overload");
        StopActivation();
    }

    [Template("Run/ElectricStorm")]
    static SceneObject Build()
    {
        // Made apart because it is needed twice: the skill plays through it, and the arm has to
        // hold it as a component.
        var helper = new WKAudioHelper();
        // Fury is a child of the storm: SetLevel switches it by level, and it still vanishes
        // whenever the cloud does.
        SceneObject fury = Sparks("Fury", 14, 0.8f, Color.White), storm = new("Storm", active: false)
        {
            fury,
            new Particles("engine/smoke")
            {
                Rate = 16, From = Emitter.Circle(0.5f), Lifetime = (0.5f, 0.9f), Speed = 0.2f,
                Size = (0.8f, 1.3f), Spin = (-40, 40), InWorld = false, Order = 8,
                Colors = new Gradient(Color.Hex("#7C88C8"), Color.Hex("#2A3468")).Fade((0, 0), (0.3f, 0.7f), (1, 0)),
            },
            Sparks("Sparks", 9, 0.4f, StatusTemplates.Of(EFFECT.ZAP)),
        };
        var arm = SkillParts.Arm(new ElectricStormSkill { storm = storm, fury = fury, audioHelper = helper, acFire = ["Run Storm Comes"] },
            null, (SkillParts.Blast("Blast", StatusTemplates.Of(EFFECT.ZAP)), 2));
        arm.Add(storm);
        arm.Add(helper);
        return arm;

        static SceneObject Sparks(string name, float rate, float radius, Color color) => new(name)
        {
            new Particles("engine/bolt")
            {
                // So short a life makes them flicker: even at 14 a second and 0.12 each, fewer
                // than two are there at once on average.
                Rate = rate, From = Emitter.Circle(radius), Lifetime = (0.06f, 0.12f), Speed = 0, Size = (0.6f, 1.1f),
                Angle = (0, 360), InWorld = false, Order = 9, Colors = SkillParts.Fading(color, 1),
            },
        };
    }
}
