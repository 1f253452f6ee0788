namespace Torvane;

/// <summary>Teaches the game in its first battle: how to fly, and what the first pickups are for. While it explains, the battle nearly stands still.</summary>
public partial class TutorialManager : SimpleSingleton<TutorialManager>
{
    const float FirstHintAfter = 1.6f, HintBelow = -0.5f, Slow = 0.1f, FlyToShipBelow = -6.5f, TextDrop = 1.5f;
    const int EasyBossUpTo = 7;

    // Of the hints.
    const int PowerHint = 1, SuperHint = 2, ShipHint = 3;

    /// <summary>Marks the ship at first, and then the pickup that the hint is about.</summary>
    public SceneObject bonusEffect;

    /// <summary>The pickup once more, before the blast out of which it comes.</summary>
    public Image bonusPicture;

    public SceneObject hand;
    public Label tutorialTextMesh, beybeyText;
    public RectTransform tutorialTextRect;

    /// <summary>The hints in their order, as keys of texts; the last one is the farewell.</summary>
    public string[] dialogMsg = [];

    public int dialogIndex;

    /// <summary>The pickup that the hint is about.</summary>
    public SceneObject tutorialBonusTran;

    /// <summary>The battle waits for the player's first touch.</summary>
    public bool checkFirstTouch = true;

    public bool showingMsg, isShowFisrtTutorial;
    public BonusController bonus;
    public Player mPlayer;

    protected override void OnBegin()
    {
        mPlayer = Player.Instance;
        After(FirstHintAfter, ShowFirstTutorial);
    }

    protected override void OnFrame()
    {
        if (GameContext.Instance.isPopupRestartInstall)
        {
            HideTutorial();
            return;
        }
        var isLeaving = GameManager.state == GameManager.State.WaitWin;
        if (isLeaving && !beybeyText.Host.ActiveSelf)
            ShowBeyBeyMessage();
        else if (!isLeaving)
            beybeyText.Host.SetActive(false);
        if (tutorialBonusTran == null)
            return;
        var at = tutorialBonusTran.Transform.Position;
        bonusEffect.Transform.Position = at;
        PlaceText(at);
        if (showingMsg || at.Y > HintBelow)
            return;
        showingMsg = true;
        ShowNextMessage();
        Pause();
    }

    protected override void OnDisabled()
    {
        if (GameContext.Instance.isPause)
            Resume();
    }

    public void ShowFirstTutorial()
    {
        // Whose finger is quicker than the hint needs none.
        if (GameContext.Instance.isPopupRestartInstall || !checkFirstTouch)
            return;
        isShowFisrtTutorial = true;
        dialogIndex = 0;
        hand.SetActive(true);
        ShowNextMessage();
    }

    public void ShowNextMessage()
    {
        Write(dialogIndex < dialogMsg.Length - 1 ? Text(dialogMsg[dialogIndex]) : "");
        bonusEffect.SetActive(tutorialBonusTran != null || isShowFisrtTutorial);
        dialogIndex++;
    }

    /// <summary>The farewell, while the ship leaves.</summary>
    public void ShowBeyBeyMessage()
    {
        beybeyText.Text = Text(dialogMsg[^1]);
        beybeyText.Host.SetActive(true);
        beybeyText.Transform.PunchScale(0.25f, 0.4f, 4);
    }

    /// <summary>An enemy dropped something that is new to the player.</summary>
    public static void CheckShowTutorialWithItem(BonusController bonus)
    {
        if (bonus == null || Instance is not { } ui)
            return;
        ui.bonus = bonus;
        // Somebody may have caught an earlier one before its hint.
        ui.dialogIndex = bonus.type switch { BonusController.SUPER_ITEM_INDEX => SuperHint, BonusController.SHIP_7_INDEX => ShipHint, _ => PowerHint };
        ui.tutorialBonusTran = bonus.Host;
        ui.bonusPicture.Picture = bonus.render.Picture;
        ui.bonusPicture.SetNativeSize();
        bonus.forceAttractY = FlyToShipBelow;
    }

    public void HideTutorial()
    {
        if (bonus != null && bonus.type == BonusController.SHIP_7_INDEX)
            BeginBossFight();
        bonus = null;
        tutorialBonusTran = null;
        bonusPicture.Picture = null;
        isShowFisrtTutorial = showingMsg = false;
        hand.SetActive(false);
        tutorialTextRect.Host.SetActive(false);
        beybeyText.Host.SetActive(false);
        bonusEffect.SetActive(false);
        Resume();
    }

    public void Pause()
    {
        GameContext.Instance.pauseTime = (float)Time.Real;
        if (mPlayer is { isDieOnTutorial: true })
            mPlayer.RealiveOnTutorial();
        Time.Scale = Slow;
        GameContext.Instance.isPause = true;
    }

    public void Resume()
    {
        Time.Scale = 1;
        GameContext.Instance.isPause = false;
    }

    /// <summary>The boss has waited for the player's new ship. Who is weak still gets a weaker one.</summary>
    static void BeginBossFight()
    {
        var bosses = WKBossController.instances;
        foreach (var boss in bosses)
            boss.actionsEnabled = boss.canTakeDamage = true;
        if (bosses.Count > 0 && PlayerController.Instance.levelBull is var power and <= EasyBossUpTo)
            bosses[0].SetHPMult(power * 0.6f * 0.125f + 0.4f);
    }

    /// <summary>The text stands below the pickup, on the side where there is room.</summary>
    void PlaceText(Vector2 pickup)
    {
        (float Anchor, float Away)? side = pickup.X switch
        {
            <= -2.669279f => (0, 0.5f),
            < -1.76f => (0, -0.5f),
            < -0.84f => (0.5f, 0.4f),
            > -0.84f and < 0 => (0.5f, 0),
            > 0 and < 1 => (0.5f, -0.4f),
            > 1 and < 1.61f => (1, 0.5f),
            > 1.61f => (1, 0.2f),
            _ => null, // just between two
        };
        if (side is { } given)
            tutorialTextRect.Pivot = new(given.Anchor, 0.5f);
        KeepInView(pickup + new Vector2(side?.Away ?? 0, -TextDrop));
    }

    void KeepInView(Vector2 at)
    {
        const float Margin = 0.15f, Lowest = -5.8f;
        var edge = Renderer.View.X / 2 - Margin;
        var (left, right) = (tutorialTextRect.Min.X / 100, tutorialTextRect.Max.X / 100);
        tutorialTextRect.Position = new(Math.Clamp(at.X, -edge - left, edge - right), Math.Max(at.Y, Lowest));
    }

    void Write(string text)
    {
        const float Around = 44;
        tutorialTextMesh.Text = text;
        tutorialTextRect.Size = new(tutorialTextMesh.TextWidth + Around, tutorialTextMesh.TextHeight + Around * 0.7f);
        tutorialTextRect.Host.SetActive(text != "");
    }
}
