/*
 * Brings up the first wave once loading is done, and each later one after a delay. OnLevelLoaded
 * and ShowNextWave choose by mode, mostly through ShowWaveOfMode, and the method for the mode
 * calls Assign to pick the wave at waveIndex. Assign only records the wave in assignedWaveObj and
 * raises enableStartingFirstWave; banners and the health of bosses are added around it. coutWave
 * is waveIndex counted from 1, and is brought up to date only by CheckChangeBackgroundMusic.
 */
namespace Torvane;

/// <summary>Showing a wave: the step between the end of one and the start of the next, with the banners of its boss.</summary>
public partial class LevelManager
{
    /// <summary>All waves are ready: the first one is shown.</summary>
    void OnLevelLoaded()
    {
        // Comes first, because it may cut waveLength, or leave the level altogether.
        if (!HasWaves())
            return;
        GameContext.Instance.lastSpawShipTime = (float)Time.Real;
        switch (mPlayMode)
        {
            case GamePlayMode.Endless:
                ShowEndless(checkMileStone: false);
                break;
            case GamePlayMode.PVP:
                // No wave is shown here in PvP; the event only tells that loading is complete.
                PvPGameFlowHandler.Instance.FireGameEvent(PvPSyncDataCode.LoadGamePlayCompleted);
                break;
            case GamePlayMode.Campaign:
            case GamePlayMode.BossCampaign:
                if (!GameContext.Instance.isTutorial)
                    ShowAllCampainWave();
                break;
            case GamePlayMode.Tournament:
                ShowTournamentWave();
                break;
            case GamePlayMode.BossRush:
                ShowBossRush();
                break;
            // These modes show nothing at this point, yet still get their start time below.
            case GamePlayMode.Survival:
            case GamePlayMode.BossWorld:
            case GamePlayMode.ClanBoss:
                break;
            default:
                ShowWaveOfMode();
                break;
        }
        startGamePlayeing = (float)Time.Real;
    }

    /// <summary>A level that lacks some of its waves plays those that it has; one without any is left.</summary>
    bool HasWaves()
    {
        // These cases pass without a look at the list, and waveLength stays as it was.
        if (endless || mPlayMode is GamePlayMode.BossCampaign or GamePlayMode.BossWorld or GamePlayMode.ClanBoss || GameContext.Instance.isTutorial)
            return true;
        // With 5 waves planned and 3 loaded this becomes 3, so the test for the last wave falls on
        // one that exists.
        waveLength = Math.Min(waveLength, levelWaveObjs.Count);
        // The count alone is not enough, since missing waves may stand in the list as nulls.
        if (levelWaveObjs.Exists(static wave => wave != null))
            return true;
        Log.Error($"Level {level} has no waves.");
        GameManager.Instance.LeaveMissingLevel();
        return false;
    }

    IEnumerator<Wait> ShowNextWave(float delay)
    {
        yield return delay;
        // The flag goes before the mode. Boss campaign and boss rush bring no further wave from
        // here.
        if (endless)
            ShowEndlessWave();
        else if (mPlayMode is not (GamePlayMode.BossCampaign or GamePlayMode.BossRush))
            ShowWaveOfMode();
    }

    void ShowWaveOfMode()
    {
        switch (mPlayMode)
        {
            case GamePlayMode.Event:
                ShowAllEventWave();
                break;
            case GamePlayMode.HellMode:
                ShowAllHellWave();
                break;
            case GamePlayMode.DailyChallenge:
                ShowAllDailyChalengeWave();
                break;
            case >= GamePlayMode.Terra and <= GamePlayMode.Hellion:
                ShowAllHeroWave();
                break;
            case GamePlayMode.MiniBoss:
                ShowMiniBoss();
                break;
            case GamePlayMode.RaduvizoZ:
                ShowAllRaduvizoZWave();
                break;
            case GamePlayMode.Guardian:
                ShowAllGuardianWave();
                break;
            case GamePlayMode.Video:
                ShowAllVideoWave();
                break;
            default:
                ShowAllCampainWave();
                break;
        }
    }

    public void ShowAllCampainWave()
    {
        // Must run before the boss test below, because it sets coutWave.
        CheckChangeBackgroundMusic();
        if (GameContext.Instance.isTutorial)
            ShowTutorialWave();
        else
            Assign();
        WKDebug.Log(DevId.Quessa, $"ShowAllCampainWave waveIndex:{waveIndex} assignedWaveObj:{assignedWaveObj}");
        // In level 12 the last wave is a boss, and the banner gets number 12 / 4 = 3.
        var isBoss = coutWave == waveLength && level % BossEvery == 0;
        if (isBoss)
            NameBossView.Instance.Show(level / BossEvery, GameManager.difficultLevelCampaign + 1, -1);
        AchivermentManager.timesPassWaveCampaign++;
        AchivermentManager.Instance.UpdateData();
        // Other modes come through here as well, so the campaign's boss health is kept to the
        // campaign.
        if (isBoss && mPlayMode == GamePlayMode.Campaign)
            SetCampaignBossHp();
    }

    public void ShowAllHeroWave()
    {
        WKDebug.Log(DevId.Quessa, "Show all Hell Wave");
        ShowAllHellWave();
    }

    public void ShowAllHellWave()
    {
        WKDebug.Log(DevId.Quessa, $"{levelWaveObjs.Count} ==={waveIndex}");
        Assign();
    }

    public void ShowAllVideoWave()
    {
        CheckChangeBackgroundMusic();
        // Matches the order of loading: the third wave holds the boss of level 12, which is boss
        // 3.
        NameBossView.Instance.Show(waveIndex + 1, 1, -1);
        ShowAllHellWave();
    }

    public void ShowAllRaduvizoZWave()
    {
        Assign();
        SetRaduvizoZHp();
    }

    public void ShowAllGuardianWave() => Assign();

    void ShowAllEventWave()
    {
        // Sets coutWave, on which the test for the last wave depends.
        CheckChangeBackgroundMusic();
        Assign();
        if (coutWave != waveLength)
            return;
        // The same last entry that LoadEvent read as the boss: 48 shows boss 12 of type 3.
        var boss = int.Parse(levelEvent[waveIndex]);
        NameBossView.Instance.Show(boss / BossEvery, EventBossType(boss), -1);
    }

    void ShowTutorialWave()
    {
        // Past the last wave nothing is assigned, as Assign would count the absent wave as
        // cleared.
        if (waveIndex < levelWaveObjs.Count)
            Assign();
    }

    void ShowMiniBoss()
    {
        Assign();
        // A mini boss is named by the third argument, taken from the shuffled order that also
        // chose its wave.
        NameBossView.Instance.Show(0, 0, miniBossOrder[waveIndex]);
        SetMiniBossHp();
    }

    void ShowBossRush()
    {
        Assign();
        // Follows the same split as the path in LoadWaves, so that the banner names the boss that
        // was loaded.
        if (NewbieEventManager.bossRushType == 0)
            NameBossView.Instance.Show(RushBoss, 1, -1);
        else
            NameBossView.Instance.Show(0, 0, RushBoss);
        SetRushBossHp();
    }

    /// <summary>
    /// bossRushNum counts from 1; a value of 0 would fall outside the list.
    /// </summary>
    static int RushBoss => NewbieEventManager.bossRushSO.listBossRush[NewbieEventManager.bossRushNum - 1].index;

    void Assign()
    {
        assignedWaveObj = waveIndex < levelWaveObjs.Count ? levelWaveObjs[waveIndex] : null;
        enableStartingFirstWave = true;
        // A wave that is missing counts as cleared.
        if (assignedWaveObj == null)
            nextWaveSpawed = true;
    }

    void CheckChangeBackgroundMusic()
    {
        // Set before the early return, because callers need it even when there is no UIGameplay.
        coutWave = waveIndex + 1;
        if (UIGameplay.instance == null)
            return;
        if (GameContext.Instance.isTutorial && GAMESTATE.tutPVPFirst)
        {
            UIGameplay.instance.txtWavePlayer.Text = "Wave " + coutWave;
            UIGameplay.instance.CheckWaveTutPVP();
        }
        // True for waves 11, 21, 31 and so on; wave 1 leaves the same remainder and is ruled out
        // by name.
        if (coutWave != 1 && coutWave % 10 == 1)
            UIGameplay.instance.PlayMusicBackground();
    }
}
