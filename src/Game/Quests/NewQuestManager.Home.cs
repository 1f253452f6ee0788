namespace Torvane;

public static partial class NewQuestManager
{
    public const int UPGRADE = 7;

    /// <summary>What the next screen opens at once.</summary>
    public static bool isGoChest, isGoMatrix, isGoMiniship;

    /// <summary>Minutes in the game count for a quest.</summary>
    public static void CheckPlayTime() { }

    /// <summary>A reward waits.</summary>
    public static bool CheckNotiQuest() => false;
}
