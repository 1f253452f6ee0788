using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>The skills of the roguelite mode. Each is heard once in some seconds, over a gun that never rests.</summary>
static class RunSkillSounds
{
    const float Soft = -30, Plain = -27, Stray = 0.05f;

    [Sound("Run Needles", Loudness = Soft, Vary = Stray)]
    static Synth Needles() => new()
    {
        new Tone(Timbre.Sine, 2400, 1500) { Decay = 0.2f, Fm = 0.8f, FmRatio = 1.5f, FmDecay = 0.1f },
        new Noise { Level = 0.4f, Attack = 0.01f, Decay = 0.12f, BandPass = 5200, BandPassTo = 2600, Resonance = 0.5f },
    };

    /// <summary>Two barks and a hiss.</summary>
    [Sound("Run Hounds", Loudness = Plain, Vary = Stray)]
    static Synth Hounds() => new()
    {
        new Tone(Timbre.Saw, 260, 140) { Repeat = 2, Every = 0.09f, Decay = 0.08f, Slide = 0.05f, LowPass = 1600 },
        new Noise { Level = 0.7f, At = 0.05f, Attack = 0.04f, Decay = 0.35f, BandPass = 900, BandPassTo = 2600 },
    };

    /// <summary>A small dog.</summary>
    [Sound("Run Bark", Loudness = Soft, Vary = Stray)]
    static Synth Bark() => new()
    {
        new Tone(Timbre.Square, 420, 210) { Decay = 0.05f, Slide = 0.03f, LowPass = 2200 },
        new Noise { Level = 0.8f, Decay = 0.03f, LowPass = 3200 },
    };

    /// <summary>A box of tools falls open.</summary>
    [Sound("Run Unfold", Loudness = Plain)]
    static Synth Unfold() => new()
    {
        new Tone(Timbre.Square) { Notes = "d4 a4 d5", Every = 0.07f, Decay = 0.07f, LowPass = 1800 },
        new Noise { Level = 0.6f, Repeat = 3, Every = 0.07f, Decay = 0.02f, BandPass = 2600 },
    };
}
