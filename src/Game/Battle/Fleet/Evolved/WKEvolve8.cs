/*
 * Turns a ring of laser blades and hands them their damage. The lasers get their figures on
 * waking, the number of blades follows the evolve level on each enabling, and turning begins once
 * the animation calls StartRotating.
 */
namespace Torvane;

/// <summary>The evolve form of ship 8: blades of light that turn about it, so that it can ram.</summary>
public class WKEvolve8 : Component
{
    const int AllBlades = 2;

    public LineLaser[] lasers = [];
    public Animator anim;
    public Transform tRotator;
    public float rotateSpeed = 270;             // degrees a second
    public bool isRotating, isForcedRetract;
    public Transform[] blades = [];
    public float laserDps, laserPowerSizeMult, laserPowerDpsMult;

    protected override void OnWake() => SetLaserProps();

    protected override void OnEnabled()
    {
        isForcedRetract = false;
        // Blades with an even index show at any level, the odd ones from level 2 on: of six, 0, 2
        // and 4 come first, which keeps them evenly spread.
        for (var i = 0; i < blades.Length; i++)
            blades[i].Host.SetActive(i % 2 == 0 || ItemManager.evolveLevel[Ship8] >= AllBlades);
    }

    protected override void OnFrame()
    {
        // Anim.Speed is a factor here, so slowing the animator slows the blades with it.
        if (isRotating)
            tRotator.LocalRotation -= rotateSpeed * Time.Delta * anim.Speed;
    }

    public void SetLaserProps()
    {
        // The product is taken at the time of the call. A multiplier that changes later reaches
        // the lasers only through another call.
        SetLaserDPS(laserDps * PlayerController.bull8evolve_dmgMult_lasers * ShipConfig.instance.shipEvoDmgMul[Ship8]);
        SetLaserPowerDpsMult(laserPowerDpsMult);
        SetLaserPowerSizeMult(laserPowerSizeMult);
    }

    public void SetLaserDPS(float damage)
    {
        foreach (var laser in lasers)
            laser.damagePerSecond = damage;
    }

    public void SetLaserPowerDpsMult(float mult)
    {
        foreach (var laser in lasers)
            laser.powerDamage = mult;
    }

    public void SetLaserPowerSizeMult(float mult)
    {
        foreach (var laser in lasers)
            laser.powerSize = mult;
    }

    // What its clips tell.

    public void StartRotating() => (isForcedRetract, isRotating) = (false, true);
}
