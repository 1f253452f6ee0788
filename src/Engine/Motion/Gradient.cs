/*
 * Blends a colour for a given time from two separate key lists, colour and opacity. Add sorts
 * colour keys as they come, while Fade stores opacity keys as given. Both lookups scan for the
 * first key later than the time, and outside the keys the nearest end value holds.
 */
using System.Collections;

namespace Torvane.Engine;

/// <summary>
/// Colours over 0 to 1. Colour and opacity have keys of their own:
/// <code>new Gradient { { 0, Color.White }, { 1, orange } }.Fade((0, 1), (0.7f, 1), (1, 0))</code>
/// Without opacity keys the colours' own opacity counts.
/// </summary>
public sealed class Gradient : IEnumerable
{
    readonly List<(float At, Color Color)> colors = [];
    readonly List<(float At, float Alpha)> alphas = [];

    public Gradient() { }

    public Gradient(Color from, Color to)
    {
        Add(0, from);
        Add(1, to);
    }

    public void Add(float at, Color color)
    {
        // Keys at equal times keep their order of adding: red then blue at 0.5 jumps to blue
        // there.
        var i = colors.Count;
        while (i > 0 && colors[i - 1].At > at)
            i--;
        colors.Insert(i, (at, color));
    }

    /// <summary>Sets the opacity keys, in order of time.</summary>
    public Gradient Fade(params ReadOnlySpan<(float At, float Alpha)> keys)
    {
        alphas.Clear();
        alphas.AddRange(keys);
        return this;
    }

    /// <summary>The same course in other colours.</summary>
    public Gradient Map(Func<Color, Color> change)
    {
        var mapped = new Gradient();
        mapped.colors.AddRange(colors.Select(key => (key.At, change(key.Color))));
        mapped.alphas.AddRange(alphas);
        return mapped;
    }

    public Color At(float t)
    {
        var color = ColorAt(t);
        return alphas.Count == 0 ? color : color with { A = AlphaAt(t) };
    }

    Color ColorAt(float t)
    {
        if (colors.Count == 0)
            return Color.White;
        var next = 0;
        while (next < colors.Count && colors[next].At <= t)
            next++;
        if (next == 0)
            return colors[0].Color;
        var (from, color) = colors[next - 1];
        // The next key is later than t and this one is not, so the divisor stays above zero.
        return next == colors.Count ? color : Color.Lerp(color, colors[next].Color, (t - from) / (colors[next].At - from));
    }

    /// <summary>
    /// Needs at least one key, which At checks first.
    /// </summary>
    float AlphaAt(float t)
    {
        var next = 0;
        while (next < alphas.Count && alphas[next].At <= t)
            next++;
        if (next == 0)
            return alphas[0].Alpha;
        var (from, alpha) = alphas[next - 1];
        // Between (0.7, 1) and (1, 0), t = 0.85 gives 1 - 0.15 / 0.3 = 0.5.
        return next == alphas.Count ? alpha : alpha + (alphas[next].Alpha - alpha) * (t - from) / (alphas[next].At - from);
    }

    IEnumerator IEnumerable.GetEnumerator() => colors.GetEnumerator();
}
