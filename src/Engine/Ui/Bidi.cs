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
    /// <param name="fromRight">It begins at the right.</param>
    public static bool Levels(ReadOnlySpan<char> text, Span<byte> levels, out bool fromRight)
    {
        levels.Clear();
        bool hasArabic = false, hasOther = false;
        foreach (var c in text)
            if (RunsLeft(c))
                hasArabic = true;
            else
                hasOther = hasOther || char.IsLetter(c);

        // A text runs as the game's language does, whatever name it begins with; in another one than Arabic only what is Arabic throughout runs left, as
        // a message. "12. " begins the row of a list, which stands as those with other names do.
        fromRight = hasArabic && (Font.Language == "ar" || !hasOther) && !text.TrimStart("0123456789").StartsWith(". ");
        if (!hasArabic)
            return false;

        var whole = (byte)(fromRight ? 1 : 0);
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
            else if (text[i] is ')' or ']' && text[..i].LastIndexOfAny('(', '[') is >= 0 and var opening) // a pair stays together
                levels[i++] = before = levels[opening];
            else
            {
                var end = i + 1;
                while (end < text.Length && !RunsLeft(text[end]) && !char.IsLetter(text[end]) && !BeginsNumber(text, end) && text[end] is not (')' or ']'))
                    end++;
                // Two blanks part what stands side by side, as a mode and a date. In a text that runs right, a number after an Arabic name is none of it.
                if (text[i..end].IndexOf("  ") >= 0 || !fromRight && end < text.Length && BeginsNumber(text, end))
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
