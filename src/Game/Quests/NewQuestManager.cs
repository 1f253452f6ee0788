namespace Torvane;

/// <summary>Daily and weekly quests.</summary>
[StandIn]
public static partial class NewQuestManager
{
    /// <summary>What the next screen opens at once.</summary>
    public static bool isGoSpin, isGoVideo, isGoAchivement;

    public static void SetDailyQuestProgress(int quest, int value) { }
    public static void SetWeeklyQuestProgress(int quest, int value) { }
}
