namespace Torvane;

/// <summary>Fans of bullets that snake.</summary>
public class QorSinWaveBulletNwayShot : QorBaseShot
{
    public int _WayNum = 4;
    public float _CenterAngle = 180, _BetweenAngle = 10;
    public float _WaveRangeSize = 40, _WaveSpeed = 10;
    public bool flipHalf, flipAll;
    public float _NextLineDelay = 0.1f;
    public int[] numRandomOffset = [];            // [least, most] bullets and ways more
    public bool useLocalAngle;
    public float angleOffset;
}
