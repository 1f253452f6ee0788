/*
 * Answers with constants: level 1, no experience, pass not bought, and both rewards of every level
 * claimed. Type is the only state, since SetBattlePassEXP stores nothing.
 */
namespace Torvane;

/// <summary>The pass of the season.</summary>
[StandIn]
public static partial class BattlePassManager
{
    public const int MAIN = 0;

    /// <summary>Which pass the popup shows.</summary>
    public static int Type;

    public static void SetBattlePassEXP(int value) { }
    public static int GetBattlePassLevel() => 1;
    public static int GetExpCurrent() => 0;
    public static int GetBattlePassBuyed() => 0;
    public static bool GetBattleFreeClaimed(int level) => true;
    public static bool GetBattlePaidClaimed(int level) => true;
}
