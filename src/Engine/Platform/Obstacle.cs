using System.Runtime.InteropServices;

namespace Torvane.Engine;

/// <summary>Tells why there is no game: in the terminal, and in a box of the system where Windows has started it without one.</summary>
public static class Obstacle
{
    public static void Tell(string text)
    {
        const int ErrorSign = 0x10;
        Console.Error.WriteLine(text);
        if (OperatingSystem.IsWindows() && Console.OpenStandardError() == Stream.Null)
            _ = MessageBox(0, text, null, ErrorSign);
    }

    [DllImport("user32", EntryPoint = "MessageBoxW", CharSet = CharSet.Unicode)]
    static extern int MessageBox(nint owner, string text, string title, int look);
}
