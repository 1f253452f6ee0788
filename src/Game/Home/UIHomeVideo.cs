namespace Torvane;

/// <summary>The video that news bring to the home screen.</summary>
[StandIn]
public partial class UIHomeVideo : Component;
