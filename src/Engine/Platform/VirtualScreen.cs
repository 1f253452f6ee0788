using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Torvane.Engine;

/// <summary>A screen that nobody sees, for a machine without one and for tests that click. It ends with its last window.</summary>
static class VirtualScreen
{
    /// <summary>The display's name for other programs, like ":99".</summary>
    public static string Display { get; private set; }

    /// <summary>The window library speaks X11 alone, which a Wayland desktop understands, too.</summary>
    public static bool IsNeeded => OperatingSystem.IsLinux() && Display == null && !CanReachDisplay();

    /// <summary>Starts one; windows opened from now on appear there. False where the machine cannot.</summary>
    public static bool Start()
    {
        // A session of its own: Ctrl+C in the terminal would else end the screen under the game, before that has saved.
        var start = new ProcessStartInfo("setsid", ["Xvfb", "-displayfd", "1", "-terminate", "-screen", "0", "1280x1500x24"])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        try
        {
            using var server = Process.Start(start);
            if (server.StandardOutput.ReadLine() is not { } number)
                return false;
            Display = ":" + number;
        }
        catch (System.ComponentModel.Win32Exception)
        {
            return false;
        }
        // The window library reads the process's real environment, which .NET only copies.
        SetEnvironment("DISPLAY", Display, 1);
        return true;
    }

    /// <summary>The server went with the window, its last guest.</summary>
    public static void End() => Display = null;

    /// <summary>The window library would crash where this fails, too.</summary>
    public static bool HasGraphics()
    {
        if (Display != null)
            return true; // our own has them, and would end with a guest who only looks in
        var display = OpenDisplay(null);
        var isThere = display != 0 && HasExtension(display, "GLX", out _, out _, out _) != 0;
        if (display != 0)
            CloseDisplay(display);
        return isThere;
    }

    /// <summary>The window library would crash where this fails.</summary>
    static bool CanReachDisplay()
    {
        var display = OpenDisplay(null);
        if (display != 0)
            CloseDisplay(display);
        return display != 0;
    }

    [DllImport("libX11.so.6", EntryPoint = "XOpenDisplay")]
    static extern nint OpenDisplay(string name);

    [DllImport("libX11.so.6", EntryPoint = "XCloseDisplay")]
    static extern int CloseDisplay(nint display);

    [DllImport("libX11.so.6", EntryPoint = "XQueryExtension")]
    static extern int HasExtension(nint display, string name, out int opcode, out int events, out int errors);

    [DllImport("libc", EntryPoint = "setenv")]
    static extern int SetEnvironment(string name, string value, int overwrite);
}
