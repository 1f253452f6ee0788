namespace Torvane;

/// <summary>The torvane mission.</summary>
[StandIn]
public static partial class OnlineQuestManager
{
    /// <summary>The time that is left, for its screen.</summary>
    public static string strTime;

    public static int GetCurrentQuest(int type) => 0;
    public static void SetProgress(int type, int value) { }
    public static void SetSkinCanClaim(int skin) => DecodeData.Set(GAMESTATE.QUEST_SKIN_MATRIX, skin);

    /// <summary>Begins a new week.</summary>
    public static void ResetAll() { }

    /// <summary>A reward waits.</summary>
    public static bool IsNotiQuestDone() => false;
}
