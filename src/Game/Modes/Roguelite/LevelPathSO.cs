/*
 * Turns two tuning tables into one LevelPathSO for each row of RunChapters. ReadAll groups the
 * rows of RunWaves by their first column, and Read takes the group that bears the chapter's
 * number, so a chapter without wave rows gets empty lists. A wave row yields a wave and, if it
 * names one, a boss too. Columns are read by position, so moving one in a table means changing its
 * number here.
 */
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
        var waves = TuningTable.Rows("RunWaves").ToLookup(static row => row.Number(0));
        return [.. TuningTable.Rows("RunChapters").Select(row => Read(row, waves[row.Number(0)]))];
    }

    /// <summary>
    /// BossList skips rows whose column 7 is empty, so its second entry is the second boss, not
    /// wave two. The damage cell needs two numbers, at wave 0 and at WAVE_MAX; a lone one throws.
    /// </summary>
    static LevelPathSO Read(TuningRow chapter, IEnumerable<TuningRow> waves) => new()
    {
        HPPercent = chapter.Number(1),
        SpecialBulletRate = [.. chapter.Read(2, Numbers)],
        BulletSpeed = chapter.Number(3),
        WaveDamage = chapter.Read(4, static cell => Curve.Linear(0, Numbers(cell)[0], WAVE_MAX, Numbers(cell)[1])),
        luckyRate = [.. chapter.Read(5, Numbers)],
        LevelData = [.. waves.Select(ReadWave)],
        BossList = [.. waves.Where(static wave => wave[7] != "").Select(ReadBoss)],
    };

    static RaduvizoZLevelData ReadWave(TuningRow wave) => new()
    {
        LevelIndex = wave.Read(2, Numbers), WaveIndex = wave.Read(3, Numbers), WaveHP = wave.Number(4),
        TimeLoopPercent = wave.Number(5, empty: 0), IsFirePercent = wave.Number(6, empty: 0),
    };

    static BossData ReadBoss(TuningRow wave) => new() { BossIndex = wave.Number(7), BossDifficulty = wave.Number(8), bossHpMulti = wave.Number(9) };

    /// <summary>
    /// "3 4 5" gives [3, 4, 5]. A doubled space leaves an empty piece, on which int.Parse throws.
    /// </summary>
    static List<int> Numbers(string cell) => cell == "" ? [] : [.. cell.Split(' ').Select(static number => int.Parse(number, CultureInfo.InvariantCulture))];
}
