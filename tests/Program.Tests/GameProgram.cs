using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Torvane.Tests;

/// <summary>The program as it was built, started the way ./play starts it.</summary>
static class GameProgram
{
    // By default a language with a comma in its fractions, and an i of its own.
    public static Process Start(string options, string language = "tr_TR.UTF-8", string drivers = null, bool neutral = false, string sound = null)
    {
        // In a session of its own, as if it had a terminal for itself: it hears Ctrl+C also where the tests run in the background.
        var start = new ProcessStartInfo("env", $"--default-signal=INT setsid \"{Path.Combine(Content.Folder, "../src/Desktop/bin/Release/net10.0/Torvane")}\" {options}")
        {
            RedirectStandardInput = true, RedirectStandardOutput = true, RedirectStandardError = true,
            Environment =
            {
                ["DOTNET_ROOT"] = Path.GetFullPath("../../..", RuntimeEnvironment.GetRuntimeDirectory()),
                ["LC_ALL"] = language,
            },
        };
        // Whoever runs the tests keeps his own screen and mouse: the game opens a virtual one.
        start.Environment.Remove("DISPLAY");
        start.Environment.Remove("WAYLAND_DISPLAY");
        if (drivers != null)
            start.Environment["LIBGL_DRIVERS_PATH"] = drivers;
        if (sound != null)
            start.Environment["PULSE_SERVER"] = sound;
        if (neutral)
            start.Environment["DOTNET_SYSTEM_GLOBALIZATION_INVARIANT"] = "1";
        return Process.Start(start);
    }
}
