/*
 * Shows a line from one point to another, waits, then sends a pooled saw to the far end and back
 * before clearing both away. Build and Saw make the pooled objects; Lay takes a rail from the
 * pool, fits it to its two points and starts Work, which runs the rest as a coroutine and closes
 * with End. Lay must set the far end and the length before it starts Work. Track stands apart: it
 * makes only the running dashes for a path of corners.
 */
namespace Torvane;

/// <summary>A marked line through the field. A saw runs along it, there and back, and nothing stops it but its owner's end.</summary>
public sealed class Rail : Component
{
    /// <summary>
    /// Warning is the wait before the saw appears; Pace is distance over time, so a rail 7.6 long
    /// takes 2 * 7.6 / 3.8 = 4 there and back.
    /// </summary>
    const float Warning = 1.1f, Pace = 3.8f;

    const string Dash = "effects/dash";
    const float DashLength = 0.8f, DashPace = 1.5f;

    static readonly Color pink = Color.Hex("#FF9AD0");

    public WKSimpleSpawner spawner;
    public Transform mark;

    /// <summary>Dashes run the way that the saw will come.</summary>
    public WKSimpleLineScroller way;

    Vector2 end;

    [Template("Pools/Rail")]
    static SceneObject Build()
    {
        var mark = Warnings.Line(1, pink, from: 0.5f);
        mark.SetActive(true);
        var spawner = new WKSimpleSpawner { prefabShip = Content.Load("Pools/RailSaw"), acSpawn = "Hit Metal" };
        var dashes = new LineRenderer(Dash, 0.26f) { Color = pink.Fade(0.8f), Order = 6, RoundEnds = false };
        var way = new WKSimpleLineScroller { ren = dashes, mat = new(), useMatInstance = true, textureScrollSpeed = DashPace, textureLengthScale = DashLength };
        return new("Rail") { new Rail { spawner = spawner, mark = mark.Transform, way = way }, spawner, mark, dashes, way };
    }

    /// <summary>
    /// The path has no points here, as Work gives each saw its own after spawning it.
    /// </summary>
    [Template("Pools/RailSaw")]
    static SceneObject Saw() => new("RailSaw", Layers.Enemy, tag: "Ebull")
    {
        new WKEnemy { enableDamage = false, isNotInWave = true, excludeAliveEnemies = true, maxHpOnEnable = true, maxHp = 30 },
        new PathMovement { cuverPath = true, useOriPosWithCuver = false, isSmooth = false, LoopPath = false, dynamicStartPoint = true },
        new CircleCollider(0.28f),
        new SceneObject("Disc") { new SpriteRenderer("effects/rail-saw") { Order = 14 }, new WKSpin { speed = -540 } },
    };

    /// <summary>Only the sign of a way that something is about to take; hidden at first.</summary>
    public static SceneObject Track(bool loop, params ReadOnlySpan<Vector2> corners)
    {
        // One Look is shared by the chain and all the lines, so scrolling it moves the dashes on
        // each of them alike.
        var running = new Look();
        var chain = new WKSimpleLineChain
        {
            loop = loop, lrs = new LineRenderer[corners.Length], nodes = new Transform[corners.Length], scrollMat = running, textureScrollSpeed = DashPace,
        };
        var track = new SceneObject("Track", active: false) { chain };
        for (var i = 0; i < corners.Length; i++)
        {
            var corner = new SceneObject("Corner", at: corners[i])
            {
                (chain.lrs[i] = new(Dash, 0.26f) { TextureLength = DashLength, Look = running, Color = pink.Fade(0.7f), Order = 5, RoundEnds = false }),
            };
            // lrs and nodes go by the same index as corners, so each line belongs to the corner it
            // sits on.
            chain.nodes[i] = corner.Transform;
            track.Add(corner);
        }
        return track;
    }

    public static Rail Lay(Vector2 from, Vector2 to)
    {
        var rail = PoolUtils.Spawn<Rail>("Rail", from, QorUtil.GetZangleFromTwoPosition(to, from));
        rail.end = to;
        // The same length stretches the mark and tells the scroller how far its dashes run.
        rail.mark.LocalScale = new(1, rail.way.distance = Vector2.Distance(from, to));
        rail.way.ren.Set(from, to);
        rail.Run(rail.Work());
        return rail;
    }

    /// <summary>At once, and the saw bursts.</summary>
    public void End()
    {
        // Work calls this as well once the saw is back, so a rail that is no longer Running is
        // left alone.
        if (Running)
            PoolUtils.Despawn(Transform, false);
    }

    IEnumerator<Wait> Work()
    {
        yield return Warning;
        var saw = spawner.Spawn();
        SoundManager.instance.PlaySoundFx("Dash", 0.7f, 0.3f);
        var path = saw.Get<PathMovement>();
        // The far end comes first, then the rail's own place, where Lay put it; hence twice the
        // distance in the time below.
        path.paths = [end, Transform.Position];
        path.durationMove = 2 * Vector2.Distance(end, Transform.Position) / Pace;
        // Waits just as long as the move lasts, so the saw is taken away when it is back at the
        // start.
        yield return path.durationMove;
        PoolUtils.Despawn(saw.Transform, false);
        End();
    }
}
