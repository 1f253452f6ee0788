using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Torvane;

// Texts of times, numbers and colours, and the reshaping of texts.
public static partial class WKExtensionMethods
{
    static readonly int[] toRoman_nums = [1000, 900, 500, 400, 100, 90, 50, 40, 10, 9, 5, 4, 1];
    static readonly string[] toRoman_rum = ["M", "CM", "D", "CD", "C", "XC", "L", "XL", "X", "IX", "V", "IV", "I"];

    /// <summary>"75:00": minutes are not folded into hours.</summary>
    public static string ToStringMMSS(this int seconds) => $"{seconds / 60:00}:{seconds % 60:00}";

    /// <summary>Large golden digits with small units: "26h   05m   09s". Days count as hours.</summary>
    public static string ToStringHHMMSS(this TimeSpan time, bool ignoreHour)
    {
        static string Part(int number, string unit) => $"<size=50><color=#ffd570>{number:00}</color></size>{unit}";

        var hours = time.Days * 24 + time.Hours;
        var hourPart = hours < 1 && ignoreHour ? "" : Part(hours, "h   ");
        return hourPart + Part(time.Minutes, "m   ") + Part(time.Seconds, "s");
    }

    /// <summary>"1d 02:03:04", or "02:03:04" below a day.</summary>
    public static string ToStringDDHHMMSS(this TimeSpan time)
    {
        var clock = $"{time.Hours:00}:{time.Minutes:00}:{time.Seconds:00}";
        return time.Days >= 1 ? Text(() => $"{Text("txt_days_x", time.Days)} {clock}") : clock;
    }

    /// <summary>"1d 4h", or "04:10:09" below a day. Of what is over nothing is left.</summary>
    public static string ToShortText(this TimeSpan time) =>
        time.Days >= 1 ? Text(() => $"{Text("txt_days_x", time.Days)} {Text("txt_hours_x", time.Hours)}")
        : (time > TimeSpan.Zero ? time : default).ToStringDDHHMMSS();

    /// <summary>The form in which dates are stored and sent.</summary>
    public static string ToString_yyyyMMddHHmmss(this DateTime time) =>
        time.ToString("yyyyMMddHHmmss", CultureInfo.InvariantCulture);

    public static string ToString_yyyyMMddHHmmssF(this DateTime time) =>
        time.ToString("yyyy/MM/dd HH:mm:ss", CultureInfo.InvariantCulture);

    public static string ToRoman(this int number)
    {
        var text = new StringBuilder();
        for (var i = 0; i < toRoman_nums.Length; i++)
            for (; number >= toRoman_nums[i]; number -= toRoman_nums[i])
                text.Append(toRoman_rum[i]);
        return text.ToString();
    }

    public static string ToColorTagged(this string text, string color) => $"[{color}]{text}[-]";

    /// <summary>Six digits without a hash. White is "FEFEFE": the scale ends at 254.</summary>
    public static string ToHex(this Color color)
    {
        static string Channel(float part)
        {
            var value = part * 254;
            return $"{WKUtils.GetHex((int)MathF.Floor(value / 16))}{WKUtils.GetHex((int)MathF.Round(value % 16))}";
        }

        return Channel(color.R) + Channel(color.G) + Channel(color.B);
    }

    public static Color ToColor(this string text) => WKUtils.HexToRGB(text);

    public static List<string> Split(this string input, int maxLength) => [.. input.SplitInParts(maxLength)];

    public static IEnumerable<string> SplitInParts(this string s, int partLength)
    {
        ArgumentNullException.ThrowIfNull(s);
        if (partLength <= 0)
            throw new ArgumentException("Part length has to be positive.", nameof(partLength));
        for (var at = 0; at < s.Length; at += partLength)
            yield return s.Substring(at, Math.Min(partLength, s.Length - at));
    }

    public static string InsertEveryNthChar(this string s, string separator, int partLength) =>
        string.Join(separator, s.SplitInParts(partLength));

    public static int[] ToIntArray(this string text, char separator) =>
        Array.ConvertAll(text.Split(separator), piece => int.Parse(piece, CultureInfo.InvariantCulture));

    public static string ToLongString(this List<string> texts) => string.Join(",", texts);

    public static string ReplaceAt(this string text, int index, char value) => text[..index] + value + text[(index + 1)..];

    public static string ReplaceIn(this string text, string chars, string newValue)
    {
        foreach (var character in chars)
            text = text.Replace(character.ToString(), newValue);
        return text;
    }

    /// <summary>Each run of characters that are not allowed becomes one replacement; "a-z0-9" names ranges.</summary>
    public static string ReplaceSpecialChars(this string text, string allowedChars, string replaceTo) =>
        Regex.Replace(text, $"[^{allowedChars}]+", _ => replaceTo);

    public static string RemoveColorTags(this string text) => ColorTag().Replace(text, "");

    /// <summary>The first tag of that name and its value, both empty when there is none.</summary>
    public static string[] ReplaceRichTextVar(this string text, string varName)
    {
        var match = Regex.Match(text, $"<{varName}=([^>]*)>");
        return [match.Value, match.Groups[1].Value];
    }

    public static string ToUpperFirstLetter(this string text) => char.ToUpperInvariant(text[0]) + text[1..];

    /// <summary>"googlePlay" becomes "Google Play".</summary>
    public static string ToUpperFirstLetterWithSpaces(this string text) => WordStart().Replace(text.ToUpperFirstLetter(), " ");

    [GeneratedRegex("<color=[^>]*>|</color>")]
    private static partial Regex ColorTag();

    [GeneratedRegex(@"(?<=[^ ])(?=\p{Lu})")]
    private static partial Regex WordStart();
}
