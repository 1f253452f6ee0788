using System.Globalization;
using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

/// <summary>The waves and bosses of a chapter, from content/tuning/RunChapters.tsv and RunWaves.tsv.</summary>
public class LevelPathSO
{
    public List<RaduvizoZLevelData> LevelData = [];
    public List<BossData> BossList = [];
    public int LevelDifficulty, HPPercent = 1, BulletSpeed;

    /// <summary>By tier, and by kind: straight, following, parting.</summary>
    public List<float> luckyRate = [], SpecialBulletRate = [];

    /// <summary>What a hit takes from the ship, by wave.</summary>
    public Curve WaveDamage = new();

    /// <summary>A wave is drawn from these levels and wave numbers.</summary>
    public class RaduvizoZLevelData
    {
        public List<int> LevelIndex = [], WaveIndex = [];
        public int WaveHP, TimeLoopPercent, IsFirePercent;
    }

    public class BossData
    {
        public int BossIndex, BossDifficulty;
        public float bossHpMulti = 1, bossBullSpeedMulti = 1;
    }

    public static LevelPathSO[] ReadAll()
    {
        var waves = TuningTable.Rows("RunWaves").ToLookup(static row => row[0]);
        return [.. TuningTable.Rows("RunChapters", row => Read(row, waves[row[0]]))];
    }

    static LevelPathSO Read(string[] chapter, IEnumerable<string[]> waves)
    {
        var hurts = Numbers(chapter[4]);
        return new()
        {
            HPPercent = Numbers(chapter[1])[0],
            SpecialBulletRate = [.. Numbers(chapter[2])],
            BulletSpeed = Numbers(chapter[3])[0],
            WaveDamage = Curve.Linear(0, hurts[0], WAVE_MAX, hurts[1]),
            luckyRate = [.. Numbers(chapter[5])],
            LevelData = [.. waves.Select(static wave => TuningTable.Read("RunWaves", wave, ReadWave))],
            BossList = [.. waves.Where(static wave => wave.Length > 7).Select(static wave => TuningTable.Read("RunWaves", wave, ReadBoss))],
        };
    }

    static RaduvizoZLevelData ReadWave(string[] wave) => new()
    {
        LevelIndex = Numbers(wave[2]), WaveIndex = Numbers(wave[3]), WaveHP = Numbers(wave[4])[0],
        TimeLoopPercent = Numbers(wave[5]).FirstOrDefault(), IsFirePercent = Numbers(wave[6]).FirstOrDefault(),
    };

    static BossData ReadBoss(string[] wave) => new()
    {
        BossIndex = Numbers(wave[7])[0], BossDifficulty = Numbers(wave[8])[0], bossHpMulti = Numbers(wave[9])[0],
    };

    static List<int> Numbers(string cell) => cell == "" ? [] : [.. cell.Split(' ').Select(static number => int.Parse(number, CultureInfo.InvariantCulture))];
}
