using System.Runtime.CompilerServices;

namespace Torvane.Engine.Synthesis;

/// <summary>A state-variable filter that stays steady while its edge is swept.</summary>
struct Filter
{
    float a, b;

    /// <summary>The coefficient of an edge in hertz.</summary>
    public static float Edge(float hertz) => MathF.Tan(MathF.PI * Math.Clamp(hertz, 16, 21000) / ToneVoice.Rate);

    public void Low(Span<float> samples, float edge, float resonance) => Run(samples, edge, resonance, 0, 0, 1);

    public void Band(Span<float> samples, float edge, float resonance) => Run(samples, edge, resonance, 0, Width(resonance), 0);

    public void High(Span<float> samples, float edge, float resonance) => Run(samples, edge, resonance, 1, -Width(resonance), -1);

    /// <summary>Two low-passes in a row on both sides at once: side by side they cost little more than one. Only the second one rings.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void LowTwice(Span<float> left, Span<float> right, ref Twin first, ref Twin second, float edge, float resonance)
    {
        const float Soft = 2 - 2 * 0.25f;
        var ring = Width(resonance);
        var (firstScale, secondScale) = (1 / (1 + edge * (edge + Soft)), 1 / (1 + edge * (edge + ring)));
        var (a1, b1, a2, b2) = (first.A, first.B, second.A, second.B);
        for (var i = 0; i < left.Length; i++)
        {
            var band = (a1 + edge * (new Vector2(left[i], right[i]) - b1)) * firstScale;
            var low = b1 + edge * band;
            a1 = 2 * band - a1;
            b1 = 2 * low - b1;
            band = (a2 + edge * (low - b2)) * secondScale;
            low = b2 + edge * band;
            a2 = 2 * band - a2;
            b2 = 2 * low - b2;
            (left[i], right[i]) = (low.X, low.Y);
        }
        first = new(a1, b1);
        second = new(a2, b2);
    }

    /// <summary>What a filter remembers of both sides.</summary>
    public readonly record struct Twin(Vector2 A, Vector2 B);

    static float Width(float resonance) => 2 - 2 * resonance;

    /// <summary>Leaves so much of the sound itself, of the band at the edge and of what lies below it.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void Run(Span<float> samples, float edge, float resonance, float whole, float middle, float bottom)
    {
        var (k, s1, s2) = (Width(resonance), a, b);
        var scale = 1 / (1 + edge * (edge + k));
        foreach (ref var sample in samples)
        {
            var band = (s1 + edge * (sample - s2)) * scale;
            var low = s2 + edge * band;
            s1 = 2 * band - s1;
            s2 = 2 * low - s2;
            sample = whole * sample + middle * band + bottom * low;
        }
        (a, b) = (s1, s2);
    }
}
