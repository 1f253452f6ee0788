using Torvane.TZScript;

namespace Torvane;

/// <summary>
/// The base of every enemy, boss and boss part. This file holds what an enemy is and how it lives; its health, statuses, attacks, death and
/// drops have files of their own. An enemy comes from the pool again and again, and each showing is a new life.
/// </summary>
public partial class Enemy : Component
{
    /// <summary>Every boss that is in play.</summary>
    public static readonly List<Enemy> bossInstances = [];

    static int _enemyLayer;

    // What it is.
    public bool boss;                // a boss or a part of one; see isBoss
    public bool BossWorld;           // the world boss, whose health all players share
    public bool enemyOld;            // a mini boss
    public bool enemy18;             // keeps its scale, and is hit like a boss
    public bool squid;               // keeps its look and never shoots by itself
    public bool isLucky;             // a treat that leaves after ten seconds
    public bool isMiniEnemy;         // dives at once
    public bool isMiniWave;          // of the small waves between two others: nobody waits until it is gone
    public bool isNotInWave;         // not brought by the wave, which ends without it
    public bool isPavoTwinBoss;
    public bool isSentFromOpp;       // sent into this battle by the opponent
    public bool excludeAliveEnemies; // no list of targets knows it
    public int typeEnemy;            // its look and kind, from the wave's record
    public int indexInWave;

    // How it begins and ends.
    public float lifeTime;           // seconds until it dies by itself; 0 is never
    public float[] spawnActionDelay; // [least, most] seconds that it hides at first
    public bool maxHpOnEnable;
    public bool autoTurnOnHPBar;

    // What it is made of.
    public Transform wrapper;        // carries its collider and all that is seen of it, where that is not the enemy's own object
    public Transform bossWrapper;
    public Transform center;
    public BoxCollider boxCollider;
    public Collider[] hitBoxes = [];
    public Transform posReturn;      // its place in the formation

    // Found when it wakes or begins.
    public Transform mTransform;
    public PlayerController mPlayerController;
    public EnemyFly eFly;
    public EnemySpecial enemySpecial;
    public BossMove bossMove;
    public WKBaseModule mWKBaseModule;
    public WKBossController mWKBossController;
    public QorSpaceship spaceShip;
    public EnemyXImpact raduvizoZImpact;
    public List<QorShotCtrl> allShotCtrls = [];
    public List<QorBaseShot> allShots = [];

    // Its present life.
    public bool addedToAliveEnemies;
    public bool spawnActionDelayed;
    public bool isCheckReturn;       // slides back to posReturn
    public Tween twnMove;

    Collider _col;
    bool _checkedCol;
    SpawnEnemy _spawnEnemy;
    EnemyType _enemyType;
    int _isBoss = -1;
    bool isHidingAtFirst;

    public static int ENEMY_LAYER => _enemyLayer != 0 ? _enemyLayer : _enemyLayer = Layers.Find("Enemy");

    /// <summary>The collider that its hits come through, if it has one.</summary>
    public Collider col
    {
        get
        {
            if (_checkedCol)
                return _col;
            _checkedCol = true;
            return _col = boxCollider != null ? boxCollider : VisualTransform.Host.Get<Collider>();
        }
    }

    public bool isColliderEnabled => col != null && col.On;

    /// <summary>Broken for now: shots pass it, also when it has only just flown in.</summary>
    public virtual bool IsInPieces => false;

    /// <summary>What is seen of it: effects, drops and moves go by this.</summary>
    public Transform VisualTransform => wrapper != null ? wrapper : Transform;

    /// <summary>What others aim at.</summary>
    public Vector2 centerPos => center != null ? center.Position : col != null ? col.Bounds.Center : VisualTransform.Position;

    /// <summary>The wave it belongs to.</summary>
    public SpawnEnemy spawnEnemy
    {
        get => _spawnEnemy != null ? _spawnEnemy : _spawnEnemy = InParents<SpawnEnemy>() ?? Scenes.Find<SpawnEnemy>();
        set => _spawnEnemy = value;
    }

    /// <summary>Takes what only the weapons of the card mode do, and lets their bullets pass.</summary>
    public EnemyXImpact RaduvizoZImpact => raduvizoZImpact;

    /// <summary>True for a boss itself, not for its parts.</summary>
    public bool isBoss
    {
        get
        {
            if (_isBoss < 0)
                _isBoss = boss && (Get<WKBaseModule>() == null || Get<WKBossController>() != null) ? 1 : 0;
            return _isBoss == 1;
        }
    }

    public EnemyType enemyType
    {
        get
        {
            if (_enemyType == EnemyType._NONE)
                _enemyType = !boss ? EnemyType.Normal
                    : enemyOld ? EnemyType.MiniBoss
                    : Get<WKBossController>() != null ? EnemyType.WkBoss
                    : Get<WKBaseModule>() != null ? EnemyType.WkBossPart
                    : EnemyType.OldBoss;
            return _enemyType;
        }
    }

    public bool isInsideScreen => GameManager.IsInsideScreen(VisualTransform.Position);

    /// <summary>Whether one of its hit boxes can be hit; true without any.</summary>
    public bool isHitBoxOn => hitBoxes.Length == 0 || Array.Exists(hitBoxes, static box => box != null && box.Running);

    /// <summary>The battle that it fights in. The gallery has none.</summary>
    static GameManager Battle => GameManager.Instance;

    bool IsAdditionalWave => spawnEnemy != null && spawnEnemy.isAdditionalWave;

    /// <summary>The player's ship, from 0.</summary>
    int ShipIndex => mPlayerController != null ? mPlayerController.typeBull : 0;

    int WeaponLevel => mPlayerController != null ? mPlayerController.levelBull : 0;

    protected override void OnWake()
    {
        MakeDeathEffects();
        CollectShotCtrls();
        CollectShots();
        // A copy of a living enemy brings these along.
        addedToAliveEnemies = false;
        attachedEffects = [];
        statusExpireTimes = [];
        twnMove = emberstarBosstween = default;
        mTransform = Transform;
        mPlayerController = PlayerController.Instance;
        eFly = Get<EnemyFly>();
        WakeLooks();
        if (isBoss)
            WakeBoss();
        // Below a boss's part may hang a weapon with a box of its own.
        else if (!enemy18 && !enemyOld && boxCollider == null && this is not WKBaseModule)
            boxCollider = InChildren<BoxCollider>(inactive: true);
        PrepareAttacks();
        WakeImpact();
    }

    protected override void OnEnabled()
    {
        WKDebug.Log(DevId.Quessa, "Enemy Enable");
        // Coming out of its first hiding place begins no new life.
        if (!spawnActionDelayed)
            ForgetLastLife();
        ResetPull();
        isBossDes = false;
        if (isBoss)
            bossInstances.AddDistinct(this);
        WearOffEMP();
        hasLaserShield = false;
        damageTaken = 0;
        if (Get<WKBaseModule>() == null)
            Run(ScanForZeroHealth());
        if (morphPrefab != null && morphLifeTime > 0)
            Run(WaitMorph());
        if (autoTurnOnHPBar)
            EnableHealthBar();
        bull6_injExp = false;
        if (isBoss)
            Run(ICheckUpdateHP());
        ScheduleBossDrops();
        if (BossWorld)
            return;

        if (isLucky)
            StartLucky();
        ResetLooks();
        ResetSpeeds();
        flyAttackUndecided = !enemyOld && !boss && !enemy18;
        RefillOnEnable();
        JoinAlivePool();
        // The first frame takes both away, and with them whatever slowed it.
        stunDuration = slowedDuration = 0;
        if (useHalfSecLoop || maxDmgTakenHalfSec > 0)
            Run(CapDamageByHalfSecond());
        if (hp > 0)
            health = hp;
        if (lifeTime > 0)
            Run(AutoDestruct());
        if (isBoss)
            Run(AnnounceBoss());
        if (WKDebug.showEnemyHp && UpdateProfileBehaviour.config.kestruneHp)
            WKDebugLive.Instance.ShowEnemyHP(this);
        Run(RecordHealth());
        isBuffPvpMultiverse = IsMultiverse(PvpMultiverseModeType.EnhanceTechnology);
    }

    protected override void OnBegin()
    {
        BeginBoss();
        RaiseHealthForMatch();
        waitStartFastAttack = 0.4f;
        waitFastAttack = delayFastAttack;
        waitFlyAttack = 1;
        BeginDrops();
        bossMove = Get<BossMove>();
        if (bossMove != null && !isLucky)
            SpawnEnemy.count++;
        enemySpecial = Get<EnemySpecial>();
        checkTake = false;
        if (boss)
            BeginBossFight();
        else if (enemyOld)
            spaceShip = Get<QorSpaceship>();
        ScheduleStartAnim();
    }

    protected override void OnFrame()
    {
        if (spawnActionDelay is { Length: 2 } && !spawnActionDelayed && Battle != null)
        {
            Battle.Run(HideAtFirst());
            return;
        }
        if (flyAttackUndecided)
            DecideFlyAttack();
        SlideToReturn();
        if (isFlyAttack && posReturn == null)
        {
            Des();
            return;
        }
        if (!boss)
            TakeTrapEffects();
        CountStatusesDown();
        CountShotDown();
        CountEmpDown();
        ReturnFromPull();
        FadeFlash();
    }

    protected override void OnLateFrame() => HoldPull();

    protected override void OnDisabled()
    {
        WKDebug.Log(DevId.Quessa, "Enemy Disable " + Host.Name);
        if (wrapper != null)
            wrapper.Host.SetActive(false);
        bossInstances.Remove(this);
        spawnActionDelayed = false;
        Cancel(CheckDropBonusForBoss);
        if (!boss && !isHidingAtFirst)
            EndMoves();
        SetAngry(false);
        if (mAnimatior != null)
            mAnimatior.Speed = 1;
        checkFrozen = false;
        WearOffEMP();
        RemoveFromAlivePool();
        RemoveAllAttachedEffects();
        appliedDoT_dur = appliedDoT_dmg = 0;
        deadFragBuffs = 0;
        hasLaserShield = false;
        if (isBoss && UIGameplay.instance != null)
            UIGameplay.instance.EndFightingBoss();
    }

    public void DisableHitBoxes()
    {
        foreach (var box in hitBoxes)
            box.On = false;
    }

    public void HideLuckyEnemy()
    {
        if (!Host.Active)
            return;
        SpawnEffect("FxEnemyTele", VisualTransform.Position, "FxEnemyTele HideLuckyEnemy");
        RemoveFromAlivePool();
        PoolUtils.Despawn(Transform, true);
    }

    static bool IsMultiverse(PvpMultiverseModeType type) => BattleMode.Current.HasRound(type);

    static Transform SpawnEffect(string pool, Vector2 at, string name)
    {
        var effect = PoolUtils.Spawn(pool, at);
        if (effect != null)
            effect.Host.Name = name;
        return effect;
    }

    /// <summary>The pool gives an enemy back with all its fields: what only the last life had is taken from it here.</summary>
    void ForgetLastLife()
    {
        ResetStatuses();
        ResetDrops();
        isMiniWave = false;
        isFrozenAttack = false;
        isTeleporting = isStill = false;
        checkTake = checkStayDmg = false;
        randomTimeShot = 0;
        curTimeTillNextShot = -1;
        matchHealthRaised = false;
    }

    /// <summary>Calls and tweens outlive hiding, and would go on in the pool.</summary>
    void EndMoves()
    {
        CancelAll();
        twnMove.Stop();
        Tweens.Stop(Transform);
        if (wrapper != null)
            Tweens.Stop(wrapper);
        foreach (var part in parts)
            Tweens.Stop(part);
    }

    void CollectShotCtrls()
    {
        allShotCtrls.Clear();
        InChildren(allShotCtrls, inactive: true);
    }

    void CollectShots()
    {
        allShots.Clear();
        InChildren(allShots, inactive: true);
        if (!isBoss)
            return;
        foreach (var shot in allShots)
            if (shot.Host.Active)
                shot.FireEnemy = this;
    }

    void WakeImpact()
    {
        var host = VisualTransform.Host;
        raduvizoZImpact = BattleMode.Current.HasRunArms ? host.GetOrAddComponent<EnemyXImpact>() : host.GetOrAddComponent<EnemyNImpact>();
        raduvizoZImpact.Initialize(this, eFly);
    }

    void PrepareAttacks()
    {
        loopFastAttack = Rand.Range(3f, 6f);
        if (!isMiniEnemy)
            posRandomFly = new Vector2[5];
        speedSlowPer = Battle != null ? Battle.ShotSlow : 0;
    }

    void SlideToReturn()
    {
        if (!isCheckReturn || posReturn == null || twnMove.Running || MathF.Abs(posReturn.Position.X - Transform.Position.X) < 0.001f)
            return;
        twnMove = VisualTransform.MoveTo(posReturn.Position, 0.2f).With(Ease.Linear).Rate(currentSpeedMult);
    }

    void CountShotDown()
    {
        if (curTimeTillNextShot > 0 && shootingAllowed)
            curTimeTillNextShot -= Time.Delta;
        if (curTimeTillNextShot is > 0 or <= -1)
            return;
        curTimeTillNextShot = -1;
        if (isLoop)
            FireLoop();
        else
            Fire();
    }

    void StartLucky()
    {
        maxHp = hp = ShipIndex * 100 + 250;
        After(10, HideLuckyEnemy);
    }

    void JoinAlivePool()
    {
        if (excludeAliveEnemies || addedToAliveEnemies)
            return;
        GameManager.aliveEnemies.AddDistinct(this);
        if (boss)
            GameManager.aliveBosses.AddDistinct(this);
        addedToAliveEnemies = true;
    }

    /// <summary>Runs on the battle, for its own routines end while it is hidden.</summary>
    IEnumerator<Wait> HideAtFirst()
    {
        isHidingAtFirst = true;
        Host.SetActive(false);
        isHidingAtFirst = false;
        yield return spawnActionDelay.GetRandomWithin();
        if (this == null)
            yield break;
        spawnActionDelayed = true;
        Host.SetActive(true);
    }

    IEnumerator<Wait> AutoDestruct()
    {
        yield return lifeTime;
        if (hp <= 0)
            yield break;
        hp = 0;
        CheckDie();
    }

    /// <summary>Gives back what died without anybody noticing.</summary>
    IEnumerator<Wait> ScanForZeroHealth()
    {
        do
            yield return 30;
        while (hp > 0);
        yield return Wait.Frame; // one that has died in this very frame is gone by the next
        Log.Error("ZERO HP NO DESPAWN");
        PoolUtils.Despawn(Transform, true);
    }
}
