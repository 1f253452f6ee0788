/*
 * Copies one setting onto each shot of a list, so that a single call retunes them together; it
 * fires nothing.
 */
namespace Torvane;

/// <summary>Several shots that are tuned as one.</summary>
public class WKShotGroupSetting : Component
{
    public List<QorBaseShot> shots = [];

    public void Apply(WKBossVariant_ShotSetting setting)
    {
        foreach (var shot in shots)
        {
            if (shot == null)
                continue;
            // A count of 0 or less keeps the shot's own, but for the values below 0 counts and
            // only a negative one keeps it.
            if (setting.bulletNum > 0)
                shot._BulletNum = setting.bulletNum;
            if (setting.acceSpeed >= 0)
                shot._AccelerationSpeed = setting.acceSpeed;
            if (setting.bulletSpeed >= 0)
                shot._BulletSpeed = setting.bulletSpeed;
            if (setting.homingAngleSpeed >= 0 && shot.Get<QorHomingShot>() is { } homing)
                homing._HomingAngleSpeed = setting.homingAngleSpeed;
        }
    }
}
