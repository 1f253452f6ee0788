namespace Torvane;

/// <summary>What the machine says of the time. Only the trusted clock asks; a test replaces all three.</summary>
public static class MachineClock
{
    /// <summary>The date as the player has set it.</summary>
    public static Func<DateTime> UtcNow = () => DateTime.UtcNow + LaunchOptions.Current.Ahead;

    /// <summary>Seconds since some moment, which no setting changes.</summary>
    public static Func<double> Elapsed = () => Uptime.Seconds;

    /// <summary>How far the player's clock is ahead of UTC.</summary>
    public static Func<TimeSpan> Offset = () => TimeZoneInfo.Local.GetUtcOffset(UtcNow());
}
