namespace Torvane;

public partial class EndlessLevelGenerator
{
    /// <summary>The bosses that this run has passed.</summary>
    [StandIn]
    public List<EndlessWave> PassedBosses => [];
}
