using System.Globalization;

namespace Torvane;

/// <summary>
/// All of the player's progress: fractions, whole numbers and texts by key. In memory it is this record, on the disk one enciphered text.
/// Setters change the record and ask for a save; see <see cref="Save"/> for when it is written. The first use opens the store.
/// </summary>
public partial class WKEncryptedData
{
    public Dictionary<string, float> floats = [];
    public Dictionary<string, int> ints = [];
    public Dictionary<string, string> strings = [];

    /// <summary>What the world on this machine remembers of the player, as JSON. Null until it has met him.</summary>
    public string world;

    /// <summary>When it was last written, in milliseconds since 1970; 0 for never.</summary>
    public long lastWrite;

    /// <summary>What stands before the keys of numbers where those of texts are among them.</summary>
    internal const char Whole = '#', Fraction = '~';

    /// <summary>Hears of each key before it is written.</summary>
    internal static Action<string> changing;

    static WKEncryptedData data;

    public static WKEncryptedData encData => data ?? Open();

    // A default that a read gives is kept, so that the key is there from then on. What is not encrypted lives in the plain preferences.

    public static int GetInt(string key, int defaultValue = 0, bool encrypted = true, bool setDefault = true)
    {
        if (!encrypted)
            return Prefs.GetInt(key, defaultValue);
        if (encData.ints.TryGetValue(key, out var value))
            return value;
        if (setDefault)
            encData.ints[key] = defaultValue;
        return defaultValue;
    }

    public static float GetFloat(string key, float defaultValue = 0, bool encrypted = true)
    {
        if (!encrypted)
            return Prefs.GetFloat(key, defaultValue);
        return encData.floats.TryGetValue(key, out var value) ? value : encData.floats[key] = defaultValue;
    }

    public static string GetString(string key, string defaultValue = "", bool encrypted = true)
    {
        if (!encrypted)
            return Prefs.GetString(key, defaultValue);
        return encData.strings.TryGetValue(key, out var value) ? value : encData.strings[key] = defaultValue;
    }

    public static bool GetBool(string key, bool defaultValue = false, bool encrypted = true, bool setDefault = true) =>
        GetInt(key, defaultValue ? 1 : 0, encrypted, setDefault) > 0;

    public static double GetDouble(string key, double defaultValue = 0, bool encrypted = true) =>
        double.TryParse(GetString(key, defaultValue.ToString(CultureInfo.InvariantCulture), encrypted), CultureInfo.InvariantCulture, out var value)
            ? value : defaultValue;

    public static void SetInt(string key, int value, bool encrypted = true, bool save = true, bool skipSaveGap = false, bool removeOnDefault = false)
    {
        if (encrypted)
            changing?.Invoke(Whole + key);
        if (!encrypted)
            Prefs.SetInt(key, value);
        else if (value != 0 || !removeOnDefault || !encData.ints.Remove(key))
            encData.ints[key] = value;
        AfterChange(encrypted, save, skipSaveGap);
    }

    public static void SetFloat(string key, float value, bool encrypted = true, bool save = true, bool skipSaveGap = false)
    {
        if (encrypted)
            changing?.Invoke(Fraction + key);
        if (!encrypted)
            Prefs.SetFloat(key, value);
        else
            encData.floats[key] = value;
        AfterChange(encrypted, save, skipSaveGap);
    }

    public static void SetString(string key, string value, bool encrypted = true, bool save = true, bool skipSaveGap = false)
    {
        if (encrypted)
            changing?.Invoke(key);
        if (!encrypted)
            Prefs.SetString(key, value);
        else
            encData.strings[key] = value ?? "";
        AfterChange(encrypted, save, skipSaveGap);
    }

    public static void SetBool(string key, bool value, bool encrypted = true, bool save = true, bool skipSaveGap = false, bool removeOnDefault = false) =>
        SetInt(key, value ? 1 : 0, encrypted, save, skipSaveGap, removeOnDefault);

    public static void SetDouble(string key, double value, bool encrypted = true, bool save = true, bool skipSaveGap = false) =>
        SetString(key, value.ToString(CultureInfo.InvariantCulture), encrypted, save, skipSaveGap);

    public static void AddInt(string key, int value) => Stored.AddInt(key, value);

    public static void SetIntTemp(string key, int value) => SetInt(key, value);
    public static int GetIntTemp(string key, int defaultValue = 0) => GetInt(key, defaultValue);
    public static void SetFloatTemp(string key, float value) => SetFloat(key, value);
    public static float GetFloatTemp(string key, float defaultValue = 0) => GetFloat(key, defaultValue);
    public static void SetStringTemp(string key, string value) => SetString(key, value);
    public static string GetStringTemp(string key, string defaultValue = "") => GetString(key, defaultValue);

    public static bool HasKey(string key, bool encrypted = true) => encrypted
        ? encData.ints.ContainsKey(key) || encData.strings.ContainsKey(key) || encData.floats.ContainsKey(key)
        : Prefs.Has(key);

    /// <summary>Removes the key in every form. This alone asks for no save.</summary>
    public static void DeleteKey(string key)
    {
        encData.floats.Remove(key);
        encData.ints.Remove(key);
        encData.strings.Remove(key);
        Prefs.Delete(key);
    }

    /// <summary>Deletes the keys of all texts that begin so, and tells how many.</summary>
    public static int DeleteStringKeysStartingWith(string starter)
    {
        var keys = encData.strings.Keys.Where(key => key.StartsWith(starter, StringComparison.Ordinal)).ToList();
        keys.ForEach(DeleteKey);
        return keys.Count;
    }

    public static int GetStringKeysStartingWith(string starter) =>
        encData.strings.Keys.Count(key => key.StartsWith(starter, StringComparison.Ordinal));

    static void AfterChange(bool encrypted, bool save, bool skipSaveGap)
    {
        if (!save)
            return;
        if (encrypted)
            Save(checkLimit: !skipSaveGap);
        else
            Prefs.Save();
    }
}
