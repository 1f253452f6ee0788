namespace Torvane;

/// <summary>
/// A gun of the pattern kit: each <see cref="Shot"/> sends out bullets in the layout of its kind. This file holds its settings;
/// how it fires, what it does to each bullet and what is seen of it have files of their own.
/// </summary>
public abstract partial class QorBaseShot : QorMonoBehaviour
{
    // The bullets.
    public Template _BulletPrefab;
    public int _BulletNum = 10;
    public float _BulletSpeed = 2;
    public float[] _BulletSpeedRange = [];        // [least, most], drawn for each shot
    public float _AccelerationSpeed;
    public float _MaximumSpeed, _MinimumSpeed;    // 0 leaves the bullet's own
    public float _AccelerationTurn;
    public float[] _AccelerationTurnRange = [];   // [least, most], drawn for each bullet
    public bool _FlipHalfTurn;
    public bool _UsePauseAndResume;               // they stand still from _PauseTime to _ResumeTime
    public float _PauseTime, _ResumeTime;
    public float _InstantBulletRadius;            // above 0 they hit at once, what a circle of this size meets
    public bool scaleBullets;
    public Vector2 bulletScale = Vector2.One;
    public bool hasVisualContainer;
    public float visualTurnSpin;
    public float vertDesOffset = float.MinValue;  // how far beyond the screen they live on; the lowest number leaves their own
    public int maxBounces;
    public bool hasExplosiveBullet;
    public int expBullNumOverride;
    public float[] expBulletDelay = [];
    public WKQorBulletProcessor bulletProcessor;
    public QorBullet lastBullet;

    // Their end.
    public bool _UseAutoRelease = true;
    public float _AutoReleaseTime = 10;           // seconds of the game, not of the kit's clock
    public float autoReleaseByScaleDur;           // the last of these seconds they shrink

    // Their harm.
    public float damage;                          // 0 leaves the bullet's own
    public float levelBullDmgIncrMult;            // more, for each level of the player's weapon
    public float dmgMultOnBoss = 1;
    public Enemy FireEnemy;
    public string weaponPath = "";

    // Where they go.
    public bool flyUpIfNoTarget;
    public bool seekKestrunes;                    // fired by the player's side, at enemies
    public Transform kestruneTarget;
    public int enemyLayer;
    public int homingCenterRandomRange = 3;

    // Each bullet steps aside a little after it has left.
    public bool bShift, bShiftRandom;
    public FloatRange bShiftAmount = new(0.05f, 0.1f);
    public float bShiftDelay = 0.02f;
    public int bLastShift;

    // When it fires.
    public bool shotOnEnable;
    public bool canShootWhileDisabled = true;
    public bool playerDeadDisableShot = true;
    public bool _InitialPooling = true;
    public float betweenDelayMult = 1;
    public bool _Shooting;
    public QorShotCtrl _ShotCtrl;

    // What enemies, angry or slowed, make of it.
    public bool canSetSpdMult = true;
    public float speedMult = 1;
    public float homingMult = 1;
    public bool updateHomingMult;
    public float oriBulletSpeed = -1, oriBulletNumber = -1;

    // What is seen and heard of it.
    public Transform shotOrigin;                  // the muzzle
    public bool eachBulletHasFx;
    public Template prefabMuzzleFlash;
    public Transform muzzleContainer;
    public Particles muzzleFlash;
    public List<Particles> muzzleFlashSubs = [];
    public Sound shotAudioClip;
    public float shotAudioVolume = 1;
    public AudioSource shotAudio;
    public float shotAudioMinGap;
    public Animator anim;
    public string firingAnim, finishFiringAnim;
    public WKAnimFire animFire;
    public WKRecoilController recoilCtrl;
    public float recoilDistance;
    public Transform tBarrel;
    public Vector2 barrelRecoilDir = new(0, 0.2f), barrelOriPos;
    public float barrelRecoilDur = 0.2f;
    public Transform gunPivot;                    // turns towards each bullet's heading
    public float defaultPivot;
    public float pivotSyncSpeed = 10;

    // Who is told.
    public Action<QorBullet> onGetBullet, onPreShot;
    public Action onFinish;
    public float onFinishDelay;
    public SceneObject _CallbackReceiver;
    public string _CallbackMethod;

    public QorShotCtrl ShotCtrl => _ShotCtrl != null ? _ShotCtrl : _ShotCtrl = InParents<QorShotCtrl>();

    protected override void OnWake()
    {
        if (bShift && bLastShift == 0)
            bLastShift = Rand.Range(0, 2) * 2 - 1;
        WakeLooks();
        if (_InitialPooling && _BulletPrefab != null && GameManager.hasInstance)
            GameManager.Instance.QueueProgPool(_BulletNum, MakeBullet);
    }

    protected override void OnEnabled()
    {
        shotAudioFreeAt = 0;
        if (shotOnEnable)
            Shot();
    }

    protected override void OnDisabled() => _Shooting = false;

    public void SetShotCtrl(QorShotCtrl shotCtrl) => _ShotCtrl = shotCtrl;

    /// <summary>The names from its enemy down to this gun: what the record of the ship's death calls the weapon.</summary>
    public string GetWeaponPath()
    {
        if (string.IsNullOrEmpty(weaponPath))
            weaponPath = WKUtils.GetWeaponPath(Host);
        return weaponPath;
    }

    public float GetDamage() =>
        PlayerController.hasInstance ? damage * (1 + levelBullDmgIncrMult * PlayerController.Instance.GetLevelBull) : damage;

    /// <summary>More bullets in a ring, and more ways between the outer ones of a fan. What spreads on its way is dense enough.</summary>
    public virtual void Thicken(float density) { }

    /// <summary>Whether a fan aims beside its target stays as it is.</summary>
    protected void Thicken(float density, ref int ways, ref float between)
    {
        if (ways < 2)
            return;
        var more = Math.Max(ways + 2 * (int)MathF.Round(ways * (density - 1) / 2), ways % 2 == 0 ? 2 : 1);
        _BulletNum = _BulletNum / ways * more;
        if (more > 1) // one that is left flies down the middle
            between = between * (ways - 1) / (more - 1);
        ways = more;
    }

    /// <summary>Always counts from the speed before the first call.</summary>
    public virtual void SetSpeedMult(float speedMult)
    {
        if (!canSetSpdMult || hasExplosiveBullet)
            return;
        if (oriBulletSpeed < 0)
            oriBulletSpeed = _BulletSpeed;
        _BulletSpeed = oriBulletSpeed * speedMult;
        if (updateHomingMult)
            homingMult = speedMult;
        this.speedMult = speedMult;
    }

    public virtual void SetNumberMult(float mult)
    {
        if (!canSetSpdMult || hasExplosiveBullet)
            return;
        if (oriBulletNumber < 0)
            oriBulletNumber = _BulletNum;
        _BulletNum = (int)MathF.Ceiling(oriBulletNumber * mult);
    }

    public virtual void SetHomingMult(float mult) => homingMult = mult;

    void MakeBullet(int left)
    {
        var pool = QorObjectPool.Instance;
        pool.ReleaseGameObject(pool.GetGameObject(_BulletPrefab, Vector2.Zero, 0, true));
    }
}
