namespace Torvane;

/// <summary>Introduces a mode when it opens for the first time: a guide says what it is, and the button that leads there stands out.</summary>
public partial class TutorialMode : Component
{
    public const int Multiplayer = 0, Clan = 1, Boss = 3, Endless = 4, CardAtHome = 5, Card = 6;

    /// <summary>The home screen has shown the way to the cards.</summary>
    public const string WayToCards = "WayToCards";

    const float Leave = 0.5f, Reading = 1;

    /// <summary>For developers: no mode is introduced.</summary>
    public static bool skipTuts;

    /// <summary>All of it: what keeps presses from the screen, and the guide.</summary>
    public SceneObject tutorialObj;

    public Animator girl;

    // For each mode that this screen introduces: what the guide says, the light behind the button, and a hand that points at it.
    public SceneObject talkMulti, fxMulti, handMulti, talkClan, fxClan, handClan, talkCard, fxCard, talkBoss, fxBoss, talkEndless, fxEndless;

    static TutorialMode shown;

    /// <summary>Where the button leads while it is introduced, if that lies behind what it leads to otherwise.</summary>
    public Action goal;

    /// <summary>The button that stands out, as long as it does.</summary>
    public Button lifted;

    /// <summary>Puts the button back.</summary>
    Action undo;

    double shownAt;

    bool IsUnseen => Time.Now - shownAt <= Reading;

    (SceneObject Talk, SceneObject Effect, SceneObject Hand)[] Groups =>
        [(talkMulti, fxMulti, handMulti), (talkClan, fxClan, handClan), (talkBoss, fxBoss, null), (talkEndless, fxEndless, null), (talkCard, fxCard, null)];

    public void ShowTutorial(int typeMode)
    {
        if (skipTuts)
            return;
        tutorialObj.SetActive(true);
        ItemManager.isTutorial = true;
        shown = this;
        shownAt = Time.Now;
        Input.Rest(Key.Enter, Reading); // it was meant for the screen
        switch (typeMode)
        {
            case Multiplayer:
                Introduce(Home.btnModes, Home.canvas.Transform, talkMulti, fxMulti, handMulti, GAMESTATE.FIRST_PLAY_PVP);
                goal = HomeController.GoMulti;
                break;
            case Clan:
                Introduce(Home.btnPeople, Home.canvas.Transform, talkClan, fxClan, handClan, GAMESTATE.FIRST_PLAY_CLAN);
                goal = Home.GoClan;
                break;
            case Boss:
                Introduce(Levels.btnBoss, Levels.canvasLevel, talkBoss, fxBoss, null, GAMESTATE.FIRST_PLAY_BOSS);
                break;
            case Endless:
                Introduce(Levels.btnEndless, Levels.canvasLevel, talkEndless, fxEndless, null, GAMESTATE.FIRST_PLAY_ENDLESS);
                break;
            case CardAtHome:
                Introduce(Home.btnUpgrade, Home.canvas.Transform, talkCard, fxCard, stored: WayToCards);
                goal = Home.GoCard;
                break;
            case Card:
                Introduce(CardManager.instance.main, CardManager.instance.canvasCard.Transform, talkCard, fxCard);
                break;
        }
    }

    public void HideTutorial()
    {
        shown = null;
        lifted = null;
        Run(WaitHide());
    }

    /// <summary>Who does not want to be led says so with the back key. False where no guide is there to be seen yet, or something lies over her.</summary>
    public static bool SendAway()
    {
        var guide = ZELPlugins.PopupManager.IsScreenFree && shown is { IsUnseen: false } ? shown.OrNull() : null;
        guide?.HideTutorial();
        return guide != null;
    }

    /// <summary>A click beside the button says the same, unless it was on its way before the guide came.</summary>
    void ClickBeside()
    {
        if (lifted != null && !IsUnseen)
            HideTutorial();
    }

    /// <summary>By keyboard the one button is the one that counts.</summary>
    protected override void OnFrame()
    {
        if (Input.Down(Key.Enter) && ZELPlugins.PopupManager.IsScreenFree)
            EnterKey.Press(lifted);
    }

    protected override void OnDestroyed()
    {
        if (undo != null)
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
        undo?.Invoke();
        undo = null;
    }

    void Introduce(Button button, Transform canvas, SceneObject talk, SceneObject effect, SceneObject hand = null, string stored = null)
    {
        talk.SetActive(true);
        effect.SetActive(true);
        effect.Transform.Position = button.Rect.ToWorld(button.Rect.Middle);
        Lift(button.Transform, canvas);
        lifted = button;
        if (hand != null)
        {
            // It lies over the button, and does not keep presses from it.
            hand.Transform.SetParent(button.Transform, keepWorld: false);
            hand.Transform.LocalPosition = button.Rect.Middle;
            hand.SetActive(true);
        }
        if (stored != null)
            WKEncryptedData.SetInt(stored, 1);
    }

    /// <summary>Brings the button before the overlay, where it alone can be pressed. Its neighbours keep their places.</summary>
    void Lift(Transform button, Transform canvas)
    {
        var (parent, place) = (button.Parent, button.SiblingIndex);
        var group = parent.Host.Get<LayoutGroup>();
        if (group != null)
            group.On = false;
        button.SetParent(canvas);
        button.SiblingIndex = canvas.Count;
        undo = () =>
        {
            button.SetParent(parent);
            button.SiblingIndex = place;
            if (group != null)
                group.On = true;
        };
    }
}
