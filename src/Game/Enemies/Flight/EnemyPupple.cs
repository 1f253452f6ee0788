namespace Torvane;

/// <summary>A puppet of the hero modes.</summary>
[StandIn]
public partial class EnemyPupple : Component;
