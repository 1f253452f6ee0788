namespace Torvane;

/// <summary>Fans that leave at once, aimed at a target.</summary>
public class QorSpreadNwayLockOnShot : QorSpreadNwayShot
{
    protected override bool LocksOn => true;

    protected override void AimAt(float heading) => _CenterAngle = heading;
}
