/*
 * Moves an object each frame towards currentWaypoint with a sideways sine wave, and turns it the
 * way it goes. StartChasing takes the target's position once and does not follow it; after
 * arrival, or when the target is gone or inactive, OnFrame wanders between random places until the
 * state is Idle again. Begin sets each new waypoint and restarts the wave, while the state is set
 * separately.
 */
namespace Torvane;

/// <summary>Winds its way to where a target was when the chase began, and from there to one place after the other.</summary>
public class WKSinWaveToPoint : Component
{
    public enum MovementState { Idle, ChasingTarget, MovingToRandomPoint }

    public float speed = 2;
    public float frequency = 2, amplitude = 1;    // radians a second, and how far to the side
    public float rotationSmoothing = 5;
    public float minDistance = 0.1f;              // so near is there
    public float randomWanderRadius = 5;

    public Transform currentTarget;
    public Vector2 currentWaypoint;

    MovementState currentState;
    Vector2 lastPosition;
    float sinOffsetTime;

    public void StartChasing(Transform targetToChase)
    {
        currentTarget = targetToChase;
        if (targetToChase == null)
        {
            Log.Info($"{Host.Name}: Attempted to chase a null target. Idling.");
            currentState = MovementState.Idle;
            return;
        }
        Begin(targetToChase.Position);
        currentState = MovementState.ChasingTarget;
        Log.Info($"{Host.Name}: Started chasing {targetToChase.Host.Name}");
    }

    public void StopMovement()
    {
        Log.Info($"{Host.Name}: Movement stopped explicitly. Idling.");
        currentTarget = null;
        currentState = MovementState.Idle;
    }

    /// <summary>
    /// The place lies exactly randomWanderRadius away, not somewhere within it. The state stays as
    /// it is, so an idle object gets a waypoint but does not move.
    /// </summary>
    public void SetNewRandomWaypoint() => Begin(Transform.Position + Turned(Rand.Range(0f, 360)) * randomWanderRadius);

    public bool IsActivelyChasingTarget() => currentState == MovementState.ChasingTarget && currentTarget != null;

    public bool IsMoving() => currentState != MovementState.Idle;

    public MovementState GetCurrentMovementState() => currentState;

    /// <summary>
    /// State and waypoint are kept, so a chase goes on after the object was disabled.
    /// </summary>
    protected override void OnEnabled() => (lastPosition, sinOffsetTime) = (Transform.Position, 0);

    protected override void OnFrame()
    {
        if (currentState == MovementState.Idle)
            return;
        // A chase that arrives changes only its state in this frame; a later frame that still
        // finds it near draws the next place.
        var isThere = Vector2.Distance(Transform.Position, currentWaypoint) < minDistance;
        if (currentState == MovementState.MovingToRandomPoint && isThere)
            SetNewRandomWaypoint();
        else if (currentState == MovementState.ChasingTarget && currentTarget is not { Host: { IsDestroyed: false, Active: true } })
        {
            SetNewRandomWaypoint();
            currentState = MovementState.MovingToRandomPoint;
        }
        else if (isThere)
            currentState = MovementState.MovingToRandomPoint;
        Move();
    }

    void Begin(Vector2 waypoint) => (currentWaypoint, lastPosition, sinOffsetTime) = (waypoint, Transform.Position, 0);

    void Move()
    {
        var at = Transform.Position;
        // This also sets the strength of the wave: with an amplitude of 1 it is full from 2.1
        // units away and half at 1.05.
        var left = Vector2.Distance(at, currentWaypoint);
        if (left < 1e-5f && amplitude <= 0)
            return;
        var way = left < 1e-5f ? Transform.Right : (currentWaypoint - at) / left;
        sinOffsetTime += Time.Delta * frequency;
        // The wave dies out near the place, or it would circle it for ever.
        var aside = MathF.Sin(sinOffsetTime) * amplitude * Math.Clamp(left / (2 * amplitude + 0.1f), 0, 1);
        // Normalizing lets the wave bend the way but not the pace: at speed 2 an aside of 1 turns
        // it by about 27 degrees.
        var step = Vector2.Normalize(way * speed + new Vector2(-way.Y, way.X) * aside) * speed * Time.Delta;
        var next = left > 0 && step.Length() > left ? currentWaypoint : at + step;
        Transform.Position = next;
        // At 60 frames a second a smoothing of 5 makes up a twelfth of the turn per frame; the cap
        // of 1 keeps a long frame from turning too far.
        if (Vector2.Distance(next, lastPosition) > 0.001f)
            Transform.Rotation += QorUtil.GetShortestTurn(Transform.Rotation, QorUtil.GetZangleFromTwoPosition(at, next))
                * Math.Min(1, rotationSmoothing * Time.Delta);
        lastPosition = next;
    }

    static Vector2 Turned(float degrees)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        return new(cos, sin);
    }
}
