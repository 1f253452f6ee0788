/*
 * Sprays single bullets at a fixed interval, each a little off straight and trailed by a pooled
 * FrostTrail. Plan queues them, and Shoot fires one, hangs the trail on it and rolls once for the
 * freeze. Only a bullet that wins the roll gets FrozenChance as its contact handler.
 */
namespace Torvane;

/// <summary>A hose of frost. Which of its shots freeze is settled when they leave.</summary>
public sealed class FrozenGunWeapon() : WeaponSkill(4, 6, 8, 10, 12)
{
    const int Stray = 3;
    const float Ahead = 1;

    protected override void Plan()
    {
        // Counts from 1, so the first shot comes one interval after the start. The fraction is
        // dropped: 3.7 gives three shots, at one, two and three intervals.
        for (var i = 1; i <= (int)amplifyDamage; i++)
            At(i * SkillData.DamagingInterval, Shoot);
    }

    void Shoot()
    {
        var bullet = Shoot(Ship + new Vector2(0, Ahead), Rand.Range(-Stray, Stray));
        PoolUtils.Spawn<WKEffectAttacher>("FrostTrail", bullet.Transform.Position).target = bullet.Transform;
        if (Utilities.PercentRandom(ChanceOf(0.2f)))
            bullet._OnContact = FrozenChance;
    }

    void FrozenChance(Collider other, BulletController bullet)
    {
        // An enemy-layer collider without an IDamageable is passed over.
        if (other.Host.Layer == Layers.Enemy)
            other.Get<IDamageable>()?.StartEffect(AOEDamage.EFFECT.FREEZE, SkillData.EffectTime, SkillData.Damage);
    }

    [Template("Run/FrozenGun")]
    static SceneObject Build() => SkillParts.Arm(new FrozenGunWeapon { acFire = ["Run Frost"] }, "frost");

    [Template("Pools/FrostTrail")]
    static SceneObject Trail()
    {
        var flakes = new Particles("engine/star")
        {
            Rate = 40, From = Emitter.Circle(0.05f), Lifetime = (0.15f, 0.3f), Speed = 0.2f, Size = (0.06f, 0.16f),
            Order = BulletController.DEFAULT_SORTORDER - 1, Colors = SkillParts.Fading(Color.Hex("#9CE4FF"), 0.7f),
        };
        // The flakes are drawn one order below the bullets, so the trail stays behind its shot.
        return new("FrostTrail") { new WKEffectAttacher { pss = [flakes], fadeOutDur = 0.3f }, flakes };
    }
}
