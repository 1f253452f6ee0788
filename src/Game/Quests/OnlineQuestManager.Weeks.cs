namespace Torvane;

public static partial class OnlineQuestManager
{
    /// <summary>The time that is left, for its screen.</summary>
    public static string strTime;

    /// <summary>Begins a new week.</summary>
    public static void ResetAll() { }

    /// <summary>A reward waits.</summary>
    public static bool IsNotiQuestDone() => false;
}
