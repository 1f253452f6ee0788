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
