/*
 * Adds _ShiftAngle to the heading with each bullet, from a start that Begin fixes for the whole
 * shot.
 */
namespace Torvane;

/// <summary>A stream that turns.</summary>
public class QorSpiralShot : QorBaseShot
{
    public float _StartAngle = 180, _ShiftAngle = 5;
    public float _BetweenDelay = 0.2f;
    public bool useLocalAngle;
    public float angleOffset;

    float _actualStartAngle;

    protected override string Missing => _BulletNum < 1 || _BulletSpeed <= 0 ? "BulletNum or BulletSpeed" : null;

    /// <summary>
    /// Kept apart from _StartAngle, so angleOffset doesn't add up from shot to shot.
    /// </summary>
    protected override void Begin() => _actualStartAngle = angleOffset + (useLocalAngle ? Transform.Angle : _StartAngle);

    protected override float PauseBefore(int bullet) => _BetweenDelay;

    protected override bool Launch(int bullet) => Send(_actualStartAngle + _ShiftAngle * bullet, _BulletSpeed);
}
