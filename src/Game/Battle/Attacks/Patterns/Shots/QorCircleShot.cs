/*
 * Spreads _BulletNum bullets evenly over a full turn, beginning at the heading that Begin stores
 * in first. Launch works out each heading from the bullet's index, and makes the bullet home when
 * homingAngleSpeed is not 0.
 */
namespace Torvane;

/// <summary>A ring.</summary>
public class QorCircleShot : QorBaseShot
{
    public float _BetweenDelay;
    public bool useRandomAngle, useLocalAngle;    // where its first bullet goes; else up
    public float homingAngleSpeed, homingAngleSpeedOverTime;

    float first;

    public override void Thicken(float density) => _BulletNum = (int)MathF.Round(_BulletNum * density);

    /// <summary>However many they become: between those that start together a ship gets through.</summary>
    public override void SetNumberMult(float mult)
    {
        const int MostAtOnce = 48;
        base.SetNumberMult(mult);
        // Without a delay, 30 bullets doubled stop at 48, while a ring that began with 60 stays at
        // 60.
        if (_BetweenDelay == 0)
            _BulletNum = Math.Min(_BulletNum, Math.Max((int)oriBulletNumber, MostAtOnce));
    }

    protected override string Missing => _BulletNum < 1 || _BulletSpeed <= 0 ? "BulletNum or BulletSpeed" : null;

    protected override void Begin() => first = useRandomAngle ? Rand.Range(0, 360) : useLocalAngle ? Transform.Angle : 0;

    protected override float PauseBefore(int bullet) => _BetweenDelay;

    protected override bool Launch(int bullet)
    {
        // Ten bullets stand 36 degrees apart, so with first at 0 bullet 3 leaves at 108.
        var heading = first + 360f / _BulletNum * bullet;
        FindTarget();
        if (homingAngleSpeed == 0)
            return Send(heading, _BulletSpeed);
        if (!Send(heading, _BulletSpeed, homing: true, homingAngleSpeed * homingMult))
            return false;
        // Set on the bullet for this flight only; its OnDisabled restores the template's value.
        if (homingAngleSpeedOverTime != 0)
            lastBullet.homingAngleSpeedIncr = homingAngleSpeedOverTime;
        return true;
    }
}
