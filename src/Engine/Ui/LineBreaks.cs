namespace Torvane.Engine;

/// <summary>Where a line may end.</summary>
static class LineBreaks
{
    const string NeverFirst = "、。，．・：；？！）」』】〉》〕］｝ーぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ々…％,.!?:;)]}%»”’";
    const string NeverLast = "（「『【〈《〔［｛([{«“‘$¥￥#";

    /// <summary>May a line end after this character? Words are divided by spaces, Thai ones by zero-width spaces, and Chinese and Japanese signs stand alone.</summary>
    public static bool After(ReadOnlySpan<char> text, int index)
    {
        var c = text[index];
        if (index + 1 == text.Length || c is '\n')
            return true;
        var next = text[index + 1];
        if (c is ' ' or '\u200B' or '\t')
            return next is not ' ';
        if (next is ' ' or '\u200B')
            return false;
        if (c == '-' && index > 0 && char.IsLetter(text[index - 1]) && char.IsLetter(next))
            return true;
        return (StandsAlone(c) || StandsAlone(next)) && c != '\u00A0' && next != '\u00A0' && !char.IsLowSurrogate(next)
            && !NeverFirst.Contains(next) && !NeverLast.Contains(c);
    }

    static bool StandsAlone(char c) => c is >= '\u2E80' and < '\uA4D0' or >= '\uF900' and < '\uFB00' or >= '\uFF00' and < '\uFFEF' or >= '\uD840' and < '\uD88E';
}
