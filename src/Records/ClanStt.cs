namespace Torvane.Clan;

/// <summary>Why the clan service refuses.</summary>
public enum ClanStt
{
    OK = 0, NEED_CLAIM_OLD_AID = 115, AID_HAD_BEEN_APPROVED = 117,
}
