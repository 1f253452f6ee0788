namespace Torvane.Clan;

/// <summary>The boss that the clan fights.</summary>
[StandIn]
public class ClanBossInfo
{

}
