/*
 * Turns a song into stereo samples. The constructor writes out each section's lines as events with
 * a start frame, notes the kicks apart, sorts both, and for a looping song appends a copy of the
 * loop's beginning. Render then moves forward through them in blocks: it works out the ducking,
 * lets running voices play on, strikes new ones, mixes the channels with echo and hall, and
 * filters and clips the sum. The position, the cursors, the voices and the effects carry over
 * between calls, so one instance plays the song once, from the start.
 */
namespace Torvane.Engine.Synthesis;

/// <summary>Plays a song, block by block, as fast as the machine can.</summary>
sealed class Performance
{
    /// <summary>The second pass is played on for so long before the first one's end is cut: by then nothing old rings any more.</summary>
    const double Seam = 4.5;

    const int Block = 1024;

    readonly record struct Event(long Start, float Key, float GlideFrom, float Held, float Level, float Open, Channel Channel);

    sealed class Channel(Instrument instrument)
    {
        public readonly Instrument Instrument = instrument;
        public readonly List<ToneVoice> Voices = [];
        public readonly float[] Left = new float[Block], Right = new float[Block];
    }

    /// <summary>Below it there is nothing to hear, only strain for the speakers.</summary>
    static readonly float floor = Filter.Edge(42);

    readonly Song song;
    readonly List<Channel> channels = [];
    readonly List<Event> events = [];
    readonly List<long> kicks = [];
    readonly Reverb hall;
    readonly Echo echo;
    /// <summary>
    /// Structs that change themselves as they run: as readonly fields they would work on copies and
    /// forget.
    /// </summary>
    Filter floorLeft, floorRight;
    readonly float[] hallLeft = new float[Block], hallRight = new float[Block], echoLeft = new float[Block], echoRight = new float[Block],
        duck = new float[Block];
    /// <summary>
    /// The first event not yet struck, and the number of kicks already reached; both only move
    /// forward, so both lists must be sorted.
    /// </summary>
    int next, kick;
    long frame;

    /// <summary>In frames. After <see cref="End"/> the music goes on from <see cref="LoopStart"/>.</summary>
    public readonly int End, LoopStart;

    public Performance(Song song)
    {
        this.song = song;
        hall = new(song.Hall, 1) { Alone = true };
        echo = new(song.Echo, 0.45f, 1) { Alone = true };

        var bar = 0;
        var loopBar = 0;
        foreach (var section in song.Sections)
        {
            // Only an unbroken run of such sections from the start stays out of the loop: Once
            // with 4 bars, Once with 2, then 8 others give a loop from bar 6.
            if (section.Once && loopBar == bar)
                loopBar += section.Bars;
            foreach (var line in section.Lines)
                Write(section, line, bar);
            bar += section.Bars;
        }
        events.Sort((a, b) => a.Start.CompareTo(b.Start));
        kicks.Sort();

        var (end, loop) = (Frames(bar), Frames(loopBar));
        if (song.Ends)
        {
            (End, LoopStart) = ((int)(end + (song.Hall + 1) * ToneVoice.Rate), 0);
            return;
        }
        // With the loop at 8 seconds and the end at 24, End is 28.5 and LoopStart 12.5. Both stand
        // 4.5 seconds into the same music, and the stretch from 24 to 28.5 carries the ringing of
        // the loop's last notes, which a jump at 24 would cut off.
        var seam = Math.Min((long)(Seam * ToneVoice.Rate), end - loop);
        (End, LoopStart) = ((int)(end + seam), (int)(loop + seam));
        var played = events.Count;
        // The copies start at the end or later and keep their order, so the list stays sorted.
        for (var i = 0; i < played; i++)
            if (events[i].Start >= loop && events[i].Start < loop + seam)
                events.Add(events[i] with { Start = events[i].Start - loop + end });
        // ToArray finishes reading before the list grows; adding while it is still being read
        // would throw.
        kicks.AddRange(kicks.Where(k => k >= loop && k < loop + seam).Select(k => k - loop + end).ToArray());
    }

    /// <summary>
    /// Counted from the song's start each time, so rounding errors do not add up.
    /// </summary>
    long Frames(double bars) => (long)Math.Round(bars * song.BarSeconds * ToneVoice.Rate);

    void Write(Section section, Section.Line line, int firstBar)
    {
        var channel = channels.Find(c => c.Instrument == line.Instrument);
        if (channel == null)
            channels.Add(channel = new(line.Instrument));
        var drum = line.Instrument as Drum;
        var (lastKey, lastEnd) = (0f, -1.0);
        for (var bar = 0; bar < section.Bars; bar++)
        {
            var strikes = line.Bars[bar % line.Bars.Length].Strikes;
            for (var i = 0; i < strikes.Count; i++)
            {
                var strike = strikes[i];
                var (at, length) = (firstBar + bar + (double)strike.At, strike.Length);
                if (i == strikes.Count - 1 && strike.At + length > 0.9999f)
                    length += HeldOver(section, line, bar);

                var x = (float)(at - firstBar) / section.Bars;
                // Moves in equal ratios: from 0.25 to 1 it stands at 0.5 halfway through the
                // section.
                var open = line.Open * MathF.Pow(line.OpenTo / line.Open, x);
                var level = line.Level * strike.Force * (drum == null ? Accent(strike.At) : 1);
                var seconds = (float)(length * song.BarSeconds);
                var start = Frames(at);
                if (drum != null)
                {
                    // The written length does not count: each strike is held for 60 seconds. The
                    // key stays 0, as Strike gives drums a factor of 1 in place of a pitch.
                    events.Add(new(start, 0, 0, 60, level, open, channel));
                    if (drum.Pumps)
                        kicks.Add(start);
                    continue;
                }
                var chord = ChordAt(section, bar, strike.At);
                if (strike.What is "x" or "X" or "o")
                {
                    // Higher is taken off before the voicing is chosen and added after, so a
                    // transposed song keeps each chord's layout.
                    foreach (var key in chord.Around(60 + 12 * (line.Instrument.Octave - 2) - song.Higher))
                        events.Add(new(start, key + song.Higher, key + song.Higher, seconds, level, open, channel));
                    continue;
                }
                var note = char.IsDigit(strike.What[0]) ? Degree(strike.What, chord, line.Instrument.Octave) : Notation.Key(strike.What) + song.Higher;
                // Allows a thousandth of a bar for rounding; a longer pause between the notes
                // stops the slide.
                var glides = line.Instrument.Glide && at - lastEnd < 0.001;
                events.Add(new(start, note, glides ? lastKey : note, seconds, level, open, channel));
                (lastKey, lastEnd) = (note, at + length);
            }
        }
    }

    /// <summary>A note that reaches the bar line may be held over it, for whole bars if need be.</summary>
    static float HeldOver(Section section, Section.Line line, int bar)
    {
        var length = 0f;
        for (var more = bar + 1; more < section.Bars; more++)
        {
            // 1 means a bar of dots alone, so the next one is asked too: after "c4 . . .", the
            // bars ". . . .|. . c4 ." add 1.5.
            var held = line.Bars[more % line.Bars.Length].Held;
            length += held;
            if (held < 1)
                break;
        }
        return length;
    }

    static Chord ChordAt(Section section, int bar, float at)
    {
        if (section.Chords.Length == 0)
            return null;
        var chords = section.Chords[bar % section.Chords.Length];
        // The bar's chords share it equally: of two, the second begins at 0.5. The small addend
        // makes up for float rounding.
        return chords[Math.Min(chords.Length - 1, (int)(at * chords.Length + 0.0001f))];
    }

    /// <summary>Roots stand between G1 and F#2, and octaves above that.</summary>
    int Degree(string step, Chord chord, int octave)
    {
        var number = step[0] - '0';
        var root = (number == 1 ? chord.Bass : chord.Root) + song.Higher;
        // Finds the lowest key from 31 (G1) up that has the root's pitch: A is 9, (9 - 7 + 24) %
        // 12 is 2, so 33. Step 1 takes the bass instead, so "E/G#" gives 32.
        var key = 31 + (root - 31 % 12 + 24) % 12 + (number == 1 ? 0 : chord.Step(number, song.Scale)) + 12 * octave;
        foreach (var mark in step.AsSpan(1))
            key += mark == '\'' ? 12 : mark == ',' ? -12 : 0;
        return key;
    }

    /// <summary>Players lean on the beats.</summary>
    static float Accent(float at)
    {
        var sixteenth = (int)MathF.Round(at * 16);
        return sixteenth % 8 == 0 ? 1 : sixteenth % 4 == 0 ? 0.95f : sixteenth % 2 == 0 ? 0.88f : 0.8f;
    }

    /// <summary>Replaces both sides by the next frames.</summary>
    public void Render(Span<float> left, Span<float> right)
    {
        for (var at = 0; at < left.Length; at += Block)
        {
            var count = Math.Min(Block, left.Length - at);
            RenderBlock(left.Slice(at, count), right.Slice(at, count));
            frame += count;
        }
    }

    void RenderBlock(Span<float> left, Span<float> right)
    {
        var count = left.Length;
        left.Clear();
        right.Clear();
        Span<float> hallL = hallLeft.AsSpan(0, count), hallR = hallRight.AsSpan(0, count), echoL = echoLeft.AsSpan(0, count),
            echoR = echoRight.AsSpan(0, count);
        hallL.Clear();
        hallR.Clear();
        echoL.Clear();
        echoR.Clear();
        Pump(count);

        foreach (var channel in channels)
        {
            channel.Left.AsSpan(0, count).Clear();
            channel.Right.AsSpan(0, count).Clear();
            // Backwards, so that removing one does not skip another.
            for (var i = channel.Voices.Count - 1; i >= 0; i--)
                if (!channel.Voices[i].Render(channel.Left.AsSpan(0, count), channel.Right.AsSpan(0, count)))
                    channel.Voices.RemoveAt(i);
        }
        // After the running voices, as Strike renders each new one itself up to the block's end;
        // struck earlier, it would be rendered twice.
        for (; next < events.Count && events[next].Start < frame + count; next++)
            Strike(events[next], count);

        foreach (var channel in channels)
        {
            var instrument = channel.Instrument;
            // Pan only turns the far side down: 0.5 gives left 0.5 and right 1, before the gain.
            var (gainL, gainR) = (instrument.Gain * Math.Min(1, 1 - instrument.Pan), instrument.Gain * Math.Min(1, 1 + instrument.Pan));
            for (var i = 0; i < count; i++)
            {
                var make = 1 - instrument.Duck * duck[i];
                var (l, r) = (channel.Left[i] * gainL * make, channel.Right[i] * gainR * make);
                left[i] += l;
                right[i] += r;
                // Taken after gain and ducking, so what goes to hall and echo makes way for the
                // kick too.
                hallL[i] += l * instrument.Reverb;
                hallR[i] += r * instrument.Reverb;
                echoL[i] += l * instrument.Echo;
                echoR[i] += r * instrument.Echo;
            }
        }

        echo.Process(echoL, echoR);
        for (var i = 0; i < count; i++)
        {
            hallL[i] += echoL[i] * 0.3f;
            hallR[i] += echoR[i] * 0.3f;
        }
        hall.Process(hallL, hallR);
        for (var i = 0; i < count; i++)
        {
            left[i] = (left[i] + hallL[i] + echoL[i]) * song.Gain;
            right[i] = (right[i] + hallR[i] + echoR[i]) * song.Gain;
        }
        floorLeft.High(left, floor, 0.3f);
        floorRight.High(right, floor, 0.3f);
        for (var i = 0; i < count; i++)
            (left[i], right[i]) = (ToneVoice.SoftClip(left[i]), ToneVoice.SoftClip(right[i]));
    }

    void Strike(in Event what, int count)
    {
        var (channel, start) = (what.Channel, (int)(what.Start - frame));
        var drum = channel.Instrument is Drum;
        foreach (var tone in channel.Instrument.Tones)
            for (var strike = 0; strike < tone.Repeat; strike++)
            {
                // Made of key, channel, tone and repeat but not of time, so a note and its copy in
                // the seam get the same seed.
                var seed = (int)what.Key * 1009 + channels.IndexOf(channel) * 17 + channel.Instrument.Tones.IndexOf(tone) + strike * 7919 + 1;
                var voice = new ToneVoice(tone, drum ? 1 : Notation.Hertz(what.Key), what.Held, what.Level, seed, what.Open,
                    drum ? 0 : Notation.Hertz(what.GlideFrom), (int)((tone.At + strike * tone.Every) * ToneVoice.Rate));
                if (voice.Render(channel.Left.AsSpan(start, count - start), channel.Right.AsSpan(start, count - start)))
                    channel.Voices.Add(voice);
            }
    }

    /// <summary>How far the others make way: at once with each kick, then ever less for a quarter of a second.</summary>
    void Pump(int count)
    {
        const float In = 0.004f * ToneVoice.Rate, Out = 0.26f * ToneVoice.Rate;
        for (var i = 0; i < count; i++)
        {
            while (kick < kicks.Count && kicks[kick] <= frame + i)
                kick++;
            var since = kick == 0 ? float.MaxValue : frame + i - kicks[kick - 1];
            // Up within 4 milliseconds, then down in a straight line until 260: at 132 it is 0.5.
            // Before the first kick it is 0.
            duck[i] = since < In ? since / In : since < Out ? 1 - (since - In) / (Out - In) : 0;
        }
    }
}
