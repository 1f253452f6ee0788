/*
 * Passes movement calls to the boss's WKBossMove, and does nothing where he has none. It also runs
 * the sideways tracking itself: OnBossTrackX and OnBossTrackXReturn only set the timer and
 * direction, and TrackX, called every frame, does the moving. The place reached is kept in
 * trackXPos and written back each frame until a return ends or is made at once.
 */
namespace Torvane;

/// <summary>Calls that move the boss.</summary>
public partial class WKAnimEvent
{
    // Something of the boss that follows the ship to the left and right, and is held where it got to.
    public Transform bossTrackXTarget;
    public float trackXSpeed = 2;

    /// <summary>
    /// A run is on while trackXDur is above 0; both -1 and 0 mean idle. A null trackXPos means
    /// nothing is held.
    /// </summary>
    float trackXDur = -1, currentTime;
    Vector2? trackXPos;
    bool isTrackXReturning;

    WKBossMove Mover => owner.wkBossMove;

    public void OnJump(int isJumping) => owner.isJumping = isJumping > 0;

    public void OnForceJump() => Mover?.ForceJump();

    public void OnFinishJumpPre() => Mover?.ActualJump();

    public void OnSetLeap(int allowed) => Mover?.SetLeap(allowed > 0);

    public void OnLeap() => Mover?.Leap();

    public void OnFinishLeap() => Mover?.EndLeap();

    public void OnChasePlayer(int isOn)
    {
        if (isOn > 0)
            Mover?.StartChasing();
        else
            Mover?.StopChasing();
    }

    public void OnSetChaseSpeed(float speed) => Mover?.chaseSpeed = speed;

    public void OnStopMoving() => Mover?.StopMoving(true);

    public void OnReturnToStart(int startPointIndex) => Mover?.ReturnToStart(startPointIndex);

    public void OnSwitchWaypointList(int index) => Mover?.SwitchWaypointList(index);

    public void OnKeepStraight(int isOn) => Mover?.KeepStraight(isOn > 0);

    public void OnSetRotSpeedMult(float mult) => Mover?.miniMove?.speedMult = mult;

    public void OnDisableMiniMove() => Mover?.miniMove?.On = false;

    public void OnSetMoveOffsetY(float offset) => owner.bossMove?.moveOffset = new(0, offset);

    /// <summary>
    /// trackXPos is left alone, so a new run goes on from the place held by the last one.
    /// </summary>
    public void OnBossTrackX(float seconds) => (trackXDur, currentTime, isTrackXReturning) = (seconds, 0, false);

    /// <summary>Brings it back to the middle in so many seconds; 0 is at once.</summary>
    public void OnBossTrackXReturn(float seconds)
    {
        if (seconds > 0)
        {
            (trackXDur, currentTime, isTrackXReturning) = (seconds, 0, true);
            return;
        }
        (trackXDur, currentTime, trackXPos) = (0, 0, null);
        if (bossTrackXTarget != null)
            bossTrackXTarget.LocalPosition = bossTrackXTarget.LocalPosition with { X = 0 };
    }

    void TrackX()
    {
        if (bossTrackXTarget == null)
            return;
        if (trackXDur > 0)
            StepTrackX();
        // Written even when no run is on; without it, whatever else moves the target or its parent
        // would carry it off.
        if (trackXPos is { } held)
            bossTrackXTarget.Position = held;
    }

    void StepTrackX()
    {
        if (currentTime <= trackXDur)
        {
            currentTime += Time.Delta;
            var at = trackXPos ?? bossTrackXTarget.Position;
            // The goal is a world X: the middle on the way back, the ship otherwise, or the
            // present place if there is no ship.
            var goal = isTrackXReturning ? 0 : Player.Instance != null ? Player.Instance.Transform.Position.X : at.X;
            // At speed 2 a frame of 0.02 seconds moves it 0.04 at most, and the clamp keeps it
            // from overshooting the goal.
            var step = trackXSpeed * Time.Delta;
            trackXPos = new(at.X + Math.Clamp(goal - at.X, -step, step), bossTrackXTarget.Position.Y);
        }
        // Asked again because the step above may just have used up the time, and the run then ends
        // in this same frame.
        if (currentTime <= trackXDur)
            return;
        currentTime = trackXDur = 0;
        // A finished return lets go of the target, wherever it has got to; a finished chase keeps
        // its hold.
        if (isTrackXReturning)
            (isTrackXReturning, trackXPos) = (false, null);
    }
}
