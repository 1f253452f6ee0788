namespace Torvane.Clan;

/// <summary>Who has won most duels at the weekend.</summary>
public class ReadTopClanTourRequest() : ClanBaseRequest<ReadTopClanTourResponse>(ClanRequestType.READ_TOP_CLAN_TOUR)
{
    public string userId;
    public int size;
}

public class ReadTopClanTourResponse : ClanBaseResponse
{
    /// <summary>It runs. Else the last one is shown.</summary>
    public bool onTime;

    /// <summary>When this tournament ends, or the next one.</summary>
    public long tillEndMs;

    public List<ClanTourRecordUser> users;
}

public class ClanTourRecordUser
{
    public string userId, name, clanId, clanName;
    public int avaOff, clanAvatar, winCount, maxWinStreak;
}
