namespace Torvane;

/// <summary>The end of endless and tournament runs, and keeping one for later.</summary>
public partial class GameManager
{
    public int startShip;
    public bool endEvent, showEndTournament;

    /// <summary>Until then the run that was kept must not be written over.</summary>
    bool hasRunBegun;

    /// <summary>The last ship of the run is lost.</summary>
    public void ShowEndLess()
    {
        if (endEvent || IsShown(Display?.dialogEndless))
            return;
        Time.Scale = 1;
        checkGameOver = true;
        TournamentHandler.checkUpdate = false;
        Display?.HideUiObj();
        Mode.SettleLoss(this);
        Show(Display?.dialogEndless);
    }

    internal void SettleRun()
    {
        BattleFare.Use();
        WKEncryptedData.SetInt("SaveGameNew", 0);
        RewardGoldEndless();
        Sortie.Now.isBest |= EndlessLevelGenerator.SaveHighestWave(WaveNow - 1);
        CountRun();
    }

    /// <summary>A whole stage of the run is won; the ship leaves.</summary>
    public void ShowEndLessStageWin()
    {
        if (isWinSettled)
            return;
        SettleStage();
        countMove = ShipFlight.Outro;
        Run(WaitShowResultEndless());
    }

    /// <summary>Whoever closes the game from now on has all that the stage has brought.</summary>
    internal void SettleStage()
    {
        isWinSettled = true;
        BattleFare.Use();
        WKEncryptedData.SetInt("SaveGameNew", 0);
        EndlessLevelGenerator.WinStage();
        RewardGoldEndless();
        CountRun();
    }

    static void CountRun()
    {
        OnlineQuestManager.Count(TypeBattleQuest.ENDLESS_QUEST); // the wave that ended it
        AchivermentManager.timesPlayEndless++;
        AchivermentManager.Instance.UpdateData();
    }

    /// <summary>Keeps the run as it is now, to be continued from the level select.</summary>
    public void SaveEndless()
    {
        if (Player.Instance == null || !Mode.KeepsRun || !hasRunBegun || IsWon)
            return;
        BattleFare.Use();
        Sortie.Now.isBest |= EndlessLevelGenerator.SaveHighestWave(WaveNow - 1); // the end of the run finds it stored already
        EndlessLevelGenerator.Instance.SaveEndless();
        SaveLife();
        foreach (var (key, value) in new[]
        {
            ("SaveNumOfWave", LevelManager.instanceExists ? LevelManager.Instance.waveNum : 0), ("SavePower", Player.Instance.GetPower()),
            ("SaveTypeShip", Player.Instance.GetTypeShip()), ("SaveGameNew", 1),
        })
            WKEncryptedData.SetInt(key, value);
        Sortie.Now.Save(timeFuel, timeController?.timebonus ?? 0, totalEnemiesKilled);
        WKEncryptedData.Save();
    }

    /// <summary>Goes on with the run that was kept. A ship that was chosen for this battle takes the place of the old one.</summary>
    public void UpdateSaveEndlessState()
    {
        if (!HasSavedRun)
            return;
        endlessLife = WKEncryptedData.GetInt("SaveLife");
        totalEnemiesKilled = Sortie.Now.fallen;
        var boosters = ItemInGamePlay.Instance;
        (boosters.bombUseCount, boosters.shieldUseCount) = (Math.Max(1, Sortie.Now.bombs), Math.Max(1, Sortie.Now.shields));
        hud.UpdateBoosters();
        if (groupLife != null)
            groupLife.UpdateLife(endlessLife);
        if (startShip == 0 && Player.Instance != null)
            Player.Instance.SetShip(WKEncryptedData.GetInt("SaveTypeShip"), WKEncryptedData.GetInt("SavePower"));
        if (PowerController.instanceExists)
            PowerController.Instance.UpdateText();
    }

    IEnumerator<Wait> WaitShowResultEndless()
    {
        yield return 1.2f;
        state = State.Win;
        Time.Scale = 1;
        checkGameOver = true;
        Display?.HideUiObj();
        Show(Display?.dialogWin);
    }
}
