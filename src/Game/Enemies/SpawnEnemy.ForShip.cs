namespace Torvane;

public partial class SpawnEnemy
{
    /// <summary>All enemies that the present wave has announced.</summary>
    [StandIn]
    public static int GetEnemyCount() => 0;
}
