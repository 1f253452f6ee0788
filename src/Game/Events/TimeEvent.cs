namespace Torvane;

/// <summary>Counts the live events' time down.</summary>
[StandIn]
public partial class TimeEvent : Component;
