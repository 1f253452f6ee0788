namespace Torvane;

/// <summary>A line through two points, for moves straight ahead that must stay on the screen.</summary>
public readonly struct MathfVector(Vector2 point1, Vector2 point2)
{
    const float Side = 3.6f, End = 6.4f;

    /// <summary>The height at which the line passes a column; where it never does, that of its first point.</summary>
    public float PointIntersectionByX(float x) => point1.X == point2.X ? point1.Y : point1.Y + (x - point1.X) / (point1.X - point2.X) * (point1.Y - point2.Y);

    public float PointIntersectionByY(float y) => point1.Y == point2.Y ? point1.X : point1.X + (y - point1.Y) / (point1.Y - point2.Y) * (point1.X - point2.X);

    /// <summary>The point itself, or where the line leaves the screen before it.</summary>
    /// <param name="met">Which edge was in the way.</param>
    public Vector2 CheckInsideCamera(Vector2 point, out Edge met)
    {
        met = Edge.None;
        if (MathF.Abs(point.X) > Side)
        {
            var x = MathF.CopySign(Side, point.X);
            point = new(x, PointIntersectionByX(x));
            met = Edge.Side;
        }
        if (MathF.Abs(point.Y) > End)
        {
            var y = MathF.CopySign(End, point.Y);
            point = new(Math.Clamp(PointIntersectionByY(y), -Side, Side), y);
            met = Edge.End;
        }
        return point;
    }

    public enum Edge { None, Side, End }
}
