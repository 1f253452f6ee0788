using System.Globalization;

namespace Torvane.Localization;

/// <summary>Short names for what every screen writes. All of the game can call them as they stand.</summary>
public static class GameText
{
    public static string Text(string key) => LocalizationManager.GetLocalizedValue(key);

    public static string Text(LocalizationKey key) => LocalizationManager.GetLocalizedValue(key);

    /// <inheritdoc cref="LocalizationManager.GetLocalizedValue(string, object[])"/>
    public static string Text(string key, params object[] values) => LocalizationManager.GetLocalizedValue(key, values);

    /// <inheritdoc cref="LocalizationManager.Written"/>
    public static string Text(Func<string> write) => LocalizationManager.Written(write);

    /// <param name="skin">0 is the ship itself.</param>
    public static string ShipName(int ship, int skin = 0) => Text($"txt_ship{ship}_skin{skin}");

    /// <inheritdoc cref="LocalizationManager.Capitals"/>
    public static string Capitals(string text) => LocalizationManager.Capitals(text);

    /// <summary>12,500, which a German reads as 12.500.</summary>
    public static string Grouped(long number) => number.ToString("N0", LocalizationManager.Numbers);

    /// <summary>2.5, which a German reads as 2,5.</summary>
    public static string Decimal(double number, string format = "0.#") => number.ToString(format, LocalizationManager.Numbers);

    /// <summary>Names one after another, with the comma of the player's language.</summary>
    public static string Listed(IEnumerable<string> names) => string.Join(Font.Language switch { "ja" or "zh" => "、", "ar" => "، ", _ => ", " }, names);

    /// <summary>The seconds that it takes to notice a text and to read it. A Chinese or Japanese sign is as good as three letters, a Korean one as two.</summary>
    public static float TimeToRead(string text) =>
        0.8f + text.RemoveColorTags().Sum(static sign => sign switch { < '\u2E80' => 0.067f, < '\uAC00' => 0.2f, _ => 0.125f });

    /// <summary>12/27/2026 11:31 PM, which a German reads as 27.12.2026 23:31, by the clock of the machine.</summary>
    public static string Dated(DateTime utc, bool withTime = true) =>
        utc.ToLocalTime().ToString(withTime ? "g" : "d", CultureInfo.GetCultureInfo(Font.Language))
            .Replace('\u202F', ' ').Replace("\u200F", ""); // the game's letters have neither
}
