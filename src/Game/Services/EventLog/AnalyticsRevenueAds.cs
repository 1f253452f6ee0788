using System.Globalization;

namespace Torvane;

/// <summary>An advertisement that was seen, and what it earned.</summary>
public class ImpressionData
{
    public string CountryCode, NetworkName, AdUnitIdentifier, Placement, AdFormat;

    /// <summary>In dollars.</summary>
    public double Revenue;
}

public enum AdFormatZEL { interstitial, video_rewarded }

/// <summary>Tells what advertisements earn.</summary>
public static class AnalyticsRevenueAds
{
    const string Platform = "torvane", Revenue = "revenueAd", Login = "time_login_check_rev";

    public static void SendEvent(ImpressionData seen, string name) =>
        EventLog.Add(name, ("ad_platform", Platform), ("ad_source", seen.NetworkName), ("ad_unit_name", seen.AdUnitIdentifier),
        ("currency", "USD"), ("value", seen.Revenue), ("placement", seen.Placement), ("country_code", seen.CountryCode), ("ad_format", seen.AdFormat));

    public static double GetRevenueCache(AdFormatZEL format) => Prefs.GetFloat(Revenue + format);

    public static void SetRevenueCache(AdFormatZEL format, double revenue) => Prefs.SetFloat(Revenue + format, (float)revenue);

    public static string GetTimeLogin(AdFormatZEL format) =>
        Prefs.GetString(Login + format) is { Length: > 0 } time ? time : TimeFromToGoogle.Now.ToString(CultureInfo.InvariantCulture);

    public static void SetTimeLogin(AdFormatZEL format, string time) => Prefs.SetString(Login + format, time);

    /// <summary>So many days have gone by since the day of that time began. A time that cannot be read is long ago.</summary>
    public static bool CheckConditionDay(string time, int maxDays) => !string.IsNullOrEmpty(time)
        && (!DateTime.TryParse(time, CultureInfo.InvariantCulture, out var day) || TimeFromToGoogle.Now - day.Date >= TimeSpan.FromDays(maxDays));
}
