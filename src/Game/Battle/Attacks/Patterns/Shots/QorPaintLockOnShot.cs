namespace Torvane;

/// <summary>A picture drawn towards a target.</summary>
public class QorPaintLockOnShot : QorPaintShot
{
    protected override bool LocksOn => true;

    protected override void AimAt(float heading) => _PaintCenterAngle = heading;
}
