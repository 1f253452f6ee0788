namespace Torvane.Clan;

/// <summary>What a member has done in the big event: it counts for his clan, too.</summary>
public class ScoreClanBigEventRequest() : ClanBaseRequest<ClanBaseResponse>(ClanRequestType.SCORE_CLAN_BIG_EVENT)
{
    public int eventId;
    public string clanId;
    public ClanBigEventScore user;
}

/// <summary>What each member of a player's clan has brought it in the big event.</summary>
public class ReadTopClanBigEventRequest() : ClanBaseRequest<ReadTopClanBigEventResponse>(ClanRequestType.READ_TOP_CLAN_BIG_EVENT)
{
    public string userId;
}

public class ReadTopClanBigEventResponse : ClanBaseResponse
{
    /// <summary>Who has brought most comes first.</summary>
    public List<ClanBigEventScore> users;
}

public class ClanBigEventScore
{
    public string userId, name, country;
    public int avaOff, score;
}
