namespace Torvane;

/// <summary>Showing a wave: the step between the end of one and the start of the next, with the banners of its boss.</summary>
public partial class LevelManager
{
    /// <summary>After so many waves comes another piece.</summary>
    const int WavesToMusic = 10;

    /// <summary>All waves are ready: the first one is shown.</summary>
    internal void OnLevelLoaded()
    {
        if (!HasWaves())
            return;
        GameContext.Instance.lastSpawShipTime = (float)Time.Real;
        Mode.ShowFirstWave(this);
        startGamePlayeing = (float)Time.Real;
    }

    /// <summary>A level that lacks some of its waves plays those that it has; one without any is left.</summary>
    bool HasWaves()
    {
        if (!Mode.NeedsWaves)
            return true;
        waveLength = Math.Min(waveLength, levelWaveObjs.Count);
        if (levelWaveObjs.Exists(static wave => wave != null))
            return true;
        Log.Error($"Level {level} has no waves.");
        GameManager.Instance.LeaveMissingLevel();
        return false;
    }

    void ShowNextWave() => Mode.ShowWave(this);

    public void ShowAllCampainWave()
    {
        CheckChangeBackgroundMusic();
        if (GameContext.Instance.isTutorial)
            ShowTutorialWave();
        else
            Assign();
        WKDebug.Log(DevId.Quessa, $"ShowAllCampainWave waveIndex:{waveIndex} assignedWaveObj:{assignedWaveObj}");
        var isBoss = coutWave == waveLength && level % BossEvery == 0;
        if (isBoss)
            NameBossView.Instance.Show(level / BossEvery, GameManager.difficultLevelCampaign + 1, -1);
        AchivermentManager.timesPassWaveCampaign++;
        AchivermentManager.Instance.UpdateData();
        if (isBoss && Mode.HardensWaves)
            SetCampaignBossHp();
    }

    void ShowTutorialWave()
    {
        if (waveIndex < levelWaveObjs.Count)
            Assign();
    }

    internal void Assign()
    {
        assignedWaveObj = waveIndex < levelWaveObjs.Count ? levelWaveObjs[waveIndex] : null;
        enableStartingFirstWave = true;
        // A wave that is missing counts as cleared.
        if (assignedWaveObj == null)
            nextWaveSpawed = true;
    }

    internal void CheckChangeBackgroundMusic()
    {
        coutWave = waveIndex + 1;
        if (UIGameplay.instance == null)
            return;
        if (GameContext.Instance.isTutorial && GAMESTATE.tutPVPFirst)
        {
            UIGameplay.instance.txtWavePlayer.Text = Text("txt_wave_x", coutWave);
            UIGameplay.instance.CheckWaveTutPVP();
        }
        if (coutWave != 1 && coutWave % WavesToMusic == 1)
            UIGameplay.instance.PlayMusicBackground();
    }
}
