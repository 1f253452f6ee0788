namespace Torvane;

/// <summary>The torvane mission.</summary>
[StandIn]
public static partial class OnlineQuestManager
{
    public static int GetCurrentQuest(int type) => 0;
    public static void SetProgress(int type, int value) { }
    public static void SetSkinCanClaim(int skin) => DecodeData.Set("QSKM", skin);
}
