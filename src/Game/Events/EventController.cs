namespace Torvane;

/// <summary>The events that run at the moment.</summary>
[StandIn]
public partial class EventController : Component
{
    /// <summary>Chooses which pilots an event sells.</summary>
    public static void CheckPilotSaling(int eventType, int version) { }
}
