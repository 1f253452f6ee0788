namespace Torvane.Clan;

// The player's clan: who it is, and the points that its members bring.

/// <summary>Asks for a clan by its id, or for that of a player.</summary>
public class ReadFullClanInfoRequest() : ClanBaseRequest<ReadFullClanInfoResponse>(ClanRequestType.READ_FULL_CLAN_INFO)
{
    public string userId, clanId;
}

public class ReadFullClanInfoResponse : ClanBaseResponse
{
    public ClanInfo clan;

    /// <summary>Who has brought most comes first.</summary>
    public List<MemberInfo> members;
}

/// <summary>All clans, the best first.</summary>
public class ReadTopClanRequest() : ClanBaseRequest<ReadTopClanResponse>(ClanRequestType.READ_TOP_CLAN)
{
    public string userId;
}

public class ReadTopClanResponse : ClanBaseResponse
{
    public List<ClanInfo> clans;

    /// <summary>When the season ends and its prizes go out.</summary>
    public long endTime;
}

/// <summary>The player leaves his clan for another one, and takes his points along.</summary>
public class JoinClanRequest() : ClanBaseRequest<ClanBaseResponse>(ClanRequestType.JOIN_CLAN)
{
    public string userId, clanId;
}

public class ContributeClanPointRequest() : ClanBaseRequest<ContributeClanPointResponse>(ClanRequestType.CONTRIBUTE_CLAN_POINT)
{
    public string userId;

    /// <summary>The number of its source.</summary>
    public int supply;

    public int point;
}

/// <summary>What a player of a high VIP level brings his clan each day, for nothing.</summary>
public class VipDailyBenefitRequest() : ClanBaseRequest<ContributeClanPointResponse>(ClanRequestType.VIP_DAILY_BENEFIT)
{
    public string userId;
    public int vip;
}

/// <summary>The player is a member of a better kind, from now on for so many days.</summary>
public class RegisterClanSubRequest() : ClanBaseRequest<ClanBaseResponse>(ClanRequestType.REGISTER_CLAN_SUB)
{
    public string userId;
    public int subType, days;
}

/// <summary>How a duel between two members has ended.</summary>
public class StoreClanPvPHistoryRequest() : ClanBaseRequest<ClanBaseResponse>(ClanRequestType.STORE_CLAN_PVP_HISTORY)
{
    public string userId;
    public ClanPvPHistory record;
}

public class ClanPvPHistory
{
    /// <summary>The id of the other player.</summary>
    public string opponentId;

    public bool win;
}

public class ContributeClanPointResponse : ClanBaseResponse
{
    /// <summary>What the clan took: each source has its end for the day.</summary>
    public int point;

    /// <summary>By source, what it would still take today.</summary>
    public int[] remain;
}

public class ClanInfo
{
    public string clanId, name;
    public int avatar, avatarVip;
    public int point;

    /// <summary>Among so many clans, from 1.</summary>
    public int rank, clans;
}

public class MemberInfo
{
    public string userId, name;
    public int avaOff, point;
    public MemberType memberType = MemberType.NOT_JOIN;
    public int subType;
    public long subEnd;

    /// <summary>He is in the game now.</summary>
    public bool isHere;

    /// <summary>Duels that the player has won against him, and lost.</summary>
    public int won, lost;
}

public enum MemberType { LEADER, MEMBER, NOT_JOIN, SUBLEADER, ELDER, HONOR }
