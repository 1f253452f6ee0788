namespace Torvane;

/// <summary>Makes up the waves of an endless run.</summary>
[StandIn]
public partial class EndlessLevelGenerator : Singleton<EndlessLevelGenerator>
{
    public int waveIndex;

    /// <summary>The milestone that the player plays for, from 1.</summary>
    public int GetSaveMileStone() => 1;
}
