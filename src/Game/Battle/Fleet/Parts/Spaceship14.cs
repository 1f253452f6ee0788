/*
 * Runs a cycle of charging and breathing. While the shield is enabled, a timer and OnShieldHit
 * raise charge; at 1 its setter calls FireMainGun, which plays the breath clip. The methods meant
 * for the clips turn the shield off, start and stop the damage loop and drain the charge, and
 * OnFrame tidies up when the clip has gone and the shield is still off. Two flags are shared:
 * isShieldEnabled gates charging and the start of a breath, while firingMain keeps Breathe looping
 * and changes how missiles pick targets. Each wing is a Spaceship14Side, which reports its hits
 * back here.
 */
namespace Torvane;

/// <summary>
/// Ship 14, on each of its skins. Its wings swallow shots, which charge its breath; while it breathes, nothing small can hurt it. Its clips say when each
/// weapon fires, the <see cref="PlayerController"/> what that does.
/// </summary>
public sealed class Spaceship14 : SkinWeapon
{
    public const float CHARGE_MULT_RESET_TIME = 1, MULT_PER_CHARGE = 0.75f;

    const string Breathing = "Fire2";
    const int Number = 14, Pyre = 2, SecondDragon = 3;
    const float ChargeTick = 0.1f, Emptying = 0.2f, BreathTick = 0.07f;

    public static Spaceship14 instance;

    public Spaceship14Side[] sides = [];
    public WKProgressBar progCharge;
    public ConeObjectDetector2D coneScanner;
    public WKQorSpreadNwayShot beakShot;

    /// <summary>Lightning that only some skins have while they are evolved.</summary>
    public SceneObject electStorm;

    public Transform target;
    public float railgunCritChance = 0.1f, railgunCritDamage = 10;
    public float chargeMult = 1;
    public double nextChargeMultReset;
    public bool isShieldEnabled = true;

    /// <summary>Dragons come from both lower corners and cross above the ship.</summary>
    public Vector2 dragonLeftPos = new(-4.4f, -5), dragonRightPos = new(4.4f, -5);
    public float dragonLeftRot = -30, dragonRightRot = 30;

    LineLaser[] electStorm_Beams;
    WKEvolve5[] electStorm_Chains;
    float _charge;
    Routine corFireMain;
    Tween emptying;

    /// <summary>One skin's breath keeps the ship burning hot, and cold does nothing to it.</summary>
    public static bool isInfernoEthereal => IsFlown && ItemManager.GetSpaceshipSkinIndex(Number) == Pyre && instance is { firingMain: true };

    /// <summary>A costume never lets it burn.</summary>
    public static bool isDragonfireCostume => IsFlown && ItemManager.GetShipCostumeUsing(Number) == (int)ShipCostume.DRAGONFIRE;

    /// <summary>0 to 1. A full one is breathed out.</summary>
    public float charge
    {
        get => _charge;
        set
        {
            _charge = Math.Clamp(value, 0, 1);
            if (IsPreview)
                return;
            progCharge.Host.SetActive(_charge > 0);
            progCharge.progress = _charge;
            // Clamp returns exactly 1 at the top, so the equality holds. Setting 1 again tries
            // again, so a full charge held back by a ban is breathed out on a tick after the ban
            // ends.
            if (_charge == 1)
                FireMainGun();
        }
    }

    /// <summary>
    /// typeBull counts from 0, so ship 14 is 13 there, as it is in evolveLevel.
    /// </summary>
    static bool IsFlown => PlayerController.hasInstance && PlayerController.Instance.typeBull == Number - 1;

    protected override void OnWake() => instance = this;

    protected override void OnBegin() => (railgunCritChance, railgunCritDamage) = (ShipConfig.instance.s14critC, ShipConfig.instance.s14critD);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        instance = this;
        isShieldEnabled = true;
        charge = 0;
        // Ten ticks a second. With the shield off they add 0, so the charge does not refill during
        // a breath.
        if (!IsPreview)
            Every(ChargeTick, ChargeTick, () => charge += isShieldEnabled ? ShipConfig.instance.s14ch10th : 0);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (IsPreview || Gun == null)
            return;
        var clips = shipSkin.anim;
        // Another clip can cut the breath off before it has turned the shield on again. Without
        // this check the shield would stay off, and all charging with it.
        if (clips.State != Breathing && !isShieldEnabled)
            EndBreath();
        // The clips fire the weapons, so their speed is also the rate of fire: level 5 gives 0.7 +
        // 0.3 = 1, super 1.66. Clips other than the firing one run at 1, so a breath lasts equally
        // long at each level.
        var speed = clips.State != Firing ? 1 : Gun.super ? 1.66f : 0.7f + 0.06f * Gun.levelBull;
        if (clips.Speed != speed && clips.Speed > 0) // a frozen ship does not move
            shipSkin.SetSpeed(speed);
        Aim();
        electStorm?.SetActive(isEvolving && !IsBanned);
    }

    protected override void OnPhysicsStep()
    {
        // During a breath the last target is kept, but only Aim still uses it; GetMissileTarget
        // passes it over.
        if (IsPreview || firingMain)
            return;
        target = FindAhead(Transform, coneScanner);
    }

    protected override void OnIdle()
    {
        if (!isIdle)
            return;
        foreach (var side in sides)
            side.StopLaunchingMissiles();
        // Leaving the clip is enough: the next OnFrame finds the shield off without a breath clip
        // and calls EndBreath.
        if (shipSkin.anim.State == Breathing)
            shipSkin.anim.Play(Idle, 0);
    }

    /// <summary>
    /// OnEnabled starts a new charge timer each time, so one that outlived this would add its
    /// charge on top. firingMain is cleared because target search and isInfernoEthereal depend on
    /// it.
    /// </summary>
    protected override void OnDisabled()
    {
        base.OnDisabled();
        CancelAll();
        emptying.Stop();
        firingMain = false;
    }

    /// <summary>A shot was swallowed, or a scale has hit. The more of them at once, the less each counts.</summary>
    public void OnShieldHit()
    {
        if (!isShieldEnabled)
            return;
        // The second runs from the hit that opened it, not from the latest one. Hits within it
        // weigh 1, 0.75, 0.5625 and so on; the first one after it weighs 1 again and opens the
        // next.
        if (Time.Now >= nextChargeMultReset)
            (chargeMult, nextChargeMultReset) = (1, Time.Now + CHARGE_MULT_RESET_TIME);
        else
            chargeMult *= MULT_PER_CHARGE;
        charge += ShipConfig.instance.s14chSlas * chargeMult;
    }

    /// <param name="rndRng">Among how many of the nearest it chooses; 0 is the usual number.</param>
    public Transform GetMissileTarget(int rndRng) => target != null && !firingMain ? target : FindNear(rndRng);

    public void FireMainGun()
    {
        if (!IsBanned && isShieldEnabled)
            shipSkin.anim.Play(Breathing, 0);
    }

    // What its clips call

    public void EnableShield() => isShieldEnabled = true;

    /// <summary>
    /// Stays true on menus, where OnFrame returns before it could restore it.
    /// </summary>
    public void DisableShield() => isShieldEnabled = IsPreview;

    public void MainGunStartDamage(float evadeDur)
    {
        // Must be set before the loop starts, since Breathe ends as soon as it finds it false.
        // Previews get the flag, but neither damage nor sound.
        firingMain = true;
        if (IsPreview || Gun == null)
            return;
        // A repeated call replaces the loop; two at once would double the damage.
        Halt(corFireMain);
        corFireMain = Run(Breathe());
        SoundManager.Instance.PlaySoundFx("Drake Breath");
        if (Ship is not { } ship)
            return;
        CameraFollow.Instance?.ShakeCamera(invulnerable: false, duration: evadeDur, strength: 0.07f);
        ship.EvadeFixedDuration(evadeDur, EvadeType.Ethereal);
        if (ItemManager.GetSpaceshipSkinIndex(Number) == Pyre)
            ship.temperature = Player.TEMPERATURE_BURNED;
    }

    public void MainGunStopDamage()
    {
        firingMain = false;
        Halt(corFireMain);
    }

    public void EmptyCharge()
    {
        emptying.Stop();
        // The drain can begin at a full charge, and setting 1 would call FireMainGun again. The
        // cap of 0.99 rules that out.
        emptying = Tweens.Drive(this, charge, 0, Emptying, left => charge = Math.Min(left, 0.99f));
    }

    public void FireSideGun(int side)
    {
        if (IsBanned)
            return;
        var gun = sides[side].gun;
        (gun.damage, gun.dmgMultOnBoss) = (Gun.GetDmg14_Side(-1), ShipConfig.instance.s14sideB);
        gun.Shot();
    }

    public void LaunchMissiles(int side)
    {
        if (!IsBanned)
            sides[side].LaunchMissiles(Gun, shipSkin.anim.Speed);
    }

    /// <summary>A spray from its mouth.</summary>
    public void FireBeak()
    {
        const float Fan = 30;
        if (IsBanned)
            return;
        beakShot._TotalAngle = Fan;
        // One bullet per way, so they spread over the fan. The division drops the remainder:
        // levels 4 and 5 both give 3 bullets, level 6 gives 4.
        beakShot._BulletNum = beakShot._WayNum = Gun.super ? 17 : Gun.levelBull / 2 + 1;
        beakShot._TargetTransform = GetMissileTarget(1);
        beakShot.damage = Gun.GetDmg14_Missile(-1);
        beakShot.Shot();
    }

    /// <summary>
    /// Needs evolve level 2, the left one level 3, so at level 2 a single dragon comes and from 3
    /// on both do.
    /// </summary>
    public void SummonDragonRight()
    {
        if (ItemManager.evolveLevel[Number - 1] >= SecondDragon - 1)
            SummonDragon(true);
    }

    public void SummonDragonLeft()
    {
        if (ItemManager.evolveLevel[Number - 1] >= SecondDragon)
            SummonDragon(false);
    }

    public void SummonDragon(bool fromRight)
    {
        if (!IsPreview && GameManager.hasInstance)
            PoolUtils.Spawn<Spaceship14EvoDragon>("SpectralDragon", fromRight ? dragonRightPos : dragonLeftPos, fromRight ? dragonRightRot : dragonLeftRot);
    }

    public void SetElectStormDamage()
    {
        if (IsPreview || electStorm == null || Gun == null)
            return;
        // Collected once and kept. Inactive ones are included because OnFrame switches the storm
        // off outside an evolve.
        electStorm_Beams ??= [.. electStorm.AllInChildren<LineLaser>(inactive: true)];
        electStorm_Chains ??= [.. electStorm.AllInChildren<WKEvolve5>(inactive: true)];
        foreach (var beam in electStorm_Beams)
            beam.damagePerSecond = PlayerController.WithTalent(Gun.GetDmg14_Main(-1)) * ShipConfig.instance.s14k4eB;
        foreach (var chain in electStorm_Chains)
            chain.chainDamage = Gun.GetDmg14_Main(-1) * ShipConfig.instance.s14k4eC;
    }

    /// <summary>However it ended, it has been spent, and the wings swallow again.</summary>
    void EndBreath()
    {
        // Still set means the clip was cut during the damage, so the charge counts as spent. A
        // clip cut before the damage began leaves the charge full, and a later tick starts the
        // breath again.
        if (firingMain)
        {
            MainGunStopDamage();
            EmptyCharge();
        }
        isShieldEnabled = true;
    }

    IEnumerator<Wait> Breathe()
    {
        // About 14 rounds a second (1 / 0.07). The flag is read after each wait, so clearing it
        // also ends the loop.
        while (firingMain)
        {
            Gun.Fire14_Main(-1, null);
            yield return BreathTick;
        }
    }

    void Aim()
    {
        // A target whose host is inactive counts as none, and the gun turns back to its rest
        // position.
        foreach (var side in sides)
            if (target is { Host.Active: true })
                side.gun.Transform.Rotation = WKUtils.Get2DRotationToward(GameManager.MiddleOf(target), side.gun.Transform.Position);
            else
                side.gun.Transform.LocalRotation = 0;
    }
}
