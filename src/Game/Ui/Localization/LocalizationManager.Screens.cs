using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Torvane.Localization;

// A screen's code sets a text once and forgets it. What it set is still the very
// string that came from here, and by that the text is found again in another language.
public sealed partial class LocalizationManager
{
    /// <summary>
    /// How a text that was put together is written anew, for as long as somebody holds it. It is handed what puts each of its parts into the new language.
    /// </summary>
    static readonly ConditionalWeakTable<string, Func<Func<string, string>, string>> sources = [];

    /// <summary>A text that is put together of several. Another language has it written anew.</summary>
    public static string Written(Func<string> write) => Follow(write(), _ => Written(write));

    /// <summary>In capitals, as the player's language writes them.</summary>
    public static string Capitals(string text) => Follow(string.Concat(text.Select(Font.Capital)), again => Capitals(again(text)));

    /// <summary>One line of a text that has several.</summary>
    public static string Line(string text, int index) => Follow(text.Split('\n').ElementAtOrDefault(index) ?? "", again => Line(again(text), index));

    static string Follow(string text, Func<Func<string, string>, string> write)
    {
        if (text.Length == 0)
            return text;
        text = new(text.AsSpan()); // a string of its own, by which it is found again
        sources.Add(text, write);
        return text;
    }

    /// <summary>Puts every text on every screen, hidden ones included, into the current language.</summary>
    /// <param name="numbers">How the language before wrote them.</param>
    static void TellScreens(Dictionary<string, string> before, NumberFormatInfo numbers)
    {
        // 12,500 in a text that was put together
        var groups = new Regex($@"(?<=^|[^\d.,])\d{{1,3}}({Regex.Escape(numbers.NumberGroupSeparator)}\d{{3}})+(?![.,]?\d)");
        var keys = new Dictionary<string, string>(ReferenceEqualityComparer.Instance);
        foreach (var (key, text) in localizedTextEng.Concat(before))
            if (text.Length > 0)
                keys[text] = key;

        foreach (var label in Scenes.FindAll<Label>(inactive: true))
            label.Text = Again(label.Text);
        foreach (var tip in Scenes.FindAll<Tip>(inactive: true))
            tip.text = Again(tip.text);
        foreach (var list in Scenes.FindAll<Dropdown>(inactive: true))
            list.Options = list.Options.ConvertAll(Again);

        string Again(string text) =>
            keys.TryGetValue(text, out var key) ? GetLocalizedValue(key)
            : sources.TryGetValue(text, out var write) ? write(Again)
            : groups.Replace(text, number => number.Value.Replace(numbers.NumberGroupSeparator, Numbers.NumberGroupSeparator));
    }

    /// <summary>A machine may know no languages, so they stand here. Arabic readers get the digits of all others, and the signs between these, too.</summary>
    static NumberFormatInfo NumbersOf(string language) => NumberFormatInfo.ReadOnly(language switch
    {
        "de" or "es" or "id" or "it" or "pt" or "tr" or "vi" => new() { NumberGroupSeparator = ".", NumberDecimalSeparator = "," },
        "fr" or "ru" => new() { NumberGroupSeparator = "\u00A0", NumberDecimalSeparator = "," },
        _ => new(),
    });
}
