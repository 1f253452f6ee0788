/*
 * Deals the bullets round the _SpiralWayNum sprays in turn, with one pause before each round, and
 * turns the sprays by _ShiftAngle from round to round.
 */
namespace Torvane;

/// <summary>Several sprays, spread around, that turn together.</summary>
public class QorRandomSpiralMultiShot : QorBaseShot
{
    public int _SpiralWayNum = 4;
    public float _StartAngle = 180, _ShiftAngle = 5, _RandomRangeSize = 30;
    public float _RandomSpeedMin = 1, _RandomSpeedMax = 3;
    public float _RandomDelayMin = 0.01f, _RandomDelayMax = 0.1f;

    protected override string Missing => _BulletNum < 1 || _RandomSpeedMin <= 0 || _RandomSpeedMax <= 0 || _SpiralWayNum < 1
        ? "BulletNum or RandomSpeedMin or RandomSpeedMax or SpiralWayNum" : null;

    protected override float PauseBefore(int bullet) =>
        bullet % _SpiralWayNum == 0 && _RandomDelayMin >= 0 && _RandomDelayMax > 0 ? Rand.Range(_RandomDelayMin, _RandomDelayMax) : 0;

    protected override bool Launch(int bullet)
    {
        // By default bullet 6 is in spray 2 of round 1: 180 + 90 * 2 + 5 * 1 = 365.
        var center = _StartAngle + 360f / _SpiralWayNum * (bullet % _SpiralWayNum) + _ShiftAngle * (bullet / _SpiralWayNum);
        var speed = Rand.Range(_RandomSpeedMin, _RandomSpeedMax);
        // The heading strays by up to half of _RandomRangeSize to either side.
        return Send(center + Rand.Range(-0.5f, 0.5f) * _RandomRangeSize, speed);
    }
}
