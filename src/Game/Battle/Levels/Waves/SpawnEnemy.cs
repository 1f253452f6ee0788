using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>
/// Turns the records of one wave into enemies: when the wave starts each record is read, changed for the mode and difficulty, and waits for
/// its turn; then an enemy comes from the pool. The wave ends when the last of them is gone. Reading and changing have files of their own.
/// </summary>
public partial class SpawnEnemy : BaseSpawner
{
    static readonly Vector2 aside = new(8, 0);

    /// <summary>How many are expected or live, of the main wave and of additional ones. Who joins a wave by himself counts himself.</summary>
    public static int count, additionalCount;

    // What the wave sets.
    public string nameData;                // of its records
    public Transform spawnPoint;           // where additional waves come out
    public bool isWaveSwapp;               // its groups go round their places after a while
    public float delayStartSwapp;
    public float hpMult = 1;
    public bool checkMove;                 // first shots wait until the flight in is over
    public bool nowEndMove;                // all come at once
    public float randomTimeShot;
    public float timedelayMoveEndless = 5;
    public float speedBullBonus;
    public bool isMiniWave, isTrap;        // nothing waits for the end of such a wave

    /// <summary>Read when the wave's turn comes: all at once would halt the battle's first frame.</summary>
    public JsonNode eData { get => field ??= Load(loadData, nameData); set; }

    /// <summary>Their flights, which the same records tell.</summary>
    public JsonNode ePathData { get => field ??= eData; set; }

    /// <summary>The health of the whole wave, if it is given from outside.</summary>
    public int totalHpToSet;

    public int totalHp;

    /// <summary>All enemies are on their way.</summary>
    public bool startCheckEnd;

    public float stallDuration;

    /// <summary>So often those who have fallen come again, once two thirds of the wave are gone.</summary>
    public int encores;

    /// <summary>The records of who comes at the end of the wave, when few are left, and how much they withstand beside what these say.</summary>
    public (JsonArray Enemies, float Health) finale;

    /// <summary>Its finale has begun.</summary>
    public bool isFinale;

    /// <summary>Somebody great who comes along. The wave counts him, and lasts as long as he does.</summary>
    public SceneObject guest;

    /// <summary>The next wave is called already, and waits for these, too. This one ends with its own enemies, whoever else is there.</summary>
    public bool isLeft;

    /// <summary>Nobody is still to come.</summary>
    public bool HasAll => startCheckEnd && waiting == 0 && encores == 0 && finale.Enemies == null && guest == null;

    /// <summary>The part of a small wave that may be left when the next one is called.</summary>
    public float mostLeft = 0.5f;

    /// <summary>All have come, and so few are left; of a finale at most a quarter.</summary>
    public bool HasOnly(int few) => HasAll && GetEnemyCount() <= Math.Min(few, (int)(size * (isFinale ? 0.25f : mostLeft)));

    string _waveId;
    int waiting, size, fallen;
    bool isGuestCounted, isMirrored;

    /// <summary>The name of its wave, without what copies add.</summary>
    public string waveId => _waveId ??= IdOf(Host);

    public static string IdOf(SceneObject wave) => wave.Name.Replace("(Clone)", "").Replace("AdditionalWave_", "");

    static GameManager Battle => GameManager.Instance;

    public static int GetEnemyCount() => count + additionalCount;

    /// <summary>The records of a wave, or with "Paths/" before its name their flights. Nothing where there are none.</summary>
    public static JsonNode loadData(string fileName) => WaveRows.Read(fileName);

    protected override void OnEnabled()
    {
        if (!isWaveSwapp)
            return;
        GAMESTATE.listSwappEne.Clear();
        Run(SignalSwap());
    }

    /// <summary>Sleeps until its turn.</summary>
    protected override void OnBegin()
    {
        if (attachRocket)
            ReadDataRocket();
        Host.SetActive(false);
    }

    public override void StartSpawn()
    {
        WKDebug.Log(DevId.Quessa, "StartSpawnEnemy");
        if (eData is JsonArray enemies && ePathData is JsonArray paths && enemies.Count != paths.Count)
            Log.Error("================ Cần xem lại Data, Level này bị lỗi: " + nameData);
        List<(EnemyObject Enemy, EnemyFlyObject Flight)> records;
        try
        {
            CheckCustomizeHP();
            records = ReadRecords();
        }
        catch (Exception exception)
        {
            GiveUp(exception.Message);
            return;
        }
        if (records.Count == 0)
        {
            GiveUp($"there are no records \"{nameData}\".");
            return;
        }
        CountWave(allowedIndexes.Count > 0 ? allowedIndexes.Count(i => i < records.Count) : records.Count);
        WKDebug.Log(DevId.Quessa, "StartSpawnEnemy:" + GetEnemyCount());
        if (GameContext.Instance.isTutorial)
            SetTutorialBonus();
        if (attachRocket && Battle is { Mode.HardensWaves: true })
            AttachRocket();
        waiting = size = records.Count;
        for (var i = 0; i < records.Count; i++)
            Run(SPawn(records[i].Enemy, records[i].Flight, i));
        startCheckEnd = true;
        BringHazards();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        guest?.Destroy();
        LeaveOutGuest();
    }

    protected override void OnFrame()
    {
        const int FewAtFinale = 5;
        if (isMiniWave || isTrap || !startCheckEnd || GameManager.state != GameManager.State.Playing)
            return;
        if (guest == null)
            LeaveOutGuest();
        if (isLeft)
        {
            if (Transform.Count == 0)
                Host.Destroy();
            return;
        }
        if (encores > 0 && waiting == 0 && GetEnemyCount() <= size / 3)
            BringAgain();
        if (finale.Enemies != null && waiting == 0 && encores == 0 && GetEnemyCount() <= FewAtFinale)
            BringFinale();
        if (GetEnemyCount() < 1)
        {
            stallDuration = 0;
            EndWave();
            return;
        }
        // Those that are still to come are no reason to give up.
        stallDuration = waiting > 0 || GameManager.aliveEnemies.Count > 0 ? 0 : stallDuration + Time.Delta;
        if (stallDuration <= GameplayConfig.instance.msesd)
            return;
        Log.Error("All enemies are disabled for too long, potentially causing stuck. Destroying: " + Host.Name);
        Host.Destroy();
    }

    /// <summary>
    /// Who has fallen is followed by another one, in the same order, and every other time from the other side. Leaders, those who dance together and those
    /// who freeze the guns come once, and so does what they carry.
    /// </summary>
    void BringAgain()
    {
        const float MostApart = 0.25f;
        var here = GameManager.aliveEnemies.Where(enemy => enemy.spawnEnemy == this).Select(static enemy => enemy.indexInWave).ToHashSet();
        fallen += size - here.Count;
        if (3 * fallen >= 2 * size)
            (encores, fallen) = (encores - 1, 0);
        isMirrored ^= true;
        var (wait, last) = (0f, 0f);
        foreach (var (index, (record, flight)) in ReadRecords().Index().OrderBy(static one => one.Item.Item2.delayTimeStart))
        {
            if (here.Contains(index) || record.bigEnemy > 0 || record.isFrozenAttack || flight.isMoveType2 || flight.isSwappedEnemy)
                continue;
            wait += Math.Min(flight.delayTimeStart - last, MostApart);
            (last, flight.delayTimeStart, record.dropBonusEnemy) = (flight.delayTimeStart, wait, 0);
            for (var point = 0; isMirrored && point < flight.paths.Length - (flight.loopPath ? 0 : 1); point++)
                flight.paths[point].X *= -1;
            count++;
            waiting++;
            Run(SPawn(record, flight, index));
        }
    }

    /// <summary>They have the field for themselves.</summary>
    void BringFinale()
    {
        EndHazards();
        if (Host.Get<March>() is { } march)
        {
            march.On = false;
            Transform.LocalMoveTo(default, 1);
        }
        isFinale = true;
        (hazard, eData, ePathData, hpMult, finale) = (null, finale.Enemies, finale.Enemies, finale.Health, default);
        LevelManager.Instance.RestartClock();
        StartSpawn();
    }

    void CountWave(int enemies)
    {
        if (isMiniWave || isTrap)
            return;
        if (additionalInstances.Contains(this))
        {
            additionalCount += enemies;
            return;
        }
        ItemManager.enemyDeathCount = 0;
        isGuestCounted = guest != null;
        count = enemies + (isGuestCounted ? 1 : 0) + (startCheckEnd || Scenes.FindAll<SpawnEnemy>().Exists(static wave => wave.isLeft) ? count : 0);
    }

    /// <summary>He is gone. Bosses do not leave the count by themselves.</summary>
    void LeaveOutGuest()
    {
        if (isGuestCounted)
            count--;
        isGuestCounted = false;
    }

    /// <summary>At which kills the tutorial's power-ups come.</summary>
    static void SetTutorialBonus()
    {
        var context = GameContext.Instance;
        ItemManager.spawBonusIndex = (context.firstWave ? context.tutorialWave1BonusIndexConfig : context.tutorialWave2BonusIndexConfig)[0];
        if (context.tutorialWaveIndex is 0 or 1)
            AnalysticManager.SetGameStateProperties(context.tutorialWaveIndex == 1 ? 5 : 4);
        context.nextBonusIndex++;
    }

    void EndWave()
    {
        if (BattleMode.Current.MayEnd(this))
            Host.Destroy();
    }

    IEnumerator<Wait> SignalSwap()
    {
        yield return delayStartSwapp;
        EventManager.TriggerEvent("SwappedEnemy");
    }

    /// <summary>Brings one enemy when its turn has come. Those without a delay come one frame after the other.</summary>
    IEnumerator<Wait> SPawn(EnemyObject record, EnemyFlyObject flight, int index)
    {
        if (allowedIndexes.Count > 0 && !allowedIndexes.Contains(index))
        {
            waiting--;
            yield break;
        }
        for (var frames = index; frames > 0; frames--)
            yield return Wait.Frame;
        yield return flight.delayTimeStart;
        waiting--;
        if (attachBomb)
            ModifyLevelHard(record);
        Bring(record, flight, index);
    }

    void Bring(EnemyObject record, EnemyFlyObject flight, int index)
    {
        var spawned = PoolUtils.Spawn(TemplateFor(record, flight), aside, Transform.Rotation);
        spawned.SetParent(Transform);
        var enemy = spawned.Host.Get<Enemy>() ?? spawned.Host.InParents<Enemy>();
        var mode = BattleMode.Current;
        enemy.isSentFromOpp = isAdditionalWave;
        enemy.spawnEnemy = this;
        enemy.indexInWave = index;
        enemy.isMiniWave = isMiniWave || isTrap;
        Inform(enemy, record, mode.HealthOf(record.hp, hpBonus), randomTimeShot, speedBullBonus);
        if (record.elemTrailType > 0)
        {
            var trail = enemy.elemTrail = enemy.Host.GetOrAddComponent<WKElementalTrail>();
            trail.elemType = (ElementType)record.elemTrailType;
            trail.InitTrail();
            trail.ActivateTrail(true, -1);
        }
        else if (enemy.elemTrail != null)
            enemy.elemTrail.ActivateTrail(false, -1);
        enemy.elemDBombType = (ElementType)record.elemDBombType;
        WKDebug.Log(DevId.Quessa, "Prepare StartNew");
        enemy.StartNew(!checkMove ? 0 : flight.durationMove * (UIGameplay.Squad == PilotSquad.Snowflake ? 0.8f : 1), 0);
        WKDebug.Log(DevId.Quessa, "Prepare StartFly");
        enemy.eFly.StartFly(flight, timedelayMoveEndless, isMiniWave || isTrap);
        if (spawnPoint != null && enemy.wrapper != null)
            enemy.wrapper.Position = spawnPoint.Position;
        mode.Welcome(enemy);
    }

    /// <summary>Tells an enemy what its record says of it.</summary>
    internal static void Inform(Enemy enemy, EnemyObject record, int health, float randomTimeShot, float speedBullBonus)
    {
        const float LongestAim = 3, SlowestShot = 0.6f;
        var fire = Battle?.Mode.PartOfShots ?? 1;
        enemy.SetInfo(health, record.percentBonus, record.dropType, record.pointForDie,
            record.delayStartFire + LongestAim * (1 - fire), (record.speedBullet + speedBullBonus) * (SlowestShot + (1 - SlowestShot) * fire),
            record.isFire, record.isFireBomb, record.isLoop, record.timeLoop / fire,
            record.isShield, record.timeDelayShield, record.isFrozenAttack, record.typeEnemy,
            randomTimeShot, (DropBonusEnemy)record.dropBonusEnemy, record.isDeadZone, record.rateFire, record.bigEnemy, record.isDropBonusDailyChallenge,
            record.V2Behave, record.delayDisableShield);
    }

    static string TemplateFor(EnemyObject record, EnemyFlyObject flight) =>
        record.template
        ?? (flight.isSquidMove ? "EnemySquid"
        : flight.isTeleEnemy ? "EnemyGun"
        : BattleMode.Current.EnemyOf(record));
}
