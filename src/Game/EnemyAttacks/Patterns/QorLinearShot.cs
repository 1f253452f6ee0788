namespace Torvane;

/// <summary>A stream in one direction.</summary>
public class QorLinearShot : QorBaseShot
{
    public float _Angle;
    public float _BetweenDelay = 0.1f;
    public bool useLocalAngle;
    public float localAngleOffset = 180;
}
