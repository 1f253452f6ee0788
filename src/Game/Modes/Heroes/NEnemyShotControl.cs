namespace Torvane;

/// <summary>Enemy kit of the hero modes: fires.</summary>
[StandIn]
public partial class NEnemyShotControl : Component;
