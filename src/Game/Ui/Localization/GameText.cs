using System.Globalization;

namespace Torvane.Localization;

/// <summary>Short names for what every screen writes. All of the game can call them as they stand.</summary>
public static class GameText
{
    public static string Text(string key) => LocalizationManager.GetLocalizedValue(key);

    public static string Text(LocalizationKey key) => LocalizationManager.GetLocalizedValue(key);

    /// <inheritdoc cref="LocalizationManager.GetLocalizedValue(string, object[])"/>
    public static string Text(string key, params object[] values) => LocalizationManager.GetLocalizedValue(key, values);

    /// <summary>12,500, whatever the language.</summary>
    public static string Grouped(long number) => number.ToString("N0", CultureInfo.InvariantCulture);
}
