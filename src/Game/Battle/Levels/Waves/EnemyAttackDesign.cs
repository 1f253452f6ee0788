namespace Torvane;

/// <summary>Decides which enemies leave their formation for a dive, and along which points they fly. The level's design gives the numbers.</summary>
public sealed class EnemyAttackDesign : Component
{
    const int Points = 5;
    const float BetweenDivers = 0.2f;

    public static EnemyAttackDesign instance;

    /// <summary>How far below its start each random point may lie: alone, and in a group.</summary>
    static readonly float[] depths = [3, 5, 9, 9, 9], groupDepths = [3, 5, 8, 8, 8];

    /// <summary>Where the members of a group fly, beside its centre.</summary>
    static readonly int[] asideInGroup = [0, -1, 1, -2, 2];

    // What battles without a rule of their own keep.
    public int maxEnemyFly;                // a wave has at most so many divers
    public int maxFlyAttack;               // the chance of each enemy, in percent
    public float timeDelayFly = 1;         // before its first dive
    public float timeFly = 7;              // of one dive
    public float timeWaitNextFly = 3;      // between two
    public float speedFlyBullet = 4, delayFlyBullet = 2;

    public List<EnemyFlyPath> path = [];
    public Vector2 posNextInGroup = new(1, 0);

    // The present wave.
    public int countEnemy;
    public int typeFlyPath, goGroup;
    public int percentRandom, randomFlyAttack;
    public LevelDesign levelDesign = new();

    readonly Vector2[][] groupPaths = [.. asideInGroup.Select(_ => new Vector2[Points])];

    static GameManager Battle => GameManager.Instance;

    protected override void OnWake() => instance = this;

    protected override void OnBegin() => Battle.Mode.PlanDives(this);

    public void SetInfoNextWave()
    {
        countEnemy = 0;
        Battle.Mode.PlanDivesOfWave(this);
        if (goGroup == 1)
            SetPosGroup(typeFlyPath < 0);
    }

    /// <summary>Lays the one path that a group flies side by side.</summary>
    public void SetPosGroup(bool isRandomPath)
    {
        foreach (var authored in path)
            authored.Host.SetActive(false);
        for (var point = 0; point < Points; point++)
        {
            var centre = isRandomPath ? RandomPoint(0, groupDepths[point]) : PlannedPoint(point);
            for (var member = 0; member < groupPaths.Length; member++)
                groupPaths[member][point] = centre + asideInGroup[member] * posNextInGroup;
        }
    }

    /// <summary>Decides one enemy, once for each of its lives.</summary>
    public void CheckActiveFly(Transform enemyTrans, bool isMiniEnemy, Enemy e)
    {
        if (isMiniEnemy)
        {
            (timeWaitNextFly, timeDelayFly, timeFly, maxFlyAttack) = (4, 0.5f, 7, 100);
            (speedFlyBullet, delayFlyBullet) = (2.6f, 3); // they come on top of what their mother fires
            if (goGroup == 1)
                SetPosGroup(typeFlyPath < 0);
        }
        if (countEnemy >= maxEnemyFly)
            return;
        var enemy = e != null ? e : enemyTrans.Host.Get<Enemy>() ?? enemyTrans.Host.InParents<Enemy>();
        randomFlyAttack = Rand.Range(0, 101);
        if (randomFlyAttack > maxFlyAttack)
        {
            enemy.isFlyAttack = false;
            return;
        }
        countEnemy++;
        enemy.isFlyAttack = true;
        enemy.hp *= 2;
        if (enemy.qorShotFly != null)
            enemy.qorShotFly._BulletSpeed = speedFlyBullet;
        if (enemy.flyWeapon is { _ShotList: [var first, ..] })
            first._AfterDelay = delayFlyBullet;
        enemy.delayFly = timeDelayFly;
        if (goGroup == 1)
        {
            if (countEnemy <= groupPaths.Length)
                groupPaths[countEnemy - 1].CopyTo(enemy.posRandomFly, 0);
            return;
        }
        enemy.delayFly += BetweenDivers * countEnemy;
        for (var point = 0; point < Points; point++)
            enemy.posRandomFly[point] = typeFlyPath < 0 ? RandomPoint(enemy.Transform.Position.Y, depths[point]) : PlannedPoint(point);
    }

    static Vector2 RandomPoint(float top, float depth) => new(Rand.Range(-4f, 4f), top + Rand.Range(-depth, 0));

    Vector2 PlannedPoint(int point) => path[typeFlyPath].listTrans[point].Position;

    /// <summary>Any of the paths, or none, for each alone or for all together.</summary>
    public void DrawWave()
    {
        const int Unplanned = 29;
        percentRandom = Rand.Range(0, 101);
        typeFlyPath = percentRandom > Unplanned && path.Count > 0 ? Rand.Range(0, path.Count) : -1;
        goGroup = Rand.Range(0, 2);
    }

    /// <summary>What the level's design says.</summary>
    public void TakeLevel()
    {
        timeWaitNextFly = Rand.Range(2f, 4f);
        if (LoadLevelDesign.Instance.listLevel.Find(level => level.level == GameManager.levelScene) is not { } design)
            return;
        levelDesign = design;
        var harder = GameManager.difficultLevelCampaign switch { 1 => 1.1f, 2 => 1.2f, _ => 1 };
        timeFly = design.timeFly / harder;
        var fire = Battle.Mode.PartOfShots;
        speedFlyBullet = design.speedFlyBullet * harder * (0.6f + 0.4f * fire);
        delayFlyBullet = design.delayFlyBullet / harder / fire;
    }

    /// <summary>A wave that the level's design leaves out has no divers.</summary>
    public void TakeWave(int number)
    {
        if (levelDesign.listWave.Count == 0)
            return;
        if (levelDesign.listWave.Find(wave => wave.wave == number) is not { } found)
        {
            maxEnemyFly = 0;
            return;
        }
        (typeFlyPath, maxEnemyFly, maxFlyAttack, goGroup) = (found.typeFlyPath, found.maxEnemyFly, found.maxFlyAttack, found.goGroup);
    }
}
