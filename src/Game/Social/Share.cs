namespace Torvane;

/// <summary>Hands a picture of the screen to other programs.</summary>
[StandIn]
public static partial class Share
{
    /// <summary>There is somebody to take it.</summary>
    public static bool IsAvailable => false;

    public static void ShareScreenshotWithText(string text) { }
}
