namespace Torvane;

/// <summary>Gives the enemies of a match more health at its start.</summary>
[StandIn]
public partial class PVPStartHPController
{
    public int GetEnemyHP(int hp) => hp;
}
