namespace Torvane;

/// <summary>Works out how strong a player is.</summary>
[StandIn]
public partial class CombatPowerManager
{
    public int CalculateTotalCP() => 35000;
}
