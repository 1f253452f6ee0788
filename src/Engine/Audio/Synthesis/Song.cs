using System.Collections;

namespace Torvane.Engine.Synthesis;

/// <summary>
/// Music in four-four time: sections one after the other.
/// <code>
/// new Song(112, "a minor")
/// {
///     new Section("Am F C G") { { Bass, "1.1.1.1." }, { Lead, "e5.d5.c5...|a4......." }, { Kick, "x.x.x.x." } },
/// }
/// </code>
/// </summary>
/// <param name="level">Decibels on the whole.</param>
/// <param name="ends">A jingle, which rings out; other songs go on from their first section that is not played once only.</param>
/// <param name="hall">How long the reverb rings.</param>
/// <param name="echo">The echo's delay in beats.</param>
/// <param name="ring">Semitones by which effects that ring suit it better.</param>
public sealed class Song(float bpm, string scale, float level = 0, bool ends = false, float hall = 2.2f, float echo = 0.75f, int ring = 0) : IEnumerable
{
    internal List<Section> Sections { get; private set; } = [];

    internal double BarSeconds { get; private set; } = 240.0 / bpm;

    internal float Echo { get; private set; } = (float)(echo * 60 / bpm);

    /// <summary>Semitones by which all but the drums play higher than written.</summary>
    internal int Higher { get; private set; }

    internal readonly float Gain = MathF.Pow(10, level / 20), Hall = hall;

    internal readonly bool Ends = ends;

    internal readonly int Ring = ring;

    /// <summary>The pitch classes of its scale, from its root on.</summary>
    internal readonly int[] Scale = ScaleOf(scale);

    public float Seconds => (float)(Sections.Sum(s => s.Bars) * BarSeconds);

    public void Add(Section section) => Sections.Add(section);

    /// <summary>The same song as another band plays it.</summary>
    /// <param name="higher">Semitones.</param>
    /// <param name="pace">1 is as written.</param>
    /// <param name="cast">Who plays the part of an instrument.</param>
    /// <param name="themeFirst">Leaves out the intro and what leads up to the theme, until that comes round.</param>
    public Song Arranged(int higher, float pace, Func<Instrument, Instrument> cast, bool themeFirst = false)
    {
        var song = (Song)MemberwiseClone();
        (song.Higher, song.BarSeconds, song.Echo) = (higher, BarSeconds / pace, Echo / pace);
        song.Sections = [.. Sections.Select(section => section.Recast(cast))];
        if (themeFirst && Sections.FindIndex(section => section.Theme) is > 0 and var theme)
            song.Sections = [.. song.Sections[theme..], .. song.Sections[..theme].Where(section => !section.Once)];
        return song;
    }

    static int[] ScaleOf(string name)
    {
        var parts = name.Split(' ');
        var root = Notation.Key(parts[0] + "4") % 12;
        int[] steps = parts[1] switch
        {
            "major" => [0, 2, 4, 5, 7, 9, 11],
            "minor" => [0, 2, 3, 5, 7, 8, 10],
            "dorian" => [0, 2, 3, 5, 7, 9, 10],
            "phrygian" => [0, 1, 3, 5, 7, 8, 10],
            "harmonic" => [0, 2, 3, 5, 7, 8, 11],
            _ => throw new FormatException($"\"{name}\" is no scale."),
        };
        return [.. steps.Select(s => (root + s) % 12)];
    }

    IEnumerator IEnumerable.GetEnumerator() => Sections.GetEnumerator();
}

/// <summary>Some bars over a row of chords, one to a bar ("Am F C,G": the last bar has two), and the lines played there.</summary>
/// <param name="bars">Its length, where the chords repeat or are missing.</param>
/// <param name="once">Left out when the song comes round again.</param>
/// <param name="theme">Here the tune that one remembers comes for the first time.</param>
public sealed class Section(string chords = "", int bars = 0, bool once = false, bool theme = false) : IEnumerable
{
    internal readonly record struct Line(Instrument Instrument, Notation.Bar[] Bars, float Level, float Open, float OpenTo);

    internal readonly Chord[][] Chords =
        [.. chords.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(bar => bar.Split(',').Select(c => new Chord(c)).ToArray())];

    internal List<Line> Lines { get; private set; } = [];

    internal readonly bool Once = once, Theme = theme;

    internal int Bars => bars > 0 ? bars : Math.Max(1, Chords.Length);

    /// <summary>A line; a short one is repeated until the section ends.</summary>
    /// <param name="open">Multiplies the cutoff of the instrument's low-pass, and moves to <paramref name="openTo"/> over the section.</param>
    public void Add(Instrument instrument, string line, float level = 1, float open = 1, float openTo = 0)
    {
        var bars = Notation.Bars(line);
        if (Chords.Length == 0 && instrument is not Drum && bars.Any(bar => bar.Strikes.Any(strike => strike.What[0] is < 'a' or > 'g')))
            throw new FormatException($"\"{line}\" leans on chords, and its section has none.");
        Lines.Add(new(instrument, bars, level, open, openTo > 0 ? openTo : open));
    }

    /// <summary>Takes over the lines of another section, such as a drum beat.</summary>
    public void Add(Section other) => Lines.AddRange(other.Lines);

    internal Section Recast(Func<Instrument, Instrument> cast)
    {
        var section = (Section)MemberwiseClone();
        section.Lines = [.. Lines.Select(line => line with { Instrument = cast(line.Instrument) })];
        return section;
    }

    IEnumerator IEnumerable.GetEnumerator() => Lines.GetEnumerator();
}
