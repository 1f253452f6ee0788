/*
 * Splits the bullet number into a line and a place in it; the line number then sets both the speed
 * and the spacing of the fan.
 */
namespace Torvane;

/// <summary>Fans one after another, each faster and wider than the one before, so that they overtake.</summary>
public class QorOverTakeNwayShot : QorBaseShot
{
    public int _WayNum = 8;
    public float _CenterAngle = 180, _BetweenAngle = 10;
    public float _DiffSpeed = 0.5f, _ShiftAngle;
    public float _NextLineDelay = 0.1f;

    public override void Thicken(float density) => Thicken(density, ref _WayNum, ref _BetweenAngle);

    protected override string Missing => _BulletNum < 1 || _BulletSpeed <= 0 || _WayNum < 1 ? "BulletNum or BulletSpeed or WayNum" : null;

    protected override float PauseBefore(int bullet) => bullet % _WayNum == 0 ? _NextLineDelay : 0;

    protected override bool Launch(int bullet)
    {
        var line = bullet / _WayNum;
        return Send(InFan(bullet % _WayNum, _WayNum, _CenterAngle, _BetweenAngle + _ShiftAngle * line), _BulletSpeed + _DiffSpeed * line);
    }
}
