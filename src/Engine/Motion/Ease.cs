namespace Torvane.Engine;

/// <summary>How a value gets from its start to its end. Where none is named it is <see cref="OutQuad"/>.</summary>
public readonly record struct Ease
{
    public static readonly Ease
        OutQuad = default, InQuad = new(Kind.InQuad), InOutQuad = new(Kind.InOutQuad), Linear = new(Kind.Linear),
        InCubic = new(Kind.InCubic), OutCubic = new(Kind.OutCubic), InOutCubic = new(Kind.InOutCubic),
        InQuart = new(Kind.InQuart), OutQuart = new(Kind.OutQuart), InOutQuart = new(Kind.InOutQuart),
        InQuint = new(Kind.InQuint), OutQuint = new(Kind.OutQuint), InOutQuint = new(Kind.InOutQuint),
        InSine = new(Kind.InSine), OutSine = new(Kind.OutSine), InOutSine = new(Kind.InOutSine),
        InExpo = new(Kind.InExpo), OutExpo = new(Kind.OutExpo), InOutExpo = new(Kind.InOutExpo),
        InBack = new(Kind.InBack), OutBack = new(Kind.OutBack), InOutBack = new(Kind.InOutBack),
        InElastic = new(Kind.InElastic), OutElastic = new(Kind.OutElastic), InOutElastic = new(Kind.InOutElastic),
        InBounce = new(Kind.InBounce), OutBounce = new(Kind.OutBounce), InOutBounce = new(Kind.InOutBounce),
        Flash = Flashes(3);

    readonly Kind kind;
    readonly float strength;
    readonly Curve curve;

    Ease(Kind kind, float strength = 0, Curve curve = null) => (this.kind, this.strength, this.curve) = (kind, strength, curve);

    /// <summary>Swings out further (1.7 is the usual measure).</summary>
    public static Ease OutBackBy(float overshoot) => new(Kind.OutBack, overshoot);

    /// <summary>Runs to the end and back in straight legs. An odd number of legs ends at the end.</summary>
    public static Ease Flashes(int legs) => new(Kind.Flash, Math.Max(1, legs));

    /// <summary>A curve drawn by hand from (0, 0) to (1, 1).</summary>
    public static implicit operator Ease(Curve curve) => curve == null ? default : new(Kind.Curve, 0, curve);

    /// <summary>The share of the way covered at the share <paramref name="t"/> of the time, both 0 to 1.</summary>
    public float At(float t)
    {
        if (kind == Kind.Curve)
            return curve.At(t);
        if (kind == Kind.Flash)
            return Zigzag(t * strength);
        if (t <= 0)
            return 0;
        if (t >= 1)
            return 1;
        // Every other kind is one accelerating shape, played forwards, backwards, or one after the other.
        if (kind == Kind.Linear)
            return t;
        var (shape, way) = Math.DivRem((int)kind, 3);
        return way switch
        {
            Out => 1 - Accelerate(shape, 1 - t),
            In => Accelerate(shape, t),
            _ => t < 0.5f ? Accelerate(shape, t * 2) / 2 : 1 - Accelerate(shape, 2 - t * 2) / 2,
        };
    }

    float Accelerate(int shape, float t) => shape switch
    {
        Quad => t * t,
        Cubic => t * t * t,
        Quart => t * t * t * t,
        Quint => t * t * t * t * t,
        Sine => 1 - MathF.Cos(t * MathF.PI / 2),
        Expo => t <= 0 ? 0 : MathF.Pow(2, 10 * (t - 1)),
        Back => t * t * ((Overshoot + 1) * t - Overshoot),
        Elastic => t <= 0 || t >= 1 ? t : -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1 - 0.075f) * MathF.Tau / 0.3f),
        _ => 1 - Bounce(1 - t),
    };

    float Overshoot => strength > 0 ? strength : 1.70158f;

    static float Bounce(float t)
    {
        const float drop = 7.5625f, unit = 1 / 2.75f;
        if (t < unit)
            return drop * t * t;
        if (t < 2 * unit)
            return drop * (t -= 1.5f * unit) * t + 0.75f;
        if (t < 2.5f * unit)
            return drop * (t -= 2.25f * unit) * t + 0.9375f;
        return drop * (t -= 2.625f * unit) * t + 0.984375f;
    }

    static float Zigzag(float legs)
    {
        var leg = legs % 2;
        return leg <= 1 ? leg : 2 - leg;
    }

    public override string ToString() => kind.ToString();

    // The order matters: a kind's number is three times its shape plus its way.
    const int Out = 0, In = 1;
    const int Quad = 0, Cubic = 1, Quart = 2, Quint = 3, Sine = 4, Expo = 5, Back = 6, Elastic = 7;

    enum Kind : byte
    {
        OutQuad, InQuad, InOutQuad, OutCubic, InCubic, InOutCubic, OutQuart, InQuart, InOutQuart,
        OutQuint, InQuint, InOutQuint, OutSine, InSine, InOutSine, OutExpo, InExpo, InOutExpo,
        OutBack, InBack, InOutBack, OutElastic, InElastic, InOutElastic, OutBounce, InBounce, InOutBounce,
        Linear, Flash, Curve,
    }
}
