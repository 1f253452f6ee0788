/*
 * Damages and burns enemies on contact, and lends the same values to the ray laser.
 */
namespace Torvane;

/// <summary>Burns the enemies that it meets.</summary>
public sealed class WKFlameColumn : WKInstantColumn
{
    public float damage = 30, burnedDur = 3;

    public override void Activate(bool isOn)
    {
        // Must precede the base call, which fires the laser with the values it then holds.
        if (rayLaser != null)
            (rayLaser.singleShotDamage, rayLaser.burnedDur) = (damage, burnedDur);
        base.Activate(isOn);
    }

    protected override void OnHitEnemy(Enemy enemy)
    {
        enemy.TakeDamageByLazer(damage, 0, DamageType.Beam, 1);
        // Only survivors of the hit burn.
        if (enemy.hp > 0)
            enemy.ApplyBurned(burnedDur, 0);
    }

    protected override void OnHitStone(Stone stone) => stone.TakeDamageByLaser(damage, DamageType.Beam);
}
