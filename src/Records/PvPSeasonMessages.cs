namespace Torvane;

// The season of live matches: what a player has reached in it, and how it ends for him.

public class ReadPvPUserScoreRequest() : BaseRequest<ReadPvPUserScoreResponse>(ZelRequestType.READ_PVP_USER_SCORE)
{
    public string id;
}

public class ReadPvPUserScoreResponse : BaseResponse
{
    /// <summary>Null where the player's own device knows best.</summary>
    public PvPUserScore mine;

    /// <summary>A season that is over waits to be claimed.</summary>
    public bool claimable;

    /// <summary>When the running one ends, in milliseconds since 1970.</summary>
    public long tillEndSeasonMs;

    public int seasonId;
}

public class ClaimPVPSeasonRequest() : BaseRequest<ClaimPVPSeasonResponse>(ZelRequestType.CLAIM_PVP_SEASON)
{
    public string id;

    /// <summary>With how many points he ended it.</summary>
    public int pvpPoint;
}

public class ClaimPVPSeasonResponse : BaseResponse
{
    public int oldPoint, change, newPoint;
    public bool success;
}

public class ReadPvPSeasonHistoryRequest() : BaseRequest<ReadPvPSeasonHistoryResponse>(ZelRequestType.READ_PVP_SEASON_HISTORY)
{
    public string id;
}

public class ReadPvPSeasonHistoryResponse : BaseResponse
{
    /// <summary>The points of past seasons, the last one first.</summary>
    public int[] point;
}

public class ReadPvPDailyRankingRequest() : BaseRequest<ReadPvPDailyRankingResponse>(ZelRequestType.READ_PVP_DAILY_RANKING)
{
    public string id;
    public int pvpD;
}

public class ReadPvPDailyRankingResponse : BaseResponse
{
    public int pvpD, rankD;
}
