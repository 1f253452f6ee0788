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
    public bool isMiniWave;
    public bool isNotInWave;         // no wave waits for its end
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
    public float timeDelayAnim;      // the longest rest before it moves; 0 is two seconds, -1 for ever

    // What it is made of.
    public Transform wrapper;        // all that is seen of it, where that hangs below the enemy's own object
    public Transform bossWrapper;
    public Transform center;
    public BoxCollider boxCollider;
    public Collider[] hitBoxes = [];
    public SpriteRenderer sprBody, sprLeft, sprRight;
    public Color white = Color.White;
    public Transform posReturn;      // its place in the formation

    // Found when it wakes or begins.
    public Transform mTransform;
    public Transform childrenTrans;
    public Animator mAnimatior;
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
    public float visibleTime = -1;   // when it left the screen; -1 while it is seen

    SpawnEnemy _spawnEnemy;

    public static int ENEMY_LAYER => _enemyLayer != 0 ? _enemyLayer : _enemyLayer = Layers.Find("Enemy");

    /// <summary>The collider that its hits come through.</summary>
    [StandIn]
    public Collider col => boxCollider;

    [StandIn]
    public bool isColliderEnabled => col != null && col.On;

    /// <summary>What is seen of it: effects, drops and moves go by this.</summary>
    public Transform VisualTransform => wrapper != null ? wrapper : Transform;

    /// <summary>What others aim at.</summary>
    [StandIn]
    public Vector2 centerPos => VisualTransform.Position;

    [StandIn]
    public Transform visualContainer => VisualTransform;

    [StandIn]
    public ImageChange imgChange => null;

    /// <summary>The wave it belongs to.</summary>
    public SpawnEnemy spawnEnemy
    {
        [StandIn]
        get => _spawnEnemy;
        set => _spawnEnemy = value;
    }

    /// <summary>Takes the damage and freezes of the card mode's weapons, and lets their bullets pass.</summary>
    public EnemyXImpact RaduvizoZImpact => raduvizoZImpact;

    /// <summary>True for a boss itself, not for its parts.</summary>
    [StandIn]
    public bool isBoss => boss;

    [StandIn]
    public EnemyType enemyType => EnemyType.Normal;

    [StandIn]
    public bool isInsideScreen => true;

    [StandIn]
    public bool isHitBoxOn => true;

    /// <summary>Seconds since it left the screen; 0 while it is seen, and for the dead.</summary>
    [StandIn]
    public float InvisibleTime => 0;

    [StandIn]
    protected override void OnWake() => mTransform = Transform;

    [StandIn]
    protected override void OnEnabled() { }

    [StandIn]
    protected override void OnBegin() { }

    [StandIn]
    protected override void OnFrame() { }

    [StandIn]
    protected override void OnLateFrame() { }

    [StandIn]
    protected override void OnDisabled() { }

    [StandIn]
    public void StartAnim() { }

    [StandIn]
    public void StopAnim() { }

    [StandIn]
    public void HideLuckyEnemy() { }

    [StandIn]
    public void DisableHitBoxes() { }

    [StandIn]
    public void ClearElemTrail() { }

    /// <summary>The picture left the screen, or came back.</summary>
    [StandIn]
    public void OnVisible(bool visible) { }
}
