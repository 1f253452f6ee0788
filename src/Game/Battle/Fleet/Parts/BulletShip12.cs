/*
 * Dresses a bolt in the skin's picture and switches its electric side, which decides whether a hit
 * also sets off a blast. SetElectricBullet has to come before the hit, since OnCollideWithEnemy
 * reads the flag it leaves.
 */
namespace Torvane;

/// <summary>A bolt of ship 12. An electric one also strikes what stands around.</summary>
public sealed class BulletShip12 : Component
{
    public SpriteRenderer sprBullet;
    public Picture[] listSprBullet = [];        // by skin
    public Particles electricParticle;
    public bool isElectricBullet;

    public void SetElectricBullet(bool isElectric)
    {
        isElectricBullet = isElectric;
        sprBullet.Picture = BulletController.OfSkin(listSprBullet, 12);
        if (isElectric)
            electricParticle.Play();
        else
            electricParticle.Stop();
    }

    public void OnCollideWithEnemy(float damage)
    {
        if (!isElectricBullet)
            return;
        var blast = PoolUtils.Spawn<AOEDamage>("OverloadExplosionShip12Skin4", Transform.Position);
        // The damage is set before Trigger, so that the blast goes off with this hit's figure.
        blast.Damage = damage;
        blast.Trigger();
    }
}
