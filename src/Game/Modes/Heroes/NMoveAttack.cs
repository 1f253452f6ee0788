namespace Torvane;

/// <summary>Enemy kit of the hero modes: attacks as it moves.</summary>
[StandIn]
public partial class NMoveAttack : Component;
