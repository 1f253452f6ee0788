namespace Torvane;

/// <summary>Fans one after another, each faster and wider than the one before, so that they overtake.</summary>
public class QorOverTakeNwayShot : QorBaseShot
{
    public int _WayNum = 8;
    public float _CenterAngle = 180, _BetweenAngle = 10;
    public float _DiffSpeed = 0.5f, _ShiftAngle;
    public float _NextLineDelay = 0.1f;
}
