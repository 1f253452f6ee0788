namespace Torvane;

/// <summary>How event coins came in.</summary>
[StandIn]
public enum EventCoinSource
{
    NONE, Campaign, Endless, Pvp, Gacha = 12, WeeklyQuest,
}
