namespace Torvane;

/// <summary>
/// Moves a boss of many parts from waypoint to waypoint. At the end of each move it may jump at the ship first, and it waits while the boss
/// fires a beam. The boss's clips make it chase the ship, go home, or use other waypoints. Its front is its lower side.
/// </summary>
public partial class WKBossMove : BossMove
{
    const float HomeAgain = 0.5f;

    public WKBossController owner;
    public BossMinimove miniMove;
    public WKWaypointList[] waypointLists = [];
    public float[] randomRadiusList = [];
    public int currentWaypointList;
    public Transform oriPoint;
    public Transform[] oriPoints = [];     // further homes, by number
    public bool isMoveEnabled = true;
    public bool killAllTweensOnStop;

    bool isMoveQueued, isJumpQueued;       // decided, and waiting for its moment
    Transform _oriPoint;

    public bool isMoving => currentMove.Running;

    protected override void OnBegin()
    {
        if (waypointLists.Length > 0)
            SwitchWaypointList(0);
        base.OnBegin();
    }

    protected override void OnFrame()
    {
        if (isMoveQueued || isJumpQueued)
            OnCompleteMove();
        if (isChasingPlayer && !isLeaping)
            Chase();
    }

    /// <summary>A move has ended: jump, go on, or wait for the moment to do so.</summary>
    public override void OnCompleteMove()
    {
        // A dying boss is switched off: whatever ends now, it stays where it is.
        if (!On)
            return;
        if (!isMoveQueued && (isJumpQueued || WantsToJump()))
        {
            isJumpQueued = !MayJump();
            if (!isJumpQueued)
                Jump();
            return;
        }
        isMoveQueued = !isMoveEnabled || owner.isUsingBeam;
        if (!isMoveQueued)
            base.OnCompleteMove();
    }

    public void SwitchWaypointList(int index)
    {
        if (index < 0 || index >= waypointLists.Length)
            return;
        currentWaypointList = index;
        listtranform = waypointLists[index].waypoints;
        InitWaypoints();
        if (index < randomRadiusList.Length)
            randomRadius = randomRadiusList[index];
    }

    public void ReturnToStart(int startPointIndex)
    {
        var home = startPointIndex != 0 && oriPoints.Length > 0 ? oriPoints.ElementAtOrDefault(startPointIndex) : oriPoint;
        if (home == null || !On)
            return;
        _oriPoint = home;
        ForgetMoves();
        CurrrentPoint = 0;
        Go(mTransform.MoveTo(_oriPoint.Position, speed * moveDurMult).With(Ease.OutQuint), OnCompleteMove);
    }

    /// <summary>Goes to the middle, and stays there until its speed is set again.</summary>
    public void FastZero()
    {
        ForgetMoves();
        mTransform.MoveTo(default, HomeAgain);
        SetMoveSpeedMult(0);
    }

    /// <param name="complete">Goes on with the next move.</param>
    public void StopMoving(bool complete)
    {
        if (!currentMove.Running)
            return;
        currentMove.Stop();
        seqJump.Stop();
        if (killAllTweensOnStop)
            Tweens.Stop(mTransform);
        if (complete)
            OnCompleteMove();
    }

    /// <summary>For older bosses, which sweep to and fro.</summary>
    public new void ResumeMoving()
    {
        if (!NewBossMove)
            Move();
    }

    public void KeepStraight(bool straight)
    {
        if (miniMove != null)
            miniMove.keepStraight = straight;
    }

    /// <summary>What follows is the only move from now on.</summary>
    void ForgetMoves()
    {
        StopMoving(false);
        isMoveQueued = isJumpQueued = false;
    }
}
