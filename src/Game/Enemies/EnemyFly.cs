namespace Torvane;

/// <summary>Moves an enemy along its path.</summary>
[StandIn]
public partial class EnemyFly : Component;
