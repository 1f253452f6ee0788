namespace Torvane;

/// <summary>How the enemies of a campaign level dive out of their formation.</summary>
public sealed class LevelDesign
{
    public int level { get; set; }

    /// <summary>Seconds of one dive.</summary>
    public float timeFly { get; set; }

    public float speedFlyBullet { get; set; }

    /// <summary>Seconds after the first shot of a dive.</summary>
    public float delayFlyBullet { get; set; }

    public List<WaveLevel> listWave { get; set; } = [];
}
