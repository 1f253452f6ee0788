/*
 * Builds the drums and instruments that the songs share, each from a few layers of Tone and Noise,
 * and a ready beat to go with them. The fields are made once and used by reference, so a change to
 * one is heard in each song that plays it. Beat returns a new Section on each call, which a song
 * can nest in its own. Its default patterns have sixteen steps: the kick on 1, 5, 9 and 13, the
 * snare on 5 and 13, the hat halfway between kicks. A song passes by name the patterns it wants to
 * replace and keeps the rest.
 */
using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>The instruments that all music shares, so that it sounds like one game.</summary>
static class Band
{
    /// <summary>
    /// Drums carry their own pitches, as their patterns name no notes: Kick's tone slides from 190
    /// down to 47, LowTom's from 140 to 64. Noise layers add the click, the rattle or the air. Hat
    /// and OpenHat share one place in the stereo field, as parts of one cymbal would, while Tom and
    /// LowTom stand on opposite sides. Kick alone sets pumps. Rise swells for a fixed 3.6, whatever
    /// the tempo, so a much slower or faster song moves its peak against the bar; the songs start
    /// it two bars before a section ends.
    /// </summary>
    public static readonly Drum
        Kick = new(-6, pumps: true)
        {
            new Tone(Timbre.Sine, 190, 47) { Slide = 0.07f, Hold = 0.03f, Decay = 0.3f, Drive = 0.6f },
            new Noise { Level = 0.25f, Decay = 0.012f, LowPass = 5000 },
        },
        Snare = new(-6, reverb: 0.35f)
        {
            new Noise { Hold = 0.02f, Decay = 0.2f, BandPass = 2600, Resonance = 0.1f },
            new Noise { Level = 0.5f, Decay = 0.09f, HighPass = 4500, LowPass = 11000 },
            new Tone(Timbre.Sine, 290, 185) { Level = 0.9f, Slide = 0.03f, Decay = 0.13f },
        },
        Clap = new(-8, reverb: 0.4f)
        {
            new Noise { Decay = 0.16f, BandPass = 1500, Resonance = 0.35f },
            new Noise { Level = 0.6f, Hold = 0.02f, Decay = 0.1f, BandPass = 3200 },
        },
        Hat = new(-11, pan: 0.2f) { new Noise { Decay = 0.045f, HighPass = 7500 } },
        OpenHat = new(-14, pan: 0.2f) { new Noise { Hold = 0.02f, Decay = 0.2f, HighPass = 7000 } },
        Shaker = new(-20, pan: -0.3f) { new Noise { Attack = 0.02f, Decay = 0.05f, BandPass = 6500 } },
        Tom = new(-9, pan: -0.25f, reverb: 0.3f)
        {
            new Tone(Timbre.Sine, 190, 92) { Slide = 0.12f, Decay = 0.36f, Drive = 0.4f },
            new Noise { Level = 0.15f, Decay = 0.05f, LowPass = 3000 },
        },
        LowTom = new(-8, pan: 0.25f, reverb: 0.3f)
        {
            new Tone(Timbre.Sine, 140, 64) { Slide = 0.12f, Decay = 0.42f, Drive = 0.4f },
            new Noise { Level = 0.15f, Decay = 0.05f, LowPass = 2500 },
        },
        /// <summary>A big drum in a big hall.</summary>
        War = new(-6, reverb: 0.45f)
        {
            new Tone(Timbre.Sine, 120, 46) { Slide = 0.1f, Decay = 0.7f, Drive = 1 },
            new Noise { Level = 0.35f, Decay = 0.12f, LowPass = 1400, LowPassTo = 200 },
        },
        Crash = new(-8, pan: -0.2f, reverb: 0.4f) { new Noise { Decay = 1.9f, HighPass = 4200, LowPass = 12000 }, new Noise { Level = 0.4f, Decay = 0.7f, BandPass = 3000 } },
        /// <summary>Air that swells over two bars.</summary>
        Rise = new(-16, reverb: 0.3f) { new Noise { Attack = 3.6f, Decay = 0.1f, BandPass = 500, BandPassTo = 6000, Resonance = 0.3f } },
        /// <summary>A deep drop for the first beat of something new.</summary>
        Drop = new(-6, reverb: 0.3f) { new Tone(Timbre.Sine, 110, 30) { Slide = 0.5f, Decay = 1.6f }, new Noise { Level = 0.2f, Decay = 1.2f, LowPass = 1800, LowPassTo = 100 } };

    /// <summary>
    /// Tones here take their pitch from the song and carry at most a small factor, such as 2 or
    /// 0.5. Bass, Arp, Pluck, Bell and Keys set no Sustain and die away even under a long note; the
    /// others sustain their tones, which a pattern of one x per bar needs. Lead, Flute and Bell set
    /// no octave, for the songs give them named notes such as e5. Only Lead and Flute glide. Bell
    /// is the one without duck, and Pad has the most. Choir's three layers differ mainly in their
    /// band, 700, 1150 and 2700, and get quieter upwards.
    /// </summary>
    public static readonly Instrument
        /// <summary>Plucked, for running eighths and sixteenths.</summary>
        Bass = new(-4, duck: 0.45f)
        {
            new Tone(Timbre.Saw) { Decay = 0.45f, LowPass = 2000, LowPassTo = 380, Sweep = 0.22f, Resonance = 0.25f, Voices = 2, Detune = 7, Width = 0.3f, Release = 0.03f, Drive = 0.5f },
            new Tone(Timbre.Sine) { Level = 0.6f, Decay = 0.6f, Release = 0.03f },
        },
        /// <summary>Held and growling.</summary>
        DeepBass = new(-11, duck: 0.5f)
        {
            new Tone(Timbre.Saw) { Attack = 0.01f, Decay = 0.4f, Sustain = 0.7f, Release = 0.1f, LowPass = 600, Wobble = 0.5f, WobbleRate = 0.5f, Resonance = 0.3f, Voices = 3, Detune = 14, Width = 0.4f, Drive = 1 },
            new Tone(Timbre.Sine) { Level = 0.7f, Attack = 0.01f, Sustain = 0.9f, Release = 0.08f },
        },
        Arp = new(-10, octave: 2, pan: -0.25f, reverb: 0.2f, echo: 0.35f, duck: 0.35f)
        {
            new Tone(Timbre.Saw) { Decay = 0.2f, LowPass = 4800, LowPassTo = 800, Sweep = 0.15f, Resonance = 0.25f, Voices = 2, Detune = 9, Release = 0.05f },
            new Tone(Timbre.Square, 2) { Level = 0.18f, Decay = 0.12f, LowPass = 5000, Release = 0.05f },
        },
        /// <summary>Round and short, like a marimba of glass.</summary>
        Pluck = new(-12, octave: 2, pan: 0.25f, reverb: 0.3f, echo: 0.3f, duck: 0.25f)
        {
            new Tone(Timbre.Triangle) { Decay = 0.3f, Release = 0.08f },
            new Tone(Timbre.Sine, 2) { Level = 0.3f, Decay = 0.14f, Fm = 1, FmRatio = 2, FmDecay = 0.06f, Release = 0.05f },
        },
        Pad = new(-28, octave: 2, reverb: 0.5f, duck: 0.55f)
        {
            new Tone(Timbre.Saw) { Attack = 0.35f, Sustain = 1, Release = 0.7f, LowPass = 2300, Wobble = 0.25f, WobbleRate = 0.2f, Voices = 5, Detune = 15, Width = 1 },
            new Tone(Timbre.Triangle, 0.5f) { Level = 0.6f, Attack = 0.3f, Sustain = 1, Release = 0.6f },
        },
        /// <summary>A choir far away: three bands of a throat.</summary>
        Choir = new(-16, octave: 2, reverb: 0.7f, duck: 0.25f)
        {
            new Tone(Timbre.Saw) { Attack = 0.3f, Sustain = 1, Release = 0.6f, BandPass = 700, Resonance = 0.72f, Voices = 4, Detune = 16, Vibrato = 0.15f, VibratoAfter = 0.3f },
            new Tone(Timbre.Saw) { Level = 0.6f, Attack = 0.35f, Sustain = 1, Release = 0.6f, BandPass = 1150, Resonance = 0.78f, Voices = 4, Detune = 16 },
            new Tone(Timbre.Saw) { Level = 0.2f, Attack = 0.4f, Sustain = 1, Release = 0.5f, BandPass = 2700, Resonance = 0.8f, Voices = 2, Detune = 16 },
        },
        Strings = new(-23, octave: 2, reverb: 0.5f, duck: 0.2f)
        {
            new Tone(Timbre.Saw) { Attack = 0.12f, Sustain = 1, Release = 0.35f, LowPass = 3800, HighPass = 180, Voices = 5, Detune = 13, Width = 1, Vibrato = 0.12f, VibratoRate = 5.2f, VibratoAfter = 0.25f },
        },
        Brass = new(-12, octave: 2, reverb: 0.35f, duck: 0.2f)
        {
            new Tone(Timbre.Saw) { Attack = 0.03f, Decay = 0.5f, Sustain = 0.7f, Release = 0.15f, LowPass = 500, LowPassTo = 3600, Sweep = 0.12f, Resonance = 0.15f, Voices = 4, Detune = 13, Drive = 0.3f },
            new Tone(Timbre.Saw, 0.5f) { Level = 0.4f, Attack = 0.04f, Sustain = 0.8f, Release = 0.15f, LowPass = 900, Voices = 2 },
        },
        /// <summary>Sings the tunes; warm rather than sharp, for it sings for an hour.</summary>
        Lead = new(-12, reverb: 0.3f, echo: 0.28f, duck: 0.15f, glide: true)
        {
            new Tone(Timbre.Saw) { Attack = 0.012f, Decay = 0.5f, Sustain = 0.65f, Release = 0.14f, LowPass = 5500, LowPassTo = 3300, Sweep = 0.3f, Resonance = 0.15f, Voices = 3, Detune = 9, Width = 0.5f, Vibrato = 0.22f, VibratoAfter = 0.25f },
            new Tone(Timbre.Square, 0.5f) { Level = 0.3f, Attack = 0.012f, Sustain = 0.8f, Release = 0.12f, LowPass = 1800, Pulse = 0.35f },
        },
        /// <summary>A whistle between flute and glass.</summary>
        Flute = new(-17, reverb: 0.45f, echo: 0.3f, duck: 0.1f, glide: true)
        {
            new Tone(Timbre.Triangle) { Attack = 0.04f, Decay = 0.6f, Sustain = 0.75f, Release = 0.2f, Vibrato = 0.25f, VibratoAfter = 0.3f, LowPass = 5000 },
            new Tone(Timbre.Sine, 2) { Level = 0.18f, Attack = 0.05f, Sustain = 0.6f, Release = 0.2f },
            new Noise { Level = 0.03f, Attack = 0.03f, Decay = 0.12f, BandPass = 2500 },
        },
        Bell = new(-16, reverb: 0.5f, echo: 0.35f)
        {
            new Tone(Timbre.Sine) { Decay = 1.4f, Release = 0.8f, Fm = 1.3f, FmRatio = 3.5f, FmDecay = 0.3f },
            new Tone(Timbre.Sine, 2) { Level = 0.25f, Decay = 0.7f, Release = 0.5f },
        },
        /// <summary>An electric piano.</summary>
        Keys = new(-19, octave: 2, reverb: 0.3f, echo: 0.12f, duck: 0.2f)
        {
            new Tone(Timbre.Sine) { Decay = 1.6f, Release = 0.2f, Fm = 1, FmRatio = 1, FmDecay = 0.8f, Voices = 2, Detune = 5 },
            new Tone(Timbre.Sine, 1) { Level = 0.25f, Decay = 0.25f, Release = 0.1f, Fm = 1.4f, FmRatio = 13, FmDecay = 0.08f },
        };

    /// <summary>The plain beat of the road.</summary>
    public static Section Beat(string kick = "x...x...x...x...", string snare = "....x.......x...", string hat = "..x...x...x...x.") =>
        new() { { Kick, kick }, { Snare, snare }, { Hat, hat } };
}
