/*
 * Numbers the clan service's answers, 0 being success.
 */
namespace Torvane.Clan;

/// <summary>Why the clan service refuses.</summary>
public enum ClanStt
{
    OK = 0, INVALID_PARAM = 100, USER_NOT_JOIN_CLAN = 101, REACHED_LIMIT = 105, NOT_IN_BOSS_TIME = 110, NEED_CLAIM_OLD_AID = 115, AID_TYPE_HAD_SENT_BEFORE,
    /// <summary>
    /// Unnumbered names count on from 115, so OWNERS_AID is 119.
    /// </summary>
    AID_HAD_BEEN_APPROVED, AID_NOT_APPROVED, OWNERS_AID, CLAN_NOT_EXIST = 1004,
}
