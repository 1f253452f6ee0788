namespace Torvane;

/// <summary>Records how the ship flew.</summary>
[StandIn]
public partial class ReplayRecorder : Component;
