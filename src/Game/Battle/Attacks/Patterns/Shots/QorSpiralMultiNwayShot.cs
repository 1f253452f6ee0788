/*
 * Fires fan after fan, each a step further round the circle, and pauses when all _SpiralWayNum of
 * them have had their line.
 */
namespace Torvane;

/// <summary>Several fans, spread around, that turn on together.</summary>
public class QorSpiralMultiNwayShot : QorBaseShot
{
    public int _SpiralWayNum = 4, _WayNum = 5;
    public float _StartAngle = 180, _ShiftAngle = 5, _BetweenAngle = 5;
    public float _NextLineDelay = 0.1f;

    protected override string Missing => _BulletNum < 1 || _BulletSpeed <= 0 || _WayNum < 1 || _SpiralWayNum < 1
        ? "BulletNum or BulletSpeed or WayNum or SpiralWayNum" : null;

    protected override float PauseBefore(int bullet) => bullet % (_WayNum * _SpiralWayNum) == 0 ? _NextLineDelay : 0;

    protected override bool Launch(int bullet)
    {
        var fan = bullet / _WayNum;
        // _ShiftAngle adds up with each fan, not with each round: by default fan 1 is centred on
        // 180 + 90 + 5 = 275 and fan 4 on 200.
        var center = _StartAngle + 360f / _SpiralWayNum * (fan % _SpiralWayNum) + _ShiftAngle * fan;
        return Send(InFan(bullet % _WayNum, _WayNum, center, _BetweenAngle), _BulletSpeed);
    }
}
