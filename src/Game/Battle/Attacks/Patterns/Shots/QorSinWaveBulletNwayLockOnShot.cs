namespace Torvane;

/// <summary>Fans of snaking bullets, aimed at a target.</summary>
public class QorSinWaveBulletNwayLockOnShot : QorSinWaveBulletNwayShot
{
    protected override bool LocksOn => true;

    protected override void AimAt(float heading) => _CenterAngle = heading;
}
