namespace Torvane;

/// <summary>Receives what the clips of an animator call.</summary>
[StandIn]
public partial class WKBaseAnimEvent : Component;
