namespace Torvane.Engine;

/// <summary>Draws all that can be seen into the window, with bars where its shape is another.</summary>
public static class Renderer
{
    /// <summary>The screen that the game is told, whatever the window is.</summary>
    public static readonly Vector2 Screen = new(720, 1280);

    /// <summary>One frame. The window begins and ends the drawing around it.</summary>
    [StandIn]
    public static void Draw() { }

    /// <summary>From a pixel of the window (y down) to the screen (720 × 1280, y up).</summary>
    [StandIn]
    public static Vector2 ToScreen(Vector2 windowPixel) => windowPixel;

    /// <summary>Saves the picture last drawn as PNG.</summary>
    [StandIn]
    public static void SaveShot(string file) { }
}
