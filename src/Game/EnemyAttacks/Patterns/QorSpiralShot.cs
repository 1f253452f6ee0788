/*
 * Holds the settings of a turning stream: starting angle, shift, offset and delay.
 */
namespace Torvane;

/// <summary>A stream that turns.</summary>
public class QorSpiralShot : QorBaseShot
{
    public float _StartAngle = 180, _ShiftAngle = 5;
    public float _BetweenDelay = 0.2f;
    public bool useLocalAngle;
    public float angleOffset;
}
