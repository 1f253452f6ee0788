namespace Torvane;

/// <summary>Several fans, spread around, that turn on together.</summary>
public class QorSpiralMultiNwayShot : QorBaseShot
{
    public int _SpiralWayNum = 4, _WayNum = 5;
    public float _StartAngle = 180, _ShiftAngle = 5, _BetweenAngle = 5;
    public float _NextLineDelay = 0.1f;
}
