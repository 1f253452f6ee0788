/*
 * Builds the interface sounds as layered synth recipes: tones and noise bursts laid over one
 * another, often with a reverb listed last. A method runs its collection initializer on each call,
 * so it returns a new Synth and shares no state with the others. The string in Sound is separate
 * from the method name, so renaming a method leaves that string as it was. Timing lives in the
 * numbers: At delays a layer, Every spaces its notes or repeats, and an Every of 0 strikes the
 * notes as one chord. Layers that must meet do so only because their figures agree, so retime them
 * together.
 */
using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>Buttons, panels, wheels and rewards: short, soft glass and air.</summary>
static class ScreenSounds
{
    /// <summary>
    /// Both tones fall by the same 3:2 ratio (1320 to 880, 330 to 220) two octaves apart, so they
    /// fuse into one click. The noise lasts only 0.008 and gives the edge. There is no reverb to
    /// blur quick presses.
    /// </summary>
    [Sound("ClickButtonMachine", Loudness = -29)]
    static Synth Click() => new()
    {
        new Tone(Timbre.Sine, 1320, 880) { Decay = 0.05f, Slide = 0.02f },
        new Tone(Timbre.Sine, 330, 220) { Level = 0.6f, Decay = 0.05f },
        new Noise { Level = 0.2f, Decay = 0.008f, BandPass = 3500 },
    };

    /// <summary>
    /// The sine doubles the square an octave higher with identical Every, Hold and Decay, so the
    /// two read as one voice. Hold plus Decay is 0.13 against a spacing of 0.12, which lets the
    /// first note just touch the second.
    /// </summary>
    [Sound("Error", Loudness = -26)]
    static Synth Error() => new()
    {
        new Tone(Timbre.Square) { Level = 0.5f, Notes = "e3 c3", Every = 0.12f, Hold = 0.03f, Decay = 0.1f, LowPass = 1400, Voices = 2, Detune = 16 },
        new Tone(Timbre.Sine) { Notes = "e4 c4", Every = 0.12f, Hold = 0.03f, Decay = 0.1f },
    };

    /// <summary>
    /// Opening rises twice over: the noise band climbs from 700 to 3200 while the notes step from
    /// a4 up to e5 at 0.05 and 0.095. PanelClose uses the same two notes the other way round, so
    /// change the pair together.
    /// </summary>
    [Sound("PanelSlide3", Loudness = -27)]
    static Synth PanelOpen() => new()
    {
        new Noise { Level = 0.7f, Attack = 0.07f, Decay = 0.16f, BandPass = 700, BandPassTo = 3200, Resonance = 0.3f },
        new Tone(Timbre.Sine) { Level = 0.35f, At = 0.05f, Notes = "a4 e5", Every = 0.045f, Decay = 0.22f },
        new Reverb(0.6f, 0.14f),
    };

    /// <summary>
    /// The mirror of PanelOpen: the band falls and the notes run e5 to a4. Its shorter attack,
    /// earlier notes and smaller reverb make closing feel quicker than opening.
    /// </summary>
    [Sound("PanelSlide4", Loudness = -28)]
    static Synth PanelClose() => new()
    {
        new Noise { Level = 0.7f, Attack = 0.04f, Decay = 0.16f, BandPass = 2800, BandPassTo = 600, Resonance = 0.3f },
        new Tone(Timbre.Sine) { Level = 0.35f, At = 0.02f, Notes = "e5 a4", Every = 0.045f, Decay = 0.16f },
        new Reverb(0.5f, 0.1f),
    };

    /// <summary>Most of them say no, so it falls.</summary>
    [Sound("Toast", Loudness = -28)]
    static Synth Toast() => new()
    {
        new Tone(Timbre.Sine) { Notes = "a5 e5", Every = 0.09f, Decay = 0.3f, Fm = 0.6f, FmRatio = 2, FmDecay = 0.1f },
        new Reverb(0.8f, 0.2f),
    };

    /// <summary>Words that unfold across the battle: the level, a wave.</summary>
    [Sound("Banner", Loudness = -27)]
    static Synth Banner() => new()
    {
        new Noise { Level = 0.6f, Attack = 0.12f, Decay = 0.35f, BandPass = 600, BandPassTo = 3500, Resonance = 0.3f },
        new Tone(Timbre.Triangle) { Level = 0.7f, At = 0.08f, Notes = "e4 a4", Every = 0.11f, Decay = 0.5f, LowPass = 4000 },
        new Tone(Timbre.Saw) { Level = 0.25f, At = 0.19f, Notes = "a3 e4", Every = 0, Decay = 0.7f, LowPass = 3000, LowPassTo = 500, Voices = 4, Detune = 14 },
        new Reverb(1, 0.22f),
    };

    /// <summary>
    /// Two clacks at 0 and 0.07 come first, noise and low sine sharing Every and Repeat so each
    /// clack has a body. The chord waits until 0.18, after both, and rolls its four notes in 0.02
    /// apart; the high notes follow from 0.2 to 0.38.
    /// </summary>
    [Sound("Unlock", Loudness = -23)]
    static Synth Unlock() => new()
    {
        new Noise(5000) { Level = 0.5f, Every = 0.07f, Repeat = 2, Decay = 0.025f, BandPass = 2200 },
        new Tone(Timbre.Sine, 240, 120) { Level = 0.8f, Every = 0.07f, Repeat = 2, Decay = 0.06f },
        new Tone(Timbre.Saw)
        {
            Level = 0.35f, At = 0.18f, Notes = "c4 g4 c5 e5", Every = 0.02f, Decay = 1, LowPass = 4500, LowPassTo = 500, Voices = 4, Detune = 14,
        },
        new Tone(Timbre.Sine) { Level = 0.3f, At = 0.2f, Notes = "c6 e6 g6 c7", Every = 0.06f, Decay = 0.6f, Fm = 1, FmRatio = 2, FmDecay = 0.15f },
        new Reverb(1.5f, 0.26f),
    };

    /// <summary>
    /// A build-up and a hit. Saw and noise swell for 0.22, the saw climbing two octaves, and the
    /// thump and chord land together at 0.25 just after the peak. Lengthen the swell and both
    /// layers at 0.25, plus the chimes at 0.28, have to move too.
    /// </summary>
    [Sound("Upgrade", Loudness = -22)]
    static Synth Upgrade() => new()
    {
        new Tone(Timbre.Saw, 131, 523) { Level = 0.35f, Attack = 0.22f, Decay = 0.1f, LowPass = 500, LowPassTo = 4500, Voices = 5, Detune = 18 },
        new Noise { Level = 0.3f, Attack = 0.22f, Decay = 0.06f, BandPass = 800, BandPassTo = 5500 },
        new Tone(Timbre.Sine, 220, 70) { Level = 0.6f, At = 0.25f, Decay = 0.3f, Slide = 0.1f, Drive = 0.8f },
        new Tone(Timbre.Saw)
        {
            Level = 0.35f, At = 0.25f, Notes = "c4 g4 d5 e5", Every = 0, Decay = 0.9f, LowPass = 5000, LowPassTo = 500, Voices = 4, Detune = 16,
        },
        new Tone(Timbre.Sine) { Level = 0.22f, At = 0.28f, Notes = "e6 g6 c7", Every = 0.06f, Decay = 0.5f, Fm = 1, FmRatio = 3.5f, FmDecay = 0.1f },
        new Reverb(1.4f, 0.25f),
    };

    /// <summary>
    /// Four notes 0.09 apart start at 0, 0.09, 0.18 and 0.27, and the low chord's At of 0.27 drops
    /// it exactly under the last one, c6. Changing Every or the number of notes means working out
    /// that At again: (notes - 1) x Every.
    /// </summary>
    [Sound("Level Up", Loudness = -22)]
    static Synth LevelUp() => new()
    {
        new Tone(Timbre.Saw) { Level = 0.4f, Notes = "c5 e5 g5 c6", Every = 0.09f, Decay = 0.35f, LowPass = 4500, LowPassTo = 900, Voices = 4, Detune = 14 },
        new Tone(Timbre.Sine) { Level = 0.5f, Notes = "c5 e5 g5 c6", Every = 0.09f, Decay = 0.5f, Fm = 1, FmRatio = 2, FmDecay = 0.2f },
        new Tone(Timbre.Saw)
        {
            Level = 0.3f, At = 0.27f, Notes = "c4 e4 g4", Every = 0, Attack = 0.02f, Decay = 1.1f, LowPass = 3500, LowPassTo = 500, Voices = 4, Detune = 16,
        },
        new Reverb(1.6f, 0.26f),
    };

    /// <summary>
    /// Told in order: a knock at 0, air that swells from 0.08 and peaks near 0.43, a chord rolled
    /// in from 0.3 to 0.39 beneath that swell, then six chimes from 0.34 to 0.64.
    /// </summary>
    [Sound("OpenChest", Loudness = -22)]
    static Synth OpenChest() => new()
    {
        new Noise(3500) { Level = 0.6f, Decay = 0.05f, BandPass = 1400 },
        new Tone(Timbre.Sine, 150, 70) { Decay = 0.14f },
        new Noise { Level = 0.3f, At = 0.08f, Attack = 0.35f, Decay = 0.5f, BandPass = 900, BandPassTo = 5000, Resonance = 0.2f },
        new Tone(Timbre.Saw)
        {
            Level = 0.3f, At = 0.3f, Notes = "f3 c4 a4 e5", Every = 0.03f, Attack = 0.05f,
            Decay = 1.4f, LowPass = 4500, LowPassTo = 500, Voices = 5, Detune = 16,
        },
        new Tone(Timbre.Sine) { Level = 0.25f, At = 0.34f, Notes = "a5 c6 e6 a6 c7 e7", Every = 0.06f, Decay = 0.6f, Fm = 1, FmRatio = 3.5f, FmDecay = 0.1f },
        new Reverb(1.9f, 0.3f),
    };

    /// <summary>
    /// Two chords make a small cadence, F major resolving to C major at 0.16. The first decays over
    /// 0.35, so it still sounds when the second enters and no gap opens between them.
    /// </summary>
    [Sound("Reward", Loudness = -22)]
    static Synth Reward() => new()
    {
        new Tone(Timbre.Saw) { Level = 0.4f, Notes = "f4 a4 c5", Every = 0, Decay = 0.35f, LowPass = 4000, LowPassTo = 800, Voices = 4, Detune = 14 },
        new Tone(Timbre.Saw)
        {
            Level = 0.45f, At = 0.16f, Notes = "g4 c5 e5 g5", Every = 0, Decay = 1.1f, LowPass = 5000, LowPassTo = 600, Voices = 4, Detune = 14,
        },
        new Tone(Timbre.Sine) { Level = 0.25f, At = 0.2f, Notes = "c6 e6 g6", Every = 0.06f, Decay = 0.6f, Fm = 1, FmRatio = 3.5f, FmDecay = 0.1f },
        new Reverb(1.6f, 0.28f),
    };

    /// <summary>
    /// One long slowing sweep and not a loop: both layers take 0.15 to rise and 4.6 to die, about
    /// 4.75 in all before the reverb tail. Pitch and filters fall together, so keep the two
    /// envelopes equal.
    /// </summary>
    [Sound("quaythuong1", Loudness = -29)]
    static Synth Spin() => new()
    {
        new Noise { Attack = 0.15f, Decay = 4.6f, BandPass = 1800, BandPassTo = 350, Resonance = 0.3f, Tremolo = 0.3f, TremoloRate = 9 },
        new Tone(Timbre.Saw, 440, 110) { Level = 0.3f, Attack = 0.15f, Decay = 4.6f, LowPass = 1600, LowPassTo = 300, Voices = 4, Detune = 20 },
        new Reverb(0.8f, 0.15f),
    };

    /// <summary>A spoke passes the pin.</summary>
    [Sound("Wheel Tick", Loudness = -30, Vary = 0.03f)]
    static Synth WheelTick() => new()
    {
        new Tone(Timbre.Sine, 1150, 820) { Decay = 0.045f },
        new Tone(Timbre.Sine, 330, 220) { Level = 0.5f, Decay = 0.04f },
        new Noise { Level = 0.25f, Decay = 0.012f, BandPass = 3200 },
    };

    /// <summary>
    /// Notes holds 18 entries and the thud's Repeat is 18 at the same Every, giving one thud per
    /// note. The last falls at 17 x 0.07 = 1.19, and the noise's attack of 1.2 peaks right there.
    /// Adding notes means changing Repeat and that attack as well.
    /// </summary>
    [Sound("luckydraw_roll", Loudness = -27)]
    static Synth Roll() => new()
    {
        new Tone(Timbre.Triangle) { Notes = "a4 c5 e5 a4 c5 e5 b4 d5 g5 b4 d5 g5 c5 e5 a5 c5 e5 a5", Every = 0.07f, Decay = 0.1f, LowPass = 5000 },
        new Tone(Timbre.Sine, 200, 130) { Level = 0.4f, Every = 0.07f, Repeat = 18, Decay = 0.04f },
        new Noise { Level = 0.2f, Attack = 1.2f, Decay = 0.1f, BandPass = 600, BandPassTo = 4500 },
        new Reverb(0.7f, 0.15f),
    };

    /// <summary>
    /// Both tones rise by the same ratio an octave apart, so they stay fused. It is over in 0.06
    /// with no reverb, which keeps close repeats distinct.
    /// </summary>
    [Sound("luckydraw_move", Loudness = -31)]
    static Synth Move() => new()
    {
        new Tone(Timbre.Sine, 700, 940) { Decay = 0.06f, Slide = 0.04f },
        new Tone(Timbre.Triangle, 350, 470) { Level = 0.4f, Decay = 0.05f },
    };

    /// <summary>
    /// The stop answers Move with weight: a falling thud and a full chord at 0, with the second
    /// chime at 0.07 rising a fifth above the first.
    /// </summary>
    [Sound("luckydraw_movestop", Loudness = -25)]
    static Synth MoveStop() => new()
    {
        new Tone(Timbre.Sine, 170, 70) { Decay = 0.16f, Slide = 0.06f },
        new Tone(Timbre.Sine) { Level = 0.5f, Notes = "a5 e6", Every = 0.07f, Decay = 0.5f, Fm = 1.2f, FmRatio = 2, FmDecay = 0.15f },
        new Tone(Timbre.Saw) { Level = 0.25f, Notes = "a3 e4 c5", Every = 0, Decay = 0.6f, LowPass = 3500, LowPassTo = 500, Voices = 4 },
        new Reverb(1.1f, 0.22f),
    };

    /// <summary>
    /// Very short and nearly steady in pitch, so that a fast run of them stays a patter and does
    /// not turn into a tune.
    /// </summary>
    [Sound("Count", Loudness = -34)]
    static Synth Count() => new()
    {
        new Tone(Timbre.Sine, 1250, 1150) { Decay = 0.03f },
        new Tone(Timbre.Triangle, 620) { Level = 0.3f, Decay = 0.02f },
    };

    /// <summary>
    /// Holds a single a4, the lowest note of the chord in Go, so the counts lead into the start
    /// signal. Change the pitch in both.
    /// </summary>
    [Sound("Countdown", Loudness = -27)]
    static Synth Countdown() => new()
    {
        new Tone(Timbre.Square) { Level = 0.3f, Notes = "a4", Hold = 0.06f, Decay = 0.14f, LowPass = 2500 },
        new Tone(Timbre.Sine) { Notes = "a4", Hold = 0.06f, Decay = 0.2f },
        new Reverb(0.7f, 0.16f),
    };

    [Sound("Countdown Go", Loudness = -22)]
    static Synth Go() => new()
    {
        new Tone(Timbre.Saw)
        {
            // Every of 0 sounds a4, e5 and a5 together: the countdown's own note widened with a
            // fifth and an octave, with no third.
            Level = 0.4f, Notes = "a4 e5 a5", Every = 0, Hold = 0.12f, Decay = 0.5f, LowPass = 4500, LowPassTo = 800, Voices = 4, Detune = 14,
        },
        new Tone(Timbre.Sine, 180, 55) { Decay = 0.3f, Slide = 0.1f },
        new Reverb(1.1f, 0.22f),
    };

    /// <summary>
    /// Across the three stars the first notes climb c5, e5, g5 and the last ones c6, e6, g6, so
    /// played in turn they spell a C major chord.
    /// </summary>
    [Sound("Star 1", Loudness = -24)]
    static Synth Star1() => Star("c5 g5 c6");

    [Sound("Star 2", Loudness = -24)]
    static Synth Star2() => Star("e5 g5 e6");

    /// <summary>
    /// The top of the climb, and set one step louder than the other two.
    /// </summary>
    [Sound("Star 3", Loudness = -23)]
    static Synth Star3() => Star("g5 c6 g6");

    /// <summary>
    /// The shared recipe, so the stars differ only in pitch and loudness. The same notes string
    /// feeds both the sine and the saw with an equal Every of 0.04; three notes start at 0, 0.04
    /// and 0.08. It carries no Sound attribute because it needs an argument and only serves the
    /// three methods above.
    /// </summary>
    static Synth Star(string notes) => new()
    {
        new Tone(Timbre.Sine, 200, 70) { Level = 0.8f, Decay = 0.15f, Slide = 0.05f },
        new Tone(Timbre.Sine) { Level = 0.5f, Notes = notes, Every = 0.04f, Decay = 0.8f, Fm = 1.2f, FmRatio = 2, FmDecay = 0.2f },
        new Tone(Timbre.Saw, 0.5f) { Level = 0.25f, Notes = notes, Every = 0.04f, Decay = 0.6f, LowPass = 4000, LowPassTo = 600, Voices = 4 },
        new Reverb(1.3f, 0.25f),
    };

    /// <summary>
    /// The swish peaks at 0.02 and the soft note waits until 0.06, so the card is heard to turn
    /// before it lands.
    /// </summary>
    [Sound("Card Flip", Loudness = -29)]
    static Synth CardFlip() => new()
    {
        new Noise { Level = 0.7f, Attack = 0.02f, Decay = 0.07f, BandPass = 1600, BandPassTo = 3800 },
        new Tone(Timbre.Sine) { Level = 0.5f, At = 0.06f, Notes = "e5", Decay = 0.2f },
    };

    /// <summary>
    /// Three swishes and three notes share a spacing of 0.09, one note for each card at 0, 0.09 and
    /// 0.18. Repeat and the length of Notes have to stay equal.
    /// </summary>
    [Sound("Card Deal", Loudness = -29)]
    static Synth CardDeal() => new()
    {
        new Noise { Level = 0.8f, Every = 0.09f, Repeat = 3, Attack = 0.01f, Decay = 0.06f, BandPass = 2600, BandPassTo = 1200 },
        new Tone(Timbre.Sine) { Level = 0.3f, Notes = "a4 c5 e5", Every = 0.09f, Decay = 0.12f },
    };

    /// <summary>
    /// A single dry layer lasting 0.02, with the lowest Loudness in this class, since it suits
    /// being heard many times in a row.
    /// </summary>
    [Sound("Typing", Loudness = -38)]
    static Synth Typing() => new()
    {
        new Tone(Timbre.Square, 900, 700) { Decay = 0.02f, LowPass = 2500 },
    };
}
