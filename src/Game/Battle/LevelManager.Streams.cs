using Torvane.TZScript;

namespace Torvane;

/// <summary>
/// Battles whose waves are made up as they go: endless runs, live matches, survival rooms and tournaments. Their waves are loaded in batches,
/// always at least one ahead of play.
/// </summary>
public partial class LevelManager
{
    const int TOURNAMENT_PRELOAD_DURATION = 20, TournamentWaves = 1000;
    const float Retry = 0.1f;

    public int lastLoadedIndex;            // waves loaded so far
    public int startEndlessWaveCount;      // waves shown in this battle

    bool HasMoreToLoad => lastLoadedIndex < mPlayMode switch
    {
        GamePlayMode.Endless => EndlessLevelGenerator.Instance.levels.Count,
        GamePlayMode.PVP or GamePlayMode.Survival => PvPLevelGenerator.Instance.pvpLevelData.Length,
        GamePlayMode.Tournament => TournamentLevelGenerator.Instance.levels.Count,
        _ => 0,
    };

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
