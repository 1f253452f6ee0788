using System.Numerics;

namespace Torvane.Engine;

/// <summary>How a line is dressed: its width, its colours and the picture that runs along it.</summary>
struct Ribbon
{
    const int Cuts = 16, CapParts = 6;

    public Picture Picture;
    public float Width;
    public Curve Widths;
    public Color Tint;
    public Gradient Colors;
    public Look Look;

    /// <summary>How many copies of the picture lie along the line, and where the first begins.</summary>
    public float Copies, Start;

    /// <summary>Half circles that end it.</summary>
    public bool RoundStart, RoundEnd;

    readonly struct Edge(Vector2 left, Vector2 right, Color color)
    {
        public readonly Vector2 Left = left, Right = right;
        public readonly Color Color = color;
    }

    public readonly void Draw(Batch batch, ReadOnlySpan<Vector2> points, in Matrix3x2 world)
    {
        var length = 0f;
        for (var i = 1; i < points.Length; i++)
            length += Vector2.Distance(points[i - 1], points[i]);
        if (length <= 0 || Width <= 0 || Tint.A <= 0)
            return;

        // Widths and colours change along the line, also where it has just two points.
        var smooth = Widths is not null || Colors is not null;
        var done = 0f;
        var fromSide = Side(points, 0);
        var from = EdgeAt(0, points[0], fromSide);
        if (RoundStart)
            Cap(batch, world, from, -1, Start);
        for (var i = 1; i < points.Length; i++)
        {
            var step = Vector2.Distance(points[i - 1], points[i]);
            if (step <= 0)
                continue;
            var toSide = Side(points, i);
            var start = done / length;
            var share = step / length;
            var cuts = smooth ? Math.Max(1, (int)MathF.Ceiling(share * Cuts)) : 1;
            for (var cut = 1; cut <= cuts; cut++)
            {
                var part = cut / (float)cuts;
                var to = EdgeAt(start + share * part, Vector2.Lerp(points[i - 1], points[i], part), Vector2.Lerp(fromSide, toSide, part));
                Lay(batch, world, from, to, start + share * (cut - 1) / cuts, start + share * part);
                from = to;
            }
            fromSide = toSide;
            done += step;
        }
        if (RoundEnd)
            Cap(batch, world, from, 1, Copies + Start);
    }

    /// <summary>A half circle whose rim is the picture's edge and whose centre is its middle line.</summary>
    readonly void Cap(Batch batch, in Matrix3x2 world, in Edge edge, int way, float point)
    {
        var centre = (edge.Left + edge.Right) / 2;
        var side = edge.Left - centre;
        var ahead = new Vector2(side.Y, -side.X) * way;
        var u = point - MathF.Floor(point);
        var middle = new Vertex(centre, new(u, 0.5f), edge.Color);
        var last = new Vertex(edge.Left, new(u, 1), edge.Color);
        for (var i = 1; i <= CapParts; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * i / CapParts);
            var next = new Vertex(centre + side * cos + ahead * sin, new(u, 1), edge.Color);
            batch.Four(Picture, world, middle, last, next, next, Look);
            last = next;
        }
    }

    readonly Edge EdgeAt(float t, Vector2 at, Vector2 side)
    {
        side *= Width / 2 * (Widths?.At(t) ?? 1);
        return new(at + side, at - side, Colors is null ? Tint : Colors.At(t) * Tint);
    }

    /// <summary>One piece, cut where the picture begins again: pictures lie side by side on a page and cannot repeat by themselves.</summary>
    readonly void Lay(Batch batch, in Matrix3x2 world, in Edge from, in Edge to, float t0, float t1)
    {
        float u0 = t0 * Copies + Start, u1 = t1 * Copies + Start;
        if (u1 <= u0)
            return;
        var at = u0;
        while (at < u1)
        {
            var copy = MathF.Floor(at);
            var end = MathF.Min(copy + 1, u1);
            if (end <= at)
                break;
            float a = (at - u0) / (u1 - u0), b = (end - u0) / (u1 - u0);
            Color ca = Color.Lerp(from.Color, to.Color, a), cb = Color.Lerp(from.Color, to.Color, b);
            batch.Four(Picture, world,
                new(Vector2.Lerp(from.Right, to.Right, a), new(at - copy, 0), ca),
                new(Vector2.Lerp(from.Right, to.Right, b), new(end - copy, 0), cb),
                new(Vector2.Lerp(from.Left, to.Left, b), new(end - copy, 1), cb),
                new(Vector2.Lerp(from.Left, to.Left, a), new(at - copy, 1), ca), Look);
            at = end;
        }
    }

    /// <summary>Across the line at one of its points; longer in a bend, so that the line keeps its width there.</summary>
    static Vector2 Side(ReadOnlySpan<Vector2> points, int i)
    {
        var before = Way(points, i, -1);
        var after = Way(points, i, 1);
        if (before == Vector2.Zero)
            before = after;
        if (after == Vector2.Zero)
            after = before;
        var along = before + after;
        if (along.LengthSquared() < 0.01f)
            along = after;
        along = Vector2.Normalize(along);
        var bend = MathF.Max(0.5f, Vector2.Dot(along, after));
        return new Vector2(-along.Y, along.X) / bend;
    }

    /// <summary>The direction of the line before or after a point.</summary>
    static Vector2 Way(ReadOnlySpan<Vector2> points, int i, int step)
    {
        for (var other = i + step; other >= 0 && other < points.Length; other += step)
            if (points[other] != points[i])
                return Vector2.Normalize(points[other] - points[i]) * step;
        return Vector2.Zero;
    }
}
