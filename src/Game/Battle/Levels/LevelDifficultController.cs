namespace Torvane;

/// <summary>Helps a player who keeps losing the level that he has to win next: an early wave brings him more power.</summary>
public class LevelDifficultController : TSingleton<LevelDifficultController>
{
    const int None = -1, MostEnemies = 15;
    const string Stored = "loseCounter";

    /// <summary>The waves that help, from 1.</summary>
    public int[] waves = [1, 3, 5];

    /// <summary>The last level of each range; a range begins where the one before it ends.</summary>
    public int[] levelRanges = [5, 15, 35, 65, 105, 155];

    /// <summary>By range: how often in a row one has to lose before each of the waves helps.</summary>
    public int[][] maxLoses = [[1, 2, 3], [3, 5, 7], [6, 9, 12], [10, 14, 18], [15, 20, 25], [21, 27, 33]];

    public int loseCount;

    protected override void OnWake() => loseCount = WKEncryptedData.GetInt(Stored);

    public void Win() => Count(0);

    public void Lose() => Count(loseCount + 1);

    public int GetLevelIndexRange(int level) =>
        Array.FindIndex(levelRanges, last => last >= level) is >= 0 and var range ? range : levelRanges.Length - 1;

    public int GetLoseCondition(int level, int arrayIndex) => maxLoses[GetLevelIndexRange(level)][arrayIndex];

    /// <summary>Which enemy of a wave brings more power; -1 for none.</summary>
    public int GetEnemyNumberToAddPowerOrSuper(int level, int waveIndex, int maxEnemyOfWave)
    {
        var wave = Array.IndexOf(waves, waveIndex + 1);
        if (level <= 0 || wave < 0 || loseCount < GetLoseCondition(level, wave))
            return None;
        return wave == 0 && GetLevelIndexRange(level) == 0 ? 1 : Rand.Range(1, Math.Max(2, Math.Min(maxEnemyOfWave, MostEnemies)));
    }

    void Count(int losses)
    {
        loseCount = losses;
        WKEncryptedData.SetInt(Stored, losses);
    }
}
