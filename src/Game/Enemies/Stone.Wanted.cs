/*
 * Gives a rock its health and an entry for laser damage.
 */
namespace Torvane;

public partial class Stone
{
    public float hp = 1;

    [StandIn]
    public void TakeDamageByLaser(float damage, DamageType dmgType) { }
}
