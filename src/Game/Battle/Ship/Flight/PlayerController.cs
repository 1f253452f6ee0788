/*
 * Sets the ship up for a battle and then drives it once a frame. OnWake gathers the parts the
 * template left out, and OnBegin applies purchases and boosters, sets the weapon's starting level
 * and sends the ship in. OnFrame moves the ship first and handles weapons, timers and debuffs
 * afterwards, so its early returns can stop the fighting without stopping the flight. The level,
 * the ship index and the shot timers are fields shared with the other parts of the class.
 */
using static Torvane.ShipFlight;

namespace Torvane;

/// <summary>
/// Flies the player's ship after the finger and keeps it firing: when a volley is due, and which weapon fires it. There is one in each
/// battle. Movement, levels, the super power and each ship's weapon have files of their own.
/// </summary>
public partial class PlayerController : Component
{
    const float FirstShotDelay = 0.12f;

    static PlayerController mInstance;

    // Parts of the ship, from its template.
    public Player player;
    public Transform mTransform;
    public AudioSource mAudioSource;
    public WKShipSkin currentWKShipSkin;
    public Particles psFireMuzzle, psEBomb, psDragonfireBomb;
    public WKShield frontShield;
    public Template frontShieldTemplate;
    public Transform frontShieldContainer;
    public SceneObject fxMerge;
    public WKLiteExplosion chainLightningExplosion;
    public TutorialManager tutorialManager;

    /// <summary>The layers of what it can hit.</summary>
    public int maskCheck = Layers.Mask(Layers.Enemy);

    /// <summary>The ship's index: its number less one.</summary>
    public int typeBull;

    // What the player has brought along.
    public SupportType supportType;
    public ShieldType shieldType;

    /// <summary>How often each merged ship has fallen apart in this battle, and what was kept of it.</summary>
    public int countShipRevive11, countShipRevive12, countShipRevive13, countShipRevive14, countShipRevive15;
    public int cacheShipRevive11 = -1, cacheShipRevive12 = -1, cacheShipRevive13 = -1, cacheShipRevive14 = -1, cacheShipRevive15 = -1;

    BombType _bombType;
    /// <summary>
    /// The ship index last handed to ChangePlayer by KeepOnlyShip, which compares against it to
    /// avoid changing the ship in every frame.
    /// </summary>
    int currentTypeBullet;

    /// <summary>The battle's one, or nothing outside battles.</summary>
    public static PlayerController Instance => mInstance != null ? mInstance : mInstance = Scenes.Find<PlayerController>();

    /// <summary>
    /// Unlike Instance this does not search the scenes, so it only tells whether OnWake or an
    /// earlier search has filled the field.
    /// </summary>
    public static bool hasInstance => mInstance != null;

    public BombType bombType
    {
        get => _bombType;
        // Assigning also switches both effects: the matching one plays and the other stops, and
        // any other bomb stops both. Writing _bombType directly would leave the old effect
        // running.
        set
        {
            _bombType = value;
            Switch(psEBomb, value == BombType.Electro);
            Switch(psDragonfireBomb, value == BombType.Dragonfire);
        }
    }

    /// <summary>
    /// The lists hold indices, not ship numbers: ship 5 is found as 4.
    /// </summary>
    public bool hasLaserWeapon => laserShips.Contains(typeBull);

    public bool hasHomingWeapon => homingShips.Contains(typeBull);

    static GameManager Battle => GameManager.Instance;

    bool IsEvolved => player != null && player.evolve_currentActiveTime > 0;

    int EvolveLevel => player != null ? player.evolveLevel : 0;

    protected override void OnWake()
    {
        mInstance = this;
        mTransform = Transform;
        // Parts already set by the template are kept; only missing ones are looked up or added.
        player ??= Get<Player>();
        mAudioSource ??= Host.AddComponent<AudioSource>();
        LoadPowerUpgrades();
        // Without a template or a container frontShield stays null. A new shield takes the
        // container's layer and tag in place of its template's own.
        if (frontShield == null && frontShieldTemplate != null && frontShieldContainer != null)
        {
            frontShield = frontShieldTemplate.Make<WKShield>(parent: frontShieldContainer);
            frontShield.Host.Layer = frontShieldContainer.Host.Layer;
            frontShield.Host.Tag = frontShieldContainer.Host.Tag;
        }
        ClearDebuffs();
        isTutorial = GameContext.Instance.isTutorial;
        if (isTutorial && tutorialManager == null)
            tutorialManager = Content.Load("Battle/Tutorial").Make<TutorialManager>();
    }

    protected override void OnBegin()
    {
        lastHand = Input.Pointer;
        GetBlades13();
        rankEvolve = ItemManager.GetEvolveRank() * 0.5f;
        WKDebug.Log(DevId.Quessa, "rankEvolve:" + rankEvolve);
        CheckRetryBooster();
        TakeBoosters();
        shootDelay = FirstShotDelay;
        if (BattleMode.Current.BeginsStrong)
        {
            levelBull = CapOf(1);
            levelBulletSave = SyncDataUtil.MAX_BULLET;
            Log.Info("levelBull:" + levelBull);
        }
        StartFlyIn();
        StartFrontShield();
        if (isTutorial)
            LevelContent.Find("Level1")?.Make();
        Run(DelayDebugOverride());
        // An explosion from the template is kept, but its damage comes from the config either way.
        chainLightningExplosion ??= Content.Load("Battle/WetExplosion").Make<WKLiteExplosion>();
        chainLightningExplosion.damage = ShipConfig.instance.chLiExDm;
    }

    protected override void OnFrame()
    {
        // Until enableTouchTutorial is set nothing below runs in the first battle, not even
        // steering.
        if (isTutorial && !RunTutorial())
            return;
        Steer();
        RunFlight();
        KeepOnlyShip();
        timeplaySound -= Time.Delta;
        TouchMove();
        ApplyForcedMovement();
        // Movement has already run here, so the player can fly while weapons and timers still wait
        // for the first touch.
        if (isTutorial && WaitsForFirstTouch())
            return;
        // Once the match is decided the ship still flies, but timers, super power, shots and
        // debuffs stand still.
        if (GameManager.IsMatchOver || GameManager.state is GameManager.State.GameOver or GameManager.State.Win)
            return;
        CountTimers();
        RunSuper();
        FireLateShots();
        // Only new volleys depend on this check; late shots are handled before it, whatever
        // countMove says.
        if (Battle != null && Battle.countMove == InPlay && !HasMines)
            Shoot();
        FollowPoint();
        StepDebuffs();
    }

    protected override void OnDisabled()
    {
        // Emptied so that no shot queued before the ship was disabled is left over if it is
        // enabled again.
        lateShots.Clear();
        Window.ShowsPointer = true;
        StopPrepShieldBomb();
        StopBlade13();
    }

    static void Switch(Particles effect, bool on)
    {
        // A ship's template may lack the effect, so null is simply passed over.
        if (effect == null)
            return;
        if (on)
            effect.Play();
        else
            effect.Stop();
    }

    /// <summary>What the player bought on the screen after a loss.</summary>
    void CheckRetryBooster()
    {
        WKDebug.Log(DevId.Quessa, "ItemManager.retryBooster:" + ItemManager.retryBooster);
        switch (ItemManager.retryBooster)
        {
            case 1:
                ItemInGamePlay.Instance.Give(BoosterType.Shield);
                break;
            case 2:
                ItemInGamePlay.Instance.Give(BoosterType.Bomb);
                break;
            case 3:
                Player.GainLife();
                break;
        }
        // The choice is static and outlives this battle. Without the reset the next ship to begin
        // would be given the same purchase again.
        ItemManager.retryBooster = 0;
    }

    void TakeBoosters()
    {
        if (ItemManager.activeSupport)
            supportType = (SupportType)ItemManager.typeActiveSupport;
        if (ItemManager.activeBoom)
        {
            // Goes through the property, so the bomb's effect starts here as well.
            bombType = (BombType)ItemManager.typeActiveBomb;
            if (ItemInGamePlay.instanceExists) // not where a ship is only shown
                ItemInGamePlay.Instance.InitBomb();
        }
        if ((ItemManager.activeBoom || ItemManager.activeSupport) && Battle != null && Battle.hud != null)
            Battle.hud.UpdateBoosters();
        BattleMode.Current.AddBoosters();
        if (ItemManager.activeInvi)
            shieldType = (ShieldType)ItemManager.typeActiveInvi;
        if (player == null)
            return;
        // && binds before ||: the pulse runs for an active shield other than Basic, or whenever
        // the developers' panel exists. Otherwise its progress display is hidden, if there is one.
        if (shieldType != ShieldType.Basic && ItemManager.activeInvi || WKDebugHotkey.instance != null)
            Run(player.ShieldPulse());
        else if (player.shieldPulse_prog != null)
            player.shieldPulse_prog.Host.SetActive(false);
    }

    /// <summary>Some battles know but one ship.</summary>
    void KeepOnlyShip()
    {
        // The middle of this condition also assigns typeBull, in each frame where the battle names
        // a ship. With OnlyShip 3 and currentTypeBullet 0, typeBull becomes 3 and the ship is
        // changed; in the next frame both are 3 and it returns here. A negative or missing value
        // leaves typeBull alone.
        if (BattleMode.Current.OnlyShip is not (>= 0 and var ship) || (typeBull = ship) == currentTypeBullet)
            return;
        currentTypeBullet = ship;
        player.ChangePlayer(ship);
    }

    /// <summary>The developers' panel may set the weapon's level.</summary>
    IEnumerator<Wait> DelayDebugOverride()
    {
        // The wait lets OnBegin finish, so the panel's level replaces the one set there. tasPower
        // counts from 1: 5 gives levelBull 4, and 0 changes nothing.
        yield return Wait.Frame;
        if (WKDebugHotkey.instance != null && WKDebugHotkey.instance.tasPower > 0)
            levelBull = WKDebugHotkey.instance.tasPower - 1;
    }
}
