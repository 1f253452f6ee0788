/*
 * Holds a colour as four floats and offers parsing from hex text, blending, part-by-part tinting
 * and a change of alpha; nothing here clamps the parts to their range.
 */
namespace Torvane.Engine;

/// <summary>A colour with straight alpha, each part 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1), Black = new(0, 0, 0), Clear = new(1, 1, 1, 0);

    /// <summary>"#RRGGBB" or "#RRGGBBAA", with or without the hash.</summary>
    public static Color Hex(string text)
    {
        // "#FF8000" gives R 1, G 128 / 255 ≈ 0.502, B 0 and A 1; fewer than six digits throw, and
        // a seventh alone is ignored.
        var digits = text.AsSpan().TrimStart('#');
        float Part(ReadOnlySpan<char> d, int at) => byte.Parse(d.Slice(at, 2), System.Globalization.NumberStyles.HexNumber) / 255f;
        return new(Part(digits, 0), Part(digits, 2), Part(digits, 4), digits.Length >= 8 ? Part(digits, 6) : 1);
    }

    public static Color Lerp(Color from, Color to, float t) => new(
        from.R + (to.R - from.R) * t, from.G + (to.G - from.G) * t, from.B + (to.B - from.B) * t, from.A + (to.A - from.A) * t);

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public Color Fade(float alpha) => this with { A = alpha };
}
