using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Torvane.Engine;

/// <summary>A screen that nobody sees, for a machine without one and for tests that click. It ends with its last window.</summary>
static class VirtualScreen
{
    static nint guest;

    /// <summary>The display's name for other programs, like ":99".</summary>
    public static string Display { get; private set; }

    /// <summary>The window library speaks X11 alone, which a Wayland desktop understands, too. It would crash where this fails.</summary>
    public static bool IsNeeded => OperatingSystem.IsLinux() && Display == null && Guest == 0;

    /// <summary>
    /// A connection of our own to the display, or 0 without one. It stays for as long
    /// as the window does: a screen begins anew, or ends, when its last guest goes.
    /// </summary>
    public static nint Guest => guest != 0 ? guest : guest = OpenDisplay(null);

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
        // Without a session the sound's library would start a message bus here, which stays, and the screen with it.
        SetEnvironment("DBUS_SESSION_BUS_ADDRESS", "disabled:", 0);
        return true;
    }

    /// <summary>The server goes with its last guest.</summary>
    public static void End()
    {
        if (guest != 0)
            CloseDisplay(guest);
        guest = 0;
        Display = null;
    }

    [DllImport("libX11.so.6", EntryPoint = "XOpenDisplay")]
    static extern nint OpenDisplay(string name);

    [DllImport("libX11.so.6", EntryPoint = "XCloseDisplay")]
    static extern int CloseDisplay(nint display);

    [DllImport("libc", EntryPoint = "setenv")]
    static extern int SetEnvironment(string name, string value, int overwrite);
}
