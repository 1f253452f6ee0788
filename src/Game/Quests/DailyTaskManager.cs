namespace Torvane;

/// <summary>The gold that a player earns in a day, by mode.</summary>
[StandIn]
public static partial class DailyTaskManager
{
    public static void UpdateData(int campaign, int endless, int boss, int pvp) { }
}
