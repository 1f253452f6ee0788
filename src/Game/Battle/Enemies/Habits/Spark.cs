/*
 * Picks two random points of a grid, lays a line of posts there, waits until that is over, pauses
 * and picks again. Build ties the enemy's wrapper to the dash that the line is made with, and
 * leaves the start to BeginsAfterFlight.
 */
namespace Torvane;

/// <summary>Throws out posts, and leaps from one to the next.</summary>
public sealed class Spark : Component
{
    const int Posts = 2;

    public PostLine line;
    public WKGridRandomPoints field;
    public Between pause = (3.5f, 5);

    [Template("Pools/EnemySpark")]
    static SceneObject Build()
    {
        Spark spark = null;
        EnemyFly flight = null;
        // The set-up fills flight and spark, which are used right after, so it must run before
        // Build returns.
        var made = EnemyTemplates.Build("EnemySpark", "spark", setUp: enemy =>
        {
            flight = enemy.eFly;
            var dash = new WKAttack_ElectroDash { dashingObject = enemy.wrapper, dashGap = 0.16f, killRayRadius = 0.12f };
            // The lower part of the field is the ship's.
            spark = new()
            {
                line = PostLine.Make(dash, Posts), field = new() { numCols = 4, numRows = 4, gridWidth = 6.8f, gridHeight = 6, gridCenter = new(0, -2.6f) },
            };
            spark.line.Host.Add(dash);
        });
        flight.goesOwnWay = true;
        made.Add(spark);
        made.Add(spark.field);
        made.Add(spark.line.Host);
        made.Add(new BeginsAfterFlight { flight = flight, behaviour = spark });
        return made;
    }

    protected override void OnEnabled() => Run(Live());

    IEnumerator<Wait> Live()
    {
        yield return Rand.Range(0.4f, 2.4f);
        while (true)
        {
            // The enemy is looked up on its own object; if there were none, the pattern would not
            // match and nothing would wait.
            while (Get<Enemy>() is { isHelpless: true })
                yield return Wait.Frame;
            line.Lay(field.GetRandomPoints(Posts));
            while (!line.IsOver)
                yield return Wait.Frame;
            // Counted from the end of the line, not from its laying.
            yield return Rand.Range(pause.Min, pause.Max);
        }
    }
}
