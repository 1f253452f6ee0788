/*
 * Each use launches one missile to either side of the ship and hands both to a steering helper,
 * which moves on with each physics step. A missile that touches an enemy is hidden, and the next
 * blast of the pool is shown in its place; the hit itself deals no damage. At the last level,
 * those whom the blast caught get a second blast each after a short delay.
 */
using static Torvane.AOEDamage;

namespace Torvane;

/// <summary>Two hounds that bank and find the nearest. At last whoever they hit explodes once more.</summary>
public sealed class TrackingMissileSkill : TimedSkill
{
    const int BULLET = 0, EXPLOSION = 1;
    const float Aside = 1, Below = 0.5f, Angle = 60, Turn = 220, Again = 0.4f;

    readonly Missiles missiles = new();

    public override int Id => 2;

    public override void SkillActivation()
    {
        base.SkillActivation();
        // A positive angle turns left, so side -1 starts one unit left of the ship at +60 degrees
        // and side 1 mirrors it: the two set out away from each other.
        foreach (var side in new[] { -1, 1 })
            missiles.Steer(Launch(BULLET, Ship + new Vector2(side * Aside, -Below), -side * Angle), Turn);
    }

    protected override void Prepare()
    {
        Listen(BULLET, OnHit);
        updateProperty = () => Size(EXPLOSION);
    }

    protected override void SetLevel(int level)
    {
        foreach (var blast in objCon.Data[EXPLOSION])
            blast.Tf.Find("Heat").Host.SetActive(level >= 3);
    }

    protected override void StopActivation()
    {
        base.StopActivation();
        missiles.HideAll();
    }

    protected override void OnPhysicsStep() => missiles.Step();

    void OnHit(Collider other, SceneObject missile, Body body)
    {
        if (other.Host.Layer != Layers.Enemy)
            return;
        missile.SetActive(false);
        var blast = Explode(missile.Transform.Position);
        // Targets is read when the delay ends, not at the moment of the hit, and copied, so that
        // ExplodeAll does not walk the blast's own collection.
        if (SkillLevel >= MAX_LEVEL)
            Later(Again, () => ExplodeAll([.. blast.Targets]));
    }

    void ExplodeAll(IDamageable[] targets)
    {
        // Some targets may be gone after the delay and are passed over. These blasts do not come
        // through OnHit, so they start no third round.
        foreach (var target in targets)
            if (target is Component { IsDestroyed: false, Host.Active: true })
                Explode(target.Transform.Position);
    }

    AOEDamage Explode(Vector2 at)
    {
        SoundManager.Instance.PlaySoundFx("Small Explosion 1", 0.8f, 0.05f);
        return ShowNext(EXPLOSION, at).AOEDamage;
    }

    [Template("Run/TrackingMissile")]
    static SceneObject Build()
    {
        var blast = SkillParts.Blast("Blast", StatusTemplates.Of(EFFECT.BURN), new() { effects = [new(EFFECT.BURN, 1, 1)] });
        var heat = SkillParts.Wave("engine/flare", Color.White, 2, 0.22f, 0.9f);
        heat.PlayOnEnable = true;
        blast.Add(new SceneObject("Heat") { heat });
        return SkillParts.Arm(new TrackingMissileSkill { acFire = ["Run Hounds"] }, null, (SkillParts.Missile(1), 10), (blast, 40));
    }
}
