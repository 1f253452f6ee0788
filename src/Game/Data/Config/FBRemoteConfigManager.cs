using System.Globalization;
using System.Text.Json;

namespace Torvane;

/// <summary>
/// Named tuning values: those that the makers sent this player (<see cref="ZELRemoteConfig"/>), else those of the file "remoteConfig" on the
/// resource host, else those that ship with the game.
/// </summary>
public static class FBRemoteConfigManager
{
    /// <summary>What <see cref="RemoteConfigKey.spend_users_show_ads_handler"/> says of a player who has spent nothing.</summary>
    public const string DEFAUT_SHOW_ADS_HANDLER = "ninnin";

    const string File = "remoteConfig";

    static readonly Dictionary<string, JsonElement> defaults = ConfigJson.Shipped<Dictionary<string, JsonElement>>("RemoteConfig");

    static Dictionary<string, JsonElement> fetched = [];

    /// <summary>True once the first fetch has ended, whatever came of it.</summary>
    public static bool IsInit { get; private set; }

    public static Dictionary<string, object> InitDefault() => defaults.ToDictionary(static pair => pair.Key, static pair => (object)pair.Value.ToString());

    public static void InitRemoteConfig(int reloadCycleInDay = 0, Action OnFetchCompleted = null)
    {
        WKDebug.Log(DevId.NONE, "Fetching data...");
        ResourceHost.Get(File, text =>
        {
            Read(text);
            IsInit = true;
            OnFetchCompleted?.Invoke();
        });
    }

    public static string GetStringValue(RemoteConfigKey key) => Get(key, "", text => text);

    public static bool GetBoolValue(RemoteConfigKey key) => Get(key, false, text => text is "1" || text.Equals("true", StringComparison.OrdinalIgnoreCase));

    /// <summary>A value beyond 32 bits keeps its low ones.</summary>
    public static int GetIntValue(RemoteConfigKey key) => Get(key, 0, text => unchecked((int)long.Parse(text, CultureInfo.InvariantCulture)));

    public static float GetFloatValue(RemoteConfigKey key) => Get(key, 0f, text => float.Parse(text, CultureInfo.InvariantCulture));

    /// <summary>A value without a key of its own, as text; empty where there is none.</summary>
    internal static string Find(string name) => $"{fetched.GetValueOrDefault(name, defaults.GetValueOrDefault(name))}";

    public static bool IsSpendUserGroup() => GetStringValue(RemoteConfigKey.spend_users_show_ads_handler) != DEFAUT_SHOW_ADS_HANDLER;

    public static bool IsPredictSpendUser() => GetIntValue(RemoteConfigKey.spend_user) == 1;

    public static bool IsPredictNotSpendUser() => GetIntValue(RemoteConfigKey.not_spend_user) == 1;

    public static bool IsLocalSpendUser() => DecodeData.Get(GAMESTATE.VIP) != 0;

    /// <summary>The makers' value counts only in the asked type. What cannot be read is <paramref name="error"/>.</summary>
    static T Get<T>(RemoteConfigKey key, T error, Func<string, T> parse)
    {
        if (ZELRemoteConfig.ContainKey(key))
            return ZELRemoteConfig.GetValue(key) is T value ? value : error;
        try
        {
            var name = key.ToString();
            return parse((fetched.TryGetValue(name, out var served) ? served : defaults[name]).ToString());
        }
        catch (Exception failure) when (failure is FormatException or OverflowException)
        {
            return error;
        }
    }

    static void Read(string text)
    {
        if (string.IsNullOrEmpty(text))
            return;
        try
        {
            fetched = ConfigJson.Read<Dictionary<string, JsonElement>>(text) ?? [];
        }
        catch (JsonException failure)
        {
            Log.Error(failure, "reading the remote configuration");
        }
    }
}
