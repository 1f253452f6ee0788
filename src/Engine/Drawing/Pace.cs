using System.Diagnostics;

namespace Torvane.Engine;

/// <summary>How many pictures the machine manages in a second of its own time. Only what is seen may depend on it.</summary>
public static class Pace
{
    const int Slow = 45;

    static long since;
    static int drawn;

    /// <summary>In the last second; 0 while nobody knows.</summary>
    public static int Pictures { get; private set; }

    /// <summary>So many seconds in a row were slow ones.</summary>
    internal static int SlowSeconds { get; private set; }

    internal static void Count()
    {
        drawn++;
        var took = Stopwatch.GetElapsedTime(since).TotalSeconds;
        if (took < 1)
            return;
        // It stood still meanwhile, or the player was in another window, where a few are enough.
        Pictures = took < 2 && Frame.HasFocus ? (int)Math.Round(drawn / took) : 0;
        SlowSeconds = Pictures is > 0 and < Slow ? SlowSeconds + 1 : 0;
        (since, drawn) = (Stopwatch.GetTimestamp(), 0);
    }
}
