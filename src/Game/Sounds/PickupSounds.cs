/*
 * Makes the short sounds for collecting, paying, healing and gifts, each as a Synth layered from
 * tones and noise, with a Reverb at the end. Notes gives a row of pitches and Every the time
 * between their starts, so layers with the same two values move together; the At of a later layer
 * is often worked out from them. Sounds marked Rings use only the notes d and a. The others are
 * free of that and may use whole chords.
 */
using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>What can be collected. It rings in D and A: of all pairs these rub least against the music of battles as it is written.</summary>
static class PickupSounds
{
    /// <summary>
    /// Two notes, d6 and a6, start 0.055 apart. The 0.5 of the triangle goes with Notes and is a
    /// factor, not a pitch like the 260 in Pay: it puts the layer an octave lower. Both layers need
    /// the same Notes and Every to stay one sound.
    /// </summary>
    [Sound("smb_coin", Loudness = -28, Rings = true)]
    static Synth Coin() => new()
    {
        new Tone(Timbre.Sine) { Notes = "d6 a6", Every = 0.055f, Decay = 0.22f, Fm = 0.8f, FmRatio = 2, FmDecay = 0.08f },
        new Tone(Timbre.Triangle, 0.5f) { Level = 0.35f, Notes = "d6 a6", Every = 0.055f, Decay = 0.12f },
        new Reverb(0.5f, 0.1f),
    };

    /// <summary>Some leave again.</summary>
    [Sound("Pay", Loudness = -28)]
    static Synth Pay() => new()
    {
        new Tone(Timbre.Sine) { Notes = "a6 e6 a5", Every = 0.06f, Decay = 0.18f, Fm = 0.8f, FmRatio = 2, FmDecay = 0.08f },
        new Noise { Level = 0.15f, Every = 0.06f, Repeat = 3, Decay = 0.015f, BandPass = 4200 },
        new Tone(Timbre.Sine, 260, 170) { Level = 0.5f, At = 0.12f, Decay = 0.09f },
        new Reverb(0.5f, 0.1f),
    };

    /// <summary>
    /// The FM ratio of 3.51 is not a whole number, so the overtones clash a little, like glass;
    /// Coin with its 2 stays pure. The notes start at 0, 0.045 and 0.09 and last far longer, so
    /// they ring together.
    /// </summary>
    [Sound("Crystal", Loudness = -26, Rings = true)]
    static Synth Crystal() => new()
    {
        new Tone(Timbre.Sine) { Notes = "a5 d6 a6", Every = 0.045f, Decay = 0.5f, Fm = 1.3f, FmRatio = 3.51f, FmDecay = 0.1f },
        new Tone(Timbre.Sine, 0.5f) { Level = 0.4f, Notes = "a5 d6 a6", Every = 0.045f, Decay = 0.3f },
        new Reverb(1.2f, 0.25f),
    };

    /// <summary>
    /// The notes of Crystal an octave lower, without FM. The saw lies another octave down, and its
    /// low pass at 2500 takes off the edge.
    /// </summary>
    [Sound("Pickup", Loudness = -26, Rings = true)]
    static Synth Pickup() => new()
    {
        new Tone(Timbre.Triangle) { Notes = "a4 d5 a5", Every = 0.05f, Decay = 0.16f },
        new Tone(Timbre.Saw, 0.5f) { Level = 0.25f, Notes = "a4 d5 a5", Every = 0.05f, Decay = 0.12f, LowPass = 2500 },
        new Reverb(0.6f, 0.14f),
    };

    /// <summary>
    /// Pickup's three notes and a d6 above them. The last starts at 3 × 0.06 = 0.18, and the noise,
    /// which climbs from 900 to 5000, is at its loudest at 0.2, just after it.
    /// </summary>
    [Sound("Power Up", Loudness = -24, Rings = true)]
    static Synth PowerUp() => new()
    {
        new Tone(Timbre.Saw, 0.5f)
        {
            // The filter closes from 3500 to 900, so the sound starts bright and turns dull. The
            // four detuned voices make it wide, while the sine below plays the same notes steady
            // and clear.
            Level = 0.5f, Notes = "a4 d5 a5 d6", Every = 0.06f, Decay = 0.3f, LowPass = 3500, LowPassTo = 900, Voices = 4, Detune = 14,
        },
        new Tone(Timbre.Sine) { Level = 0.6f, Notes = "a4 d5 a5 d6", Every = 0.06f, Decay = 0.35f, Fm = 1, FmRatio = 2, FmDecay = 0.15f },
        new Noise { Level = 0.2f, Attack = 0.2f, Decay = 0.25f, BandPass = 900, BandPassTo = 5000 },
        new Echo(0.12f, 0.35f, 0.25f),
        new Reverb(0.9f, 0.18f),
    };

    /// <summary>
    /// The notes start at 0, 0.08, 0.16 and 0.24 and decay for 0.6, so the first still sounds when
    /// the last begins. A soft attack of 0.03 takes away the click that the other pickups begin
    /// with.
    /// </summary>
    [Sound("Heal", Loudness = -26, Rings = true)]
    static Synth Heal() => new()
    {
        new Tone(Timbre.Triangle) { Level = 0.7f, Notes = "d4 a4 d5 a5", Every = 0.08f, Attack = 0.03f, Decay = 0.6f },
        new Tone(Timbre.Sine, 2) { Level = 0.25f, Notes = "d4 a4 d5 a5", Every = 0.08f, Attack = 0.02f, Decay = 0.5f },
        new Reverb(1.6f, 0.32f),
    };

    /// <summary>
    /// A C major chord taken upward, so it has no Rings: e, g and c are not among the notes those
    /// sounds keep to.
    /// </summary>
    [Sound("daily_gift", Loudness = -26)]
    static Synth Gift() => new()
    {
        new Tone(Timbre.Sine) { Notes = "e5 g5 c6 e6", Every = 0.065f, Decay = 0.5f, Fm = 1.1f, FmRatio = 2, FmDecay = 0.12f },
        new Tone(Timbre.Triangle, 0.5f) { Level = 0.4f, Notes = "e5 g5 c6 e6", Every = 0.065f, Decay = 0.3f },
        new Reverb(1, 0.22f),
    };

    /// <summary>
    /// Six rising notes, the last at 5 × 0.065 = 0.325. Noise and saw swell for 0.4 and 0.38, so
    /// both peak after the run is over. Lengthen the run and these attacks have to grow with it.
    /// </summary>
    [Sound("dailygift_start", Loudness = -25)]
    static Synth GiftStart() => new()
    {
        new Noise { Level = 0.35f, Attack = 0.4f, Decay = 0.12f, BandPass = 500, BandPassTo = 5000 },
        new Tone(Timbre.Triangle) { Level = 0.7f, Notes = "a4 c5 d5 e5 g5 a5", Every = 0.065f, Decay = 0.16f, LowPass = 5000 },
        new Tone(Timbre.Saw, 110, 220) { Level = 0.3f, Attack = 0.38f, Decay = 0.15f, LowPass = 400, LowPassTo = 3000, Voices = 5, Detune = 16 },
        new Reverb(0.9f, 0.2f),
    };

    /// <summary>
    /// Every = 0 sounds all the notes at once, which makes chords: F at 0, G at 0.18, C at 0.36.
    /// The low sine starts with the C, and the high run follows at 0.4. If the last chord moves,
    /// both have to move with it.
    /// </summary>
    [Sound("daily_gift_success", Loudness = -22)]
    static Synth GiftSuccess() => new()
    {
        new Tone(Timbre.Saw) { Level = 0.35f, Notes = "f4 a4 c5", Every = 0, Decay = 0.3f, LowPass = 3500, LowPassTo = 700, Voices = 4, Detune = 14 },
        new Tone(Timbre.Saw)
        {
            Level = 0.4f, At = 0.18f, Notes = "g4 b4 d5", Every = 0, Decay = 0.3f, LowPass = 3500, LowPassTo = 700, Voices = 4, Detune = 14,
        },
        new Tone(Timbre.Saw)
        {
            Level = 0.45f, At = 0.36f, Notes = "c4 g4 c5 e5", Every = 0, Hold = 0.1f, Decay = 1.1f, LowPass = 5000, LowPassTo = 600, Voices = 5, Detune = 14,
        },
        new Tone(Timbre.Sine) { Level = 0.3f, At = 0.4f, Notes = "c6 e6 g6 c7", Every = 0.07f, Decay = 0.5f, Fm = 1, FmRatio = 3.5f, FmDecay = 0.1f },
        new Tone(Timbre.Sine, 140, 55) { Level = 0.7f, At = 0.36f, Decay = 0.35f, Slide = 0.1f },
        new Reverb(1.7f, 0.28f),
    };

    /// <summary>
    /// Its e5 and g5, 0.08 apart, are the first two notes of TaskSuccess at the same speed, so
    /// finishing a task completes what this begins.
    /// </summary>
    [Sound("daily_task_start", Loudness = -26)]
    static Synth TaskStart() => new()
    {
        new Tone(Timbre.Triangle) { Notes = "e5 g5", Every = 0.08f, Decay = 0.2f },
        new Tone(Timbre.Saw, 0.5f) { Level = 0.25f, Notes = "e5 g5", Every = 0.08f, Decay = 0.16f, LowPass = 2500, Voices = 3 },
        new Noise { Level = 0.15f, Attack = 0.03f, Decay = 0.12f, BandPass = 2500 },
        new Reverb(0.7f, 0.16f),
    };

    /// <summary>
    /// The chord comes in at 0.24 = 3 × 0.08, together with the fourth note, e6. A change to Every
    /// needs a new At.
    /// </summary>
    [Sound("daily_task_success", Loudness = -24)]
    static Synth TaskSuccess() => new()
    {
        new Tone(Timbre.Triangle) { Notes = "e5 g5 c6 e6", Every = 0.08f, Decay = 0.35f },
        new Tone(Timbre.Sine, 2) { Level = 0.25f, Notes = "e5 g5 c6 e6", Every = 0.08f, Decay = 0.4f, Fm = 1, FmRatio = 1.5f, FmDecay = 0.1f },
        new Tone(Timbre.Saw)
        {
            Level = 0.3f, At = 0.24f, Notes = "c4 g4 e5", Every = 0, Decay = 0.9f, LowPass = 3500, LowPassTo = 500, Voices = 4, Detune = 14,
        },
        new Reverb(1.3f, 0.25f),
    };
}
