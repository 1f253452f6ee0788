/*
 * Builds one short sound for each drone out of a few layers of tone and noise. What tells them
 * apart is the shape of each: which way the pitch slides, how hard the start is, and whether the
 * sound pulses. Where two layers of a sound pulse or waver, they share one rate, as both layers of
 * Falcon do at 11, and must be changed together or they will beat against each other. Trickster
 * also keeps its two tones an octave apart, 520 with 1040 and 660 with 1320, over the same slide.
 */
using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>The drones' shots. Each can be told with eyes shut, and all stay below the ship's own.</summary>
static class DroneSounds
{
    /// <summary>
    /// Soft is the floor from which each loudness is counted, so moving it shifts all the drones
    /// and keeps their balance: Sparrow sits at -35, Magnet and Falcon highest at -30. Stray is the
    /// Vary of all but Hornet, which sets none. Both must remain const, since attributes accept
    /// only constant values.
    /// </summary>
    const float Soft = -35, Stray = 0.6f;

    /// <summary>A chirp.</summary>
    [Sound("Sparrow", Loudness = Soft, Vary = Stray)]
    static Synth Sparrow() => new()
    {
        new Tone(Timbre.Sine, 1700, 2900) { Decay = 0.07f, Slide = 0.05f, Fm = 0.6f, FmRatio = 2 },
        new Tone(Timbre.Sine, 2500, 1900) { Level = 0.5f, At = 0.05f, Decay = 0.06f, Slide = 0.04f },
    };

    /// <summary>Two pips.</summary>
    [Sound("Firefly", Loudness = Soft, Vary = Stray)]
    static Synth Firefly() => new()
    {
        new Tone(Timbre.Triangle) { Notes = "a5 e6", Every = 0.06f, Decay = 0.08f },
        new Noise { Level = 0.15f, Decay = 0.03f, BandPass = 5000 },
    };

    /// <summary>A puff.</summary>
    [Sound("Sentry", Loudness = Soft + 3, Vary = Stray)]
    static Synth Sentry() => new()
    {
        new Noise { Attack = 0.01f, Decay = 0.2f, BandPass = 900, BandPassTo = 2200, Resonance = 0.2f },
        new Tone(Timbre.Sine, 260, 90) { Level = 0.8f, Decay = 0.09f, Slide = 0.06f },
    };

    /// <summary>A buzz for as long as the beam lasts.</summary>
    [Sound("Hornet", Loudness = Soft + 1)]
    static Synth Hornet() => new()
    {
        new Tone(Timbre.Saw, 220, 247)
        {
            // Attack, Hold and Decay come to 0.05 + 1.7 + 0.2 = 1.95. The length is written here
            // by hand and is not read from the beam, so a beam of another length needs a new Hold.
            // The noise layer below repeats the same envelope and Tremolo; change both, or the
            // hiss will outlast the buzz or pulse against it.
            Attack = 0.05f, Hold = 1.7f, Decay = 0.2f, LowPass = 2600, HighPass = 180, Voices = 3, Detune = 14, Tremolo = 0.6f, TremoloRate = 28,
        },
        new Noise { Level = 0.2f, Attack = 0.05f, Hold = 1.7f, Decay = 0.2f, BandPass = 3800, Tremolo = 0.6f, TremoloRate = 28 },
    };

    /// <summary>A snap.</summary>
    [Sound("Magnet", Loudness = Soft + 5, Vary = Stray)]
    static Synth Magnet() => new()
    {
        new Noise { Decay = 0.03f, HighPass = 2500 },
        new Tone(Timbre.Crackle, 1800, 300) { Decay = 0.18f, HighPass = 1200, LowPass = 8000 },
        new Tone(Timbre.Sine, 900, 160) { Level = 0.6f, Decay = 0.06f, Slide = 0.04f },
    };

    /// <summary>A tick on glass.</summary>
    [Sound("Frostbite", Loudness = Soft, Vary = Stray)]
    static Synth Frostbite() => new()
    {
        new Tone(Timbre.Sine, 2640) { Decay = 0.16f, Fm = 1.8f, FmRatio = 2.76f, FmDecay = 0.05f },
        new Tone(Timbre.Sine, 3960) { Level = 0.4f, Decay = 0.08f },
    };

    /// <summary>A soft swell.</summary>
    [Sound("Medic", Loudness = Soft + 2, Vary = Stray)]
    static Synth Medic() => new()
    {
        new Tone(Timbre.Sine) { Notes = "a4 e5", Every = 0.08f, Attack = 0.12f, Decay = 0.4f },
        new Tone(Timbre.Triangle, 220) { Level = 0.4f, Attack = 0.15f, Decay = 0.35f, LowPass = 1500 },
        new Reverb(0.7f, 0.2f),
    };

    /// <summary>A siren that cannot hold its note.</summary>
    [Sound("Trickster", Loudness = Soft + 2, Vary = Stray)]
    static Synth Trickster() => new()
    {
        new Tone(Timbre.Square, 520, 660) { Attack = 0.03f, Hold = 0.75f, Decay = 0.2f, Slide = 0.9f, LowPass = 2200, Vibrato = 1.5f, VibratoRate = 7 },
        new Tone(Timbre.Sine, 1040, 1320) { Level = 0.3f, Attack = 0.03f, Hold = 0.75f, Decay = 0.2f, Slide = 0.9f, Vibrato = 1.5f, VibratoRate = 7 },
    };

    /// <summary>A fuse hisses, and a thump throws the keg.</summary>
    [Sound("Powderkeg", Loudness = Soft + 4, Vary = Stray)]
    static Synth Powderkeg() => new()
    {
        new Noise { Level = 0.5f, Attack = 0.02f, Decay = 0.25f, HighPass = 4500, Tremolo = 0.4f, TremoloRate = 23 },
        new Tone(Timbre.Sine, 190, 60) { At = 0.1f, Decay = 0.14f, Slide = 0.08f, Drive = 1 },
        new Noise { Level = 0.5f, At = 0.1f, Decay = 0.06f, LowPass = 900 },
    };

    /// <summary>A blade that whirls away.</summary>
    [Sound("Falcon", Loudness = Soft + 5, Vary = Stray)]
    static Synth Falcon() => new()
    {
        new Noise { Attack = 0.05f, Hold = 0.4f, Decay = 0.5f, BandPass = 1100, BandPassTo = 2400, Resonance = 0.5f, Tremolo = 0.9f, TremoloRate = 11 },
        new Tone(Timbre.Saw, 330, 440) { Level = 0.25f, Attack = 0.05f, Hold = 0.4f, Decay = 0.4f, LowPass = 1800, Tremolo = 0.9f, TremoloRate = 11 },
    };
}
