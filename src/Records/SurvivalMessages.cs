/*
 * Carries the survival matches between game and services: the rooms, the players in them, the
 * traps they send, and the pairs of request and answer about them. Asking for a range and for the
 * opening times goes to the main service as a BaseRequest; joining, pushing, trapping and leaving
 * go to the clan service as a ClanBaseRequest. Rooms for single players and for squads have
 * separate records, but SurvivalRoom.Players, SurvivalEntry.Room and PvPSurvivalUser.Avatar let a
 * reader handle both kinds alike. An answer's own fields count only once its inherited status has
 * left NO_ANSWER.
 */
namespace Torvane;

// Survival: rooms that a service keeps, and that everybody looks at every few seconds. Squads have requests of their own.

public enum RoomStatus { WAITING, PLAYING, FINISHED }

/// <summary>Why somebody is out. The last three only come from the service.</summary>
public enum DeadReason { NONE, WASTED, KILLED_BY_OTHERS, TOO_SLOW, TOO_FAST, BAD_CHOICE, NUCLEAR }

public enum PvPSurvivalType { Survival30, Survival100, SurvivalSquad }

/// <summary>
/// Numbered from 1 in the order written, so TrapExploseArena is 2 and TrapBlackHole is 10, and an
/// int left at 0 matches no name. Inserting a name in the middle shifts the numbers of those after
/// it.
/// </summary>
public enum TrapType
{
    TrapRocket = 1, TrapExploseArena, TrapPoisonArena, TrapLaserArena, TrapWebSpider, TrapGhostFly, TrapGift, TrapTotemArena, TrapWallArena, TrapBlackHole,
}

/// <summary>What rooms of both kinds have. Times are in milliseconds since 1970.</summary>
public abstract class SurvivalRoom
{
    public string roomId;
    public RoomStatus roomStatus;
    public long beginTime;                 // below 1 while nobody knows it
    public int alive;
    public List<int> trapWaves;
    public int restrictWave;               // to be reached by the time below; 1 is the count before the start
    public long restrictTime;
    public string dataLevel;               // the waves that all fly
    public long warningTime;

    /// <summary>The best one first.</summary>
    public abstract IReadOnlyList<PvPSurvivalUser> Players { get; }
}

public class PvPSurvivalRoom : SurvivalRoom
{
    /// <summary>
    /// Null until somebody fills it, unlike the list of a squad room; reading through Players
    /// avoids the check.
    /// </summary>
    public List<PvPSurvivalUser> users;

    /// <summary>
    /// An empty list stands in for a missing one, so callers can loop without a test for null. It
    /// is the same list and not a copy: the order is whatever users has, and nothing here sorts it.
    /// </summary>
    public override IReadOnlyList<PvPSurvivalUser> Players => users ?? [];
}

public class PvPSurvivalSquadRoom : SurvivalRoom
{
    public List<PvPSurvivalSquadUser> users = [];

    /// <summary>
    /// A list of squad users passes as one of plain users because IReadOnlyList is covariant; the
    /// elements stay squad users and can be cast back. The fallback still matters, since the public
    /// field can be set to null after its initializer has run.
    /// </summary>
    public override IReadOnlyList<PvPSurvivalUser> Players => users ?? [];
}

public class PvPSurvivalUser
{
    public string id;
    public int avaOff;
    public string name;
    public int wave;
    public bool dead;
    public DeadReason dRes;
    public string kId, kN;                 // whose trap hit him last
    public int ch;

    /// <summary>
    /// Virtual because the two kinds of player keep their picture in different fields; code that
    /// holds only the base type gets the right one.
    /// </summary>
    public virtual int Avatar => avaOff;
}

public class PvPSurvivalSquadUser : PvPSurvivalUser
{
    public int ava;
    public string cc;
    public bool rdy, tLd;                  // leads his squad
    public int tId;                        // his squad's number in the room

    /// <summary>
    /// The inherited avaOff is still there but is ignored: with avaOff 3 and ava 7 this gives 7.
    /// </summary>
    public override int Avatar => ava;
}

public class PvPSurvivalTrap
{
    public string id, name;                // the sender's
    public int trapId;
}

public class PvPSurvivalTrafficRequest() : BaseRequest<PvPSurvivalTrafficResponse>(ZelRequestType.PVP_SURVIVAL_TRAFFIC)
{
    public string id;
    public int point;
    public UserFootprint uf;
}

public class PvPSurvivalTrafficResponse : BaseResponse
{
    public int rangeId;
}

public class ReadPvPSurvivalInfoRequest() : BaseRequest<ReadPvPSurvivalInfoResponse>(ZelRequestType.READ_PVP_SURVIVAL_INFO)
{
    public string id;
}

/// <summary>
/// Has the names and types of the fields of PvPModeSetting, all but its size.
/// </summary>
public class ReadPvPSurvivalInfoResponse : BaseResponse
{
    public bool enable, ontime;
    public long tillEndMs, tillNextMs;
}

/// <summary>What everybody hears who enters a room.</summary>
public abstract class SurvivalEntry : ClanBaseResponse
{
    public int point, maxUser, minUser;
    public long maxWaitTimeMs, estBeginTime, time;

    /// <summary>
    /// Null as long as the derived answer has received no room, so look at the status or test it
    /// before reading on.
    /// </summary>
    public abstract SurvivalRoom Room { get; }
}

public class JoinPvPSurvivalRequest() : ClanBaseRequest<JoinPvPSurvivalResponse>(ClanRequestType.JOIN_PVP_SURVIVAL)
{
    public string id, name;
    public int rangeId;
    public string dataLevel;
    public UserFootprint uf;
}

public class JoinPvPSurvivalResponse : SurvivalEntry
{
    public PvPSurvivalRoom room;

    public override SurvivalRoom Room => room;
}

public class PushDataPvPSurvivalRequest() : ClanBaseRequest<PushDataPvPSurvivalResponse>(ClanRequestType.PUSH_DATA_PVP_SURVIVAL)
{
    public PvPSurvivalUser data;
    public string roomId;
}

/// <summary>
/// Brings the whole room back with each push, so one call both reports the player and refreshes
/// what he sees of the others.
/// </summary>
public class PushDataPvPSurvivalResponse : ClanBaseResponse
{
    public PvPSurvivalRoom room;
    public PvPSurvivalTrap trap;           // or null
}

public class TrapPvPSurvivalRequest() : ClanBaseRequest<TrapPvPSurvivalResponse>(ClanRequestType.TRAP_PVP_SURVIVAL)
{
    public PvPSurvivalTrap trap;
    public string roomId;
}

public class TrapPvPSurvivalResponse : ClanBaseResponse
{
    public string victimId, victimName;
    public int victimTop, trapId;
}

public class LeavePvPSurvivalRequest() : ClanBaseRequest<LeavePvPSurvivalResponse>(ClanRequestType.LEAVE_PVP_SURVIVAL)
{
    public string id, roomId;
}

public class LeavePvPSurvivalResponse : ClanBaseResponse;

public class CreateSquadRequest() : ClanBaseRequest<CreateSquadResponse>(ClanRequestType.CREATE_SQUAD)
{
    public string id, name;
    public int ava;
    public string cc;
    public UserFootprint uf;
}

public class CreateSquadResponse : ClanBaseResponse
{
    public int squadId;
    public List<PvPSurvivalSquadUser> squad = [];
}

public class JoinSquadRequest() : ClanBaseRequest<JoinSquadResponse>(ClanRequestType.JOIN_SQUAD)
{
    public string id, name;
    public int ava;
    public string cc;
    public UserFootprint uf;
    public int squadId;
}

public class JoinSquadResponse : ClanBaseResponse
{
    public List<PvPSurvivalSquadUser> squad = [];
}

public class LeaveSquadRequest() : ClanBaseRequest<LeaveSquadResponse>(ClanRequestType.LEAVE_SQUAD)
{
    public string id;
}

public class LeaveSquadResponse : ClanBaseResponse;

/// <summary>
/// Names the player by id alone, where the quick join also sends name, avatar and country. Both are
/// answered by the same record, so one handler can serve the two.
/// </summary>
public class SquadJoinPvPSurvivalSquadRequest() : ClanBaseRequest<JoinPvPSurvivalSquadResponse>(ClanRequestType.SQUAD_JOIN_SURVIVAL_SQUAD)
{
    public string id;
    public int rangeId;
    public string dataLevel;
    public UserFootprint uf;
}

public class QuickJoinPvPSurvivalSquadRequest() : ClanBaseRequest<JoinPvPSurvivalSquadResponse>(ClanRequestType.QUICK_JOIN_SURVIVAL_SQUAD)
{
    public string id, name;
    public int ava;
    public string cc;
    public int rangeId;
    public string dataLevel;
    public UserFootprint uf;
}

public class JoinPvPSurvivalSquadResponse : SurvivalEntry
{
    public PvPSurvivalSquadRoom room;
    public List<PvPSurvivalSquadUser> squad = [];

    public override SurvivalRoom Room => room;
}

public class LeavePvPSurvivalSquadRequest() : ClanBaseRequest<LeavePvPSurvivalSquadResponse>(ClanRequestType.LEAVE_SURVIVAL_SQUAD)
{
    public string id, roomId;
}

public class LeavePvPSurvivalSquadResponse : ClanBaseResponse;

public class PushDataPvPSurvivalSquadRequest() : ClanBaseRequest<PushDataPvPSurvivalSquadResponse>(ClanRequestType.PUSH_DATA_SURVIVAL_SQUAD)
{
    public PvPSurvivalSquadUser data;
    public string roomId;                  // none while the squad gathers
}

/// <summary>
/// Room and trap are null in a new answer while squad is an empty list, so only the first two need
/// a test before use.
/// </summary>
public class PushDataPvPSurvivalSquadResponse : ClanBaseResponse
{
    public PvPSurvivalSquadRoom room;
    public PvPSurvivalTrap trap;
    public List<PvPSurvivalSquadUser> squad = [];
}

public class TrapPvPSurvivalSquadRequest() : ClanBaseRequest<TrapPvPSurvivalSquadResponse>(ClanRequestType.TRAP_SURVIVAL_SQUAD)
{
    public PvPSurvivalTrap trap;
    public string roomId;
}

/// <summary>
/// Adds nothing to its base, but gives the squad request an answer type of its own; code written
/// for TrapPvPSurvivalResponse accepts it too.
/// </summary>
public class TrapPvPSurvivalSquadResponse : TrapPvPSurvivalResponse;
