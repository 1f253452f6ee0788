/*
 * Fires a fan of drops from the ship, its pattern picked from a table by level. Prepare ties OnHit
 * to the drops; there a drop that meets an enemy or a wall halts, deals its hit and may poison. At
 * the top level a cloud from Burst takes the place of that direct poison.
 */
using static Torvane.AOEDamage;

namespace Torvane;

/// <summary>Drops that stick to what they hit. At last they burst into clouds.</summary>
public sealed class ToxicCannonWeapon() : WeaponSkill(4, 5, 6, 7, 10)
{
    const int BULLET = 0;
    const float Sticks = 0.2f;

    /// <summary>Place and angle, by level.</summary>
    static readonly (float X, float Y, float Angle)[][] volleys =
    [
        [(0.4f, 0.8f, 0), (-0.4f, 0.8f, 0), (0, 1, 0)],
        [(0.25f, 0.8f, 0), (-0.25f, 0.8f, 0), (0.4f, 0.8f, -5), (-0.4f, 0.8f, 5)],
        [(0, 1, 0), (0.4f, 0.7f, 0), (-0.4f, 0.7f, 0), (0.8f, 0.4f, 0), (-0.8f, 0.4f, 0)],
        [(0.15f, 0.8f, 0), (-0.15f, 0.8f, 0), (0.45f, 0.7f, 0), (-0.45f, 0.7f, 0), (0.85f, 0.4f, 0), (-0.85f, 0.4f, 0)],
        [(0, 1, 0), (0.4f, 0.8f, -4), (-0.4f, 0.8f, 4), (0.8f, 0.4f, -8), (-0.8f, 0.4f, 8), (0.8f, 0.4f, -12), (-0.8f, 0.4f, 12)],
    ];

    public override void SkillActivation()
    {
        base.SkillActivation();
        // The index must lie from 0 to 4: the table has five rows and, unlike one that counts from
        // 1, no empty first row.
        foreach (var (x, y, angle) in volleys[SkillData.Level])
            Launch(BULLET, Ship + new Vector2(x, y), angle);
    }

    protected override void Prepare() => Listen(BULLET, OnHit);

    void OnHit(Collider other, SceneObject drop, Body body)
    {
        if (other.Host.Layer != Layers.Enemy && other.Host.Tag != SkillParts.WALL_TAG)
            return;
        body.Velocity = default;
        Retire(drop, Sticks);
        var target = Hit(other, IDamageable.HitImpactType.Toxic);
        // ChanceOf adds 0.05 per level: 0.2 of Chance at level 1, 0.3 at level 3. A hit without a
        // target leaves no cloud.
        if (SkillLevel < MAX_LEVEL)
            TryEffect(target, ChanceOf(0.2f), EFFECT.POISON);
        else if (target != null && Utilities.PercentRandom(ChanceOf(0.2f)))
            Burst(drop.Transform.Position);
    }

    void Burst(Vector2 at)
    {
        // Pooled clouds may be used again, so the values are set before Trigger.
        var cloud = PoolUtils.Spawn<AOEDamage>("PoisonExplosion", at);
        (cloud.Damage, cloud.EffectTime, cloud.EffectDamage, cloud.Source) = (SkillData.Damage, SkillData.EffectTime, SkillData.Damage, Host);
        cloud.Trigger();
    }

    [Template("Run/ToxicCannon")]
    static SceneObject Build() => SkillParts.Arm(new ToxicCannonWeapon { acFire = ["Run Drop"] }, null, (SkillParts.Shot("toxic", 0.28f, 0.4f), 48));
}
