namespace Torvane;

/// <summary>Takes the damage and the statuses of the card mode's weapons.</summary>
[StandIn]
public partial class EnemyXImpact : Component;
