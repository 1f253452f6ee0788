namespace Torvane;

/// <summary>A blade that flies beside ship 13.</summary>
[StandIn]
public partial class BladeShip13 : Component;
