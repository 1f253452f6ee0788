/*
 * Builds the pin enemy, which sets two wired node pairs around a point near the ship and plays
 * them again and again. Pin chooses the timings, Doors places the pairs on a circle, Pair makes
 * each wire with its warning line, hurting area and nodes, and Matrix gathers the waves under one
 * scene object. While it runs, a Door on each pair reads the pair's spin switch each frame and
 * changes from warning to danger. The helpers return components that already have a Host, and
 * callers add that Host to the scene.
 */
namespace Torvane;

/// <summary>Nodes in pairs with a wire between them, which close on the ship like doors: right in their middle it is safe.</summary>
static class PinTemplates
{
    const int Order = 32;

    static readonly Color hot = Color.Hex("#FF5A96");

    [Template("Pools/EnemyPin")]
    static SceneObject Pin() => EnemyTemplates.Build("EnemyPin", "pin", setUp: static enemy =>
    {
        const float Gap = 6.5f;
        var matrix = Matrix(Doors(2, 1.9f, 1.05f, turn: 90));
        (matrix.rotSpeed, matrix.warnDelay, matrix.moveDuration, matrix.shrinkDuration) = ([-18, 18], 1.4f, 3.6f, 0.8f);
        (matrix.groupWaveGap, matrix.groupGap, matrix.finishDelay) = ([Gap], 0, 0);
        // The clamp holds the middle of the only wave inside a box: a ship at (2.5, -5) gives
        // (1.6, -4.6).
        matrix.onSpawn = () => matrix.waves[0].Transform.Position = Vector2.Clamp(PlayerController.Instance.Transform.Position,
            new(-1.6f, -4.6f), new(1.6f, -1.5f));
        // Three gaps of 6.5 and another 0.5 make 20 between plays, so a change to Gap also moves
        // this.
        matrix.Host.Add(new Habit { enemy = enemy, act = matrix.Play, after = Rand.Range(0.8f, 3), every = 3 * Gap + 0.5f });
        enemy.wrapper.Host.Add(matrix.Host);
    });

    public static WKAttack_PowerMatrix Matrix(params WKAttack_PowerMatrix_Wave[] waves)
    {
        var matrix = new WKAttack_PowerMatrix { waves = waves };
        var place = new SceneObject("Matrix") { matrix };
        foreach (var wave in waves)
            place.Add(wave.Host);
        return matrix;
    }

    /// <summary>So many pairs round their middle, each as a wall across its way.</summary>
    /// <param name="reach">How far out they begin.</param>
    /// <param name="half">Half the length of a wire.</param>
    public static WKAttack_PowerMatrix_Wave Doors(int pairs, float reach, float half, float turn = 0)
    {
        var wave = new WKAttack_PowerMatrix_Wave { spin = new() { On = false, zeroOnDisable = true }, pairs = new WKAttack_PowerMatrix_NodePair[pairs] };
        var made = new SceneObject("Wave") { wave, wave.spin };
        for (var i = 0; i < pairs; i++)
        {
            // With two pairs and a turn of 90 the angles are 90 and 270; the further 90 below
            // turns each pair to 180 and 360.
            var angle = turn + i * 360f / pairs;
            wave.pairs[i] = Pair(half);
            wave.pairs[i].Transform.LocalPosition = WKUtils.PointOnArc(reach, angle);
            wave.pairs[i].Transform.LocalRotation = angle + 90;
            made.Add(wave.pairs[i].Host);
        }
        // Has to follow the loop, when each pair is made and in its place.
        wave.StorePos();
        return wave;
    }

    static WKAttack_PowerMatrix_NodePair Pair(float half)
    {
        var pair = new WKAttack_PowerMatrix_NodePair { spin = new() { On = false }, spinDelayRange = new(0.6f, 1), nodes = new WKAttack_PowerMatrix_Node[2] };
        pair.link = new("engine/lightning", 0.45f)
        {
            InWorld = false, TextureLength = 1.6f, ScrollSpeed = 2, Jitter = 0.08f, Look = BossKit.Light, Order = Order,
        };
        pair.link.Set(new(0, -half), new(0, half));
        var mark = Warnings.Line(half * 2, hot);
        var area = new SceneObject("Area", Layers.EnemyBullet, tag: "Ebull", active: false) { new BoxCollider(0.14f, half * 2 + 0.3f) };
        var made = new SceneObject("Pair")
        {
            pair, pair.spin, new SceneObject("Link") { pair.link }, mark, area, new Door { pair = pair, area = area, mark = mark },
        };
        for (var i = 0; i < 2; i++)
        {
            pair.nodes[i] = new();
            // i * 2 - 1 gives -1, then 1, so the nodes sit on the two ends of the wire, one order
            // above it.
            made.Add(new SceneObject("Node", at: new(0, half * (i * 2 - 1))) { pair.nodes[i], new SpriteRenderer("enemies/node") { Order = Order + 1 } });
        }
        return pair;
    }

    /// <summary>It hurts from when it moves until its wire is gone; before that it only shows where it stands.</summary>
    sealed class Door : Component
    {
        public WKAttack_PowerMatrix_NodePair pair;
        public SceneObject area, mark;

        bool isLive;

        protected override void OnFrame()
        {
            // The spin switch alone tells whether the pair moves; area, mark and colour are all
            // set from it anew each frame.
            var moves = pair.spin.On;
            area.SetActive(moves && pair.link.On);
            // isLive still holds the state of the frame before, so the sound plays once for each
            // start.
            if (moves && !isLive)
                SoundManager.instance.PlaySoundFx("Zap", 0.5f, 0.3f);
            isLive = moves;
            mark.SetActive(!moves);
            pair.link.Color = hot.Fade(moves ? 1 : 0.25f);
        }
    }
}
