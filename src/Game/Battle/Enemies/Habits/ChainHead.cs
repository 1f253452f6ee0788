/*
 * Build makes a snake whose first node rides on the enemy itself, with link bodies from their own
 * template between it and the tail. On each enabling Fire gives the links their health, then lets
 * one at a time shoot. OnFrame watches for jumps of the head and gathers the nodes there. The
 * head's death reaches the links through Burst, which is subscribed once on waking.
 */
namespace Torvane;

/// <summary>The first of a chain. Its links fire in turn, and close up when one of them falls; when it falls itself they go with it.</summary>
public sealed class ChainHead : Component
{
    const int Links = 6, Order = 2;
    const float Share = 0.4f, Pause = 1.1f, Leap = 2;

    public Enemy enemy;
    public WKSnake snake;

    Vector2 before;

    [Template("Pools/EnemyChain")]
    static SceneObject Build()
    {
        var neck = new SceneObject("Neck", at: new(0, 0.1f));
        var first = new WKSnakeNode { nextNodePos = neck.Transform, order = Order };
        var tail = new WKSnakeNode();
        var head = new ChainHead
        {
            snake = new()
            {
                nodes = [first, tail], tail = tail, prefabBody = Content.Load("Pools/EnemyLink"),
                beginSize = Links + 1, maxDistance = 0.34f, maxBendAngle = 60, nodeMoveSpeed = 6,
            },
        };
        var made = EnemyTemplates.Build("EnemyChain", "chain", setUp: enemy =>
        {
            head.enemy = enemy;
            enemy.eFly.goesOwnWay = true;
        });
        made.Add(neck);
        made.Add(first);
        made.Add(new SceneObject("Tail") { tail });
        made.Add(head.snake);
        made.Add(head);
        return made;
    }

    [Template("Pools/EnemyLink")]
    static SceneObject Link()
    {
        var plate = new SpriteRenderer("enemies/link");
        var enemy = new WKEnemy { isNotInWave = true, maxHp = 10, despawnOnDes = false, destOnDes = true, disableOnly = true };
        var next = new SceneObject("Next", at: new(0, 0.1f));
        var body = new SceneObject("Body") { plate };
        var shot = new QorLinearLockOnShot
        {
            _BulletPrefab = EnemyBulls.Orb, _BulletNum = 1, _BulletSpeed = 3, _InitialPooling = false, shotAudioClip = "Enemy Shot 1",
        };
        return new("EnemyLink")
        {
            new WKSnakeNode
            {
                enemy = enemy, nextNodePos = next.Transform, container = body.Transform, bodyPieces = [plate],
                anim = new() { new Clip("Idle", 1.2f, loop: true).Scale("Body", (0, 1), (0.6f, 1.08f), (1.2f, 1)) },
            }.Out(out WKSnakeNode node),
            node.anim, body, next, new SceneObject("Gun") { shot },
            new SceneObject("Target", Layers.Enemy, tag: "Ebull") { enemy, new CircleCollider(0.26f) },
        };
    }

    protected override void OnWake() => enemy.onKilled += Burst;

    protected override void OnEnabled() => Run(Fire());

    /// <summary>Where its path begins anew beyond the edge, the links begin there too instead of rushing through the field.</summary>
    protected override void OnFrame()
    {
        var at = Transform.Position;
        // More than 2 units within one frame counts as a jump, not as flight; both sides are
        // squared, which spares a root. The node that shares the head's own Transform needs no
        // move.
        if (Vector2.DistanceSquared(at, before) > Leap * Leap)
            foreach (var node in snake.nodes)
                if (node.Transform != Transform)
                    node.Transform.Position = at;
        before = at;
    }

    void Burst()
    {
        // Walks over a copy, because a list must not change while it is being looped over, and a
        // killed link may leave the chain at once. Nodes without an enemy, and links already at
        // zero, are passed over.
        foreach (var node in snake.nodes.ToArray())
            if (node.enemy is { hp: > 0 } link)
                link.Kill();
    }

    IEnumerator<Wait> Fire()
    {
        // Its wave tells it how strong it is after it has woken.
        yield return Wait.Frame;
        foreach (var node in snake.nodes)
            if (node.enemy is { } link)
            {
                // Replaces the template's health by 40% of the head's: a head with 50 gives each
                // link 20.
                link.SetHp(enemy.hp * Share);
                // Switched on explicitly, in case the link's target is still off from an earlier
                // death.
                link.Host.SetActive(true);
            }
        for (var turn = 0; ; turn++)
        {
            yield return Pause;
            // The first and the last node carry no gun, so the turn runs over those between. With
            // eight nodes the index goes 1 to 6 and then back to 1; with seven, 1 to 5. The count
            // is read anew each time, and requiring more than 2 also keeps the remainder from
            // dividing by zero.
            if (snake.nodes.Count > 2 && GameManager.isPlaying && !enemy.isHelpless && GameManager.IsInsideScreen(Transform.Position))
                snake.nodes[1 + turn % (snake.nodes.Count - 2)].Host.InChildren<QorBaseShot>().Shot();
        }
    }
}
