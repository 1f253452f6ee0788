namespace Torvane;

/// <summary>A wave of an endless run: one of the campaign's.</summary>
public class EndlessWave : IComparable
{
    public int wave, level;
    public int hp; // of a boss
    public bool isBossWave;

    /// <summary>How hard it is.</summary>
    public int SumWaveLevel => wave + level;

    public bool IsBossWave => isBossWave;

    public string LevelName => (isBossWave ? "DataBossCampaign/LevelBoss" : "Level") + $"{level}-{wave}";

    /// <summary>A plain sort puts the hardest first.</summary>
    public int CompareTo(object other) => other switch
    {
        null => 1,
        EndlessWave wave => wave.SumWaveLevel.CompareTo(SumWaveLevel),
        _ => throw new ArgumentException("Object is not a EndlessWave"),
    };

    public void ParseBossWave(int bossNumber, int hp)
    {
        isBossWave = true;
        wave = 1;
        level = LevelManager.BossEvery * bossNumber;
        this.hp = hp;
    }
}
