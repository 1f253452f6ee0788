namespace Torvane;

/// <summary>Helps a player who keeps losing.</summary>
[StandIn]
public partial class LevelDifficultController : Singleton<LevelDifficultController>
{
    /// <summary>Which enemy of a wave brings more power; -1 for none.</summary>
    public int GetEnemyNumberToAddPowerOrSuper(int level, int waveIndex, int maxEnemyOfWave) => -1;
}
