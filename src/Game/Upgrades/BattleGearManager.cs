namespace Torvane;

/// <summary>The gear of the ships.</summary>
[StandIn]
public partial class BattleGearManager : Component
{
    public static float GetBarrierRegenRate(int level) => 0;

    public static float GetStrength(BattleGearType type, int level, bool sub = false) => 0;
}
