namespace Torvane.Clan;

/// <summary>How a clan match ended.</summary>
[StandIn]
public class ClanPvPHistory
{
    public bool win;
}
