namespace Torvane;

// The PvP tour: a daily race for points.

public enum PvpTourType { WinStreak, HighestScore }

public class ReadInfoPvPTourRequest() : BaseRequest<ReadInfoPvPTourResponse>(ZelRequestType.READ_INFO_PVP_TOUR)
{
    public string id;
}

public class ReadInfoPvPTourResponse : BaseResponse
{
    public int ss;      // the season, 0 for none
    public int t;       // its kind
    public int p;       // the player's points
    public int lv;      // his band of levels
    public bool cl;     // a reward waits for him
    public long tB, tE; // begin and end, in milliseconds since 1970
    public int r;       // his rank
}

public class JoinPvPTourRequest() : BaseRequest<JoinPvPTourResponse>(ZelRequestType.JOIN_PVP_TOUR)
{
    public string id;
    public string n;  // name
    public string cc; // country
    public int ava;   // avatar
    public int tz;    // whole hours from UTC
    public int lv;    // band of levels
}

public class JoinPvPTourResponse : ReadInfoPvPTourResponse;

public class ReadTopPvPTourRequest() : BaseRequest<ReadTopPvPTourResponse>(ZelRequestType.READ_TOP_PVP_TOUR)
{
    public string id;
    public int ss;
}

public class ReadTopPvPTourResponse : BaseResponse
{
    public List<PvPTourScore> arr;
    public int t, r;
}

public class PvPTourScore
{
    public string n, cc;
    public int ava, t, p;
}

public class ScorePvPTourRequest() : BaseRequest<ScorePvPTourResponse>(ZelRequestType.SCORE_PVP_TOUR)
{
    public string id;
    public int ss, t, p;
}

public class ScorePvPTourResponse : BaseResponse
{
    public int pc, p;
}

public class ClaimPvpTourRequest() : BaseRequest<ClaimPvpTourResponse>(ZelRequestType.CLAIM_PVP_TOUR)
{
    public string id;
    public int season;
}

public class ClaimPvpTourResponse : BaseResponse
{
    public bool ok;
    public int rank, tourType;
}
