namespace Torvane;

/// <summary>The player's state in the boss-rush league, replaced whole by each join reply.</summary>
public class RaidLeagueData
{
    /// <summary>The league counts from 1.</summary>
    public int season, league, point, lvBoss;
    public bool claimable;

    /// <summary>In milliseconds since 1970.</summary>
    public long timeBegin, timeEnd;
    public BossRushAward seasonReward;

    public TimeSpan Left => ItemManager.ConvertTimestampToUTCtime(timeEnd) - TimeFromToGoogle.UtcNow;
}
