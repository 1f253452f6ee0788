namespace Torvane;

/// <summary>The end of a boss that flees.</summary>
[StandIn]
public partial class WKBossFlyAway : Component;
