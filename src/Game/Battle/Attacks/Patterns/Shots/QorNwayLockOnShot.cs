namespace Torvane;

/// <summary>Fans aimed at a target.</summary>
public class QorNwayLockOnShot : QorNwayShot
{
    public bool syncWeaponAim;                    // the gun turns with them

    protected override bool LocksOn => true;

    protected override void AimAt(float heading)
    {
        _CenterAngle = heading;
        if (syncWeaponAim)
            Transform.Rotation = heading;
    }
}
