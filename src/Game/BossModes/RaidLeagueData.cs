namespace Torvane;

/// <summary>The player's state in the boss-rush league, replaced whole by each join reply.</summary>
[StandIn]
public class RaidLeagueData
{
    public int season, league, point, lvBoss;
    public bool claimable;
    public long timeBegin, timeEnd;
}
