namespace Torvane.Engine;

static class Platform
{
    /// <summary>Puts all that stands for the machine and the player back as it is before a game starts.</summary>
    public static void Reset()
    {
        Window.Reset();
        Input.Reset();
        MainThread.Reset();
        Prefs.Reset();
        Web.Reset();
        Clipboard.Reset();
        LaunchOptions.Current = new();
    }
}
