/*
 * Takes line and place from the bullet number and moves the fan's middle by _ShiftAngle with each
 * line.
 */
namespace Torvane;

/// <summary>A fan that turns on, line by line.</summary>
public class QorSpiralNwayShot : QorBaseShot
{
    public int _WayNum = 5;
    public float _StartAngle = 180, _ShiftAngle = 5, _BetweenAngle = 5;
    public float _NextLineDelay = 0.1f;

    protected override string Missing => _BulletNum < 1 || _BulletSpeed <= 0 || _WayNum < 1 ? "BulletNum or BulletSpeed or WayNum" : null;

    protected override float PauseBefore(int bullet) => bullet % _WayNum == 0 ? _NextLineDelay : 0;

    protected override bool Launch(int bullet) =>
        Send(InFan(bullet % _WayNum, _WayNum, _StartAngle + _ShiftAngle * (bullet / _WayNum), _BetweenAngle), _BulletSpeed);
}
