/*
 * Moves the middle of the spray on by _ShiftAngle with each bullet, then draws the heading around
 * it, along with a speed and a pause.
 */
namespace Torvane;

/// <summary>A spray that turns.</summary>
public class QorRandomSpiralShot : QorBaseShot
{
    public float _StartAngle = 180, _ShiftAngle = 5, _RandomRangeSize = 30;
    public float _RandomSpeedMin = 1, _RandomSpeedMax = 3;
    public float _RandomDelayMin = 0.01f, _RandomDelayMax = 0.1f;
    public float[] _RandomAccelTurn = [];         // [least, most]
    public bool useLocalAngle;

    protected override string Missing => _BulletNum < 1 || _RandomSpeedMin <= 0 || _RandomSpeedMax <= 0
        ? "BulletNum or RandomSpeedMin or RandomSpeedMax" : null;

    protected override float PauseBefore(int bullet) => _RandomDelayMin >= 0 && _RandomDelayMax > 0 ? Rand.Range(_RandomDelayMin, _RandomDelayMax) : 0;

    protected override bool Launch(int bullet)
    {
        // Read for each bullet, so the spray follows a gun that turns while it fires; this
        // overwrites _StartAngle.
        if (useLocalAngle)
            _StartAngle = Transform.Angle + 180;
        if (_RandomAccelTurn.Length == 2)
            _AccelerationTurn = _RandomAccelTurn.GetRandomWithin();
        var speed = Rand.Range(_RandomSpeedMin, _RandomSpeedMax);
        // By default bullet 10 is drawn around 180 + 50 = 230, up to 15 to either side.
        return Send(_StartAngle + _ShiftAngle * bullet + Rand.Range(-0.5f, 0.5f) * _RandomRangeSize, speed);
    }
}
