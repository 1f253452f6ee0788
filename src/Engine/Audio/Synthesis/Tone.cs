namespace Torvane.Engine.Synthesis;

public enum Timbre
{
    Sine,
    Triangle,
    Saw,
    Square,

    /// <summary>Hiss; with a pitch it turns coarse, like an old arcade's.</summary>
    Noise,

    /// <summary>Noise with nearly all its weight in the low end.</summary>
    Rumble,

    /// <summary>Single sparks, as many in a second as its pitch says.</summary>
    Crackle,
}

/// <summary>
/// One layer of a sound, or of an instrument. Pitches are in hertz for a sound; for an instrument, and
/// wherever <see cref="Notes"/> are given, they are multiples of the note. Times are seconds.
/// </summary>
public class Tone(Timbre timbre, float from = 1, float to = 0)
{
    public readonly Timbre Timbre = timbre;

    /// <summary>The pitch moves from here to there, evenly over the whole sound or quickly within <see cref="Slide"/>.</summary>
    public readonly float From = from, To = to > 0 ? to : from;

    public float Slide;

    public float Level = 1;

    /// <summary>-1 is left, 1 is right.</summary>
    public float Pan;

    /// <summary>Rises, stays, then falls to <see cref="Sustain"/>; a note that ends earlier fades within <see cref="Release"/>.</summary>
    public float Attack = 0.001f, Hold, Decay = 0.2f, Sustain, Release = 0.06f;

    /// <summary>Starts so much later, and again after each <see cref="Every"/>.</summary>
    public float At, Every = 0.1f;

    public int Repeat = 1;

    /// <summary>How much of its level each repeat keeps.</summary>
    public float RepeatLevel = 1;

    /// <summary>In a sound: a row of notes like "c5 e5 g5", one each <see cref="Every"/>; "." is a pause.</summary>
    public string Notes;

    /// <summary>Copies beside each other, spread by so many cents and over so much of the stereo picture.</summary>
    public int Voices = 1;

    public float Detune = 12, Width = 0.8f;

    /// <summary>The share of a square's period that is high.</summary>
    public float Pulse = 0.5f;

    /// <summary>Bends a sine by a second one at <see cref="FmRatio"/> times its pitch; the bend fades within <see cref="FmDecay"/>.</summary>
    public float Fm, FmRatio = 2, FmDecay;

    /// <summary>Semitones up and down; sets in after <see cref="VibratoAfter"/>.</summary>
    public float Vibrato, VibratoRate = 5.5f, VibratoAfter;

    /// <summary>How deep the level pulses, 0 to 1.</summary>
    public float Tremolo, TremoloRate = 8;

    /// <summary>Hertz. The first two move to their second value within <see cref="Sweep"/>, or over the whole sound.</summary>
    public float LowPass, LowPassTo, BandPass, BandPassTo, HighPass;

    public float Sweep;

    /// <summary>0 is plain, 0.9 whistles.</summary>
    public float Resonance = 0.1f;

    /// <summary>Octaves by which the filter swings.</summary>
    public float Wobble, WobbleRate = 4;

    /// <summary>0 is clean, 1 warm, 5 torn.</summary>
    public float Drive;

    /// <summary>How long one strike lasts when the note is held for so long.</summary>
    internal float Length(float held)
    {
        var full = Sustain > 0 ? float.PositiveInfinity : Attack + Hold + Decay;
        return Math.Min(full, held + Release);
    }
}

/// <summary>A layer of noise.</summary>
public sealed class Noise(float coarse = 0, float to = 0) : Tone(Timbre.Noise, coarse, to);
