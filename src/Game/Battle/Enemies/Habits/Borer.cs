/*
 * Work, started on each enabling, rests, waits out any freeze, then drives the object along a
 * closed path down, across and up again to where it began. The furrow cuts only during that drive.
 * Meanwhile OnFrame compares positions from frame to frame and turns the picture along the
 * movement. Build shares one furrow between the component and the enemy's picture.
 */
namespace Torvane;

/// <summary>Drills down through the field and up again, over and over. What it leaves behind kills for a while.</summary>
public sealed class Borer : Component
{
    const float Rest = 2.2f, Pace = 3.2f, Edge = 3;

    public Enemy enemy;
    public Furrow furrow;

    Vector2 before;

    [Template("Pools/EnemyBorer")]
    static SceneObject Build()
    {
        var borer = new Borer { furrow = new() };
        var made = EnemyTemplates.Build("EnemyBorer", "borer", setUp: enemy => borer.enemy = enemy);
        borer.enemy.eFly.goesOwnWay = true;
        borer.enemy.wrapper.Host.Add(Furrow.Of(borer.furrow, 0.18f, 1.6f));
        made.Add(borer);
        made.Add(new BeginsAfterFlight { flight = borer.enemy.eFly, behaviour = borer });
        return made;
    }

    protected override void OnEnabled() => Run(Work());

    protected override void OnDisabled()
    {
        // Disabling can come in the middle of a drive, so the cutting and the tilt are ended here
        // as well.
        furrow.Cut(false);
        enemy.wrapper.LocalRotation = 0;
    }

    /// <summary>Its tip leads.</summary>
    protected override void OnFrame()
    {
        var way = Transform.Position - before;
        before = Transform.Position;
        if (furrow.IsCutting && way.LengthSquared() > 1e-6f)
            enemy.wrapper.Rotation = QorUtil.GetZangleFromTwoPosition(way, default);
    }

    IEnumerator<Wait> Work()
    {
        while (true)
        {
            yield return Rest * Rand.Range(0.7f, 1.3f);
            while (enemy.checkFrozen)
                yield return Wait.Frame;
            var home = Transform.Position;
            // The way up lies towards the middle, at least 1.4 from the way down: down at 2.5 with
            // a roll of 2 gives up at 0.5.
            float down = Math.Clamp(home.X + Rand.Range(-1.2f, 1.2f), -Edge, Edge), up = Math.Clamp(down + (down > 0 ? -1 : 1) * Rand.Range(1.4f, 3.2f),
                -Edge, Edge);
            Vector2[] way = [new(home.X, home.Y - 1), new(down, -0.5f), new(down, -4.4f), new((down + up) / 2, -5.6f), new(up, -4.4f), new(up, -0.5f), home];
            // From (0, 3) straight down to -4.4 is 7.4, so the loop takes 7.4 * 2 / 3.2 + 0.8,
            // about 5.4 seconds.
            var seconds = Vector2.Distance(home, way[2]) * 2 / Pace + 0.8f;
            furrow.Cut(true);
            var drive = Transform.MoveAlong(way, seconds).With(Ease.Linear);
            while (drive.Running)
                yield return Wait.Frame;
            furrow.Cut(false);
            enemy.wrapper.LocalTurnTo(0, 0.3f);
        }
    }
}
