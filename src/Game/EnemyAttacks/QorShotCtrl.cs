namespace Torvane;

/// <summary>Runs a list of shots.</summary>
[StandIn]
public partial class QorShotCtrl : Component;
