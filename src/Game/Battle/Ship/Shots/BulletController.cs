namespace Torvane;

/// <summary>
/// A shot of the player's side, from the pool. Who fires it sets it up at once; from then on it flies, hands itself to the enemy
/// that it touches, which works out the damage, and goes back.
/// </summary>
public partial class BulletController : Component
{
    // Kinds that others ask for. The numbers between them say how a shot bursts and which spark it leaves.
    public const int NIGHT_MARE = 31, BULLET_MAIN_9 = 35, BULLET_SKILL10 = 56, BULLET_MINISHIP7 = 101, BULLET_MINISHIP6 = 200,
        BULLET_MAIN_11 = 300, BULLET_ROCKET_11 = 301, BULLET_SUB_11 = 302, BULLET_MAIN_13_LEFT = 303, BULLET_MAIN_13_RIGHT = 304,
        BULLET_BLADE_13 = 305, RADUVIZOZ_PENETRATE = 1000, RADUVIZOZ_SKILL_10 = 1009;

    public const int DEFAULT_SORTORDER = -3;

    // What the template says of its end.
    public float destroyDelay;                  // seconds from the end of the shot to its return, in which a trail fades
    public bool hideSpriteOnDes = true, stopMovingOnDes = true;
    public bool destroyOffScreen = true;
    public float topDestroyOffset;
    public bool despawnOnDestroy = true;        // false: it belongs to the pattern kit's own pool
    public bool destroyedOnHit = true;
    public int hitsBeforeDes = 1;

    // What it does to a target.
    public float dmg, dmgPerEnemy, dmgPercentagePerBoss, dmgPercentagePerEnemy;
    public DamageType damageType;
    public int typeBull;
    public float bossMult = 1;
    public float critChance, critDmgMult = 2;
    public float headShotChance, miniBossHSMult = 0.1f;
    public float shieldPiercingChance;
    public float empDur, stunDuration, frozenDur;
    public bool noFreezeBottom = true;
    public bool canDestroyEBulls;
    public float powerDmgMultAdd;
    public TemperatureState tempState;
    public bool resetTempStateOnDes = true;     // it may take the ship's temperature along
    public bool bull6_injExp, autoDisableInjExp = true;
    public float bull6_injExpChance = 1;
    public bool isSkill10;

    /// <summary>False: it hurts each enemy once. The enemy asks <see cref="hitTargets"/>.</summary>
    public bool reHitSameTarget = true;
    public List<SceneObject> hitTargets = [];

    /// <summary>Raised by the enemy each time this shot hurts it.</summary>
    public Action onHitTarget;

    /// <summary>Called at the next hit on an enemy, and forgotten.</summary>
    public Action<BulletController, SceneObject> tempImpactCallback;
    public Action<Collider, BulletController> _OnContact, _OnDeactivated;

    // Parts of the same object.
    public QorBullet qorBull;
    public WKChainBullet chainBullet;
    public BulletShip12 BulletShip12;
    public SpriteRenderer mSpriteRenderer;
    public bool hasSpriteRenderer = true;
    public Body mRigidbody2D;
    public BoxCollider hitBox;
    public Transform mTransform => Transform;

    float oriBossMult;
    int oriHitsBeforeDes;
    bool oriReHitSameTarget;
    Vector2 oriScale = Vector2.One;
    bool isDesing;

    /// <summary>Wipes enemy bullets away as it goes.</summary>
    public bool IsNightmare => typeBull == NIGHT_MARE && PlayerController.hasInstance && PlayerController.Instance.typeBull == Ship9;

    /// <summary>A ball of ship 10's skill: enemy bullets end in it.</summary>
    public bool IsSkillBall => typeBull == BULLET_SKILL10 && PlayerController.hasInstance && PlayerController.Instance.typeBull == Ship10;

    /// <summary>An invisible shot has no glow, and no ordinary enemy stops it.</summary>
    public bool InvisibleBullet { get; set; }

    protected override void OnWake()
    {
        if (hasSpriteRenderer && mSpriteRenderer == null)
            mSpriteRenderer = InChildren<SpriteRenderer>(inactive: true);
        mRigidbody2D ??= Get<Body>();
        hitBox ??= Get<BoxCollider>();
        qorBull ??= Get<QorBullet>();
        oriScale = mTransform.LocalScale;
        oriBossMult = bossMult;
        oriHitsBeforeDes = hitsBeforeDes;
        oriReHitSameTarget = reHitSameTarget;
    }

    protected override void OnEnabled()
    {
        // What the last life was set up for is no business of this one.
        isDesing = isMoving = isHoming = isSkill10 = InvisibleBullet = false;
        dmgPerEnemy = dmgPercentagePerBoss = dmgPercentagePerEnemy = 0;
        hitsBeforeDes = oriHitsBeforeDes;
        reHitSameTarget = oriReHitSameTarget;
        randomY10 = Rand.Range(3f, 6f);
        tempImpactCallback = null;
        _OnContact = _OnDeactivated = null;
        if (mSpriteRenderer != null)
            mSpriteRenderer.On = true;
        if (hitBox != null)
            hitBox.On = true;
        SetScaleFade(1, 1);
    }

    protected override void OnBegin()
    {
        if (!GameManager.hasInstance)
            return;
        if (BattleMode.Current.Brings(Belonging.Talents))
            dameCard = TalentCard;
        if (!useVelocity)
            reHitSameTarget = false;
    }

    protected override void OnDisabled()
    {
        onHitTarget = null;
        if (autoDisableInjExp)
            bull6_injExp = false;
        oneShotImpactId = null;
        alwaysSeekTarget = false;
        burnZoneTemplate = null;
        hitTargets.Clear();
        bossMult = oriBossMult;
        ReleaseFireBall();
        _OnDeactivated?.Invoke(hitBox, this);
    }

    protected override void OnDestroyed() => dameCard = -1;
}
