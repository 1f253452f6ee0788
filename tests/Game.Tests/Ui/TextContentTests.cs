using System.Text.RegularExpressions;

namespace Torvane;

/// <summary>The texts that ship with the game.</summary>
public partial class TextContentTests
{
    static readonly Dictionary<string, string> english = LocalizationManager._LoadLocalizedText("English");

    public static TheoryData<string> Languages =>
        [.. Directory.GetDirectories(LocalizationManager.folder).Select(Path.GetFileName).Where(name => name != "English").Append("English")];

    [GeneratedRegex("""(?<!\[)"((?:txt|msg|btn|title|setting|popup|pvp|card|text|tilte)_\w+)"|(?:GetLocalizedValue\w*|(?<![\w.])Text)\("(\w+)\b""")]
    private static partial Regex Key();

    [Fact]
    public void Every_key_in_the_code_has_an_English_text()
    {
        var missing = new SortedSet<string>();
        foreach (var file in Directory.EnumerateFiles(Path.Combine(Content.Folder, "../src/Game"), "*.cs", SearchOption.AllDirectories))
            foreach (Match found in Key().Matches(File.ReadAllText(file)))
            {
                // Some are the beginning of several, with a number behind it.
                var key = found.Groups[1].Value + found.Groups[2].Value;
                if (!english.ContainsKey(key) && !english.ContainsKey(key + 1))
                    missing.Add($"{key} in {Path.GetFileName(file)}");
            }
        missing.UnionWith(Enum.GetNames<LocalizationKey>().Where(key => !english.ContainsKey(key)));
        Assert.Empty(missing);
    }

    /// <summary>The code fills in the same values whatever the language.</summary>
    [Theory]
    [MemberData(nameof(Languages))]
    public void Every_text_has_the_places_and_tags_that_the_English_one_has(string language)
    {
        foreach (var (key, text) in LocalizationManager._LoadLocalizedText(language))
        {
            Assert.True(english.TryGetValue(key, out var original), $"{key} has no English text.");
            Assert.True(Places(text).SetEquals(Places(original)), $"{language}, {key}: {text}");
            _ = string.Format(text, [.. Enumerable.Range(0, 9).Cast<object>()]);
        }

        static HashSet<string> Places(string text) => [.. Regex.Matches(text, @"\{\d|<[^>]+>").Select(match => match.Value)];
    }
}
