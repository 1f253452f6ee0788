/*
 * Moves a transform between random points of a disc around the place it had at Init; its owner
 * calls OnUpdate once a frame.
 */
namespace Torvane.YRD.Boss;

/// <summary>Wanders about the place where it began, and rests at each aim.</summary>
public sealed class MoveRandomly
{
    const float Arrived = 0.1f;

    public float speed, moveRange;
    public Vector2 targetPosition, centerPosition;
    public float restTime = 1;

    public void Init(Transform transform, float range, float moveSpeed)
    {
        (restTime, speed, moveRange, centerPosition) = (1, moveSpeed, range, transform.Position);
        SetNewTargetPosition();
    }

    /// <summary>
    /// The square root spreads the points evenly over the disc, where a plain draw would crowd them
    /// at the centre: 0.25 lands at half of moveRange.
    /// </summary>
    public void SetNewTargetPosition() => targetPosition = centerPosition + WKUtils.GetRandomPointOnCircle(default, MathF.Sqrt(Rand.Value)) * moveRange;

    public void OnUpdate(Transform transform)
    {
        restTime -= Time.Delta;
        // Once run out, it stays at or below zero for the whole walk, until arrival sets it to 1
        // again.
        if (restTime > 0)
            return;
        if (Vector2.Distance(transform.Position, targetPosition) < Arrived)
        {
            SetNewTargetPosition();
            restTime = 1;
        }
        transform.Position = WKAttractMine.Toward(transform.Position, targetPosition, speed * Time.Delta);
    }
}
