using System.Numerics;

namespace Torvane.Engine;

/// <summary>How loud the low and the high notes are in what a source plays right now.</summary>
public static class Spectrum
{
    /// <param name="into">From the lowest to the highest; its length is a power of two.</param>
    /// <returns>False where nothing sounds.</returns>
    public static bool Read(AudioSource source, Span<float> into)
    {
        into.Clear();
        if (source is not { Playing: true, Clip: { } clip })
            return false;
        if (clip.Data is not { } data)
        {
            Studio.Want(clip); // nobody hears it, or not yet
            return false;
        }
        var count = into.Length * 2;
        var from = (int)(source.Position * Synthesis.ToneVoice.Rate);
        if (from + count > data.Ready)
            return false;
        var wave = new Complex[count];
        for (var i = 0; i < count; i++)
            wave[i] = data.Samples[(from + i) * 2] / 32768f * Window((float)i / (count - 1));
        Transform(wave);
        for (var i = 0; i < into.Length; i++)
            into[i] = (float)wave[i].Magnitude * 2 / count;
        return true;
    }

    /// <summary>Blackman-Harris: keeps a loud note from spilling over its neighbours.</summary>
    static float Window(float at) =>
        0.35875f - 0.48829f * MathF.Cos(MathF.Tau * at) + 0.14128f * MathF.Cos(2 * MathF.Tau * at) - 0.01168f * MathF.Cos(3 * MathF.Tau * at);

    static void Transform(Span<Complex> wave)
    {
        if (wave.Length == 1)
            return;
        var half = wave.Length / 2;
        Span<Complex> even = new Complex[half], odd = new Complex[half];
        for (var i = 0; i < half; i++)
            (even[i], odd[i]) = (wave[2 * i], wave[2 * i + 1]);
        Transform(even);
        Transform(odd);
        for (var i = 0; i < half; i++)
        {
            var turned = Complex.FromPolarCoordinates(1, -Math.Tau * i / wave.Length) * odd[i];
            (wave[i], wave[i + half]) = (even[i] + turned, even[i] - turned);
        }
    }
}
