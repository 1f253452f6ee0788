namespace Torvane;

/// <summary>Fans that swing around their target.</summary>
public class QorWavingNwayLockOnShot : QorWavingNwayShot
{
    protected override bool LocksOn => true;

    protected override void AimAt(float heading) => _WaveCenterAngle = heading;
}
