namespace Torvane;

/// <summary>The clock of a boss rush: the boss must fall before it runs out. It also lends the ship the two drones of the boss rush.</summary>
public sealed class BossRushGameManager : Singleton<BossRushGameManager>
{
    const float Plain = 90, FirstSeconds = 2;

    /// <summary>From a level on, the seconds that the stronger bosses give besides.</summary>
    static readonly (int Level, int Seconds)[] more = [(301, 40), (251, 30), (201, 20), (151, 15), (126, 10)];

    public float MAX_TIME, totalTime;
    public bool allowCount;

    /// <summary>Covers the battle until the player, who has just seen a video, is ready.</summary>
    public Button tapToPlay;
    public Label txtTime;

    float sec = 1;

    public static int TimeOf(int level) => (int)Plain + Array.Find(more, step => level >= step.Level).Seconds;

    public static SceneObject Build()
    {
        var clock = new BossRushGameManager();
        return new Canvas("Clock", order: -1, layer: SortingLayers.Of("ui"))
        {
            clock,
            new Row(10) { new Icon("clock", 36), new Label("", 40, Ink.Gold) { Outline = 3 }.Out(out clock.txtTime) }.Pin(1, 1).At(-28, -14),
            new Button(720, 1280, clock.ClickTapToPlay)
            {
                new Image(Picture.White, 1440, 1280, Ink.Deep.Fade(0.6f)),
                new Label(Text("txt_tap_to_fight"), 50, Ink.Gold, 660, 80) { Outline = 4 }.Breathing(),
            }.Hidden().Out(out clock.tapToPlay),
        }.Host;
    }

    protected override void OnWake()
    {
        base.OnWake();
        totalTime = MAX_TIME = TimeOf(NewbieEventManager.bossRushLevel);
        UpdateTxtTime();
    }

    protected override void OnBegin() => Run(Start());

    protected override void OnFrame()
    {
        if (Time.Scale > 0)
            tapToPlay.Host.SetActive(false); // the pause, too, leads on from there
        if (!allowCount || GameManager.IsWon || (sec -= Time.Delta) > 0)
            return;
        sec = 1;
        totalTime--;
        UpdateTxtTime();
    }

    /// <summary>After a revive they come again.</summary>
    public void ActiveDrone()
    {
        for (var slot = 0; slot < 2; slot++)
            if (NewbieEventManager.GetBossRushDrone(slot) is > 0 and var drone)
                BonusMiniController.ShowDrone(drone - 1);
    }

    public void UpdateTxtTime()
    {
        const int Late = 10;
        txtTime.Text = ((int)totalTime).ToStringMMSS();
        txtTime.Tint = totalTime > Late ? Ink.Gold : Ink.Danger;
        if (totalTime > 0)
            return;
        allowCount = false;
        GameManager.state = GameManager.State.GameOver;
    }

    public void ClickTapToPlay()
    {
        SetPaused(false);
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_CALL_DRONE10);
    }

    IEnumerator<Wait> Start()
    {
        ActiveDrone();
        yield return FirstSeconds;
        allowCount = true;
        if (NewbieEventManager.isBossRushVideo)
            SetPaused(true);
        NewbieEventManager.isBossRushVideo = false;
    }

    void SetPaused(bool isPaused)
    {
        tapToPlay.Host.SetActive(isPaused);
        Time.Scale = isPaused ? 0 : 1;
        ItemManager.isPause = isPaused;
        Audio.Volume = isPaused ? 0 : SoundManager.MAX_VOLUME;
    }
}
