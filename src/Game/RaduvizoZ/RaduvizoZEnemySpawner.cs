namespace Torvane;

/// <summary>Brings the small waves between the waves of the roguelite mode.</summary>
[StandIn]
public partial class RaduvizoZEnemySpawner : Component
{
    public static RaduvizoZEnemySpawner instance;

    public STimer spawnTimer;

    public void SpawnLucky(int tier) { }
}
