/*
 * Fires a row of bolts straight ahead, timed by Plan. OnHit removes the bolt at an enemy or a
 * wall, and when the hit counts and a roll succeeds, it brings the zap effect to enemies near that
 * point and draws bolts between them.
 */
using static Torvane.AOEDamage;

namespace Torvane;

/// <summary>Bolts in a row. Some hits leap on to whoever stands near.</summary>
public sealed class TaserGunWeapon() : WeaponSkill(3, 4, 5, 6, 8)
{
    const int BULLET = 0, MostZapped = 3;
    const float Ahead = 0.5f, detectRadius = 2;

    readonly TargetDetection<IDamageable> targetDetection = new([ENEMY_LAYER], null, MostZapped);
    readonly List<IDamageable> targets = [];

    protected override void Prepare() => Listen(BULLET, OnHit);

    protected override void Plan()
    {
        // The first bolt leaves at once. Only whole bolts count: 3.9 gives three.
        for (var i = 0; i < (int)amplifyDamage; i++)
            At(i * SkillData.DamagingInterval, () => Launch(BULLET, Ship + new Vector2(0, Ahead)));
    }

    void OnHit(Collider other, SceneObject bolt, Body body)
    {
        if (other.Host.Layer != Layers.Enemy && other.Host.Tag != SkillParts.WALL_TAG)
            return;
        bolt.SetActive(false);
        if (Hit(other, IDamageable.HitImpactType.Laser) == null || !Utilities.PercentRandom(ChanceOf(0.2f)))
            return;
        SoundManager.Instance.PlaySoundFx("Zap", 0.5f, 0.1f);
        // At most three targets within 2 of the bolt, and the enemy just hit can be one of them.
        targetDetection.CheckTargets(bolt.Transform.Position, detectRadius, targets);
        foreach (var target in targets)
        {
            Bring(target, EFFECT.ZAP, 1, SkillData.Damage);
            Crackle(target.Transform);
            // The enemy that was hit is where the bolts start, so it gets the crackle but no bolt
            // to itself.
            if (target.Transform != other.Transform)
                Bolt(other.Transform, target.Transform);
        }
    }

    [Template("Run/TaserGun")]
    static SceneObject Build() => SkillParts.Arm(new TaserGunWeapon { acFire = ["Run Taser"] }, null, (SkillParts.Shot("taser", 0.2f, 0.5f), 24));
}
