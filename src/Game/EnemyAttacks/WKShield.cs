namespace Torvane;

/// <summary>A shield that takes hits.</summary>
[StandIn]
public partial class WKShield : Component;
