/*
 * Builds the pooled worms: two sizes from one builder, the loose node for their bodies, and a
 * short glow for healing. Build makes the worm component first, then lets EnemyTemplates.Build
 * make the head and fill the worm in through its callback. After that it hangs the mover, the tail
 * and the drain effect on the finished enemy. Tail and node both come from Piece, so they have the
 * same shape.
 */
namespace Torvane;

/// <summary>Worms: <see cref="WKWorm"/>.</summary>
static class WormTemplates
{
    const int Beneath = -1;

    static readonly Color blood = Color.Hex("#FF6A8A");

    [Template("Pools/EnemyWorm")]
    static SceneObject Worm() => Build("EnemyWorm", nodes: 6, health: 80);

    [Template("Pools/EnemyLongWorm")]
    static SceneObject Long() => Build("EnemyLongWorm", nodes: 11, health: 150);

    [Template("Pools/WormNode")]
    static SceneObject Node() => Piece("WormNode", "worm-node");

    /// <summary>Its master mends.</summary>
    [Template("Pools/WormFeast")]
    static SceneObject Feast() => new("WormFeast")
    {
        new EffectRelease { time = 1.2f }, new WKAttachTransform { position = true },
        new Particles("engine/glow")
        {
            Loop = false, Bursts = [new(14)], From = Emitter.Circle(0.3f), Lifetime = (0.5f, 1), Speed = (0.3f, 0.9f), Gravity = new(0, 4),
            Size = (0.2f, 0.4f), Colors = new Gradient(Color.White, blood).Fade((0, 0.9f), (1, 0)), Look = BossKit.Light, Order = 30,
        },
    };

    static SceneObject Build(string name, int nodes, int health)
    {
        var tail = Piece("Tail", "worm-tail");
        var worm = new WKWorm
        {
            nodeCount = nodes, bodyNextY = 0.19f, headNextY = 0.2f, initScale = 0.9f, nodeMoveSpeed = 18, nodeRotaSpeed = 12,
            maxHealPercent = 2.5f, prefabNode = Content.Load("Pools/WormNode"), prefabFxHeal = Content.Load("Pools/WormFeast"),
        };
        // The callback captures the worm and fills in what depends on the enemy. It has to have
        // run by the time Build returns, since psChargeLink is set in here and used below.
        var made = EnemyTemplates.Build(name, "worm-head", setUp: enemy =>
        {
            (enemy.isNotInWave, enemy.maxHpOnEnable, enemy.hp, enemy.maxHp) = (true, true, health, health);
            var head = enemy.wrapper.Host;
            var link = new LineRenderer("engine/lightning", 0.3f)
            {
                Color = blood, TextureLength = 1.2f, ScrollSpeed = -3, Jitter = 0.05f, Look = BossKit.Light, Order = 28,
            };
            (worm.enemy, worm.col) = (enemy, enemy.boxCollider);
            // Only the two ends are listed: the head at index 0, which is added to the head's host
            // below, and the tail, whose node Piece has already attached.
            worm.nodes = [new() { container = enemy.wrapper.Find("Visual") }, tail.Get<WKWormNode>()];
            worm.webber = new() { range = 2, speedMult = 0.8f, lrLink = link };
            worm.psChargeLink = new("engine/ring")
            {
                Rate = 3, From = Emitter.Circle(), Lifetime = 0.5f, Speed = 0, Size = 1.1f, Sizes = new() { { 0, 1 }, { 1, 0.3f } },
                Colors = new Gradient(blood, Color.White).Fade((0, 0), (0.5f, 0.8f), (1, 0)), Look = BossKit.Light, Order = 29,
            };
            foreach (var part in new Component[] { worm.nodes[0], worm.webber })
                head.Add(part);
            head.Add(new SceneObject("Tie", active: false) { link });
        });
        // The mover steers the whole enemy, so it can only be made once there is a transform to
        // give it.
        worm.nav = new() { obj = made.Transform, speed = 1.5f, freq = 2.4f, magRange = [0.6f, 1.8f] };
        made.Add(worm.nav);
        made.Add(new SceneObject("Body") { new Moored(), tail });
        made.Add(new SceneObject("Drain", active: false) { worm.psChargeLink });
        made.Add(worm);
        return made;
    }

    static SceneObject Piece(string name, string picture)
    {
        // The node's container is this child and not the root, so the picture can be moved apart
        // from the node.
        var look = new SceneObject("Look") { new SpriteRenderer("enemies/" + picture) { Order = Beneath } };
        return new(name) { new WKWormNode { container = look.Transform }, look };
    }
}
