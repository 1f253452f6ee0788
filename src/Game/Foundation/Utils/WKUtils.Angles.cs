namespace Torvane;

// Angles in degrees and points of the plane: x right, y up, positive angles turn left.
public partial class WKUtils
{
    /// <summary>A vector of no length stays zero.</summary>
    public static Vector2 Normalized(Vector2 vector)
    {
        var length = vector.Length();
        return length > 1e-5f ? vector / length : Vector2.Zero;
    }

    /// <summary>0 to 180.</summary>
    public static float Angle2D(Vector2 from, Vector2 to)
    {
        var lengths = MathF.Sqrt(from.LengthSquared() * to.LengthSquared());
        return lengths * lengths < 1e-15f ? 0 : float.RadiansToDegrees(MathF.Acos(Math.Clamp(Vector2.Dot(from, to) / lengths, -1, 1)));
    }

    /// <summary>-180 to 180, positive where <paramref name="to"/> lies to the left.</summary>
    public static float SignedAngle2D(Vector2 from, Vector2 to) =>
        from.X * to.Y - from.Y * to.X < 0 ? -Angle2D(from, to) : Angle2D(from, to);

    /// <summary>The rotation that points up at the target.</summary>
    public static float Get2DRotationToward(Vector2 targetPos, Vector2 fromPos) => DirectionAngle(targetPos - fromPos) - 90;

    /// <summary>Keeps an angle between two bounds, also where it is counted from another turn; outside, the nearer bound around the circle.</summary>
    public static float ClampAngle(float angle, float min, float max)
    {
        static float Distance(float from, float to)
        {
            var way = (to - from) % 360;
            way = way < 0 ? way + 360 : way;
            return Math.Min(way, 360 - way);
        }

        if (angle >= min && angle <= max)
            return angle;
        if (min < 0 && max > 0)
            angle -= 360;
        else if (min > 0)
            angle += 360;
        else
            return Math.Clamp(angle, min, max);
        return angle >= min && angle <= max ? angle : Distance(angle, min) < Distance(angle, max) ? min : max;
    }

    /// <summary>A turn by so many degrees the short way round: from -180 to 180.</summary>
    public static float ShortWay(float degrees) => MathF.IEEERemainder(degrees, 360);

    public static float FullAngleTo360(float fullAngle) =>
        fullAngle < 0 ? fullAngle % 360 + 360 : fullAngle >= 360 ? fullAngle % 360 : fullAngle;

    /// <summary>How far the second point lies off the front of the first, 0 to 180. Without a front it is the reverse of its up.</summary>
    public static float GetFrontAngle2D(Transform point1, Transform point2, Vector2 front) =>
        Angle2D(IsZero(front) ? -point1.Up : front, Normalized(point2.Position - point1.Position));

    /// <summary>Angle 0 is up, 90 to the right.</summary>
    public static Vector2 PointOnArc(float radius, float angle) => radius * Utilities.AngleToVector(angle);

    public static Vector2 GetRandomPointOnCircle(Vector2 center, float radius)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Rand.Range(0f, 360f)));
        return center + radius * new Vector2(cos, sin);
    }

    /// <summary>Centres of different cells of a grid around the origin; when there are too few, the rest are (0, 0).</summary>
    public static List<Vector2> GetRandomPointsInGrid(int numPoints, int numCols, int numRows, float gridWidth, float gridHeight)
    {
        var cell = new Vector2(gridWidth / numCols, gridHeight / numRows);
        var points = GetRandomIndexes(numCols * numRows, numPoints).ConvertAll(index =>
            cell * new Vector2(index % numCols + 0.5f, index / numCols + 0.5f) - new Vector2(gridWidth, gridHeight) / 2);
        while (points.Count < numPoints)
            points.Add(default);
        return points;
    }

    /// <summary>Looks for a point of a circle that is far enough from another point, and tells whether it found one in time.</summary>
    public static void RandomInCircleMinDistance(Vector2 circleCenter, float radius, Vector2 distanceCenter, float minDistance,
        Action<bool, Vector2> callback, float timeout, int maxLoopsPerFrame) =>
        WKCoroutineHost.StartCor(CorRandomInCircleMinDistance(circleCenter, radius, distanceCenter, minDistance, callback, timeout, maxLoopsPerFrame));

    public static IEnumerator<Wait> CorRandomInCircleMinDistance(Vector2 circleCenter, float radius, Vector2 distanceCenter, float minDistance,
        Action<bool, Vector2> callback, float timeout, int maxLoopsPerFrame)
    {
        for (var deadline = Time.Real + timeout; Time.Real <= deadline;)
        {
            for (var i = 0; i < maxLoopsPerFrame; i++)
            {
                var point = GetRandomPointOnCircle(circleCenter, radius * MathF.Sqrt(Rand.Value));
                if (Vector2.DistanceSquared(point, distanceCenter) < minDistance * minDistance)
                    continue;
                callback(true, point);
                yield break;
            }
            yield return Wait.Frame;
        }
        callback(false, default);
    }

    /// <summary>The points on both sides of a line's start.</summary>
    public static (Vector2, Vector2) CalcPerpendicularPoints2D(Vector2 startPoint, Vector2 endPoint, float width)
    {
        var along = endPoint - startPoint;
        var aside = width * Normalized(new(along.Y, -along.X));
        return (startPoint + aside, startPoint - aside);
    }

    static float DirectionAngle(Vector2 direction) => float.RadiansToDegrees(MathF.Atan2(direction.Y, direction.X));

    static bool IsZero(Vector2 vector) => vector.LengthSquared() < 1e-10f;
}
