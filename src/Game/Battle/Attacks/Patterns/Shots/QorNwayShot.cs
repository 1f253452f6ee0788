/*
 * Cuts the run of bullet numbers into lines of _WayNum, waits before each line and gives each
 * bullet its heading by its place in the line.
 */
namespace Torvane;

/// <summary>Fans, one line after another.</summary>
public class QorNwayShot : QorBaseShot
{
    public int _WayNum = 5;
    public float _CenterAngle = 180, _BetweenAngle = 10;
    public float _NextLineDelay = 0.1f;
    public bool useLocalAngle;                    // the gun's own heading takes the place of the middle
    public int angleOffset;

    public override void Thicken(float density) => Thicken(density, ref _WayNum, ref _BetweenAngle);

    protected override string Missing => _BulletNum < 1 || _BulletSpeed <= 0 || _WayNum < 1 ? "BulletNum or BulletSpeed or WayNum" : null;

    /// <summary>
    /// Bullets 0, 5, 10 and so on open a line when _WayNum is 5; the rest of a line follows with no
    /// pause.
    /// </summary>
    protected override float PauseBefore(int bullet) => bullet % _WayNum == 0 ? _NextLineDelay : 0;

    protected override bool Launch(int bullet)
    {
        var way = bullet % _WayNum;
        return Send(angleOffset + (useLocalAngle
            ? QorUtil.GetShiftedAngle(way, Transform.Angle, _BetweenAngle)
            : InFan(way, _WayNum, _CenterAngle, _BetweenAngle)), _BulletSpeed);
    }
}
