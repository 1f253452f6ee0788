/*
 * Builds the music for feasts, victories and defeats as Song objects, each from its own method
 * with its name in a Sound attribute. A Song is given a tempo, a key and sections; a Section names
 * one chord per bar, and each line in it pairs an instrument with a pattern whose bars are split
 * by "|". Tunes used more than once stand in constants, and they fit only sections whose chords
 * come in the same order. The pieces with ends: true are written to finish, while Festival and
 * Noel don't set it. Sleigh and Party are the only parts kept outside the methods.
 */
using Torvane.Engine.Synthesis;
using static Torvane.Band;

namespace Torvane;

/// <summary>Feasts, victories and defeats.</summary>
static class EventMusic
{
    /// <summary>
    /// One Drum object serves each section of Noel. Its sine at 5200 has an FM ratio of 1.37, and
    /// because that is no whole number the overtones don't line up into a clear pitch and it sounds
    /// like metal. The noise above 6500 adds the rattle and dies a little sooner, 0.07 against
    /// 0.09.
    /// </summary>
    static readonly Drum Sleigh = new(-17, pan: 0.15f, reverb: 0.2f)
    {
        new Tone(Timbre.Sine, 5200) { Level = 0.5f, Decay = 0.09f, Fm = 3, FmRatio = 1.37f },
        new Noise { Decay = 0.07f, HighPass = 6500 },
    };

    /// <summary>
    /// Being a property, it calls Beat and builds a new Section on each read, so the four parts of
    /// Festival that begin with it share no object. Only the hat is passed; the first parameter,
    /// which Arena does pass, stays at its default.
    /// </summary>
    static Section Party => new() { Beat(hat: "..x...x...x...x."), { Clap, "....x.......x..." }, { Shaker, "oxoxoxoxoxoxoxox" } };

    /// <summary>Followed without a gap by "Event".</summary>
    [Sound("Event Intro")]
    static Song Opening() => new(120, "c major", level: -4, ends: true)
    {
        new Section("F G Am G")
        {
            { Brass, "c5.c5c5f5.a5. | b5..a5 g5.d5. | c6..b5 a5.e5. | g5...b5.d6." }, { Strings, "x" }, { War, "x...x...|x...x...|x...x...|x.x.xxxx" },
            { Bass, "1" }, { Rise, "-|-|x|-" }, { Bell, "a5|b5|c6|d6", 0.7f },
        },
    };

    /// <summary>
    /// It has the tempo and key of Opening, 120 and c major, and Opening ends on G, which leads
    /// into the C that begins here. Change the tempo or key of one and the join between them is
    /// heard.
    /// </summary>
    [Sound("Event")]
    static Song Festival()
    {
        // Verse and chorus have eight bars of eight steps, to match eight chords. The verse goes
        // with C Am F G C Am G C: its third bar starts on f5 over F, its fourth on d5 over G. The
        // bass is one bar counted from the root of each chord, so it fits them all.
        const string
            verse = "e5.g5.e5d5c5. | a4.c5.e5.c5. | f5.a5.g5f5e5. | d5...g5... | e5.g5.c6b5a5. | c6.a5.e5.a5. | f5.e5.d5.b4. | c5......-",
            chorus = "c5f5.a5.c6.a5 | b4d5.g5.b5.g5 | c6...g5.e5. | a5...e5... | c5f5.a5.c6.a5 | b5.d6.b5.g5. | c6.....g5. | c6..-....",
            bass = "1..1 1'.1. ..11 1'.5.";
        // Five sections of eight bars make 40. The fourth drops Party and thins the kick to two
        // hits a bar; Rise in its seventh bar and Tom in the second half of its eighth lead to the
        // last chorus, which is the second section again with Brass added.
        return new(120, "c major", level: -6)
        {
            new Section("C Am F G C Am G C")
            {
                Party, { Crash, "x|-|-|-|-|-|-|-" }, { Bass, bass }, { Keys, "..x...x...x...x." }, { Pluck, verse, 2 }, { Pad, "x", 0.8f },
            },
            new Section("F G C Am F G C C")
            {
                Party, { Crash, "x|-|-|-|x|-|-|-" }, { Bass, bass }, { Strings, "x" }, { Arp, "1358 5358 1358 5358" }, { Lead, chorus },
            },
            new Section("C Am F G C Am G C")
            {
                Party, { Bass, bass }, { Keys, "..x...x...x...x." }, { Lead, verse, 0.9f }, { Bell, "g5|c6|a5|b5|e6|c6|d6|c6", 0.7f },
            },
            new Section("Am Em F C Dm Am F G")
            {
                { Kick, "x.......x......." }, { Pad, "x" }, { Bass, "1.......5......." }, { Pluck, "1.5.8.5.3.5.8.5." },
                { Flute, "e5...c5... | b4...g4... | a4...c5... | e5....... | f5...d5... | e5...a5... | c6...a5... | g5...b5..." },
                { Rise, "-|-|-|-|-|-|x|-" }, { Tom, "-|-|-|-|-|-|-|........x.x.xxxx" },
            },
            new Section("F G C Am F G C C")
            {
                Party, { Crash, "x|-|-|-|x|-|-|-" }, { Bass, bass }, { Strings, "x" },
                { Arp, "1358 5358 1358 5358" }, { Lead, chorus }, { Brass, "x-..x-.. ..x-....", 0.7f },
            },
        };
    }

    /// <summary>Two old carols among the stars.</summary>
    [Sound("Noel2")]
    static Song Noel()
    {
        // The shared beginnings end with "|" so that the next bar can be joined on. Six bars of
        // bells and two more make the eight of first and second; four of halls and four more make
        // deck and end. Without that last "|" two bars would run into one. First stops on g5 over
        // G and stays open, second comes home to c5 over C.
        const string
            bells = "e5.e5.e5... | e5.e5.e5... | e5.g5.c5..d5 | e5......- | f5.f5.f5..f5 | f5.e5.e5.e5e5 |",
            first = bells + "e5.d5.d5.e5. | d5...g5...", second = bells + "g5.g5.f5.d5. | c5......-",
            halls = "g5..f5 e5.d5. | c5.d5.e5.c5. | d5e5f5d5e5..d5 | c5.b4.c5... |",
            deck = halls + "d5..e5 f5.d5. | e5..f5 g5.d5. | e5f#5g5.a5b5c6. | b5.a5.g5...",
            end = halls + "g5..f5 e5.d5. | c5.d5.e5.c5. | a5a5a5a5g5..f5 | e5.d5.c5...",
            bass = "1...5...1...5...";
        // Five of the six sections use this one object, so an edit here is heard in all of them.
        // The opening writes out only its Sleigh line, which keeps kick and snare back until the
        // second section.
        var sleigh = new Section { { Kick, "x.......x.......", 0.85f }, { Snare, "....x.......x...", 0.6f }, { Sleigh, "x.o.x.o.x.o.x.o." } };
        // Each tune keeps its own row of chords: first needs D7 G at the end, second needs G C. A
        // comma puts two chords in one bar, so "F,C" in the fourth section has the a5 notes of its
        // tune over F and the g5 over C. That row still counts eight bars.
        return new(116, "c major", level: -5, hall: 2.6f)
        {
            new Section("C C C C F C D7 G") { { Sleigh, "x.o.x.o.x.o.x.o." }, { Pad, "x" }, { Bass, "1", 0.8f }, { Bell, first } },
            new Section("C C C C F C G C") { sleigh, { Pad, "x" }, { Bass, bass }, { Keys, "x..x..x." }, { Pluck, second, 1.1f }, { Bell, second, 0.6f } },
            new Section("C C G,C G,C G C C,D G") { sleigh, { Bass, bass }, { Strings, "x" }, { Keys, "..x...x." }, { Flute, deck } },
            new Section("C C G,C G,C C C F,C G,C")
            {
                sleigh, { Bass, bass }, { Strings, "x" }, { Choir, "x", 0.6f }, { Arp, "1.5.8.5.3.5.8.5.", 0.8f }, { Flute, end }, { Bell, end, 0.6f },
            },
            new Section("C C C C F C D7 G") { sleigh, { Bass, bass }, { Strings, "x" }, { Brass, "x.......", 0.7f }, { Lead, first, 0.9f } },
            new Section("C C C C F C G C")
            {
                sleigh, { Bass, bass }, { Strings, "x" }, { Arp, "1.5.8.5.3.5.8.5." }, { Lead, second, 0.9f }, { Bell, second, 0.6f },
            },
        };
    }

    /// <summary>A fanfare, then the theme at an easy pace while the prizes are counted.</summary>
    [Sound("victory2")]
    static Song Victory() => new(120, "c major", level: -6, ends: true, hall: 2.6f)
    {
        new Section("F G C C")
        {
            { Brass, "a4.a4a4c5.f5. | g5...b5.d6. | e6..d6 c6.g5. | c6......." }, { Strings, "x" },
            { Bass, "1.1.1.1.|1.1.1.1.|1.......|1......." }, { War, "x...x...|x.x.xxxx|x.......|-" },
            { Drop, "x|-|x|-" }, { Crash, "x|-|x|-" }, { Snare, "x...x.xxx...x.xx|x...x.xxxxxxxxXX|X|-", 0.7f },
            { Arp, "1358 5358 1358 5358", 1, 0.4f, 1.2f }, { Bell, "-|-|c6.e6.g6...|-" },
        },
        new Section("F G Am Em F G Am Am F G C C")
        {
            { Lead, "a5..g5 f5.e5. | d5...g5... | e5..c5 e5.a5. | g5...e5... | a5..g5 f5.e5. | d5.g5.b5... | c6..b5 a5.e5. | a5....... | a5..g5 f5.a5. | b5...d6... | c6....... | .......-", 0.75f },
            { Pad, "x" },
            { Stab, "..x..x....x..x..|..x..x....x..x..|..x..x....x..x..|..x..x....x..x..|..x..x....x..x..|..x..x....x..x..|..x..x....x..x..|..x..x....x..x..|..x..x....x..x..|..x..x....x..x..|x|-", 0.6f },
            { Bass, "1...1.5.|1...1.5.|1...1.5.|1...1.5.|1...1.5.|1...1.5.|1...1.5.|1...1.5.|1...1.5.|1...1.5.|1.......|.......-" },
            { Kick, "x...x...|x...x...|x...x...|x...x...|x...x...|x...x...|x...x...|x...x...|x...x...|x...x...|x|-", 0.85f },
            { Snare, "..x...x.|..x...x.|..x...x.|..x...x.|..x...x.|..x...x.|..x...x.|..x...x.|..x...x.|..x.x.xx|x|-", 0.55f },
            { Hat, "o.x.o.x.o.x.o.xo|o.x.o.x.o.x.o.xo|o.x.o.x.o.x.o.xo|o.x.o.x.o.x.o.xo|o.x.o.x.o.x.o.xo|o.x.o.x.o.x.o.xo|o.x.o.x.o.x.o.xo|o.x.o.x.o.x.o.xo|o.x.o.x.o.x.o.xo|o.x.o.x.o.x.o.xo|-|-" },
            { Bell, "-|-|-|-|c6|b5|e6|c6|c6|d6|e6.c6.g6...|-", 0.7f }, { Crash, "-|-|-|-|-|-|-|-|-|-|x|-" },
        },
    };

    /// <summary>
    /// Seven chords, so each line that is written bar by bar has seven bars too. The tune starts a5
    /// g5 f5 e5, and in the fifth bar the same four notes return an octave lower. The g#4 in the
    /// third bar is the third of E and pulls to the a4 after it.
    /// </summary>
    [Sound("Defeat 2")]
    static Song Defeat() => new(72, "a minor", level: -1, ends: true, hall: 3)
    {
        new Section("F Dm E Am F Dm Am")
        {
            { Keys, "a5..g5 f5.e5. | d5...c5... | b4...g#4... | a4....... | a4..g4 f4.e4. | d4...f4... | e4.......", 2.2f },
            { Strings, "x", 0.8f }, { Choir, "-|-|x|x|x|x|x", 0.5f },
            { DeepBass, "1", 0.6f }, { War, "x|-|x|-|x|-|x", 0.7f },
        },
    };
}
