namespace Torvane;

/// <summary>Enemy kit of the hero modes: a part that changes its shape.</summary>
[StandIn]
public partial class NTransformer : Component;
