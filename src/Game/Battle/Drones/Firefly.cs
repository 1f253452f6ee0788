/*
 * Fires a whole fan of shots in one frame each time the base class's clock runs Fire. The state,
 * which rises with the power, picks the row of the table that gives places and angles, and Tune
 * has set the delay and speed beforehand.
 */
namespace Torvane;

/// <summary>Drone 2: a fan of two to eight shots.</summary>
public sealed class Firefly : MiniShipController
{
    /// <summary>
    /// By power, for one shot. It drops where the fan gains a shot, yet the sum grows: 2 × 4 = 8 at
    /// power 2, 3 × 2.9 = 8.7 at power 3.
    /// </summary>
    static readonly float[] damages = [3.1f, 3.5f, 4, 2.9f, 3.2f, 2.6f, 2.8f, 2.5f, 2.6f, 2.3f, 2.5f];

    /// <summary>Place and angle of each shot, by state; the last is the supreme one.</summary>
    static readonly (float X, float Y, float Angle)[][] fans =
    [
        [(-0.12f, 0, -5), (0.12f, 0, 5)],
        [(0, 0, 0), (-0.12f, 0, -6), (0.12f, 0, 6)],
        [(-0.1f, 0, 0), (0.1f, 0, 0), (-0.15f, 0, -6), (0.15f, 0, 6)],
        [(0, 0, 0), (-0.1f, 0, -3), (0.1f, 0, 3), (-0.15f, 0, -6), (0.15f, 0, 6)],
        [(-0.1f, 0, 0), (0.1f, 0, 0), (-0.15f, 0, -3.5f), (0.15f, 0, 3.5f), (-0.15f, -0.2f, -7), (0.15f, -0.2f, 7)],
        [(-0.15f, 0.3f, 0), (0.15f, 0.3f, 0), (-0.3f, 0, 0), (0.3f, 0, 0), (0.45f, 0, -3.5f), (-0.45f, 0, 3.5f), (0.45f, -0.2f, -7), (-0.45f, -0.2f, 7)],
    ];

    protected override float[] Damages => damages;

    protected override void Tune(int power) => (shootDelay, speedFire) = (1.3f - power / 20f, Sparrow.speeds[power]);

    protected override IEnumerator<Wait> Fire()
    {
        Play("Firefly");
        foreach (var (x, y, angle) in fans[IsSupreme ? 5 : State - 1])
            Shoot(DroneShot.Firefly, Transform.Position + nose + new Vector2(x, y), angle);
        yield break;
    }
}
