/*
 * Reports level 0 and no mod for each ship and gear type.
 */
namespace Torvane;

public partial class BattleGearManager
{
    [StandIn]
    public static int GetLevel(int shipIndex, BattleGearType type) => 0;

    [StandIn]
    public static bool HasModByLevel(int level, BattleGearType type, int mod) => false;
}
