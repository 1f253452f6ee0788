using System.Globalization;

namespace Torvane;

/// <summary>Offers to bring the lost ship back, for as long as its countdown runs.</summary>
public class UISaveMe : Component
{
    public static UISaveMe instance;

    public Button btnRelifeFree, btnRelifeGold, btnRelifeCrystal, btnRelifeVideo, btnRelifeSpecial, btnBackUp, btnSkip;
    public PriceTag special;
    public CanvasGroup group;
    public Image iconVideo, imgAround;
    public Label txtResurrect, txtCountdown, txtGoldenLife, txtCostCrystal, txtCountSave;
    public SceneObject obCountSave;
    public Sheet progress;   // how far the level has come
    public float timeRun;
    public int goldenLife;
    public bool isSaveByVideo; // one video a battle
    public bool isRelife;      // and one for nothing, with the subscription

    SegmentBar waves;

    static UIGameplay Screen => UIGameplay.instance;

    protected override void OnWake() => instance = this;

    protected override void OnBegin()
    {
        isSaveByVideo = isRelife = false;
        btnRelifeFree.Clicked += Screen.ClickRelifeFree;
        btnRelifeGold.Clicked += Screen.ClickRelifeGold;
        btnRelifeCrystal.Clicked += Screen.ClickRelifeCrystal;
        btnRelifeVideo.Clicked += Screen.ClickRelifeVideo;
        btnSkip.Clicked += ClickSkip;
    }

    protected override void OnEnabled()
    {
        GameManager.Instance.Mode.Halt();
        Scenes.Find<SpawnEnemyBomb>()?.StopAction();
        AnalysticManager.ShowSaveMe();
        if (GameManager.Instance.dieByBossCampaign is not 0 and var boss)
            AnalysticManager.Show_Revive_By_Boss(GameManager.levelScene, boss);
        else
            AnalysticManager.Show_Revive_By_Wave(GameManager.levelScene, LevelManager.GetWaveIndex());
        txtResurrect.Text = BossHealthBar.Percent is { } left ? Text("txt_saveme_boss_campaign", left) : Text("txt_resurrect");
        txtCountSave.Text = $"{GameManager.countSave}/{GameManager.Instance.GetMaxRevive()}";
        ShowProgress();
        timeRun = ItemManager.time_save_me_count;
        ResumeCountDown();
        ChooseButtons();
        ComeUp(group);
    }

    protected override void OnFrame()
    {
        if (Screen.isActiveTimeSave)
        {
            // The clock of the battle may stand still or run slowly here.
            if ((int)timeRun != (int)(timeRun -= Time.UnscaledDelta) && timeRun < 5)
                SoundManager.instance.PlaySoundUI("Countdown", isOneShot: true);
            imgAround.Amount = timeRun / ItemManager.time_save_me_count;
            txtCountdown.Text = ((int)Math.Max(timeRun, 0)).ToString(CultureInfo.InvariantCulture);
            if (timeRun <= 0)
            {
                Screen.isActiveTimeSave = false;
                ClickSkip();
                return;
            }
        }
        // Nobody shall lose while he watches a video, buys what he needs or is in another window.
        if (ItemManager.time_save_me_count != 0)
            Screen.isActiveTimeSave = ZELPlugins.PopupManager.IsScreenFree && Frame.HasFocus;
        if (Input.Down(Key.Enter) && ZELPlugins.PopupManager.IsScreenFree) // crystals are only spent by a click
            EnterKey.Press(new[] { btnRelifeFree, btnRelifeGold, btnRelifeVideo }.FirstOrDefault(static way => way.Host.Active));
    }

    protected override void OnDisabled()
    {
        Time.Scale = 1;
        imgAround.Amount = 1;
        if (Screen != null)
            Screen.isActiveTimeSave = false;
        foreach (var button in new[] { btnRelifeFree, btnRelifeGold, btnRelifeCrystal, btnRelifeVideo })
            button.Host.SetActive(false);
    }

    /// <summary>Gold is asked only of who has too few crystals.</summary>
    bool IsSpecialForCrystals => GoldInapp.CheckCrystal(Screen.costSaveSpecialCrystal) || !GoldInapp.CheckGold(Screen.costSaveSpecialGold);

    public void ClickSpecial() => Screen.ClickRelifeSpecial(IsSpecialForCrystals ? 1 : 0);

    /// <summary>Gives the ship up.</summary>
    public void ClickSkip()
    {
        Screen.HideSaveMe();
        if (GameManager.Instance.Mode.IsEndless)
            GameManager.Instance.ShowEndLess();
        else
            Screen.ShowInappPopup(0);
    }

    public void ResumeCountDown() => Screen.isActiveTimeSave = true;

    /// <summary>It comes where the finger has just flown, and takes no press until the player has seen it: one gives the battle up, others cost.</summary>
    internal static void ComeUp(CanvasGroup group)
    {
        const float Come = 0.25f, Seen = 0.5f;
        group.Alpha = 0;
        group.FadeTo(1, Come).Unscaled();
        group.TakesPresses = Screen.isShowSaveMe; // the other offer has led here
        if (!group.TakesPresses)
            Tweens.Wait(group, Seen).Unscaled().Then(() => group.TakesPresses = true);
    }

    void ShowProgress()
    {
        if (!LevelManager.instanceExists || LevelManager.Instance is not { waveLength: > 1 } level || GameManager.Instance.Mode.IsEndless)
            return;
        if (waves == null)
            progress.Add(waves = new(level.waveLength, 0, progress.Rect.Width, height: progress.Rect.Height));
        waves.Value = level.waveIndex + 1;
    }

    void ChooseButtons()
    {
        var isFree = WKEncryptedData.GetInt(GAMESTATE.SUB_BATTLE) == 1 && !isRelife;
        var hasVideo = !isSaveByVideo && (IronSourceManager.IsRewardVideoAvailable || IronSourceManager.IsInterAvailable);
        goldenLife = ItemManager.GetGoldenLife();
        txtGoldenLife.Text = $"{goldenLife}/{Screen.countRelifeItem + 1}";
        txtCostCrystal.Text = "x" + Screen.GetCrystalRelife();
        var isGold = !hasVideo || Screen.countRelife < goldenLife;
        var isCrystal = !hasVideo || !isGold;
        isCrystal &= Screen.countRelife <= GameManager.Instance.Mode.CrystalRevives;
        btnRelifeFree.Host.SetActive(isFree);
        btnRelifeVideo.Host.SetActive(!isFree && hasVideo);
        btnRelifeGold.Host.SetActive(!isFree && isGold);
        btnRelifeCrystal.Host.SetActive(!isFree && isCrystal);
        var hasBackUp = GameManager.Instance.Mode.BackUpShip(Screen.countRelife) >= 0;
        btnBackUp.Host.SetActive(hasBackUp);
        // For who has been lost before, and has drones that could help.
        btnRelifeSpecial.Host.SetActive(!hasBackUp && Screen.countRelife > 0 && GameManager.Instance.Mode is { HasPickups: true, HasRivals: false }
            && UIGameplay.BestDrones.Count > 1);
        special.icon.Set(IsSpecialForCrystals ? "crystal" : "gold");
        special.Set(IsSpecialForCrystals ? Screen.costSaveSpecialCrystal : Screen.costSaveSpecialGold);
        if (!isFree && hasVideo)
            AnalysticManager.VideoPopupShow(PlacementName.SaveMe);
    }
}
