/*
 * Accepts a request to stop spawning and does nothing with it.
 */
namespace Torvane;

public partial class RaduvizoZEnemySpawner
{
    [StandIn]
    public void StopSpawning(bool isAll) { }
}
