using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Torvane.Engine;

/// <summary>How long the machine has been on. It goes on while the machine sleeps, and no setting of the date changes it.</summary>
public static class Uptime
{
    const int ThreadTime = 3;
    const int BootTime = 7; // the clock of that name in Linux; the usual ones stand still in sleep

    [StructLayout(LayoutKind.Sequential)]
    struct Moment
    {
        public nint Seconds, Nanoseconds;
    }

    public static double Seconds =>
        OperatingSystem.IsLinux() && clock_gettime(BootTime, out var now) == 0 ? now.Seconds + now.Nanoseconds * 1e-9 : Counted;

    /// <summary>For how long a processor has worked for this thread, whoever else keeps it busy.</summary>
    internal static double Worked =>
        OperatingSystem.IsLinux() && clock_gettime(ThreadTime, out var now) == 0 ? now.Seconds + now.Nanoseconds * 1e-9 : Counted;

    /// <summary>In Windows it goes on in sleep. The system's own count of milliseconds takes 15 at a time there, as long as a frame.</summary>
    static double Counted => Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;

    [DllImport("libc")]
    static extern int clock_gettime(int clock, out Moment now);
}
