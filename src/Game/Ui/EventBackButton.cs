namespace Torvane;

/// <summary>What the back key does outside battles.</summary>
[StandIn]
public partial class EventBackButton : Component
{
    /// <summary>A result is on the screen, and the key leaves it.</summary>
    public static bool endGameSuccess;
}
