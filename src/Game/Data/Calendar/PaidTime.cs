namespace Torvane;

/// <summary>
/// Hours that were paid for. What a clock that was ahead has ended goes on once it is right, and what was bought while it was ahead begins then.
/// </summary>
static class PaidTime
{
    /// <param name="end">The key of the moment at which they are over.</param>
    public static TimeSpan Left(string end)
    {
        var most = TimeSpan.FromSeconds(WKEncryptedData.GetInt(end + "Seconds", setDefault: false));
        var left = Until(end);
        if (most == TimeSpan.Zero || left <= most)
            return left > TimeSpan.Zero ? left : TimeSpan.Zero;
        // They were bought while the clock was ahead. The moment itself stays, as it may be this clock that is wrong.
        var other = end + "Again";
        if (WKEncryptedData.GetString(other) == "" || Until(other) > most)
            ItemManager.WriteTimestamp(other, ItemManager.Now + most);
        return Until(other) is { Ticks: > 0 } again ? again : TimeSpan.Zero;
    }

    public static void Begin(string end, TimeSpan time)
    {
        ItemManager.WriteTimestamp(end, ItemManager.Now + time);
        WKEncryptedData.SetInt(end + "Seconds", (int)time.TotalSeconds);
        WKEncryptedData.SetString(end + "Again", "");
    }

    static TimeSpan Until(string moment) => ItemManager.ReadTimestamp(moment, ItemManager.Now) - ItemManager.Now;
}
