namespace Torvane;

/// <summary>Rows from one edge of the field to the other. Each has a gap, and never where the last one was: nobody stays where he is.</summary>
public class QorRankShot : QorStandingShot
{
    const int Width = 15;
    const float Edge = 3.5f, WidestGap = 2.6f;

    public int _Rows = 2;
    public float _NextRowDelay = 0.9f;
    public float _Height = 0.7f;                  // of a row's middle
    public float _GapSize = 1.5f, _GapShift = 2.4f;  // how far from the last one a gap lies, or from the ship
    public Func<float, float> _Shape = static _ => 0;    // how much higher it stands, by its place from -1 to 1

    float gap;

    protected override int Count => _Rows * Width;

    protected override float PauseBefore(int bullet) => bullet % Width == 0 ? _NextRowDelay : 0;

    protected override void Begin() => gap = FindTarget() ? _TargetTransform.Position.X : 0;

    protected override bool Launch(int bullet)
    {
        if (bullet % Width == 0)
        {
            var side = gap + _GapShift > WidestGap || gap - _GapShift >= -WidestGap && Rand.Range(0, 2) == 0 ? -1 : 1;
            gap = Math.Clamp(gap + side * _GapShift, -WidestGap, WidestGap);
        }
        var along = bullet % Width * 2f / (Width - 1) - 1;
        return MathF.Abs(along * Edge - gap) < _GapSize / 2 || Stand(Transform.Position, new(along * Edge, _Height + _Shape(along)), 180);
    }
}
