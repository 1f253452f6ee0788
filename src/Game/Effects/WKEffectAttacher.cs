namespace Torvane;

/// <summary>An effect from the pool that follows something.</summary>
[StandIn]
public partial class WKEffectAttacher : Component;
