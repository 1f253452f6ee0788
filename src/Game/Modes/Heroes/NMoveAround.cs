namespace Torvane;

/// <summary>Enemy kit of the hero modes: circles.</summary>
[StandIn]
public partial class NMoveAround : Component;
