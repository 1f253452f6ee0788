namespace Torvane;

/// <summary>The skin that all others of a ship were merged into.</summary>
[StandIn]
public partial class WKMergeShipSkin : WKShipSkin;
