namespace Torvane;

/// <summary>What happened in a match, event by event.</summary>
[StandIn]
public partial class UIPvpMatchSummary : Component
{
    public static void AddEvent(PvpSumEventType type, params object[] values) { }
    public static void UpdateLocalPlayer() { }
}
