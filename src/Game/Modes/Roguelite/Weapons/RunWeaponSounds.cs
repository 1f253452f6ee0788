/*
 * Holds the recipes for weapon sounds, each a small stack of tones and noises under the name in
 * its Sound attribute. Weapons ask for them by that string, in acFire or through PlaySoundFx, so a
 * renamed sound must be renamed there too. The wands and the sweeps are variants of one recipe
 * each, made by Wand and Sweep from a note or a pitch factor; the others are written out in full.
 */
using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>The guns of the roguelite mode. They sound several times a second for ten minutes: soft, short, and each told with eyes shut.</summary>
static class RunWeaponSounds
{
    /// <summary>
    /// Nearer to 0 is louder, so Plain lies 4 above Soft. Stray is the usual value for Vary; the
    /// wands and sweeps leave Vary out, since what tells them apart is their pitch.
    /// </summary>
    const float Soft = -32, Plain = -28, Stray = 0.06f;

    /// <summary>Light taps.</summary>
    [Sound("Run Darts", Loudness = Soft, Vary = Stray)]
    static Synth Darts() => new()
    {
        new Tone(Timbre.Triangle, 980, 420) { Decay = 0.06f, Slide = 0.03f },
        new Noise { Level = 0.2f, Decay = 0.012f, BandPass = 3600 },
    };

    /// <summary>A purr.</summary>
    [Sound("Run Swarm", Loudness = Plain, Vary = Stray)]
    static Synth Swarm() => new()
    {
        new Noise { Attack = 0.02f, Hold = 0.16f, Decay = 0.22f, BandPass = 700, BandPassTo = 1900, Tremolo = 0.9f, TremoloRate = 26 },
        new Tone(Timbre.Saw, 130, 190) { Level = 0.4f, Attack = 0.02f, Hold = 0.14f, Decay = 0.2f, LowPass = 900, Tremolo = 0.8f, TremoloRate = 26 },
    };

    /// <summary>Dry cracks.</summary>
    [Sound("Run Taser", Loudness = Soft + 1, Vary = Stray)]
    static Synth Taser() => new()
    {
        new Noise { Decay = 0.018f, HighPass = 2200 },
        new Tone(Timbre.Crackle, 900, 200) { Level = 0.8f, Decay = 0.09f, HighPass = 1500 },
        new Tone(Timbre.Square, 520, 180) { Level = 0.3f, Decay = 0.03f, Slide = 0.02f, LowPass = 3000 },
    };

    /// <summary>A push in the chest.</summary>
    [Sound("Run Shell", Loudness = -25, Vary = Stray)]
    static Synth Shell() => new()
    {
        new Tone(Timbre.Sine, 210, 48) { Decay = 0.26f, Slide = 0.12f, Drive = 1.2f },
        new Noise { Level = 0.5f, Decay = 0.07f, LowPass = 1600, LowPassTo = 300 },
    };

    /// <summary>A hose.</summary>
    [Sound("Run Frost", Loudness = Soft, Vary = Stray)]
    static Synth Frost() => new()
    {
        new Noise { Attack = 0.03f, Hold = 0.3f, Decay = 0.25f, BandPass = 4200, BandPassTo = 6200, Resonance = 0.3f },
        new Tone(Timbre.Sine) { Level = 0.25f, Notes = "e7 b6 g7 d7 b7", Every = 0.08f, Decay = 0.12f },
    };

    /// <summary>A wet slap.</summary>
    [Sound("Run Drop", Loudness = Soft + 1, Vary = Stray)]
    static Synth Drop() => new()
    {
        new Tone(Timbre.Sine, 240, 620) { Decay = 0.07f, Slide = 0.05f },
        new Noise { Level = 0.5f, At = 0.02f, Decay = 0.05f, BandPass = 1100, BandPassTo = 400, Resonance = 0.5f },
    };

    /// <summary>
    /// The three wands climb, a5, d6, e6: up a fourth, then a whole tone.
    /// </summary>
    [Sound("Run Wand 1", Loudness = Soft)]
    static Synth Wand1() => Wand("a5");

    [Sound("Run Wand 2", Loudness = Soft)]
    static Synth Wand2() => Wand("d6");

    /// <summary>
    /// A fifth above the first wand.
    /// </summary>
    [Sound("Run Wand 3", Loudness = Soft)]
    static Synth Wand3() => Wand("e6");

    /// <summary>A whisper.</summary>
    [Sound("Run Whisper", Loudness = Soft, Vary = Stray)]
    static Synth Whisper() => new()
    {
        new Noise { Attack = 0.015f, Decay = 0.12f, BandPass = 2600, BandPassTo = 1300, Resonance = 0.45f },
        new Noise { Level = 0.5f, At = 0.05f, Attack = 0.01f, Decay = 0.08f, BandPass = 3400, Resonance = 0.4f },
    };

    /// <summary>A flash, then a hum.</summary>
    [Sound("Run Flash", Loudness = Plain, Vary = 0.03f)]
    static Synth Flash() => new()
    {
        new Noise { Level = 0.7f, Decay = 0.03f, HighPass = 2600 },
        new Tone(Timbre.Saw, 440) { Level = 0.5f, At = 0.02f, Decay = 0.32f, LowPass = 3200, LowPassTo = 400, Voices = 3, Detune = 16 },
        new Tone(Timbre.Sine, 110) { At = 0.02f, Decay = 0.4f },
    };

    /// <summary>Steel on air.</summary>
    [Sound("Run Slash", Loudness = Soft, Vary = Stray)]
    static Synth Slash() => new()
    {
        new Noise { Attack = 0.02f, Decay = 0.09f, BandPass = 2400, BandPassTo = 5600, Resonance = 0.4f },
        new Tone(Timbre.Sine, 3100) { Level = 0.12f, At = 0.02f, Decay = 0.12f, Fm = 1.2f, FmRatio = 1.41f },
    };

    /// <summary>A blade that is swung wide; one side is higher than the other, so a row of them has a beat.</summary>
    [Sound("Run Sweep 1", Loudness = Plain)]
    static Synth Sweep1() => Sweep(1);

    /// <summary>
    /// About a fourth above the first sweep, as 1.33 is close to 4/3. The noise band runs from 1197
    /// to 4256 instead of 900 to 3200.
    /// </summary>
    [Sound("Run Sweep 2", Loudness = Plain)]
    static Synth Sweep2() => Sweep(1.33f);

    /// <summary>
    /// About a fifth below the first sweep, and 2 louder, which gives the sword's finishing blow
    /// its weight. The noise band runs from 603 to 2144.
    /// </summary>
    [Sound("Run Sweep 3", Loudness = Plain + 2)]
    static Synth Sweep3() => Sweep(0.67f);

    /// <summary>
    /// The frequency modulation dies away in 0.05 seconds and the tone in 0.16, so a bright strike
    /// turns into a plain sine. A whole-number ratio of 3 keeps the overtones in tune with the
    /// note, and the short noise adds the tap at the start.
    /// </summary>
    static Synth Wand(string note) => new()
    {
        new Tone(Timbre.Sine) { Notes = note, Decay = 0.16f, Fm = 1.4f, FmRatio = 3, FmDecay = 0.05f },
        new Noise { Level = 0.12f, Decay = 0.02f, HighPass = 4000 },
    };

    /// <summary>
    /// Pitch multiplies each frequency but none of the times, so the three sweeps last equally long
    /// and keep to the same beat. The noise rises while the tone falls from 300 to 90 times the
    /// pitch.
    /// </summary>
    static Synth Sweep(float pitch) => new()
    {
        new Noise { Attack = 0.04f, Decay = 0.16f, BandPass = 900 * pitch, BandPassTo = 3200 * pitch, Resonance = 0.45f },
        new Tone(Timbre.Sine, 300 * pitch, 90 * pitch) { Level = 0.5f, Decay = 0.12f, Slide = 0.08f },
    };
}
