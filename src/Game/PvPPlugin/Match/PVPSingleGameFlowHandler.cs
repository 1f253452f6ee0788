namespace Torvane;

/// <summary>A match in which everybody plays for himself.</summary>
[StandIn]
public partial class PVPSingleGameFlowHandler : PVPBaseController;
