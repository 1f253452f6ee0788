namespace Torvane;

/// <summary>
/// The slot of a boss in a wave: which boss comes, how many of it, and how hard it is in this level. It may be applied again and again, also
/// while its wave still sleeps; the bosses are made once, and always tuned from what their template has. The slot ends with them.
/// </summary>
public partial class WKBossVariant : Component
{
    public Template prefab;
    public int spawnCount = 1;
    public float maxHP = 1000;             // before the boss multiplies it at its start
    public string bossId = "";
    public bool isSentFromOpp;
    public bool grief;                     // the survivor of a pair counts as one more when the health is shared

    // In place of the boss's own rules.
    public BoolState canBlockDmg, canHeal, modulesCanDie;
    public int hasDieAnim = -1;
    public bool flyAwayEnabled = true;
    public int flyAwayPhase;
    public int[] idleRange = [];
    public float[] spawnActionDelay = [];
    public string[] pvpSkills = [];        // ships by skin, each like "1,4,7"
    public int[] shipDropOnRematch = [];
    public List<WKListInt> disabledShots;

    public float healthMult = 1, shotCtrlAfterDelayMult = 1, bulletSpeedMult = 1, bulletNumberMult = 1, animSpeedMult = 1;

    // What it changes of the boss's parts, by their paths.
    public string pathPrefix = "";
    public WKBossVariant_ShotSetting[] shotSettings = [];
    public WKBossVariant_ShotCtrlSetting[] shotCtrlSettings = [];
    public float tempPerHitMult = 1;
    public string[] deactivatedObjects = [];
    public string[] invokes = [];          // "path|method"
    public float colorChangeAmount;

    public SceneObject instObject;
    public SceneObject[] instObjects;
    public List<WKBossController> bossCtrls = [];
    public List<SceneObject> lstInstObjs = [];
    public bool isAllDes;

    // The values that it multiplies, as the template had them.
    readonly Dictionary<object, float> originals = [];

    protected override void OnWake()
    {
        if (!BattleMode.Current.TunesBosses)
            ApplyDifficult();
    }

    protected override void OnEnabled() => BattleMode.Current.OnBossComes(this);

    protected override void OnPhysicsStep()
    {
        if (isAllDes || lstInstObjs.Count == 0 || lstInstObjs.Exists(static boss => boss is { Active: true }))
            return;
        isAllDes = true;
        Host.Destroy();
    }

    protected override void OnDestroyed() => StopSpawnBonusMiniBoss();

    /// <summary>Makes the boss, or the bosses, and tunes them.</summary>
    public void ApplyDifficult()
    {
        if (spawnCount > 1)
        {
            ApplySeveral();
            return;
        }
        if (spawnCount < 1)
            return;
        if (instObject == null)
            instObject = prefab.Build();
        ApplyDifficult(true);
    }

    /// <param name="attachExistance">Ends the slot with this boss.</param>
    public SceneObject ApplyDifficult(bool attachExistance)
    {
        if (FindController(instObject) is not { } boss)
        {
            TunePlainEnemies();
            Hang(true);
            return instObject;
        }
        TuneRules(boss);
        foreach (var path in deactivatedObjects)
            if (!string.IsNullOrEmpty(path))
                boss.Transform.Find(path)?.Host.SetActive(false);
        boss.SetColorChangeAmount(colorChangeAmount);
        foreach (var invoke in invokes)
            InvokeLater(boss, invoke);
        if (disabledShots != null)
            DisableShots(boss);
        foreach (var setting in shotSettings)
            TuneShot(setting);
        foreach (var setting in shotCtrlSettings)
            TuneShotCtrl(setting);
        if (tempPerHitMult != 1)
            foreach (var flame in instObject.AllInChildren<WKFlameParticle>(inactive: true))
                flame.tempPerHit = Original(flame, flame.tempPerHit) * tempPerHitMult;
        boss.SetModuleProps();
        Hang(attachExistance);
        return instObject;
    }

    /// <summary>The first controller that the template does not hide; the boss itself may still sleep.</summary>
    static WKBossController FindController(SceneObject instance)
    {
        foreach (var boss in instance.AllInChildren<WKBossController>(inactive: true))
        {
            var at = boss.Transform;
            while (at.Host != instance && at.Host.ActiveSelf)
                at = at.Parent;
            if (at.Host == instance)
                return boss;
        }
        return null;
    }

    static void Override(ref bool rule, BoolState by)
    {
        if (by != BoolState.Default)
            rule = by == BoolState.True;
    }

    void TuneRules(WKBossController boss)
    {
        if (!string.IsNullOrEmpty(bossId))
            boss.bossId = bossId;
        boss.isSentFromOpp |= isSentFromOpp;
        if (pvpSkills.Length > 0)
        {
            boss.pvpSkills = Array.ConvertAll(pvpSkills, static ships => new WKArrayInt { array = string.IsNullOrEmpty(ships) ? [] : ships.ToIntArray(',') });
            boss.InitPvpSkills(true);
        }
        if (shipDropOnRematch.Length > 0)
            boss.shipDropOnRematch = shipDropOnRematch;
        if (boss.isMultiHpSet)
            boss.SetHp(maxHP);
        else
            boss.maxHp = boss.hp = maxHP;
        if (idleRange.Length == 2 && boss.InChildren<WKAnimEvent>(inactive: true) is { } hub)
            hub.idleRange = idleRange;
        boss.healthMult = healthMult;
        boss.shotCtrlAfterDelayMult = shotCtrlAfterDelayMult;
        boss.bulletSpeedMult = bulletSpeedMult;
        boss.bulletNumberMult = bulletNumberMult;
        boss.animSpeedMult = animSpeedMult;
        boss.flyAwayEnabled = flyAwayEnabled;
        boss.flyAwayPhase = flyAwayPhase;
        Override(ref boss.canBlockDmg, canBlockDmg);
        Override(ref boss.canHeal, canHeal);
        Override(ref boss.modulesCanDie, modulesCanDie);
        if (hasDieAnim >= 0)
            boss.hasDieAnim = hasDieAnim != 0;
        if (spawnActionDelay.Length == 2)
            boss.spawnActionDelay = spawnActionDelay;
    }

    /// <summary>An older boss, which is made of plain enemies: they share the health as they did before.</summary>
    void TunePlainEnemies()
    {
        var enemies = instObject.AllInChildren<Enemy>(inactive: true).FindAll(static enemy => enemy.Host.ActiveSelf);
        var total = enemies.Sum(static enemy => enemy.hp);
        Log.Info("Total hp old: " + total);
        foreach (var enemy in enemies)
        {
            enemy.isSentFromOpp |= isSentFromOpp;
            enemy.SetHp(enemy.hp / total * maxHP);
            Log.Info("BOSSS.HP: " + enemy.hp);
            if (shotCtrlAfterDelayMult != 1)
                enemy.SetShotCtrlAfterDelayMult(shotCtrlAfterDelayMult);
        }
    }

    void InvokeLater(WKBossController boss, string invoke)
    {
        if (string.IsNullOrEmpty(invoke) || invoke.Split('|') is not [var path, var method] || boss.Transform.Find(path) is not { } part)
            return;
        After(0, () => part.Host.Tell(method));
    }

    void DisableShots(WKBossController boss)
    {
        boss.InitTmpDisabledShots();
        for (var phase = 0; phase < disabledShots.Count && phase < boss.tmpDisabledShots.Count; phase++)
            foreach (var shot in disabledShots[phase].array)
                boss.tmpDisabledShots[phase].array.AddDistinct(shot);
    }

    void TuneShot(WKBossVariant_ShotSetting setting)
    {
        if (string.IsNullOrEmpty(setting.path))
            return;
        var part = instObject.Transform.Find(pathPrefix + setting.path);
        if (part is null)
            WKDebug.Log(DevId.Sibrel, "WARNING: WKBossVariant_ShotSetting invalid path: " + pathPrefix + setting.path);
        else if (part.Host.Get<QorBaseShot>() is { } shot)
            setting.ApplySettings(shot);
        else
            part.Host.Get<WKShotGroupSetting>()?.Apply(setting);
    }

    void TuneShotCtrl(WKBossVariant_ShotCtrlSetting setting)
    {
        if (string.IsNullOrEmpty(setting.path))
            return;
        if (instObject.Transform.Find(pathPrefix + setting.path) is not { } part)
            WKDebug.Log(DevId.Sibrel, "WARNING: WKBossVariant_ShotCtrlSetting invalid path: " + pathPrefix + setting.path);
        else if (setting.shotDelayMultMult > 0 && part.Host.Get<QorShotCtrl>() is { } control)
            control.shotDelayMultMult = Original(control, control.shotDelayMultMult) * setting.shotDelayMultMult;
    }

    float Original(object of, float now)
    {
        originals.TryAdd(of, now);
        return originals[of];
    }

    /// <summary>Brings the boss in below the slot, where it wakes as soon as its wave does.</summary>
    void Hang(bool attachExistance)
    {
        if (attachExistance && instObject.Get<WKAttachExistance>() == null)
            instObject.Add(new WKAttachExistance { target = Host });
        if (instObject.Transform.Parent != Transform)
            instObject.Transform.SetParent(Transform, keepWorld: false);
        instObject.Transform.LocalPosition = default;
    }
}
