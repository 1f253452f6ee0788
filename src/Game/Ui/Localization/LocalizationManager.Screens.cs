using System.Runtime.CompilerServices;

namespace Torvane.Localization;

// A screen's code sets a text once and forgets it. What it set is still the very string that came from here, and by that the text is found again
// in another language.
public sealed partial class LocalizationManager
{
    sealed record Source(string Key, object[] Values, Func<string> Write = null);

    /// <summary>Which key and values a filled-in text came from, or who writes it, for as long as somebody holds it.</summary>
    static readonly ConditionalWeakTable<string, Source> sources = [];

    /// <summary>A text that is put together of several. Another language has it written anew.</summary>
    public static string Written(Func<string> write)
    {
        var text = new string(write().AsSpan()); // a string of its own, by which it is found again
        if (text.Length > 0)
            sources.AddOrUpdate(text, new(null, null, write));
        return text;
    }

    /// <summary>Puts every text on every screen, hidden ones included, into the current language.</summary>
    static void TellScreens(Dictionary<string, string> before)
    {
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
            : sources.TryGetValue(text, out var source)
                ? source.Write != null ? Written(source.Write) : GetLocalizedValue(source.Key, Array.ConvertAll(source.Values, value => value is string part ? Again(part) : value))
            : text;
    }
}
