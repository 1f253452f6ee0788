using Raylib_cs;

namespace Torvane.Engine;

/// <summary>The system's clipboard, or one of its own without a window.</summary>
public static class Clipboard
{
    static string text = "";

    public static string Text
    {
        get => Window.IsOpen ? Raylib.GetClipboardText_() ?? "" : text;
        set
        {
            text = value ?? "";
            if (Window.IsOpen)
                Raylib.SetClipboardText(text);
        }
    }

    internal static void Reset() => text = "";
}
