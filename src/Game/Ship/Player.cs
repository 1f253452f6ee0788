/*
 * Holds the state that the ship's weapons, shields and routines share, and hands it out through
 * one static instance. When the component wakes it makes itself that instance and looks up the
 * PlayerController on its own object. From then on other code reaches the weapon through
 * playerCtrl, and GetPower reads the weapon level from there.
 */
namespace Torvane;

/// <summary>The player's ship.</summary>
[StandIn]
public partial class Player : Component
{
    static Player _instance;

    /// <summary>
    /// The component that was found is kept, so the scenes are searched again only when the field
    /// compares equal to null. A search that finds nothing gives null and is repeated at the next
    /// call, so callers have to allow for null.
    /// </summary>
    public static Player Instance => _instance != null ? _instance : _instance = Scenes.Find<Player>();

    public static float safeZoneDur = 3;

    /// <summary>By ship index: how strongly an enemy that resists strong ships resists this one.</summary>
    public static float[] relativeDpsSingle = new float[GameManager.ShipCount];
    public static float TEMP_BURNED_DMGMULT => 1.66f;

    // What its weapons and its routines ask for.
    public PlayerController playerCtrl;
    public TemperatureState tempState;
    public float gooAmount;
    public float evolve_currentActiveTime = -1, evolve_totalActiveTime;
    public int evolveLevel;
    public bool isEvole12, checkActive, fade, isReleasingChrono, isEvolveWaitingS15;
    public Ship10Controller ship10Controller;
    public Template fxBurningWing;
    public SceneObject safeZone, safeSpaceShip8, goldenWingsEff, cooldownGolden, fxUpgradeBullet, frozenSpr;
    public Animator boosterFxCelestialBlessing;
    public Sound acEggSplash;
    public WKPointDefence pointDefence;
    public double ship8_shieldStartDmg;
    public float cooldownShield8, cooldownShield12, glitchEndTime;
    public Label txtGlitchTime;
    public Routine corSquadBigBoy, WaitShieldBubbleCoroutine;

    /// <summary>Nothing can hurt it at the moment.</summary>
    public bool SafeLife => false;

    public bool isElementalShieldOn => false;

    public float barrierMaxHp => 0;

    public float barrierHp => 0;

    /// <summary>
    /// The level is read anew at each call and follows a change at once. Without a controller the
    /// result is 0, which is also the lowest weapon level, so the two cases look alike to the
    /// caller.
    /// </summary>
    public int GetPower() => playerCtrl != null ? playerCtrl.levelBull : 0;

    /// <summary>A hit that kills, unless something takes it.</summary>
    public void Die(bool isForce = false, string source = null, string weaponPath = null) { }

    public void SetInvul(float duration) { }

    public void SetShield(float dur) { }

    public void ActiveSafeZone(float dur) { }

    public void InitReplay() { }

    public void ShowSafeZone() { }

    public float GetMaxBarrierHp() => 0;

    public void CheckBarrierShutdown() { }

    public void OnNextWave() { }

    public void RefreshFrozenStatus() { }

    public void ChangePlayer(int type) { }

    public void SetLevelLaser5(bool sp, bool forced) { }

    public void SetLevelLaze10(bool sp) { }

    public void ShowSuperWing(bool isOn, bool instant) { }

    public void SuperPower(bool isSendPVP, float startTime, float fixedDur) { }

    public void ActivateEvolve(bool forced) { }

    public void ActiveShieldHawkWing() { }

    public void ActivateShieldBubble(bool isOn, float dur, bool force) { }

    public void WeakenBossSize(float invincibleDur) { }

    public void EndWeakenBossSize() { }

    public void RepositionProgBars() { }

    public void _DeactiveShield() { }

    public float cloakAlpha { get; set; } = 1;

    public void TweenStopEvade(float dur) { }

    public void StopEvade() { }

    /// <summary>The present drone grows stronger, up to a point.</summary>
    public void RaiseDronePower() { }

    protected override void OnWake()
    {
        // This overwrites whatever an earlier search had stored, so Instance gives the ship that
        // woke last.
        _instance = this;
        // The controller must sit on the same object as this component, as it does in the ship's
        // templates.
        playerCtrl = Get<PlayerController>();
    }
}
