using System.ComponentModel;
using System.Diagnostics;

namespace Torvane.Engine;

/// <summary>A message of the player's system, for who has the game open and looks elsewhere.</summary>
public static class SystemNotice
{
    /// <summary>Windows has no program for it that could be asked.</summary>
    public static bool IsThere => OperatingSystem.IsLinux() || OperatingSystem.IsMacOS();

    public static void Show(string title, string text)
    {
        if (!Window.IsOpen || !IsThere)
            return;
        string[] words = OperatingSystem.IsLinux() ? ["notify-send", "--app-name=" + Window.Title, "--", title, text]
            : ["osascript", "-e", "on run argv", "-e", "display notification (item 2 of argv) with title (item 1 of argv)", "-e", "end run", title, text];
        try
        {
            using var program = Process.Start(new ProcessStartInfo(words[0], words[1..]));
        }
        catch (Win32Exception failure)
        {
            Log.Warn($"The system tells no messages: {failure.Message}");
        }
    }
}
