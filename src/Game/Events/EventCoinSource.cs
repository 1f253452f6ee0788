namespace Torvane;

/// <summary>How event coins came in.</summary>
public enum EventCoinSource
{
    NONE, Campaign, Endless, Pvp, Gacha = 12, WeeklyQuest, EventTrader,
}
