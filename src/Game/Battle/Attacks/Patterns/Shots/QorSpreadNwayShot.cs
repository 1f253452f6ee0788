/*
 * Sends line after line without a pause of its own, and lowers lineSpeed by _DiffSpeed where a new
 * line opens.
 */
namespace Torvane;

/// <summary>Fans that leave at once, each slower than the one before.</summary>
public class QorSpreadNwayShot : QorBaseShot
{
    public int _WayNum = 8;
    public float _CenterAngle = 180, _BetweenAngle = 10;
    public float _DiffSpeed = 0.5f;
    public bool useLocalAngle;

    float lineSpeed;

    protected override string Missing => _BulletNum < 1 || _BulletSpeed <= 0 || _WayNum < 1 ? "BulletNum or BulletSpeed or WayNum" : null;

    protected override void Begin() => lineSpeed = _BulletSpeed;

    protected override bool Launch(int bullet)
    {
        var way = bullet % _WayNum;
        if (way == 0 && bullet > 0)
            SlowDown();
        return Send(useLocalAngle
            ? QorUtil.GetShiftedAngle(way, Transform.Angle + 180, _BetweenAngle)
            : InFan(way, _WayNum, _CenterAngle, _BetweenAngle), lineSpeed);
    }

    /// <summary>
    /// The speed must stay above 0: from 1 with steps of 0.5 the lines go at 1, 0.5 and then 0.5
    /// again, as 0 is lifted by one step.
    /// </summary>
    void SlowDown()
    {
        lineSpeed -= _DiffSpeed;
        while (lineSpeed <= 0)
            lineSpeed += MathF.Abs(_DiffSpeed);
    }
}
