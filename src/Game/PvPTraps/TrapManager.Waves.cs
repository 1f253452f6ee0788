/*
 * Holds the trap for enemy waves, null until something assigns it.
 */
namespace Torvane;

public partial class TrapManager
{
    public TrapPredatorWings trapEnemySpawn;
}
