/*
 * Turns one strike of a tone into samples and adds them to the caller's stereo buffers. The
 * constructor fixes all that stays the same for the strike; Render then works through blocks of up
 * to 32 frames, in which Fill draws the raw wave, Colour filters and drives it, and Mix adds it
 * under the gain from Envelope. Phases, filter memory, random state and the frame count carry over
 * between blocks and calls, so successive calls must be given stretches of output that follow each
 * other.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Torvane.Engine.Synthesis;

/// <summary>One strike of a <see cref="Tone"/>, rendered block by block.</summary>
sealed class ToneVoice
{
    public const int Rate = 48000;

    /// <summary>Pitch, filter and level are worked out once for so many frames, and glide in between.</summary>
    const int Step = 32;

    readonly Tone tone;
    readonly float note, glideFrom, held, level, bright, length, left, right;
    /// <summary>
    /// One entry per voice. Phases and modulators count turns of the wave, ratios multiply the
    /// pitch, and pans run from -1 to 1.
    /// </summary>
    readonly float[] phases, modulators, ratios, pans;
    /// <summary>
    /// While false, only the left scratch buffer carries the sound, and Render mixes it to both
    /// sides.
    /// </summary>
    readonly bool wide;
    /// <summary>
    /// These cannot be readonly: methods called on a readonly struct field change a copy, and the
    /// filter would forget its state between blocks.
    /// </summary>
    Filter bandLeft, bandRight, highLeft, highRight;
    Filter.Twin low, low2;
    float rumble, spark;
    uint chance;
    /// <summary>
    /// Frames rendered so far, not counting the wait; every time in seconds is derived from it.
    /// </summary>
    long frame;
    int wait;

    /// <param name="note">Hertz for an instrument's tone, 1 where the tone holds hertz itself.</param>
    /// <param name="held">Seconds until the note is let go.</param>
    /// <param name="bright">Multiplies the cutoff of the low-pass filter.</param>
    /// <param name="glideFrom">The note it slides from, in a twentieth of a second.</param>
    /// <param name="wait">Frames of silence before it.</param>
    public ToneVoice(Tone tone, float note, float held, float level, int seed, float bright = 1, float glideFrom = 0, int wait = 0)
    {
        this.wait = wait;
        this.tone = tone;
        this.note = note;
        this.held = held;
        this.bright = bright;
        // Without a glide this equals the note, which is what Pitch checks to skip the slide.
        this.glideFrom = glideFrom > 0 ? glideFrom : note;
        length = tone.Length(held);
        // The lowest bit is set because Random could never leave a state of 0. The same seed gives
        // the same sound.
        chance = (uint)seed * 2654435761u | 1;

        var count = Math.Max(1, tone.Voices);
        // Voices with scattered phases add up in power rather than in height, so four of them get
        // half the level each.
        this.level = level * tone.Level / MathF.Sqrt(count);
        (left, right) = (MathF.Min(1, 1 - tone.Pan), MathF.Min(1, 1 + tone.Pan));
        phases = new float[count];
        modulators = new float[count];
        ratios = new float[count];
        pans = new float[count];
        wide = count > 1 && tone.Width > 0;
        for (var i = 0; i < count; i++)
        {
            // Spreads the voices evenly from -1 to 1, three of them at -1, 0 and 1. A single one
            // is kept out, as it would divide by 0.
            var side = count == 1 ? 0 : 2f * i / (count - 1) - 1;
            // A lone voice starts at the beginning of its wave; several start scattered, so they
            // don't all peak together.
            phases[i] = count == 1 ? 0 : Random() * 0.5f + 0.5f;
            ratios[i] = MathF.Pow(2, side * tone.Detune / 1200);
            // Neighbours in pitch stand on opposite sides, so neither side sounds sharp.
            pans[i] = (i % 2 == 0 ? side : -side) * tone.Width;
        }
    }

    /// <summary>Adds the next frames; false once it has faded.</summary>
    public bool Render(Span<float> outLeft, Span<float> outRight)
    {
        // The wait may outlast a call: with 100 frames to wait and room for 64, this call adds
        // nothing and the next starts at frame 36.
        if (wait > 0)
        {
            var silent = Math.Min(wait, outLeft.Length);
            wait -= silent;
            outLeft = outLeft[silent..];
            outRight = outRight[silent..];
        }
        // Outside the loop, because stack memory is only given back when the method returns.
        Span<float> l = stackalloc float[Step], r = stackalloc float[Step];
        for (var at = 0; at < outLeft.Length; at += Step)
        {
            var from = frame / (float)Rate;
            // The last block may run past the end; Envelope is 0 there, so the gain glides down to
            // silence. What remains of the buffer is left as it was.
            if (from >= length)
                return false;
            var count = Math.Min(Step, outLeft.Length - at);
            var to = (frame + count) / (float)Rate;
            Fill(l[..count], r[..count], from, to);
            Colour(l[..count], r[..count], from);
            // The gain at the end of a block is the one the next block starts with, so the level
            // has no steps.
            var (gain, end) = (Envelope(from), Envelope(to));
            Mix(l[..count], outLeft[at..], gain * left, end * left);
            Mix(wide ? r[..count] : l[..count], outRight[at..], gain * right, end * right);
            frame += count;
        }
        return true;
    }

    static void Mix(ReadOnlySpan<float> from, Span<float> into, float gain, float end)
    {
        var step = (end - gain) / from.Length;
        for (var i = 0; i < from.Length; i++, gain += step)
            into[i] += from[i] * gain;
    }

    float Envelope(float t)
    {
        // Fall runs from 1 to 0, so the decay lands on Sustain. With a Sustain of 0.5, halfway
        // through the decay Fall gives about 0.095 and the value is about 0.55.
        var value = t < tone.Attack ? t / tone.Attack
            : t < tone.Attack + tone.Hold ? 1
            : tone.Sustain + (1 - tone.Sustain) * Fall((t - tone.Attack - tone.Hold) / tone.Decay);
        // Multiplies whatever level the note has reached, so letting go during the attack or decay
        // makes no jump.
        if (t > held)
            value *= Fall((t - held) / tone.Release);
        if (tone.Tremolo > 0)
            value *= 1 - tone.Tremolo * (0.5f - 0.5f * MathF.Cos(MathF.Tau * tone.TremoloRate * t));
        return value * level;
    }

    /// <summary>From 1 to exactly 0, quickly at first, as things fade in nature.</summary>
    static float Fall(float x) => x >= 1 ? 0 : (MathF.Exp(-4.5f * x) - 0.011109f) / 0.988891f;

    float Pitch(float t)
    {
        float moved;
        // Also keeps plain noise, whose From and To are both 0, away from the division of To by
        // From.
        if (tone.From == tone.To)
            moved = 0;
        else if (tone.Slide > 0)
            moved = 1 - MathF.Pow(1 - Math.Min(1, t / tone.Slide), 3);
        else
            moved = Math.Min(1, t / Math.Min(length, 60));
        // Moves by ratio, so equal times cover equal intervals: halfway from 1900 to 320 is about
        // 780, not 1110.
        var pitch = note * (moved == 0 ? tone.From : tone.From * MathF.Pow(tone.To / tone.From, moved));
        if (glideFrom != note && t < 0.05f)
            pitch *= MathF.Pow(glideFrom / note, 1 - t / 0.05f);
        // The factor 4 lets the vibrato grow to full depth within a quarter of a second after
        // VibratoAfter.
        if (tone.Vibrato > 0)
            pitch *= MathF.Pow(2, tone.Vibrato / 12 * Math.Clamp((t - tone.VibratoAfter) * 4, 0, 1) * MathF.Sin(MathF.Tau * tone.VibratoRate * t));
        return pitch;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void Fill(Span<float> l, Span<float> r, float from, float to)
    {
        // From here on pitch is in turns per frame, and rise is its change per frame.
        var pitch = Pitch(from) / Rate;
        var rise = (Pitch(to) / Rate - pitch) / l.Length;
        switch (tone.Timbre)
        {
            case Timbre.Noise:
                // With a pitch, each value stays for one period.
                for (var i = 0; i < l.Length; i++, pitch += rise)
                {
                    // Without a pitch the phase moves a whole turn, giving a new value each frame;
                    // at 1200 hertz it moves 0.025, so a value stays for 40 frames.
                    phases[0] += pitch > 0 ? pitch : 1;
                    if (phases[0] >= 1)
                    {
                        phases[0] -= MathF.Floor(phases[0]);
                        spark = Random();
                    }
                    l[i] = spark;
                }
                return;
            case Timbre.Rumble:
                for (var i = 0; i < l.Length; i++)
                {
                    // A sum that leaks 1.5 percent each frame: slow movement builds up, fast
                    // movement cancels out, and it cannot exceed 8 either way.
                    rumble = rumble * 0.985f + Random() * 0.12f;
                    l[i] = rumble;
                }
                return;
            case Timbre.Crackle:
                for (var i = 0; i < l.Length; i++)
                {
                    // The random value, shifted to 0 to 1, falls below the pitch per frame as
                    // often as wanted: at 20 hertz, 20 times in 48000 frames on average.
                    if ((Random() + 1) * 0.5f < pitch)
                        spark = Random() * 4;
                    l[i] = spark;
                    spark *= 0.8f;
                }
                return;
        }

        // The voices below add to the buffers, which still hold the previous block.
        l.Clear();
        r.Clear();
        // Sine takes turns, so 0.159, about 1 / 2π, lets Fm count in radians.
        var depth = tone.Fm * 0.159f * (tone.FmDecay > 0 ? MathF.Exp(-4.5f * from / tone.FmDecay) : 1);
        for (var voice = 0; voice < phases.Length; voice++)
        {
            var (phase, step, change, modulator) = (phases[voice], pitch * ratios[voice], rise * ratios[voice], modulators[voice]);
            var (gainL, gainR) = wide ? (MathF.Min(1, 1 - pans[voice]), MathF.Min(1, 1 + pans[voice])) : (1, 0);
            // AddSaw handles whole vectors only, so a short last block may have to take the scalar
            // loop, which draws the same wave.
            if (tone.Timbre == Timbre.Saw && l.Length % Vector<float>.Count == 0)
            {
                phases[voice] = AddSaw(l, r, phase, step, change, gainL, gainR);
                continue;
            }
            for (var i = 0; i < l.Length; i++)
            {
                float value;
                switch (tone.Timbre)
                {
                    case Timbre.Saw:
                        value = 2 * phase - 1 - Blep(phase, step);
                        break;
                    case Timbre.Square:
                        // The phase counted from the falling edge at Pulse. The rise at 0 and this
                        // fall are opposite jumps, hence the opposite signs of their Bleps.
                        var second = phase + 1 - tone.Pulse;
                        second -= second >= 1 ? 1 : 0;
                        value = (phase < tone.Pulse ? 1 : -1) + Blep(phase, step) - Blep(second, step);
                        break;
                    case Timbre.Triangle:
                        value = 1 - 4 * MathF.Abs(phase - 0.5f);
                        break;
                    default:
                        modulator += step * tone.FmRatio;
                        modulator -= MathF.Floor(modulator);
                        value = depth > 0 ? Sine(phase + depth * Sine(modulator)) : Sine(phase);
                        break;
                }
                l[i] += value * gainL;
                r[i] += value * gainR;
                phase += step;
                phase -= phase >= 1 ? MathF.Floor(phase) : 0;
                step += change;
            }
            (phases[voice], modulators[voice]) = (phase, modulator);
        }
    }

    /// <summary>Most of what music is made of, so it goes many samples at a time. Answers the phase at the end.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static float AddSaw(Span<float> l, Span<float> r, float phase, float step, float change, float gainL, float gainR)
    {
        var one = Vector<float>.One;
        var left = MemoryMarshal.Cast<float, Vector<float>>(l);
        var right = MemoryMarshal.Cast<float, Vector<float>>(r);
        var at = Vector<float>.Indices;
        for (var i = 0; i < left.Length; i++, at += new Vector<float>(Vector<float>.Count))
        {
            var steps = new Vector<float>(step) + at * change;
            // What the scalar loop reaches after n frames, in one formula: phase + n * step + n *
            // (n - 1) / 2 * change. After 3 frames that is 3 steps and 3 changes.
            var phases = new Vector<float>(phase) + at * step + at * (at - one) * (change / 2);
            phases -= Vector.Floor(phases);
            // The same rounding as Blep's.
            var (after, before) = (phases / steps, (phases - one) / steps);
            // Both curves are worked out for all lanes, then chosen in the same order as Blep's
            // two conditions.
            var jump = Vector.ConditionalSelect(Vector.LessThan(phases, steps), after + after - after * after - one,
                Vector.ConditionalSelect(Vector.GreaterThan(phases, one - steps), before * before + before + before + one, Vector<float>.Zero));
            var value = phases + phases - one - jump;
            left[i] += value * gainL;
            right[i] += value * gainR;
        }
        var end = phase + l.Length * step + l.Length * (l.Length - 1) * (change / 2);
        return end - MathF.Floor(end);
    }

    /// <summary>Filters and drive.</summary>
    void Colour(Span<float> l, Span<float> r, float t)
    {
        var sweep = tone.Sweep > 0 ? 1 - MathF.Pow(1 - Math.Min(1, t / tone.Sweep), 3) : Math.Min(1, t / Math.Min(length, 60));
        // A Wobble of 1 swings the cutoff between half and double.
        var wobble = tone.Wobble > 0 ? MathF.Pow(2, tone.Wobble * MathF.Sin(MathF.Tau * tone.WobbleRate * t)) : 1;
        if (tone.LowPass > 0)
        {
            // Only the low-pass follows bright, and where it is set, a band-pass is ignored.
            var cutoff = Between(tone.LowPass, tone.LowPassTo, sweep) * wobble * bright;
            var edge = Filter.Edge(cutoff);
            Filter.LowTwice(l, wide ? r : l, ref low, ref low2, edge, tone.Resonance);
        }
        else if (tone.BandPass > 0)
        {
            var edge = Filter.Edge(Between(tone.BandPass, tone.BandPassTo, sweep) * wobble);
            bandLeft.Band(l, edge, tone.Resonance);
            if (wide)
                bandRight.Band(r, edge, tone.Resonance);
        }
        if (tone.HighPass > 0)
        {
            var edge = Filter.Edge(tone.HighPass);
            highLeft.High(l, edge, 0.25f);
            if (wide)
                highRight.High(r, edge, 0.25f);
        }
        // Comes after the filters, so the overtones it adds are not filtered away.
        if (tone.Drive > 0)
        {
            Tear(l);
            if (wide)
                Tear(r);
        }
    }

    void Tear(Span<float> samples)
    {
        var push = 1 + tone.Drive;
        // Brings a sample of 1 back to 1. With a Drive of 1, SoftClip(2) is about 0.98, so quiet
        // samples come out about twice as loud while peaks stay put.
        var back = 1 / SoftClip(push);
        foreach (ref var sample in samples)
            sample = SoftClip(sample * push) * back;
    }

    static float Between(float from, float to, float x) => to <= 0 ? from : from * MathF.Pow(to / from, x);

    /// <summary>Close to tanh, and cheap.</summary>
    public static float SoftClip(float x)
    {
        // At 3 the fraction is exactly 1 and would grow beyond it, so the clamp keeps results
        // within -1 and 1.
        x = Math.Clamp(x, -3, 3);
        return x * (27 + x * x) / (27 + 9 * x * x);
    }

    /// <summary>Rounds the jump of a wave, which would sound harsh otherwise.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static float Blep(float phase, float step)
    {
        // Touches one frame on each side of the jump: the correction runs from -1 up to 0 after
        // it, and from 0 up to 1 before it. A saw thus meets at 0 from both sides.
        if (phase < step)
        {
            var x = phase / step;
            return x + x - x * x - 1;
        }
        if (phase > 1 - step)
        {
            var x = (phase - 1) / step;
            return x * x + x + x + 1;
        }
        return 0;
    }

    /// <summary>The sine of a phase that counts whole turns.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static float Sine(float turns)
    {
        // Takes the nearest whole turn away, leaving -0.5 to 0.5; the mirroring then turns 0.3
        // into 0.2, which has the same sine.
        var x = turns - MathF.Floor(turns + 0.5f);
        // The outer quarters mirror the inner ones, where the series is exact enough.
        x = x > 0.25f ? 0.5f - x : x < -0.25f ? -0.5f - x : x;
        x *= MathF.Tau;
        var square = x * x;
        return x * (1 - square * (1 / 6f - square * (1 / 120f - square / 5040f)));
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    float Random()
    {
        // Xorshift: each step depends on the one before, and a state other than 0 never becomes 0.
        chance ^= chance << 13;
        chance ^= chance >> 17;
        chance ^= chance << 5;
        // Read as signed, the 32 bits spread over -1 to 1.
        return (int)chance * (1 / 2147483648f);
    }
}
