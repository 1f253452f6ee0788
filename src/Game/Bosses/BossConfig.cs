namespace Torvane;

/// <summary>Tuning of the bosses.</summary>
[StandIn]
public partial class BossConfig : WKRemoteScriptableObject<BossConfig>
{
}
