namespace Torvane;

/// <summary>How event coins came in.</summary>
[StandIn]
public enum EventCoinSource
{
    NONE, Campaign, Endless, Gacha = 12, WeeklyQuest,
}
