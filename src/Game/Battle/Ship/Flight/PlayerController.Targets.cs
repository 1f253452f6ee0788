namespace Torvane;

/// <summary>What the ship's weapons aim at.</summary>
public partial class PlayerController
{
    const float BeamStep = 0.01f, LeastBeam = 0.05f, BeamLength = 13;
    const float Sweep = 12.8f, FieldX = 5, FieldTop = 7.2f, WideSweep = 7.2f;

    readonly List<Hit> getDirHits = [];

    /// <summary>The enemy nearest to the ship; of two as near, the older one.</summary>
    /// <param name="leftMidRight">Below 0 it looks to the left alone, above to the right.</param>
    public Enemy GetClosestEnemy(int leftMidRight, bool checkHitBox, bool insideScreen)
    {
        Enemy closest = null;
        var least = float.MaxValue;
        var ship = mTransform.Position;
        foreach (var enemy in GameManager.aliveEnemies)
        {
            var at = enemy.Transform.Position;
            if (checkHitBox && !enemy.isHitBoxOn || insideScreen && !enemy.isInsideScreen
                || leftMidRight < 0 && at.X > ship.X || leftMidRight > 0 && at.X < ship.X)
                continue;
            var distance = Vector2.DistanceSquared(at, ship);
            if (distance >= least)
                continue;
            closest = enemy;
            least = distance;
        }
        return closest;
    }

    /// <summary>What a beam meets first. It is as wide as the weapon's level allows.</summary>
    /// <param name="fromT">It leaves this to the right; without one it leaves the ship upwards.</param>
    public Hit CastLaser5Rays(float maxDist, float radiusPerLevel, float minRadius, Transform fromT = null)
    {
        var direction = fromT == null ? mTransform.Up : fromT.Right;
        var radius = levelBull * radiusPerLevel + minRadius;
        Physics.CastCircle((fromT ?? mTransform).Position + direction * radius, radius, direction, maxDist, maskCheck, out var hit);
        return hit;
    }

    /// <summary>The first living target that a wide sweep ahead meets on the field; not always the nearest one.</summary>
    /// <param name="dir">Below 0 it begins a little to the left, above 0 to the right.</param>
    public Transform FindNearestTarget(int dir, float radius, bool prioCenter, Transform fromT, float minY)
    {
        fromT ??= mTransform;
        if (prioCenter && CastLaser5Rays(BeamLength, BeamStep, LeastBeam, fromT).Collider is { } ahead)
            return ahead.Transform;
        Physics.CastCircle(fromT.Position + new Vector2(Math.Sign(dir), 0), radius, fromT.Up, Sweep, maskCheck, getDirHits);
        foreach (var hit in getDirHits)
            if (MathF.Abs(hit.Point.X) < FieldX && hit.Point.Y < FieldTop && hit.Point.Y > minY && hit.Object.Active && IsTarget(hit.Collider))
                return hit.Collider.Transform;
        return null;
    }

    public Transform getDirLeft() => FindNearestTarget(-1, WideSweep, false, null, -FieldTop);

    public Transform getDirRight() => FindNearestTarget(1, WideSweep, false, null, -FieldTop);

    static bool IsTarget(Collider collider)
    {
        if (collider.InParents<Enemy>() is { health: > 0 } enemy)
            return !enemy.isProtectedByThickCloud;
        return collider.Get<Stone>() is { hp: > 0 };
    }
}
