namespace Torvane;

/// <summary>Fans that leave at once, each slower than the one before.</summary>
public class QorSpreadNwayShot : QorBaseShot
{
    public int _WayNum = 8;
    public float _CenterAngle = 180, _BetweenAngle = 10;
    public float _DiffSpeed = 0.5f;
    public bool useLocalAngle;
}
