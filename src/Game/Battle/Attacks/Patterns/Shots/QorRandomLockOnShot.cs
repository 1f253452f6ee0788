namespace Torvane;

/// <summary>A spray aimed at a target.</summary>
public class QorRandomLockOnShot : QorRandomShot
{
    protected override bool LocksOn => true;

    protected override void AimAt(float heading) => _RandomCenterAngle = heading;
}
