namespace Torvane;

// The mini events, and the big one: its time, its ranking and the awards at its end.

public class GetEventMiniInfoRequest() : BaseRequest<GetEventMiniInfoResponse>(ZelRequestType.GET_EVENTMINI_INFO)
{
    public string id;
    public int eventId, size;
    public long timestamp;
    public int version;
}

public class GetEventMiniInfoResponse : BaseResponse
{
    public List<EventMiniInfo> infos;

    /// <summary>The service's time, in milliseconds since 1970.</summary>
    public long ts;
}

/// <summary>One mini event of the schedule, from and to in milliseconds since 1970.</summary>
public class EventMiniInfo
{
    public int id;
    public long beginTime, endTime;
    public MiniEvent type;
    public bool enable;
}

/// <summary>The kinds of mini events.</summary>
public enum MiniEvent
{
    DRONE_FORCE = 1, INFINITY_STONE, PVP_CHAMPION, BOSS_HUNTER, CONSUME_ENERGY, UNIVERSE_X, LUCKY_LOTTERY, LUCKY_DRAW, MYSTICAL_DIAMOND, DRAGON_NEST,
}

public class GetEventInfoRequest() : BaseRequest<GetEventInfoResponse>(ZelRequestType.GET_EVENT_INFO)
{
    public string id;
    public int eventId, size;
    public long timestamp;
    public int version;
}

public class GetEventInfoResponse : GetTopEventResponse
{
    public EventInfo info;
    public List<EventAward> rankRewards;
}

/// <summary>The time window of the big event, in milliseconds since 1970.</summary>
public class EventInfo
{
    public int id;
    public long beginTime, endTime;
    public bool enable;
}

public class GetTopEventRequest() : BaseRequest<GetTopEventResponse>(ZelRequestType.GET_TOP_EVENT)
{
    public string id;
    public int eventId, size;
}

public class GetTopEventResponse : BaseResponse
{
    public List<EventGame> records;
    public string rank;
    public long ts;
}

public class PushEventRequest() : BaseRequest<PushEventResponse>(ZelRequestType.PUSH_EVENT)
{
    public int eventId;
    public EventGame evt;
}

public class PushEventResponse : BaseResponse;

/// <summary>An entry of the event leaderboard: a score (level times 100,000,000, plus the points), b name, c user id, d level, e points.</summary>
public class EventGame
{
    public int a;
    public string b, c;
    public int d, e, vip;
    public string country;
    public int avaOff;

    public EventGame() { }

    public EventGame(int a, string b, string c, int d, int e, int vip, string country, int avaOff) =>
        (this.a, this.b, this.c, this.d, this.e, this.vip, this.country, this.avaOff) = (a, b, c, d, e, vip, country, avaOff);
}

/// <summary>How the service answers who asks for an award.</summary>
public enum EventStt { OK, DATA_INVALID = -1, TIME_OUT_OF_RANGE = -2, HAD_REWARDED = 403, REWARD_NOT_FOUND = 404 }

public class GetAwardEventRequest() : BaseRequest<GetAwardEventResponse>(ZelRequestType.GET_AWARD_EVENT)
{
    public string id;
    public int eventId, size;
}

public class GetAwardEventResponse : BaseResponse
{
    public EventAward award;
}

public class ClaimAwardEventRequest() : BaseRequest<ClaimAwardEventResponse>(ZelRequestType.CLAIM_AWARD_EVENT)
{
    public string id;
    public int eventId;
}

public class ClaimAwardEventResponse : BaseResponse;

public class EventAward : TournamentReward;
