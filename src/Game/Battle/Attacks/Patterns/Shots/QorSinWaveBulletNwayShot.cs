/*
 * Sends fans line by line, each bullet with a wave speed whose sign sets the side it first bends
 * to. Begin works out the counts for the shot, with a random extra where a range is given, and
 * keeps them apart from the public fields. Count, PauseBefore and Launch take their counts from
 * there, so Begin must come first.
 */
namespace Torvane;

/// <summary>Fans of bullets that snake.</summary>
public class QorSinWaveBulletNwayShot : QorBaseShot
{
    public int _WayNum = 4;
    public float _CenterAngle = 180, _BetweenAngle = 10;
    public float _WaveRangeSize = 40, _WaveSpeed = 10;
    public bool flipHalf, flipAll;                // which of them begin to the other side
    public float _NextLineDelay = 0.1f;
    public int[] numRandomOffset = [];            // [least, most] bullets and ways more
    public bool useLocalAngle;
    public float angleOffset;

    int __bullNum, __wayNum;

    public override void Thicken(float density) => Thicken(density, ref _WayNum, ref _BetweenAngle);

    protected override string Missing => _BulletSpeed <= 0 || !HasRandomNumber && (_BulletNum < 1 || _WayNum < 1)
        ? "BulletNum or BulletSpeed or WayNum" : null;

    protected override int Count => __bullNum;

    bool HasRandomNumber => numRandomOffset.Length == 2;

    protected override void Begin()
    {
        // One draw serves both: 20 bullets in 4 ways with 2 more make 22 in 6. The floor of 1
        // matters because Missing lets smaller counts pass when there is a range, and __wayNum is
        // a divisor.
        var __rnd = HasRandomNumber ? numRandomOffset.GetRandomBetween() : 0;
        __bullNum = Math.Max(1, _BulletNum + __rnd);
        __wayNum = Math.Max(1, _WayNum + __rnd);
        if (useLocalAngle)
            _CenterAngle = Transform.Angle + angleOffset;
    }

    protected override float PauseBefore(int bullet) => bullet % __wayNum == 0 ? _NextLineDelay : 0;

    protected override bool Launch(int bullet)
    {
        // flipHalf turns the later half of the whole shot, not half of each fan: of 20 bullets,
        // those from 10 on.
        var isFlipped = flipAll || flipHalf && bullet >= __bullNum / 2;
        return Send(InFan(bullet % __wayNum, __wayNum, _CenterAngle, _BetweenAngle), _BulletSpeed,
            waveSpeed: isFlipped ? -_WaveSpeed : _WaveSpeed, waveRangeSize: _WaveRangeSize);
    }
}
