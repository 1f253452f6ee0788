using System.Text.RegularExpressions;

namespace Torvane.Engine.Synthesis;

/// <summary>
/// Reads the short texts in which songs are written. A bar is a row of steps of equal length, and bars are
/// parted by "|"; spaces are for the eye.
/// <list type="bullet">
/// <item>"c5", "f#4", "bb3": a note</item>
/// <item>"1" to "9": a step of the scale above the root of the chord; "1'" an octave up, "1," one down</item>
/// <item>"x": the whole chord, or the drum; "X" with force, "o" softly</item>
/// <item>".": goes on; "-": silence; "!" after a note: with force</item>
/// </list>
/// </summary>
static partial class Notation
{
    /// <summary>Something that begins. Times are parts of its bar.</summary>
    public readonly record struct Strike(float At, float Length, string What, float Force);

    /// <summary>What begins in a bar, and how long what began before goes on in it.</summary>
    public readonly record struct Bar(List<Strike> Strikes, float Held);

    /// <summary>Any other count of steps is a slip of the pen.</summary>
    static readonly int[] lengths = [1, 2, 3, 4, 6, 8, 12, 16, 24, 32];

    static readonly int[] letters = [9, 11, 0, 2, 4, 5, 7];

    [GeneratedRegex(@"[a-g][#b]?\d!?|\d[',]*!?|[xXo.\-]")]
    private static partial Regex Step { get; }

    /// <summary>The pitches of a plain row of notes in hertz, 0 for a pause.</summary>
    public static float[] Notes(string text) =>
        [.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(n => n is "." or "-" ? 0 : Hertz(Key(n)))];

    public static float Hertz(float key) => 440 * MathF.Pow(2, (key - 69) / 12);

    /// <summary>A note's place on the keyboard: "c4" is 60.</summary>
    public static int Key(string note)
    {
        var sharp = note.Length > 2 ? note[1] == '#' ? 1 : note[1] == 'b' ? -1 : 0 : 0;
        return letters[note[0] - 'a'] + sharp + 12 * (note[sharp == 0 ? 1 : 2] - '0' + 1);
    }

    public static Bar[] Bars(string line) => [.. line.Split('|').Select(ReadBar)];

    static Bar ReadBar(string text)
    {
        var left = Step.Replace(text, "").Trim();
        if (left != "")
            throw new FormatException($"\"{left}\" is no step, in \"{text}\".");
        var steps = Step.Matches(text).Select(m => m.Value).ToArray();
        if (!lengths.Contains(steps.Length))
            throw new FormatException($"A bar cannot have {steps.Length} steps: \"{text}\".");
        var strikes = new List<Strike>();
        for (var step = 0; step < steps.Length; step++)
        {
            var what = steps[step];
            if (what is "." or "-")
                continue;
            var length = 1 + steps.Skip(step + 1).TakeWhile(s => s == ".").Count();
            var force = what[^1] == '!' || what == "X" ? 1.25f : what == "o" ? 0.5f : 1;
            strikes.Add(new((float)step / steps.Length, (float)length / steps.Length, what.TrimEnd('!'), force));
        }
        return new(strikes, (float)steps.TakeWhile(s => s == ".").Count() / Math.Max(1, steps.Length));
    }
}

/// <summary>A chord like "Am", "F", "Gsus4", "Dm7", "Cmaj7", "E/G#".</summary>
sealed partial class Chord
{
    static readonly Dictionary<string, int[]> kinds = new()
    {
        [""] = [0, 4, 7], ["m"] = [0, 3, 7], ["5"] = [0, 7], ["dim"] = [0, 3, 6], ["aug"] = [0, 4, 8],
        ["sus2"] = [0, 2, 7], ["sus4"] = [0, 5, 7], ["7"] = [0, 4, 7, 10], ["m7"] = [0, 3, 7, 10], ["maj7"] = [0, 4, 7, 11],
        ["6"] = [0, 4, 7, 9], ["m6"] = [0, 3, 7, 9], ["add9"] = [0, 2, 4, 7], ["madd9"] = [0, 2, 3, 7], ["m9"] = [0, 2, 3, 7, 10], ["maj9"] = [0, 2, 4, 7, 11],
    };

    readonly int[] tones;

    public readonly int Root, Bass;

    [GeneratedRegex(@"^([A-G][#b]?)([a-z0-9]*)(?:/([A-G][#b]?))?$")]
    private static partial Regex Symbol { get; }

    public Chord(string symbol)
    {
        var parts = Symbol.Match(symbol);
        if (!parts.Success || !kinds.TryGetValue(parts.Groups[2].Value, out tones))
            throw new FormatException($"\"{symbol}\" is no chord.");
        Root = PitchClass(parts.Groups[1].Value);
        Bass = parts.Groups[3].Success ? PitchClass(parts.Groups[3].Value) : Root;
    }

    static int PitchClass(string name) => Notation.Key(name.ToLowerInvariant() + "4") % 12;

    /// <summary>The keys of all its tones in the octave around a key, so that chords move in small steps.</summary>
    public IEnumerable<int> Around(int key)
    {
        foreach (var tone in tones)
            yield return key - 5 + (Root + tone - (key - 5) % 12 + 24) % 12;
    }

    /// <summary>Semitones from the root to the so many-th step: a tone of the chord where it has one there, else of the scale.</summary>
    public int Step(int step, int[] scale)
    {
        var (octave, within) = ((step - 1) / 7, (step - 1) % 7);
        var place = 0;
        for (var i = 0; i < scale.Length; i++)
            if (scale[i] == Root)
                place = i;
        var plain = (scale[(place + within) % 7] - scale[place] + 12) % 12;
        var (low, high) = within switch { 2 => (3, 4), 4 => (6, 8), 6 => (10, 11), _ => (-1, -1) };
        foreach (var tone in tones)
            if (tone >= low && tone <= high)
                plain = tone;
        return plain + 12 * octave;
    }
}
