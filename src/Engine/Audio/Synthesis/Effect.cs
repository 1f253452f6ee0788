/*
 * Alters stereo sound in place, one block after another. All effects but Squash carry delay lines
 * and other values from one call to the next, so an instance belongs to one sound and needs its
 * blocks in playing order. Tail tells for how many seconds there is still something to hear once
 * the input has ended. Echo and Reverb can leave out the dry sound, and Performance runs them that
 * way as shared sends.
 */
namespace Torvane.Engine.Synthesis;

/// <summary>Changes a whole sound, block by block, and remembers what it heard.</summary>
public abstract class Effect
{
    /// <summary>How long it rings on after the sound.</summary>
    internal virtual float Tail => 0;

    /// <summary>
    /// Both sides must be equally long: where they are handled together, the loop counts by the
    /// left one.
    /// </summary>
    internal abstract void Process(Span<float> left, Span<float> right);
}

/// <summary>Repeats that wander from side to side and grow darker.</summary>
public sealed class Echo(float seconds, float feedback = 0.35f, float mix = 0.3f) : Effect
{
    readonly float[] left = new float[Math.Max(1, (int)(seconds * ToneVoice.Rate))], right = new float[Math.Max(1, (int)(seconds * ToneVoice.Rate))];
    float darkLeft, darkRight;
    int at;

    /// <summary>Replaces the sound by its echoes alone, as a mixing desk wants it.</summary>
    internal bool Alone;

    /// <summary>
    /// Counts the repeats until feedback has brought them down to 0.003, about -50 dB: at 0.35 some
    /// 5.5 repeats, so 2.8 seconds for a delay of 0.5. The clamp keeps the logarithm finite and
    /// below zero.
    /// </summary>
    internal override float Tail => seconds * MathF.Log(0.003f) / MathF.Log(Math.Clamp(feedback, 0.05f, 0.9f));

    internal override void Process(Span<float> l, Span<float> r)
    {
        for (var i = 0; i < l.Length; i++)
        {
            var (wetLeft, wetRight) = (left[at], right[at]);
            darkLeft += (wetLeft - darkLeft) * 0.35f;
            darkRight += (wetRight - darkRight) * 0.35f;
            // Only the left line takes the input and each line feeds the other, so repeats go
            // left, right, left. The tiny constant keeps a fading tail out of the denormal range,
            // where arithmetic can be very slow.
            left[at] = (l[i] + r[i]) * 0.5f + darkRight * feedback + 1e-20f;
            right[at] = darkLeft * feedback;
            if (++at == left.Length)
                at = 0;
            l[i] = (Alone ? 0 : l[i]) + wetLeft * mix;
            r[i] = (Alone ? 0 : r[i]) + wetRight * mix;
        }
    }
}

/// <summary>A hall: eight delays that feed each other.</summary>
public sealed class Reverb : Effect
{
    const int Lines = 8;

    static readonly int[] lengths = [1423, 1619, 1801, 2017, 2207, 2423, 2647, 2851];

    readonly float seconds, mix, damp;
    readonly float[][] lines = new float[Lines][];
    readonly int[] at = new int[Lines];
    readonly float[] keep = new float[Lines], dark = new float[Lines];
    float low;

    internal bool Alone;

    /// <param name="dark">0 is a bright hall, 0.9 a muffled one.</param>
    public Reverb(float seconds = 1.5f, float mix = 0.25f, float size = 1, float dark = 0.45f)
    {
        (this.seconds, this.mix, damp) = (seconds, mix, dark);
        for (var i = 0; i < Lines; i++)
        {
            lines[i] = new float[(int)(lengths[i] * size) | 1];
            // Each trip through the line loses just enough that after the given seconds all trips
            // together make a factor of 0.001, or -60 dB, whatever the line's length.
            keep[i] = MathF.Pow(10, -3f * lines[i].Length / ToneVoice.Rate / seconds);
        }
    }

    internal override float Tail => seconds;

    internal override void Process(Span<float> l, Span<float> r)
    {
        Span<float> heard = stackalloc float[Lines];
        for (var i = 0; i < l.Length; i++)
        {
            var sum = 0f;
            for (var line = 0; line < Lines; line++)
            {
                var value = lines[line][at[line]];
                dark[line] += (value - dark[line]) * (1 - damp);
                heard[line] = dark[line] * keep[line];
                sum += heard[line];
            }
            // Taking a quarter of the sum from each line keeps the energy: a lone 1 comes back as
            // 0.75 and seven times -0.25, whose squares add up to 1. So only keep and damp make
            // the hall fade.
            sum *= 2f / Lines;
            // The low end would only make mud.
            var input = (l[i] + r[i]) * 0.5f;
            low += (input - low) * 0.02f;
            input = (input - low) * 0.5f + 1e-20f;
            for (var line = 0; line < Lines; line++)
            {
                lines[line][at[line]] = heard[line] - sum + (line % 2 == 0 ? input : -input);
                if (++at[line] == lines[line].Length)
                    at[line] = 0;
            }
            var wetLeft = (heard[0] - heard[2] + heard[4] - heard[6]) * mix;
            var wetRight = (heard[1] - heard[3] + heard[5] - heard[7]) * mix;
            l[i] = (Alone ? 0 : l[i]) + wetLeft;
            r[i] = (Alone ? 0 : r[i]) + wetRight;
        }
    }
}

/// <summary>A short moving delay on top of the sound: energy, warps, jets.</summary>
public sealed class Flange(float milliseconds = 3, float rate = 0.6f, float mix = 0.6f, float feedback = 0.4f) : Effect
{
    readonly float[] left = new float[4096], right = new float[4096];
    int at;
    float phase;

    internal override void Process(Span<float> l, Span<float> r)
    {
        for (var i = 0; i < l.Length; i++)
        {
            phase += rate / ToneVoice.Rate;
            phase -= MathF.Floor(phase);
            var swing = MathF.Abs(phase * 2 - 1);
            l[i] = Side(left, l[i], 0.15f + swing);
            r[i] = Side(right, r[i], 1.15f - swing);
            at = (at + 1) & 4095;
        }
    }

    float Side(float[] line, float input, float swing)
    {
        // One sample at least, since the current slot is written only after the read; 4000 at
        // most, to stay inside the 4096.
        var back = Math.Min(4000, swing * milliseconds * 0.001f * ToneVoice.Rate + 1);
        var whole = (int)back;
        var part = back - whole;
        // Blends two neighbouring samples, so that the delay can move by less than one: 10.25 back
        // is 0.75 of the tenth and 0.25 of the eleventh.
        var delayed = line[(at - whole) & 4095] * (1 - part) + line[(at - whole - 1) & 4095] * part;
        line[at] = input + delayed * feedback;
        return input + delayed * mix;
    }
}

/// <summary>Presses the sound against a soft ceiling: louder, denser, warmer.</summary>
public sealed class Squash(float push = 2) : Effect
{
    internal override void Process(Span<float> left, Span<float> right)
    {
        foreach (ref var sample in left)
            sample = ToneVoice.SoftClip(sample * push);
        foreach (ref var sample in right)
            sample = ToneVoice.SoftClip(sample * push);
    }
}
