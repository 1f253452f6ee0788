namespace Torvane.Engine;

/// <summary>A circle or a turned box in the world, with the tests that contacts and casts are made of. Touching edges overlap.</summary>
readonly struct Shape
{
    public readonly Vector2 Center;
    /// <summary>The box's own x axis, of length 1.</summary>
    public readonly Vector2 Axis;
    /// <summary>Half the box's size; zero for a circle.</summary>
    public readonly Vector2 Half;
    public readonly float Radius;

    public Shape(Vector2 center, float radius)
    {
        Center = center;
        Axis = Vector2.UnitX;
        Radius = radius;
    }

    public Shape(Vector2 center, Vector2 half, Vector2 axis)
    {
        Center = center;
        Axis = axis;
        Half = half;
    }

    public bool IsCircle => Half == Vector2.Zero;

    /// <summary>From the centre to the edges of the upright rectangle around it.</summary>
    public Vector2 Extent
    {
        get
        {
            if (IsCircle)
                return new(Radius);
            var axis = Vector2.Abs(Axis);
            return new(axis.X * Half.X + axis.Y * Half.Y, axis.Y * Half.X + axis.X * Half.Y);
        }
    }

    public Shape At(Vector2 center) => IsCircle ? new(center, Radius) : new(center, Half, Axis);

    public Shape At(Vector2 center, Vector2 axis) => IsCircle ? new(center, Radius) : new(center, Half, axis);

    public static Shape Box(Vector2 center, Vector2 size, float turn)
    {
        var (sin, cos) = MathF.SinCos(turn * (MathF.PI / 180));
        return new(center, Vector2.Abs(size) / 2, new(cos, sin));
    }

    public static bool Overlap(in Shape a, in Shape b)
    {
        var apart = b.Center - a.Center;
        if (a.IsCircle && b.IsCircle)
            return apart.LengthSquared() <= (a.Radius + b.Radius) * (a.Radius + b.Radius);
        if (a.IsCircle)
            return Gap(b.Inward(a.Center), b.Half).LengthSquared() <= a.Radius * a.Radius;
        if (b.IsCircle)
            return Gap(a.Inward(b.Center), a.Half).LengthSquared() <= b.Radius * b.Radius;

        foreach (var axis in (ReadOnlySpan<Vector2>)[a.Axis, Left(a.Axis), b.Axis, Left(b.Axis)])
            if (MathF.Abs(Vector2.Dot(apart, axis)) > a.Reach(axis) + b.Reach(axis))
                return false;
        return true;
    }

    /// <summary>
    /// Moves <paramref name="a"/> by <paramref name="motion"/> and tells the part of the way (0 to 1) at which it first touches
    /// <paramref name="b"/>, and the direction away from b there. Where they overlap from the start, time is 0 and the direction zero.
    /// </summary>
    public static bool Sweep(in Shape a, Vector2 motion, in Shape b, out float time, out Vector2 normal)
    {
        if (!a.IsCircle && !b.IsCircle)
            return SweepBoxes(a, motion, b, out time, out normal);
        // Seen from the box, or the second circle, a point moves towards a shape with rounded corners.
        if (b.IsCircle && !a.IsCircle)
        {
            var hit = Enter(a.Inward(b.Center), a.Local(-motion), a.Half, b.Radius, out time, out normal);
            normal = -a.Outward(normal);
            return hit;
        }
        var met = Enter(b.Inward(a.Center), b.Local(motion), b.Half, a.Radius + b.Radius, out time, out normal);
        normal = b.Outward(normal);
        return met;
    }

    /// <summary>The point of this shape nearest to another point, which is that point itself where it lies inside.</summary>
    public Vector2 Nearest(Vector2 point)
    {
        if (!IsCircle)
            return Center + Outward(Vector2.Clamp(Inward(point), -Half, Half));
        var to = point - Center;
        return to.LengthSquared() <= Radius * Radius ? point : Center + Vector2.Normalize(to) * Radius;
    }

    /// <summary>Where two shapes that just touch do so; the middle of it where two edges lie side by side.</summary>
    public static Vector2 Touch(in Shape a, in Shape b, Vector2 normal)
    {
        if (a.IsCircle)
            return a.Center - normal * a.Radius;
        if (b.IsCircle)
            return b.Center + normal * b.Radius;

        var (sum, count) = (Vector2.Zero, 0);
        Count(a, b);
        Count(b, a);
        return count > 0 ? sum / count : b.Nearest(a.Center);

        void Count(in Shape corners, in Shape box)
        {
            const float tolerance = 0.001f;
            foreach (var corner in (ReadOnlySpan<Vector2>)[new(1, 1), new(-1, 1), new(-1, -1), new(1, -1)])
            {
                var point = corners.Center + corners.Outward(corner * corners.Half);
                if (Gap(box.Inward(point), box.Half).LengthSquared() > tolerance * tolerance)
                    continue;
                sum += point;
                count++;
            }
        }
    }

    static Vector2 Left(Vector2 v) => new(-v.Y, v.X);

    /// <summary>From an upright box around the origin to a point outside of it; zero inside.</summary>
    static Vector2 Gap(Vector2 point, Vector2 half) => point - Vector2.Clamp(point, -half, half);

    /// <summary>A point of the world as the box sees it.</summary>
    Vector2 Inward(Vector2 point) => Local(point - Center);

    Vector2 Local(Vector2 direction) => new(Vector2.Dot(direction, Axis), Vector2.Dot(direction, Left(Axis)));

    Vector2 Outward(Vector2 local) => local.X * Axis + local.Y * Left(Axis);

    /// <summary>How far the box reaches from its centre along an axis.</summary>
    float Reach(Vector2 axis) => Half.X * MathF.Abs(Vector2.Dot(Axis, axis)) + Half.Y * MathF.Abs(Vector2.Dot(Left(Axis), axis));

    /// <summary>A moving point meets an upright box around the origin that is widened by a radius.</summary>
    static bool Enter(Vector2 from, Vector2 motion, Vector2 half, float radius, out float time, out Vector2 normal)
    {
        time = 0;
        normal = default;
        if (Gap(from, half).LengthSquared() <= radius * radius)
            return true;
        if (motion == Vector2.Zero)
            return false;

        if (half != Vector2.Zero)
        {
            var leave = 1f;
            if (!Slab(from.X, motion.X, half.X + radius, Vector2.UnitX, ref time, ref leave, ref normal)
                || !Slab(from.Y, motion.Y, half.Y + radius, Vector2.UnitY, ref time, ref leave, ref normal))
                return false;
            var at = from + motion * time;
            var corner = Vector2.Clamp(at, -half, half);
            if (corner.X == at.X || corner.Y == at.Y)
                return true;
            // It came in beside a rounded corner, and whoever misses that one misses the box.
            from -= corner;
        }

        var a = motion.LengthSquared();
        var b = Vector2.Dot(from, motion);
        var c = from.LengthSquared() - radius * radius;
        var root = b * b - a * c;
        if (b >= 0 || root < 0)
            return false;
        time = (-b - MathF.Sqrt(root)) / a;
        if (time is < 0 or > 1)
            return false;
        normal = Vector2.Normalize(from + motion * time);
        return true;
    }

    static bool SweepBoxes(in Shape a, Vector2 motion, in Shape b, out float time, out Vector2 normal)
    {
        time = 0;
        normal = default;
        var leave = 1f;
        foreach (var axis in (ReadOnlySpan<Vector2>)[a.Axis, Left(a.Axis), b.Axis, Left(b.Axis)])
            if (!Slab(Vector2.Dot(a.Center - b.Center, axis), Vector2.Dot(motion, axis), a.Reach(axis) + b.Reach(axis), axis, ref time, ref leave, ref normal))
                return false;
        return true;
    }

    /// <summary>Narrows the time during which a moving point is within <paramref name="reach"/> of zero on one axis.</summary>
    static bool Slab(float from, float motion, float reach, Vector2 axis, ref float enter, ref float leave, ref Vector2 normal)
    {
        if (motion == 0)
            return MathF.Abs(from) <= reach;
        var side = motion > 0 ? -1 : 1;
        var first = (side * reach - from) / motion;
        if (first > enter)
        {
            enter = first;
            normal = axis * side;
        }
        leave = MathF.Min(leave, (-side * reach - from) / motion);
        return enter <= leave;
    }
}
