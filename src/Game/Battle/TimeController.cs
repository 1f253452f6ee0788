namespace Torvane;

/// <summary>The battle's clock.</summary>
[StandIn]
public partial class TimeController : Singleton<TimeController>
{
    /// <summary>Whole seconds in play; in a live match, what is left of it.</summary>
    public int timebonus;
}
