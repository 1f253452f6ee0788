using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Torvane.Engine;

/// <summary>A screen that nobody sees, for a machine without one and for tests that click. It ends with its last window.</summary>
static class VirtualScreen
{
    /// <summary>The display's name for other programs, like ":99".</summary>
    public static string Display { get; private set; }

    public static bool IsNeeded => OperatingSystem.IsLinux() && Display == null
        && string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY"))
        && string.IsNullOrEmpty(Environment.GetEnvironmentVariable("WAYLAND_DISPLAY"));

    /// <summary>Starts one; windows opened from now on appear there.</summary>
    public static void Start()
    {
        var start = new ProcessStartInfo("Xvfb", ["-displayfd", "1", "-terminate", "-screen", "0", "1280x1400x24"])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        try
        {
            using var server = Process.Start(start);
            Display = ":" + server.StandardOutput.ReadLine();
        }
        catch (System.ComponentModel.Win32Exception)
        {
            throw new InvalidOperationException("There is no display, and no Xvfb to stand in for one: apt-get install xvfb");
        }
        // The window library reads the process's real environment, which .NET only copies.
        SetEnvironment("DISPLAY", Display, 1);
        SetEnvironment("WAYLAND_DISPLAY", "", 1);
    }

    /// <summary>The server went with the window, its last guest.</summary>
    public static void End() => Display = null;

    [DllImport("libc", EntryPoint = "setenv")]
    static extern int SetEnvironment(string name, string value, int overwrite);
}
