namespace Torvane;

/// <summary>Brings the small waves between the waves of the roguelite mode.</summary>
[StandIn]
public partial class RaduvizoZEnemySpawner : Component
{
    public static RaduvizoZEnemySpawner instance;

    public STimer spawnTimer;

    // The paths of the small waves: a list for each of their eight shapes, with a path for each enemy.
    public List<Vector2[]> flock = [], rain = [], diagonal = [], slam = [], cross = [], twist = [], star = [], twistRain = [];
    public List<float> delaySpawnTime = [];
    public int pathIndex;

    public void SpawnLucky(int tier) { }

    /// <summary>How long an enemy takes for a path of this shape.</summary>
    public float GetPathSpeed(int shape) => 3;

    public void StopSpawning(bool isAll) { }
}
