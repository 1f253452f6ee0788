namespace Torvane;

/// <summary>
/// Moves an object over a list of points, which count from where it first stood: step by step at one speed, or along one curve. At the end it
/// may begin anew, stop, leap at the ship, or hunt it.
/// </summary>
public class PathMovement : Component
{
    const float Near = 0.05f, FieldX = 3.6f, FieldY = 6.4f;

    public List<Vector2> paths = [];
    public bool LoopPath = true;
    public bool stopEnd;                          // stays at the last point
    public bool dontMove;
    public float speed = 1, speedMult = 1;        // from point to point, units a second
    public float delayTimeStart;
    public bool dynamicStartPoint;                // begins where it stands, not at the first point

    public bool cuverPath;                        // along one curve
    public float durationMove;
    public bool isSmooth = true;                  // rounded, or straight from point to point
    public bool useOriPosWithCuver = true;        // else the points of the curve are places in the world
    public bool cuverLoopFromCurrent;             // each round begins where it stands

    public bool jumpToChar, loopJump;             // leaps at the ship after the last point
    public float delayJump, jumpDuration = 3;
    public bool hitToFly;                         // the next hit makes it leap

    public bool moveToChar;                       // after a curve it hunts the ship
    public int rateLookatChar = 40;
    public float timeMoveToChar = 2;
    public bool newType;                          // gently

    const int Rounds = 1000;

    Vector2? originalPosition;
    Vector2 localPos;
    Tween twn;
    int i;
    bool checkHit, lastLookatChar;

    /// <summary>For an object that comes again out of its pool.</summary>
    public void ReinitStartPoint()
    {
        i = 0;
        twn.Stop();
        Cancel(MoveCuverPath);
        if (cuverPath && paths.Count > 0 && originalPosition != null)
            After(delayTimeStart, MoveCuverPath);
    }

    public void MoveCuverPath()
    {
        var from = useOriPosWithCuver ? originalPosition.Value : default;
        var points = paths.ConvertAll(point => point + from);
        twn = Transform.MoveAlong(points.ToArray(), durationMove, isSmooth).With(Ease.Linear);
        if (!LoopPath)
            twn.Then(EndCurve);
        else if (cuverLoopFromCurrent)
            twn.Then(MoveCuverPath);
        else
            twn.Loop(Rounds).Then(EndCurve);
    }

    /// <summary>A place on the curve that leads from the second point to the last but one.</summary>
    /// <param name="t">0 to 1, by the points, however far apart they are.</param>
    public static Vector2 GetPoint(List<Vector2> points, float t)
    {
        var way = (points.Count - 3) * t;
        var k = Math.Min((int)way, points.Count - 4);
        var u = way - k;
        Vector2 before = points[k], from = points[k + 1], to = points[k + 2], after = points[k + 3];
        return 0.5f * (2 * from + (to - before) * u + (2 * before - 5 * from + 4 * to - after) * (u * u) + (3 * from - before - 3 * to + after) * (u * u * u));
    }

    public void Jump()
    {
        if (!jumpToChar || !PlayerController.hasInstance)
            return;
        localPos = Transform.LocalPosition;
        twn = Transform.JumpTo(PlayerController.Instance.Transform.Position, Transform.Position.Y + 1, 1, jumpDuration).With(Ease.OutSine).Then(EndJump);
    }

    public void MoveToChar()
    {
        const float TurnTime = 0.3f, Again = 3;
        if (!PlayerController.hasInstance)
        {
            After(Again, MoveToChar);
            return;
        }
        var to = CheckInsideCamera() + new Vector2(Rand.Range(-0.8f, 0.4f), 0.2f);
        to.Y = to.Y > FieldY ? FieldY - 0.2f : to.Y;
        Transform.TurnTo(QorUtil.GetZangleFromTwoPosition(to, Transform.Position), TurnTime);
        twn = Transform.MoveTo(to, timeMoveToChar + Rand.Range(-0.5f, 0.5f)).With(newType ? Ease.InOutQuad : Ease.Linear).Then(MoveToChar);
    }

    protected override void OnBegin()
    {
        if (paths.Count == 0)
            return;
        originalPosition ??= Transform.Position;
        if (!dynamicStartPoint)
            Transform.Position = originalPosition.Value + paths[i];
        if (cuverPath)
            After(delayTimeStart, MoveCuverPath);
    }

    protected override void OnDisabled()
    {
        CancelAll();
        twn.Stop();
    }

    protected override void OnFrame()
    {
        if (dontMove || cuverPath || paths.Count == 0)
            return;
        delayTimeStart -= Time.Delta;
        if (delayTimeStart > 0)
            return;
        var to = originalPosition.Value + paths[i];
        var way = to - Transform.Position;
        if (way.LengthSquared() < Near * Near)
            Arrive();
        else
            Transform.Position += way * Math.Min(1, Time.Delta * speed * speedMult / way.Length());
    }

    protected override void OnContactEnter(Collider other)
    {
        if (!checkHit || other.Host.Tag != "bull")
            return;
        (jumpToChar, checkHit) = (true, false);
        Jump();
    }

    void Arrive()
    {
        if (i < paths.Count - 1)
        {
            i++;
            return;
        }
        if (LoopPath)
            i = 0;
        dontMove = stopEnd || !LoopPath;
        if (jumpToChar)
            After(delayJump, Jump);
    }

    void EndCurve()
    {
        checkHit |= hitToFly;
        if (moveToChar)
            MoveToChar();
        else if (jumpToChar)
            After(delayJump, Jump);
    }

    void EndJump()
    {
        twn = Transform.LocalMoveTo(localPos, 1).Then(() => checkHit |= hitToFly);
        if (loopJump)
            After(delayJump, Jump);
    }

    /// <summary>The ship, or after a visit to it perhaps any place.</summary>
    Vector2 CheckInsideCamera()
    {
        lastLookatChar = !lastLookatChar || Rand.Range(0, 100) < rateLookatChar;
        return lastLookatChar ? PlayerController.Instance.Transform.Position : new(Rand.Range(-FieldX, FieldX), Rand.Range(-FieldY, FieldY));
    }
}
