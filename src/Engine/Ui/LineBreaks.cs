namespace Torvane.Engine;

/// <summary>Where a line may end.</summary>
static class LineBreaks
{
    const string NeverFirst = "、。，．・：；？！）」』】〉》〕］｝ーぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ々…％,.!?:;)]}%»”’";
    const string NeverAlone = "!?:;%»"; // French has a space before them
    const string NeverLast = "（「『【〈《〔［｛([{«“‘$¥￥#";

    /// <summary>Before a kanji these are part of its word, as in 受け取る and お知らせ.</summary>
    const string InsideWords = "きぎしじちびみりえけげせべめれおご";

    /// <summary>In Chinese a numeral or an adverb of one sign reads with what follows, as in 一次 and 不再, and these particles with what precedes.</summary>
    const string ChineseHeads = "一两几每第不再很更最", ChineseTails = "的了吗呢吧们";

    /// <summary>
    /// May a line end after this character? Words are divided by spaces, Thai ones by zero-width spaces, and Chinese and Japanese signs stand alone.
    /// </summary>
    public static bool After(ReadOnlySpan<char> text, int index)
    {
        var c = text[index];
        if (index + 1 == text.Length || c is '\n')
            return true;
        var next = text[index + 1];
        if (c is ' ' or '\u200B' or '\t')
            return next is not ' ' && !NeverAlone.Contains(next) && !IsSeconds(text, index)
                && !(Font.Language == "zh" && c == ' ' && index > 0 && IsCount(text[index - 1], next));
        if (next is ' ' or '\u200B')
            return false;
        if (c == '-' && index > 0 && char.IsLetter(text[index - 1]) && char.IsLetter(next))
            return true;
        return (StandsAlone(c) || StandsAlone(next)) && c != '\u00A0' && next != '\u00A0' && !char.IsLowSurrogate(next)
            && !NeverFirst.Contains(next) && !NeverLast.Contains(c) && Font.Language switch
            {
                "ja" => EndsPhrase(c, next),
                "zh" => !ChineseHeads.Contains(c) && !ChineseTails.Contains(next) && !IsCount(c, next),
                _ => true,
            };
    }

    /// <summary>The space in "6 s".</summary>
    static bool IsSeconds(ReadOnlySpan<char> text, int space) =>
        space > 0 && char.IsAsciiDigit(text[space - 1]) && text[space + 1] == 's' && (space + 2 == text.Length || !char.IsLetterOrDigit(text[space + 2]));

    /// <summary>A number and the sign beside it, as in 第 30 关.</summary>
    static bool IsCount(char c, char next) => char.IsAsciiDigit(c) && StandsAlone(next) || c == '第' && char.IsAsciiDigit(next);

    /// <summary>Japanese reads best when a line ends behind a particle or a verb. Both are written in hiragana, and the next word mostly is not.</summary>
    static bool EndsPhrase(char c, char next) => NeverFirst.Contains(c) && !IsKana(c) || IsHiragana(c) && !IsHiragana(next) && !InsideWords.Contains(c);

    static bool IsHiragana(char c) => c is >= '\u3041' and < '\u30A0';

    static bool IsKana(char c) => c is >= '\u3041' and < '\u30FB' or 'ー';

    static bool StandsAlone(char c) =>
        c is >= '\u2E80' and < '\uA4D0' or >= '\uF900' and < '\uFB00' or >= '\uFF00' and < '\uFFEF' or >= '\uD840' and < '\uD88E';
}
