namespace Torvane;

/// <summary>A stream in one direction.</summary>
public class QorLinearShot : QorBaseShot
{
    /// <summary>Stands for any speed from 6 to 10, drawn once for each gun.</summary>
    const float AnySpeed = 10;

    public float _Angle;
    public float _BetweenDelay = 0.1f;
    public bool useLocalAngle;
    public float localAngleOffset = 180;

    protected override string Missing => _BulletNum < 1 || _BulletSpeed <= 0 ? "BulletNum or BulletSpeed" : null;

    protected override float PauseBefore(int bullet) => _BetweenDelay;

    protected override bool Launch(int bullet)
    {
        if (_BulletSpeed == AnySpeed)
            _BulletSpeed = Rand.Range(6f, AnySpeed);
        if (useLocalAngle)
            _Angle = Transform.Angle + localAngleOffset;
        return Send(_Angle, _BulletSpeed);
    }
}
