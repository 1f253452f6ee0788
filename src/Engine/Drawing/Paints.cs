namespace Torvane.Engine;

/// <summary>Sums of colours, as painters need them. Those with alpha are premultiplied.</summary>
static class Paints
{
    public static Color Lit(this Color c, float light) => new(c.R * light, c.G * light, c.B * light, c.A);

    public static Color Plus(this Color c, Color light, float share) => new(c.R + light.R * share, c.G + light.G * share, c.B + light.B * share, c.A);

    public static Color Times(this Color c, float share) => new(c.R * share, c.G * share, c.B * share, c.A * share);

    public static Color Over(this Color top, Color below)
    {
        var rest = 1 - top.A;
        return new(top.R + below.R * rest, top.G + below.G * rest, top.B + below.B * rest, top.A + below.A * rest);
    }
}
