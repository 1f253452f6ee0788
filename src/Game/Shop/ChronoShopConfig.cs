namespace Torvane;

/// <summary>What the chrono shop sells.</summary>
[StandIn]
public partial class ChronoShopConfig : WKRemoteScriptableObject<ChronoShopConfig>
{
}
