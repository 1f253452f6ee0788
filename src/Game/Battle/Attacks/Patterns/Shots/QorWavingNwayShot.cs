/*
 * Centres each fan on _WaveCenterAngle plus a sine of the frame count, so the sweep goes on
 * between shots and doesn't start afresh with each.
 */
namespace Torvane;

/// <summary>Fans whose middle swings to and fro: a sweeping gun.</summary>
public class QorWavingNwayShot : QorBaseShot
{
    public int _WayNum = 5;
    public float _WaveCenterAngle = 180, _WaveRangeSize = 40, _WaveSpeed = 5;
    public float _BetweenAngle = 5;
    public float _NextLineDelay = 0.1f;

    public override void Thicken(float density) => Thicken(density, ref _WayNum, ref _BetweenAngle);

    protected override string Missing => _BulletNum < 1 || _BulletSpeed <= 0 || _WayNum < 1 ? "BulletNum or BulletSpeed or WayNum" : null;

    protected override float PauseBefore(int bullet) => bullet % _WayNum == 0 ? _NextLineDelay : 0;

    protected override bool Launch(int bullet)
    {
        // By default it reaches 20 degrees to either side, and a full swing takes about 126 frames
        // (2π * 100 / 5).
        var swing = _WaveRangeSize * 0.5f * MathF.Sin(QorTimer.Instance.FrameCount * _WaveSpeed / 100);
        return Send(InFan(bullet % _WayNum, _WayNum, _WaveCenterAngle + swing, _BetweenAngle), _BulletSpeed);
    }
}
