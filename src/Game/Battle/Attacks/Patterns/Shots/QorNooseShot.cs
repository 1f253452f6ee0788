namespace Torvane;

/// <summary>A ring round the ship that draws together. It is open at one side, towards the middle of the field.</summary>
public class QorNooseShot : QorStandingShot
{
    const float Radius = 2.1f, Wider = 1.1f, AnySide = 50;

    public float _GapSize = 84;

    Vector2 middle;
    float gap;

    protected override bool LocksOn => true;

    protected override void Begin()
    {
        middle = _TargetTransform.Position;
        gap = QorUtil.GetZangleFromTwoPosition(middle, new Vector2(0, -2.5f)) + Rand.Range(-AnySide, AnySide);
        _AutoReleaseTime = _StandTime + Radius / _BulletSpeed + 0.1f;
    }

    protected override bool Launch(int bullet)
    {
        var heading = 360f / _BulletNum * bullet;
        if (MathF.Abs(QorUtil.GetShortestTurn(gap, heading)) < _GapSize / 2)
            return true;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(heading));
        var way = new Vector2(-sin, cos);
        return Stand(middle + way * (Radius + Wider), middle + way * Radius, heading + 180);
    }
}
