namespace Torvane;

/// <summary>
/// A boss of many parts: the root of their tree, with the health of all of them. It is fought phase by phase, each with parts of its own.
/// Its attacks are states of its animator, whose calls reach it through the <see cref="WKAnimEvent"/> beside that. This file holds who it
/// is and how it begins; its phases, shots, tempo and death have files of their own.
/// </summary>
public partial class WKBossController : WKBaseModule
{
    public const float WKBOSS_HP_MULT = 1.8f;

    const float IntroDelay = 0.05f, RematchHelpDelay = 0.1f;

    /// <summary>Every boss that is alive in the scene.</summary>
    public static readonly List<WKBossController> instances = [];

    // Its rules.
    public string bossId = "";             // its name in the record of wins and losses
    public bool modulesCanDie = true;      // false: it dies as one, when its own health is gone
    public bool canBlockDmg = true;        // its armour ends bullets
    public bool canHeal = true;
    public bool hideHealthBars;
    public bool noExtraHpMult;
    public float hpMult = WKBOSS_HP_MULT;
    public bool actionsEnabled = true;     // it changes from shot to shot

    // What it is made of. What is left open is looked for below it.
    public Animator anim;
    public WKBossMove wkBossMove;
    public BossMinimove miniMove;
    public WKBossMovePong wkBossMovePong;
    public WKBoss_Disc bossDisc;
    public WKAnimEvent animEvent;
    public Template shieldPrefab;
    public Transform shieldContainer;
    public WKShield shield;
    public Action onShieldDown;
    public WKCloaking cloak;
    public SortingGroup[] sortingGroups = [];
    public List<PoolEntry> objsToPool = []; // what its shots spawn
    public AudioSource asIntro, asPlayerDieLaugh;
    public Transform shakeOnceTarget;
    public Transform pongScaleT;
    public float pongScale = 0.5f;

    // Found when it wakes and begins.
    public List<Animator> anims = [];
    public List<WKSpin> mGSpins = [];
    public List<WKSpawner> spawners = [];
    public List<WKLaserMatrix> allLaserMatrixes = [];
    public List<WKShuffleShot> shuffleShots = [];
    public List<WKBombDetonator> detonators = [];
    public List<WKBaseModule> shieldGens = [], jumpers = [];
    public float[] jumpRate = new float[MaxPhases];

    // What it is doing.
    public bool isJumping, isUsingBeam;
    public bool isMultiHpSet;              // its health came from outside, and stays

    bool delayInited;
    Tween twnShakeOnce;

    /// <summary>The state that its animator plays; nothing while that is hidden.</summary>
    public string currentClipName => anim != null ? anim.State : "";

    public bool canTakeDamage
    {
        get => enableDamage;
        set => SetCanTakeDamage(value);
    }

    public override bool isProtectedByThickCloud
    {
        get
        {
            foreach (var module in CurrentModules)
                if (module.isProtectedByThickCloud)
                    return true;
            return false;
        }
    }

    protected override void OnWake()
    {
        base.OnWake();
        instances.AddDistinct(this);
        MakeShield();
        curPhaseShotGap = Array.ConvertAll(phaseShotGap, static row => row == null ? null : new WKArrayInt { array = [.. row.array] });
        InitTmpDisabledShots();
        MakeDeathExplosion();
        FindParts();
        InitPhaseObjects();
        foreach (var shot in Host.AllInChildren<QorBaseShot>())
            shot.FireEnemy = this;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        isBossDestroyed = false;
        Run(BeginLater());
    }

    protected override void OnBegin()
    {
        base.OnBegin();
        currentPhase = 0;
        SetParameter("flyAwayEnabled", false);
        InitShotLists();
        if (!modulesCanDie || noExtraHpMult)
            hpMult = 1;
        if (!isMultiHpSet)
        {
            maxHp = hp = hpMult * hp;
            DistributeHealth(false, false);
        }
        ApplyStatMult();
        var total = JoinModules();
        if (!isMultiHpSet)
            maxHp = hp = total;
        foreach (var entry in objsToPool)
            if (entry.Template != null)
                PoolUtils.AddToPool(entry);
        if (asIntro != null)
            asIntro.Play(IntroDelay);
        RefreshPhaseDuration();
        Run(GrowAngrier());
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        CountPhaseDown();
        if (healthBar == null || maxHp <= 0 || !healthBar.Host.Active)
            return;
        healthBar.OnSetProgress(hp / maxHp);
        if (hp <= 0)
            healthBar.Host.SetActive(false);
    }

    protected override void OnDestroyed()
    {
        foreach (var group in sortingGroups)
            group.On = false;
        instances.Remove(this);
    }

    public void SetCanTakeDamage(bool value)
    {
        enableDamage = value;
        foreach (var child in childModules)
            child.enableDamage = value;
    }

    /// <summary>Its rules, as far as they concern its parts.</summary>
    public void SetModuleProps()
    {
        if (!canBlockDmg)
            foreach (var armour in Host.AllInChildren<WKObstructor>(inactive: true))
            {
                armour.destroyBull = false;
                if (armour.Get<Collider>() is { } collider)
                    collider.On = false;
            }
        foreach (var module in allModules.Values)
        {
            if (module == this)
                continue;
            module.canDie = modulesCanDie;
            if (hideHealthBars && module.healthBar != null)
                module.healthBar.Host.SetActive(false);
        }
    }

    public void EngageShield(bool engaged)
    {
        if (shield != null)
            shield.Engage(engaged);
        SetParameter("isShielded", engaged);
    }

    public void DisableJumping()
    {
        jumpRate = new float[MaxPhases];
        isJumping = false;
    }

    /// <summary>Kicks it to a height, from where it comes back.</summary>
    public void ShakeOnce(float from, float to, float dur)
    {
        if (shakeOnceTarget == null)
            return;
        twnShakeOnce.Stop();
        shakeOnceTarget.LocalPosition = shakeOnceTarget.LocalPosition with { Y = from };
        twnShakeOnce = shakeOnceTarget.LocalMoveYTo(to, dur);
    }

    public void StopAllWeapons()
    {
        foreach (var shot in Host.AllInChildren<QorBaseShot>())
            shot.Silence();
    }

    public void StopAllMovements()
    {
        foreach (var mover in Host.AllInChildren<BossMove>())
            mover.On = false;
        foreach (var turner in Host.AllInChildren<BossMinimove>())
            turner.On = false;
    }

    /// <summary>For developers: writes down how its numbers are tuned.</summary>
    public void SerializeDifConfigs()
    {
        foreach (var tuning in Host.AllInChildren<WKBossDifficultyController>(inactive: true))
            tuning.Serialize();
    }

    public void ApplyConfig(string config) { }

    void PlayState(string state)
    {
        // Its death ends with a clip that nothing may break off.
        if (anim != null && (!isPlayingDieAnim || state == DieClip))
            anim.Play(state, 0);
    }

    void SetParameter(string name, float value)
    {
        if (anim != null)
            anim.Set(name, value);
    }

    void SetParameter(string name, bool value) => SetParameter(name, value ? 1 : 0);

    void MakeShield()
    {
        if (shield != null || shieldPrefab == null || shieldContainer == null)
            return;
        var made = shieldPrefab.Build();
        made.Transform.ZeroToParent(true, true, true);
        made.Layer = shieldContainer.Host.Layer;
        made.Tag = shieldContainer.Host.Tag;
        shield = made.Place(shieldContainer).Get<WKShield>();
    }

    void FindParts()
    {
        Host.InChildren(Emptied(anims), inactive: true);
        Host.InChildren(Emptied(mGSpins), inactive: true);
        if (wkBossMove == null)
            wkBossMove = InChildren<WKBossMove>(inactive: true);
        if (wkBossMove != null)
        {
            wkBossMove.owner = this;
            if (wkBossMove.miniMove == null)
                wkBossMove.miniMove = InChildren<BossMinimove>(inactive: true);
        }
        if (animEvent == null)
            animEvent = InChildren<WKAnimEvent>(inactive: true);
        foreach (var hub in Host.AllInChildren<WKAnimEvent>(inactive: true))
            hub.owner = this;
        Host.InChildren(Emptied(spawners), inactive: true);
        foreach (var spawner in spawners)
            spawner.owner = this;
        Host.InChildren(Emptied(allLaserMatrixes), inactive: true);
        Host.InChildren(Emptied(shuffleShots), inactive: true);
        Host.InChildren(Emptied(detonators), inactive: true);
    }

    /// <summary>A copy of a boss brings the lists of the first.</summary>
    static List<T> Emptied<T>(List<T> list)
    {
        list.Clear();
        return list;
    }

    IEnumerator<Wait> BeginLater()
    {
        yield return Wait.Frame;
        if (delayInited)
            yield break;
        delayInited = true;
        if (bossId == "" || !GameManager.hasInstance)
            yield break;
        GameManager.Instance.recordBossId = bossId;
        yield return RematchHelpDelay;
        HelpOnRematch();
    }
}
