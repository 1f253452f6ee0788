namespace Torvane;

/// <summary>One mini event of the schedule.</summary>
[StandIn]
public class EventMiniInfo
{
    public bool enable;
    public MiniEvent type;
}
