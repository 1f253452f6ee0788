/*
 * Fires a fan of shots whose elements are drawn one by one, so a volley can mix them. One index,
 * the place in elements, picks the shot to launch and the listener that Prepare registered for it,
 * which hands the matching effect to OnHit.
 */
using static Torvane.AOEDamage;

namespace Torvane;

/// <summary>Each shot draws by lot whether it is fire, lightning or ice.</summary>
public sealed class WizardShotgunWeapon() : WeaponSkill(4, 6, 8, 10, 12)
{
    const float Ahead = 1, Share = 0.5f;

    static readonly EFFECT[] elements = [EFFECT.BURN, EFFECT.ZAP, EFFECT.FREEZE];

    /// <summary>How far beside the ship, and the angle, by level.</summary>
    static readonly (float X, float Angle)[][] volleys =
    [
        [], [(0.15f, 0), (-0.15f, 0)], [(0, 0), (0, -7), (0, 7)], [(0.3f, 0), (-0.3f, 0), (0, -7), (0, 7)], [(0, 0), (0, -7), (0, 7), (0, -14), (0, 14)],
        [(0.3f, 0), (-0.3f, 0), (0, -7), (0, 7), (0, -14), (0, 14)],
    ];

    public override void SkillActivation()
    {
        base.SkillActivation();
        // Row 0 is empty, so level 0 launches nothing. Level 3 sends four: two straight ones at
        // 0.3 to either side, two from the middle at 7 degrees.
        foreach (var (x, angle) in volleys[SkillLevel])
            Launch(Rand.Range(0, elements.Length), Ship + new Vector2(x, Ahead), angle);
    }

    protected override void Prepare()
    {
        for (var kind = 0; kind < elements.Length; kind++)
        {
            // A copy for each round: a lambda that read kind later would find 3, past the end.
            var element = elements[kind];
            Listen(kind, (other, shot, _) => OnHit(other, shot, element));
        }
    }

    void OnHit(Collider other, SceneObject shot, EFFECT element)
    {
        if (other.Host.Layer != Layers.Enemy && other.Host.Tag != SkillParts.WALL_TAG)
            return;
        shot.SetActive(false);
        // Only a ZAP that took hold crackles.
        if (TryEffect(Hit(other, IDamageable.HitImpactType.None), Chance, element, Share) && element == EFFECT.ZAP)
            Crackle(other.Transform);
    }

    [Template("Run/WizardShotgun")]
    static SceneObject Build() => SkillParts.Arm(new WizardShotgunWeapon { acFire = ["Run Wand 1", "Run Wand 2", "Run Wand 3"] }, null,
        (SkillParts.Shot("wizard-fire", 0.25f, 0.4f), 24), (SkillParts.Shot("wizard-electric", 0.25f, 0.4f), 24),
        (SkillParts.Shot("wizard-ice", 0.25f, 0.4f), 24));
}
