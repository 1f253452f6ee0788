namespace Torvane;

/// <summary>The board and lottery events.</summary>
[StandIn]
public static partial class BrisaEventManager
{
    public static void StartEvent() { }
}
