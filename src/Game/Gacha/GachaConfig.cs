namespace Torvane;

/// <summary>Tuning of the summons.</summary>
[StandIn]
public partial class GachaConfig : WKRemoteScriptableObject<GachaConfig>
{
}
