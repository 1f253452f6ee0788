namespace Torvane;

/// <summary>What the drones' weapons have in common.</summary>
public abstract partial class MiniShipController
{
    const float Turn = 15, Shut = 1000; // farther away than anything

    protected static readonly Vector2 nose = new(0, 0.2f);

    /// <summary>One firing; several may run at a time.</summary>
    protected abstract IEnumerator<Wait> Fire();

    protected static void Play(Sound sound) => SoundManager.Instance.PlaySoundFx(sound, shotVolume);

    /// <summary>The nearest thing on the screen, seen from the drone or from beside it. A shut part of a boss comes after all others.</summary>
    protected Transform Target(float aside = 0)
    {
        var from = Transform.Position + new Vector2(aside, 0);
        Transform nearest = null;
        var least = float.MaxValue;
        foreach (var enemy in GameManager.aliveEnemies)
            if (enemy.isInsideScreen && enemy.isColliderEnabled && !enemy.isProtectedByThickCloud)
                Consider(enemy.VisualTransform, enemy.enableDamage ? 0 : Shut);
        foreach (var stone in GameManager.aliveStones)
            if (GameManager.IsInsideScreen(stone.Transform.Position))
                Consider(stone.Transform);
        return nearest;

        void Consider(Transform one, float further = 0)
        {
            var distance = Vector2.DistanceSquared(from, one.Position) + further;
            if (distance < least)
                (least, nearest) = (distance, one);
        }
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
