/*
 * Swims out to the nearer side once, then leaves its movement to a fly-by component with four
 * lanes, while its own coroutine goes on only to breathe shots. Build joins the enemy, the fan of
 * pearls, the trailing wake and the fly-by, which is also given the wake among the effects it
 * clears.
 */
namespace Torvane;

/// <summary>A whale of a ship: it swims across the field again and again, and no shot reaches what hides behind it.</summary>
public sealed class Whale : Component
{
    const float Beyond = 5.4f, Leaving = 2.2f, Deeper = 0.9f;

    public Enemy enemy;
    public WKRandomFlyBy flights;
    public QorBaseShot breath;
    public WKAutoClearEffect wake;
    public Between pause = (1.3f, 2);

    [Template("Pools/EnemyWhale")]
    static SceneObject Build()
    {
        var whale = new Whale
        {
            breath = new QorNwayShot
            {
                _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 3, _WayNum = 3, _BetweenAngle = 24,
                _BulletSpeed = 2.3f, _InitialPooling = false, shotAudioClip = "Enemy Shot 2",
            },
        };
        // The callback hands back the whale made above, whose breath is already there to be
        // mounted.
        var made = EnemyTemplates.Busy<Enemy>("EnemyWhale", "whale", enemy =>
        {
            enemy.boxCollider.Size = new(1.05f, 2.5f);
            enemy.wrapper.Host.Add(new SceneObject("Spout") { whale.breath });
            whale.enemy = enemy;
            return whale;
        });
        whale.flights = new() { twn = new(), delay = 0.4f, flyDur = 4.6f, gap = 5.2f };
        var tail = new TrailRenderer("engine/trail", 1.1f) { Lifetime = 0.9f, LeastStep = 0.1f, Color = Color.Hex("#8AD8FF").Fade(0.35f), Order = -1 };
        whale.wake = new() { trs = [tail] };
        made.Add(new SceneObject("Wake", at: new(0, 1.1f)) { tail, whale.wake });
        whale.flights.effectClears = [whale.wake];
        made.Add(whale.flights.twn);
        made.Add(whale.flights);
        return made;
    }

    protected override void OnEnabled() => Run(Live());

    protected override void OnDisabled() => flights.StopFlyBy();

    IEnumerator<Wait> Live()
    {
        var at = Transform.LocalPosition;
        // The lanes hang on the height at which it starts: from y = 3 they lie at 3 and 2.1, each
        // swum both ways.
        Vector2 left = new(-Beyond, at.Y), right = new(Beyond, at.Y), below = new(0, -Deeper);
        flights.pairs = [new(left, right), new(right, left), new(left + below, right + below), new(right + below, left + below)];
        // First it leaves to the nearer side.
        var way = at.X < 0 ? left : right;
        // Measured from the goal back to the whale; the other way round it would be turned end to
        // end. From x = 0 it goes right.
        Transform.LocalTurnTo(QorUtil.GetZangleFromTwoPosition(way, at), Leaving / 2).With(Ease.InOutQuad);
        Transform.LocalMoveTo(way, Leaving).With(Ease.InQuad);
        // As long as the move itself, so that the fly-by does not start while that still pulls at
        // the transform.
        yield return Leaving;
        while (enemy.checkFrozen)
            yield return Wait.Frame;
        flights.StartFlyBy();
        wake.Clear(); // the next flight may begin on the other side
        while (true)
        {
            yield return Rand.Range(pause.Min, pause.Max);
            // Off screen or frozen it skips the shot, and waits a whole new pause.
            if (GameManager.isPlaying && enemy.isInsideScreen && !enemy.checkFrozen)
                breath.Shot();
        }
    }
}
