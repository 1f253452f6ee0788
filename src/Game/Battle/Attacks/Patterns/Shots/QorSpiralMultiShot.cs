/*
 * Deals bullets to the streams in turn; those of one round leave with no pause between them and
 * share one shift.
 */
namespace Torvane;

/// <summary>Several streams, spread around, that turn together.</summary>
public class QorSpiralMultiShot : QorBaseShot
{
    public int _SpiralWayNum = 4;
    public float _StartAngle = 180, _ShiftAngle = 5;
    public float _BetweenDelay = 0.2f;

    protected override string Missing => _BulletNum < 1 || _BulletSpeed <= 0 || _SpiralWayNum < 1
        ? "BulletNum or BulletSpeed or SpiralWayNum" : null;

    protected override float PauseBefore(int bullet) => bullet % _SpiralWayNum == 0 ? _BetweenDelay : 0;

    /// <summary>
    /// By default bullet 5 is in stream 1 of round 1: 180 + 90 + 5 = 275.
    /// </summary>
    protected override bool Launch(int bullet) =>
        Send(_StartAngle + 360f / _SpiralWayNum * (bullet % _SpiralWayNum) + _ShiftAngle * (bullet / _SpiralWayNum), _BulletSpeed);
}
