namespace Torvane;

/// <summary>The scene of the big event.</summary>
[StandIn]
public static partial class Manager
{
    public static void UpdateEventCoinText() { }

    /// <summary>The back key: closes what is open, or leaves the event.</summary>
    public static void Back() => WaitScene.LoadScene("Home");
}
