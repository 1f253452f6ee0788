namespace Torvane;

/// <summary>Introduces a mode when it opens for the first time: a guide says what it is, and the button that leads there stands out.</summary>
public partial class TutorialMode : Component
{
    public const int Multiplayer = 0, Clan = 1, Boss = 3, Endless = 4, CardAtHome = 5, Card = 6;

    const float Leave = 0.5f;

    /// <summary>For developers: no mode is introduced.</summary>
    public static bool skipTuts;

    /// <summary>All of it: what keeps presses from the screen, and the guide.</summary>
    public SceneObject tutorialObj;

    public Animator girl;

    // For each mode that this screen introduces: what the guide says, the light behind the button, and a hand that points at it.
    public SceneObject talkMulti, fxMulti, handMulti, talkClan, fxClan, handClan, talkCard, fxCard, talkBoss, fxBoss, talkEndless, fxEndless;

    /// <summary>Puts back what was changed on the screen.</summary>
    readonly Stack<Action> undo = new();

    (SceneObject Talk, SceneObject Effect, SceneObject Hand)[] Groups =>
        [(talkMulti, fxMulti, handMulti), (talkClan, fxClan, handClan), (talkBoss, fxBoss, null), (talkEndless, fxEndless, null), (talkCard, fxCard, null)];

    public void ShowTutorial(int typeMode)
    {
        if (skipTuts)
            return;
        tutorialObj.SetActive(true);
        ItemManager.isTutorial = true;
        switch (typeMode)
        {
            case Multiplayer:
                Introduce(Home.btnMultiplayer.Transform, Home.canvasHome, talkMulti, fxMulti, handMulti, GAMESTATE.FIRST_PLAY_PVP);
                break;
            case Clan:
                foreach (var button in new[] { Home.btnLeader, Home.btnUpgrade, Home.btnDailyTask, Home.btnShop })
                    Disable(button);
                Introduce(Home.bottomRect, Home.canvasHome, talkClan, fxClan, handClan, GAMESTATE.FIRST_PLAY_CLAN);
                break;
            case Boss:
                HoldGrid();
                Introduce(Levels.btnBoss.Transform, Levels.canvasLevel, talkBoss, fxBoss, null, GAMESTATE.FIRST_PLAY_BOSS);
                break;
            case Endless:
                HoldGrid();
                Introduce(Levels.btnEndless.Transform, Levels.canvasLevel, talkEndless, fxEndless, null, GAMESTATE.FIRST_PLAY_ENDLESS);
                break;
            case CardAtHome:
                Introduce(Home.btnCard.Transform, Home.canvasHome, talkCard, fxCard);
                break;
            case Card:
                Introduce(CardManager.instance.btnFree.Transform, CardManager.instance.canvasCard, talkCard, fxCard);
                break;
        }
    }

    public void HideTutorial() => Run(WaitHide());

    protected override void OnDestroyed()
    {
        if (undo.Count > 0)
            ItemManager.isTutorial = false;
    }

    static HomeController Home => HomeController.Instance;

    static UIChooseLevel Levels => UIChooseLevel.instance;

    IEnumerator<Wait> WaitHide()
    {
        girl.Set("isClose", true);
        foreach (var (talk, effect, hand) in Groups)
        {
            if (talk == null)
                continue;
            talk.SetActive(false);
            effect.SetActive(false);
            hand?.SetActive(false);
        }
        yield return Leave;
        tutorialObj.SetActive(false);
        ItemManager.isTutorial = false;
        while (undo.TryPop(out var step))
            step();
    }

    void Introduce(Transform button, Transform canvas, SceneObject talk, SceneObject effect, SceneObject hand = null, string stored = null)
    {
        talk.SetActive(true);
        foreach (var sign in new[] { effect, hand })
            if (sign != null)
            {
                sign.SetActive(true);
                sign.Transform.Position = button is RectTransform rect ? rect.ToWorld(rect.Middle) : button.Position;
            }
        Lift(button, canvas);
        if (stored != null)
            WKEncryptedData.SetInt(stored, 1);
    }

    /// <summary>Brings the button before the overlay, where it alone can be pressed.</summary>
    void Lift(Transform button, Transform canvas)
    {
        var (parent, place) = (button.Parent, button.SiblingIndex);
        button.SetParent(canvas);
        button.SiblingIndex = canvas.Count;
        undo.Push(() =>
        {
            if (button == null || parent == null)
                return;
            button.SetParent(parent);
            button.SiblingIndex = place;
        });
    }

    /// <summary>The other tabs keep their places while one is missing.</summary>
    void HoldGrid()
    {
        var grid = Levels.gridMode;
        grid.On = false;
        undo.Push(() => grid.On = true);
    }

    void Disable(Button button)
    {
        button.Interactable = false;
        undo.Push(() => button.Interactable = true);
    }
}
