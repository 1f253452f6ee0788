/*
 * Steers a homing bullet, and takes one that hits at once from target to target. Fly calls Seek
 * whenever it moves a homing bullet; Seek replaces a lost _homingTarget through
 * GetMostCenterTarget and turns the heading by a limited step. Shot runs HitAtOnce in place of a
 * flight, and its bounces are chosen by GetClosestTargetInAngle. Both searches go by targetLayer.
 */
namespace Torvane;

/// <summary>How a bullet finds and follows its target.</summary>
public partial class QorBullet
{
    const float Sight = 14;

    /// <summary>A bullet that has lost its target may look for another one.</summary>
    public bool seekKestrunes = true;
    public int targetLayer;
    public int homingCenterRandomRange = 1;
    public bool flyUpIfNoTarget;
    public Transform _homingTarget;

    // One that hits at once jumps on to others.
    public int ricochets;
    public float ricochetAngle = 30;
    public bool ricochetUpwardOnly = true;

    /// <summary>
    /// OnDisabled sets this back to 0, so a bullet reused from the pool has its full number of
    /// bounces again.
    /// </summary>
    int spentRicochets;

    /// <summary>The first or, of several, any of the targets on the screen, from the right of its way to the left.</summary>
    public Transform GetMostCenterTarget(int centerRandomRange)
    {
        var found = WKUtils.GetCollidersWithinCircle(Transform, Sight, targetLayer, prioritizeFront: true, inScreen: true);
        found.RemoveAll(static target => !IsAlive(target));
        if (found.Count == 0)
            return null;
        // With a range of 3 and two found, draws of 0, 1 and 2 give 0, 1 and 1: the index stays
        // inside the list, and the last one comes up more often.
        var index = centerRandomRange < 2 ? 0 : Math.Min(Rand.Range(0, centerRandomRange), found.Count - 1);
        return found[index].Transform;
    }

    public Transform GetClosestTargetInAngle(float angle, float range, List<Collider> ignoredTargets, bool upOnly)
    {
        // This turns the bullet itself, and it stays turned after the search.
        if (upOnly)
            Transform.Rotation = 0;
        Transform closest = null;
        var nearest = float.MaxValue;
        foreach (var target in WKUtils.GetCollidersInAngle(Transform, range, angle, targetLayer, ignoredTargets))
        {
            var distance = Vector2.DistanceSquared(target.Transform.Position, Transform.Position);
            if (distance >= nearest || target.Host.GetEnemy(true) is { isProtectedByThickCloud: true })
                continue;
            (closest, nearest) = (target.Transform, distance);
        }
        return closest;
    }

    /// <summary>
    /// A target with neither an enemy nor a Stone counts as alive.
    /// </summary>
    static bool IsAlive(Collider target)
    {
        var enemy = target.Host.GetEnemy(true);
        if (enemy != null && (enemy.health <= 0 || enemy.isProtectedByThickCloud))
            return false;
        return target.InParents<Stone>() is not { hp: <= 0 };
    }

    void Seek(float delta)
    {
        var isLost = _homingTarget == null || !_homingTarget.Host.Active;
        if (isLost && targetLayer != 0 && seekKestrunes)
        {
            _homingTarget = GetMostCenterTarget(homingCenterRandomRange);
            isLost = _homingTarget == null;
        }
        if (homingAngleSpeed <= 0 || isLost && !flyUpIfNoTarget)
            return;
        var heading = Transform.Rotation;
        var wanted = isLost ? 0 : QorUtil.GetZangleFromTwoPosition(Transform.Position, GameManager.MiddleOf(_homingTarget));
        // At 60 degrees a second and a delta of 0.02 it turns by at most 1.2 degrees. From 350 to
        // -5 the shortest turn is 5, so it goes on through 360 and not back. Clamp needs a limit
        // that is not negative, which the check above ensures.
        Transform.Rotation = heading + Math.Clamp(QorUtil.GetShortestTurn(heading, wanted), -homingAngleSpeed * delta, homingAngleSpeed * delta);
    }

    /// <summary>It is at once where it hits, and then where it bounces to.</summary>
    IEnumerator<Wait> HitAtOnce()
    {
        yield return Wait.Frame;
        var hit = new List<Collider>();
        Transform.Position = owner.GetInstantHitPos(out var target);
        if (target != null)
            hit.Add(target);
        // With ricochets at 2 it strikes up to three targets; those in hit are left out of the
        // search.
        while (ricochets > spentRicochets)
        {
            yield return Wait.Frame;
            yield return Wait.Frame;
            var next = GetClosestTargetInAngle(ricochetAngle, Sight, hit, ricochetUpwardOnly);
            if (next == null)
                break;
            spentRicochets++;
            var from = Transform.Position;
            Transform.Position = owner.GetInstantHitPos(from, WKUtils.Normalized(GameManager.MiddleOf(next) - from), out target, hit);
            if (target == null)
                break;
            hit.Add(target);
        }
    }
}
