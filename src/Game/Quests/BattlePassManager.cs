namespace Torvane;

/// <summary>The pass of the season.</summary>
[StandIn]
public static partial class BattlePassManager
{
    public static void SetBattlePassEXP(int value) { }
}
