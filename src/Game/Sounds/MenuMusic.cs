/*
 * Builds the music for the screens between battles, one Song from each method, named by its Sound
 * attribute. A method first sets down its tunes and bass as constants, then as a rule a local
 * Section with the drums that several parts share, and last the Song that lays them over rows of
 * chords. A tune may move to another instrument, but the chords under it have to keep their order.
 * The tempos run from 88 to 132, and no piece sets ends: true.
 */
using Torvane.Engine.Synthesis;
using static Torvane.Band;

namespace Torvane;

/// <summary>What plays on the screens between battles: slower, softer, with room for thought.</summary>
static class MenuMusic
{
    /// <summary>It opens with the game's theme, for whoever comes home hears its first minute most.</summary>
    [Sound("Home 1")]
    static Song Harbour()
    {
        // Below moves under theme note for note at the start, f5 e5 d5 c5 beneath a5 g5 f5 e5, and
        // the two sound together only in the last section. The verse ends with g4 and a4 as a
        // pickup, which leads into its own a4 when the next section repeats it.
        const string
            theme = "a5..g5 f5.e5. | d5...g5... | e5..c5 e5.a5. | g5...e5... | a5..g5 f5.e5. | d5.g5.b5... | c6..b5 a5.e5. | g5......-",
            below = "f5..e5 d5.c5. | b4...d5... | c5..a4 c5.e5. | e5...b4... | f5..e5 d5.c5. | b4.d5.g5... | a5..g5 e5.c5. | e5......-",
            verse = "a4..c5 .e5.. | d5.....b4. | g4..b4 .d5.. | c5......- | a4..c5 .e5.. | g5..f5 .d5.. | e5......- | -...g4.a4.",
            bass = "1...... 1 ..5.1'...", drops = "1.5.8.5.3.5.8.5.";
        // The snare falls only on step 9 of 16, once a bar, so the beat feels half as fast as the
        // tempo. The two light strokes stand in the last of its four written bars. Four of the six
        // sections share this object.
        var soft = new Section
        {
            { Kick, "x.....x...x.....", 0.7f }, { Snare, "........x.......|........x.......|........x.......|........x....o.o", 0.45f },
            { Hat, "o.x.o.x.o.x.o.xo" }, { Shaker, "..x...x...x...x." },
        };

        // The first and last sections have the same chords, F G Am Em F G Am C, because both carry
        // the theme. The three in the middle with Fmaj7 G Em7 Am7 share the bass, and two of them
        // the verse. At first there are no drums but a shaker, which waits four bars.
        return new(92, "c major", level: -5, hall: 2.8f)
        {
            new Section("F G Am Em F G Am C")
            {
                { Pad, "x" }, { Keys, "x...x..x", 0.8f }, { Pluck, drops, 0.5f, 0.6f, 1 },
                { Bass, "1", 0.9f }, { Flute, theme, 0.85f }, { Shaker, "-|-|-|-|..x...x...x...x." },
            },
            new Section("Fmaj7 G Em7 Am7 Fmaj7 G Cmaj7 C")
            {
                soft, { Pad, "x" }, { Keys, "x..x..x." }, { Bass, bass }, { Arp, drops, 0.5f, 0.5f, 1 }, { Bell, "e6|d6|b5|c6|e6|d6|b5|g5", 0.7f },
            },
            new Section("Fmaj7 G Em7 Am7 Fmaj7 G Cmaj7 C")
            {
                soft, { Pad, "x" }, { Keys, "x..x..x.", 0.8f }, { Bass, bass }, { Pluck, drops, 0.7f }, { Flute, verse },
            },
            new Section("Fmaj7 G Em7 Am7 Fmaj7 G Cmaj7 C")
            {
                soft, { Strings, "x", 0.9f }, { Keys, "x..x..x.", 0.7f }, { Bass, bass }, { Arp, drops, 0.7f }, { Lead, verse, 0.75f },
            },
            new Section("Dm7 Em7 Fmaj7 G Dm7 Em7 F G")
            {
                { Pad, "x" }, { Choir, "x", 0.5f }, { Keys, "x...x..x", 0.8f }, { Bass, "1", 0.9f }, { Pluck, drops, 0.5f },
                { Bell, "f5..e5 f5.a5. | g5...e5.b4. | a4..c5 e5.g5. | d5..c5 b4... | f5..e5 f5.a5. | b5...g5.e5. | c6...a5.e5. | d5......." },
                { Hat, "-|-|-|-|o.x.o.x.o.x.o.xo" },
            },
            new Section("F G Am Em F G Am C")
            {
                soft, { Strings, "x" }, { Pad, "x", 0.7f }, { Bass, bass }, { Arp, drops, 0.7f },
                { Flute, theme, 0.9f }, { Pluck, below, 0.9f }, { Bell, "c6|b5|e5|g5|c6|b5|a5|e5", 0.6f },
            },
        };
    }

    /// <summary>
    /// The scale of d dorian has a b natural, yet the piece also uses Bbmaj7. The tune follows the
    /// chord and not the scale: b4 in its third bar over G, bb5 in its seventh over Bbmaj7.
    /// </summary>
    [Sound("Home 2")]
    static Song Hangar()
    {
        // Spaces are there for the eye and don't count as steps: the uneven groups of the bass
        // still add up to 16. The first bar of the tune begins with a rest and comes in on the
        // third of eight steps.
        const string
            tune = "-.d5.f5.g5. | a5..g5.f5.. | -.b4.d5.f5. | g5..f5.d5.. | -.d5.f5.g5. | a5..c6.a5.. | bb5..a5.f5.d5 | e5......-",
            bass = "1..1 ..1' . ..1. 5.7,.";
        // Kick and bass meet on steps 1, 4 and 11, so moving one means looking at the other. The
        // last section leaves this out and brings back only the hat, after four silent bars.
        var groove = new Section
        {
            { Kick, "x..x......x..x..", 0.85f }, { Snare, "....x.......x..o", 0.7f }, { Hat, "xoxoxoxxxoxoxoxo", 0.8f }, { Shaker, "..x...x...x...x." },
        };

        // It starts with four bars of groove, then come four sections of eight, 36 in all. The
        // third and the last end on A, with c# in the tune; that note leads back to the Dm7 that
        // follows or opens the piece.
        return new(102, "d dorian", level: -4)
        {
            new Section("Dm7 Dm7 Bbmaj7 C") { groove, { Bass, bass }, { Keys, "x-..x-.. ..x-...." }, { Pad, "x", 0.8f } },
            new Section("Dm7 Dm7 G G Dm7 Dm7 Bbmaj7 C") { groove, { Bass, bass }, { Keys, "x-..x-.. ..x-...." }, { Pluck, tune, 2 }, { Pad, "x", 0.8f } },
            new Section("Bbmaj7 C Dm7 Dm7 Bbmaj7 C F A")
            {
                groove, { Bass, "1..1..1...1.1'..." }, { Keys, "x..x..x." }, { Strings, "x", 0.7f },
                { Flute, "d5...f5.a5. | g5...e5... | f5..e5 d5.a4. | d5....... | d5...f5.a5. | c6...g5... | a5..g5 f5.c5. | e5...c#5..." },
            },
            new Section("Dm7 Dm7 G G Dm7 Dm7 Bbmaj7 C")
            {
                groove, { Bass, bass }, { Keys, "x-..x-.. ..x-...." }, { Lead, tune, 0.8f }, { Arp, "1.5.3.8. 5.3.8.5.", 0.6f },
            },
            new Section("Gm7 Dm7 Gm7 Dm7 Bbmaj7 C A A")
            {
                { Pad, "x" }, { DeepBass, "1", 0.6f },
                { Bell, "d6...bb5... | a5....... | d6...f6... | e6....... | d6...a5... | e6...c6... | c#6...a5... | e5......." },
                { Hat, "-|-|-|-|xoxoxoxxxoxoxoxo" }, { Keys, "x..x..x.", 0.7f },
            },
        };
    }

    /// <summary>
    /// There is no shared drum section here. The second and third parts each write out the same
    /// kick and hat, so a change of groove has to be made in both.
    /// </summary>
    [Sound("Map")]
    static Song StarChart()
    {
        // Fits Em9 C G D Em9 C Am B, the chords of the first two sections, where Bell and then
        // Flute play it. The d#5 at the end is the third of B and lies outside e minor.
        const string tune = "b5..e5 .... | g5.....e5. | d5..b4 .... | a4......- | b5..e5 .... | g5..c6 .b5.. | a5..e5 .... | d#5.......";
        // All four sections close on B, which leads back to E minor or onward. Drums come in by
        // degrees: none, then kick and hat, then a snare on step 9, and none again in the last.
        return new(88, "e minor", level: -3, hall: 3)
        {
            new Section("Em9 C G D Em9 C Am B") { { Pad, "x" }, { Pluck, "1.5.8.5.3.5.8.5." }, { DeepBass, "1", 0.6f }, { Bell, tune } },
            new Section("Em9 C G D Em9 C Am B")
            {
                { Kick, "x.........x.....", 0.7f }, { Hat, "..o...x...o...x.", 0.8f }, { Shaker, "oooxoooxoooxooox" },
                { Pad, "x" }, { Pluck, "1.5.8.5.3.5.8.5." }, { Bass, "1.....1. ..5....." }, { Flute, tune },
            },
            new Section("C D Em Bm C D G B")
            {
                { Kick, "x.........x.....", 0.7f }, { Snare, "........x.......", 0.4f }, { Hat, "..o...x...o...x.", 0.8f },
                { Strings, "x", 0.9f }, { Arp, "1.5.8.5.3.5.8.5.", 0.8f }, { Bass, "1.....1. ..5....." },
                { Flute, "e5..g5 .... | f#5..a5 .... | g5..f#5 e5.b4. | d5......- | e5..g5 .b5.. | a5..d6 .... | b5..a5 g5.d5. | f#5...d#5..." },
            },
            new Section("Am Em Am Em C G F#dim B")
            {
                { Choir, "x", 0.6f }, { Pad, "x", 0.7f }, { DeepBass, "1", 0.6f },
                { Bell, "c6...a5... | b5....... | e6...c6... | b5....... | g5...e5... | d6...b5... | c6...a5... | b5.......", 0.9f },
                { Pluck, "8...5...3...5..." },
            },
        };
    }

    /// <summary>
    /// Each section ends on D major, whose f# is not in g minor. That is why both tunes have f5 in
    /// the middle and f#5 in their last bar.
    /// </summary>
    [Sound("BgmClan")]
    static Song Banner()
    {
        // Theme belongs to Gm Eb Bb F Gm Eb Cm D and answer to Eb F Gm Bb Eb F Gm D. They take
        // turns, so swapping them means swapping the chords as well. The answer starts at g5, an
        // octave above the theme's g4.
        const string
            theme = "g4..g4 bb4.d5. | eb5...d5.bb4. | f5..eb5 d5.bb4. | c5...a4.c5. | d5..d5 eb5.f5. | g5...f5.eb5. | eb5..d5 c5.eb5. | d5...f#5.a5.",
            answer = "g5...bb5.g5. | a5...f5.c5. | bb5..a5 g5.d5. | f5...d5... | g5...bb5.g5. | a5..bb5 c6.a5. | bb5...a5.g5. | f#5......-";
        // The main snare strokes are on steps 5 and 13, and the light ones between them make it a
        // march. The third section leaves this out but repeats its War line, so that line stands
        // in two places.
        var march = new Section
        {
            { Kick, "x.......x.....x." }, { Snare, "..o.x..oo.o.x.oo", 0.7f }, { War, "x.......|x.....x." }, { Hat, "x...x...x...x...", 0.8f },
        };
        // In the third section Rise comes in bar seven and LowTom in bar eight, just before the
        // march and a Crash return.
        return new(104, "g minor", level: -6, hall: 2.6f)
        {
            new Section("Gm Eb Bb F Gm Eb Cm D") { march, { Bass, "1...1.5.1...1'.5." }, { Strings, "x", 0.8f }, { Brass, theme } },
            new Section("Eb F Gm Bb Eb F Gm D")
            {
                march, { Crash, "x|-|-|-|-|-|-|-" }, { Bass, "1.1.1'.1.1.1.1'.1." }, { Strings, "x" }, { Choir, "x", 0.6f }, { Lead, answer },
            },
            new Section("Gm Eb Bb F Gm Eb Cm D")
            {
                { Pad, "x" }, { War, "x.......|x.....x." }, { DeepBass, "1", 0.7f }, { Keys, "x..x..x." },
                { Flute, theme, 0.9f }, { Rise, "-|-|-|-|-|-|x|-" }, { LowTom, "-|-|-|-|-|-|-|x.x.xxxx" },
            },
            new Section("Eb F Gm Bb Eb F Gm D")
            {
                march, { Crash, "x|-|-|-|x|-|-|-" }, { Bass, "1.1.1'.1.1.1.1'.1." },
                { Strings, "x" }, { Brass, answer }, { Bell, "g6|f6|d6|f6|g6|a6|d6|f#6", 0.5f },
            },
        };
    }

    /// <summary>
    /// The fastest piece in this class, at 132, and the one with the lowest level, -8.
    /// </summary>
    [Sound("BgmArena")]
    static Song Arena()
    {
        // The "-" in the riff cuts a note short: e5.g5e5-d5.b4 is silent on the fifth of its eight
        // steps. The chorus begins with notes on steps 1, 4 and 7, groups of three, three and two.
        const string
            riff = "e5.g5e5-d5.b4 | e5.g5a5-g5.e5 | d5.g5b5-a5.g5 | a5...-e5g5. | e5.g5e5-d5.b4 | e5.g5b5-a5.g5 | e5.g5c6-b5.g5 | a5...f#5.d5.",
            chorus = "e5..g5..c6. | d6..a5..f#5. | g5...b5... | e5....... | e5..g5..c6. | d6..a5..d6. | b5...g5.d5. | d#5...f#5.b5.",
            bass = "11.1 1.1'1 .11. 1'.11";
        // Built once and shared by the four sections that have a full beat. The first pattern
        // strikes on 1, 5, 9, 12 and 13, so the pair at 12 and 13 pushes into the last quarter of
        // the bar.
        var beat = Beat("x...x...x..xx...", hat: "oxXxoxXxoxXxoxXx");
        // Riff twice, chorus, a break without the beat, then the chorus with Drop, Brass and Bell
        // on top. The break ends with two bars of B, and its d#5 rises by a semitone to the e5
        // that begins the chorus.
        return new(132, "e minor", level: -8)
        {
            new Section("Em Em G A Em Em C D") { beat, { Bass, bass }, { Pad, "x" }, { Lead, riff } },
            new Section("Em Em G A Em Em C D")
            {
                beat, { Clap, "....x.......x..." }, { Crash, "x|-|-|-|x|-|-|-" }, { Bass, bass },
                { Arp, "1585 3585 1585 3585" }, { Brass, "x-..x-.. ..x-....", 0.8f }, { Lead, riff },
            },
            new Section("C D Em Em C D G B")
            {
                beat, { Clap, "....x.......x..." }, { Crash, "x|-|-|-|x|-|-|-" }, { Bass, "1111 1'111 1111 1'11'1" },
                { Strings, "x" }, { Arp, "1585 3585 1585 3585" }, { Lead, chorus }, { Tom, "-|-|-|-|-|-|-|........x.x.xxxx" },
            },
            new Section("Am Em Am Em C D B B")
            {
                { Kick, "x......." }, { DeepBass, "1" }, { Choir, "x", 0.8f }, { Pluck, "1.5.3.8. 5.3.8.5." },
                { Flute, "c5...e5... | g5...b4... | c5...e5... | b5....... | g5...e5... | f#5...a5... | b5...f#5... | d#5......." },
                { Rise, "-|-|-|-|-|-|x|-" }, { LowTom, "-|-|-|-|-|-|-|........x.x.xxxx" },
            },
            new Section("C D Em Em C D G B")
            {
                beat, { Clap, "....x.......x..." }, { Drop, "x|-|-|-|-|-|-|-" }, { Crash, "x|-|-|-|x|-|-|-" }, { Bass, "1111 1'111 1111 1'11'1" },
                { Strings, "x" }, { Brass, "x-..x-.. ..x-....", 0.8f }, { Lead, chorus }, { Bell, "g5|a5|b5|e6|g5|a5|d6|f#6", 0.7f },
            },
        };
    }
}
