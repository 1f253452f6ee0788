/*
 * Writes one Song for each region, named by its Sound attribute. Each begins with a section marked
 * once: true, has exactly one marked theme: true, and returns to that chorus at the end after a
 * break with a thinner beat. Tunes and basses are constants and the drums are local Sections,
 * often a light one and a fuller one built on it. RegionBand plays its own piece at the written
 * pace with the written parts, only shifted in pitch; in other pieces it changes the pace too and
 * replaces Lead and Snare. So the choice of Lead or another instrument for a tune decides whether
 * that tune can change its voice.
 */
using Torvane.Engine.Synthesis;
using static Torvane.Band;
using static Torvane.BattleMusic;

namespace Torvane;

/// <summary>A piece for each region away from home, in its own groove. Their choruses all begin as the game's theme does: four notes that fall.</summary>
static class RegionMusic
{
    /// <summary>Something hops through the reeds, three to the beat.</summary>
    [Sound("Play Swamp")]
    static Song Mire()
    {
        // A bar has twelve steps here, four beats of three, and a new pattern must divide that way
        // too. In d5.f5 g5.a5 ... ..- the notes fall on 1, 3, 4 and 6. Verse and chorus are joined
        // from two halves of four bars, and the "|" at the end of the first half keeps bars four
        // and five apart. The frogs mostly sing on the last third of a beat, with "-" for silence
        // before it.
        const string
            verse = "d5.f5 g5.a5 ... ..- | b5.a5 g5.d5 ... ..- | d5.f5 g5.a5 ... c6.b5 | a5.g5 b5.. ... ..- |" +
                    "a5.g5 f5.e5 ... c5.e5 | g5.. ..e5 ... ..- | b5.a5 g5.f5 ... d5.f5 | e5.. ... c#5.. ...",
            chorus = "a5.. ..g5 f5.. e5.. | d5.. ... g5.. ..b5 | f5.. ..d5 f5.. a5.. | c6.. ..b5 a5.. e5.. |" +
                     "a5.. ..g5 f5.. c6.. | b5.. ..g5 d5.. g5.. | d6.. ..c6 bb5.. f5.. | a5.. ... c#6.. ...",
            bass = "1..1.5 ..5.7. | 1..1.5 1'.5.3.", walk = "1..3.. 5..6..", frogs = "--8 --5 --3 --5 | --8 -8- 5-3 --5";
        // The snare is on steps 4 and 10, which are the second and fourth beats when a beat has
        // three steps. The hat is strong on the first third of each beat and light on the last,
        // and this makes the hop. LowTom has three silent bars and answers only in the fourth.
        var hop = new Section
        {
            { Kick, "x....x x.....|x....x x..x.." }, { Snare, "...x.....x..|...x.....x..|...x.....x..|...x..o..xox" },
            { Hat, "x.ox.ox.ox.o" }, { LowTom, "-|-|-|......x.x..." },
        };
        // Contains hop, so an edit there changes this as well. The clap falls on 4 and 10, right
        // on the snare. Only the first verse uses hop by itself; the other sections with a full
        // beat use this.
        var stomp = new Section { hop, { Clap, "...x.....x.." }, { Shaker, "x.xx.xx.xx.x" } };

        // Four bars once, then five sections of eight. The flute in the fourth section speaks
        // where the tune is quiet: the verse has its last new note on step 4 of its fourth bar,
        // and the flute comes in on step 9. No part here is a Lead, so a RegionBand that plays
        // this as a foreign piece leaves the tunes alone and can replace only the snare.
        return new(112, "d dorian", level: -7.3f)
        {
            new Section("Dm7 G Dm7 G", once: true)
            {
                { Pluck, frogs }, { Shaker, "x.xx.xx.xx.x" }, { Bass, "-|-|1..1.5 ..5.7." }, { LowTom, "-|-|-|x..x.xx.xxxx" },
            },
            new Section("Dm7 G Dm7 G F C G A")
            {
                hop, { Crash, OnFirst }, { Bass, bass }, { Pluck, frogs, 0.7f }, { Keys, "x.. ..x ... ...", 0.8f }, { Flute, verse, 1.15f },
            },
            new Section("F G Dm Am F G Bb A", theme: true)
            {
                stomp, { Crash, OnFirstAndFifth }, { Bass, walk }, { Strings, "x", 0.8f },
                { Stab, "..x ..x ..x ..x", 0.6f }, { Flute, chorus, 1.3f }, { Bell, chorus, 0.4f },
            },
            new Section("Dm7 G Dm7 G F C G A")
            {
                stomp, { Bass, bass }, { Arp, "1.3 5.8 5.3 8.5", 0.7f }, { Keys, "x.. ..x ... ...", 0.8f },
                { Pluck, verse, 2 }, { Flute, "-|-|-|........ d6.b5 g5|-|-|-|........ e5.g5 a5" },
            },
            new Section("Bb C Dm Dm Bb C A A")
            {
                { Kick, "x.....x.....|x.....x.....|x.....x.....|x.....x.....|x..x..x..x..|x..x..x..x..|x.xx.xx.xx.x|-" },
                { Pad, "x" }, { Choir, "x", 0.6f }, { DeepBass, "1", 0.7f }, { Pluck, "1.3 5.8 5.3 8.5", 0.7f },
                { Bell, "d6.. ... f5.. ... | e5.. ... g5.. ... | a5.. ..f5 d5.. ... | a5 | bb5.. ..f5 d5.. ... | c6.. ..g5 e5.. ... | c#6.. ... a5.. ... | e5.. ... ... ..-" },
                { LowTom, "-|-|-|-|-|-|-|x..x.xx.xxxx" },
            },
            new Section("F G Dm Am F G Bb A")
            {
                stomp, { Drop, OnFirst }, { Crash, OnFirstAndFifth }, { Bass, walk }, { Strings, "x" },
                { Arp, "1.3 5.8 5.3 8.5", 0.8f }, { Flute, chorus, 1.3f }, { Brass, "x.. ... ... ...", 0.5f },
            },
        };
    }

    /// <summary>Wide and slow above, quick currents below.</summary>
    [Sound("Play Undersea")]
    static Song Tides()
    {
        // Waves takes the run 1 3 5 8 5 3 5 and begins each group of four one note further along:
        // 1358, 3585, 5853, 8535. The digits count from the root of the chord, so one bar does for
        // all of them. The verse is made for its chords: b4 d5 f#5 are the third, fifth and
        // seventh of Gmaj7.
        const string
            verse = "b4..d5 .f#5.. | e5.....c#5. | a4..c#5 .e5.. | d5......- | b4..d5 .b5.. | a5..g5 .e5.. | g5..f#5 .b4.. | c#5......-",
            chorus = "b5..a5 g5.f#5. | a5...e5.c#5. | c#5..e5 f#5.a5. | b5......- | d6..b5 a5.g5. | a5..g5 e5.c#5. | e5..g5 b5.d6. | c#6......-",
            bass = "1..1..5. ..1'.5.3.", waves = "1358 3585 5853 8535";
        // The second bar differs only in an extra kick on step 14 and light snares on 8 and 16.
        // Four sections share it; the opening and the break go without.
        var drift = new Section
        {
            { Kick, "x..x......x.....|x..x......x..x.." }, { Snare, "....x.......x...|....x..o....x..o" },
            { Hat, "x.oxx.oxx.oxx.ox", 0.8f }, { Ride, "x...x...x...x..." },
        };

        // The break gathers itself through the kick: one hit in each of four bars, two in each of
        // the next two, four in the seventh and none in the eighth. Rise comes in the seventh bar
        // too, so the silence falls right before Drop and Crash open the last chorus. These lines
        // are written for eight bars and must be cut anew if the break changes length. In the
        // fourth section the bell plays only in even bars, in their second half.
        return new(104, "d major", level: -7.8f, hall: 3.2f, ring: 2)
        {
            new Section("Gmaj7 A F#m7 Bm", once: true) { { Pad, "x" }, { Pluck, waves, 1, 0.4f, 1 }, { DeepBass, "1", 0.6f }, { Rise, "-|-|x|-" } },
            new Section("Gmaj7 A F#m7 Bm Gmaj7 A Em7 A")
            {
                drift, { Crash, OnFirst }, { Bass, bass }, { Pad, "x" }, { Pluck, waves, 0.7f }, { Bell, verse, 1.4f },
            },
            new Section("G A F#m7 Bm G A Em7 A", theme: true)
            {
                drift, { Shaker, "oxoxoxoxoxoxoxox" }, { Crash, OnFirstAndFifth }, { Bass, "1.11 .1'1. 1.5. 1'.5." },
                { Strings, "x" }, { Arp, waves, 0.7f }, { Bell, chorus, 1.1f }, { Flute, chorus, 0.5f },
            },
            new Section("Gmaj7 A F#m7 Bm Gmaj7 A Em7 A")
            {
                drift, { Bass, bass }, { Keys, "x..x..x." }, { Pluck, waves, 0.6f }, { Flute, verse, 1.1f },
                { Bell, "-|....a5.e6.|-|....f#6.d6.|-|....c#6.a5.|-|....e6.c#6.", 0.9f },
            },
            new Section("Em7 F#m7 Gmaj7 Gmaj7 Em7 F#m7 G A")
            {
                { Choir, "x" }, { Pad, "x", 0.8f }, { DeepBass, "1", 0.7f },
                { Kick, "x.......|x.......|x.......|x.......|x...x...|x...x...|x.x.x.x.|-" }, { Snare, Roll, 0.8f },
                { Bell, "b5...g5... | a5...c#6... | d6...b5... | f#5....... | b5...g5... | a5...c#6... | d6...g6... | e6...c#6...", 1.2f },
                { Rise, "-|-|-|-|-|-|x|-" },
            },
            new Section("G A F#m7 Bm G A Em7 A")
            {
                drift, { Clap, "....x.......x..." }, { Drop, OnFirst }, { Crash, OnFirstAndFifth }, { Bass, "1.11 .1'1. 1.5. 1'.5." },
                { Strings, "x" }, { Choir, "x", 0.6f }, { Arp, waves, 0.8f }, { Lead, chorus, 0.9f }, { Bell, chorus, 0.8f },
            },
        };
    }

    /// <summary>Splinters of light at double speed over a stride that takes its time.</summary>
    [Sound("Play Glacier")]
    static Song Icefall()
    {
        // The bb5 that ends both tunes is the same key as a#, the third of the F# chord beneath
        // it, though b minor itself has an a. Bass belongs to the verses, with four notes a bar;
        // run, with seven, belongs to the choruses. Ice plays on all 16 steps, so it moves quickly
        // over either one.
        const string
            verse = "f#5.....b5. | d6..b5 ..f#5. | a5..f#5 .d5.. | e5......- | f#5.....b5. | d6..e6 .d6.. | b5..g5 .e5.. | f#5...bb5...",
            chorus = "b5..a5 g5.f#5. | e5..c#6 .... | d6..c#6 b5.f#5. | b5......- | b5..a5 g5.d6. | c#6..b5 a5.e5. | f#5...a5.d6. | c#6...bb5...",
            bass = "1....... 1..5.1'..", run = "1..1 ..1. 1'..1 ..5.", ice = "1585 3585 1'585 3585";
        // One snare stroke a bar, on step 9, makes the verses feel half as fast as the 136 that is
        // written. The hat goes on in all 16 steps, and it is this contrast that the piece lives
        // on.
        var stride = new Section
        {
            { Kick, "x.....x.........|x.....x...x....." }, { Snare, "........x.......|........x.....oo" }, { Hat, "xoxoxoxoxoxoxoxx", 0.8f },
        };
        // For the two choruses. The kick is on every beat and the snare on 5 and 13, twice as
        // often as in stride, so the music seems to double its speed while the tempo stays the
        // same.
        var rush = new Section
        {
            { Kick, "x...x...x...x..." }, { Snare, "....x.......x...|....x..o....x..o" }, { Hat, "xoXoxoXoxoXoxoXo", 0.8f }, { Shaker, "oxoxoxoxoxoxoxox" },
        };

        // The theme comes only as the fourth section, after two verses over the same chords. Keys
        // carries the tunes throughout, joined by Bell in the first chorus and by Lead in the
        // last. In the break the kick strikes in every other bar, then four times in the seventh,
        // and leaves the eighth to the snare's Roll.
        return new(136, "b minor", level: -8.3f, hall: 3, ring: 2)
        {
            new Section("Bm G D A", once: true) { { Pluck, ice, 1, 0.5f, 1 }, { Bell, "f#6|d6|a5|e6", 0.8f }, { Pad, "x" }, { Hat, "-|-|xoxoxoxoxoxoxoxo" } },
            new Section("Bm G D A Bm G Em F#")
            {
                stride, { Crash, OnFirst }, { Bass, bass }, { DeepBass, "1", 0.5f }, { Pluck, ice, 0.8f }, { Keys, verse, 3 },
            },
            new Section("Bm G D A Bm G Em F#")
            {
                stride, { Clap, "........x......." }, { Bass, bass }, { Strings, "x", 0.8f }, { Pluck, ice, 0.7f },
                { Keys, verse, 3 }, { Bell, "-|....f#6.d6.|-|....a5.c#6.|-|....g6.f#6.|-|....c#6.f#6." },
            },
            new Section("G A Bm Bm G A D F#", theme: true)
            {
                rush, { Crash, OnFirstAndFifth }, { Bass, run }, { Strings, "x" }, { Arp, ice, 0.7f }, { Keys, chorus, 2 }, { Bell, chorus, 0.9f },
            },
            new Section("Em Bm Em Bm G D F# F#")
            {
                { Choir, "x", 0.8f }, { Pad, "x" }, { DeepBass, "1", 0.6f },
                { Kick, "x.......|-|x.......|-|x.......|-|x.x.x.x.|-" }, { Pluck, "1...5...3...8..." },
                { Flute, "g5...b5... | d6..c#6 b5... | g5...e5... | f#5....... | b5...d6... | a5...f#5... | c#6...bb5... | f#5......." },
                { Snare, Roll, 0.8f }, { Rise, "-|-|-|-|-|-|x|-" },
            },
            new Section("G A Bm Bm G A D F#")
            {
                rush, { Clap, "....x.......x..." }, { Drop, OnFirst }, { Crash, OnFirstAndFifth }, { Bass, run },
                { Strings, "x" }, { Arp, ice }, { Keys, chorus, 2 }, { Lead, chorus, 0.9f }, { Tom, Fill },
            },
        };
    }

    /// <summary>Hammers, and a crater that answers.</summary>
    [Sound("Play Volcanic")]
    static Song Forge()
    {
        // Chug is the bass without its last quarter: both read 1..1 ..1. 1.1. and then the bass
        // moves on while Grit holds. Change one and the other has to follow, or they no longer
        // strike together in the verses. The g# in the last bar of both tunes belongs to the E
        // chord and not to a phrygian.
        const string
            verse = "a4.a4c5.bb4.a4 | bb4.d5.f5.d5. | a4.a4c5.bb4.a4 | g4...d5.bb4. | a4.a4c5.bb4.a4 | c5.f5.a5.f5. | g5..f5 d5.bb4. | g#4...b4.e5.",
            chorus = "a5..g5 f5.e5. | d5...bb5... | a5..c6 e6... | c6...a5.-. | a5..g5 f5.c6. | bb5..a5 g5.d5. | f5..d5 f5.bb5. | g#5...b5.e6.",
            bass = "1..1 ..1. 1.1. 5.1'.", pound = "1.11 1.1'1 1.11 1.5.", chug = "1..1 ..1. 1.1. ....";
        // The kick goes in threes and a two, on 1, 4, 7 and again on 9, 12, 15. In the first bar
        // Tom fills the gaps at 3, 6, 11 and 14, so the two together hardly leave a hole. Move one
        // of them and they collide.
        var hammers = new Section
        {
            { Kick, "x..x..x.x..x..x." }, { Snare, "....x.......x...|....x..o....x.xx" }, { Hat, "..x...x...x...x." },
            { Tom, "..x..x....x..x..|..x..x....x.xxx." }, { LowTom, "x......xx......x" },
        };

        // The opening has the Tom and LowTom rhythms of hammers already, written out by
        // themselves, so the groove is known before kick, snare and hat join in. Grit waits for
        // the third bar. Each section of eight bars ends on E, which pulls back to the A minor of
        // the verses. In the second verse Stab answers in the even bars only.
        return new(118, "a phrygian", level: -9.3f, hall: 2.6f, ring: -2)
        {
            new Section("Am Bb Am Bb", once: true)
            {
                { War, "x..x..x.|x..x..xx" }, { Tom, "..x..x....x..x.." }, { LowTom, "x......xx......x" }, { DeepBass, "1", 0.8f }, { Grit, "-|-|1|1", 0.8f },
            },
            new Section("Am Bb Am Gm Am F Gm E") { hammers, { Crash, OnFirst }, { Bass, bass }, { Grit, chug, 0.8f }, { Brass, verse, 1.25f } },
            new Section("F Gm Am Am F Gm Bb E", theme: true)
            {
                hammers, { Clap, "....x.......x..." }, { Crash, OnFirstAndFifth },
                { Bass, pound }, { Strings, "x" }, { Grit, "1", 0.7f }, { Brass, chorus, 1.4f },
            },
            new Section("Am Bb Am Gm Am F Gm E")
            {
                hammers, { Ride, "x...x...x...x..." }, { Bass, bass }, { Arp, "1585 3585 1585 3585", 0.7f },
                { Brass, verse, 1.25f }, { Stab, "-|x..x..x.|-|x..x..x.|-|x..x..x.|-|x..x..x.", 0.9f }, { LowTom, Fill },
            },
            new Section("Dm Am Dm Am Bb F E E")
            {
                { War, "x...x...|x...x.x." }, { Choir, "x" }, { DeepBass, "1" }, { Pluck, "1.5.3.8. 5.3.8.5.", 0.8f },
                { Flute, "d5...f5... | e5..d5 c5... | a5...f5... | e5....... | d6...bb5... | c6...a5... | b5...g#5... | e5.......", 1.1f },
                { Snare, Roll }, { Rise, "-|-|-|-|-|-|x|-" },
            },
            new Section("F Gm Am Am F Gm Bb E")
            {
                hammers, { Clap, "....x.......x..." }, { Drop, OnFirst }, { Crash, OnFirstAndFifth }, { Bass, pound }, { Strings, "x" },
                { Choir, "x", 0.6f }, { Arp, "1585 3585 1585 3585", 0.8f }, { Brass, chorus, 1.1f }, { Lead, chorus, 0.6f },
            },
        };
    }

    /// <summary>A dance for things that should have stayed in their graves.</summary>
    [Sound("Play Blight")]
    static Song Dirge()
    {
        // Each bar of the verse has three notes, on steps 1, 4 and 7 of eight. Tango and bones
        // have the same three, three and two within half a bar, so they go round twice while the
        // tune goes round once. The seventh bar uses eb5 because its chord is Eb, though the scale
        // has an e; the c# in the fourth and eighth belongs to A.
        const string
            verse = "a5..f5..d5. | bb5..a5..f5. | bb5..g5..d5. | c#5..e5..a5. | f5..e5..d5. | d5..f5..bb5. | bb5..g5..eb5. | e5..a5..c#6.",
            chorus = "d6..c6 bb5.a5. | g5...c6... | f5..a5 d6.f6. | e6...c6... | d6..bb5 g5.bb5. | a5...f5... | g5..bb5 eb6.bb5. | c#6...a5.g5.",
            tango = "1..1..5. 1..1'..5.", steps = "1.....5. 1'...5...", bones = "8..5..3. 8..5..3.";
        // Kick and snare share the rhythm of the tango bass, which strikes on 1, 4, 7, 9, 12 and
        // 15. In the first bar the kick takes 1, 7, 9 and 15, the snare 4, 7, 12 and 15. If the
        // bass gets a new rhythm, these two lines need it as well.
        var dance = new Section
        {
            { Kick, "x.....x.x.....x.|x.....x.x...x.x." }, { Snare, "...x..x....x..x.|...x..x....x.xxx", 0.7f },
            { Shaker, "xoxxoxxoxoxxoxxo" }, { Hat, "..x...x...x...x." },
        };

        // Choir mostly holds chords with "x", but here it is given the tunes themselves: the
        // second verse and both choruses. Lead only doubles it in the theme, so a RegionBand that
        // replaces Lead changes the colour and not the main voice. In the last chorus Brass
        // doubles it instead. The first verse belongs to Pluck, over the same chords as the
        // second.
        return new(114, "d harmonic", level: -7.3f, hall: 3, ring: -2)
        {
            new Section("Dm Bb Gm A", once: true)
            {
                { Pluck, bones, 1.1f }, { Choir, "-|-|x|x", 0.8f }, { Shaker, "xoxxoxxoxoxxoxxo" }, { War, "x|-|x|x...x.xx", 0.8f },
            },
            new Section("Dm Bb Gm A Dm Bb Eb A")
            {
                dance, { Crash, OnFirst }, { Bass, tango }, { Keys, "--x--x-x" }, { Pluck, verse, 2.2f }, { Pad, "x", 0.7f },
            },
            new Section("Dm Bb Gm A Dm Bb Eb A")
            {
                dance, { Clap, "....x.......x..." }, { Bass, tango }, { Pluck, bones, 0.7f }, { Strings, "x", 0.7f },
                { Choir, verse, 1.3f }, { Bell, "-|....d6.f6.|-|....e6.c#6.|-|....f6.d6.|-|....a5.c#6." },
            },
            new Section("Bb C Dm Am Gm Dm Eb A", theme: true)
            {
                dance, { Clap, "....x.......x..." }, { Crash, OnFirstAndFifth }, { Bass, "1.11.11. 1'.11.5.5" },
                { Strings, "x" }, { Arp, bones, 0.9f }, { Choir, chorus, 1.1f }, { Lead, chorus, 0.7f },
            },
            new Section("Gm Dm A Dm Gm Dm Eb A")
            {
                { Pad, "x" }, { DeepBass, steps, 0.7f },
                { Kick, "x.......|x.......|x.......|x.......|x...x...|x...x...|x.x.x.x.|-" }, { Keys, "x..x..x.", 0.7f },
                { Bell, "bb5...d6... | a5...f5... | c#6...a5... | d6......- | bb5...d6... | f6...d6... | eb6...bb5... | c#6...e6..." },
                { Snare, Roll, 0.8f }, { Rise, "-|-|-|-|-|-|x|-" },
            },
            new Section("Bb C Dm Am Gm Dm Eb A")
            {
                dance, { Clap, "....x.......x..." }, { Drop, OnFirst }, { Crash, OnFirstAndFifth }, { Bass, "1.11.11. 1'.11.5.5" },
                { Strings, "x" }, { Grit, "1", 0.5f }, { Arp, bones }, { Choir, chorus, 1.1f }, { Brass, chorus, 0.7f }, { LowTom, Fill },
            },
        };
    }

    /// <summary>Rain from the side.</summary>
    [Sound("Play Storm")]
    static Song Squall()
    {
        // Rain is a rhythm and not a tune: its x strokes let the Strings repeat the chord of the
        // bar, long, short, short. The gallop of the bass starts with the same figure. In the last
        // bar of the chorus f5 stands for e#, the third of C#7. The bass has two bars that differ
        // only in the 1' of the second.
        const string
            verse = "c#5.....f#5. | a5...g#5.e5. | f#5.....d5. | a4......- | c#5.....e5. | a5...b5.c#6. | b5.....g#5. | e5......-",
            chorus = "f#5..e5 d5.c#5. | d5...f#5.a5. | b5..a5 g#5.e5. | g#5......- | a5..g#5 f#5.c#5. | f#5...a5.c#6. | d6..c#6 b5.g#5. | f5...g#5.c#6.",
            bass = "1..1..1...1..5.. | 1..1..1'...1..5..", gallop = "1.11 1.1'1 1.11 5.1'1", rain = "x.xx x.xx x.xx x.xx";
        // The snare keeps 5 and 13 through all four written bars; only what follows 13 grows, up
        // to two full strokes at the end of the fourth. The first verse uses this by itself.
        var gusts = new Section
        {
            { Kick, "x.....x...x.....|x.....x...x..x.." },
            { Snare, "....x..o.o..x...|....x..o.o..x..o|....x..o.o..x...|....x..o.o..x.xx" }, { Hat, "x.oox.oox.oox.oo" },
        };
        // Lays ride and shaker over gusts, whose kick, snare and hat it takes along. Every full
        // section after the first verse uses it, so an edit to gusts is heard almost throughout.
        var gale = new Section { gusts, { Ride, "x...x...x...x..." }, { Shaker, "oxoxoxoxoxoxoxox" } };

        // The fastest of the regions, and the only one that has its chorus three times: the theme,
        // the same chords again at once, and the end. With four beats to a bar, one lasts about
        // 1.46 seconds at 164. Rise therefore begins in the sixth bar of the break and has three
        // bars, some 4.4 seconds, before the last chorus; in Tides, at 104, two bars take 4.6.
        return new(164, "f# minor", level: -9.3f, echo: 1.5f, ring: 2)
        {
            new Section("F#m F#m D D", once: true)
            {
                { Strings, rain, 0.8f, 0.4f, 1.2f }, { DeepBass, "1", 0.6f }, { Snare, "-|-|o.o.o.x.|o.xoo.xoxoxoxxxX" }, { Rise, "-|x|-|-" },
            },
            new Section("F#m F#m D D A A E E")
            {
                gusts, { Crash, OnFirst }, { Bass, bass }, { DeepBass, "1", 0.5f }, { Strings, rain, 0.6f }, { Stab, verse, 2.4f },
            },
            new Section("F#m F#m D D A A E E")
            {
                gale, { Bass, bass }, { DeepBass, "1", 0.5f }, { Arp, "1358 5358", 0.7f }, { Strings, "x", 0.8f },
                { Stab, verse, 2.4f }, { Bell, "-|....c#6...|-|....f#6...|-|....e6...|-|....b5..." },
            },
            new Section("D D E E F#m F#m D C#7", theme: true)
            {
                gale, { Crash, OnFirstAndFifth }, { Bass, gallop }, { Strings, "x" }, { Arp, "1358 5358", 0.8f }, { Lead, chorus }, { Stab, chorus, 0.8f },
            },
            new Section("D D E E F#m F#m D C#7")
            {
                gale, { Clap, "....x.......x..." }, { Crash, OnFirst }, { Bass, gallop },
                { Strings, rain, 0.7f }, { Choir, "x", 0.6f }, { Lead, chorus }, { Tom, Fill },
            },
            new Section("Bm Bm F#m F#m D E C#7 C#7")
            {
                { Pad, "x" }, { Choir, "x", 0.7f }, { DeepBass, "1", 0.8f }, { Kick, "x|-|x|-|x...x...|x...x...|x.x.x.x.|-" }, { Pluck, "1.5.8.5. 3.5.8.5." },
                { Flute, "d5...f#5... | b5....... | a5...f#5... | c#5....... | f#5...a5... | g#5...b5... | c#6....... | f5......-" },
                { Snare, Roll }, { Rise, "-|-|-|-|-|x|-|-" },
            },
            new Section("D D E E F#m F#m D C#7")
            {
                gale, { Clap, "....x.......x..." }, { Drop, OnFirst }, { Crash, OnFirstAndFifth }, { Bass, gallop }, { Strings, "x" },
                { Brass, "x.......", 0.6f }, { Arp, "1358 5358" }, { Lead, chorus }, { Bell, "f#6|a5|b5|g#5|c#6|a5|f#5|f5", 0.7f },
            },
        };
    }

    /// <summary>A machine counts to five while its clock counts to four.</summary>
    [Sound("Play Nexus")]
    static Song Clockwork()
    {
        // Five is the figure 1 5 8 3 5 played without a stop over bars of 16 steps. The first bar
        // holds three rounds and one note more, so the second bar starts at the 5 that comes next.
        // Two bars make 32 notes, six rounds and two notes. Edit it as one row, or the count of
        // five breaks at the bar line. Drive leaves the first two steps of each beat empty, and
        // the kick has the first.
        const string
            verse = "e5-e5-a5-g5e5 | e5-e5-c6-b5a5 | a5-a5-c6-a5f5 | g5-b5-d6-b5g5 | e5-e5-a5-g5e5 | e5-a5-c6-e6d6 | c6-a5-f5-a5c6 | b5-g5-d5-g5b5",
            chorus = "a5..g5 f5.e5. | d5...g5.b5. | c6..b5 a5.e5. | g5...b5... | a5..c6 f6.e6. | d6..b5 g5.d5. | e5...a5.c6. | b5...g#5...",
            five = "1583 5158 3515 8351 | 5835 1583 5158 3515", bass = "1-1- 1'-1- 1-1- 1'-5-", drive = "..11 ..11 ..11 ..1'5";
        // The wood strikes on every third step, 1, 4, 7, 10, 13 and 16, against a kick on every
        // fourth. They meet on 1 and 13 only. Since 16 isn't a multiple of three, the stroke on 16
        // is followed at once by the one on 1.
        var gears = new Section { { Kick, "x...x...x...x..." }, { Snare, "....x.......x..." }, { Hat, "..x...x...x...xo" }, { Wood, "x..x..x..x..x..x" } };
        // Everything in gears, with clap, open hat and shaker on top. The first verse has plain
        // gears, and the three later sections with a full beat have this.
        var works = new Section { gears, { Clap, "....x.......x..x" }, { OpenHat, "..x...x...x...x." }, { Shaker, "oxoxoxoxoxoxoxox" } };

        // The ticking Wood line is also written out in the opening and in the break, where the
        // rest of gears is silent. It stands in three places in all and has to be changed in each.
        // Pluck plays five in every section but the last, where Arp takes it over and Lead has the
        // chorus.
        return new(130, "a minor", level: -8.8f)
        {
            new Section("Am Am F G", once: true)
            {
                { Pluck, five, 1, 0.5f, 1.2f }, { Wood, "x..x..x..x..x..x" }, { Kick, "-|-|x...x...x...x..." }, { Rise, "-|-|x|-" },
            },
            new Section("Am Am F G Am Am F G") { gears, { Crash, OnFirst }, { Bass, bass }, { Pluck, five, 0.8f }, { Arp, verse, 1.3f } },
            new Section("Am Am F G Am Am F G")
            {
                works, { Bass, bass }, { Pluck, five, 0.7f }, { Pad, "x" }, { Arp, verse, 1.3f },
                { Bell, verse, 0.6f }, { Stab, "-|-|x..x..x.|x..x..x.", 0.7f },
            },
            new Section("F G Am Em F G Am E", theme: true)
            {
                works, { Crash, OnFirstAndFifth }, { Bass, drive }, { Strings, "x" }, { Pluck, five, 0.7f }, { Lead, chorus },
            },
            new Section("Dm Am Dm Am F C E E")
            {
                { Wood, "x..x..x..x..x..x" }, { Pad, "x" }, { DeepBass, "1", 0.7f }, { Pluck, five, 0.9f, 0.5f, 1.3f },
                { Kick, "x.......|x.......|x.......|x.......|x...x...|x...x...|x.x.x.x.|-" }, { Snare, Roll },
                { Flute, "f5...a5... | e5...c5... | d5...f5... | a5......- | c6...a5... | g5...e5... | b5...g#5... | e6.......", 1.1f },
                { Rise, "-|-|-|-|-|-|x|-" },
            },
            new Section("F G Am Em F G Am E")
            {
                works, { Drop, OnFirst }, { Crash, OnFirstAndFifth }, { Bass, drive }, { Strings, "x" }, { Stab, "..x..x....x..x..", 0.8f },
                { Arp, five, 0.9f }, { Lead, chorus }, { Bell, "a6|g6|e6|b5|a6|g6|e6|g#6", 0.6f }, { Tom, Fill },
            },
        };
    }

    /// <summary>No mercy, and no time for it.</summary>
    [Sound("Play Inferno")]
    static Song Pyre()
    {
        // All three low lines fill 16 steps, but only the gallop is the same in each beat, long,
        // short, short. Bass and chug go under the verses, the gallop under the choruses. Both
        // tunes put g# over E: the verse in its last bar, the chorus in its fourth and eighth. A
        // phrygian has a g there, so the notes have to change if the chord does.
        const string
            verse = "a4a4.a4 c5.bb4. | bb4bb4.d5 f5.d5. | a4a4.a4 e5.c5. | g4..bb4 d5.bb4. | a4a4.a4 c5.e5. | f5..d5 bb4.d5. | f5..a5 d6.a5. | g#5...b5.e5.",
            chorus = "a5..g5 f5.e5. | g5...e5.c5. | f5..e5 d5.a5. | g#5...e5... | c6..a5 f5.a5. | g5..c6 e6.c6. | d6..c6 bb5.f5. | e5...g#5.b5.",
            bass = "1111 1.11 1111 1.1'1", gallop = "1.11 1.11 1.11 1'.11", chug = "1.11 .11. 1.11 .1.1";
        // The kick has the rhythm of the gallop, x.xx in each beat, and strikes with the bass in
        // the last chorus. Its second bar stops after step 13 and leaves three steps free. The
        // fourth bar of the snare grows into a fill that ends on two capital X strokes.
        var blaze = new Section
        {
            { Kick, "x.xxx.xxx.xxx.xx|x.xxx.xxx.xxx...", 0.8f },
            { Snare, "....x.......x...|....x.......x..o|....x.......x...|....x..o.ox.xxXX" }, { OpenHat, "x...x...x...x...", 0.7f },
        };
        // The calmer of the two beats: a kick on each beat and one more on step 15. It carries the
        // first verse and the theme, and blaze the repeats of both, so each return is heavier than
        // what came before.
        var march = new Section
        {
            { Kick, "x...x...x...x.x." }, { Snare, "....x.......x...|....x..o....x..o" }, { Hat, "xoXoxoXoxoXoxoXo", 0.7f }, { War, "x.......|......x." },
        };

        // The Grit line of the opening is put together from two bars of one held note and then the
        // bar of chug; the "|" before the quote ends is needed to keep them apart. Strings carry
        // both tunes, with Brass or Lead beneath them at a much smaller figure. The break keeps
        // Grit and War but no steady kick, and ends on two bars of E before the F of the chorus.
        return new(148, "a phrygian", level: -9.8f, hall: 2.6f, ring: -2)
        {
            new Section("Am Bb Am Bb", once: true)
            {
                { Grit, "1|1|" + chug }, { War, "x...x...|x.x.x.xx" }, { Choir, "x" }, { Drop, "x|-|-|-" }, { Snare, "-|-|-|........xxxxxxXX" },
            },
            new Section("Am Bb Am Gm Am Bb Dm E")
            {
                march, { Crash, OnFirst }, { Bass, bass }, { Grit, chug, 0.8f }, { Strings, verse, 2.8f }, { Brass, verse, 0.5f },
            },
            new Section("Am Bb Am Gm Am Bb Dm E")
            {
                blaze, { Crash, OnFirstAndFifth }, { Bass, bass }, { Grit, chug, 0.8f },
                { Arp, "8531 8531 8531 8535", 0.7f }, { Strings, verse, 2.8f }, { Lead, verse, 0.7f }, { Tom, Fill },
            },
            new Section("F C Dm E F C Bb E", theme: true)
            {
                march, { Clap, "....x.......x..." }, { Crash, OnFirstAndFifth }, { Bass, gallop },
                { Grit, "1", 0.7f }, { Choir, "x", 0.7f }, { Strings, chorus, 2.4f }, { Lead, chorus, 0.8f },
            },
            new Section("Dm Am Bb F Gm Dm E E")
            {
                { War, "x..x..x.|x..x..xx" }, { DeepBass, "1" }, { Choir, "x" }, { Grit, "1...1...1.....1.", 0.7f }, { Pluck, "1.5.3.8. 5.3.8.5.", 0.8f },
                { Flute, "d5...f5... | e5..d5 c5... | bb5...f5... | a5......- | bb5...g5... | a5...f5... | g#5...b5... | e5.......", 1.2f },
                { Snare, Roll }, { Rise, "-|-|-|-|-|-|x|-" },
            },
            new Section("F C Dm E F C Bb E")
            {
                blaze, { Drop, OnFirst }, { Crash, OnFirstAndFifth }, { Bass, gallop }, { Grit, "1", 0.7f }, { Choir, "x", 0.7f },
                { Arp, "1358 5358 1358 5358", 0.8f }, { Strings, chorus, 2.2f }, { Brass, chorus, 0.8f }, { LowTom, Fill },
            },
        };
    }

    /// <summary>Where no star is left, a choir remembers the theme, at half its pace at first.</summary>
    [Sound("Play Unlit")]
    static Song LastLight()
    {
        // Slow is the first half of the theme, an octave lower and at half speed. The theme has a5
        // g5 f5 e5 on steps 1, 4, 5 and 7 of one bar; here a4 and g4 fall on 1 and 7, and f4 and
        // e4 on 1 and 5 of the next. So eight bars cover four of the theme. The theme itself is
        // that of Harbour in the menus for seven bars, and only the last goes elsewhere, to g#5 b5
        // e6 over E. If one is changed, look at the other.
        const string
            slow = "a4.....g4. | f4...e4... | d4...... . | g4......- | e4.....c4. | e4...a4... | g4....... | e4......-",
            theme = "a5..g5 f5.e5. | d5...g5... | e5..c5 e5.a5. | g5...e5... | a5..g5 f5.e5. | d5.g5.b5... | c6..b5 a5.e5. | g#5...b5.e6.",
            above = "c6..b5 a5.g5. | g5...b5... | c6..a5 c6.e6. | b5...g5... | c6..b5 a5.g5. | b5.d6.g6... | e6..d6 c6.a5. | b5...e6...",
            cry = "a5...c6.b5. | a5...e5... | f5...a5.c6. | d6...a5... | c6...e6.d6. | c6...g5... | b5...g#5.b5. | e6......-",
            bass = "1.11 .11. 1.1'1 .15.", run = "1131 1151 1131 1651";
        // Shared by four sections, both with cry and both with the theme. The snare stays plain
        // for three of its written bars, apart from two light strokes in the second, and breaks
        // out in the fourth.
        var beat = new Section
        {
            { Kick, "x...x...x...x.x." }, { Snare, "....x.......x...|....x..o....x..o|....x.......x...|....x..o.ox.xxXX" },
            { Hat, "xoXoxoXoxoXoxoXo", 0.7f }, { War, "x.......|......x." },
        };

        // The opening is eight bars where the other regions have four, because slow needs two bars
        // for each chord: F F G G Am Am Em Em is the theme's F G Am Em stretched. War builds up
        // beneath it with 1, 0, 1, 0, 2, 2, 4 and 7 strokes. Cry returns in the fifth section over
        // the same chords, from Lead to Brass. In the last one Choir and Lead have the theme while
        // Brass plays above, which is written to lie over it, c6 on a5 at the start.
        return new(142, "a minor", level: -9.8f, hall: 3.2f)
        {
            new Section("F F G G Am Am Em Em", once: true)
            {
                { Choir, slow, 2.4f }, { DeepBass, "1", 0.7f }, { War, "x|-|x|-|x...x...|x...x...|x.x.x.x.|x.xxxxxx" },
                { Rise, "-|-|-|-|-|x|-|-" }, { Snare, Roll, 0.8f },
            },
            new Section("Am Am F Dm Am C E E")
            {
                beat, { Drop, OnFirst }, { Crash, OnFirstAndFifth }, { Bass, bass },
                { Grit, "1.11 .11. 1.11 .1.1", 0.7f }, { Arp, run, 0.8f }, { Choir, "x", 0.6f }, { Lead, cry, 1.2f },
            },
            new Section("F G Am Em F G Am E", theme: true)
            {
                beat, { Clap, "....x.......x..." }, { Crash, OnFirstAndFifth }, { Bass, bass },
                { Grit, "1", 0.6f }, { Strings, "x" }, { Choir, theme, 1.4f }, { Lead, theme, 0.8f },
            },
            new Section("Dm Am E Am Dm Am F E")
            {
                { Pad, "x" }, { Keys, "x..x..x." }, { DeepBass, "1", 0.6f }, { Kick, "x|-|x|-|x...x...|x...x...|x.x.x.x.|-" },
                { Bell, "f5...d5... | e5...a5... | b5...g#5... | a5......- | f5...a5... | c6...e6... | a5...c6... | b5...g#5..." },
                { Snare, Roll }, { Rise, "-|-|-|-|-|-|x|-" }, { LowTom, Fill },
            },
            new Section("Am Am F Dm Am C E E")
            {
                beat, { Crash, OnFirstAndFifth }, { Bass, bass }, { Strings, "x.xxx.xxx.xxx.xx", 0.7f },
                { Arp, run, 0.8f }, { Brass, cry, 1.4f }, { Choir, "x", 0.6f }, { Tom, Fill },
            },
            new Section("F G Am Em F G Am E")
            {
                beat, { Clap, "....x.......x..." }, { Drop, OnFirst }, { Crash, OnFirstAndFifth }, { Bass, bass }, { Grit, "1", 0.6f },
                { Strings, "x" }, { Arp, run, 0.8f }, { Choir, theme, 1.2f }, { Lead, theme, 0.9f }, { Brass, above, 0.6f },
            },
        };
    }
}
