namespace Torvane;

/// <summary>Freezes the enemies in it.</summary>
[StandIn]
public partial class WKIceColumn : WKInstantColumn;
