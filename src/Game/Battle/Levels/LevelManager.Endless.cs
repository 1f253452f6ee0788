namespace Torvane;

/// <summary>Endless runs: wave after wave, with a milestone now and then that is saved.</summary>
public partial class LevelManager
{
    /// <summary>How many waves are loaded at a time up to the first two milestones.</summary>
    static readonly int[] waveEndlessLoad = [10, 15];

    /// <summary>Stages count their bosses' health in a measure of their own. In the battle's, the first ones last a minute.</summary>
    const float EndlessBossHealth = 0.3f;

    /// <summary>By themselves they are slower than the waves between them.</summary>
    const float Tempo = 1.3f;

    /// <summary>In a long stage the one of a pair who is left has so much more health, as he is what an act has led to.</summary>
    const float HealthOfMourner = 3;

    /// <summary>And a crown changes heads less often, so that no boss takes longer than the last one.</summary>
    const int FewParts = 3;

    /// <summary>The level of the last boss of an endless run.</summary>
    public static int idBossEndless;

    public int ENDLESS_PRELOAD_DURATION = 20;
    public bool isEndlessLevelCreated, endlessModePreloaded;

    internal IEnumerator<Wait> PreloadEndless(bool fromLastSave, Action onLoaded)
    {
        preloadCompleted = false;
        var run = EndlessLevelGenerator.Instance;
        if (!isEndlessLevelCreated)
        {
            isEndlessLevelCreated = true;
            if (EndlessLevelGenerator.GetSaveMileStone is var milestone and (1 or 2))
                ENDLESS_PRELOAD_DURATION = waveEndlessLoad[milestone - 1];
            run.GenerateLevel(EndlessLevelGenerator.GetSaveMileStone - 1, fromLastSave);
            waveIndex = run.waveIndex;
            if (fromLastSave)
            {
                coutWave = waveIndex + 1;
                for (lastLoadedIndex = 0; lastLoadedIndex < waveIndex; lastLoadedIndex++)
                    AddMissingWave();
            }
        }
        waveLength = run.levels.Count + 1;
        LoadAhead(ENDLESS_PRELOAD_DURATION);
        yield return PreloadTime;
        preloadCompleted = true;
        onLoaded?.Invoke();
    }

    internal void LoadAhead(int waves) => LoadBatch(waves, EndlessLevelGenerator.Instance.levels, static wave => (wave.LevelName, wave.isBossWave));

    internal void ShowEndless(bool checkMileStone)
    {
        var run = EndlessLevelGenerator.Instance;
        if (checkMileStone && run.IsReachMileStone(EndlessLevelGenerator.GetSaveMileStone - 1))
        {
            run.EnableGenerateLevel();
            GameManager.Instance.ShowEndLessStageWin();
        }
        else if (startEndlessWaveCount > 1 && run.ShowSpinEndless(waveIndex) && IsSpinDrawn() && IronSourceManager.IsRewardVideoAvailable
            && WKEncryptedData.GetInt(GAMESTATE.SPIN_ENDLESS_SUCCESS) < SyncDataUtil.MAX_VIDEO_INGAME)
            After(2, OfferSpin);
        else
            ShowNextEndlessWave();
    }

    /// <summary>Who has lost his last ship meanwhile is asked whether it shall come back, and sees no wheel over that. The boss waits for his answer.</summary>
    void OfferSpin()
    {
        if (GameManager.state == GameManager.State.Playing)
            UISpinEndless.Show(ShowNextEndlessWave);
        else
            ShowNextEndlessWave();
    }

    /// <summary>Each wave saves the run. One whose result is on the screen is over, and shall not be there to go on with.</summary>
    void ShowNextEndlessWave()
    {
        if (GameManager.Instance.checkGameOver)
            return;
        startEndlessWaveCount++;
        var wave = EndlessLevelGenerator.Instance.GetNextWave(waveIndex);
        if (wave.isBossWave)
        {
            idBossEndless = wave.level;
            NameBossView.Instance.Show(wave.level / BossEvery, 1, -1);
        }
        Assign();
        if (wave.isBossWave && assignedWaveObj != null)
        {
            var isLast = wave == EndlessLevelGenerator.Instance.levels[^1];
            var (health, shots, tempo) = EndlessMode.IsShort ? (1, 0, Tempo) : StrengthOf(wave.level / BossEvery, isLast);
            SetBossHP(assignedWaveObj, health * EndlessBossHealth * wave.hp, 0, splitHpMultiBoss: true, animSpdMult: tempo, bulletNumberMult: shots);
            if (!EndlessMode.IsShort && assignedWaveObj.Get<WKBossVariant>() is { } slot)
                foreach (var boss in slot.bossCtrls)
                {
                    boss.grief_hpMult *= HealthOfMourner;
                    if (!isLast && boss.Get<SharedCrown>() is { } shared)
                        shared.parts = FewParts;
                }
        }
        coutWave = waveIndex + 1;
        GameManager.Instance.SaveEndless(); // also for whoever does not leave by a door
        if (startEndlessWaveCount > 1)
            OnlineQuestManager.Count(TypeBattleQuest.ENDLESS_QUEST);
    }

    /// <summary>Health, shots and tempo of a boss in a long stage. In the first of these some, by stage and boss, are too tame or too tough.</summary>
    static (float Health, float Shots, float Tempo) StrengthOf(int boss, bool isLast) => (EndlessLevelGenerator.GetSaveMileStone, boss) switch
    {
        (3, 2) => (1.2f, 3.2f, 1.7f),
        (4 or 6, 3) => (1.6f, 2, 1.6f),
        (4, 5) => (1.2f, 2.4f, 1.7f),
        (3, 4) => (0.27f, 2, 1.55f),
        (5, 8) => (1, 1.7f, 1.7f),
        (6, 9) => (1.2f, 2, 1.6f),
        (4, 7) or (7, 10) => (1.4f, 3, 1.8f),
        (5, 4) => (0.07f, 1, 1.4f),
        (5, 6) => (1, 2.6f, 1.9f),
        _ => isLast ? (0.8f, 1.4f, Tempo) : (0.52f, 2, 1.5f),
    };

    static bool IsSpinDrawn()
    {
        var left = ItemManager.PauseLeft(GAMESTATE.COUNT_DOWN_SPINENDLESS, UISpinEndless.LongestPause).TotalSeconds;
        return Rand.Range(0, 100) < SpinChance(left, ItemManager.turnSkipEndless);
    }

    /// <summary>Percent. Who skips the spin sees it less, and soon after one it is rare.</summary>
    internal static int SpinChance(double secondsLeft, int skipped) =>
        secondsLeft <= 0 ? Math.Max(10, 100 - 30 * skipped) : Math.Max(5, 50 - (int)secondsLeft / 5 - 15 * skipped);
}
