namespace Torvane;

/// <summary>The end of a battle that was won.</summary>
public partial class GameManager
{
    public bool isWinSpecialMode, firstWinLevelBoss;

    /// <summary>The boss of this battle, or nothing.</summary>
    public string recordBossId;

    /// <summary>The boss whose name was shown last, and its difficulty from 0.</summary>
    public int bossCurrent, bossDifficult;

    /// <summary>Called once when the battle is won.</summary>
    [StandIn]
    public void Win()
    {
        if (checkDelay)
            return;
        checkDelay = true;
        ShowWin();
    }

    [StandIn]
    public void ShowWin()
    {
        checkGameOver = true;
        if (uiGameplayController == null)
            return;
        uiGameplayController.HideUiObj();
        uiGameplayController.fxWin.SetActive(true);
        uiGameplayController.dialogWin.SetActive(true);
    }

    [StandIn]
    public bool IsAffectDiffiult() => false;
}
