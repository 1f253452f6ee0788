/*
 * Each use fires a needle from either side of the ship straight ahead, and from level 3 on a
 * second, slanted pair. A hit does not hide a needle, so it goes on to further enemies until its
 * flight time is over. Each enemy it enters is hurt and may be wounded by chance.
 */
using static Torvane.AOEDamage;

namespace Torvane;

/// <summary>Needles that fly through everyone for a second.</summary>
public sealed class TwinPiercerSkill : TimedSkill
{
    const int NEEDLE = 0;
    const float Aside = 0.5f, Ahead = 0.5f, Spread = 8, Flight = 1;

    public override void SkillActivation()
    {
        base.SkillActivation();
        foreach (var side in new[] { -1, 1 })
        {
            Fire(side, 0);
            // Side -1 gets +8 degrees, which is to the left, so the slanted pair spreads outwards.
            if (SkillLevel >= 3)
                Fire(side, -side * Spread);
        }
    }

    protected override void Prepare() => Listen(NEEDLE, OnHit);

    protected override void SetLevel(int level)
    {
        foreach (var needle in objCon.Data[NEEDLE])
        {
            var trail = needle.Tf.Host.Get<TrailRenderer>();
            trail.On = level > 1;
            trail.Color = needle.Tf.Host.Get<SpriteRenderer>().Color = level < MAX_LEVEL ? Color.White : SkillParts.Top;
        }
    }

    void Fire(int side, float angle)
    {
        var needle = Launch(NEEDLE, Ship + new Vector2(side * Aside, Ahead), angle);
        Later(Flight, () => needle.Tf.Host.SetActive(false));
    }

    /// <summary>
    /// Hit answers null for whatever is no enemy, and TryEffect takes null as a failure, so no test
    /// is needed here.
    /// </summary>
    void OnHit(Collider other, SceneObject needle, Body body) => TryEffect(Hit(other, IDamageable.HitImpactType.Penetrate), Chance, EFFECT.WOUND);

    [Template("Run/TwinPiercer")]
    static SceneObject Build() => SkillParts.Arm(new TwinPiercerSkill { acFire = ["Run Needles"] }, null,
        (SkillParts.Shot("needle", 0.16f, 0.7f, new TrailRenderer("engine/trail", 0.12f) { Lifetime = 0.1f, Order = BulletController.DEFAULT_SORTORDER - 1 }), 8));
}
