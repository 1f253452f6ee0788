namespace Torvane;

/// <summary>What the enemies of a match may do, by the player's number of matches.</summary>
[StandIn]
public partial class PVPDifficultyHandler
{
    public int matchCount;

    public bool IsEnemyExploseEnable(int wave) => true;
    public bool IsEnemyGalagaEnable(int wave) => true;
    public bool IsEnemyMoveToPlayerEnable(int wave) => true;
}
