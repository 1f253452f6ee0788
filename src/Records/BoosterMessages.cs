namespace Torvane;

// The store of damage boosters that all players of an event share.

public class GetEventBoosterRequest() : BaseLogRequest<EventBoosterResponse>("event.get")
{
    /// <summary>The player.</summary>
    public string u;

    /// <summary>The event.</summary>
    public int e;
}

public class ContributeEventBoosterRequest() : BaseLogRequest<EventBoosterResponse>("event.contribute")
{
    public string u, n;
    public int ava, e;

    /// <summary>The kind, and 0 to share one or 1 to claim one.</summary>
    public int type, action;
}

public class EventBoosterResponse : BaseLogResponse
{
    public EventBoosterData data;
}

/// <summary>Each list has a number for the weaker kind and one for the stronger.</summary>
public class EventBoosterData
{
    /// <summary>In the store; shared and claimed by the player, in all and today.</summary>
    public int[] sti, shi, cli, shit, clit;

    public List<EventUserData> top;
}

/// <summary>Who has shared most.</summary>
public class EventUserData
{
    public string id, name;
    public int avatar, count10, count20;
}
