namespace Torvane;

/// <summary>The window in which free duels are flown in ships by chance. It follows the service's schedule and the trusted clock.</summary>
public static class PVPRandomModeController
{
    const long Longest = 366L * 24 * 3_600_000;

    static DateTime turns;
    static bool wasOnline;

    public static bool isInit { get; private set; }

    public static bool isOnline => isInit && wasOnline == turns > TimeFromToGoogle.UtcNow;

    /// <summary>Until it closes, or opens.</summary>
    public static TimeSpan Left => turns - TimeFromToGoogle.UtcNow;

    /// <param name="remainTimeMs">Until it closes, or opens.</param>
    public static void Init(bool isOnline, long remainTimeMs) =>
        (isInit, wasOnline, turns) = (true, isOnline, TimeFromToGoogle.UtcNow.AddMilliseconds(Math.Clamp(remainTimeMs, 0, Longest)));
}
