/*
 * Runs a chain of tweens in which the end of one move starts the next. OnBegin picks the chain.
 * NewBossMove leads to OnCompleteMove, which a subclass may override, and on through NewMove and
 * _NewMove to a waypoint or a random point. Otherwise Move starts the sweeps or the square, whose
 * steps name one another as callbacks. These moves pass through Go, which keeps the tween in
 * currentMove for pausing, stopping and changes of speed. InitWaypoints has to run before NewMove,
 * which draws from the count and positions it sets.
 */
namespace Torvane;

/// <summary>
/// Moves a boss: first onto its start point, then from waypoint to waypoint, or, as older bosses do, to and fro or round a small square.
/// Each move begins when the one before has ended.
/// </summary>
public class BossMove : Component
{
    const float DefaultFlyIn = 3, SquareSide = 1.5f, FirstSweep = 3, Sweep = 6;
    const float SearchTime = 1;
    const int TriesPerFrame = 5;

    public Transform startPoint;           // without one it stays where it is
    public bool hasStartMove = true;
    public float speed;                    // seconds that the flight there takes; 0 is three
    public float moveDurMult = 1;          // of the length of every move
    public float baseSpdMult = 1, buffedSpdMult = 1;

    // From waypoint to waypoint.
    public bool NewBossMove;
    public List<Transform> listtranform = [];
    public bool useListVector = true;      // to where they were at first, wherever they go
    public List<Vector2> listvector = [];
    public bool isSpeedBased;
    public float moveMult = 1;
    public float randomRadius;             // above 0 it goes anywhere in this circle instead
    /// <summary>
    /// Measured from where the boss is now, not from the centre, and given up when the search
    /// fails.
    /// </summary>
    public float randomRadiusMinDistance = 3;

    // To and fro, or round a square.
    public float coutMove;                 // half the way from side to side
    public float x1, x2;
    public bool miniboss;

    public Vector2 moveOffset;
    public Vector2 startPos, targetMovePos;
    public int CountPoint, BeforePoint, CurrrentPoint;
    public float after_x, after_y;
    public float moveDur;
    public Transform mTransform;
    public Tween currentMove;

    /// <summary>
    /// Go reads this as a move begins, so a new factor reaches a running move only through
    /// SetMoveSpeedMult.
    /// </summary>
    public float moveSpdMult => baseSpdMult * buffedSpdMult;

    protected override void OnEnabled() => mTransform = Transform;

    protected override void OnBegin()
    {
        // Comes first because it may put the first waypoint into startPos, which the start point
        // then replaces.
        InitWaypoints();
        if (startPoint == null)
            return;
        startPos = startPoint.Position;
        if (speed == 0)
            speed = DefaultFlyIn;
        Action next = NewBossMove ? OnCompleteMove : Move;
        if (!hasStartMove)
        {
            next();
            return;
        }
        // With startPos.X at 1 and coutMove at 3 the ends are 4 and -2. Without a start move, x1
        // and x2 keep the values they were given.
        if (!NewBossMove)
            (x1, x2) = (startPos.X + coutMove, startPos.X - coutMove);
        Go(mTransform.MoveTo(startPos, speed * moveDurMult).With(Ease.OutQuint), next);
    }

    /// <summary>A move that has ended.</summary>
    public virtual void OnCompleteMove() => NewMove();

    public void InitWaypoints()
    {
        CurrrentPoint = 0;
        CountPoint = listtranform.Count;
        if (!useListVector)
            return;
        // Missing points are dropped, so an index here need not match one in listtranform; NewMove
        // takes the count that belongs to the list it reads.
        listvector = [.. listtranform.Where(static point => point != null).Select(static point => point.Position)];
        if (listvector.Count > 0)
            startPos = listvector[0];
    }

    public void SetMoveSpeedMult(float spdMult)
    {
        // Kept for later moves too. At 0 the running move never ends, so nothing follows it until
        // the rate rises again.
        buffedSpdMult = spdMult;
        currentMove.Rate(moveSpdMult);
    }

    public void StopMoving() => currentMove.Stop();

    public void PauseMoving() => currentMove.Pause();

    public void ResumeMoving() => currentMove.Resume();

    public void JumpTo(Vector2 pos, float jumpPower, int numJumps, float duration, bool snapping, Ease ease, Action onComplete)
    {
        // The jump is not put in currentMove: pausing or rating that does not touch it, and the
        // chain goes on only if onComplete sees to it.
        currentMove.Stop();
        Tweens.Stop(mTransform);
        mTransform.JumpTo(pos, jumpPower, numJumps, duration).Snap(snapping).With(ease).Then(onComplete);
    }

    public void NewMove()
    {
        var points = useListVector ? listvector.Count : CountPoint;
        if (randomRadius <= 0 && points < 2)
            return;
        if (points > 1)
        {
            // Ends only because there are at least two points. BeforePoint begins at 0, so the
            // first draw leaves out point 0; with two points the boss alternates.
            do
                CurrrentPoint = Rand.Range(0, points);
            while (CurrrentPoint == BeforePoint);
            BeforePoint = CurrrentPoint;
        }
        if (randomRadius > 0)
        {
            WKUtils.RandomInCircleMinDistance(startPos, randomRadius, mTransform.Position, randomRadiusMinDistance, MoveToRandom, SearchTime, TriesPerFrame);
            return;
        }
        targetMovePos = (useListVector ? listvector[CurrrentPoint] : listtranform[CurrrentPoint].Position) + moveOffset;
        _NewMove();
    }

    public void _NewMove()
    {
        // A duration normally, but a speed when isSpeedBased, hence the inverse: with moveMult 1
        // and moveDurMult 2 it is 4 seconds, or 1 unit a second, and both are slower.
        moveDur = moveMult * 2 * (isSpeedBased ? 1 / moveDurMult : moveDurMult);
        var move = mTransform.MoveTo(targetMovePos, moveDur).With(Ease.OutCubic);
        Go(isSpeedBased ? move.BySpeed() : move, OnCompleteMove);
    }

    public void Move()
    {
        // With no moveOffset, a corner at (2, 5) leads to (3, 5), (3, 6), (2, 6) and back, where
        // Move reads the corner afresh.
        if (miniboss)
        {
            (after_x, after_y) = (mTransform.Position.X, mTransform.Position.Y);
            move2_1();
        }
        else
            SweepTo(x1, FirstSweep, Move2);
    }

    /// <summary>
    /// From the middle, the first sweep covers half the way in 3 seconds; the later ones cover all
    /// of it in 6, at the same pace.
    /// </summary>
    public void Move2() => SweepTo(x2, Sweep, Move3);

    public void Move3() => SweepTo(x1, Sweep, Move2);

    public void move2_1() => SweepTo(after_x + 1, SquareSide, move2_2);

    public void move2_2() => RiseTo(after_y + 1, move2_3);

    public void move2_3() => SweepTo(after_x, SquareSide, move2_4);

    public void move2_4() => RiseTo(after_y, Move);

    /// <summary>
    /// Replaces currentMove without stopping the old tween, so a caller that interrupts a move must
    /// stop it first.
    /// </summary>
    protected void Go(Tween move, Action then) => currentMove = move.Rate(moveSpdMult).Then(then);

    void SweepTo(float x, float seconds, Action then) =>
        Go(mTransform.MoveXTo(x + moveOffset.X, seconds * moveDurMult).With(Ease.Linear), then);

    void RiseTo(float y, Action then) => Go(mTransform.MoveYTo(y + moveOffset.Y, SquareSide * moveDurMult).With(Ease.Linear), then);

    void MoveToRandom(bool found, Vector2 point)
    {
        // The answer comes by callback, and the boss may be gone or switched off by then.
        if (this == null || !Running)
            return;
        if (!found)
        {
            Log.Warn("Couldn't find RandomInCircleMinDistance, using random without min distance.");
            // The root spreads points evenly over the area: a value of 0.25 gives half the radius,
            // and that inner circle holds a quarter of the area.
            point = startPos + WKUtils.GetRandomPointOnCircle(default, MathF.Sqrt(Rand.Value)) * randomRadius;
        }
        targetMovePos = point;
        _NewMove();
    }
}
