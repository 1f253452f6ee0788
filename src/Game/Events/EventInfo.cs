namespace Torvane;

/// <summary>The time window of the big event, in milliseconds since 1970.</summary>
public class EventInfo
{
    public int id;
    public long beginTime, endTime;
    public bool enable;
}
