using System.Text.Json;

namespace Torvane;

/// <summary>The few ways in which counters of the store change. "Code" is an encoded number, "Int" a plain one.</summary>
static class Stored
{
    static readonly Dictionary<(string, int), string> keys = [];

    /// <summary>The key of one of many, like "Ship7". Each is made once, as the signs on the home screen ask for hundreds of them every second.</summary>
    public static string KeyOf(string kind, int number) => keys.TryGetValue((kind, number), out var key) ? key : keys[(kind, number)] = kind + number;

    /// <summary>Stops at the largest number instead of turning negative.</summary>
    public static int Sum(int a, int b) => (int)Math.Clamp((long)a + b, int.MinValue, int.MaxValue);

    public static int AddCode(string key, int value, int fallback = 0)
    {
        var sum = Sum(DecodeData.Get(key, fallback), value);
        DecodeData.Set(key, sum);
        return sum;
    }

    /// <summary>Adds, where 0 clears.</summary>
    public static void AddOrClearCode(string key, int value) => DecodeData.Set(key, value == 0 ? 0 : Sum(DecodeData.Get(key), value));

    /// <summary>Counts one up whatever the value, where 0 starts anew.</summary>
    public static void CountCode(string key, int value, int most = int.MaxValue, int start = 0) =>
        DecodeData.Set(key, value == 0 ? start : Math.Min(Sum(DecodeData.Get(key, start), 1), most));

    public static void AddInt(string key, int value) => WKEncryptedData.SetInt(key, Sum(WKEncryptedData.GetInt(key), value));

    public static void AddOrClearInt(string key, int value) => WKEncryptedData.SetInt(key, value == 0 ? 0 : Sum(WKEncryptedData.GetInt(key), value));

    public static void CountInt(string key, int value) => WKEncryptedData.SetInt(key, value == 0 ? 0 : Sum(WKEncryptedData.GetInt(key), 1));

    /// <summary>A record that is kept as JSON. Null without one; a text that nobody can read is none from then on.</summary>
    public static T Read<T>(string key) where T : class
    {
        try
        {
            return WKEncryptedData.encData.strings.GetValueOrDefault(key) is { Length: > 0 } text
                ? JsonSerializer.Deserialize<T>(text, WKExtensionMethods.WithFields)
                : null;
        }
        catch (JsonException failure)
        {
            Log.Error(failure, "reading " + key);
            WKEncryptedData.SetString(key, "");
            return null;
        }
    }

    /// <summary>Runs a step that is due once for each player.</summary>
    public static void Once(string flag, Action step)
    {
        if (WKEncryptedData.GetInt(flag) != 0)
            return;
        step();
        WKEncryptedData.SetInt(flag, 1);
    }

    /// <summary>A list of names keeps what must not happen twice. False where this one is in it already.</summary>
    public static bool Note(string list, string name)
    {
        if (IsNoted(list, name))
            return false;
        WKEncryptedData.SetString(list, $"{WKEncryptedData.GetString(list)}{name}\n");
        return true;
    }

    /// <summary>What a calendar day brings once, wherever the clock has been in between. False where today has brought it.</summary>
    public static bool NoteDay(string list)
    {
        const int Known = 60, Length = 9;
        if (!Note(list, Today))
            return false;
        if (WKEncryptedData.GetString(list) is { Length: > Known * Length } days)
            WKEncryptedData.SetString(list, days[^(Known * Length)..]);
        return true;
    }

    public static bool IsDayNoted(string list) => IsNoted(list, Today);

    static string Today => $"{ItemManager.Now:yyyyMMdd}";

    public static void Strike(string list, string name) =>
        WKEncryptedData.SetString(list, $"\n{WKEncryptedData.GetString(list)}".Replace($"\n{name}\n", "\n")[1..]);

    public static bool IsNoted(string list, string name) => WKEncryptedData.GetString(list).Split('\n').Contains(name);
}
