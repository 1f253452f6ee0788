namespace Torvane;

/// <summary>A roamer of the hero modes.</summary>
[StandIn]
public partial class BelvedereEnemy : Component;
