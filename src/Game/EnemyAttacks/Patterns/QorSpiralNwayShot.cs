namespace Torvane;

/// <summary>A fan that turns on, line by line.</summary>
public class QorSpiralNwayShot : QorBaseShot
{
    public int _WayNum = 5;
    public float _StartAngle = 180, _ShiftAngle = 5, _BetweenAngle = 5;
    public float _NextLineDelay = 0.1f;
}
