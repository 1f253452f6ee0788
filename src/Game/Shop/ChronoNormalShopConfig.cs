namespace Torvane;

/// <summary>What the everyday part of the chrono shop sells.</summary>
[StandIn]
public partial class ChronoNormalShopConfig : WKRemoteScriptableObject<ChronoNormalShopConfig>
{
}
