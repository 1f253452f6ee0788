namespace Torvane;

/// <summary>Drone 1: straight shots, one to six in a row.</summary>
public sealed class Sparrow : MiniShipController
{
    static readonly float[] damages = [3.8f, 4.3f, 4.9f, 2.7f, 3, 2.2f, 2.3f, 1.9f, 2, 1.7f, 1.8f];

    /// <summary>How fast its shots and the Firefly's fly, by power.</summary>
    internal static readonly float[] speeds = [23, 25, 27, 25, 27, 28, 30, 32, 33, 34, 35];

    /// <summary>How far aside the shots of each row are, by state; the last is the supreme one.</summary>
    static readonly float[][][] rows =
    [
        [[0]], [[-0.1f, 0.1f]], [[0, -0.15f, 0.15f]], [[-0.1f, 0.1f], [-0.2f, 0.2f]], [[0], [-0.1f, 0.1f], [-0.2f, 0.2f]],
        [[-0.1f, 0.1f], [-0.2f, 0.2f], [-0.3f, 0.3f]],
    ];

    protected override float[] Damages => damages;

    protected override void Tune(int power) => (shootDelay, speedFire) = (0.8f - power / 30f, speeds[power]);

    protected override IEnumerator<Wait> Fire()
    {
        Play("Sparrow");
        var from = Transform.Position + nose;
        foreach (var row in rows[IsSupreme ? 5 : State - 1])
        {
            foreach (var aside in row)
                Shoot(DroneShot.Sparrow, from + new Vector2(aside, 0));
            yield return 0.01f;
        }
    }
}
