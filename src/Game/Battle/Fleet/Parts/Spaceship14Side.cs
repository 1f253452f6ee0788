/*
 * Swallows enemy shots and launches missiles for one wing. OnShieldTriggered starts Swallow, which
 * turns the shield collider on briefly and may then wait out a cooldown; OnShieldHit passes a hit
 * to the owner, where it becomes charge. isActivatingShield locks out new triggers during that
 * run. Missiles go their own way: the owner calls LaunchMissiles, which opens the hatch and starts
 * the launcher group, and OnFinishLaunchMissiles shuts the hatch.
 */
namespace Torvane;

/// <summary>A wing of ship 14: a gun that aims by itself, a missile launcher, and a skin that swallows shots.</summary>
public sealed class Spaceship14Side : Component
{
    const float Absorbing = 0.2f, Cooldown = 1, Opening = 0.15f, Closing = 0.2f, Barrage = 0.66f, Breath = 2.4f;
    const int Missiles = 3;

    public Spaceship14 owner;
    public QorBaseShot gun;
    public QorHomingShot launcher;
    public WKShuffleShot launcherGroup;
    public Transform launcherDoor;
    public Vector2 launcherClosePos, launcherOpenPos;
    public float maxMissileMainGap = 0.4f;

    /// <summary>On for the moment in which it swallows.</summary>
    public Collider shield;
    public Particles fxShieldAbsorb, wingCdFx;

    // What only some skins have
    public QorBaseShot spinSlashShot;
    public WKPveWeapon_ChainLightningZapper clawZapper;
    public Animator animWingDoors;
    public float autoCloseWingDoorDelay = 0.5f;

    public bool isActivatingShield, isWingDoorsOpened;

    Routine corShield, corCloseDoors;
    Tween hatch;

    protected override void OnEnabled()
    {
        shield.On = false;
        isActivatingShield = isWingDoorsOpened = false;
    }

    protected override void OnDisabled() => ClearShield();

    /// <summary>An enemy's shot comes near.</summary>
    public void OnShieldTriggered(SceneObject bullet)
    {
        // The local gun is the player's controller and hides the field gun, the wing's own weapon.
        // Shots that come during the cooldown are ignored too, as the lock is still set.
        if (owner.shipSkin.isUI || !owner.isShieldEnabled || isActivatingShield || PlayerController.Instance is not { } gun)
            return;
        OpenWingDoors(true);
        fxShieldAbsorb.Play();
        SoundManager.Instance.PlaySoundFx("Swallow", 0.8f, 0.05f);
        Halt(corShield);
        corShield = Run(Swallow());
        if (spinSlashShot != null && Rand.Value <= ShipConfig.instance.s14spShCha)
            spinSlashShot.Shot();
        // Matches a missing zapper as well as an inactive one.
        if (clawZapper is not { Host.Active: true })
            return;
        clawZapper.damage = gun.GetDmg14_Main(-1) * ShipConfig.instance.s14k4eC;
        clawZapper.Fire();
    }

    public void OnShieldHit(SceneObject bullet) => owner.OnShieldHit();

    public void ClearShield()
    {
        Halt(corShield);
        shield.On = false;
        wingCdFx.Stop();
        // A halted Swallow does not reach its own last line, so the lock has to be released here.
        isActivatingShield = false;
    }

    /// <param name="speed">Of the ship's clips.</param>
    public void LaunchMissiles(PlayerController ship, float speed)
    {
        StopLaunchingMissiles();
        MoveHatch(launcherOpenPos, Opening);
        launcher.damage = ship.GetDmg14_Missile(-1);
        launcherGroup.isShuffled = owner.firingMain;
        // In a breath the gap is set first and the count follows from it, to fill 2.4 seconds:
        // with a maximum gap of 0.4, level 2 gives 0.2 and 12 missiles, super 0.025 and 96.
        // Otherwise three missiles share 0.66 seconds divided by the clip speed, about 0.4 at
        // 1.66.
        if (owner.firingMain)
        {
            launcherGroup.fixedGap = maxMissileMainGap * (ship.super ? 0.0625f : 1f / (ship.levelBull / 2 + 1));
            launcherGroup.shotCount = (int)(Breath / launcherGroup.fixedGap);
        }
        else
            (launcherGroup.fixedGap, launcherGroup.totalShotDur, launcherGroup.shotCount) = (0, Barrage / speed, Missiles);
        launcherGroup.StartShooting();
    }

    public void StopLaunchingMissiles() => launcherGroup.StopShooting();

    public void OnFinishLaunchMissiles() => MoveHatch(launcherClosePos, Closing);

    /// <summary>The doors are part of an augment.</summary>
    public void OpenWingDoors(bool autoClose)
    {
        if (animWingDoors == null || !owner.shipSkin.isAugmented)
            return;
        isWingDoorsOpened = true;
        // Opening again restarts the delay; the earlier countdown would shut the doors too soon.
        Halt(corCloseDoors);
        animWingDoors.Play("ringDoors_Open", 0);
        if (autoClose && autoCloseWingDoorDelay > 0)
            corCloseDoors = Run(CloseLater());
    }

    public void CloseWingDoors()
    {
        if (!isWingDoorsOpened || animWingDoors == null)
            return;
        isWingDoorsOpened = false;
        Halt(corCloseDoors);
        animWingDoors.Play("ringDoors_Close", 0);
    }

    void MoveHatch(Vector2 to, float seconds)
    {
        // Opening and closing can overlap, and two tweens would pull the door both ways.
        hatch.Stop();
        hatch = launcherDoor.LocalMoveTo(to, seconds);
    }

    IEnumerator<Wait> Swallow()
    {
        isActivatingShield = true;
        yield return Wait.Frame;
        shield.On = true;
        yield return Absorbing;
        shield.On = false;
        // Outside super the lock holds for one more second; in super the next shot can be
        // swallowed at once.
        if (PlayerController.Instance is { super: false })
        {
            wingCdFx.Play();
            yield return Cooldown;
        }
        wingCdFx.Stop();
        isActivatingShield = false;
    }

    IEnumerator<Wait> CloseLater()
    {
        yield return autoCloseWingDoorDelay;
        CloseWingDoors();
    }
}
