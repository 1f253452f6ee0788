namespace Torvane;

/// <summary>Enemy kit of the hero modes: faces the ship.</summary>
[StandIn]
public partial class DirectionToPlayer : Component;
