namespace Torvane;

public static partial class BattlePassManager
{
    /// <summary>1 when the season's pass was bought.</summary>
    [StandIn]
    public static int GetBattlePassBuyed() => 0;
}
