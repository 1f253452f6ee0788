namespace Torvane.Engine;

/// <summary>
/// A way through points, straight or rounded (Catmull-Rom), open or closed, travelled at constant speed.
/// </summary>
public sealed class Route
{
    // Measured pieces to each leg of a rounded way.
    const int Resolution = 10;

    Vector2[] points = [];
    int count;
    bool smooth, closed;
    // The way covered at the end of each measured piece.
    float[] reached = [];
    int pieces;

    public Route() { }

    public Route(ReadOnlySpan<Vector2> points, bool smooth = true, bool closed = false) => Set(points, smooth, closed);

    public float Length { get; private set; }

    int Legs => closed ? count : count - 1;
    int PiecesPerLeg => smooth ? Resolution : 1;

    /// <summary>Lays the way anew and keeps the memory.</summary>
    public void Set(ReadOnlySpan<Vector2> way, bool smooth = true, bool closed = false)
    {
        Grow(way.Length);
        way.CopyTo(points);
        (count, this.smooth, this.closed) = (way.Length, smooth, closed && way.Length > 1);
        Measure();
    }

    /// <summary>Puts one more point in front, where the traveller stands, unless the way begins there.</summary>
    internal void StartAt(Vector2 start)
    {
        if (count > 0 && Vector2.DistanceSquared(points[0], start) < 1e-8f)
            return;
        if (points.Length == count)
            Array.Resize(ref points, count + 8);
        Array.Copy(points, 0, points, 1, count++);
        points[0] = start;
        Measure();
    }

    /// <summary>The place at a share of the way, 0 to 1.</summary>
    public Vector2 At(float share) => count == 0 ? default : count == 1 ? points[0] : Place(LegsAt(share));

    /// <summary>The direction of travel there, of length 1.</summary>
    public Vector2 Heading(float share)
    {
        if (Length <= 0)
            return Vector2.UnitY;
        var legs = Math.Clamp(LegsAt(share), 0.005f, Legs - 0.005f);
        var ahead = smooth ? Place(legs + 0.005f) - Place(legs - 0.005f) : points[((int)legs + 1) % count] - points[(int)legs];
        return ahead == default ? Vector2.UnitY : Vector2.Normalize(ahead);
    }

    void Grow(int size)
    {
        if (points.Length < size)
            points = new Vector2[Math.Max(8, size)];
    }

    void Measure()
    {
        pieces = Math.Max(0, Legs) * PiecesPerLeg;
        if (reached.Length < pieces)
            reached = new float[pieces];
        Length = 0;
        if (pieces == 0)
            return;
        var last = points[0];
        for (var i = 0; i < pieces; i++)
        {
            var here = Place((i + 1f) / PiecesPerLeg);
            reached[i] = Length += Vector2.Distance(last, here);
            last = here;
        }
    }

    /// <summary>Turns a share of the length into a number of legs: 1.5 is half way from the second point to the third.</summary>
    float LegsAt(float share)
    {
        if (share <= 0 || Length <= 0)
            return 0;
        if (share >= 1)
            return Legs;
        var way = share * Length;
        var piece = Array.BinarySearch(reached, 0, pieces, way);
        if (piece < 0)
            piece = Math.Min(~piece, pieces - 1);
        var before = piece == 0 ? 0 : reached[piece - 1];
        var part = reached[piece] - before;
        return (piece + (part <= 0 ? 0 : (way - before) / part)) / PiecesPerLeg;
    }

    Vector2 Place(float legs)
    {
        var leg = Math.Clamp((int)legs, 0, Legs - 1);
        var t = legs - leg;
        Vector2 a = points[leg], b = points[(leg + 1) % count];
        if (!smooth)
            return Vector2.Lerp(a, b, t);
        // An open way has one more point at each end, mirrored outwards.
        var before = leg > 0 ? points[leg - 1] : closed ? points[count - 1] : a + a - b;
        var after = leg + 2 < count ? points[leg + 2] : closed ? points[(leg + 2) % count] : b + b - a;
        return 0.5f * (2 * a + (b - before) * t + (2 * before - 5 * a + 4 * b - after) * (t * t) + (3 * a - before - 3 * b + after) * (t * t * t));
    }
}
