/*
 * Carries the tournament's traffic with the service: its config and prizes, the start of a run,
 * the board of a tour and the board over all. Each request hands its reply type and its code to
 * BaseRequest, so the three belong together. Most of it is plain data; the logic lies in Reward,
 * which turns a prize into an item, and in TournamentUserScore, which compares runs. Reading a
 * tour's board and reporting a run to it give replies of one shape, since one reply derives from
 * the other.
 */
namespace Torvane;

// The tournament: endless runs against a table of players, in tours through the day.

public class ReadTournamentConfigRequest() : BaseRequest<ReadTournamentConfigResponse>(ZelRequestType.READ_TOURNAMENT_CONFIG)
{
    public string date;
    public int league, viewLeague, version;
    public UserFootprint uf;
}

public class ReadTournamentConfigResponse : BaseResponse
{
    public TournamentConfig config;

    /// <summary>The service's time, in milliseconds since 1970.</summary>
    public long now;

    public int league;
    public List<TournamentReward> rankRewards;
}

public class TournamentConfig
{
    public int[] level;
    public int req;
    public string bonusType, date;
    public int numTour;
    public string startTime;
    public int playDur, rewardDur, waitDur;
}

/// <summary>What one rank wins.</summary>
public class TournamentReward
{
    public List<Reward> rewards;
}

public class Reward
{
    /// <summary>
    /// Chooses the item in ToItem, where SCORE, GOLD and PERCENT_GOLD fall to the default, as a new
    /// kind would until it gets a case.
    /// </summary>
    public RewardType rewardType;
    /// <summary>
    /// May have a fraction, which ToItem cuts off: 2.9 becomes 2.
    /// </summary>
    public float amount;

    /// <summary>What the player gets of it; points are counted elsewhere.</summary>
    public PackItem ToItem() => rewardType switch
    {
        RewardType.NORMAL_CHEST => new(TypeRewardAll.NORMAL_CHEST, (int)amount),
        RewardType.EPIC_CHEST => new(TypeRewardAll.EPIC_CHEST, (int)amount),
        RewardType.MYTHICAL_EPIC => new(TypeRewardAll.MYTHICAL_CHEST, (int)amount),
        RewardType.CRYSTAL => new(TypeRewardAll.CRYSTAL, (int)amount),
        _ => default,
    };
}

/// <summary>
/// Wire.Write sends the number, not the name, so a new kind belongs at the end: put before SCORE,
/// it would shift the numbers of all after it.
/// </summary>
public enum RewardType { NORMAL_CHEST, EPIC_CHEST, CRYSTAL, SCORE, GOLD, PERCENT_GOLD, MYTHICAL_EPIC }

public class PlayTournamentRequest() : BaseRequest<PlayTournamentResponse>(ZelRequestType.PLAY_TOURNAMENT)
{
    public string date, start;
    public int gold, league;
}

public class PlayTournamentResponse : BaseResponse
{
    public int players, rewards;
}

public class ReadTournamentDetailRequest() : BaseRequest<ReadTournamentDetailResponse>(ZelRequestType.READ_TOURNAMENT_DETAIL)
{
    public string date, start;
    public int size, league;
}

public class ReadTournamentDetailResponse : UpdateTopTournamentResponse;

public class UpdateTopTournamentRequest() : BaseRequest<UpdateTopTournamentResponse>(ZelRequestType.UPDATE_TOP_TOURNAMENT)
{
    public TournamentUserScore score;
    public string date, start;
    public int size, league;
}

public class UpdateTopTournamentResponse : BaseResponse
{
    public TournamentDetail detail;
}

public class TournamentDetail
{
    public List<TournamentUserScore> records;
    public int players, rewards;
}

public class TournamentUserScore
{
    public string id, nickname;
    /// <summary>
    /// Outweighs the time in Worth, where a wave counts 100,000 and a second 1: 12 waves in 03:07
    /// give 1,200,187. The longer run wins a tie here, unlike in UserEndless.ScoreOf.
    /// </summary>
    public int wave;

    /// <summary>How long the run took, as 03:07.</summary>
    public string maTime;

    public UserFootprint uf;

    /// <summary>Whether a run lasted longer: of two with as many waves that one counts.</summary>
    public static bool IsLonger(string time, string than) => SecondsOf(time) > SecondsOf(than);

    /// <summary>By which runs are in order.</summary>
    public static long Worth(int wave, string time) => wave * 100_000L + SecondsOf(time);

    /// <summary>
    /// Wants exactly two numbers around one colon, so 03:07 gives 3 * 60 + 7 = 187. Null, 1:02:03
    /// or words give 0 instead of an exception, and such a run ranks by its waves alone.
    /// </summary>
    static int SecondsOf(string time) =>
        time?.Split(':') is [var minutes, var seconds] && int.TryParse(minutes, out var full) && int.TryParse(seconds, out var rest) ? full * 60 + rest : 0;
}

public class ReadTopAllTournamentRequest() : BaseRequest<ReadTopAllTournamentResponse>(ZelRequestType.READ_TOP_ALL_TOURNAMENT)
{
    public string userId;
    public int size;
}

public class ReadTopAllTournamentResponse : BaseResponse
{
    public List<TournamentAllScore> records;
    public string rank;
}

public class UpdateTopAllTournamentRequest() : BaseRequest<UpdateTopAllTournamentResponse>(ZelRequestType.UPDATE_TOP_ALL_TOURNAMENT)
{
    public TournamentAllScore score;
}

public class UpdateTopAllTournamentResponse : BaseResponse;

public class TournamentAllScore
{
    public string id, nickname;
    public int score, exchange;
    public string userId, countryCode;
}
