namespace Torvane;

/// <summary>Flies the ship as it was recorded.</summary>
[StandIn]
public partial class ReplayPlayer : Component;
