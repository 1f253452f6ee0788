namespace Torvane;

/// <summary>How often the arena may be played.</summary>
[StandIn]
public static partial class ArenaLimitManage
{
    public static void EnablePlay() => WKEncryptedData.SetInt("arenaEnable", 1);
}
