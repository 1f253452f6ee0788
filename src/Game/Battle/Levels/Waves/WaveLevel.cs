namespace Torvane;

/// <summary>How the enemies of one wave dive.</summary>
public sealed class WaveLevel
{
    /// <summary>Its number in the level, from 1.</summary>
    public int wave { get; set; }

    /// <summary>At most so many of them do.</summary>
    public int maxEnemyFly { get; set; }

    /// <summary>The chance of each, in percent.</summary>
    public int maxFlyAttack { get; set; }

    /// <summary>1 lets them fly side by side.</summary>
    public int goGroup { get; set; }

    /// <summary>One of the scene's paths; below zero anywhere.</summary>
    public int typeFlyPath { get; set; }
}
