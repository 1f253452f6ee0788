namespace Torvane;

public partial class BattleGearManager
{
    /// <summary>In percent, of the gear that a ship has on.</summary>
    [StandIn]
    public static float GetCurrentStrength(int shipIndex, BattleGearType type, int level) => 0;
}
