namespace Torvane.Clan;

// Duels between the members of a clan, for a stake.

public class ReadClanPvPInforRequest() : ClanBaseRequest<ClanPvPMatch>(ClanRequestType.READ_CLAN_PVP)
{
    public string userId;
}

/// <summary>Whom the player can meet, and what has been.</summary>
public class ClanPvPMatch : ClanBaseResponse
{
    /// <summary>The clan of his opponents.</summary>
    public string opClanId;

    /// <summary>His duels of today: the stake falls with each.</summary>
    public int turns;

    /// <summary>Of this week, the last one first.</summary>
    public List<ClanPvPHistory> matches;
}

/// <summary>Asks a member for a duel.</summary>
public class AskClanPvPRequest() : ClanBaseRequest<AskClanPvPResponse>(ClanRequestType.ASK_CLAN_PVP)
{
    public string userId, memberId;
}

public class AskClanPvPResponse : ClanBaseResponse
{
    public bool comes;
}

public class StoreClanPvPHistoryRequest() : ClanBaseRequest<ClanBaseResponse>(ClanRequestType.STORE_CLAN_PVP_HISTORY)
{
    public ClanPvPHistory record;
}

/// <summary>How a duel ended for the player.</summary>
public class ClanPvPHistory
{
    public string opId;
    public bool win;
    public long time;
}

/// <summary>Somebody whom he can meet.</summary>
public class UserPvPClan
{
    public string name, id;
    public int idClan, avaOff;
}
