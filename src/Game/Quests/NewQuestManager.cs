namespace Torvane;

/// <summary>Daily and weekly quests.</summary>
[StandIn]
public static partial class NewQuestManager
{
    public const int UPGRADE = 7;

    /// <summary>What the next screen opens at once.</summary>
    public static bool isGoSpin, isGoVideo, isGoAchivement;

    /// <summary>What the next screen opens at once.</summary>
    public static bool isGoChest, isGoMatrix, isGoMiniship;

    /// <summary>A quest leads to this mode: the campaign map opens its tab.</summary>
    public static bool isGoEndless, isGoBoss, isGoHero;

    public static void SetDailyQuestProgress(int quest, int value) { }
    public static void SetWeeklyQuestProgress(int quest, int value) { }

    /// <summary>Minutes in the game count for a quest.</summary>
    public static void CheckPlayTime() { }

    /// <summary>A reward waits.</summary>
    public static bool CheckNotiQuest() => false;
}
