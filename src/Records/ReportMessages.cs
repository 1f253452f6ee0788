namespace Torvane;

/// <summary>The requests of the makers' report service. Only the numbers travel.</summary>
public enum ZRRequestType
{
    PING = 1, USER_RETENTION = 2, USER_ACTIVITY = 3, FIRST_OPEN = 4, SESSION_START = 5, USER_ENGAGEMENT = 6, USER_DEBUG_LOG = 7,
    READ_APPSFLYER_USER_INFO = 2000,
}

/// <summary>A short profile, for which the makers send tuning values of this player's own.</summary>
public class ReadAppsflyerUserInfoRequest() : ZRBaseRequest<ReadAppsflyerUserInfoResponse>(ZRRequestType.READ_APPSFLYER_USER_INFO)
{
    public string cusUId;
    public int vip, cp, level;
}

public class ReadAppsflyerUserInfoResponse : ZRBaseResponse
{
    public AppsflyerUserInfo info;

    /// <summary>A JSON object of values, by the names of their keys.</summary>
    public string remoteCfg = "";
}

/// <summary>How this device came to the game.</summary>
public class AppsflyerUserInfo
{
    public string appsflyer_device_id, attribution_type, af_cost_model;
    public float af_cost_value;
    public string af_cost_currency, platform, app_version, country_code, selected_currency, campaign, media_source, advertising_id, af_siteid, af_ad,
        af_ad_id, af_ad_type, af_adset, af_adset_id, af_c_id, af_channel;
    public bool is_retargeting;
    public long click_time, download_time, install_time, event_time;
    public int campaign_type;
}
