/*
 * Sends bullets one at a time, each set out towards the target or along the gun's own heading,
 * with a turning speed for homing.
 */
namespace Torvane;

/// <summary>Bullets that follow their target.</summary>
public class QorHomingShot : QorBaseShot
{
    public float _HomingAngleSpeed = 20;          // degrees a second
    public float _BetweenDelay = 0.1f;
    public bool useLocalAngle;
    public float angleOffset;

    protected override string Missing => _BulletNum < 1 || _BulletSpeed <= 0 ? "BulletNum or BulletSpeed" : null;

    protected override float PauseBefore(int bullet) => _BetweenDelay;

    protected override bool Launch(int bullet)
    {
        // Done for each bullet before _TargetTransform is read, so a long stream isn't tied to the
        // target it began with.
        FindTarget();
        var heading = useLocalAngle ? Transform.Angle : QorUtil.GetZangleFromTwoPosition(Transform, _TargetTransform);
        return Send(heading + angleOffset, _BulletSpeed, homing: true, _HomingAngleSpeed * homingMult);
    }
}
