namespace Torvane.Clan;

// What the members of a clan give each other.

/// <summary>What one of them may ask for.</summary>
public enum ClanAidType
{
    NONE, CHEST_EPIC, CHEST_NORMAL, _1_CRYSTAL, _10000_GOLD, _2000_GOLD, BOOSTER_B, BOOSTER_SUPER, BOOSTER_SHIELD, BOOSTER_BOMB, BOOSTER_HEART,
    SHIP_4, SHIP_5, SHIP_6, SHIP_7, SHIP_8, SHIP_9, SHIP_10, _10_Energy, GOLDEN_LIFE,
    LETTER_1, LETTER_2, LETTER_3, LETTER_4, LETTER_5, LETTER_6, LETTER_7, LETTER_8,
    LETTER_9, LETTER_10, LETTER_11, LETTER_12, EVENT_BOOSTER_10 = 50, EVENT_BOOSTER_20,
}

public class FetchClanAidRequest() : ClanBaseRequest<ClanAidResponse>(ClanRequestType.FETCH_CLAN_AID)
{
    public string userId;
}

public class AskClanAidRequest() : ClanBaseRequest<ClanAidResponse>(ClanRequestType.ASK_CLAN_AID)
{
    public string userId;
    public ClanAidType aidType;
}

/// <summary>The player gives what another one has asked for.</summary>
public class AcceptClanAidRequest() : ClanBaseRequest<ClanAidResponse>(ClanRequestType.ACCEPT_CLAN_AID)
{
    public string userId;
    public int aidId;
}

/// <summary>The player has taken what was given to him, and may ask again.</summary>
public class ClaimClanAidRequest() : ClanBaseRequest<ClanAidResponse>(ClanRequestType.CLAIM_CLAN_AID)
{
    public string userId;
    public int aidId;
}

public class ClanAidResponse : ClanBaseResponse
{
    /// <summary>What others ask for now.</summary>
    public List<ClanAid> records;

    /// <summary>What the player has asked for, or null.</summary>
    public ClanAid mine;

    /// <summary>What the clan has of his gift.</summary>
    public int point;
}

public class ClanAid
{
    public int aidId;
    public string userId, name;
    public int avaOff;
    public ClanAidType aidType;
    public long time_;

    /// <summary>Somebody has given it, or for the player's own: will have by then.</summary>
    public bool approved;
    public string aidedName;
    public long aidedTime;
}
