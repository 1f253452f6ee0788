namespace Torvane;

/// <summary>The same outside the roguelite mode: statuses alone.</summary>
[StandIn]
public partial class EnemyNImpact : EnemyXImpact;
