namespace Torvane;

/// <summary>A stream aimed at a target.</summary>
public class QorLinearLockOnShot : QorLinearShot
{
    public bool rotateOnAim;                      // the gun turns with it

    protected override bool LocksOn => true;

    protected override void AimAt(float heading)
    {
        _Angle = heading;
        if (rotateOnAim)
            Transform.Rotation = heading + 180;
    }
}
