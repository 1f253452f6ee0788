namespace Torvane;

/// <summary>The board and lottery events.</summary>
[StandIn]
public static partial class BrisaEventManager
{
    public static void StartEvent() { }

    /// <summary>Some events have quests that count the same as those of the day.</summary>
    public static void ChangeQuestData(NewDailyQuestID quest, int value) { }
}
