namespace Torvane;

/// <summary>Marks a boss of the boss modes.</summary>
[StandIn]
public partial class BossCampain : Component;
