namespace Torvane;

/// <summary>
/// The screen of a battle, of whatever mode. The battle, the ship and the enemies reach its parts through <see cref="instance"/>;
/// each part may be missing in a scene, and what needs it is skipped then.
/// </summary>
public partial class UIGameplay : Component
{
    const int QuestsFromLevel = 11;

    /// <summary>The screen of the present battle. The next battle's takes its place.</summary>
    public static UIGameplay instance;

    public Player player;
    public int pilotExpAdd;             // what the pilots learned in this battle
    public bool isShowReviveBoss;       // the last revive was offered against a boss

    public int indexShow;               // 161 selects the last help page

    // Parts of the screen
    public CanvasGroup canvasGroup;
    public Label txtRemainingTime, txtStageWave, txtWaveTimes;
    public SceneObject head, BotContent, bgDark, uiQuest;
    public SceneObject fxWin, fxLose, endgameTutorial;
    public SceneObject dialogWin, dialogLose, dialogEndless, dialogSaveMe, dialogSpecialResult, dialogBackupship, dialogSpecialDroneResult;
    public Score scoreController;
    public CameraFollow mCamera;
    public UIDoubleGold uiDoubleGold;
    public DroneWings droneWings;

    public Button
        btnPause, btnHomeWin, btnReplayWin, btnNext, btnUpgradeWin, btnUpgrade, btnHomeLose, btnReplayLose, btnHelp;

    AchivermentManager achievements;

    /// <summary>The whole screen cannot be seen, and does everything as before.</summary>
    public bool isHidden
    {
        get => Group.Alpha == 0;
        set => Group.Alpha = value ? 0 : 1;
    }

    CanvasGroup Group => canvasGroup != null ? canvasGroup : canvasGroup = Get<CanvasGroup>() ?? Host.AddComponent<CanvasGroup>();

    static bool IsMatch => GameManager.Instance is { Mode.HasRivals: true };

    protected override void OnWake()
    {
        instance = this;
        if (GameManager.Instance != null)
            JoinBattle(GameManager.Instance);
        pilotSquadActive = (int)PilotManager.GetActiveSquad();
        foreach (var text in new[] { txtRemainingTime, txtStageWave, txtWaveTimes })
            if (text != null)
                text.Text = "";
        Show(txtWaveTimes, WKDebug.showWaveTimes);
    }

    protected override void OnBegin()
    {
        achievements = AchivermentManager.Instance;
        RearrangeForBarrier(false);
        StartPilots();
        WatchForOpponent();
        if (GameManager.Instance.hud != null)
            GameManager.Instance.hud.SetItemButtonAnchor(ItemManager.GetDockItem() != 0);
        StartTryOut();
        player = Player.Instance;
        ItemManager.checkWatchVideoBonus = 0;
        BindButtons();
        PlayMusicBackground();
        StartTutorial();
        StartTrickOrTreat();
        if (TestList.Of(Tests) is { } tests)
            Host.Add(tests.Host);
        ShowQuest();
        Run(FeedGoldenPowerFromBosses());
        CheckZarozedPower();
        Run(DelayBarrier());
    }

    protected override void OnFrame()
    {
        WatchMouse();
        if (btnPause == null || !GameManager.hasInstance)
            return;
        var mayPause = GameManager.Instance.countMove > ShipFlight.FlyingIn;
        if (mayPause && !btnPause.Interactable && !Frame.HasFocus)
            OnFocus(false); // he has turned away before
        btnPause.Interactable = mayPause;
    }

    /// <summary>The counters are static, so it matters not whether their manager has gone before.</summary>
    protected override void OnDestroyed()
    {
        LevelManager.OnSpawnNextWave -= Come;
        achievements?.UpdateData();
    }

    /// <summary>Puts the battle's own controls away, for a result.</summary>
    public void HideUiObj() => ShowControls(false);

    public void ShowUiObj() => ShowControls(true);

    void JoinBattle(GameManager battle)
    {
        battle.uiGameplayController = this;
        if (battle.groupLife == null)
            battle.groupLife = Host.InChildren<GroupLife>(inactive: true);
        if (mCamera == null)
            mCamera = Scenes.Find<CameraFollow>();
        if (dialogEndless == null)
            dialogEndless = dialogLose;
    }

    void ShowControls(bool shown)
    {
        Show(BotContent, shown);
        Show(btnPause, shown);
        Show(barrier, shown);
    }

    void BindButtons()
    {
        foreach (var (button, click) in new (Button, Action)[]
        {
            (btnPause, ClickPause), (btnHomeWin, ClickHomeWin), (btnReplayWin, ClickReplayWin), (btnNext, ClickNextLevel),
            (btnUpgrade, ClickUpgrade), (btnUpgradeWin, ClickUpgrade), (btnHomeLose, ClickHomeLose), (btnReplayLose, ClickReplayLose), (btnHelp, ClickHelp),
        })
            if (button != null)
                button.Clicked += click;
    }

    void ShowQuest()
    {
        if (ItemManager.PlayerLevel >= QuestsFromLevel)
            Show(uiQuest, ItemManager.isQuestAvaiable && GameManager.Instance.Mode.HasQuestItems);
    }

    static void Show(SceneObject part, bool shown)
    {
        if (part != null)
            part.SetActive(shown);
    }

    static void Show(Component part, bool shown)
    {
        if (part != null)
            part.Host.SetActive(shown);
    }

    static bool IsShown(SceneObject part) => part != null && part.Active;
}
