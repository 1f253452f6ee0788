using System.Globalization;

namespace Torvane;

/// <summary>
/// The time that daily resets, events and energy go by: UTC plus one offset. It is the machine's until a public web server
/// or the game service has told a better one, which then runs on whatever the player does to his clock.
/// </summary>
public sealed class TimeFromToGoogle : TSingleton<TimeFromToGoogle>
{
    const int MAX_RETRY = 5;
    const float requestTimeDelay = 5, TimeLimit = 4; // seconds
    const double HeaderPrecision = 2; // seconds; the header has no fractions, and the answer takes its way
    const int NotRead = int.MaxValue, SummerTime = 3600; // seconds
    const long LatestTime = 4_102_444_800_000; // the year 2100, in milliseconds since 1970
    const string UtcDifKey = "UtcDif";

    /// <summary>Any server that tells the date with its answer.</summary>
    public const string TimeServer = "https://www.google.com/";

    static DateTime GoogleTimeGMT;
    static double googleFetchTimeSinceStartUp;
    static long zelTimestamp; // milliseconds since 1970, 0 for none
    static double zelFetchTimeSinceStartUp;
    static int retryCount;
    static int savedOffset = NotRead;

    Routine asking;

    public static TimeType timeType { get; private set; }

    /// <summary>Whether another source than the machine has told the time.</summary>
    public static bool hasTimeGoogle => timeType != TimeType.Local;

    /// <summary>True while an answer may still come.</summary>
    public bool IsAsking => asking is { Ended: false };

    public static DateTime UtcNow
    {
        get
        {
            if (!hasInstance && !Scenes.Unloading)
                _ = Instance;
            return hasTimeGoogle ? GoogleTimeGMT.AddSeconds(MachineClock.Elapsed() - googleFetchTimeSinceStartUp) : MachineClock.UtcNow();
        }
    }

    /// <summary>The player's time of day, wherever the machine stands.</summary>
    public static DateTime Now => UtcNow.AddSeconds(utcDif);

    /// <summary>Seconds from UTC to the player's time. Writing the largest number takes the machine's own.</summary>
    public static int utcDif
    {
        get
        {
            if (ExtraConfig.instance.tz != -100)
                return ExtraConfig.instance.tz * 3600;
            if (savedOffset == NotRead)
                savedOffset = ReadOffset();
            return savedOffset;
        }
        set
        {
            savedOffset = value == NotRead ? MachineOffset : value;
            WKEncryptedData.SetInt(UtcDifKey, savedOffset);
        }
    }

    static int MachineOffset => (int)MachineClock.Offset().TotalSeconds;

    /// <summary>
    /// Summer time comes and goes, and counts from the next start that does not lead back to yesterday by it. Who travels keeps the days of his home, or he
    /// would lose one, and the energy that grew on the way.
    /// </summary>
    static int ReadOffset()
    {
        var (saved, here, now) = (WKEncryptedData.GetInt(UtcDifKey, MachineOffset), MachineOffset, UtcNow);
        if (saved == here || Math.Abs((long)here - saved) > SummerTime || now.AddSeconds(here).Date < now.AddSeconds(saved).Date)
            return saved;
        WKEncryptedData.SetInt(UtcDifKey, here);
        EnergyTimeManager.Shift(here - saved);
        return here;
    }

    /// <summary>Takes the time of the game service's latest answer, for when no web server tells one.</summary>
    public static void SetZelTime(long timestamp)
    {
        if (timestamp is < 0 or > LatestTime)
            return;
        zelTimestamp = timestamp;
        zelFetchTimeSinceStartUp = MachineClock.Elapsed();
        if (WKDebugSetup.logRepeats)
            WKDebug.Log(Cyan, $"[GGT] Set zel time: {timestamp}");
        if (!hasTimeGoogle && retryCount > MAX_RETRY)
            UseZelTime();
    }

    public static void WriteTimeStamp(string key, DateTime time) =>
        WKEncryptedData.SetString(key, time.ToBinary().ToString(CultureInfo.InvariantCulture));

    /// <summary>A time that nobody can have written, or that leaves no room to reckon with, counts as none.</summary>
    public static DateTime ReadTimeStamp(string key, DateTime defaultValue) => Parse(WKEncryptedData.GetString(key, "0"), defaultValue);

    internal static DateTime Parse(string text, DateTime defaultValue)
    {
        const long Ticks = 0x3FFF_FFFF_FFFF_FFFF; // the other bits tell the kind of time
        if (!long.TryParse(text, CultureInfo.InvariantCulture, out var stamp)
            || stamp == 0 || (stamp & Ticks) > DateTime.MaxValue.Ticks)
            return defaultValue;
        var time = DateTime.FromBinary(stamp);
        return time.Year is > 1 and < 9000 ? time : defaultValue;
    }

    /// <summary>Asks for the time, now or in some seconds, unless it is known.</summary>
    public void RequestTimeGoogle(bool delay)
    {
        if (hasTimeGoogle)
            return;
        Halt(asking);
        asking = Run(Ask(delay));
    }

    protected override void OnWake()
    {
        Host.Keep();
        RequestTimeGoogle(false);
    }

    /// <summary>Without a network it tries on for ever, which costs none of the requests that a run has.</summary>
    static IEnumerator<Wait> Ask(bool delay)
    {
        for (; !hasTimeGoogle && retryCount <= MAX_RETRY; delay = true)
        {
            if (delay)
                yield return Wait.Real(requestTimeDelay);
            if (!Web.Reachable)
                continue;
            retryCount++;
            var request = Web.Get(TimeServer, timeout: TimeLimit);
            yield return request;
            if (DateTime.TryParseExact(request.Reply.Header("date"), "ddd, dd MMM yyyy HH:mm:ss 'GMT'", CultureInfo.InvariantCulture,
                DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var told))
                Use(told, TimeType.Google);
            else if (zelTimestamp != 0)
                UseZelTime();
        }
    }

    static void UseZelTime() =>
        Use(DateTime.UnixEpoch.AddMilliseconds(zelTimestamp).AddSeconds(MachineClock.Elapsed() - zelFetchTimeSinceStartUp), TimeType.Zel);

    static void Use(DateTime told, TimeType source)
    {
        // Where the machine's clock is right, the time goes on without a step.
        var machine = MachineClock.UtcNow();
        GoogleTimeGMT = Math.Abs((told - machine).TotalSeconds) <= HeaderPrecision ? machine : told;
        googleFetchTimeSinceStartUp = MachineClock.Elapsed();
        timeType = source;
        WKDebug.Log(Cyan, $"[GGT] Got {source} time: {told:u}; the machine's: {machine:u}");
    }

    static readonly Color Cyan = new(0, 1, 1);
}
