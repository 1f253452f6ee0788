/*
 * Holds the settings of repeated fans: ways, angles in degrees and delay between lines.
 */
namespace Torvane;

/// <summary>Fans, one line after another.</summary>
public class QorNwayShot : QorBaseShot
{
    public int _WayNum = 5;
    public float _CenterAngle = 180, _BetweenAngle = 10;
    public float _NextLineDelay = 0.1f;
    public bool useLocalAngle;
    public int angleOffset;
}
