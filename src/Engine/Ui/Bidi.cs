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
        int left = 0, right = 0;
        foreach (var c in text)
            if (RunsLeft(c))
                left++;
            else if (char.IsLetter(c))
                right++;
        if (left == 0)
            return false;

        // A sentence may begin with a foreign name.
        byte whole = left > right || Font.Language == "ar" ? (byte)1 : (byte)0;
        var before = whole;
        for (var i = 0; i < text.Length;)
        {
            if (RunsLeft(text[i]))
                levels[i++] = before = 1;
            else if (char.IsLetter(text[i]))
                levels[i++] = before = (byte)(whole * 2);
            else if (BeginsNumber(text, i))
            {
                // Digits with their points and signs run right even inside a text that runs left, and leave its direction as it is.
                var level = (byte)(before == 1 ? 2 : whole * 2);
                for (levels[i++] = level; i < text.Length && (char.IsDigit(text[i]) || IsInNumber(text, i)); i++)
                    levels[i] = level;
            }
            else
            {
                var end = i;
                while (end < text.Length && !RunsLeft(text[end]) && !char.IsLetter(text[end]) && !BeginsNumber(text, end))
                    end++;
                // Two blanks part what stands side by side, as a mode and a date.
                if (text[i..end].IndexOf("  ") >= 0)
                    before = whole;
                var after = end == text.Length ? whole : RunsLeft(text[end]) || !char.IsLetter(text[end]) && before == 1 ? (byte)1 : (byte)(whole * 2);
                levels[i..end].Fill(before == after ? before : whole);
                i = end;
            }
        }
        return true;
    }

    /// <summary>Its sign belongs to it, as in "+19%".</summary>
    static bool BeginsNumber(ReadOnlySpan<char> text, int i) => char.IsDigit(text[i])
        || text[i] is '+' or '-' or '\u2212' or '×' or '#' && i + 1 < text.Length && char.IsDigit(text[i + 1]) && (i == 0 || !char.IsLetter(text[i - 1]));

    static bool IsInNumber(ReadOnlySpan<char> text, int i) =>
        text[i] is '%' or '\u066A' || text[i] is '.' or ',' or ':' or '/' or '-' or '–' && i + 1 < text.Length && char.IsDigit(text[i + 1]);
}
