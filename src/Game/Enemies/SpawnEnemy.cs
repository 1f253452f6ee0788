namespace Torvane;

/// <summary>The enemies of a wave.</summary>
[StandIn]
public partial class SpawnEnemy : BaseSpawner
{
    /// <summary>How many live, of the wave and of additional ones.</summary>
    public static int count, additionalCount;

    /// <summary>The health of the whole wave, if it is given from outside.</summary>
    public int totalHpToSet;
}
