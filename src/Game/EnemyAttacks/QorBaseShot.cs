namespace Torvane;

/// <summary>A shot of the pattern kit.</summary>
[StandIn]
public partial class QorBaseShot : Component;
