namespace Torvane;

/// <summary>One wave of an endless run.</summary>
[StandIn]
public partial class EndlessWave
{
    public int wave, level, hp;
    public bool isBossWave;
}
