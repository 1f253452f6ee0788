namespace Torvane.Clan;

/// <summary>Tuning of the clan event.</summary>
[StandIn]
public partial class ClanEventConfig : WKRemoteScriptableObject<ClanEventConfig>
{
}
