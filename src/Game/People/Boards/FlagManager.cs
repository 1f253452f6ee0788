using System.Globalization;

namespace Torvane;

/// <summary>Countries by their two small letters: their names and flags, and which one the player's is. Nobody is asked: the system knows.</summary>
public static class FlagManager
{
    const string Unknown = "unknown", SavedKey = "countryCode", Folder = "flags";

    static readonly Lazy<HashSet<string>> flags = new(() => [.. PictureFolder.List(Folder)]);

    public static string GetMyContryCode() => GetSaveCountryCode() is { Length: > 0 } saved ? saved : SystemCountry();

    public static string GetMyContryName() => GetCountryNane(GetMyContryCode());

    public static Picture GetMyContryFlag() => GetCountryFlag(GetMyContryCode());

    /// <summary>A code that is none has the flag of nowhere.</summary>
    public static Picture GetCountryFlag(string code) => Atlas.Load($"{Folder}/{(flags.Value.Contains(code ?? "") ? code : Unknown)}");

    public static string GetSaveCountryCode() => WKEncryptedData.GetString(SavedKey);

    /// <summary>The player's own word on it counts more than the system's.</summary>
    public static void SaveCountryCode(string code)
    {
        GAMESTATE.Us.idCountry = code;
        WKEncryptedData.SetString(SavedKey, code);
    }

    public static string GetCountryNane(string code) => LocalizationManager.GetLocalizedValueWithDefault($"country_{code}", Unknown);

    static string SystemCountry()
    {
        var language = CultureInfo.CurrentUICulture;
        return language.IsNeutralCulture || language.Name == "" ? Unknown : new RegionInfo(language.Name).TwoLetterISORegionName.ToLowerInvariant();
    }
}
