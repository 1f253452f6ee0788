/*
 * Sends rows of bullets with no pause of its own and sets each bullet up by its distance from the
 * middle of the fan. ActualShot may draw the size of the row, Begin derives the spacing, the half
 * width and the first speed, and Launch then hands each bullet to Snake or to Fly. They work
 * through shared fields, so that order matters. OnWake must have saved the turn before Fly changes
 * it.
 */
namespace Torvane;

/// <summary>A fan that leaves at once. Its bullets may home, turn outward, or snake the more the further they are from the middle.</summary>
public class WKQorSpreadNwayShot : QorBaseShot
{
    public int _WayNum = 8;
    public int[] bulletNumRange = [];             // [least, most] bullets, all in one row
    public float _CenterAngle = 180, _BetweenAngle = 10, angleOffset;
    public float _TotalAngle;                     // above 0 the ways share it
    public float randomAngleOffset;               // how far each bullet may stray from its way
    public bool useLocalAngle;
    public float _DiffSpeed = 0.5f;               // each row is slower by this
    public float _HomingAngleSpeed;

    // Snaking; the switches tie a figure to the distance from the middle.
    public float _SineWaveSpeed, _SineWaveRangeSize = 40, _SineWaveSpeedIncr, _SineWaveRangeSizeIncr;
    public bool _SineWaveAngleRelSpeed, _SineWaveAngleRelSpeedIncr, _SineWaveAngleRelRangeIncr;

    float oriAcceTurn, half, lineSpeed;

    public override void Thicken(float density) => Thicken(density, ref _WayNum, ref _BetweenAngle);

    protected override string Missing => _BulletNum < 1 || _BulletSpeed <= 0 || _WayNum < 1 ? "BulletNum or BulletSpeed or WayNum" : null;

    protected override void OnWake()
    {
        base.OnWake();
        oriAcceTurn = _AccelerationTurn;
    }

    /// <summary>
    /// One number becomes both counts, so the shot is a single row. It is drawn before the base
    /// method goes on, and it replaces the counts that were set before.
    /// </summary>
    protected override void ActualShot()
    {
        if (bulletNumRange.Length == 2)
            _BulletNum = _WayNum = bulletNumRange.GetRandomBetween();
        base.ActualShot();
    }

    protected override void Begin()
    {
        // 90 degrees over 9 ways gives 10 between them; this overwrites _BetweenAngle.
        if (_TotalAngle > 0)
            _BetweenAngle = _TotalAngle / _WayNum;
        half = _BetweenAngle * _WayNum / 2;
        lineSpeed = _BulletSpeed;
    }

    protected override bool Launch(int index)
    {
        var bullet = GetBullet(Transform.Position, Transform.Rotation);
        // Leaves before SlowDown, so a bullet that can't be had keeps lineSpeed as it was.
        if (bullet == null)
            return false;
        if (index > 0 && index % _WayNum == 0)
            SlowDown();
        var center = (useLocalAngle ? Transform.Angle : _CenterAngle) + angleOffset;
        var heading = HeadingOf(index % _WayNum, center);
        var aside = WKUtils.ShortWay(heading - center);
        // With _FlipHalfTurn the two sides snake opposite ways, and a bullet right in the middle,
        // on neither side, goes to Fly instead.
        if (_SineWaveSpeed > 0 && !(_FlipHalfTurn && aside == 0))
            Snake(bullet, heading, aside);
        else
            Fly(bullet, heading, aside);
        AutoReleaseBulletGameObject(bullet);
        return true;
    }

    float HeadingOf(int way, float center) =>
        InFan(way, _WayNum, randomAngleOffset == 0 ? center : center + Rand.Range(-randomAngleOffset, randomAngleOffset), _BetweenAngle);

    /// <param name="aside">Degrees from the middle of the fan.</param>
    void Snake(QorBullet bullet, float heading, float aside)
    {
        // 0 in the middle and 1 at half the fan's width: with 8 ways 10 degrees apart, half is 40
        // and a bullet 20 degrees aside gets 0.5.
        var rel = MathF.Abs(aside / half);
        var isFlipped = _FlipHalfTurn && aside > 0;
        // Without _FlipHalfTurn the wave speed grows with the distance whatever the switch says;
        // with it, only if _SineWaveAngleRelSpeed is on.
        var speed = _SineWaveSpeed * (!_FlipHalfTurn || _SineWaveAngleRelSpeed ? rel : 1);
        var speedIncr = _SineWaveSpeedIncr * (_FlipHalfTurn && _SineWaveAngleRelSpeedIncr ? rel : 1);
        var rangeIncr = _SineWaveRangeSizeIncr * (_FlipHalfTurn && _SineWaveAngleRelRangeIncr ? rel : 1);
        ShotBullet(bullet, _BulletSpeed, heading, wave: true, waveSpeed: isFlipped ? -speed : speed, waveRangeSize: _SineWaveRangeSize,
            waveSpeedIncr: speedIncr, waveRangeSizeIncr: rangeIncr);
    }

    void Fly(QorBullet bullet, float heading, float aside)
    {
        FindTarget();
        // The turn is 0 in the middle and opposite on the two sides: with 20 saved and half at 40,
        // a bullet at 20 gets -10 and one at -20 gets 10. It starts from oriAcceTurn because
        // _AccelerationTurn itself is overwritten here.
        if (_FlipHalfTurn && _TotalAngle > 0)
            _AccelerationTurn = aside * -oriAcceTurn / half;
        var homes = _HomingAngleSpeed > 0;
        ShotBullet(bullet, lineSpeed, heading, homes, homes ? _TargetTransform : null, _HomingAngleSpeed * homingMult);
    }

    void SlowDown()
    {
        lineSpeed -= _DiffSpeed;
        // Lifts the speed back above 0; a step of 0 could never do so, and the loop wouldn't end.
        while (lineSpeed <= 0 && _DiffSpeed != 0)
            lineSpeed += MathF.Abs(_DiffSpeed);
    }
}
