/*
 * Shows the endless side of the popup and keeps, for each button, whether it was taken into the
 * run. ClickStart leads to BeginRun, or for a saved run to a question whose answers are
 * ContinueRun and ForgetRun. MarkUsed writes the marks as the battle begins, and IsUsedUp reads
 * them so that ShowBoosters can close those buttons.
 */
namespace Torvane;

// An endless run is begun, or one that was left is continued. A booster comes along only once in a run.
public partial class UICustomItem
{
    public SceneObject contentEndless, contentEndlessNew, contentEndlessContinue;
    public Icon imgShipCurrent;
    /// <summary>
    /// Its length sets both how many hearts are built and how many ShowRun tints.
    /// </summary>
    public Icon[] currentLife = new Icon[3];
    public Label txtHighestWave, txtSavedWave;

    void ShowEndless()
    {
        EndlessLevelGenerator.ReopenLast();
        txtLevelCampaign.Text = Text("btn_endless");
        contentCampaign.SetActive(false);
        contentEndless.SetActive(true);
        btnStart.IsClosed = false;
        ShowRun();
    }

    void ShowRun()
    {
        var isSaved = GameManager.HasSavedRun;
        contentEndlessNew.SetActive(!isSaved);
        contentEndlessContinue.SetActive(isSaved);
        txtHighestWave.Text = Text("txt_waves_beaten_x", EndlessLevelGenerator.GetHighestWave());
        txtSavedWave.Text = Text("msg_wave_reached", EndlessLevelGenerator.GetSavedWave, EndlessLevelGenerator.GetTargetMileStone(EndlessLevelGenerator.GetSaveMileStone));
        var lives = WKEncryptedData.GetInt("SaveLife");
        for (var i = 0; i < currentLife.Length; i++)
            currentLife[i].Tint = i < lives ? Color.White : dull;
        // The ship is stored counting from 0 and pictured counting from 1, so a stored 2 shows
        // ship 3.
        imgShipCurrent.Picture = IconConfig.GetShipSkinSprite(WKEncryptedData.GetInt("SaveTypeShip") + 1, 0);
    }

    /// <summary>Was taken into the run that is to be continued.</summary>
    bool IsUsedUp(int button) => isEndless && GameManager.HasSavedRun && ItemManager.GetItemUsedEndless(button) == 1;

    void ContinueRun() => Begin("LoadingEndLess", 0, () => MarkUsed(isNewRun: false));

    /// <summary>
    /// The marks are written only once the popup has hidden, just before Begin pays.
    /// </summary>
    void BeginRun() => Begin("LoadingEndLess", ItemManager.costEnergyEndless, () =>
    {
        WKEncryptedData.SetInt("SaveGameNew", 0);
        MarkUsed(isNewRun: true);
        NewQuestManager.SetDailyQuestProgress(NewDailyQuestID.PLAY_ENDLESS, 1);
    });

    /// <summary>The player gives the saved run up, and prepares a new one.</summary>
    void ForgetRun()
    {
        WKEncryptedData.SetInt("SaveGameNew", 0);
        WKEncryptedData.SetBool("EndlessUsedBarrier", false);
        for (var i = 0; i <= Ship; i++)
            ItemManager.SetItemUsedEndless(i, 0);
        ShowRun();
        ShowBoosters();
    }

    /// <summary>
    /// A continued run only adds marks, so what was taken earlier stays used up; a new run also
    /// clears those of unchosen buttons.
    /// </summary>
    void MarkUsed(bool isNewRun)
    {
        for (var i = 0; i <= Ship; i++)
            if (i == Ship ? ItemManager.startShip > 0 : cells[i].booster.IsChosen)
                ItemManager.SetItemUsedEndless(i, 1);
            else if (isNewRun)
                ItemManager.SetItemUsedEndless(i, 0);
    }
}
