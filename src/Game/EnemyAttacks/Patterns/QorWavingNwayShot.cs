namespace Torvane;

/// <summary>Fans whose middle swings to and fro: a sweeping gun.</summary>
public class QorWavingNwayShot : QorBaseShot
{
    public int _WayNum = 5;
    public float _WaveCenterAngle = 180, _WaveRangeSize = 40, _WaveSpeed = 5;
    public float _BetweenAngle = 5;
    public float _NextLineDelay = 0.1f;
}
