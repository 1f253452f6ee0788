/*
 * Short sounds for the audio tests, which load them by the name in the Sound attribute and not by
 * calling the methods; changing a length, level or section changes numbers that those tests
 * expect.
 */
using Torvane.Engine.Synthesis;

namespace Torvane.Tests;

static class TestSounds
{
    static readonly Instrument organ = new() { new Tone(Timbre.Sine) { Sustain = 1, Release = 0.01f } };

    /// <summary>A second of a steady tone.</summary>
    [Sound("test tone", Loudness = -20)]
    static Synth Tone() => new() { new Tone(Timbre.Sine, 400) { Attack = 0.01f, Hold = 0.98f, Decay = 0.01f } };

    /// <summary>
    /// Like the tone above but for its level, so that only the loudness asked for can make the two
    /// equal.
    /// </summary>
    [Sound("test tone, made quietly", Loudness = -20)]
    static Synth QuietTone() => new() { new Tone(Timbre.Sine, 400) { Level = 0.01f, Attack = 0.01f, Hold = 0.98f, Decay = 0.01f } };

    /// <summary>
    /// At 240 beats a minute a bar of four takes one second.
    /// </summary>
    [Sound("test intro")]
    static Song Intro() => new(240, "a minor", ends: true, hall: 0.1f) { new Section { { organ, "a4" } } };

    /// <summary>Eight bars of a second each.</summary>
    [Sound("test song")]
    static Song Song() => new(240, "a minor", hall: 0.1f)
    {
        new Section("Am F", once: true) { { organ, "1" } },
        new Section("Am F C G Am G") { { organ, "a4.c5.|.......-" } },
    };
}
