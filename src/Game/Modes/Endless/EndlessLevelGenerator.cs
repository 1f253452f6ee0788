namespace Torvane;

/// <summary>
/// Makes the endless mode's stages out of the campaign's waves, and keeps how far the player is: his stage, the highest wave in it, and the
/// place of a run that was saved. Stages, which are milestones here, count from 1.
/// </summary>
public sealed class EndlessLevelGenerator : Singleton<EndlessLevelGenerator>
{
    const string MileStone = "mileStoneWave", Highest = "highestEndlessWave", SavedWave = "EndlessWaveIndex", UsedBarrier = "EndlessUsedBarrier", Time = "highestEndlessTime";
    const int Openings = 3, LevelsOfOpenings = 10, BossHp = 1000, BossHpByWave = 200;

    /// <summary>The present wave, from 0.</summary>
    public int waveIndex;
    public List<EndlessWave> levels = [];
    public bool isGenerated;
    public bool fromLastSaveSet; // the saved place has been taken up

    public int WaveIndex => waveIndex;

    /// <summary>The bosses up to the present wave.</summary>
    public List<EndlessWave> PassedBosses => [.. levels.Take(waveIndex + 1).Where(static wave => wave.isBossWave)];

    /// <summary>The stage that the player plays for.</summary>
    public static int GetSaveMileStone => Math.Max(1, WKEncryptedData.GetInt(MileStone, 1));

    public static bool IsReachAllMileStone => GetSaveMileStone > EndlessStage.All.Length;

    /// <summary>The wave in which a run that was left goes on.</summary>
    public static int GetSavedWave => WKEncryptedData.GetInt(SavedWave) + 1;

    public static int GetHighestWave() => WKEncryptedData.GetInt(Highest);

    /// <summary>How long the run was that came furthest.</summary>
    public static int Seconds => WKEncryptedData.GetInt(Time);

    /// <summary>True for a new record.</summary>
    public static bool SaveHighestWave(int passWave)
    {
        if (passWave <= GetHighestWave())
            return false;
        WKEncryptedData.SetInt(Highest, passWave);
        NoteTime();
        return true;
    }

    public static void ResetHighestWave() => WKEncryptedData.SetInt(Highest, 0);

    public static void SaveMileStone()
    {
        WKEncryptedData.SetInt(MileStone, GetSaveMileStone + 1);
        NoteTime();
    }

    static void NoteTime() => WKEncryptedData.SetInt(Time, GameManager.hasInstance ? GameManager.Instance.timeController?.timebonus ?? 0 : 0);

    /// <summary>Who has won the last stage plays it again.</summary>
    public static void ReopenLast()
    {
        if (!IsReachAllMileStone)
            return;
        WKEncryptedData.SetInt(MileStone, EndlessStage.All.Length);
        ResetWaveIndex();
        ResetHighestWave();
    }

    public static void ResetWaveIndex()
    {
        WKEncryptedData.SetInt(SavedWave, 0);
        WKEncryptedData.SetBool(UsedBarrier, false);
    }

    public static int GetTotalPoints(int mileStone) =>
        GetHighestWave() + (mileStone > 1 ? EndlessStage.All[Math.Min(mileStone - 2, EndlessStage.All.Length - 1)].mileStonePoints : 0);

    public static int GetTargetMileStone(int mileStone) => EndlessStage.All[mileStone - 1].waves;

    public static float GetStageProgress(int mileStone) => GetHighestWave() / (float)GetTargetMileStone(mileStone);

    public static EndlessRewardInfo GetRewardInfo(int mileStoneIndex)
    {
        var stage = EndlessStage.All[mileStoneIndex];
        return new() { type = stage.rewardType, quality = stage.rewardQuality };
    }

    /// <summary>The player has won the stage that he played for: its reward is his, and the next one waits.</summary>
    public static void WinStage()
    {
        GetRewardInfo(GetSaveMileStone - 1).Give();
        AnalysticManager.EndLessReWard(GetSaveMileStone);
        SaveMileStone();
        ResetHighestWave();
        ResetWaveIndex();
    }

    public void SaveEndless()
    {
        WKEncryptedData.SetInt(SavedWave, waveIndex);
        WKEncryptedData.SetBool(UsedBarrier, Player.Instance != null && Player.Instance.barrierTookHit);
    }

    public bool IsReachMileStone(int mileStoneIndex) =>
        levels.Count > 0 && mileStoneIndex < EndlessStage.All.Length && waveIndex + 1 == EndlessStage.All[mileStoneIndex].waves;

    /// <summary>True before a boss.</summary>
    public bool ShowSpinEndless(int index) => index >= 0 && index < levels.Count && levels[index].isBossWave;

    /// <summary>So many waves further on comes the next boss; negative behind the last one.</summary>
    public int ToBoss(int index) => levels.FindIndex(index, static wave => wave.isBossWave) - index;

    public EndlessWave GetNextWave(int index) => levels[waveIndex = index];

    public void EnableGenerateLevel() => isGenerated = false;

    /// <summary>Makes the waves of a stage, from easy to hard, with its bosses at their places.</summary>
    public void GenerateLevel(int mileStoneIndex, bool fromLastSave)
    {
        if (isGenerated)
            return;
        isGenerated = true;
        var stage = EndlessStage.All[Math.Min(mileStoneIndex, EndlessStage.All.Length - 1)];
        var normal = RandomAndSortNormalLevel(stage).GetEnumerator();
        levels.Clear();
        for (var number = 1; number <= stage.waves; number++)
        {
            var boss = Array.Find(stage.bosses, boss => boss.Wave == number).Boss;
            if (boss > 0)
            {
                var wave = new EndlessWave();
                wave.ParseBossWave(boss, BossHpByWave * number + BossHp);
                levels.Add(wave);
            }
            else if (normal.MoveNext())
                levels.Add(normal.Current);
        }
        if (!fromLastSave || fromLastSaveSet)
            return;
        fromLastSaveSet = true;
        waveIndex = WKEncryptedData.GetInt(SavedWave);
    }

    /// <summary>Two waves of each level of the stage's band, after the first three waves of its lower levels.</summary>
    static IEnumerable<EndlessWave> RandomAndSortNormalLevel(EndlessStage stage)
    {
        var lowEnd = Math.Min(stage.minLevel + LevelsOfOpenings, stage.maxLevel);
        var openings = Enumerable.Range(1, Openings).Select(wave => CreateEndlessWave(wave, Rand.Range(stage.minLevel, lowEnd))).ToList();
        var others = new List<EndlessWave>();
        for (var level = stage.minLevel; level <= stage.maxLevel; level++)
        {
            var (first, second) = RandomWaveAboveThree(level);
            others.Add(CreateEndlessWave(first, level));
            others.Add(CreateEndlessWave(second, level));
        }
        SpreadRocks([.. others.OrderBy(static wave => wave.SumWaveLevel)], isLong: !EndlessMode.IsShort);
        return openings.Concat(others.OrderBy(static wave => wave.SumWaveLevel));
    }

    /// <summary>
    /// One field of rocks is a change, another one soon after it a pause: enemies from the same level come instead.
    /// A long stage has other dangers.
    /// </summary>
    static void SpreadRocks(List<EndlessWave> waves, bool isLong)
    {
        const int Apart = 10, Others = 5;
        var next = isLong ? int.MaxValue : 0;
        foreach (var (at, wave) in waves.Index())
            if (HasRocks(wave.level, wave.wave))
                if (at >= next)
                    next = at + Apart;
                else
                    wave.wave = Enumerable.Range(Openings + 1, Others)
                        .First(number => !HasRocks(wave.level, number) && !waves.Exists(other => (other.level, other.wave) == (wave.level, number)));
    }

    static bool HasRocks(int level, int wave) => LevelFile.Find("Level" + level).Waves[wave - 1].ContainsKey("rocks");

    /// <summary>Two different ones. The tenth wave of a level with a boss is the boss.</summary>
    static (int First, int Second) RandomWaveAboveThree(int level)
    {
        const int Least = Openings + 1;
        var end = level % LevelManager.BossEvery == 0 ? 10 : 11;
        int first = Rand.Range(Least, end), second = Rand.Range(Least, end - 1);
        return (first, second < first ? second : second + 1);
    }

    static EndlessWave CreateEndlessWave(int wave, int level)
    {
        // This level has only eight waves before its boss.
        if (level == 4 && wave == 9)
            wave = 8;
        return new() { wave = wave, level = level };
    }
}
