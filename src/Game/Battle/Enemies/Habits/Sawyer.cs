/*
 * Lays one rail at a time, starting where the enemy is seen, waits until it no longer runs, rests
 * two seconds and lays the next. The field rail is set only while one runs, which tells OnDisabled
 * whether there is one to end.
 */
namespace Torvane;

/// <summary>Lays a rail through the field, and sends a saw down it again and again. One at the edge saws across.</summary>
public sealed class Sawyer : Component
{
    const float Pause = 2, Edge = 2.5f, Across = 3.1f, Bottom = -6;

    public Enemy enemy;

    Rail rail;

    [Template("Pools/EnemySawyer")]
    static SceneObject Build()
    {
        var sawyer = new Sawyer();
        var made = EnemyTemplates.Build("EnemySawyer", "sawyer", setUp: enemy => sawyer.enemy = enemy);
        sawyer.enemy.eFly.goesOwnWay = true;
        made.Add(sawyer);
        made.Add(new BeginsAfterFlight { flight = sawyer.enemy.eFly, behaviour = sawyer });
        return made;
    }

    protected override void OnEnabled() => Run(Work());

    protected override void OnDisabled()
    {
        if (rail != null)
            rail.End();
        rail = null;
    }

    IEnumerator<Wait> Work()
    {
        while (true)
        {
            while (enemy.isHelpless)
                yield return Wait.Frame;
            var from = enemy.VisualTransform.Position;
            // From x = 2.8, past the edge of 2.5, it leads across to x = -3.1; from x = 1 it goes
            // straight down to (1, -6).
            rail = Rail.Lay(from, new(MathF.Abs(from.X) > Edge ? -Across * Math.Sign(from.X) : from.X, Bottom));
            while (rail.Running)
                yield return Wait.Frame;
            rail = null;
            yield return Pause;
        }
    }
}
