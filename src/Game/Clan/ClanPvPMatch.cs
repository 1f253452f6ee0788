namespace Torvane.Clan;

/// <summary>The running match of the clan against another.</summary>
[StandIn]
public class ClanPvPMatch
{
    public string matchId, opClanId;
}
