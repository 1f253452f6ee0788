namespace Torvane;

/// <summary>The end of a battle that was won: what it moves on, what it gives, and its dialog.</summary>
public partial class GameManager
{
    const int LevelOfReport = 10;

    public bool isWinSpecialMode, firstWinLevelBoss;

    /// <summary>The boss of this battle, or nothing.</summary>
    public string recordBossId;

    /// <summary>The boss whose name was shown last, and its difficulty from 0.</summary>
    public int bossCurrent, bossDifficult;

    bool isWinSettled;

    /// <summary>Nothing takes the victory away any more: the last boss is about to burst, or it is all over.</summary>
    internal static bool IsWon => state is State.WaitWin or State.Win
        || state == State.Playing && (BattleMode.Current.IsFlown
            || LevelManager.GetWaveIndex() >= LevelManager.MaxWaveIndex && (WKBossController.AreBeaten || LevelManager.IsWaveCleared));

    /// <summary>Both sides still fight for it.</summary>
    internal static bool IsUndecided => state == State.Playing && !IsWon;

    /// <summary>It is won, and a boss was the last to fall. Where there are no waves, there is nobody but him.</summary>
    internal static bool IsWonOverBoss => IsWon && (!LevelManager.instanceExists || LevelManager.Instance.isBossWave);

    /// <summary>Called once when the battle is won. Beginners may get an offer first; the settlement follows it.</summary>
    public void Win()
    {
        const int FirstDay = 1, BeginnerLevel = 20;
        if (checkDelay)
            return;
        Time.Scale = 1;
        HidePauseButton();
        SetExpByTimePlay();
        Log.Info("----WIN");
        if (uiGameplayController != null && Mode.OffersBeforeWin
            && ItemManager.GetDayTotalPlay() <= FirstDay && DecodeData.Get(GAMESTATE.LEVEL) <= BeginnerLevel)
            uiGameplayController.ShowInappPopup(VictoryResult);
        else
            EndWon();
        checkDelay = true;
    }

    /// <summary>
    /// Who closes the game while the boss bursts, while his ship still leaves, or at an offer before the result, has won all the same. Where also a lost
    /// battle pays, it does so by then.
    /// </summary>
    protected override void OnQuit()
    {
        BattleFare.Use();
        if (!Mode.HasRivals)
            SetExpByTimePlay(); // as who leaves it has
        if (Mode is { CountsWhenLeft: true, IsEndless: false } && !isGameEnded && (checkDelay || state == State.GameOver))
            ShowOutOfTime();
        if (IsWon && !isWinSettled && Mode.KeepsWin)
            EndWon();
    }

    void EndWon()
    {
        isWinSettled = true;
        if (!Mode.EndsItself(isWon: true))
            ShowWin();
    }

    /// <summary>Settles the victory and shows it.</summary>
    public void ShowWin()
    {
        isWinSettled = true;
        BattleFare.Use();
        WonLevel.Settle();
        AnalysticManager.LogEvent_LevelUp(levelScene);
        if (IsAffectDiffiult())
            LevelDifficultController.Instance.Win();
        StartAdTimer();
        if (levelScene == LevelOfReport && Mode.IsLevel && WKEncryptedData.GetInt("eventFire") == 0)
            AnalysticManager.LogEvent("Campaign_PassLevel_10");
        if (!Mode.ShowOwnResult(Display, isWon: true) && !IsShown(Display?.dialogWin))
        {
            Time.Scale = 1;
            Display?.HideUiObj();
            if (!Mode.SettleWin(this))
                return;
            Show(GameContext.Instance.isTutorial ? Display?.endgameTutorial : Display?.dialogWin);
            Show(Display?.fxWin);
        }
        if (!string.IsNullOrEmpty(recordBossId))
            WKBossController.AddBossWins(recordBossId, 1);
        Mode.ShowPrizes();
    }

    /// <summary>The level that the player has to win next counts for the help that the map gives him.</summary>
    public bool IsAffectDiffiult() =>
        difficultLevelCampaign == CampaignDifficulty.Medium && levelScene == DecodeData.Get(GAMESTATE.LEVEL) && Mode.IsLevel;

    UIGameplay Display => uiGameplayController.OrNull();

    /// <summary>The one that the player has to win to go on.</summary>
    static bool IsNewLevel => levelScene == DecodeData.Get(GAMESTATE.LEVEL, 1) && levelScene < SyncDataUtil.MAX_LEVEL;

    /// <summary>The level has been won at this difficulty before, and pays little.</summary>
    public static bool IsReplay => !IsNewLevel && DecodeData.Get(GAMESTATE.PASS_CAMPAIGN + levelScene, 1) != difficultLevelCampaign;

    internal bool WinCampaignLevel()
    {
        if (levelScene % LevelManager.BossEvery == 0)
        {
            var won = $"WinBoss{levelScene}{difficultLevelCampaign}";
            if (WKEncryptedData.GetInt(won) == 0)
            {
                WKEncryptedData.SetInt(won, 1);
                firstWinLevelBoss = true;
            }
        }
        if (IsNewLevel)
            WinFirstTime();
        else
            WinAgain();
        DailyTaskManager.UpdateData(goldMake, 0, 0, 0);
        return true;
    }

    /// <summary>The player's way through the campaign goes on by one level.</summary>
    void WinFirstTime()
    {
        const int FirstLateLevel = 60;
        Log.Info("PASS_CAMPAIGN:" + levelScene);
        DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + levelScene, 1);
        if (levelScene >= FirstLateLevel)
            DataProcess.SetDataParams("lv", 1);
        DataProcess.SetDataParams("st", 1);
        AnalysticManager.SetLevelProperties();
        AnalysticManager.CampaignWin(levelScene);
        ItemManager.statusFirstGame = true;
        RewardGold(false);
        AchivermentManager.levelPassCampaignMode++;
        DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + (levelScene + 1), 0); // a level without a record counts as one star
        AchivermentManager.Instance.UpdateData();
        NewbieEventManager.CompleteQuest(QuestData7DaySO.Type.Complete_Campaign_LV, 1);
        AnalysticManager.LogAttribution("level_achieved", "af_level", levelScene);
        AnalysticManager.SendUserValues(levelScene);
        ReportCampaignWin();
        if (DecodeData.Get(GAMESTATE.LEVEL, 1) == levelScene + 1)
            ReportTries();
        GAMESTATE.lastLoseLevel = 0;
        ItemManager.isPassCampaign = true;
    }

    /// <summary>A level won before; it pays in full where it is the first time at this difficulty.</summary>
    void WinAgain()
    {
        Log.Info($"Passed {DecodeData.Get(GAMESTATE.PASS_CAMPAIGN + levelScene, 1)}, difficulty {difficultLevelCampaign}");
        if (!IsReplay)
        {
            DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + levelScene, Math.Min(difficultLevelCampaign + 1, CampaignDifficulty.Count));
            ReportTries();
            RewardGold(false);
        }
        else
            RewardGold(true);
        ReportCampaignWin();
        SyncGameManager.SaveBatchData(true, false, SendSaveReason.Win);
        GAMESTATE.lastLoseLevel = 0;
    }

    void ReportCampaignWin()
    {
        if (levelScene == LevelOfReport)
            AnalysticManager.LogEvent($"Campaign_WIN_LV_{levelScene}_{difficultLevelCampaign}", "Android:" + levelScene);
        UpdateProfileBehaviour.OnCampaignLevelEnds(levelScene, difficultLevelCampaign + 1, UpdateProfileMessageId.PlayCampaign, null);
    }

    /// <summary>How often the player has tried until now.</summary>
    static void ReportTries()
    {
        var key = "TotalTurn" + difficultLevelCampaign;
        var tries = WKEncryptedData.GetInt(key);
        WKEncryptedData.SetInt(key, 0);
        var ship = PlayerController.Instance != null ? PlayerController.Instance.typeBull + 1 : 1;
        AnalysticManager.FirstTimeLevelWin(levelScene, difficultLevelCampaign, tries, ship);
    }

    static void StartAdTimer()
    {
        if (DecodeData.Get(GAMESTATE.LEVEL) >= FBRemoteConfigManager.GetIntValue(RemoteConfigKey.start_spam_level_inter))
            Stored.Once("StartCountSpamInter", ItemManager.StartTimeSpamInter);
    }

    void HidePauseButton()
    {
        if (Display?.btnPause != null)
            uiGameplayController.btnPause.Host.SetActive(false);
    }

    static bool IsShown(SceneObject part) => part != null && part.Active;

    static void Show(SceneObject part)
    {
        if (part != null)
            part.SetActive(true);
    }
}
