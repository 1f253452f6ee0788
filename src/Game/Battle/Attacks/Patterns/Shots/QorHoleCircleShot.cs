/*
 * Shares the full circle evenly among _BulletNum headings and leaves out those within half of
 * _HoleSize of _HoleCenterAngle.
 */
namespace Torvane;

/// <summary>A ring with a gap to slip through.</summary>
public class QorHoleCircleShot : QorBaseShot
{
    public float _HoleCenterAngle = 180, _HoleSize = 20;

    public override void Thicken(float density) => _BulletNum = (int)MathF.Round(_BulletNum * density);

    protected override string Missing => _BulletNum < 1 || _BulletSpeed <= 0 ? "BulletNum or BulletSpeed" : null;

    protected override void Begin() => _HoleCenterAngle = QorUtil.Get360Angle(_HoleCenterAngle);

    protected override bool Launch(int bullet)
    {
        var heading = 360f / _BulletNum * bullet;
        // A heading in the gap returns true with nothing sent: 36 bullets and the default gap
        // leave out 170, 180 and 190.
        return MathF.Abs(QorUtil.GetShortestTurn(_HoleCenterAngle, heading)) <= _HoleSize / 2 || Send(heading, _BulletSpeed);
    }
}
