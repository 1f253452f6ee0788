namespace Torvane;

/// <summary>A ring whose gap faces the target.</summary>
public class QorHoleCircleLockOnShot : QorHoleCircleShot
{
    protected override bool LocksOn => true;

    protected override void AimAt(float heading) => _HoleCenterAngle = heading;
}
