using System.Globalization;
using System.Text.Json;

namespace Torvane;

/// <summary>Tuning values that the makers send to single players in exchange for a short profile. They win over every other source.</summary>
public static class ZELRemoteConfig
{
    const string DataKey = "remoteData", LastReadKey = "lastRead3", DayFormat = "d MMM yyyy";

    public static Dictionary<string, object> data = [];

    /// <summary>Takes over what was received last. A text that is no JSON object changes nothing.</summary>
    public static void Init()
    {
        var text = WKEncryptedData.GetString(DataKey);
        if (text == "")
            return;
        try
        {
            using var json = JsonDocument.Parse(text);
            if (json.RootElement.ValueKind == JsonValueKind.Object)
                data = json.RootElement.EnumerateObject().ToDictionary(member => member.Name, member => Plain(member.Value));
        }
        catch (JsonException failure)
        {
            Log.Error(failure, "reading the makers' remote data");
        }
    }

    /// <summary>Sends the profile, at most once in a run. The answer counts from then on, and in the next run from its start.</summary>
    public static void Ask()
    {
        const int TimeLimit = 10;
        if (!IsDuractionPassed(0))
            return;
        RequestBehaviour.PostRequest(new ReadAppsflyerUserInfoRequest
        {
            cusUId = SyncUtils.GetDeviceId(),
            vip = DecodeData.Get(GAMESTATE.VIP),
            cp = new CombatPowerManager().CalculateTotalCP(),
            level = DecodeData.Get(GAMESTATE.LEVEL),
        }, static reply => OnLoadConversionData(reply.status == Reply.OK ? reply.info : null, reply.status == Reply.OK ? reply.remoteCfg : ""), TimeLimit);
    }

    public static void OnLoadConversionData(AppsflyerUserInfo userInfo, string remoteConfig)
    {
        if (userInfo != null)
        {
            WKEncryptedData.SetString("afcc", userInfo.country_code);
            WKEncryptedData.SetString("afit", userInfo.install_time.ToString(CultureInfo.InvariantCulture));
            WKEncryptedData.SetString("afid", userInfo.appsflyer_device_id);
        }
        SaveData(remoteConfig);
    }

    public static void SaveData(string text)
    {
        WKEncryptedData.SetString(DataKey, text);
        Init();
    }

    public static bool ContainKey(RemoteConfigKey key) => data.ContainsKey(key.ToString());

    public static object GetValue(RemoteConfigKey key) => data[key.ToString()];

    /// <summary>True when the last profile was sent more than so many days ago; today then counts as the last time.</summary>
    public static bool IsDuractionPassed(float day)
    {
        var last = WKEncryptedData.GetString(LastReadKey, DateTime.MinValue.ToString(DayFormat, CultureInfo.InvariantCulture));
        WKDebug.Log(DevId.Quessa, "----last:" + last);
        var now = ItemManager.Now;
        _ = DateTime.TryParseExact(last, DayFormat, CultureInfo.InvariantCulture, default, out var lastDay);
        if ((now - lastDay).TotalDays is var past && past >= 0 && past <= day)
            return false;
        WKEncryptedData.SetString(LastReadKey, now.ToString(DayFormat, CultureInfo.InvariantCulture));
        return true;
    }

    static object Plain(JsonElement value) => value.ValueKind switch
    {
        JsonValueKind.True => true,
        JsonValueKind.False => false,
        JsonValueKind.Number => value.TryGetInt32(out var whole) ? (object)whole : value.GetSingle(),
        _ => value.ToString(),
    };
}
