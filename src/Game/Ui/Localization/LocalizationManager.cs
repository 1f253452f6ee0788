using System.Globalization;

namespace Torvane.Localization;

public delegate void OnLanguageChangeDelegate();

/// <summary>
/// The texts of the game in the player's language, English where that has none: <c>GetLocalizedValue("txt_level_x", 9)</c>. What a label got from here
/// follows a change of the language by itself, so put a number or a second text in as an argument instead of joining them.
/// </summary>
public sealed partial class LocalizationManager : TSingleton<LocalizationManager>
{
    /// <summary>What a key gives that no language has.</summary>
    public const string missingTextString = "Localized text not found";

    /// <summary>What the languages call themselves, for choosers.</summary>
    public static readonly string[] languageName =
    [
        "English", "Bahasa Indonesia", "Português", "日本語", "中文", "Español", "Русский", "한국어", "Italiano", "Deutsch", "Français", "Tiếng Việt",
        "ไทย", "Türkçe", "العربية",
    ];

    static readonly string[] codes = ["en", "id", "pt", "ja", "zh", "es", "ru", "ko", "it", "de", "fr", "vi", "th", "tr", "ar"];

    static Dictionary<string, string> localizedText, localizedTextEng;

    /// <summary>How the player's language writes numbers. What is stored or sent is written alike everywhere, and goes without it.</summary>
    public static NumberFormatInfo Numbers { get; private set; } = NumberFormatInfo.InvariantInfo;

    /// <summary>Raised when the screens already show the new language, for those who put texts together themselves.</summary>
    public static event OnLanguageChangeDelegate OnLanguageSettingChangeEvent;

    /// <summary>The texts have been read. Whoever asks for one earlier has them read at once.</summary>
    public static bool isReady { get; private set; }

    public static string GetLocalizedValue(string key)
    {
        if (Has(key, out var text))
            return text;
        if (WKDebugHotkey.instance != null && WKDebugSetup.logRepeats)
            Log.Warn("Can not find localized text with key: " + key);
        return missingTextString;
    }

    /// <summary>
    /// The values stand where the text says {0}, {1} and so on. A language that needs another text for 1 has it under the same key with "_one".
    /// </summary>
    public static string GetLocalizedValue(string key, params object[] replaceValues) =>
        Fill(GetLocalizedValue(replaceValues is [1, ..] && Has(key, out var all, out _) && all.ContainsKey(key + "_one") ? key + "_one" : key),
            key, replaceValues);

    public static string GetLocalizedValue(LocalizationKey key) => GetLocalizedValue(key.ToString());

    public static string GetLocalizedValue(LocalizationKey key, params object[] replaceValues) => GetLocalizedValue(key.ToString(), replaceValues);

    public static string GetLocalizedValueWithDefault(string key, string placeholder) =>
        GetLocalizedValue(key) is { Length: > 0 } text and not missingTextString ? text : placeholder;

    public static string GetLocalizedValueWithDefault(string key, string placeholder, params object[] replaceValues) =>
        Fill(GetLocalizedValueWithDefault(key, placeholder), key, replaceValues);

    /// <summary>A <see cref="LanguageSetting"/>, or -1 before the first start.</summary>
    public static int GetLanguage() => WKEncryptedData.GetInt("Language", -1);

    public static void SetLanguage(int index) => WKEncryptedData.SetInt("Language", index);

    public static void ChangeLaguage(LanguageSetting lang)
    {
        Open();
        SetLanguage((int)lang);
        ReloadLanguageData();
    }

    public static void ReloadLanguageData() => LoadLocalizedText(LanguageName());

    /// <summary>The player's language; at the very first start that of his machine.</summary>
    public static string LoadLanguageSetting()
    {
        CheckDeviceSetting();
        return LanguageName();
    }

    public static void CheckDeviceSetting()
    {
        if (GetLanguage() == -1)
            SetLanguage((int)(GAMESTATE.CHINA_VERSION ? LanguageSetting.Chinese : DeviceLanguage()));
    }

    protected override void OnBegin() => Open();

    static void Open()
    {
        if (localizedTextEng != null)
            return;
        localizedTextEng = _LoadLocalizedText(nameof(LanguageSetting.English));
        LoadLocalizedText(LoadLanguageSetting());
    }

    /// <summary>Thai players begin in English.</summary>
    static LanguageSetting DeviceLanguage()
    {
        var language = (LanguageSetting)codes.IndexOf(CultureInfo.CurrentUICulture.TwoLetterISOLanguageName);
        return language is < 0 or LanguageSetting.Thai ? LanguageSetting.English : language;
    }

    static int LanguageIndex() => GetLanguage() is var index && index >= 0 && index < codes.Length ? index : 0;

    static string LanguageName() => ((LanguageSetting)LanguageIndex()).ToString();

    static bool Has(string key, out string text) => Has(key, out _, out text);

    /// <param name="texts">Those of the language that has it.</param>
    static bool Has(string key, out Dictionary<string, string> texts, out string text)
    {
        Open();
        texts = localizedText?.ContainsKey(key) == true ? localizedText : localizedTextEng;
        return texts.TryGetValue(key, out text);
    }

    static string Fill(string text, string key, object[] values)
    {
        try
        {
            var filled = KoreanEndings.Choose(string.Format(Numbers, text, values));
            return Has(key, out _)
                ? Follow(filled, again => GetLocalizedValue(key, Array.ConvertAll(values, value => value is string part ? again(part) : value)))
                : filled;
        }
        catch (FormatException mistake)
        {
            Log.Error(mistake, $"Filling in the text \"{key}\"");
            return text;
        }
    }
}
