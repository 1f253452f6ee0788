using HarfBuzzSharp;

namespace Torvane.Engine;

/// <summary>A character's shape at its place: x from the left end of its line, y from the base line, in interface units.</summary>
readonly record struct PlacedGlyph(Face Face, ushort Id, float Size, float X, float Y, int Line, int Span, int Character);

readonly record struct TextLine(int From, int To, float Width, float BaseLine);

/// <summary>
/// A text, shaped and broken into lines. <see cref="Shape"/> does the costly part once for a text,
/// <see cref="Arrange"/> the cheap one for each width and size. Lists are kept, so that a changing number costs no memory.
/// </summary>
sealed class TextLayout
{
    readonly record struct Shaped(Face Face, ushort Id, int Character, float Advance, float X, float Y);

    /// <summary>Characters of one face, direction and size, and their glyphs in the order on the screen.</summary>
    readonly record struct Run(int From, int To, Face Face, byte Level, int Span, int First, int End);

    static readonly HarfBuzzSharp.Buffer buffer = new();

    readonly Markup markup = new();
    readonly List<Shaped> shaped = [];
    readonly List<Run> runs = [];
    readonly List<Run> inLine = [];
    readonly List<PlacedGlyph> glyphs = [];
    readonly List<TextLine> lines = [];
    float[] advances = [];
    byte[] levels = [];
    float letters; // their size, as they were arranged
    bool turns, fromRight, cut;

    /// <summary>The width of the longest line, and the height of all lines together.</summary>
    public float Width { get; private set; }

    public float Height { get; private set; }

    /// <summary>A paragraph that begins at the right, as Arabic does. A single line stays at the side that it was given.</summary>
    public bool ReadsLeft => fromRight && lines.Count > 1;

    public List<PlacedGlyph> Glyphs => glyphs;

    public List<TextLine> Lines => lines;

    public List<Markup.Span> Spans => markup.Spans;

    public ReadOnlySpan<char> Plain => markup.Plain.AsSpan(0, markup.Length);

    /// <summary>Finds the glyphs of a text; sizes in its tags are interface units, those in per cent a share of <paramref name="size"/>.</summary>
    public void Shape(string text, float size, bool bold, bool tags = true, bool capitals = false)
    {
        markup.Read(text ?? "", size, tags);
        if (capitals)
            markup.Capitalise();
        shaped.Clear();
        runs.Clear();
        var length = markup.Length;
        if (advances.Length < length)
        {
            advances = new float[length * 2];
            levels = new byte[length * 2];
        }
        Array.Clear(advances, 0, length);
        turns = fromRight = false;
        for (var from = 0; from < length;)
        {
            var end = Plain[from..].IndexOf('\n') is >= 0 and var at ? from + at : length;
            turns |= Bidi.Levels(Plain[from..end], levels.AsSpan(from, end - from), out var isArabic);
            fromRight |= isArabic;
            FindRuns(from, end, bold);
            from = end + 1;
        }
    }

    /// <summary>
    /// Breaks the text into lines no longer than <paramref name="width"/> (0: only where it says so). <paramref name="size"/> is that of the letters
    /// without a tag; <paramref name="fit"/> shrinks everything.
    /// </summary>
    public void Arrange(float size, float fit = 1, float width = 0, float lineSpacing = 1, float letterSpacing = 0)
    {
        glyphs.Clear();
        lines.Clear();
        Width = Height = 0;
        letters = size * fit;
        cut = false;
        // Arabic letters are joined, and must not be pulled apart.
        if (turns)
            letterSpacing = 0;
        for (var from = 0; from >= 0;)
        {
            var to = EndOfLine(from, size * fit, fit, width, letterSpacing * fit, out var next);
            PlaceLine(from, to, size * fit, fit, lineSpacing, letterSpacing * fit);
            from = next;
        }
    }

    /// <summary>
    /// Makes lines that were broken at <paramref name="width"/> about as long as each other, so that no last word stands alone. Their number stays.
    /// </summary>
    public void Balance(float size, float fit, float width, float lineSpacing, float letterSpacing)
    {
        const int Steps = 5;
        if (lines.Count < 2 || cut)
            return;
        var count = lines.Count;
        float low = width / 2, high = width;
        for (var i = 0; i < Steps; i++)
        {
            var middle = (low + high) / 2;
            Arrange(size, fit, middle, lineSpacing, letterSpacing);
            if (lines.Count == count && !cut)
                high = middle;
            else
                low = middle;
        }
        Arrange(size, fit, high, lineSpacing, letterSpacing);
    }

    /// <summary>The largest share of the sizes, down to <paramref name="least"/>, at which the text fits into a box.</summary>
    public float Fit(float size, float least, float width, float height, bool wrap, float lineSpacing = 1, float letterSpacing = 0)
    {
        Arrange(size, 1, wrap ? width : 0, lineSpacing, letterSpacing);
        if (Fits())
            return 1;
        if (!wrap)
            return Math.Max(least, Math.Min(width / Width, height > 0 ? height / Height : 1));
        float low = least, high = 1;
        for (var i = 0; i < 6; i++)
        {
            var middle = (low + high) / 2;
            Arrange(size, middle, width, lineSpacing, letterSpacing);
            if (Fits())
                low = middle;
            else
                high = middle;
        }
        return low;

        bool Fits() => !cut && Width <= width + 0.1f && (height <= 0 || Height <= height + 0.1f);
    }

    /// <summary>Where a caret before this character stands, from the left end of its line.</summary>
    public float CaretX(int character)
    {
        var x = 0f;
        foreach (var glyph in glyphs)
            if (glyph.Character >= character)
                return levels[glyph.Character] % 2 == 0 ? glyph.X : glyph.X + advances[glyph.Character] * glyph.Size;
            else
                x = levels[glyph.Character] % 2 == 0 ? glyph.X + advances[glyph.Character] * glyph.Size : glyph.X;
        // The blanks at the end of a line have no glyphs.
        for (var i = lines[^1].To; i < character && levels[i] % 2 == 0; i++)
            x += advances[i] * letters;
        return x;
    }

    void FindRuns(int from, int end, bool bold)
    {
        if (from == end)
            return;
        var main = Font.Main(bold);
        // A word must not mix two typefaces: one missing letter moves the whole text
        // to the wider one. Vietnamese lacks one in most texts, so it always has that.
        foreach (var c in Plain[from..end])
            if (Font.Language == "vi" && char.IsLetter(c) || c is > '~' and < '\u0500' or >= '\u1E00' and < '\u2000' && char.IsLetter(c) && !main.Has(c))
            {
                main = Font.Wide(bold);
                break;
            }

        var start = from;
        Face face = null;
        var span = SpanAt(from);
        for (var i = from; i < end;)
        {
            var sign = char.IsHighSurrogate(Plain[i]) && i + 1 < end ? char.ConvertToUtf32(Plain[i], Plain[i + 1]) : Plain[i];
            var next = FaceOf(sign, main, face, bold);
            var nextSpan = SpanAt(i);
            if (i > start && (next != face || levels[i] != levels[start] || markup.Spans[nextSpan].Size != markup.Spans[span].Size))
            {
                ShapeRun(start, i, face, span);
                start = i;
                span = nextSpan;
            }
            face = next;
            i += sign > 0xFFFF ? 2 : 1;
        }
        ShapeRun(start, end, face, span);
    }

    static Face FaceOf(int sign, Face main, Face before, bool bold)
    {
        // Marks, joiners and blanks go with the letter before them.
        var follows = sign is ' ' or 0xA0 or >= 0x300 and < 0x370 or >= 0x200B and < 0x2010 or >= 0xFE00 and < 0xFE10;
        if (follows && before != null && (before.Has(sign) || sign >= 0x200B))
            return before;
        return main.Has(sign) || sign is >= 0x200B and < 0x2010 ? main : Font.For(sign, bold);
    }

    void ShapeRun(int from, int to, Face face, int span)
    {
        buffer.ClearContents();
        buffer.AddUtf16(Plain, from, to - from);
        buffer.Direction = levels[from] % 2 == 0 ? Direction.LeftToRight : Direction.RightToLeft;
        buffer.GuessSegmentProperties();
        face.Shaper.Shape(buffer);
        var first = shaped.Count;
        var infos = buffer.GetGlyphInfoSpan();
        var positions = buffer.GetGlyphPositionSpan();
        for (var i = 0; i < infos.Length; i++)
        {
            var character = (int)infos[i].Cluster;
            var advance = positions[i].XAdvance / face.UnitsPerEm;
            shaped.Add(new(face, (ushort)infos[i].Codepoint, character, advance, positions[i].XOffset / face.UnitsPerEm,
                positions[i].YOffset / face.UnitsPerEm));
            advances[character] += advance;
        }
        runs.Add(new(from, to, face, levels[from], span, first, shaped.Count));
    }

    /// <summary>Where the line that begins at <paramref name="from"/> ends, and the next one begins (-1: none does).</summary>
    int EndOfLine(int from, float size, float fit, float width, float letterSpacing, out int next)
    {
        var x = 0f;
        var lastBreak = -1;
        for (var i = from; i < markup.Length; i++)
        {
            if (markup.Plain[i] == '\n')
            {
                next = i + 1;
                return i;
            }
            if (width <= 0)
                continue;
            if (advances[i] > 0)
                x += advances[i] * SizeAt(i, size, fit) + letterSpacing;
            var blank = markup.Plain[i] is ' ' or '\u200B';
            if (!blank && x - letterSpacing > width + 0.1f && i > from)
            {
                next = lastBreak;
                if (lastBreak > from)
                    return next;
                // A word longer than the line is cut between two letters.
                cut = true;
                for (next = i; next > from + 1 && advances[next] == 0;)
                    next--;
                return next;
            }
            if (LineBreaks.After(Plain, i))
                lastBreak = i + 1;
        }
        next = -1;
        return markup.Length;
    }

    void PlaceLine(int from, int to, float size, float fit, float lineSpacing, float letterSpacing)
    {
        while (to > from && markup.Plain[to - 1] is ' ' or '\u200B')
            to--;
        inLine.Clear();
        var largest = from == to ? SizeAt(Math.Min(from, Math.Max(0, markup.Length - 1)), size, fit) : 0;
        foreach (var run in runs)
            if (run.From < to && run.To > from)
            {
                inLine.Add(run);
                largest = Math.Max(largest, SizeOf(run.Span, size, fit));
            }
        if (turns)
            PutInOrder();

        var x = 0f;
        foreach (var run in inLine)
        {
            var scale = SizeOf(run.Span, size, fit);
            for (var i = run.First; i < run.End; i++)
            {
                var glyph = shaped[i];
                if (glyph.Character < from || glyph.Character >= to)
                    continue;
                glyphs.Add(new(glyph.Face, glyph.Id, scale, x + glyph.X * scale, glyph.Y * scale, lines.Count, SpanAt(glyph.Character), glyph.Character));
                x += glyph.Advance * scale + (glyph.Advance > 0 ? letterSpacing : 0);
            }
        }
        if (x > 0)
            x -= letterSpacing;
        var height = largest * Font.LineHeight * (lines.Count == 0 ? 1 : lineSpacing);
        Height += height;
        lines.Add(new(from, to, x, Height - largest * Font.Below));
        Width = Math.Max(Width, x);
    }

    /// <summary>From the order of reading to that on the screen: from the highest level down, whatever runs that way or more is turned round.</summary>
    void PutInOrder()
    {
        byte highest = 0;
        foreach (var run in inLine)
            highest = Math.Max(highest, run.Level);
        for (var level = highest; level >= 1; level--)
            for (var i = 0; i < inLine.Count; i++)
            {
                var end = i;
                while (end < inLine.Count && inLine[end].Level >= level)
                    end++;
                if (end - i > 1)
                    inLine.Reverse(i, end - i);
                i = Math.Max(i, end);
            }
    }

    float SizeAt(int character, float size, float fit) => SizeOf(SpanAt(character), size, fit);

    float SizeOf(int span, float size, float fit) => markup.Spans[span].Size is > 0 and var own ? own * fit : size;

    int SpanAt(int character)
    {
        var spans = markup.Spans;
        var i = spans.Count - 1;
        while (i > 0 && spans[i].From > character)
            i--;
        return i;
    }
}
