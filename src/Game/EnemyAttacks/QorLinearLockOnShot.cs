namespace Torvane;

/// <summary>A straight shot, aimed at the ship.</summary>
[StandIn]
public partial class QorLinearLockOnShot : QorBaseShot;
