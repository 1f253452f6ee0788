using Torvane.TZScript;

namespace Torvane;

/// <summary>
/// Battles whose waves are made up as they go: endless runs, live matches, survival rooms and tournaments. Their waves are loaded in batches,
/// always at least one ahead of play.
/// </summary>
public partial class LevelManager
{
    const int TOURNAMENT_PRELOAD_DURATION = 20, TournamentWaves = 1000;
    const int SURVIVAL_PRELOAD_DURATION = 25, SurvivalMore = 20;
    const int PVP_PRELOAD_WAVES_SUPERLEAGUE = 30, PVP_PRELOAD_2ND_TIME = 10, MatchWaves = 31, ShipRaceWaves = 20;
    const float Retry = 0.1f;

    // The stronger the player, the more waves he will see.
    static readonly int[] PVP_PRELOAD_WAVES = [20, 25, 30], PVP_PRELOAD_CP = [200_000, 1_000_000];
    static readonly int[] waveEndlessLoad = [10, 15];

    /// <summary>The level of the last boss of an endless run.</summary>
    public static int idBossEndless;

    public int ENDLESS_PRELOAD_DURATION = 20;
    public int lastLoadedIndex;            // waves loaded so far
    public bool loadedWavesOnce;
    public bool isEndlessLevelCreated, endlessModePreloaded;
    public int startEndlessWaveCount;      // waves shown in this battle
    public int timeInWave;                 // seconds that a match's wave lasts already
    public float second;

    static PvPPlayerData LocalPlayer => PvPGameManager.localPlayerData;

    bool HasMoreToLoad => lastLoadedIndex < mPlayMode switch
    {
        GamePlayMode.Endless => EndlessLevelGenerator.Instance.levels.Count,
        GamePlayMode.PVP or GamePlayMode.Survival => PvPLevelGenerator.Instance.pvpLevelData.Length,
        GamePlayMode.Tournament => TournamentLevelGenerator.Instance.levels.Count,
        _ => 0,
    };

    static bool HasLife => LocalPlayer is null or { life: > 0 };

    public void StartEndless() => StartStream(fromLastSave: false);

    /// <summary>Goes on with a saved run.</summary>
    public void StartLastEndless() => StartStream(fromLastSave: true);

    /// <summary>Shows the next wave, whatever makes it up.</summary>
    public void ShowEndlessWave()
    {
        switch (mPlayMode)
        {
            case GamePlayMode.Endless:
                ShowEndless(checkMileStone: true);
                break;
            case GamePlayMode.PVP:
            case GamePlayMode.Survival:
                if (preloadCompleted)
                    ShowPvPWave();
                else
                    After(Retry, ShowEndlessWave);
                break;
            case GamePlayMode.Tournament:
                ShowTournamentWave();
                break;
        }
    }

    /// <summary>The player is back in the match: its waves go on.</summary>
    public void OnRevive()
    {
        if (LocalPlayer is { } player)
            player.life = 1;
        if (assignedWaveObj == null && !nextWaveSpawed)
            nextWaveSpawed = true;
    }

    void StartStream(bool fromLastSave)
    {
        if (mPlayMode != GamePlayMode.Endless)
            ShowEndlessWave();
        else if (!endlessModePreloaded)
        {
            endlessModePreloaded = true;
            Run(PreloadEndless(fromLastSave, OnLevelLoaded));
        }
    }

    void LoadStream()
    {
        endless = true;
        switch (mPlayMode)
        {
            case GamePlayMode.PVP:
                LoadMatch();
                break;
            case GamePlayMode.Survival:
                LoadSurvival(SURVIVAL_PRELOAD_DURATION);
                break;
            case GamePlayMode.Tournament:
                var tournament = TournamentLevelGenerator.Instance;
                tournament.Init(RoomManager.CalcCPRange());
                tournament.GenerateLevel();
                waveLength = TournamentWaves;
                LoadBatch(TOURNAMENT_PRELOAD_DURATION, tournament.levels, static wave => (wave.levelName, wave.bossHP != 0));
                break;
        }
    }

    /// <summary>Play has reached the last wave that is loaded.</summary>
    void LoadNextBatch()
    {
        WKDebug.Log(DevId.Quessa, mPlayMode is GamePlayMode.PVP or GamePlayMode.Endless ? "Load A" : "Load B");
        Run(mPlayMode == GamePlayMode.Endless ? PreloadEndless(fromLastSave: false, null)
            : PreloadLevel(0, mPlayMode == GamePlayMode.PVP ? OnLevelLoaded : null));
    }

    void LoadBatch<T>(int size, IReadOnlyList<T> waves, Func<T, (string Path, bool IsBoss)> find)
    {
        var end = Math.Min(lastLoadedIndex + size, waves.Count);
        for (; lastLoadedIndex < end; lastLoadedIndex++)
        {
            var (path, isBoss) = find(waves[lastLoadedIndex]);
            HandleLoadLevel(path, isBoss);
        }
    }

    // Endless runs

    IEnumerator<Wait> PreloadEndless(bool fromLastSave, Action onLoaded)
    {
        preloadCompleted = false;
        var run = EndlessLevelGenerator.Instance;
        if (!isEndlessLevelCreated)
        {
            isEndlessLevelCreated = true;
            run.GenerateLevel(EndlessLevelGenerator.GetSaveMileStone - 1, fromLastSave);
            waveIndex = run.waveIndex;
            if (fromLastSave)
                for (lastLoadedIndex = 0; lastLoadedIndex < waveIndex; lastLoadedIndex++)
                    AddMissingWave();
        }
        waveLength = run.levels.Count + 1;
        LoadBatch(ENDLESS_PRELOAD_DURATION, run.levels, static wave => (wave.LevelName, wave.isBossWave));
        yield return PreloadTime;
        preloadCompleted = true;
        onLoaded?.Invoke();
    }

    void ShowEndless(bool checkMileStone)
    {
        var run = EndlessLevelGenerator.Instance;
        if (checkMileStone && run.IsReachMileStone(EndlessLevelGenerator.GetSaveMileStone - 1))
        {
            WKEncryptedData.SetInt("SaveGameNew", 0);
            EndlessLevelGenerator.SaveMileStone();
            EndlessLevelGenerator.ResetHighestWave();
            EndlessLevelGenerator.ResetWaveIndex();
            run.EnableGenerateLevel();
            GameManager.Instance.ShowEndLessStageWin();
        }
        else if (startEndlessWaveCount > 1 && run.ShowSpinEndless(waveIndex) && IsSpinDrawn() && IronSourceManager.IsRewardVideoAvailable
            && WKEncryptedData.GetInt(GAMESTATE.SPIN_ENDLESS_SUCCESS) < SyncDataUtil.MAX_VIDEO_INGAME)
            After(2, () => UISpinEndless.Show(ShowNextEndlessWave));
        else
            ShowNextEndlessWave();
    }

    void ShowNextEndlessWave()
    {
        startEndlessWaveCount++;
        var wave = EndlessLevelGenerator.Instance.GetNextWave(waveIndex);
        if (wave.isBossWave)
        {
            idBossEndless = wave.level;
            NameBossView.Instance.Show(wave.level / BossEvery, 1, -1);
        }
        Assign();
        if (wave.isBossWave && assignedWaveObj != null)
            SetBossHP(assignedWaveObj, wave.hp, 0);
        coutWave = waveIndex + 1;
        if (startEndlessWaveCount > 1 && OnlineQuestManager.GetCurrentQuest(1) <= 3)
            OnlineQuestManager.SetProgress(1, 1);
    }

    static bool IsSpinDrawn()
    {
        var now = ItemManager.Now;
        var left = (ItemManager.ReadTimestamp(GAMESTATE.COUNT_DOWN_SPINENDLESS, now) - now).TotalSeconds;
        return Rand.Range(0, 100) < SpinChance(left, ItemManager.turnSkipEndless);
    }

    /// <summary>Percent. Who skips the spin sees it less, and soon after one it is rare.</summary>
    internal static int SpinChance(double secondsLeft, int skipped) =>
        secondsLeft <= 0 ? Math.Max(10, 100 - 30 * skipped) : Math.Max(5, 50 - (int)secondsLeft / 5 - 15 * skipped);

    // Live matches and survival rooms

    void LoadMatch()
    {
        var first = FirstMatchBatch(new CombatPowerManager().CalculateTotalCP(), PvPGameFlowHandler.Instance.IsSuperLeague());
        var size = !loadedWavesOnce ? first : GameManager.Instance.pvpTeam ? PVP_PRELOAD_2ND_TIME : LaterMatchBatch(first);
        loadedWavesOnce = true;
        WKDebug.Log(DevId.Quessa, "LOAD PVP WAVES, count: " + size);
        var waves = PvPLevelGenerator.Instance.pvpLevelData;
        waveLength = IsRound(PvpMultiverseModeType.F1ShipRace) ? ShipRaceWaves : waves.Length + 1;
        LoadBatch(size, waves, static wave => (wave.ToLevelNamePath(), wave.B));
    }

    internal static int FirstMatchBatch(int combatPower, bool isSuperLeague)
    {
        if (isSuperLeague)
            return PVP_PRELOAD_WAVES_SUPERLEAGUE;
        var tier = Array.FindIndex(PVP_PRELOAD_CP, limit => combatPower < limit);
        return PVP_PRELOAD_WAVES[tier < 0 ? ^1 : tier];
    }

    internal static int LaterMatchBatch(int first) => Math.Min(MatchWaves - first, PVP_PRELOAD_2ND_TIME);

    void LoadSurvival(int size)
    {
        var waves = PvPLevelGenerator.Instance.pvpLevelData;
        waveLength = waves.Length + 1;
        LoadBatch(size, waves, static wave => (wave.ToLevelNamePath(), wave.B));
    }

    void ShowPvPWave()
    {
        var isMatch = mPlayMode == GamePlayMode.PVP;
        if (isMatch && !HasLife)
            return;
        var run = PvPLevelGenerator.Instance;
        if (run.IsLevelEnded())
        {
            if (isMatch)
            {
                PvPGameFlowHandler.Instance.FireGameEvent(PvPSyncDataCode.WinOnReachTargetFirst);
                return;
            }
            LoadSurvival(SurvivalMore);
        }
        waveStartTime = (float)Time.Real;
        var wave = run.GetNextWave(waveIndex);
        if (wave.B)
            NameBossView.Instance.Show(wave.L / BossEvery, wave.W, wave.L < FirstMiniBoss ? -1 : wave.L % FirstMiniBoss);
        Assign();
        if (wave.H != 0 && assignedWaveObj != null)
            SetBossHP(assignedWaveObj, wave.H, wave.S);
        timeInWave = 0;
        coutWave = waveIndex + 1;
        if (!isMatch)
        {
            (GameManager.Instance as SurvivalGameManager)?.OnNextWaveEvent(waveIndex);
            return;
        }
        if (LocalPlayer is { } player)
            (player.wave, player.waveTime) = (coutWave, 0);
        SendMatchData();
        if (waveIndex == 0 && IsRound(PvpMultiverseModeType.TorvaneFootball) && WKPongGame.instance != null)
            WKPongGame.instance.StartGame();
    }

    /// <summary>The others see how long this player's wave lasts.</summary>
    void SyncMatchTime()
    {
        second += Time.Delta;
        if (second < 1 || !GameManager.Instance.IsPVPGameStarted())
            return;
        second = 0;
        if (HasLife)
        {
            timeInWave++;
            if (LocalPlayer is { } player)
                player.waveTime = timeInWave;
        }
        else if (!PvpConfig.instance.syncInD)
            return;
        SendMatchData();
    }

    void ReportWaveEnd()
    {
        if (waveIndex == 0)
            return;
        var meter = DPSMeter.instanceExists ? DPSMeter.Instance : null;
        UIPvpMatchSummary.AddEvent(PvpSumEventType.Wave_End, waveIndex, (long)(meter?.averageDPS ?? 0), (long)(meter?.averageWaveDPS ?? 0));
        UIPvpMatchSummary.UpdateLocalPlayer();
        meter?.EndWave();
    }

    void ReportWaveStart()
    {
        int bonus = 0, endlessLevel = 0;
        PVPDifficultController.Instance.ChangePVPConfigHPAndSpeed(coutWave, RoomManager.CalcCPRange() - 1, ref bonus, ref endlessLevel);
        var wave = waveIndex < levelWaveObjs.Count ? levelWaveObjs[waveIndex] : null;
        var name = wave != null ? wave.Name.Replace("Level", "").Replace("(Clone)", "") : "";
        UIPvpMatchSummary.AddEvent(PvpSumEventType.Wave_Start, waveIndex, bonus, name);
    }

    static void SendMatchData() => PvPGameFlowHandler.Instance.FireGameEvent(PvPSyncDataCode.GameDataChange, LocalPlayer);

    static bool IsRound(PvpMultiverseModeType mode) => PvpMultiverseManager.instanceExists && PvpMultiverseManager.Instance.IsRunning(mode);

    // Tournaments

    /// <summary>Who has flown all waves of a tournament has won it.</summary>
    void ShowTournamentWave()
    {
        var waves = TournamentLevelGenerator.Instance.levels;
        if (waveIndex >= waves.Count)
        {
            GameManager.state = GameManager.State.WaitWin;
            return;
        }
        Assign();
        coutWave = waveIndex + 1;
        if (waves[waveIndex].bossHP != 0 && assignedWaveObj != null)
            SetBossHP(assignedWaveObj, waves[waveIndex].bossHP, 0);
    }
}
