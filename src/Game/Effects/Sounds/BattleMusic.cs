/*
 * Composes five battle songs as text patterns laid over chords. Each method writes its tunes as
 * constants, builds one or two drum sections and returns a Song, whose sections name one chord per
 * bar and nest those drums. A bar line parts the bars, and a bar is divided by its number of
 * steps: one x fills it, eight steps make eighths, sixteen make sixteenths. Fill and the OnFirst
 * patterns are eight bars long, so they belong in sections of eight chords. Nothing in the class
 * calls the methods; their attributes give the names.
 */
using Torvane.Engine.Synthesis;
using static Torvane.Band;

namespace Torvane;

/// <summary>
/// What plays while the ship fights. The chorus of the first piece is the game's own theme; home, victory and defeat
/// quote it.
/// </summary>
[Sounds]
static class BattleMusic
{
    /// <summary>Rolls into the next section.</summary>
    const string Fill = "-|-|-|-|-|-|-|........x.x.xxxx", OnFirst = "x|-|-|-|-|-|-|-", OnFirstAndFifth = "x|-|-|-|x|-|-|-";

    [Sound("Play 1")]
    static Song NeonRun()
    {
        // The tunes name their notes and so fit just the chords they were written over: the g#5
        // that ends the verse belongs to the E chord of bar 8. Bass and arp count from the chord
        // instead, so one bar of digits serves all chords. The chorus is a local constant that
        // nothing outside can read; a change must be carried by hand to the pieces that quote it.
        const string
            verse = "e5..a4 c5.d5. | c5...a4.c5. | e5..g4 c5.d5. | d5...b4... |" +
                    "e5..a4 c5.e5. | f5.e5.c5.a4. | d5..e5 f5.a5. | g#5...e5..-",
            chorus = "a5..g5 f5.e5. | d5...g5... | e5..c5 e5.a5. | g5...e5... |" +
                     "a5..g5 f5.e5. | d5.g5.b5... | c6..b5 a5.e5. | a5.....--",
            bass = "11 1'1 11 1'1 11 1'1 11 1'1",
            arp = "1358 5358 1358 5358";
        var beat = Beat();
        // Nests the same beat and adds to it. The clap falls on the snare's steps, 5 and 13, and
        // so thickens them.
        var drive = new Section { beat, { Shaker, "oxoxoxoxoxoxoxox" }, { Clap, "....x.......x..." } };

        // A four-bar intro marked once, then six sections of eight bars. The fifth leaves the beat
        // out and brings in the flute; its Rise starts in bar 7 and its Tom rolls in bar 8, so
        // that the Drop on the next bar lands with the full drums.
        return new(118, "a minor", level: -6)
        {
            new Section("Am F C G", once: true) { { Pad, "x" }, { Arp, arp, 1, 0.25f, 1 }, { Rise, "-|-|x|-" } },
            new Section("Am F C G Am F Dm E") { beat, { Crash, OnFirst }, { Bass, bass }, { Pad, "x" }, { Lead, verse } },
            new Section("Am F C G Am F Dm E") { drive, { Bass, bass }, { Arp, arp }, { Pad, "x" }, { Lead, verse }, { Bell, "e6|c6|g5|b5|e6|a5|d6|b5", 0.7f } },
            new Section("F G Am Em F G Am Am") { drive, { Crash, OnFirstAndFifth }, { Bass, bass }, { Arp, arp }, { Pad, "x" }, { Lead, chorus } },
            new Section("Dm Am F E Dm Am F E")
            {
                { Pad, "x" }, { Bass, "1", 0.9f }, { Arp, arp, 1, 0.3f, 1.3f },
                { Flute, "d5...f5... | e5...c5... | a4...c5... | b4....... | d5...f5... | e5...a5... | c6...a5... | g#5......." },
                { Hat, "-|-|-|-|..x...x...x...x.|..x...x...x...x.|xoxoxoxoxoxoxoxo|xoxoxoxoxoxoxoxo" }, { Rise, "-|-|-|-|-|-|x|-" }, { Tom, Fill },
            },
            new Section("Am Am F F C C G E") { drive, { Drop, OnFirst }, { Crash, OnFirst }, { Bass, "11.1 1'.11 .11. 1'.11" }, { Pluck, "5.3.8.5. 3.8.5.3." }, { Strings, "x", 0.8f } },
            new Section("F G Am Em F G Am Am") { drive, { Crash, OnFirstAndFifth }, { Bass, bass }, { Arp, arp }, { Strings, "x" }, { Lead, chorus }, { Tom, Fill } },
        };
    }

    [Sound("Play 2")]
    static Song IonDrift()
    {
        // Melody bars have eight steps, in which a dot holds the note and a dash rests:
        // g4.....a4b4 holds g4 for six steps and gives one each to a4 and b4. The bass has sixteen
        // and leaves the root for the third on its last step.
        const string
            verse = "b4...e5.f#5. | g5..f#5.e5.. | e5...d5.b4. | g4.....a4b4 |" +
                    "b4...e5.f#5. | g5..a5.b5.. | a5...g5.e5. | f#5.....d5.",
            chorus = "g5..e5 g5.a5. | f#5..d5 f#5.a5. | b5...a5.g5. | d5.....b4d5 |" +
                     "e5..g5 e5.g5. | a5..f#5 a5.b5. | d6...b5.f#5. | e5......-",
            bass = "1..1..1. ..1'.1..3",
            arp = "1.5.8.5. 3.5.8.5.";
        // One snare in the middle of the bar, at step 9, instead of two makes the beat feel half
        // as fast.
        var slow = Beat("x.....x...x.....", "........x.......", "x.o.x.o.x.o.x.oo");
        // The Tom line is four bars long, and just the fourth has hits, at steps 11 and 14.
        var full = new Section { slow, { Shaker, "ooxoooxoooxoooxo" }, { Tom, "-|-|-|..........x..x.." } };

        // Flute sings the verse first over the slow beat, then Lead repeats it over the same eight
        // chords with fuller drums. The chorus changes to a plainer rising arp. In the fifth
        // section the beat stops, and the d#6 of the bells in its last bar is the third of the B
        // chord.
        return new(104, "e minor", level: -5)
        {
            new Section("Em9 Em9 Cmaj7 D", once: true) { { Pad, "x" }, { Pluck, arp }, { Hat, "x.o.x.o.x.o.x.oo", 0.7f } },
            new Section("Em9 Em9 Cmaj7 Cmaj7 Em9 Em9 Am7 Bm7") { slow, { Crash, OnFirst }, { Bass, bass }, { Pad, "x" }, { Pluck, arp, 0.8f }, { Flute, verse } },
            new Section("Em9 Em9 Cmaj7 Cmaj7 Em9 Em9 Am7 Bm7") { full, { Bass, bass }, { Pad, "x" }, { Arp, arp }, { Lead, verse } },
            new Section("C D Em G C D Bm Em") { full, { Crash, OnFirstAndFifth }, { Bass, bass }, { Strings, "x" }, { Arp, "1358 5358 1358 5358" }, { Lead, chorus } },
            new Section("Am7 Em9 C D Am7 Em9 C B")
            {
                { Pad, "x" }, { Keys, "x..x..x." }, { DeepBass, "1", 0.8f }, { Bell, "e6...c6... | b5....... | g5...e5... | f#5....... | e6...c6... | b5...g6... | e6...g5... | d#6......." },
                { Hat, "-|-|-|-|x.o.x.o.x.o.x.oo" }, { Rise, "-|-|-|-|-|-|x|-" }, { LowTom, "-|-|-|-|-|-|-|....x..x..x.x.xx" },
            },
            new Section("C D Em G C D Bm Em") { full, { Drop, OnFirst }, { Crash, OnFirstAndFifth }, { Bass, bass }, { Strings, "x" }, { Choir, "x", 0.7f }, { Arp, "1358 5358 1358 5358" }, { Lead, chorus } },
        };
    }

    [Sound("Play 3")]
    static Song RedShift()
    {
        // In a note name the letter comes first, then the accidental, then the octave: bb5 is b
        // flat in octave 5. The c#5 that closes the verse belongs to the A chord, so these bars
        // would clash over A minor.
        const string
            verse = "d5.d5f5.e5.d5 | a4.....c5. | d5.d5f5.g5.f5 | e5.....c5. |" +
                    "d5.d5f5.e5.d5 | a5.....f5. | g5.g5bb5.a5.g5 | a5...e5.c#5.",
            chorus = "f5...d5.f5. | g5...e5.g5. | a5..g5 f5.a5. | c6...a5... |" +
                     "bb5..a5 g5.d5. | f5..g5.f5.d5 | e5...c#5.e5. | a5...g5.e5.",
            bass = "1111 1'111 1111 1'11'1",
            arp = "8531 8531 8531 8535";
        // Replaces kick and hat but keeps the default snare. The kick gets one more hit, at step
        // 15, which pushes into the next bar.
        var beat = Beat("x...x...x...x.x.", hat: "oxXxoxXxoxXxoxXx");
        // The open hat falls on the four steps that the hat pattern writes as a capital X.
        var full = new Section { beat, { Clap, "....x.......x..x" }, { OpenHat, "..x...x...x...x." } };

        // Brass states the verse, then Lead takes it over while Brass drops to short stabs. The
        // fifth section thins the drums to one kick per bar; the sixth goes back to the chords of
        // the verse without its tune, as a rest before the last chorus.
        return new(128, "d minor", level: -7)
        {
            new Section("Dm Dm Bb C", once: true) { { Bass, bass, 1, 0.3f, 1 }, { Hat, "..x...x...x...x." }, { Rise, "-|-|x|-" } },
            new Section("Dm Dm Bb C Dm Dm Gm A") { beat, { Crash, OnFirst }, { Bass, bass }, { Pad, "x" }, { Brass, verse } },
            new Section("Dm Dm Bb C Dm Dm Gm A") { full, { Bass, bass }, { Arp, arp }, { Pad, "x" }, { Lead, verse }, { Brass, "x..x..x. ........", 0.7f } },
            new Section("Bb C Dm F Gm Bb A A") { full, { Crash, OnFirstAndFifth }, { Bass, bass }, { Arp, arp }, { Strings, "x" }, { Lead, chorus }, { Tom, Fill } },
            new Section("Gm Dm Eb Bb Gm Dm A A")
            {
                { Kick, "x......." }, { Choir, "x" }, { DeepBass, "1" }, { Pluck, "1.5.3.8. 5.3.8.5.", 0.9f },
                { Flute, "bb4...d5... | f5...e5d5.. | g5...eb5... | d5....... | bb4...d5... | f5...a5... | c#6...a5... | e5......." }, { Rise, "-|-|-|-|-|-|x|-" }, { LowTom, Fill },
            },
            new Section("Dm Dm Bb C Dm Dm Gm A") { full, { Drop, OnFirst }, { Crash, OnFirst }, { Bass, bass, 1, 1.2f }, { Arp, "1355 8553 1355 8553", 1.1f }, { Strings, "x..x..x. x.x....." } },
            new Section("Bb C Dm F Gm Bb A A") { full, { Crash, OnFirstAndFifth }, { Bass, bass }, { Arp, arp }, { Strings, "x" }, { Lead, chorus }, { Bell, "f6...d6... | g6....... | a5....... | c6....... | d6....... | f6....... | e6....... | c#6.......", 0.7f } },
        };
    }

    [Sound("Play 4")]
    static Song CometRiders()
    {
        // The arp returns to 5 on every other step, so it hangs around one note while the chord
        // changes below it.
        const string
            verse = "g4.c5.e5.d5c5 | d5...b4.g4. | a4.c5.e5.f5e5 | c5.....a4b4 |" +
                    "c5.e5.g5.f5e5 | d5...g5.d5. | a5..g5 f5.e5. | d5......-",
            chorus = "a5.a5.g5.f5. | b5.b5.a5.g5. | g5...b5.e5. | c6..b5 a5.e5. |" +
                     "a5.a5.g5.f5. | d5...g5.b5. | c6...g5.e5. | c5......-",
            bass = "1.11 1'.11 1.11 1'.5.",
            arp = "1585 3585 1585 3585";
        // The default hat with one more hit, at step 14.
        var beat = Beat(hat: "..x...x...x..xx.");
        var full = new Section { beat, { Shaker, "oxoxoxoxoxoxoxox" }, { Clap, "....x.......x..." } };

        // Here the chorus comes third, after a single verse, and the quiet section is the sixth,
        // with two kicks per bar. Verse and chorus each return over the same chords as before;
        // whoever changes a chord in one place has to change its twin and check the tune against
        // both.
        return new(122, "c major", level: -6)
        {
            new Section("C G Am F", once: true) { { Pad, "x" }, { Pluck, arp }, { Rise, "-|-|x|-" } },
            new Section("C G Am F C G F G") { beat, { Crash, OnFirst }, { Bass, bass }, { Pad, "x" }, { Pluck, arp, 0.8f }, { Lead, verse } },
            new Section("F G Em Am F G C C") { full, { Crash, OnFirstAndFifth }, { Bass, bass }, { Strings, "x" }, { Arp, arp }, { Lead, chorus } },
            new Section("Am F C G Am F G G") { full, { Bass, "1..1..1..1..1.1'." }, { Keys, "..x...x...x..x.." }, { Flute, "-.e5.a5.g5. | a5...f5.c5. | -.e5.g5.f5. | d5....... | -.e5.a5.g5. | c6...a5.f5. | g5...b5... | d6......." } },
            new Section("C G Am F C G F G") { full, { Bass, bass }, { Pad, "x" }, { Arp, arp }, { Lead, verse }, { Bell, "g5....... | b5....... | c6....... | a5....... | e6....... | d6....... | c6....... | b5.......", 0.8f } },
            new Section("Dm Em F G Dm Em F G")
            {
                { Pad, "x" }, { Choir, "x", 0.7f }, { Kick, "x.......x......." }, { Bass, "1.......5......." }, { Pluck, arp, 1, 0.5f, 1.2f }, { Rise, "-|-|-|-|-|-|x|-" }, { Tom, Fill },
                { Flute, "f5...a5... | g5...b5... | c6...a5... | b5....... | f5...a5... | g5...b5... | c6...d6... | d6.......", 0.9f },
            },
            new Section("F G Em Am F G C C") { full, { Drop, OnFirst }, { Crash, OnFirstAndFifth }, { Bass, bass }, { Strings, "x" }, { Arp, arp }, { Lead, chorus }, { Brass, "x.......", 0.7f } },
        };
    }

    [Sound("BgBossWorld")]
    static Song Colossus()
    {
        // The theme plays f4 over the F chord in bar 3 and f#4 over E minor in bar 4, so its notes
        // are tied to the order of the chords. The answer ends on B7, whose seventh is the a5 in
        // its bar 7. The run also uses 4 and 6, which lie outside a plain chord.
        const string
            theme = "e4.....g4. | b4...c5.b4. | a4...f4.a4. | g4..f#4 e4... | e5...d5.b4. | c5...e5.g5. | f#5.....d#5. | b4......-",
            answer = "c5..b4.a4.c5 | b4...g4.e4. | d#5..c5.b4.d#5 | e5....... | a5..g5.e5.c5 | g5..e5.c5.e5 | f#5..d#5.f#5.a5 | b5......-",
            run = "1131 1141 1131 1651", bass = "111. 11.1 111. 1.11";
        // Written out rather than taken from Beat. The kick groups each half bar as 3, 3 and 2
        // steps, against the even snare; War adds a line that is four bars long.
        var beat = new Section { { Kick, "x..x..x.x..x..x." }, { Snare, "....x.......x..." }, { Hat, "xoxoxoxoxoxoxoxo" }, { War, "x.......|......x.|x.......|..x...xx" } };

        // Theme and answer come as a pair, twice. Between them the beat gives way to War, strings
        // and choir, and LowTom rolls into the return, where Lead doubles the Brass theme.
        return new(138, "e harmonic", level: -8, hall: 2.8f)
        {
            new Section("Em Em F Em", once: true) { { War, "x...x...|x...x.xx" }, { DeepBass, "1" }, { Choir, "x" }, { Arp, run, 1, 0.25f, 1 } },
            new Section("Em Em F Em Em C B B") { beat, { Crash, OnFirstAndFifth }, { Bass, bass }, { DeepBass, "1", 0.6f }, { Arp, run, 0.8f }, { Brass, theme } },
            new Section("Am Em B Em Am C B7 B7") { beat, { Crash, OnFirst }, { Bass, bass }, { Arp, run }, { Choir, "x" }, { Lead, answer }, { Tom, Fill } },
            new Section("Em F Em F Am F B B") { { War, "x..x..x.|x..x..xx" }, { DeepBass, "1" }, { Strings, "x.xxx.xxx.xxx.xx", 1, 0.5f, 1.3f }, { Choir, "x", 0.8f }, { Rise, "-|-|-|-|-|-|x|-" }, { LowTom, Fill } },
            new Section("Em Em F Em Em C B B") { beat, { Drop, OnFirst }, { Crash, OnFirstAndFifth }, { Bass, bass }, { Strings, "x" }, { Arp, run }, { Brass, theme }, { Lead, theme, 0.7f } },
            new Section("Am Em B Em Am C B7 B7") { beat, { Crash, OnFirst }, { Bass, bass }, { Arp, run }, { Strings, "x" }, { Choir, "x", 0.8f }, { Lead, answer }, { Bell, "e6....... | b5....... | b5....... | g5....... | a5....... | c6....... | d#6....... | f#6.......", 0.7f }, { Tom, Fill } },
        };
    }
}
