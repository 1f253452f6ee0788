/*
 * Carries what the game and its services tell each other about matches: finding opponents, storing
 * and reading results, and the boards of the arena and of PvP. The three matchmaking requests get
 * replies that share PvPBalanceTrafficResponse, so one piece of code can handle them. Afterwards a
 * match is reported as PvPHistory or PvPUserHistory, and the latter can be read back in parts.
 * Most requests go out by a ZelRequestType, but the two at the end go by a text name through
 * BaseLogRequest. The types only hold data, and lists without a start value are null until filled.
 */
namespace Torvane;

// Matches between players: who meets whom, what came of it, and the arena.

/// <summary>The kinds of matches; a kind is stored and sent by its number.</summary>
public enum PVPType
{
    /// <summary>
    /// Counting starts at 1 and runs on to 21 for PVPSurvival_Squad_Master. A field that was never
    /// set is 0, which has no name here, and so cannot be taken for PvP1vs1. A new kind belongs at
    /// the end, or the numbers in stored matches would change their meaning.
    /// </summary>
    PvP1vs1 = 1, PvP1vs1Super, PvP1vs3, PvP1vs3Super, PvP2vs2, PvP2vs2Super, PVPArena, PvP1vs1Chat, PvP1vs1Clan, PVP1vs1Random,
    PVP1vs3Random, PVP1vs1ClanTour, PVPSurvival, PvPSocketInvite, PvPCoUp, PvP1vs1Champion, PVPSurvival_Master, PVPSurvival_1vs100,
    PVPSurvival_1vs100_Master, PVPSurvival_Squad, PVPSurvival_Squad_Master,
}

/// <summary>What a match is played for.</summary>
public enum BetType { Gold, Crystal }

/// <summary>
/// The badges rise from None, 0, to Diamond, 5, so they can be compared by number as long as that
/// order is kept.
/// </summary>
public enum PvPBadge { None, Bronze, Silver, Gold, Platinum, Diamond }

public class PvPBalanceTrafficRequest() : BaseRequest<PvPBalanceTrafficResponse>(ZelRequestType.PVP_BALANCE_TRAFFIC)
{
    public string id;
    /// <summary>
    /// mode is a plain int, so the compiler does not hold it to the members of PVPType.
    /// </summary>
    public int cp, mode, bet;
    /// <summary>
    /// Gold is 0 and therefore also what an unset field says; only bet can show whether anything is
    /// at stake.
    /// </summary>
    public BetType betType;
    public int winCount, loseCount;
    public string lang;
    public int pvpPoint, photonVersion, winPoint, earnAmount;
    public bool limitedUser, limitedUserNoBet;
    public int avaOff;
    public string name;
    public int pSync;
    public DeviceType platform;
    public UserFootprint uf;
}

/// <summary>In which rooms to look for others, and players to invite.</summary>
public class PvPBalanceTrafficResponse : BaseResponse
{
    public int idx;
    public string msg, msgCode, actionLink;
    /// <summary>
    /// The suggested players come as four lists instead of one list of records, so a reader puts a
    /// player together by place: sugIds[0] goes with sugName[0], sugAvas[0] and sugPoints[0].
    /// </summary>
    public List<string> sugIds, sugName;
    public List<int> sugAvas, sugPoints;
}

/// <summary>
/// Has no mode, bet or betType, unlike the general request: its request type already says that it
/// is for the arena.
/// </summary>
public class PvPArenaMatchingRequest() : BaseRequest<PvPArenaMatchingResponse>(ZelRequestType.PVP_ARENA_MATCHING)
{
    public string id;
    public int win, lose, cp, winPoint, earnAmount;
    public UserFootprint uf;
}

/// <summary>
/// Empty, but of the shared type, so code that reads idx or the suggested players works for the
/// arena unchanged.
/// </summary>
public class PvPArenaMatchingResponse : PvPBalanceTrafficResponse;

public class PushPvPArenaRequest() : BaseRequest<PushPvPArenaResponse>(ZelRequestType.PUSH_PVP_ARENA)
{
    public PvPArenaRecord record;
}

public class PushPvPArenaResponse : BaseResponse;

/// <summary>
/// One row of the arena board, sent by PushPvPArenaRequest and returned in the list of
/// ReadTopPvPArenaResponse; a changed field touches both ways.
/// </summary>
public class PvPArenaRecord
{
    public string id, nickname, userId;
    public int win, lose;
    public long timestamp;
    public string countryCode;
    public int vip;
    public string clanName;
    public int clanAvatar, clanAvatarVip, cp, avaOff;
}

public class ReadTopPvPArenaRequest() : BaseRequest<ReadTopPvPArenaResponse>(ZelRequestType.READ_TOP_PVP_ARENA)
{
    public string userId;
    /// <summary>
    /// Has no start value, so a caller who forgets it asks for 0 rows.
    /// </summary>
    public int size;
}

public class ReadTopPvPArenaResponse : BaseResponse
{
    public List<PvPArenaRecord> records;
    public string rank;
}

/// <summary>Whether matches with a ship by chance are open.</summary>
public class ReadPvPRandomInfoRequest() : BaseRequest<ReadPvPRandomInfoResponse>(ZelRequestType.READ_PVP_RANDOM_INFO);

public class ReadPvPRandomInfoResponse : BaseResponse
{
    /// <summary>
    /// Both are false until the reply sets them, so an empty reply reads as closed.
    /// </summary>
    public bool enable, ontime;
    public long tillEndMs, tillNextMs;
}

public class PvPRandomTrafficRequest() : BaseRequest<PvPRandomTrafficResponse>(ZelRequestType.PVP_RANDOM_TRAFFIC)
{
    public UserShip data;
}

public class PvPRandomTrafficResponse : PvPBalanceTrafficResponse
{
    /// <summary>
    /// The ship comes with the reply that also says where to play, so the game learns of it only
    /// once it has asked for a match.
    /// </summary>
    public int shipId, skinId;
}

/// <summary>Whether this device may enter rooms by code.</summary>
public class ValidatePvPPrivilegeRequest() : BaseRequest<ValidatePvPPrivilegeResponse>(ZelRequestType.VALIDATE_PVP_PRIVILEGE)
{
    public string id, opId;
}

public class ValidatePvPPrivilegeResponse : BaseResponse
{
    /// <summary>
    /// False unless the reply says otherwise: silence counts as a refusal.
    /// </summary>
    public bool ok;
    public long releaseTime;
    public string msg, msgCode;
}

public class StorePvPHistoryRequest() : BaseRequest<StorePvPHistoryResponse>(ZelRequestType.STORE_PVP_HISTORY)
{
    public PvPHistory record;
}

public class StorePvPHistoryResponse : BaseResponse;

/// <summary>A match as this device saw it.</summary>
public class PvPHistory
{
    public string mId, id, opId;
    public int bet;
    public BetType betType;
    public int playTime;
    /// <summary>
    /// A bool knows no draw; false does not tell a defeat from a match that nobody won.
    /// </summary>
    public bool win;
    public long timestamp;
}

public class StorePvPUserHistoryRequest() : BaseRequest<StorePvPUserHistoryResponse>(ZelRequestType.STORE_PVP_USER_HISTORY)
{
    public PvPUserHistory record;
}

public class StorePvPUserHistoryResponse : BaseResponse;

public class ReadPvPUserHistoryRequest() : BaseRequest<ReadPvPUserHistoryResponse>(ZelRequestType.READ_PVP_USER_HISTORY)
{
    public string id;
    /// <summary>
    /// Unlike the fetches of letters, limit has no start value here and is 0 until the caller sets
    /// it. For the second 20 matches, skip and limit are both 20.
    /// </summary>
    public int skip, limit;
}

public class ReadPvPUserHistoryResponse : BaseResponse
{
    public List<PvPUserHistory> records;
    public int total;
}

/// <summary>A match as one player saw it; what begins with "op" or "o" is his opponents'.</summary>
public class PvPUserHistory
{
    public string mId, id, name;
    public int avaOff;
    /// <summary>
    /// Lists, because kinds such as PvP1vs3 have more than one opponent. The other op lists are
    /// matched to this one by place.
    /// </summary>
    public List<string> opIds;
    public List<int> opAvaOff;
    public List<string> opNames;
    public int bet;
    public BetType betType;
    public int playTime;
    public bool win;
    public long timestamp;
    /// <summary>
    /// Two hours ahead of UTC is 7200. It is added to UTC to get the player's own time of day.
    /// </summary>
    public int ahead; // seconds from UTC to where the player was
    public string pvpId;
    /// <summary>
    /// Winners are named by id, since a match can have more than one; win only speaks for the
    /// player of this record.
    /// </summary>
    public List<string> winIds;
    public PVPType pvpType;
    public int cp, bestSpaceShip;
    public string countryCode;
    public List<int> opCp, opBestSpaceShip;
    public List<string> opCountryCode;
    public int change;
    public UserFootprint uf;
    public string clanName;
    public int clanAvatar, clanAvatarVip, vip, c;
    public bool valideHistory;
    public List<int> opUserLv;
    public int userLv;
    public int w, wT; // the wave reached, and its time
    public string oId;
    public int oW, oWT;
    public List<int> oWs, oWTs;
    public int pvpD;
}

public class QueryPvPLeaderboardRequest() : BaseRequest<QueryPvPLeaderboardResponse>(ZelRequestType.QUERY_PVP_LEADERBOARD)
{
    public string userId;
    /// <summary>
    /// False unless set, just as badge is None, so a caller who wants the global board has to say
    /// so.
    /// </summary>
    public bool global;
    public PvPBadge badge;
    public int size;
}

public class QueryPvPLeaderboardResponse : BaseResponse
{
    public List<PvPUserScore> records;
    /// <summary>
    /// Text, whereas rank in a PvPUserScore is a number; it has to be parsed before the two can be
    /// compared.
    /// </summary>
    public string rank;
    public int zone;
    public PvPUserScore mine;
}

public class UpdatePvPLeaderboardRequest() : BaseRequest<UpdatePvPLeaderboardResponse>(ZelRequestType.UPDATE_PVP_LEADERBOARD)
{
    /// <summary>
    /// The row sent is of the same type as the rows that the query returns, so a new field shows up
    /// in both messages.
    /// </summary>
    public PvPUserScore score;
}

public class UpdatePvPLeaderboardResponse : BaseResponse;

/// <summary>A row of the PvP leaderboard.</summary>
public class PvPUserScore
{
    public string id, nickname, userId;
    public int pvpPoint, stars, rank;
    public PvPBadge badge;
    public string idCountry, clanName;
    public int clanAvatar, clanAvatarVip, vip, c, avaOff, userLv;

    /// <summary>The points and the rank of today.</summary>
    public int pvpD, rankD;
}

/// <summary>The stored course of a match.</summary>
public class GetPvpHistoryRequest() : BaseLogRequest<GetPvpHistoryResponse>("pvp.get")
{
    public string m;
}

public class GetPvpHistoryResponse : BaseLogResponse
{
    /// <summary>
    /// The whole course in a single text, which nothing here takes apart; that is left to the
    /// reader.
    /// </summary>
    public string data;
}

public class GetClanTourHistoryRequest() : BaseLogRequest<GetClanTourHistoryResponse>("clantour.get")
{
    public string u;
}

public class GetClanTourHistoryResponse : BaseLogResponse
{
    public List<ClanTourHistoryData> data;
}

public class ClanTourHistoryData
{
    public string match_id, match_data;
    /// <summary>
    /// Ids, names, clans and avatars are arrays side by side, to be read with the same index, while
    /// user_id is a single player.
    /// </summary>
    public string[] user_ids;
    public string user_id;
    public bool win;
    public string[] names, clans;
    public int[] avatars;
    public long timestamp;
    public int status, last_status;
}
