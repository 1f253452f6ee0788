namespace Torvane;

/// <summary>The whole progress, as the cloud keeps it.</summary>
[StandIn]
public partial class SyncData;
