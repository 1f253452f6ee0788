namespace Torvane;

/// <summary>
/// Runs the waves of a battle one after the other: shows one, starts it two seconds later, and goes on when its object is gone;
/// its spawner or its boss destroys that. It comes with the level; a battle without one has no waves of this kind.
/// </summary>
public partial class LevelManager : SingletonGame<LevelManager>
{
    /// <summary>Raised when a wave is about to start, before the delay of its enemies.</summary>
    public static event Action OnSpawnNextWave;

    /// <summary>Raised when a wave of the roguelite mode starts.</summary>
    public static event Action _SpawnMiniWave;

    const float SweepEvery = 240, StuckAfter = 40;

    // What the level sets.
    public int level;
    public int waveLength;
    public List<string> levelEvent = [];

    /// <summary>The number of the wave that is shown, from 1. Some modes leave it at its last value.</summary>
    public int coutWave;
    public int waveNum;

    public readonly List<SceneObject> levelWaveObjs = [];
    public readonly List<BaseSpawner> spawnEnemys = []; // beside the waves; none for a boss or for placed enemies
    public readonly List<string> waveIds = [];

    public bool isBossWave;
    public bool nextWaveSpawed;            // a start is under way
    public bool enableStartingFirstWave;   // a wave has been shown
    public bool preloadCompleted;
    public float wavePlayTime, waveStartTime, startGamePlayeing;

    /// <summary>How long the enemies of the present wave have been there. It stands still while the player is asked whether he flies on.</summary>
    public float WaveSeconds { get; private set; }

    /// <summary>As if they had only just come.</summary>
    internal void RestartClock() => WaveSeconds = 0;

    SceneObject _assignedWaveObj;
    int _waveIndex;

    /// <summary>The present wave, from 0.</summary>
    public int waveIndex
    {
        get => _waveIndex;
        set
        {
            if (value > _waveIndex && Player.Instance != null)
                Player.Instance.OnNextWave();
            _waveIndex = value;
            var damage = GetWaveDamage(Mode.Kind, GameManager.difficultLevelCampaign, LevelStage - 1, value);
            GameManager.Instance.waveDamage = damage;
            WKDebug.Log(DevId.Quessa, $"On Set Wave: {value}, level {level}, waveDamage {damage}");
        }
    }

    /// <summary>The wave that is shown or running; it counts as missing once it is cleared.</summary>
    public SceneObject assignedWaveObj
    {
        get => _assignedWaveObj;
        set
        {
            _assignedWaveObj = value;
            if (value != null)
                isBossWave = IsOfBoss(value);
        }
    }

    /// <summary>Nothing is left of the wave. The next frame goes on from it.</summary>
    internal static bool IsWaveCleared => instanceExists && _instance.nextWaveSpawed && _instance.assignedWaveObj == null;

    public bool EndsWithBoss => levelWaveObjs is [.., var last] && last != null && IsOfBoss(last);

    static bool IsOfBoss(SceneObject wave) => wave.Get<WKBossVariant>() != null || wave.Get<BossCampain>() != null;

    /// <summary>The present wave from 0; also 0 where no level runs.</summary>
    public static int GetWaveIndex() => instanceExists ? _instance.waveIndex : 0;

    public int GetNumOfWave() => waveNum;

    static BattleMode Mode => GameManager.Instance.Mode;

    /// <summary>For modes that make their waves up, and load no level that brings one.</summary>
    internal static SceneObject Waves() => new("Waves") { new LevelManager() };

    protected override void OnWake()
    {
        _instance = this;
        BaseSpawner.additionalInstances.Clear();
        SpawnEnemy.additionalCount = 0;
        dailyChStage = dailyChWave = idBossEndless = 0;
        waveStartTime = (float)Time.Real;
        wavePlayTime = (float)Time.Now;
        RaduvizoZGameplay._OnEndChooseCard += StartSpawnNextWaveRaduvizoZ;
        if (Mode.BeginsAtOnce)
            Run(PreloadLevel(0, OnLevelLoaded));
        else
            Mode.LoadWaves(this);
    }

    protected override void OnBegin()
    {
        if (UIGameplay.instance != null)
            UIGameplay.instance.RearrangeForBarrier(false);
        waveIndex = 0;
    }

    protected override void OnDestroyed() => RaduvizoZGameplay._OnEndChooseCard -= StartSpawnNextWaveRaduvizoZ;

    protected override void OnFrame()
    {
        if (Time.Now - wavePlayTime >= SweepEvery)
            SweepStuckEnemies();
        if (GameManager.IsMatchOver || GameManager.state is GameManager.State.Win or GameManager.State.GameOver)
            return;
        WaveSeconds += Time.Delta;
        Mode.Step(this);
        if (!enableStartingFirstWave || !preloadCompleted)
            return;
        if (assignedWaveObj != null)
        {
            if (nextWaveSpawed)
            {
                LeaveLastOnes();
                return;
            }
            StartSpawnNextWave();
            if (WKPlayerAI.instance != null)
                WKPlayerAI.instance.OnNextWave();
            GameManager.Instance.OnLevelWaveChanged(waveIndex);
        }
        else if (lastLoadedIndex != 0 && lastLoadedIndex == waveIndex && lastLoadedIndex < Mode.Known)
            Mode.LoadMore(this);
        else
            SpawnNextWave();
    }

    /// <summary>Nobody waits for the last few of a wave, where the mode says so.</summary>
    void LeaveLastOnes()
    {
        var few = IsBoss(waveIndex + 1) ? Mode.FewBeforeBoss : Mode.Few;
        if (few > 0 && waveIndex + 1 < spawnEnemys.Count && spawnEnemys[waveIndex] is SpawnEnemy wave && wave.HasOnly(few))
        {
            wave.isLeft = true;
            wave.EndHazards();
            assignedWaveObj = null;
        }
    }

    /// <summary>The wave is cleared: on to the next one, or to the battle's end.</summary>
    void SpawnNextWave()
    {
        if (!nextWaveSpawed)
            return;
        Mode.EndWave(this);
        GameContext.Instance.tutorialWaveIndex = waveIndex;
        nextWaveSpawed = false;
        CelebrateClearedWave();
        if (waveIndex != waveLength)
            After(Mode.Pause, ShowNextWave);
        else
            Mode.EndLastWave();
    }

    /// <summary>Enemies that nobody has seen for long would keep their wave from ending.</summary>
    void SweepStuckEnemies()
    {
        wavePlayTime = (float)Time.Now;
        foreach (var enemy in Scenes.FindAll<Enemy>())
            if (enemy.InvisibleTime > StuckAfter && PoolUtils.Despawn(enemy.Transform, false))
                enemy.LeaveWave();
    }
}
