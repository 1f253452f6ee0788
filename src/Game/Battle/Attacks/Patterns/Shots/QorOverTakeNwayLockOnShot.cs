namespace Torvane;

/// <summary>Fans that overtake one another, aimed at a target.</summary>
public class QorOverTakeNwayLockOnShot : QorOverTakeNwayShot
{
    protected override bool LocksOn => true;

    protected override void AimAt(float heading) => _CenterAngle = heading;
}
