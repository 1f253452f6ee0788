namespace Torvane;

/// <summary>Holds a boss that was set up from outside.</summary>
[StandIn]
public partial class BossContainer : Component;
