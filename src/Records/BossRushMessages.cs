namespace Torvane;

// The league of the boss rush: a season is a week, and a group has ten players.

public class JoinBossRushRequest() : BaseRequest<JoinBossRushResponse>(ZelRequestType.JOIN_BOSS_RUSH)
{
    public string id, n, cc;
    public int ava, tz;

    /// <summary>The highest level that the player may play, as far as his game knows.</summary>
    public int lv;
    public long ts;
}

public class JoinBossRushResponse : BaseResponse
{
    /// <summary>The season, the player's league from 1 to 5, his points, and the highest level that he may play.</summary>
    public int ss, lg, p, lv, c;

    /// <summary>There is an award to claim.</summary>
    public bool cl;

    /// <summary>When the season began and when it ends, in milliseconds since 1970.</summary>
    public long tB, tE;
    public BossRushAward aw;
}

/// <summary>How the player ended a season: in which league and place, and with how many points.</summary>
public class BossRushAward
{
    public int ss, lg, r, p, c;
}

public class ReadTopBossRushRequest() : BaseRequest<ReadTopBossRushResponse>(ZelRequestType.READ_TOP_BOSS_RUSH)
{
    public string id;
    public int ss;
    public long ts;
}

public class ReadTopBossRushResponse : BaseResponse
{
    /// <summary>The player's group, the best first.</summary>
    public List<BossRushScore> arr;

    /// <summary>His own place, from 1.</summary>
    public int r;
}

public class BossRushScore
{
    public string n, cc;
    public int ava, lg, p;
}

public class DamageBossRushRequest() : BaseRequest<DamageBossRushResponse>(ZelRequestType.DAMAGE_BOSS_RUSH)
{
    public string id;

    /// <summary>The season, the level, and how much of the boss was shot away, in percent.</summary>
    public int ss, lv, pc, c;

    /// <summary>Which fight it was: one that is told again, because the answer was lost, counts once.</summary>
    public string fight;
    public long ts;
}

public class DamageBossRushResponse : BaseResponse
{
    public int pc, p, cc, c;
}

public class ClaimBossRushRequest() : BaseRequest<ClaimBossRushResponse>(ZelRequestType.CLAIM_BOSS_RUSH)
{
    public string id;

    /// <summary>The season that has ended.</summary>
    public int ss;
    public long ts;
}

public class ClaimBossRushResponse : BaseResponse
{
    public bool ok;

    /// <summary>The place that the player had.</summary>
    public int r;
    public int a, c;
}
