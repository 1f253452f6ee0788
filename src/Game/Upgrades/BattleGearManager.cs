namespace Torvane;

/// <summary>The gear of the ships.</summary>
[StandIn]
public partial class BattleGearManager : Component
{
    public static float GetBarrierRegenRate(int level) => 0;
    public static float GetStrength(BattleGearType type, int level, bool sub = false) => 0;
    public static int GetLevel(int shipIndex, BattleGearType type) => 0;
    public static bool HasModByLevel(int level, BattleGearType type, int mod) => false;

    /// <summary>In percent, of the gear that a ship has on.</summary>
    public static float GetCurrentStrength(int shipIndex, BattleGearType type, int level) => 0;
}
