namespace Torvane.Clan;

// The boss that a clan wears down together.

public class ReadClanBossRequest() : ClanBaseRequest<ReadClanBossResponse>(ClanRequestType.READ_CLAN_BOSS)
{
    public string userId;
}

public class ReadClanBossResponse : ClanBaseResponse
{
    public ClanBossInfo boss;

    /// <summary>What each member has done to it, the strongest first.</summary>
    public List<MemberInfo> members;

    /// <summary>Flights that cost nothing today.</summary>
    public int freeTurn;

    /// <summary>The last boss that fell with the player's help, or 0.</summary>
    public int fallen;
}

/// <summary>The player flies against it.</summary>
public class JoinClanBossRequest() : ClanBaseRequest<ReadClanBossResponse>(ClanRequestType.JOIN_CLAN_BOSS)
{
    public string userId;
    public int bossId;
}

public class DamageClanBossRequest() : ClanBaseRequest<ReadClanBossResponse>(ClanRequestType.DAMAGE_CLAN_BOSS)
{
    public string userId;
    public int bossId;
    public long damage;
}

public class ClanBossInfo
{
    public int id;

    /// <summary>The level of the campaign whose boss it is.</summary>
    public int level;

    public long endTime;
    public long startHp, currHp;

    /// <summary>What one flight can take from it.</summary>
    public long maxDamage;
}
