namespace Torvane;

/// <summary>The scene of the big event.</summary>
[StandIn]
public static partial class Manager
{
    public static void UpdateEventCoinText() { }
}
