namespace Torvane;

/// <summary>The end of a battle that was lost, and the revives before it.</summary>
public partial class GameManager
{
    /// <summary>Deaths of this battle that reached its end, each followed by a revive or the loss.</summary>
    public static int countSave;

    public int endlessLife;       // lives left of an endless run
    public int dieByBossCampaign; // the level of the boss that took the last revive, or 0

    /// <summary>Called in each frame of the state GameOver; acts once until a revive.</summary>
    [StandIn]
    public void GameOver()
    {
        if (checkDelay)
            return;
        checkDelay = true;
        if (uiGameplayController != null && ++countSave <= GetMaxRevive())
            uiGameplayController.ShowSaveMe();
        else
            ShowLose();
    }

    [StandIn]
    public int GetMaxRevive() => 2;

    [StandIn]
    public void Relife(float invulDur)
    {
        checkDelay = checkGameOver = false;
        state = State.Playing;
        if (uiGameplayController != null)
            uiGameplayController.ShowUiObj();
    }

    [StandIn]
    public void LoseLife() => endlessLife--;

    [StandIn]
    public void SaveLife() { }

    [StandIn]
    public void OnPlayerDie() { }

    [StandIn]
    public void ShowLose()
    {
        checkGameOver = true;
        if (uiGameplayController == null)
            return;
        uiGameplayController.HideUiObj();
        uiGameplayController.fxLose.SetActive(true);
        uiGameplayController.dialogLose.SetActive(true);
    }

    [StandIn]
    public void OutOfTime() { }

    [StandIn]
    public void ShowOutOfTime() { }
}
