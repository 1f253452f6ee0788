/*
 * Defines the drums and instruments from which sections of music are put together. Each is a stack
 * of Tone and Noise layers, with its place in the mix given to the constructor and the shape of
 * each layer in its own initializer. The instances are static and shared, so a number changed here
 * is heard in each piece that uses that sound. Beat joins Kick, Snare and Hat to patterns of 16
 * steps: by default the kick falls on steps 1, 5, 9 and 13, the snare on 5 and 13, and the hat
 * midway between the kicks.
 */
using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>The instruments that all music shares, so that it sounds like one game.</summary>
static class Band
{
    /// <summary>
    /// Drums give their tones as frequencies, often a start and an end: Kick falls from 200 to 48
    /// while a very short noise makes the click. The three bursts of Clap start at 0, 0.011 and
    /// 0.022, and its two tails at 0.033, where a fourth would come; whoever changes Repeat or
    /// Every must move both At values too. FmRatio is no whole number in Hat, OpenHat, Ride and
    /// Crash, which puts the overtones out of tune with each other and makes them sound like metal.
    /// Hat and OpenHat share one pan, so they seem to be one instrument.
    /// </summary>
    public static readonly Drum
        Kick = new(-8, pumps: true)
        {
            new Tone(Timbre.Sine, 200, 48) { Slide = 0.07f, Hold = 0.03f, Decay = 0.28f, Drive = 0.8f },
            new Tone(Timbre.Triangle, 480, 110) { Level = 0.45f, Slide = 0.03f, Decay = 0.05f },
            new Noise { Level = 0.7f, Decay = 0.012f, BandPass = 3200 },
        },
        Snare = new(-5, reverb: 0.28f)
        {
            new Noise { Level = 1.5f, Decay = 0.014f, HighPass = 1800, LowPass = 9000 },
            new Noise { Hold = 0.015f, Decay = 0.17f, BandPass = 2300, Resonance = 0.1f },
            new Noise { Level = 0.45f, Hold = 0.01f, Decay = 0.12f, HighPass = 4500, LowPass = 10000 },
            new Tone(Timbre.Sine, 330, 190) { Level = 0.9f, Slide = 0.025f, Decay = 0.12f, Drive = 0.5f },
        },
        /// <summary>Wires on a soft skin.</summary>
        Brush = new(-2, reverb: 0.4f)
        {
            new Noise { Attack = 0.004f, Decay = 0.16f, BandPass = 3000, Resonance = 0.15f },
            new Tone(Timbre.Sine, 250, 170) { Level = 0.5f, Slide = 0.03f, Decay = 0.1f },
        },
        /// <summary>Three hands that are never quite together.</summary>
        Clap = new(1, pan: 0.1f, reverb: 0.35f)
        {
            new Noise { Repeat = 3, Every = 0.011f, Decay = 0.014f, BandPass = 1700, Resonance = 0.35f },
            new Noise { At = 0.033f, Decay = 0.15f, BandPass = 1700, Resonance = 0.35f },
            new Noise { Level = 0.5f, At = 0.033f, Decay = 0.09f, BandPass = 4200 },
        },
        Hat = new(2, pan: 0.2f)
        {
            new Noise { Decay = 0.04f, HighPass = 6500, LowPass = 12000 },
            new Tone(Timbre.Sine, 6100) { Level = 0.25f, Decay = 0.03f, Fm = 5, FmRatio = 1.483f, HighPass = 5000 },
        },
        OpenHat = new(-5, pan: 0.2f)
        {
            new Noise { Hold = 0.03f, Decay = 0.2f, HighPass = 6000, LowPass = 12000 },
            new Tone(Timbre.Sine, 5300) { Level = 0.25f, Decay = 0.16f, Fm = 5, FmRatio = 1.483f, HighPass = 5000 },
        },
        Ride = new(-15, pan: -0.25f, reverb: 0.15f)
        {
            new Tone(Timbre.Sine, 3300) { Level = 0.6f, Decay = 0.4f, Fm = 3, FmRatio = 1.414f, FmDecay = 0.3f },
            new Noise { Level = 0.6f, Decay = 0.25f, HighPass = 6500, LowPass = 12000 },
        },
        Shaker = new(-12, pan: -0.3f) { new Noise { Attack = 0.02f, Decay = 0.05f, BandPass = 6500 } },
        Wood = new(-6, pan: -0.35f, reverb: 0.2f)
        {
            new Tone(Timbre.Sine, 980, 840) { Decay = 0.05f }, new Noise { Level = 0.25f, Decay = 0.01f, BandPass = 3200 },
        },
        Tom = new(-8, pan: -0.25f, reverb: 0.3f)
        {
            new Tone(Timbre.Sine, 210, 98) { Slide = 0.12f, Decay = 0.36f, Drive = 0.6f },
            new Noise { Level = 0.4f, Decay = 0.04f, BandPass = 1800 },
        },
        LowTom = new(-8, pan: 0.25f, reverb: 0.3f)
        {
            new Tone(Timbre.Sine, 150, 68) { Slide = 0.12f, Decay = 0.42f, Drive = 0.6f },
            new Noise { Level = 0.4f, Decay = 0.05f, BandPass = 1400 },
        },
        /// <summary>A big drum in a big hall.</summary>
        War = new(-9, reverb: 0.45f)
        {
            new Tone(Timbre.Sine, 150, 55) { Slide = 0.1f, Decay = 0.6f, Drive = 1.2f },
            new Noise { Level = 0.9f, Decay = 0.07f, BandPass = 1500 },
            new Noise { Level = 0.35f, Decay = 0.16f, LowPass = 1800, LowPassTo = 200 },
        },
        Crash = new(-7, pan: -0.2f, reverb: 0.35f)
        {
            new Noise { Decay = 1.9f, HighPass = 3800, LowPass = 11000 },
            new Noise { Level = 0.5f, Decay = 0.8f, BandPass = 3000 },
            new Tone(Timbre.Sine, 3700) { Level = 0.15f, Decay = 1.2f, Fm = 5, FmRatio = 1.342f },
        },
        /// <summary>Air that swells over two bars.</summary>
        Rise = new(-14, reverb: 0.3f) { new Noise { Attack = 3.6f, Decay = 0.1f, BandPass = 500, BandPassTo = 6000, Resonance = 0.3f } },
        /// <summary>A deep drop for the first beat of something new.</summary>
        Drop = new(-8, reverb: 0.3f)
        {
            new Tone(Timbre.Sine, 130, 36) { Slide = 0.5f, Decay = 1.4f, Drive = 0.5f },
            new Noise { Level = 0.3f, Decay = 1.2f, LowPass = 2500, LowPassTo = 100 },
        };

    /// <summary>
    /// Here the number of a Tone is a multiple of the played note, not a frequency as in the drums:
    /// 2 is an octave above, 0.5 an octave below. A layer moved over from a drum therefore needs a
    /// new number. The duck values are graded: Pad has the highest with 0.55, the two basses have
    /// 0.5, and Lead and Flute, which carry tunes, only 0.15 and 0.1. Those two are also the only
    /// ones that glide.
    /// </summary>
    public static readonly Instrument
        /// <summary>Plucked, for running eighths and sixteenths.</summary>
        Bass = new(-8, duck: 0.5f)
        {
            new Tone(Timbre.Saw)
            {
                // The filter closes from 3200 to 480 within 0.2, well inside the decay, so a note
                // starts bright and ends dull. The short release keeps fast notes apart, and the
                // plain sine below holds the low end once the filter has closed.
                Decay = 0.45f, LowPass = 3200, LowPassTo = 480, Sweep = 0.2f, Resonance = 0.25f,
                Voices = 2, Detune = 7, Width = 0.3f, Release = 0.03f, Drive = 0.8f,
            },
            new Tone(Timbre.Sine) { Level = 0.7f, Decay = 0.6f, Release = 0.03f },
        },
        /// <summary>Held and growling.</summary>
        DeepBass = new(-14, duck: 0.5f)
        {
            new Tone(Timbre.Saw)
            {
                // No LowPassTo here: the movement comes from Wobble, and the growl from three
                // detuned voices driven hard. The sine layer has neither Detune nor Drive, so the
                // lowest tone stays steady beneath them.
                Attack = 0.01f, Decay = 0.4f, Sustain = 0.7f, Release = 0.1f, LowPass = 900, Wobble = 0.7f,
                WobbleRate = 0.5f, Resonance = 0.35f, Voices = 3, Detune = 16, Width = 0.5f, Drive = 1.5f,
            },
            new Tone(Timbre.Sine) { Level = 0.7f, Attack = 0.01f, Sustain = 0.9f, Release = 0.08f },
        },
        /// <summary>A torn fifth, struck short or held: the guitar of a machine.</summary>
        Grit = new(-14, octave: 1, reverb: 0.12f, duck: 0.2f)
        {
            new Tone(Timbre.Saw)
            {
                // The root sits on the left and the fifth on the right, and a Width of 0 keeps the
                // voices of each on their side. 1.4983 is 2 to the power of 7/12, the fifth of the
                // tempered scale. Drive belongs to the layer, so each note is distorted alone;
                // distorted together they would add tones that are in neither. HighPass leaves the
                // low end to the basses.
                Pan = -0.5f, Decay = 0.6f, Sustain = 0.45f, Release = 0.04f, LowPass = 4200, LowPassTo = 1800,
                Sweep = 0.25f, HighPass = 110, Voices = 2, Detune = 12, Width = 0, Drive = 4,
            },
            new Tone(Timbre.Saw, 1.4983f)
            {
                Level = 0.8f, Pan = 0.5f, Decay = 0.6f, Sustain = 0.45f, Release = 0.04f, LowPass = 4200,
                LowPassTo = 1800, Sweep = 0.25f, HighPass = 110, Voices = 2, Detune = 14, Width = 0, Drive = 4,
            },
        },
        Arp = new(-5, octave: 2, pan: -0.25f, reverb: 0.2f, echo: 0.35f, duck: 0.35f)
        {
            new Tone(Timbre.Saw) { Decay = 0.2f, LowPass = 6500, LowPassTo = 1000, Sweep = 0.15f, Resonance = 0.25f, Voices = 2, Detune = 9, Release = 0.05f },
            new Tone(Timbre.Square, 2) { Level = 0.25f, Decay = 0.12f, LowPass = 7000, Release = 0.05f },
        },
        /// <summary>Round and short, like a marimba of glass.</summary>
        Pluck = new(-11, octave: 2, pan: 0.25f, reverb: 0.3f, echo: 0.3f, duck: 0.25f)
        {
            new Tone(Timbre.Triangle) { Decay = 0.3f, Release = 0.08f },
            new Tone(Timbre.Sine, 2) { Level = 0.35f, Decay = 0.14f, Fm = 1.2f, FmRatio = 2, FmDecay = 0.06f, Release = 0.05f },
            new Noise { Level = 0.08f, Decay = 0.01f, BandPass = 4000 },
        },
        /// <summary>Chords that bite, between the beats.</summary>
        Stab = new(-8, octave: 2, reverb: 0.3f, echo: 0.2f, duck: 0.3f)
        {
            new Tone(Timbre.Saw)
            {
                // Sweep and Decay are nearly equal, 0.2 and 0.22, so brightness and loudness fall
                // together, and that makes the bite. A chord held longer stays on only faintly, at
                // a Sustain of 0.15.
                Attack = 0.003f, Decay = 0.22f, Sustain = 0.15f, Release = 0.06f, LowPass = 6500,
                LowPassTo = 1200, Sweep = 0.2f, Resonance = 0.15f, Voices = 3, Detune = 16, Width = 1,
            },
        },
        Pad = new(-27, octave: 2, reverb: 0.5f, duck: 0.55f)
        {
            new Tone(Timbre.Saw)
            {
                // Release is twice the Attack, so the old chord is still fading while the next one
                // swells, and no gap is heard between them. The triangle, an octave lower, gives
                // the chord its body.
                Attack = 0.35f, Sustain = 1, Release = 0.7f, LowPass = 2800, Wobble = 0.3f, WobbleRate = 0.2f, Voices = 5, Detune = 15, Width = 1,
            },
            new Tone(Timbre.Triangle, 0.5f) { Level = 0.6f, Attack = 0.3f, Sustain = 1, Release = 0.6f },
        },
        /// <summary>A choir far away: three bands of a throat.</summary>
        Choir = new(-17, octave: 2, reverb: 0.7f, duck: 0.25f)
        {
            new Tone(Timbre.Saw)
            {
                // The three band passes at 700, 1150 and 2700 stay where they are whatever note is
                // played, as the resonances of a throat do; together they make the vowel, so
                // moving one of them changes it. The higher bands are quieter and come in later,
                // with attacks of 0.3, 0.35 and 0.4.
                Attack = 0.3f, Sustain = 1, Release = 0.6f, BandPass = 700, Resonance = 0.72f, Voices = 4, Detune = 16, Vibrato = 0.15f, VibratoAfter = 0.3f,
            },
            new Tone(Timbre.Saw) { Level = 0.6f, Attack = 0.35f, Sustain = 1, Release = 0.6f, BandPass = 1150, Resonance = 0.78f, Voices = 4, Detune = 16 },
            new Tone(Timbre.Saw) { Level = 0.35f, Attack = 0.4f, Sustain = 1, Release = 0.5f, BandPass = 2700, Resonance = 0.8f, Voices = 2, Detune = 16 },
        },
        Strings = new(-23, octave: 2, reverb: 0.5f, duck: 0.2f)
        {
            new Tone(Timbre.Saw)
            {
                // Vibrato waits for 0.25, about twice the attack, so short notes stay straight and
                // only held ones tremble. HighPass at 180 keeps five wide voices out of the range
                // of the basses.
                Attack = 0.12f, Sustain = 1, Release = 0.35f, LowPass = 5200, HighPass = 180, Voices = 5,
                Detune = 13, Width = 1, Vibrato = 0.12f, VibratoRate = 5.2f, VibratoAfter = 0.25f,
            },
        },
        Brass = new(-12, octave: 2, reverb: 0.35f, duck: 0.2f)
        {
            new Tone(Timbre.Saw)
            {
                // Alone among the instruments this low pass opens instead of closing, from 700 to
                // 5000 in 0.12. That is slower than the attack of 0.03, so a note starts dull and
                // then blares. The layer an octave below stays under 1200 and does not blare
                // along.
                Attack = 0.03f, Decay = 0.5f, Sustain = 0.7f, Release = 0.15f, LowPass = 700,
                LowPassTo = 5000, Sweep = 0.12f, Resonance = 0.15f, Voices = 4, Detune = 13, Drive = 0.3f,
            },
            new Tone(Timbre.Saw, 0.5f) { Level = 0.4f, Attack = 0.04f, Sustain = 0.8f, Release = 0.15f, LowPass = 1200, Voices = 2 },
        },
        /// <summary>Sings the tunes; warm rather than sharp, for it sings for an hour.</summary>
        Lead = new(-13, reverb: 0.3f, echo: 0.28f, duck: 0.15f, glide: true)
        {
            new Tone(Timbre.Saw)
            {
                // The filter closes only to 4000, so a held note grows softer in tone but keeps
                // its edge. As with Strings, the vibrato is kept for longer notes. The square an
                // octave below fills out the tune; its Pulse of 0.35 instead of an even 0.5 brings
                // in even overtones, which a true square lacks.
                Attack = 0.012f, Decay = 0.5f, Sustain = 0.65f, Release = 0.14f, LowPass = 7000, LowPassTo = 4000,
                Sweep = 0.3f, Resonance = 0.15f, Voices = 3, Detune = 9, Width = 0.5f, Vibrato = 0.22f, VibratoAfter = 0.25f,
            },
            new Tone(Timbre.Square, 0.5f) { Level = 0.3f, Attack = 0.012f, Sustain = 0.8f, Release = 0.12f, LowPass = 2200, Pulse = 0.35f },
        },
        /// <summary>A whistle between flute and glass.</summary>
        Flute = new(-18, reverb: 0.45f, echo: 0.3f, duck: 0.1f, glide: true)
        {
            new Tone(Timbre.Triangle) { Attack = 0.04f, Decay = 0.6f, Sustain = 0.75f, Release = 0.2f, Vibrato = 0.25f, VibratoAfter = 0.3f, LowPass = 6000 },
            new Tone(Timbre.Sine, 2) { Level = 0.22f, Attack = 0.05f, Sustain = 0.6f, Release = 0.2f },
            new Noise { Level = 0.06f, Attack = 0.03f, Decay = 0.14f, BandPass = 3000 },
        },
        Bell = new(-16, reverb: 0.5f, echo: 0.35f)
        {
            new Tone(Timbre.Sine) { Decay = 1.4f, Release = 0.8f, Fm = 1.3f, FmRatio = 3.5f, FmDecay = 0.3f },
            new Tone(Timbre.Sine, 2) { Level = 0.25f, Decay = 0.7f, Release = 0.5f },
        },
        /// <summary>An electric piano.</summary>
        Keys = new(-19, octave: 2, reverb: 0.3f, echo: 0.12f, duck: 0.2f)
        {
            new Tone(Timbre.Sine) { Decay = 1.6f, Release = 0.2f, Fm = 1.3f, FmRatio = 1, FmDecay = 0.8f, Voices = 2, Detune = 5 },
            new Tone(Timbre.Sine, 1) { Level = 0.3f, Decay = 0.25f, Release = 0.1f, Fm = 1.4f, FmRatio = 13, FmDecay = 0.08f },
        };

    /// <summary>The plain beat of the road.</summary>
    public static Section Beat(string kick = "x...x...x...x...", string snare = "....x.......x...", string hat = "..x...x...x...x.") =>
        new() { { Kick, kick }, { Snare, snare }, { Hat, hat } };
}
