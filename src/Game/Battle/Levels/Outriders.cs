namespace Torvane;

/// <summary>
/// A few who fly across the field while the next wave gathers, and whenever it has become quiet: such a battle never stands still. Nobody waits for their end.
/// </summary>
sealed class Outriders : Component
{
    const string File = "LevelOutriders";
    const float Look = 0.5f;

    /// <summary>It is quiet where there are fewer than these.</summary>
    public int fewShots = 2, fewEnemies = 2;

    /// <summary>While a boss is in view, it is quiet where there are fewer shots than these, and nobody but him.</summary>
    public int fewShotsAtBoss = 2;

    /// <summary>Seconds of quiet until somebody comes.</summary>
    public float patience = 2;

    /// <summary>Seconds at least from one figure to the next.</summary>
    public float apart = 5;

    readonly List<SpawnEnemy> figures = [];
    readonly List<Hit> shots = [];
    int turn;
    float quiet = -2;

    static bool IsOn => GameManager.isPlaying && GameManager.state == GameManager.State.Playing && LevelManager.instanceExists;

    /// <summary>The next of their figures comes, where the battle has them.</summary>
    public static void Send() => Scenes.Find<Outriders>()?.Come();

    /// <summary>Nobody is on his way any more.</summary>
    public static void Dismiss() => Scenes.Find<Outriders>()?.Host.Destroy();

    void Come()
    {
        var wave = figures[turn++ % figures.Count];
        wave.hpMult = DifficultyCurve.Here.InWave(LevelManager.GetWaveIndex()) / DifficultyCurve.Of(LevelFile.Find(File).Level).OfMission().Strength;
        wave.Host.SetActive(true);
        wave.StartSpawn();
        quiet = patience - (LevelManager.Instance.isBossWave ? 2 : 1) * apart;
    }

    protected override void OnWake()
    {
        for (var figure = 1; figure <= LevelFile.Find(File).Waves.Count; figure++)
        {
            var wave = new SpawnEnemy { nameData = $"{File}-{figure}", isMiniWave = true };
            new SceneObject("Outriders") { wave }.Place(Transform);
            figures.Add(wave);
        }
        turn = Rand.Range(0, figures.Count);
        Every(Look, Look, LookAround);
    }

    /// <summary>A boss is no company, but he leaves room for one figure only. Nobody disturbs a swarm that draws.</summary>
    void LookAround()
    {
        Physics.OverlapBox(default, Renderer.View, 0, Layers.Mask(Layers.EnemyBullet), shots);
        var here = GameManager.aliveEnemies.FindAll(static enemy => enemy.isInsideScreen);
        var (mostShots, mostEnemies) = here.Exists(static enemy => enemy.boss) ? (fewShotsAtBoss, 1) : (fewShots, fewEnemies);
        var isQuiet = IsOn && shots.Count < mostShots && here.Count(static enemy => !enemy.boss) < mostEnemies
            && !GameManager.aliveEnemies.Exists(static enemy => enemy.spawnEnemy is { isFinale: true })
            && !Scenes.FindAll<Stone>().Any(static rock => GameManager.IsInsideScreen(rock.Transform.Position));
        quiet = isQuiet ? quiet + Look : Math.Min(quiet + Look, 0);
        if (quiet >= patience)
            Come();
    }
}
