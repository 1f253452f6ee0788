namespace Torvane;

/// <summary>Drone 3: rockets that seek, each from its own tube.</summary>
public sealed class Sentry : MiniShipController
{
    const float Between = 0.1f;

    static readonly float[] damages = [18, 21.2f, 24.4f, 13.8f, 15.4f, 11.3f, 12.4f, 10.1f, 10.9f, 9.4f, 10];
    static readonly float[] speeds = [15, 17, 18, 18, 19, 20, 21, 22, 23, 24, 25];

    /// <summary>Where each looks for its target, and its angle, by state; the last is the supreme one, of which the first two leave together.</summary>
    static readonly (float Aside, float Angle)[][] volleys =
    [
        [(0, 0)], [(0, 0), (-1, -15)], [(0, 0), (-1, -15), (1, 15)], [(0, 0), (-1, -10), (1, 10), (0, 0)],
        [(0, 0), (-1, -10), (1, 10), (-1, -5), (1, 5)], [(0, 2), (0, -2), (-1, -12), (1, 12), (-1, -7), (1, 7)],
    ];

    protected override float[] Damages => damages;

    protected override void Tune(int power) => (shootDelay, speedFire) = (2.5f - power / 20f, speeds[power]);

    protected override IEnumerator<Wait> Fire()
    {
        var volley = volleys[IsSupreme ? 5 : State - 1];
        for (var i = 0; i < volley.Length; i++)
        {
            if (!(IsSupreme && i == 1))
                yield return Between;
            Play("Sentry");
            ShootRocket(Transform.Position + nose, volley[i].Angle, Target(volley[i].Aside));
        }
    }
}
