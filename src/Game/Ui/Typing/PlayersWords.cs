using System.Globalization;
using System.Text.RegularExpressions;

namespace Torvane;

/// <summary>
/// What a player writes for others to read: one line, without blanks round it,
/// not too long, and fit for children. Labels show it with <see cref="Label.Rich"/> off.
/// </summary>
static partial class PlayersWords
{
    public const int Name = 18, Message = 200, LetterTitle = 40, LetterText = 500;

    /// <param name="most">In letters as they are seen.</param>
    public static string Clean(string text, int most)
    {
        var clean = WKProfanityFilter.Parse(Trim(text, most));
        return clean == text ? text : clean; // the very string, by which a text of the game is found again in another language
    }

    /// <summary>A name also stands in the middle of texts that have tags.</summary>
    public static string TrimName(string text) => Trim((text ?? "").Replace("<", "").Replace(">", ""), Name);

    public static string Trim(string text, int most)
    {
        text = Blanks().Replace(text ?? "", " ").Trim();
        var letters = new StringInfo(text);
        return letters.LengthInTextElements > most ? letters.SubstringByTextElements(0, most).TrimEnd() : text;
    }

    [GeneratedRegex(@"[\s\p{Cc}]+")]
    private static partial Regex Blanks();
}
