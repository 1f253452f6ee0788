namespace Torvane;

/// <summary>Enemy kit of the hero modes: roams.</summary>
[StandIn]
public partial class NEnemyMoveRandom : Component;
