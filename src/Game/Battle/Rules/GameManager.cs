namespace Torvane;

/// <summary>
/// Runs one battle, of whatever mode: its state, its clock, and what its end brings about. Every battle scene has exactly one;
/// outside battles there is none. Each topic has a file of its own.
/// </summary>
public partial class GameManager : PvPGameBehaviour
{
    public enum State
    {
        GameOver, Playing, StartGame, Pause, WaitWin, Win, WinMulti, LoseMulti, DontLoadMulti, Die, Lose4PvP, Win4Pvp, WinSurvival,
        LoseSurvival, DieSurvivalSquad,
    }

    /// <summary>Ships are numbered from 1; arrays by ship begin with the first one.</summary>
    public const int ShipCount = 20;

    /// <summary>From the last enemy's end to the ship's leaving, and to the result.</summary>
    const float OutroAt = 2.8f, WinAt = 4.2f;

    const float ResultDelay = 2;

    static State _state = State.StartGame;
    static GameManager _instance;

    public static float timeGameOver;   // seconds since the result appeared
    public static float oriFixedDeltaTime = 0.02f;
    public static readonly bool updateFixedDeltaTime = true;
    public const float noFreezeBottomY = -2.24f;

    // What the screen before the battle chooses. It is gone with the battle.
    public static int levelScene { get => Sortie.Now.level; set => Sortie.Now.level = value; }
    public static int difficultLevelCampaign { get => Sortie.Now.difficulty; set => Sortie.Now.difficulty = value; }
    public static int difficultLevelBoss { get => Sortie.Now.bossDifficulty; set => Sortie.Now.bossDifficulty = value; }

    /// <summary>What this account overrides, if anything.</summary>
    public static ExtraConfig.PXC pxc;

    // Who is alive on the field. Enemies and stones enter and leave these by themselves.
    public static readonly List<Enemy> aliveEnemies = [], aliveBosses = [];
    public static readonly List<Stone> aliveStones = [];

    // Parts of the scene.
    public WKCanvasHUD hud;
    public UIGameplay uiGameplayController;
    public TimeController timeController;
    public GroupLife groupLife;
    public TrapManager trapManager;
    public SceneObject masterLeague;
    public SceneObject uiDieSurvival;

    /// <summary>The player's ship.</summary>
    public SceneObject player;

    /// <summary>Where the ship is on its way: a step of <see cref="ShipFlight"/>.</summary>
    public int countMove;

    public bool checkDelay;      // an end has been handled; a revive clears it
    public bool checkDieSquad;
    public bool isGameEnded;
    public float sec;            // seconds in WaitWin
    public float playTime;       // seconds in play with the present ship
    public float startWaveTime;
    public List<int> waveTimes = [];

    /// <summary>An enemy whose removal waits for the end of the frame.</summary>
    public Enemy queuedDesEnemy;

    public float[] shipDamage = new float[ShipCount];
    public double totalDamageDealt;
    public int totalEnemiesKilled;
    public double totalKestruneHp;         // the full health of all enemies so far
    public int bossMedal;
    public bool bossRushDied;              // the boss of the rush is dead

    /// <summary>The drones that fly at the ship's sides, by number; 0 is none.</summary>
    public int miniLeft, miniRight;
    public int replaceTurn;                // which of them goes next for one that is no better: 0 the left, 1 the right

    // What pilots and wings may do only so often.
    public int countDieLostPower, countX2SuperTime;

    int _bestShip;

    /// <summary>The battle's manager, or nothing outside battles: it is never made on demand.</summary>
    public static GameManager Instance => _instance != null ? _instance : _instance = Scenes.Find<GameManager>();

    /// <summary>Neither searches nor makes one.</summary>
    public static bool hasInstance => _instance != null;

    public static State state
    {
        get => _state;
        set
        {
            if (value is State.GameOver or State.WaitWin && hasInstance)
                _instance.StopCountdownDailyChallenge();
            if (_state != value)
                LaunchOptions.Current.State = value.ToString();
            _state = value;
        }
    }

    public static bool isPlaying => UIGameplay.instance != null && !ItemManager.isPause && !DialogConfirm.hasInstance && state == State.Playing;

    public float enemiesTotalHP
    {
        get
        {
            var sum = 0f;
            foreach (var enemy in aliveEnemies)
                sum += enemy.hp;
            return sum;
        }
    }

    /// <summary>The index of the ship that has dealt the most damage.</summary>
    public int bestShip
    {
        get
        {
            for (var ship = 0; ship < shipDamage.Length; ship++)
                if (shipDamage[ship] > shipDamage[_bestShip])
                    _bestShip = ship;
            return _bestShip;
        }
    }

    /// <summary>The end of the battle is on the screen, or about to be.</summary>
    public bool checkGameOver
    {
        get;
        set
        {
            field = value;
            if (value && !isGameEnded)
                EndGame();
        }
    }

    public int GetLevelBullPlayer => Player.Instance != null ? Player.Instance.GetPower() : 1;

    protected override void OnFrame()
    {
        if (updateFixedDeltaTime && Time.Scale != 0)
            Time.PhysicsStep = oriFixedDeltaTime * Time.Scale;
        RunSlowMotion();
        if (stateDropStone == 0)
            Mode.RollForStone(this);
        if (checkGameOver)
            timeGameOver += Time.Delta;
        RunState();
    }

    protected override void OnLateFrame()
    {
        var leaving = queuedDesEnemy;
        queuedDesEnemy = null;
        leaving?.ActualDes();
    }

    /// <summary>What a battle brings however it ends; once, and before its result tells it.</summary>
    void EndGame()
    {
        isGameEnded = true;
        StopForceKillExplosion();
        SetExpByTimePlay();
        ReportExpertItemUsage();
    }

    void OnWaveSpawn()
    {
        waveTimes.Add((int)(Time.Real - startWaveTime));
        startWaveTime = (float)Time.Real;
    }

    void RunState()
    {
        if (state == State.StartGame)
            state = State.Playing;
        if (state == State.WaitWin)
            WaitForWin();
        if (state == State.GameOver)
            GameOver();
        RunResults();
        if (timeController != null && timeController.IsOver)
            OutOfTime();
        if (state == State.Playing)
            playTime += Time.Delta;
    }

    void WaitForWin()
    {
        if (sec == 0 && Mode.IsLevel && !GameContext.Instance.isTutorial)
            WonLevel.Note();
        sec += Time.Delta;
        if (sec >= OutroAt && countMove == ShipFlight.InPlay)
            countMove = ShipFlight.Outro;
        if (sec < WinAt)
            return;
        state = State.Win;
        Win();
        sec = 0;
    }

    /// <summary>The results of live matches come as states, and each is shown once.</summary>
    protected void RunResults()
    {
        var isSurvival = state is State.WinSurvival or State.LoseSurvival;
        if (!checkDelay && (isSurvival || IsMatchOver))
        {
            checkDelay = true;
            SetExpByTimePlay();
            if (state != State.WinMulti)
                QorTimer.Instance.Pause();
            if (isSurvival && uiDieSurvival != null)
                uiDieSurvival.SetActive(false);
            Run(state switch
            {
                State.WinMulti => ShowVictoryPVP2Player(ResultDelay),
                State.LoseMulti => ShowDefeatPVP2Player(ResultDelay),
                State.Win4Pvp => ShowVictoryPVP4Player(ResultDelay),
                State.Lose4PvP => ShowDefeatPvP4Player(ResultDelay),
                State.WinSurvival => ShowVictorySurvival(),
                _ => ShowDefeatSurvival(),
            });
        }
        if (state == State.DieSurvivalSquad && !checkDieSquad)
        {
            checkDieSquad = true;
            Log.Info("Die Squad");
            SetExpByTimePlay();
            QorTimer.Instance.Pause();
            Run(ShowDieSquadSurvival());
        }
    }
}
