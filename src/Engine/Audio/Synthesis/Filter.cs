using System.Runtime.CompilerServices;

namespace Torvane.Engine.Synthesis;

/// <summary>A state-variable filter that stays steady while its edge is swept.</summary>
struct Filter
{
    float a, b;

    /// <summary>The coefficient of an edge in hertz.</summary>
    public static float Edge(float hertz) => MathF.Tan(MathF.PI * Math.Clamp(hertz, 16, 21000) / ToneVoice.Rate);

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Low(Span<float> samples, float edge, float resonance)
    {
        var (k, s1, s2) = (2 - 2 * resonance, a, b);
        var scale = 1 / (1 + edge * (edge + k));
        foreach (ref var sample in samples)
        {
            var band = (s1 + edge * (sample - s2)) * scale;
            var low = s2 + edge * band;
            s1 = 2 * band - s1;
            s2 = 2 * low - s2;
            sample = low;
        }
        (a, b) = (s1, s2);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Band(Span<float> samples, float edge, float resonance)
    {
        var (k, s1, s2) = (2 - 2 * resonance, a, b);
        var scale = 1 / (1 + edge * (edge + k));
        foreach (ref var sample in samples)
        {
            var band = (s1 + edge * (sample - s2)) * scale;
            var low = s2 + edge * band;
            s1 = 2 * band - s1;
            s2 = 2 * low - s2;
            sample = band * k;
        }
        (a, b) = (s1, s2);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void High(Span<float> samples, float edge, float resonance)
    {
        var (k, s1, s2) = (2 - 2 * resonance, a, b);
        var scale = 1 / (1 + edge * (edge + k));
        foreach (ref var sample in samples)
        {
            var band = (s1 + edge * (sample - s2)) * scale;
            var low = s2 + edge * band;
            s1 = 2 * band - s1;
            s2 = 2 * low - s2;
            sample -= k * band + low;
        }
        (a, b) = (s1, s2);
    }
}
