using System.Text.RegularExpressions;

namespace Torvane;

/// <summary>Finds offensive words in what players write for others to read. A word counts as it stands in the list, and only whole.</summary>
public static class WKProfanityFilter
{
    const string Mask = "****";

    static readonly Regex badWords = new($@"\b(?:{string.Join('|', Words().Select(Regex.Escape))})\b");

    /// <summary>The text with each of them masked.</summary>
    public static string Parse(string text) => badWords.Replace(text, Mask);

    /// <summary>True where there is none. Else the player is told, if he is to be.</summary>
    public static bool Check(string text, bool showToast)
    {
        if (!badWords.IsMatch(text))
            return true;
        if (showToast)
            ToastManager.Show(Text("msg_no_profanity"));
        return false;
    }

    static IEnumerable<string> Words() =>
        Content.Text("tuning/OffensiveWords.txt").Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
            .Where(static line => line[0] != '#');
}
