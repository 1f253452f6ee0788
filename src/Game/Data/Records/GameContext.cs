namespace Torvane;

/// <summary>What one run of the program knows across its scenes.</summary>
[StandIn]
public partial class GameContext : TSingleton<GameContext>
{
    /// <summary>The first tutorial runs.</summary>
    public bool isTutorial;
    public int tutorialWaveIndex;

    /// <summary>Seconds since the start at which each kind of pickup came last.</summary>
    public float lastSpawShipTime, lastSpawBonusTime, lastSpawSuperTime;

    public bool firstWave = true;
}
