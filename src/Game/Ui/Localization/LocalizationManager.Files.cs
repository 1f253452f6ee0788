using System.Text.Json;

namespace Torvane.Localization;

// A language is a folder of texts with one file for each folder of the game, so that two people who write texts do not meet.
public sealed partial class LocalizationManager
{
    /// <summary>Where the languages lie. Those of another folder are read when next asked for.</summary>
    internal static string folder
    {
        get;
        set => (field, localizedText, localizedTextEng) = (value, null, null);
    } = Path.Combine(Content.Folder, "texts");

    /// <summary>Makes a language the current one, unless it has no texts.</summary>
    public static void LoadLocalizedText(string jsonFileName)
    {
        var read = jsonFileName == nameof(LanguageSetting.English) ? localizedTextEng : _LoadLocalizedText(jsonFileName);
        if (read.Count > 0)
        {
            var (before, numbers) = (localizedText, Numbers);
            localizedText = read;
            Font.Language = codes[LanguageIndex()];
            Numbers = NumbersOf(Font.Language);
            if (before != null)
                TellScreens(before, numbers);
            OnLanguageSettingChangeEvent?.Invoke();
        }
        isReady = true;
    }

    /// <summary>All texts of a language. Of two with the same key the first one counts.</summary>
    public static Dictionary<string, string> _LoadLocalizedText(string jsonFileName)
    {
        var texts = new Dictionary<string, string>();
        var language = Path.Combine(folder, jsonFileName ?? "");
        if (string.IsNullOrEmpty(jsonFileName) || !Directory.Exists(language))
        {
            Log.Error("Can not find file!" + jsonFileName);
            return texts;
        }
        foreach (var file in Directory.EnumerateFiles(language, "*.json").Order(StringComparer.Ordinal))
            try
            {
                using var read = JsonDocument.Parse(File.ReadAllBytes(file));
                foreach (var entry in read.RootElement.EnumerateObject())
                    texts.TryAdd(entry.Name, entry.Value.GetString());
            }
            catch (JsonException exception)
            {
                Log.Error(exception, $"Reading the texts in {file}");
            }
        return texts;
    }
}
