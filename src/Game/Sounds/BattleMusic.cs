/*
 * Writes six battle pieces as text, in which a bar's strokes or notes stand between upright
 * strokes and a cell's symbols divide the bar evenly. A piece first names its tunes and figures as
 * constants, then hands back a Song whose sections are added in the order written, each pairing a
 * row of chords with instruments and their patterns. A drum groove is a Section without chords
 * that other sections take in whole. Road and WideRoad are static and serve both NeonRun and
 * CometRiders, so a change to either reaches both pieces. WideRoad is built out of Road, and
 * static fields are set in the order they are written, so Road must stay above it.
 */
using Torvane.Engine.Synthesis;
using static Torvane.Band;

namespace Torvane;

/// <summary>
/// What plays while the ship fights. The chorus of the first piece is the game's own theme; home, victory and defeat
/// quote it, and the four notes by which it falls are called out before each tune begins.
/// </summary>
static class BattleMusic
{
    /// <summary>
    /// All four patterns are eight bars long, to fit the sections of eight chords, and a lone dash
    /// keeps a bar silent. Fill waits through seven bars and then takes only the second half of the
    /// eighth: eight dots, then x.x.xxxx. Roll keeps silent for six. Both count sixteen steps to
    /// the bar, so they suit the pieces in four but not Hunt, which has twelve and writes its own
    /// rolls. The two patterns with a single x in a bar fit either count.
    /// </summary>
    internal const string OnFirst = "x|-|-|-|-|-|-|-", OnFirstAndFifth = "x|-|-|-|x|-|-|-",
        /// <summary>Rolls into the next section.</summary>
        Fill = "-|-|-|-|-|-|-|........x.x.xxxx",
        /// <summary>Two bars that wind up: strokes twice, then four times as fast.</summary>
        Roll = "-|-|-|-|-|-|o.o.o.o.o.x.o.x.|o.xoo.xoxoxoxxxX";

    /// <summary>Four on the floor; each fourth bar leans into the next, each eighth rolls.</summary>
    static readonly Section
        Road = new()
        {
            { Kick, "x...x...x...x...|x...x...x...x...|x...x...x...x...|x...x...x.x.x..." },
            { Snare, "....x.......x...|....x.......x..o|....x.......x...|....x..o....x.xx|....x.......x...|....x.......x..o|....x.......x...|....x..o.oxx.xXX" },
            { Hat, "o.x.o.x.o.x.o.xo" },
        },
        /// <summary>The same with everything that shakes and claps.</summary>
        WideRoad = new() { Road, { OpenHat, "..x...x...x...x." }, { Shaker, "oxoxoxoxoxoxoxox" }, { Clap, "....x.......x..." } };

    /// <summary>Neon, chrome and a long straight road.</summary>
    [Sound("Play 1")]
    static Song NeonRun()
    {
        // A note name, a dot and a dash each take one step, and spaces take none: a5..g5 f5.e5. is
        // eight steps, e5..e5..d5.c5..a4.... sixteen. Where a tune runs over two strings, the
        // stroke that ends the first parts bar four from bar five; without it they would join into
        // one bar and the tune would have only seven. The line below keeps the theme's rhythm in
        // each bar and lies under each of its notes, starting with f5 under a5, so a change to the
        // theme's rhythm must be made in both.
        const string
            verse = "e5..e5..d5.c5..a4.... | c5..c5..d5.f5..e5.... | e5..e5..f5.g5..e5.... | d5..d5..e5.d5..b4.... |" +
                    "e5..e5..g5.a5..e5.... | f5..f5..e5.c5..a4.... | d5..d5..e5.f5..a5.... | g#5......e5..b4.....",
            theme = "a5..g5 f5.e5. | d5...g5... | e5..c5 e5.a5. | g5...e5... |" +
                    "a5..g5 f5.e5. | d5.g5.b5... | c6..b5 a5.e5. | a5.....--",
            below = "f5..e5 d5.c5. | b4...d5... | c5..a4 c5.e5. | e5...b4... |" +
                    "f5..e5 d5.c5. | b4.d5.g5... | a5..g5 e5.c5. | e5.....--",
            hook = "a5.-a5.-g5.-e5.-g5.a5. | c6.-b5.-a5.-g5.-e5... | a5.-a5.-g5.-f5.-g5.a5. | c6.-c6.-a5.-g5.-f5... |" +
                   "g5.-g5.-e5.-c5.-e5.g5. | c6.-b5.-g5.-e5.-g5... | b5.-b5.-a5.-g5.-a5.b5. | g#5.-b5.-e6.-b5.-g#5...",
            bass = "11 1'1 11 1'1 11 1'1 11 1'1", leap = "1..1 ..1'. 1.1. 5.1'.",
            arp = "1358 5358 1358 5358", spring = "8..5..3. 8..5..3.";

        // The Bell in the second section calls the theme's first bar, a5..g5 f5.e5., written out
        // again and not taken from the constant, so a new opening for the theme must be copied
        // here. In the fifth section the Kick goes from one stroke a bar to two, then four, and is
        // silent in bar eight, where Roll is at its fastest; that gap gives the Drop on the next
        // bar its weight. Tunes name fixed pitches, so new chords need a look at the tune too: the
        // verse ends on g#5 because its eighth chord is E, whose third is g#.
        return new(122, "a minor", level: -8.5f)
        {
            new Section("Am F C G", once: true) { { Pad, "x" }, { Arp, arp, 1, 0.2f, 1 }, { Kick, "-|-|x...x...x...x..." }, { Rise, "-|-|x|-" } },
            new Section("Am F C G") { Road, { Crash, OnFirst }, { Bass, bass }, { Pad, "x" }, { Pluck, spring }, { Bell, "-|a5..g5 f5.e5.|-|b5..a5 g5.d5." } },
            new Section("Am F C G Am F Dm E") { Road, { Bass, bass }, { Pad, "x" }, { Pluck, spring, 0.6f }, { Lead, verse } },
            new Section("F G Am Em F G Am Am", theme: true)
            {
                WideRoad, { Crash, OnFirstAndFifth }, { Bass, leap }, { Arp, arp }, { Stab, "..x..x....x..x.." }, { Lead, theme, 1.2f },
            },
            new Section("Dm Am F E Dm Am F E")
            {
                { Kick, "x.......|x.......|x.......|x.......|x...x...|x...x...|x.x.x.x.|-" },
                { Snare, Roll }, { Pad, "x" }, { Bass, "1", 0.9f }, { Arp, arp, 0.9f, 0.3f, 1.3f },
                { Flute, "d5...f5... | e5...c5... | a4...c5... | b4....... | d5...f5... | e5...a5... | c6...a5... | g#5......." }, { Rise, "-|-|-|-|-|-|x|-" },
            },
            new Section("Am Am F F C C G E")
            {
                WideRoad, { Drop, OnFirst }, { Crash, OnFirstAndFifth }, { Bass, "11.1 1'.11 .11. 1'.11" }, { Stab, "x.....x...x....." }, { Lead, hook, 1.2f },
            },
            new Section("F G Am Em F G Am Am")
            {
                WideRoad, { Crash, OnFirstAndFifth }, { Bass, leap }, { Arp, arp }, { Strings, "x" }, { Lead, theme }, { Flute, below }, { Tom, Fill },
            },
        };
    }

    /// <summary>Drums at a run, and over them a tune that takes its time.</summary>
    [Sound("Play 2")]
    static Song IonStorm()
    {
        // The first three bars of climb are those of slow. They part in the fourth, where climb
        // reaches c6 instead of b5, and climb ends on d#6, the third of the B chord under it,
        // where slow rests on a5 over D. Both take eight steps to the bar while chorus takes
        // sixteen; the bars last equally long, and only the grid is finer. The bass figure is two
        // bars long, and its second bar differs only in the raised 1'.
        const string
            slow = "b4...e5... | g5..f#5 e5... | e5...g5... | b5.....a5. | b5...d6... | b5..a5 g5... | a5...f#5... | a5......-",
            climb = "b4...e5... | g5..f#5 e5... | e5...g5... | c6.....b5. | c6...a5... | e6..d6 c6... | b5...f#5... | d#6......-",
            chorus = "g5..g5..a5..g5..e5... | f#5..f#5..a5..f#5..d5... | g5..g5..b5..a5..g5... | d6.......b5....... |" +
                     "e6..e6..d6..c6..g5... | d6..d6..b5..a5..f#5... | f#5..a5..b5..d6..b5... | e6.......b5.......",
            bass = "1..1..1...1..5.. | 1..1..1...1'..5..", gallop = "1.11 1.1'1 1.11 5.1'1", arp = "1.5.8.5. 3.5.8.5.";
        // The Kick does not mark each beat here: it strikes on steps 1 and 11 in the first bar,
        // and on 1, 7 and 11 in the second. The x strokes of the Snare on steps 5 and 13 are what
        // hold the beat, with o strokes between them on 8 and 10, so those two have to stay put if
        // the Kick is changed. The single bar of Hat goes under all four bars of the others.
        var run = new Section
        {
            { Kick, "x.........x.....|x.....x...x.....|x.........x.....|x..x......x..x.." },
            { Snare, "....x..o.o..x...|....x..o.o..x..o|....x..o.o..x...|....x..o.o..x.xx" },
            { Hat, "x.o.x.o.x.o.x.oo" },
        };
        // Takes in the whole of run and lays two steady parts over it, so an edit to run is heard
        // in the light sections and the full ones alike. The Ride marks the four beats that the
        // Kick leaves open.
        var storm = new Section { run, { Ride, "x...x...x...x..." }, { Shaker, "oxoxoxoxoxoxoxox" } };

        // Rise comes in on bar six of its eight, one bar sooner than in the eight-bar sections of
        // the other pieces, for bars go by faster at this speed. The chorus chords come round
        // three times, and each time something is added: the Arp and Tom, then the Choir and the
        // Bell. That Bell has one note to a bar, each taken from the chord beneath, as e6 over C
        // and d6 over D, so it must be rewritten if those chords change.
        return new(172, "e minor", level: -8.5f, echo: 1.5f)
        {
            new Section("Em9 Em9 C C G G D D", once: true)
            {
                { Pad, "x" }, { Pluck, arp, 1 }, { Hat, "-|-|-|-|x.o.x.o.x.o.x.oo" }, { Rise, "-|-|-|-|-|x|-|-" }, { Snare, Roll, 0.7f },
            },
            new Section("Em Em C C G G D D")
            {
                run, { Crash, OnFirst }, { Bass, bass }, { DeepBass, "1", 0.6f }, { Pad, "x" },
                { Pluck, arp }, { Bell, "-|-|e6..d6 c6.b5.|-|-|-|f#6..e6 d6.a5.|-" },
            },
            new Section("Em Em C C G G D D")
            {
                run, { Crash, OnFirst }, { Bass, bass }, { DeepBass, "1", 0.5f }, { Pad, "x" }, { Pluck, arp, 0.6f }, { Lead, slow },
            },
            new Section("Em Em C C Am Am B B") { storm, { Bass, bass }, { DeepBass, "1", 0.5f }, { Pad, "x" }, { Arp, "1358 5358", 0.8f }, { Lead, climb } },
            new Section("C D Em G C D Bm Em", theme: true)
            {
                storm, { Crash, OnFirstAndFifth }, { Bass, gallop }, { Strings, "x" }, { Stab, "..x..x....x..x..", 0.8f }, { Lead, chorus },
            },
            new Section("C D Em G C D Bm Em")
            {
                storm, { Crash, OnFirstAndFifth }, { Bass, gallop }, { Strings, "x" }, { Arp, "1358 5358" }, { Lead, chorus }, { Tom, Fill },
            },
            new Section("Am7 Am7 Em9 Em9 C C D D")
            {
                { Pad, "x" }, { Choir, "x", 0.6f }, { Keys, "x..x..x." }, { DeepBass, "1", 0.8f }, { Kick, "x|-|x|-|x|-|x|-" },
                { Bell, "e6...c6... | b5....... | g5...e5... | f#5....... | e6...c6... | b5...g5... | f#5...a5... | d6......." },
            },
            new Section("Am7 Am7 Em9 Em9 C C B B")
            {
                { Pad, "x" }, { Pluck, arp, 1, 0.5f, 1.4f }, { DeepBass, "1", 0.8f },
                { Kick, "x...x...|x...x...|x...x...|x...x...|x...x...|x...x...|x.x.x.x.|-" },
                { Flute, "c6...e6... | d6..c6 a5... | b5...g5... | e5....... | e6...g6... | e6..d6 c6... | b5...d#6... | f#6......." },
                { Rise, "-|-|-|-|-|x|-|-" }, { Snare, Roll },
            },
            new Section("C D Em G C D Bm Em")
            {
                storm, { Drop, OnFirst }, { Crash, OnFirstAndFifth }, { Bass, gallop }, { Strings, "x" },
                { Choir, "x", 0.6f }, { Arp, "1358 5358" }, { Lead, chorus }, { Bell, "e6|d6|b5|d6|g5|a5|f#5|e5", 0.7f },
            },
        };
    }

    /// <summary>Metal against metal.</summary>
    [Sound("Play 3")]
    static Song RedShift()
    {
        // In bb5 the first b is the note and the second the flat, so g5.g5bb5.a5.g5 still comes to
        // eight steps. Verse and chorus both touch c#5 over the A chord that closes their
        // sections: it is the third of A and lies a half step under d, which pulls the ear back to
        // D minor when the next round begins.
        const string
            verse = "d5.d5f5.e5.d5 | a4.....c5. | d5.d5f5.g5.f5 | e5.....c5. |" +
                    "d5.d5f5.e5.d5 | a5.....f5. | g5.g5bb5.a5.g5 | a5...e5.c#5.",
            chorus = "f5...d5.f5. | g5...e5.g5. | a5..g5 f5.a5. | c6...a5... |" +
                     "bb5..a5 g5.d5. | f5..g5.f5.d5 | e5...c#5.e5. | a5...g5.e5.",
            bass = "1111 1'111 1111 1'11'1", stride = "1..1 ..1. 1'..1 ..5.", chug = "1.11 .11. 1.11 .1.1", arp = "8531 8531 8531 8535";
        // Kick and Snare are four bars long and so go round twice in a section of eight. The
        // fourth bar has the extra strokes that push into the fifth, and the Snare there runs from
        // o through x to X.
        var drive = new Section
        {
            { Kick, "x...x...x...x.x.|x...x...x...x...|x...x...x...x.x.|x...x..xx...x.xx" },
            { Snare, "....x.......x...|....x..o....x..o|....x.......x...|....x..o.ox.xxXX" }, { Hat, "xoXoxoXoxoXoxoXo", 0.7f },
        };
        // The Clap falls with the Snare on steps 5 and 13 and adds one on 16, just ahead of the
        // next bar. The OpenHat keeps to the third step of each beat, between the strokes of the
        // Kick.
        var full = new Section { drive, { Clap, "....x.......x..x" }, { OpenHat, "..x...x...x...x." } };

        // The verse is heard first on Brass over the bare drive, and then on Lead over full, so
        // the same eight bars grow without a new tune. In the seventh section the Brass has the
        // last four bars of the verse written out by hand after four silent ones; they do not
        // follow the constant, and a change to the verse's second half must be made there as well.
        return new(132, "d minor", level: -9, ring: -2)
        {
            new Section("Dm Dm Bb C", once: true) { { Bass, bass, 1, 0.3f, 1 }, { Hat, "..x...x...x...x." }, { Rise, "-|-|x|-" }, { Grit, "-|-|1|1" } },
            new Section("Dm Dm Bb C") { drive, { Crash, OnFirst }, { Bass, bass }, { Grit, chug }, { Brass, "-|-|bb4..a4 g4.f4.|c5...g4..." } },
            new Section("Dm Dm Bb C Dm Dm Gm A") { drive, { Crash, OnFirst }, { Bass, bass }, { Grit, chug, 0.8f }, { Brass, verse } },
            new Section("Dm Dm Bb C Dm Dm Gm A") { full, { Bass, bass }, { Arp, arp }, { Pad, "x" }, { Stab, "x..x..x. ........" }, { Lead, verse, 1.25f } },
            new Section("Bb C Dm F Gm Bb A A", theme: true)
            {
                full, { Crash, OnFirstAndFifth }, { Bass, stride }, { Arp, arp }, { Grit, "1", 0.7f }, { Strings, "x" }, { Lead, chorus, 1.2f }, { Tom, Fill },
            },
            new Section("Gm Dm Eb Bb Gm Dm A A")
            {
                { Kick, "x......." }, { Choir, "x" }, { DeepBass, "1" }, { Pluck, "1.5.3.8. 5.3.8.5.", 0.9f }, { Snare, Roll },
                { Flute, "bb4...d5... | f5...e5d5.. | g5...eb5... | d5....... | bb4...d5... | f5...a5... | c#6...a5... | e5......." },
                { Rise, "-|-|-|-|-|-|x|-" }, { LowTom, Fill },
            },
            new Section("Dm Dm Bb C Dm Dm Gm A")
            {
                full, { Drop, OnFirst }, { Crash, OnFirstAndFifth }, { Bass, bass, 1, 1.2f }, { Grit, chug },
                { Arp, "1355 8553 1355 8553", 1.1f }, { Brass, "-|-|-|-|d5.d5f5.e5.d5|a5.....f5.|g5.g5bb5.a5.g5|a5...e5.c#5." },
            },
            new Section("Bb C Dm F Gm Bb A A")
            {
                full, { Crash, OnFirstAndFifth }, { Bass, stride }, { Arp, arp }, { Grit, "1", 0.7f }, { Strings, "x" }, { Lead, chorus },
                { Bell, "f6...d6... | g6....... | a5....... | c6....... | d6....... | f6....... | e6....... | c#6.......", 0.7f },
            },
        };
    }

    /// <summary>For once the heroes know that they will win.</summary>
    [Sound("Play 4")]
    static Song CometRiders()
    {
        // Each bar of below has the rhythm of the same bar in chorus and keeps under it, note for
        // note, as f5 under a5 and g5 under b5. The last bar of the verse's first half ends in
        // a4b4, two quick steps up to the c5 that opens the second half. The bass is silent on the
        // first two steps of every beat, which leaves the beat itself to the Kick of Road.
        const string
            verse = "g4.c5.e5.d5c5 | d5...b4.g4. | a4.c5.e5.d5e5 | c5.....a4b4 |" +
                    "c5.e5.g5.e5d5 | d5...g5.d5. | a5..g5 f5.e5. | d5......-",
            chorus = "a5..a5 .g5.f5 | b5..b5 .a5.g5 | g5..b5 .e5.. | c6..b5 a5.e5. |" +
                     "a5..a5 .g5.f5 | d5..g5 .b5.. | c6..g5 .e5.g5 | c5......-",
            below = "f5..f5 .e5.c5 | g5..g5 .d5.d5 | e5..g5 .b4.. | a5..g5 e5.c5. |" +
                    "f5..f5 .e5.c5 | b4..d5 .g5.. | g5..e5 .c5.e5 | g4......-",
            bass = "..11 ..11 ..11 ..1'5", drive = "1.11 .11. 1.1'1 .15.", arp = "1585 3585 1585 3585";

        // The Bell calls in bars four and eight with the same two figures as in NeonRun, over F
        // and over G, while no Lead is playing. In the fifth section the Flute begins three of its
        // bars with a dash and a dot, so it comes in on the third step, after the bass has struck.
        // In the sixth the Kick leaves bar eight empty for Roll, and the Drop then opens the last
        // chorus.
        return new(128, "c major", level: -8.5f)
        {
            new Section("C G Am F", once: true) { { Pad, "x" }, { Pluck, arp }, { Kick, "-|-|x...x...x...x..." }, { Rise, "-|-|x|-" } },
            new Section("C G Am F C G F G")
            {
                Road, { Crash, OnFirst }, { Bass, bass }, { Pad, "x" }, { Pluck, arp, 0.8f },
                { Brass, "x-..x-.. ..x-....", 0.5f }, { Bell, "-|-|-|a5..g5 f5.e5.|-|-|-|b5..a5 g5.d5." },
            },
            new Section("C G Am F C G F G") { Road, { Crash, OnFirst }, { Bass, bass }, { Pad, "x" }, { Pluck, arp, 0.7f }, { Lead, verse } },
            new Section("F G Em Am F G C C", theme: true)
            {
                WideRoad, { Crash, OnFirstAndFifth }, { Bass, drive }, { Strings, "x" }, { Arp, arp }, { Stab, "..x..x....x..x..", 0.8f }, { Lead, chorus },
            },
            new Section("Am F C G Am F G G")
            {
                Road, { Bass, "1..1..1..1..1.1'." }, { Keys, "..x...x...x..x.." },
                { Flute, "-.e5.a5.g5. | a5...f5.c5. | -.e5.g5.c6. | d6....... | -.e5.a5.g5. | c6...a5.f5. | g5...b5... | d6......." }, { Pluck, arp, 0.6f },
            },
            new Section("Dm Em F G Dm Em F G")
            {
                { Pad, "x" }, { Choir, "x", 0.7f }, { Kick, "x.......|x.......|x.......|x.......|x...x...|x...x...|x.x.x.x.|-" },
                { Snare, Roll }, { Bass, "1.......5......." }, { Pluck, arp, 1, 0.5f, 1.2f }, { Rise, "-|-|-|-|-|-|x|-" },
                { Flute, "f5...a5... | g5...b5... | c6...a5... | b5....... | f5...a5... | g5...b5... | c6...f6... | d6.......", 0.9f },
            },
            new Section("F G Em Am F G C C")
            {
                WideRoad, { Drop, OnFirst }, { Crash, OnFirstAndFifth }, { Bass, drive },
                { Strings, "x" }, { Arp, arp }, { Lead, chorus }, { Brass, below, 0.6f }, { Tom, Fill },
            },
        };
    }

    /// <summary>Something large has woken. It begins at once, for it breaks into another piece.</summary>
    [Sound("BgBossWorld")]
    static Song Colossus()
    {
        // The theme has f4 in bar three, over the F chord, and f#4 in bar four, where the harmony
        // is back on Em; that half step is where its menace lies, so do not even the two out. The
        // figures chug and bass are the same text, which makes Grit and Bass strike together on
        // every step. They are two constants all the same, and must be changed as a pair to stay
        // locked.
        const string
            theme = "e4.....g4. | b4...c5.b4. | a4...f4.a4. | g4..f#4 e4... | e5...c5.b4. | c5...e5.g5. | f#5.....d#5. | b4......-",
            answer = "c5..b4.a4.c5 | b4...g4.e4. | d#5..c5.b4.d#5 | e5....... | a5..g5.e5.c5 | g5..e5.c5.e5 | f#5..d#5.f#5.a5 | b5......-",
            chug = "1.11 .11. 11.1 1.11", run = "1131 1141 1131 1651", bass = "1.11 .11. 11.1 1.11", stamp = "1... 1.1. 1'... 1.5.";
        // The Kick repeats a figure of six steps, x.xx.., which begins on steps 1, 7 and 13 and so
        // pulls against the four beats until the bar line cuts it short. The Snare stays on steps
        // 5 and 13 to hold the count. The parts differ in length: in eight bars the Kick goes
        // round four times, the Snare and War twice, the Hat eight times.
        var beat = new Section
        {
            { Kick, "x.xx..x.xx..x.xx|x.xx..x.xx..x..." }, { Snare, "....x.......x...|....x..o....x..o|....x.......x...|....x..o.ox.xxXX" },
            { Hat, "x.o.x.o.x.o.x.o." }, { War, "x.......|......x.|x.......|..x...xx" },
        };

        // The opening is only two bars, and Drop, Crash, Grit and War all strike on its first step
        // with no Rise to announce them. Neither this piece nor Hunt marks a section as theme,
        // though the other four do. The Brass has the theme alone at first; when it returns, the
        // Lead doubles it from the same constant, so the two cannot drift apart. The answer
        // follows the theme both times.
        return new(140, "e harmonic", level: -9, hall: 2.8f)
        {
            new Section("Em F", once: true)
            {
                { War, "x...x...|x.x.xxxx" }, { Drop, "x|-" }, { Crash, "x|-" }, { Grit, "1|1" },
                { DeepBass, "1" }, { Choir, "x" }, { Snare, "-|........xxxxxxXX" },
            },
            new Section("Em Em F Em Em C B B") { beat, { Crash, OnFirstAndFifth }, { Bass, bass }, { Grit, chug }, { Brass, theme, 1.25f } },
            new Section("Am Em B Em Am C B7 B7")
            {
                beat, { Crash, OnFirst }, { Bass, stamp }, { Grit, "1", 0.7f }, { Arp, run }, { Choir, "x" }, { Lead, answer, 1.25f }, { Tom, Fill },
            },
            new Section("Em F Em F Am F B B")
            {
                { War, "x..x..x.|x..x..xx" }, { DeepBass, "1" }, { Grit, "1...1...1.....1." }, { Strings, "x.xxx.xxx.xxx.xx", 1, 0.5f, 1.3f },
                { Choir, "x", 0.8f }, { Rise, "-|-|-|-|-|-|x|-" }, { Snare, Roll }, { LowTom, Fill },
            },
            new Section("Em Em F Em Em C B B")
            {
                beat, { Drop, OnFirst }, { Crash, OnFirstAndFifth }, { Bass, bass }, { Grit, chug },
                { Strings, "x" }, { Arp, run, 0.9f }, { Brass, theme }, { Lead, theme, 0.7f },
            },
            new Section("Am Em B Em Am C B7 B7")
            {
                beat, { Crash, OnFirst }, { Bass, stamp }, { Grit, "1", 0.7f }, { Arp, run }, { Strings, "x" }, { Choir, "x", 0.8f }, { Lead, answer, 1.2f },
                { Bell, "e6....... | b5....... | b5....... | g5....... | a5....... | c6....... | d#6....... | f#6.......", 0.7f }, { Tom, Fill },
            },
        };
    }

    /// <summary>The same fear at a gallop, three strokes to the beat. Its tune is the game's theme, gone bad.</summary>
    [Sound("Boss Hunt")]
    static Song Hunt()
    {
        // Every bar here has twelve steps, written in four groups of three, one group to a beat:
        // d5.. ..c#5 d5.. f5.. is 3+3+3+3. A bar copied from another piece would have eight or
        // sixteen and fall across the beat. Theme and answer both climb to c#6 in their last bar,
        // a half step under the d on which each of them begins, so either can lead into the other.
        const string
            theme = "d5.. ..c#5 d5.. f5.. | eb5.. ... bb4.. ..g4 | a4.. ..d5 f5.. a5.. | g5.. ..e5 c#5.. ... |" +
                    "d5.. ..c#5 d5.. f5.. | f5.. ..d5 bb5.. ..a5 | g5.. ..bb5 d6.. ..bb5 | a5.. ... c#5.e5 a5.c#6",
            answer = "d6.. ..c6 bb5.. a5.. | g5.. ... c6.. ... | a5.. ..f5 a5.. d6.. | d6.. ... f5.g5 a5.- |" +
                     "bb5.. ..a5 g5.. d5.. | f5.. ... a5.. ... | g5.. ..bb5 eb6.. ..d6 | c#6.. ... e5.g5 a5.c#6",
            gallop = "1.1 1.1 1.1 1.5", chase = "1.1 .1. 1'.1 .5.", hooves = "x.x x.x x.x x.x", spin = "135 835 135 853";
        // The Snare strikes at the start of the second and fourth beats, steps 4 and 10 of twelve,
        // and the Hat leaves out the middle step of each three; together they make the gallop. In
        // its fourth bar the Snare runs into xXX, which does the work that Fill does elsewhere.
        var ride = new Section
        {
            { Kick, "x.x x.. x.x x..|x.x x.. x.x x.x" }, { Snare, "... x.. ... x..|... x.. ... x.o|... x.. ... x..|... x.o ..x xXX" },
            { Hat, "x.o x.o x.o x.o" }, { War, "x.. ... ... ...|x.. ... ..x x.x" },
        };

        // Strings ride on hooves, the bare rhythm of the Bass gallop, so the two strike together
        // wherever they meet in the second section. The quiet fourth section ends on two bars of
        // A, with the LowTom filling the last in threes, before the theme breaks in again on Dm.
        // In the last section Lead and Bell share the answer's constant and move as one.
        return new(146, "d harmonic", level: -9, hall: 2.8f, ring: -2)
        {
            new Section("Dm Eb", once: true)
            {
                { War, "x.. x.. x.. x..|x.x x.x xxx xxx" }, { Drop, "x|-" }, { Crash, "x|-" },
                { Strings, hooves }, { DeepBass, "1" }, { Choir, "x" }, { Snare, "-|... ... xxx XXX" },
            },
            new Section("Dm Eb Dm A Dm Bb Gm A") { ride, { Crash, OnFirstAndFifth }, { Bass, gallop }, { Strings, hooves, 0.7f }, { Brass, theme, 1.3f } },
            new Section("Bb C Dm Dm Gm Dm Eb A")
            {
                ride, { Clap, "... x.. ... x.." }, { Crash, OnFirst }, { Bass, chase },
                { Grit, "1", 0.7f }, { Choir, "x" }, { Arp, spin, 0.7f }, { Lead, answer, 1.2f },
            },
            new Section("Gm Dm Eb Dm Gm Eb A A")
            {
                { War, "x.. x.. x.. x..|x.. x.. x.x xxx" }, { DeepBass, "1" }, { Choir, "x", 0.8f },
                { Strings, hooves, 0.8f, 0.5f, 1.3f }, { Rise, "-|-|-|-|-|-|x|-" }, { LowTom, "-|-|-|-|-|-|-|x.x x.x xxx xxx" },
                { Flute, "d5.. ... bb5.. ... | a5.. ... f5.. ... | g5.. ... bb5.. ... | a5.. ... ... ..- | bb5.. ... d6.. ... | eb6.. ... bb5.. ... | c#6.. ... a5.. ... | e5.. ... ... ..-", 1.2f },
            },
            new Section("Dm Eb Dm A Dm Bb Gm A")
            {
                ride, { Drop, OnFirst }, { Crash, OnFirstAndFifth }, { Bass, gallop }, { Grit, "1.. 1.. 1.. 1.1", 0.8f },
                { Strings, "x" }, { Arp, spin, 0.7f }, { Brass, theme, 1.2f }, { Lead, theme, 0.8f },
            },
            new Section("Bb C Dm Dm Gm Dm Eb A")
            {
                ride, { Clap, "... x.. ... x.." }, { Crash, OnFirst }, { Bass, chase },
                { Strings, hooves, 0.8f }, { Choir, "x" }, { Lead, answer, 1.2f }, { Bell, answer, 0.6f },
            },
        };
    }
}
