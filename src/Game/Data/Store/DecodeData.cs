namespace Torvane;

/// <summary>
/// Whole numbers that a glance at the store does not show: 32 times the value plus 5, in base 2. Most counters are stored so. Values run
/// from 0 to the largest int; a negative one reads as 0.
/// </summary>
public static class DecodeData
{
    /// <summary>Begins the keys of copies that the profile service keeps beside the player's own values.</summary>
    public const string PFON = "PFON_";

    /// <summary>The value of a key. A missing one is there from then on, empty.</summary>
    public static int Get(string key, int defaulValue = 0, bool encrypted = true) => _Get(key, defaulValue, encrypted);

    /// <summary>Stores a value and has it written at the end of the frame.</summary>
    public static void Set(string key, int value, bool skipSaveGap = true)
    {
        if (key is not (GAMESTATE.PIECE or GAMESTATE.CRYSTAl))
        {
            _Set(key, value, skipSaveGap);
            return;
        }
        // Beside a copy, the player's own value only rises.
        var current = _Get(key);
        if (Profile_Set(key, value, skipSaveGap: skipSaveGap) && value > current)
            _Set(key, value, skipSaveGap);
    }

    public static int _Get(string key, int defaulValue = 0, bool encrypted = true)
    {
        var text = WKEncryptedData.GetString(key, encrypted: encrypted);
        return text == "" ? defaulValue : DecodeValue(text);
    }

    public static void _Set(string key, int value, bool skipSaveGap = true) =>
        WKEncryptedData.SetString(key, EncodeValue(value), skipSaveGap: skipSaveGap);

    /// <summary>Writes the copy while copies are on, else the value itself. True for the copy.</summary>
    public static bool Profile_Set(string key, int value, int online = -1, bool skipSaveGap = true)
    {
        var isCopied = IsCopied(online);
        _Set(isCopied ? PFON + key : key, value, skipSaveGap);
        return isCopied;
    }

    public static int Profile_Get(string key, int online = -1) =>
        IsCopied(online) && _Get(PFON + key) is not 0 and var copy ? copy : _Get(key);

    public static string EncodeValue(int plainValue) => Convert.ToString(plainValue * 32L + 5, toBase: 2);

    public static int DecodeValue(string encodeValue)
    {
        if (string.IsNullOrEmpty(encodeValue))
            return 0;
        var number = 0L;
        foreach (var digit in encodeValue)
            number = number << 1 | (digit & 1L);
        return (int)Math.Clamp((number - 5) / 32, 0, int.MaxValue);
    }

    static bool IsCopied(int online)
    {
        var config = UpdateProfileBehaviour.GetConfig();
        return (online >= 0 || config.sOW) && !config.sHW;
    }
}
