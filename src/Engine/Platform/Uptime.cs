using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Torvane.Engine;

/// <summary>How long the machine has been on. It goes on while the machine sleeps, and no setting of the date changes it.</summary>
public static class Uptime
{
    /// <summary>The system's numbers for two clocks: one that goes on in sleep, as the usual ones do not, and the one of this thread's work.</summary>
    static readonly (int Machine, int Thread) clocks = OperatingSystem.IsMacOS() ? (4, 16) : (7, 3);

    [StructLayout(LayoutKind.Sequential)]
    struct Moment
    {
        public nint Seconds, Nanoseconds;
    }

    public static double Seconds => Read(clocks.Machine);

    /// <summary>For how long a processor has worked for this thread, whoever else keeps it busy. Windows tells the time that has passed.</summary>
    internal static double Worked => Read(clocks.Thread);

    /// <summary>Windows has one counter, which goes on in sleep. Its count of milliseconds takes 15 at a time, as long as a frame.</summary>
    static double Read(int clock) =>
        !OperatingSystem.IsWindows() && clock_gettime(clock, out var now) == 0 ? now.Seconds + now.Nanoseconds * 1e-9
        : Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;

    [DllImport("libc")]
    static extern int clock_gettime(int clock, out Moment now);
}
