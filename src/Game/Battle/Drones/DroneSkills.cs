/*
 * Fits skills of the ship to drones by subclassing them and swapping their figures. Each skill's
 * constructor puts a MinishipSkillSO in SkillData, which reads the figures of the named arm and
 * answers from its own arrays. Set can then overwrite damage and cooldown with those of the drone.
 * Where a skill is too big or depends on its level, the subclass overrides that step too.
 */
namespace Torvane;

/// <summary>The figures of a skill that a drone brings along: nothing that the ship of a run has learned counts here.</summary>
public sealed class MinishipSkillSO : RaduvizoZSkillSO
{
    /// <summary>The waves of other modes are not as dense as those of a run.</summary>
    internal const float Small = 0.5f;

    public override float Damage => At(Damages);
    public override float Speed => At(Speeds);
    public override float EffectTime => At(EffectTimes);
    public override float EffectHIT => At(EffectHits);
    public override float CoolDown => At(CoolDowns);
    public override float AOERange => At(AOERanges) * Small;

    public MinishipSkillSO(string arm) => Read(arm);

    /// <summary>These the drone gives.</summary>
    public void Set(float damage, float coolDown)
    {
        // Every level gets the same value, so the level at which the skill runs makes no
        // difference to these two figures.
        Array.Fill(Damages, damage);
        Array.Fill(CoolDowns, coolDown);
    }
}

public sealed class Miniship11Skill : DefendSquadSkill
{
    /// <summary>Rings go out from the ship as long as the squad comes.</summary>
    public Particles callSupportParticle;

    public Miniship11Skill() => (SkillData, fan) = (new MinishipSkillSO("DefendSquad"), [(-70, 200), (70, 200)]);

    internal static SceneObject Build()
    {
        // Looped, so that a single Play in SkillActivation keeps the rings coming until
        // StopActivation.
        var call = SkillParts.Wave("engine/ring", Color.Hex("#5FDCFF"), 2.6f, 0.9f, 0.6f);
        (call.Loop, call.Duration) = (true, 1);
        // The particles go to the skill as a field and into the tree as a child: the first lets it
        // start and stop them, the second gives them a place in the scene.
        var arm = Build(new Miniship11Skill { callSupportParticle = call });
        arm.Add(new SceneObject("Call") { call });
        return arm;
    }

    public override void SkillActivation()
    {
        base.SkillActivation();
        callSupportParticle.Play();
    }

    protected override void StopActivation()
    {
        base.StopActivation();
        callSupportParticle.Stop();
    }

    protected override void OnPhysicsStep()
    {
        base.OnPhysicsStep();
        // Set anew at each physics step, so the rings stay around the ship and not around the
        // drone that carries the skill.
        callSupportParticle.Transform.Position = Ship;
    }

    /// <summary>
    /// Ignores the level: the rate stays 1, leaving the damage as the figures give it.
    /// </summary>
    protected override void SetLevel(int level) => missileDamageRate = 1;
}

public sealed class Miniship12Skill : IceSpearsSkill
{
    public Miniship12Skill() => SkillData = new MinishipSkillSO("IceSpears");
}

public sealed class Miniship13Skill : ElectricBallProtectionSkill
{
    public Miniship13Skill() => SkillData = new MinishipSkillSO("ElectricBallProtection");
}

public sealed class Miniship14Skill : MeteorShowerSkill
{
    public Miniship14Skill() => SkillData = new MinishipSkillSO("MeteorShower");

    /// <summary>
    /// Fixed for any level: 40 meteors, 0.12 apart.
    /// </summary>
    protected override void SetLevel(int level) => (numOfMeteors, betweenMeteorTime) = (40, 0.12f);
}

public sealed class Miniship15Skill : CriticalSwordWeapon
{
    public Miniship15Skill() => SkillData = new MinishipSkillSO("CriticalSword");

    protected override void Prepare()
    {
        // The base goes first, then all four hit boxes shrink to half, in keeping with the halved
        // AOERange.
        base.Prepare();
        foreach (var box in new[] { rightBox, leftBox, midBox, strongBox })
            box.Transform.LocalScale = new(MinishipSkillSO.Small);
    }

    protected override void OnHit(Collider other, SceneObject hitBox, Body body) => Hit(other, IDamageable.HitImpactType.ExplodeSpecial);
}
