/*
 * Tests the way from written music to samples. The first tests check the notation: pitches, chord
 * steps and held notes. The others render the registered test sounds, or songs built on the spot,
 * and compare the samples for loudness, for a loop without a seam and for an arrangement that
 * equals the written-out piece.
 */
using Torvane.Engine.Synthesis;

namespace Torvane.Tests;

public class SynthesisTests
{
    [Theory]
    [InlineData("a4", 440)]
    [InlineData("c4", 261.626f)]
    [InlineData("f#5", 739.989f)]
    [InlineData("bb3", 233.082f)]
    public void Notes_have_their_pitch(string note, float hertz) => Assert.Equal(hertz, Notation.Notes(note)[0], 0.01f);

    /// <summary>
    /// Steps count from 1, the root, so 8 is the octave with 12 semitones. E has its third at 4,
    /// though the scale of a minor offers g, which is 3 above e.
    /// </summary>
    [Theory]
    [InlineData("Am", 3, 3)]    // the minor third
    [InlineData("Am", 6, 8)]    // from the scale
    [InlineData("Am", 8, 12)]
    [InlineData("E", 3, 4)]     // the chord's own third, which the scale lacks
    [InlineData("G7", 7, 10)]
    [InlineData("Cmaj7", 7, 11)]
    [InlineData("Fsus4", 5, 7)]
    public void Steps_follow_the_chord_then_the_scale(string chord, int step, int semitones) =>
        Assert.Equal(semitones, new Chord(chord).Step(step, new Song(120, "a minor").Scale));

    [Fact]
    public void A_note_lasts_over_the_bar_line_as_far_as_it_is_held()
    {
        // Four signs a bar make each a quarter. The c5 starts at 0.25 and fills its bar with 0.75;
        // the two dots after the line hold it for 0.5 more, which the second bar keeps as Held.
        // The mark ! raises the force to 1.25.
        var bars = Notation.Bars("- c5 . . | . . e5! -");
        Assert.Equal(new(0.25f, 0.75f, "c5", 1), bars[0].Strikes[0]);
        Assert.Equal((0.5f, 1.25f), (bars[1].Held, bars[1].Strikes[0].Force));
        Assert.Throws<FormatException>(() => Notation.Bars("c5 ? e5"));
        Assert.Throws<FormatException>(() => new Section("Hm"));
    }

    [Fact]
    public void Effects_come_out_as_loud_as_asked_however_their_layers_add_up()
    {
        // The second tone is built at a hundredth of the level, 40 dB lower, yet both must come
        // out at -20.
        foreach (var name in new[] { "test tone", "test tone, made quietly" })
        {
            var sound = SoundLibrary.Load(name);
            sound.Render();
            var (left, right) = Played(sound.Data, 0, sound.Data.End);
            Assert.Equal(-20, Loudness.Of(left, right), 0.2f);
        }
    }

    [Fact]
    public void A_song_comes_round_again_without_a_seam()
    {
        var sound = SoundLibrary.Load("test song");
        Assert.Equal(8, sound.Seconds);
        sound.Render();
        var data = sound.Data;
        // The first section is left out from then on, so a round has six seconds.
        Assert.Equal(6 * 48000, data.End - data.LoopStart);
        // Playing on from the end leads to LoopStart, so what comes just before the end must equal
        // what comes just before LoopStart; then the join sounds as it did the first time.
        var before = Played(data, data.End - 2000, data.End).Left;
        var same = Played(data, data.LoopStart - 2000, data.LoopStart).Left;
        // Two stretches of silence would match as well, so there must be something to hear.
        Assert.True(before.Max() > 0.05f);
        for (var i = 0; i < before.Length; i++)
            Assert.Equal(same[i], before[i], 0.002f);
    }

    [Fact]
    public void An_arranged_song_sounds_as_if_it_had_been_written_so()
    {
        Instrument organ = new() { new Tone(Timbre.Sine) { Sustain = 1, Release = 0.01f } },
            reed = new(octave: 1) { new Tone(Timbre.Square) { Sustain = 1, Release = 0.01f } };
        var written = Song(240, "c minor", "Cm", "c5.eb5.", reed);
        // Three semitones up turn a minor into c minor and a4 c5 into c5 eb5, 200 × 1.2 gives the
        // 240 beats, and the organ is exchanged for the reed.
        var arranged = Song(200, "a minor", "Am", "a4.c5.", organ).Arranged(3, 1.2f, part => part == organ ? reed : part);
        var (left, right, other) = (new float[48000], new float[48000], new float[48000]);
        new Performance(written).Render(left, right);
        // Only the left sides are compared, so the right buffer may serve both.
        new Performance(arranged).Render(other, right);
        Assert.True(left.Max() > 0.05f);
        for (var i = 0; i < left.Length; i++)
            Assert.Equal(left[i], other[i], 0.002f);

        static Song Song(float bpm, string scale, string chord, string tune, Instrument by) =>
            new(bpm, scale, level: -12) { new Section(chord) { { by, "1.5." }, { by, "x" }, { by, tune } } };
    }

    /// <summary>
    /// Parts the interleaved 16-bit samples into two sides with the gain applied: 16384 at gain 1
    /// becomes 0.5. Positions count pairs, and to is not included.
    /// </summary>
    static (float[] Left, float[] Right) Played(SoundData data, int from, int to)
    {
        var sides = (new float[to - from], new float[to - from]);
        for (var i = from; i < to; i++)
            (sides.Item1[i - from], sides.Item2[i - from]) = (data.Samples[i * 2] * data.Gain / 32768, data.Samples[i * 2 + 1] * data.Gain / 32768);
        return sides;
    }
}
