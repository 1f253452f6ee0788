using System.Text.RegularExpressions;

namespace Torvane;

/// <summary>Korean chooses some endings by the sound before them: a text names both, as "{0}을(를)", and the right one stays.</summary>
static partial class KoreanEndings
{
    const int FirstSyllable = 0xAC00, Finals = 28, FinalL = 8;

    /// <summary>What "0" to "9" end with, read aloud: a consonant, an L or a vowel.</summary>
    const string Digits = "CLVCVVCLLV";

    [GeneratedRegex(@"(?<last>[가-힣0-9A-Za-z])(?<between>(?:<[^>]*>|[\])""'])*)(?:(?<some>[은을이])\((?<none>[는를가])\)|\((?<some>으)\)(?=로))")]
    private static partial Regex Both();

    public static string Choose(string text) => text.Contains('(') ? Both().Replace(text, static found =>
    {
        var (sound, some) = (SoundOf(found.Groups["last"].Value[0]), found.Groups["some"].Value);
        var isAfterVowel = sound == 'V' || sound == 'L' && some == "으";
        return found.Groups["last"].Value + found.Groups["between"].Value + (isAfterVowel ? found.Groups["none"].Value : some);
    }) : text;

    static char SoundOf(char last) => last switch
    {
        >= (char)FirstSyllable => ((last - FirstSyllable) % Finals) switch { 0 => 'V', FinalL => 'L', _ => 'C' },
        <= '9' => Digits[last - '0'],
        'l' or 'L' => 'L',
        'm' or 'n' or 'M' or 'N' => 'C',
        _ => 'V',
    };
}
