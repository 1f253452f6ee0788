namespace Torvane.Engine;

/// <summary>Where particles come from and which way they set out, in local units; 0 degrees is up, positive turns left.</summary>
public readonly record struct Emitter
{
    enum Kind { Cone, Circle, Box }

    Kind Shape { get; init; }
    Vector2 Size { get; init; }
    float Spread { get; init; }
    float Rim { get; init; }

    /// <summary>Upwards, within so many degrees to each side, from a base of that half width.</summary>
    public static Emitter Cone(float spread = 15, float radius = 0) => new() { Shape = Kind.Cone, Spread = spread, Size = new(radius) };

    /// <summary>Away from the middle; <paramref name="rim"/> 1 starts at the edge alone, 0 anywhere in the disc.</summary>
    public static Emitter Circle(float radius = 0, float rim = 0) => new() { Shape = Kind.Circle, Size = new(radius), Rim = rim };

    /// <summary>Upwards from anywhere in a box.</summary>
    public static Emitter Box(float width, float height, float spread = 0) => new() { Shape = Kind.Box, Size = new(width, height), Spread = spread };

    internal void Draw(out Vector2 at, out Vector2 way)
    {
        var chance = Rand.Looks;
        at = Shape switch
        {
            Kind.Cone => new(chance.Range(-Size.X, Size.X), 0),
            Kind.Box => Size * new Vector2(chance.Value - 0.5f, chance.Value - 0.5f),
            _ => default,
        };
        if (Shape == Kind.Circle)
        {
            var (sin, cos) = MathF.SinCos(chance.Range(0, MathF.Tau));
            way = new(cos, sin);
            at = way * (Size.X * MathF.Sqrt(chance.Range(Rim * Rim, 1)));
            return;
        }
        var (x, y) = MathF.SinCos(chance.Range(-Spread, Spread) * (MathF.PI / 180));
        way = new(x, y);
    }
}
