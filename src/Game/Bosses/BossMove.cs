namespace Torvane;

/// <summary>Moves a boss.</summary>
[StandIn]
public partial class BossMove : Component;
