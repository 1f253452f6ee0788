namespace Torvane;

/// <summary>The texts of the game in the player's language.</summary>
[StandIn]
public static partial class LocalizationManager
{
    public static string GetLocalizedValue(string key) => key;

    public static string GetLocalizedValue(string key, params object[] replaceValues) => $"{key} {string.Join(' ', replaceValues)}";
}
