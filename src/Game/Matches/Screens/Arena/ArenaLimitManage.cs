namespace Torvane;

/// <summary>Whoever has won twelve times has seen the arena for today.</summary>
public static class ArenaLimitManage
{
    const string Enabled = "arenaEnable", Closed = "arenaClosed";

    /// <summary>Closed until the next midnight of the world.</summary>
    public static bool IsCanPlay() =>
        WKEncryptedData.GetInt(Enabled, 1) == 1 || ItemManager.ReadTimestamp(Closed, DateTime.MinValue).Date != TimeFromToGoogle.UtcNow.Date;

    public static TimeSpan Left => TimeFromToGoogle.UtcNow.Date.AddDays(1) - TimeFromToGoogle.UtcNow;

    public static void EnablePlay() => WKEncryptedData.SetInt(Enabled, 1);

    public static void PreventPlay()
    {
        WKEncryptedData.SetInt(Enabled, 0);
        ItemManager.WriteTimestamp(Closed, TimeFromToGoogle.UtcNow);
    }
}
