namespace Torvane;

/// <summary>
/// The screen of a battle, of whatever mode. The battle, the ship and the enemies reach its parts through <see cref="instance"/>;
/// each part may be missing in a scene, and what needs it is skipped then.
/// </summary>
public partial class UIGameplay : Component
{
    /// <summary>The screen of the present battle. The next battle's takes its place.</summary>
    public static UIGameplay instance;

    public bool isTryNow;               // a ship on trial
    public bool isDestroySpawn;
    public float perDmgGoldenShip;      // what the golden power adds to the damage
    public float perReduceEvolveGolden = 1;
    public int pilotExpAdd;             // what the pilots learned in this battle
    public int opponentWave;            // of the opponent in the tutorial's match
    public int numBulletCircle;         // mines left in the circle's minigame
    public Player player;
    public bool isClickReplay;
    public bool isShowReviveBoss;       // the last revive was offered against a boss

    // What kind of battle the scene is for.
    public bool isEvent, endless, bossLevel;
    public int indexShow;

    /// <summary>The squad of pilots that is with the player, or 0.</summary>
    public int pilotSquadActive;

    // Parts of the screen
    public CanvasGroup canvasGroup;
    public Label txtRemainingTime, txtStageWave, txtWaveTimes, txtWavePlayer;
    public Button btnPause;
    public SceneObject BotContent, bgDark, uiQuest, timeDC;
    public SceneObject fxWin, fxLose, endgameTutorial;
    public SceneObject dialogWin, dialogLose, dialogOutOfTime, dialogEndless, dialogSaveMe, dialogSpecialResult, dialogBackupship, dialogSpecialDroneResult;
    public Score scoreController;
    public CameraFollow mCamera;

    protected override void OnWake() => instance = this;

    /// <summary>Puts the battle's own controls away, for a result.</summary>
    public void HideUiObj() => ShowControls(false);

    public void ShowUiObj() => ShowControls(true);

    void ShowControls(bool shown)
    {
        if (BotContent != null)
            BotContent.SetActive(shown);
        if (btnPause != null)
            btnPause.Host.SetActive(shown);
    }
}
