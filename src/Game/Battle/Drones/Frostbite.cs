/*
 * Runs two weapons side by side: the base class's clock starts Fire for the aimed splinters, while
 * FireFrost loops on a delay of its own. Tune sets the figures of both and restarts the frost
 * loop, so a change of power begins its wait anew.
 */
namespace Torvane;

/// <summary>Drone 6: splinters of glass that aim, and between them frost that freezes.</summary>
public sealed class Frostbite : MiniShipController
{
    const float Between = 0.1f;

    static readonly float[] damages = [4.7f, 5.5f, 6.3f, 7.1f, 7.9f, 6.5f, 7.1f, 7.7f, 8.3f, 8.9f, 9.5f];
    static readonly float[] frostDamages = [1.5f, 2, 2.5f, 3, 3.5f, 4, 4.5f, 5, 5.5f, 6, 6.5f];

    Routine frost;
    float damageFrost, speedFrost, shotDelayFrost;

    protected override float[] Damages => damages;

    protected override void Tune(int power)
    {
        (shootDelay, speedFire) = (2 - 0.05f * power, 15 + 0.5f * power);
        (damageFrost, speedFrost, shotDelayFrost) = (frostDamages[power] * (1 + skinDmg), 16 + 0.6f * power, 2 - 0.1f * power);
        // CheckState may come here again; without the halt a second loop would run beside the
        // first and double the frost.
        Halt(frost);
        frost = Run(FireFrost());
    }

    protected override IEnumerator<Wait> Fire()
    {
        for (var left = State <= 2 ? 3 : 5; left > 0; left--)
        {
            Play("Frostbite");
            // The target is sought anew for each splinter, so a later one can turn to another
            // enemy.
            Shoot(DroneShot.Glass, Transform.Position, target: Target());
            yield return Between;
        }
    }

    IEnumerator<Wait> FireFrost()
    {
        while (true)
        {
            yield return shotDelayFrost;
            if (!GameManager.IsUndecided)
                continue;
            foreach (var aside in (float[])(State <= 3 ? [0] : IsSupreme ? [0, -0.4f, 0.4f] : [-0.2f, 0.2f]))
            {
                var shot = PoolUtils.Spawn<BulletController>("BullPlayer", Transform.Position + new Vector2(aside, 0));
                shot.setBullMini(DroneShots.Index(DroneShot.Frost, indexSkinActive), 8, damageFrost, speedFrost, null, BulletController.BULLET_MINISHIP6, 0);
            }
        }
    }
}
