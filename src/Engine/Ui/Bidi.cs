namespace Torvane.Engine;

/// <summary>
/// Which way each character runs: an even level runs right, an odd one left. Enough of the Unicode rules for Arabic lines
/// with numbers and foreign words in them.
/// </summary>
static class Bidi
{
    public static bool RunsLeft(char c) =>
        c is >= '\u0590' and < '\u0900' && !char.IsDigit(c) || c is >= '\uFB1D' and < '\uFE00' or >= '\uFE70' and < '\uFEFF';

    /// <summary>Fills in the level of each character of one paragraph. False where all run right.</summary>
    public static bool Levels(ReadOnlySpan<char> text, Span<byte> levels)
    {
        levels.Clear();
        var first = -1;
        var any = false;
        for (var i = 0; i < text.Length; i++)
        {
            any |= RunsLeft(text[i]);
            if (first < 0 && (RunsLeft(text[i]) || char.IsLetter(text[i])))
                first = i;
        }
        if (!any)
            return false;

        byte whole = RunsLeft(text[first]) ? (byte)1 : (byte)0;
        var before = whole;
        for (var i = 0; i < text.Length;)
        {
            if (RunsLeft(text[i]))
                levels[i++] = before = 1;
            else if (char.IsLetter(text[i]))
                levels[i++] = before = (byte)(whole * 2);
            else if (char.IsDigit(text[i]))
            {
                // Digits with their points and signs run right even inside a text that runs left, and leave its direction as it is.
                var level = (byte)(before == 1 ? 2 : whole * 2);
                for (levels[i++] = level; i < text.Length && (char.IsDigit(text[i]) || IsInNumber(text, i)); i++)
                    levels[i] = level;
            }
            else
            {
                var end = i;
                while (end < text.Length && !RunsLeft(text[end]) && !char.IsLetterOrDigit(text[end]))
                    end++;
                var after = end == text.Length ? whole : RunsLeft(text[end]) || char.IsDigit(text[end]) && before == 1 ? (byte)1 : (byte)(whole * 2);
                levels[i..end].Fill(before == after ? before : whole);
                i = end;
            }
        }
        return true;
    }

    static bool IsInNumber(ReadOnlySpan<char> text, int i) =>
        text[i] is '%' or '\u066A' || text[i] is '.' or ',' or ':' or '/' && i + 1 < text.Length && char.IsDigit(text[i + 1]);
}
