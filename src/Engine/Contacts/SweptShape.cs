namespace Torvane.Engine;

/// <summary>The way of a collider from one physics step to the next.</summary>
struct SweptShape
{
    /// <summary>A longer way in one step is a jump, which touches only what stands where it lands. Longer steps allow for more.</summary>
    const float Jump = 2, UsualStep = 0.02f;

    /// <summary>A turn of more than 45 degrees in one step is one, too.</summary>
    const float JumpTurn = 0.7f;

    /// <summary>The tips of a turning box move so far, at most, between two looks at it.</summary>
    const float TurnStep = 0.1f;

    public Shape Now;
    Vector2 from, fromAxis;
    int looks;

    /// <summary>Starts a way here.</summary>
    public void Begin(in Shape shape)
    {
        Now = shape;
        from = shape.Center;
        fromAxis = shape.Axis;
        looks = 1;
    }

    /// <summary>Goes on from where it stood, and tells the upright rectangle that holds the whole way.</summary>
    public Bounds Go(in Shape shape)
    {
        from = Now.Center;
        fromAxis = Now.Axis;
        looks = 1;
        Now = shape;
        var jump = Jump * MathF.Max(1, Time.Delta / UsualStep);
        if ((Now.Center - from).LengthSquared() > jump * jump)
            Begin(shape);

        var extent = Now.Extent;
        if (fromAxis != Now.Axis && !Now.IsCircle)
        {
            var turn = (Now.Axis - fromAxis).Length();
            if (turn > JumpTurn)
                fromAxis = Now.Axis;
            else
            {
                extent = new(Now.Half.Length());
                looks = 1 + (int)(turn * MathF.Max(Now.Half.X, Now.Half.Y) / TurnStep);
            }
        }
        return new(Vector2.Min(from, Now.Center) - extent, Vector2.Max(from, Now.Center) + extent);
    }

    /// <summary>Whether two ways touch, and at which part of them (0 to 1).</summary>
    public static bool Meet(in SweptShape a, in SweptShape b, out float time)
    {
        var way = a.Now.Center - a.from - (b.Now.Center - b.from);
        var looks = Math.Max(a.looks, b.looks);
        if (looks == 1)
            return Shape.Sweep(a.Now.At(a.from), way, b.Now.At(b.from), out time, out _);

        for (var i = 0; i < looks; i++)
            if (Shape.Sweep(a.Part(i, looks), way / looks, b.Part(i, looks), out time, out _))
            {
                time = (i + time) / looks;
                return true;
            }
        time = 1;
        return false;
    }

    /// <summary>Placed where a part of the way starts, turned as where it ends.</summary>
    readonly Shape Part(int part, float parts) =>
        Now.At(Vector2.Lerp(from, Now.Center, part / parts), Vector2.Normalize(Vector2.Lerp(fromAxis, Now.Axis, (part + 1) / parts)));
}
