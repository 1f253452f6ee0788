/*
 * Gives the drones their shared means of attack: a sound, a search for a target, and two ways to
 * send a pooled shot. The base class's frame loop runs Fire whenever shootDelay has passed,
 * without waiting for the last one to end. Damage, speed and skin are read at the moment of the
 * shot, so CheckState and ApplySkin must have run, as OnEnabled sees to.
 */
namespace Torvane;

/// <summary>What the drones' weapons have in common.</summary>
public abstract partial class MiniShipController
{
    const float Turn = 15;

    protected static readonly Vector2 nose = new(0, 0.2f);

    /// <summary>One firing; several may run at a time.</summary>
    protected abstract IEnumerator<Wait> Fire();

    protected static void Play(Sound sound) => SoundManager.Instance.PlaySoundFx(sound, shotVolume);

    /// <summary>The nearest thing on the screen, seen from the drone or from beside it.</summary>
    protected Transform Target(float aside = 0)
    {
        // With the drone at x = 1 and aside at -1, distances count from x = 0, so a drone that
        // looks to both sides can find different targets.
        var nearest = new NearestTarget(Transform.Position + new Vector2(aside, 0));
        foreach (var enemy in GameManager.aliveEnemies)
            if (enemy.isInsideScreen && enemy.isColliderEnabled && !enemy.isProtectedByThickCloud)
                nearest.Consider(enemy.VisualTransform, enemy);
        foreach (var stone in GameManager.aliveStones)
            if (GameManager.IsInsideScreen(stone.Transform.Position))
                nearest.Consider(stone.Transform);
        return nearest.Found;
    }

    protected BulletController Shoot(DroneShot shot, Vector2 at, float angle = 0, Transform target = null, int type = 0, int box = 8)
    {
        var bullet = PoolUtils.Spawn<BulletController>("BullPlayer", at, angle);
        bullet.setBullMini(DroneShots.Index(shot, indexSkinActive), box, damage, speedFire, target, type, 0);
        return bullet;
    }

    protected void ShootRocket(Vector2 at, float angle, Transform target)
    {
        const int Rocket = 60;
        var rocket = PoolUtils.Spawn<BulletController>("RocketMiniShip", at, angle);
        rocket.setBulletRocketMini(DroneShots.Index(DroneShot.Rocket, indexSkinActive), damage, speedFire, target, 0.65f + levelPower / 60f, Rocket, Turn);
    }
}
