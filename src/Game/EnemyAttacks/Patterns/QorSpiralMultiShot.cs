namespace Torvane;

/// <summary>Several streams, spread around, that turn together.</summary>
public class QorSpiralMultiShot : QorBaseShot
{
    public int _SpiralWayNum = 4;
    public float _StartAngle = 180, _ShiftAngle = 5;
    public float _BetweenDelay = 0.2f;
}
