namespace Torvane;

/// <summary>What the enemies report to the battle.</summary>
public partial class GameManager
{
    public double totalKestruneHp;         // the full health of all enemies so far
    public int bossMedal;
    public bool bossRushDied;              // the boss of the rush is dead
}
