namespace Torvane.Engine;

/// <summary>What painters need: sums of colours, premultiplied where they have alpha, and soft edges.</summary>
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

    /// <summary>Goes softly from 0 at one value to 1 at another.</summary>
    public static float Rise(float from, float to, float value)
    {
        var t = Math.Clamp((value - from) / (to - from), 0, 1);
        return t * t * (3 - 2 * t);
    }
}
