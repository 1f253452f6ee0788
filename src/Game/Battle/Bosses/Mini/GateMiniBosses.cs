/*
 * Builds the scene trees of three mini-bosses, the split pair, the target and the gatekeepers, and
 * of the mine that goes with the target. The methods only assemble: pictures, guns, warnings and
 * lightning are made first and then handed to the component that runs the fight, such as
 * MiniBossTwin, HeroCircle or HeroTrapWall. What strikes starts switched off and waits to be
 * shown. Thunder makes both the harmless link between the halves and the strikes that hurt; only
 * Linked moves anything by itself here, keeping the link's ends on the halves.
 */
namespace Torvane;

/// <summary>The mini-bosses that fight with lightning and beams, and the one that is no enemy at all.</summary>
static class GateMiniBosses
{
    const int Order = 30;
    /// <summary>
    /// How far down the strikes go, and the length of the lines that warn of them.
    /// </summary>
    const float Reach = 13;

    static readonly Color bolt = Color.Hex("#EEB0FF");

    // 5: two halves of one, which pinch what is between them.

    [Template("Bosses/SplitPair")]
    static SceneObject SplitPair()
    {
        // The halves come first, because the link and the twins need their transforms. In all that
        // follows, 1 is the left one and 2 the right one, so a strike must not be paired with the
        // other half.
        SceneObject right = Half(1, out var strikeR), left = Half(-1, out var strikeL);
        SceneObject[] signs = [Warnings.Line(Reach, Color.Hex("#FF7AE8"), from: 0.5f), Warnings.Line(Reach, Color.Hex("#FF7AE8"), from: 0.5f)];
        var link = Thunder("Link", hurts: false, out _);
        link.Add(new Linked { thunder = link.Get<ThunderEffect>(), from = left.Transform, to = right.Transform });
        var twins = new MiniBossTwin
        {
            lineThunder = link, enemy1 = left.Transform, enemy2 = right.Transform, thunderAttack1 = strikeL, thunderAttack2 = strikeR,
            lineAttack1 = strikeL.m_LineRenderer, lineAttack2 = strikeR.m_LineRenderer, signs = signs,
        };
        // The link and the signs hang beside the halves, not in them. The link reaches from one to
        // the other and belongs to neither.
        var whole = new SceneObject("SplitPair", at: new(0, 8.5f)) { twins, left, right, new SceneObject("Lines") { link, signs } };
        // Can only be set now, since the root is made with the twins already in it.
        twins.groupTrans = whole.Transform;
        return whole;
    }

    /// <summary>A line of lightning between two ends. Who shows it calls its set-up first.</summary>
    public static SceneObject Thunder(string name, bool hurts, out ThunderEffect thunder)
    {
        // The ends are objects of their own, so a caller places the lightning by moving them, as
        // Half and Linked do.
        SceneObject from = End("From"), to = End("To"), glow = new("Glow")
        {
            new SpriteRenderer("effects/thunder-1") { Color = bolt.Fade(0.5f), Look = BossKit.Light, Order = Order - 1 },
        };
        // With hurts set it makes a box that can hit, which the strikes need and the link must not
        // have.
        thunder = new()
        {
            isCreateBox = hurts, m_StartObject = from, m_EndObject = to, m_LineObject = glow,
            m_LineRenderer = new("effects/thunder-1", 0.6f) { Color = bolt, Look = BossKit.Light },
            m_SpriteList = [.. Enumerable.Range(1, 3).Select(static i => Atlas.Load("effects/thunder-" + i))],
        };
        return new(name, active: false) { thunder, new SceneObject("Line") { thunder.m_LineRenderer }, glow, from, to };

        static SceneObject End(string name) => new(name)
        {
            new SpriteRenderer("engine/flare") { Size = new(0.9f), Color = bolt, Look = BossKit.Light, Order = Order },
        };
    }

    static SceneObject Half(int side, out ThunderEffect strike)
    {
        // The strike hangs in the body and so moves along with its half. It runs straight down
        // from just below it, from -0.7 to -13.
        var thunder = Thunder("Strike", hurts: true, out strike);
        strike.m_StartObject.Transform.LocalPosition = new(0, -0.7f);
        strike.m_EndObject.Transform.LocalPosition = new(0, -Reach);
        // Side is 1 for the right half and -1 for the left, and mirrors the picture, its shift and
        // its sway. The guns both repeat at 5 but begin at 5 and 7.5, so the halves take turns,
        // 2.5 s apart.
        var body = new SceneObject("Body")
        {
            MiniBossKit.Picture("Look", "split-half", -0.14f * side, 0, 6, isLeft: side < 0, size: 0.9f), thunder,
            MiniBossKit.Held("Gun", MiniBossKit.Repeating(BossAttacks.Aim("").Shot(), 5, side > 0 ? 5 : 7.5f), 0, -0.5f),
            new Animator { new Clip("Hover", 2.2f, loop: true).Turn("Look", (0, -5 * side), (1.1f, 5 * side), (2.2f, -5 * side)) },
        };
        var half = MiniBossKit.Boss(side < 0 ? "SplitLeft" : "SplitRight", body, new CircleCollider(0.65f));
        MiniBossKit.AddBar(half, 1.1f);
        // The halves start 1.6 apart. With colliders of 0.65 that leaves a gap of 0.3 between
        // them.
        half.Transform.LocalPosition = new(0.8f * side, 0);
        return half;
    }

    /// <summary>Keeps a line of lightning between two things that move.</summary>
    sealed class Linked : Component
    {
        public ThunderEffect thunder;
        public Transform from, to;

        /// <summary>
        /// Places the ends as soon as the link is shown, so that it does not appear for a frame
        /// where it was last.
        /// </summary>
        protected override void OnEnabled() => Follow();

        protected override void OnFrame() => Follow();

        void Follow()
        {
            // Without one of its ends the line stays where it was.
            if (from == null || to == null)
                return;
            thunder.m_StartObject.Transform.Position = from.Position;
            thunder.m_EndObject.Transform.Position = to.Position;
            // Done in every frame, so that the glow stays off even if something shows it in
            // between. The link is then only the line and its two flares.
            thunder.m_LineObject.SetActive(false);
        }
    }

    // 12: a shooting gallery.

    [Template("Bosses/BullsEye")]
    static SceneObject BullsEye()
    {
        const int Hits = 5;
        int[] turns = [-42, 42, -20, 20]; // from the last to be shown to the first
        // Five marks in a row above the target, centred on the middle one: x runs from -0.6 to 0.6
        // in steps of 0.3.
        SceneObject[] marks = [.. Enumerable.Range(0, Hits).Select(static i => new SceneObject("Mark", at: new((i - 2) * 0.3f, 1.25f))
        {
            new SpriteRenderer("engine/glow") { Size = new(0.5f), Color = Color.Hex("#FF4D94"), Order = 9 },
        })];
        // The turn is added to the rotation that the beam comes with, not put in its place. The
        // order of turns is kept, as HeroCircle gets the beams in it.
        SceneObject[] beams = [.. turns.Select(static turn =>
        {
            var beam = Warnings.Beam(11, warning: 1.4f);
            beam.Transform.LocalRotation += turn;
            return beam;
        })];
        var ring = new SceneObject("Ring") { new SpriteRenderer("bosses/target-ring") { Order = 6 } };
        SceneObject flash = Flash("Flash", 2.4f), last = Flash("Last", 4), end = ExplosionTemplates.Blast("End", 3.4f);
        // Switched off so that the blast does not play as soon as the target appears. HeroCircle
        // holds it as fxDie.
        end.SetActive(false);
        var target = new SceneObject("Target", Layers.Enemy, at: new(0, 8.5f), tag: "ShieldEnemy")
        {
            new HeroCircle { circleTrans = ring.Transform, fxDie = end, flash = flash, flash2 = last, hpBar = marks, laser = beams },
            new CircleCollider(0.8f), MiniBossKit.Hops(2.6f),
            ring, marks, beams, flash, last, end, new SceneObject("Options") { new WKSpin { speed = 38 }, Enumerable.Range(1, 4).Select(Option) },
        };
        var whole = MiniBossKit.Together(target);
        // The circle is made inside the target's own initializer, so it can be told of the target
        // only afterwards.
        target.Get<HeroCircle>().parentCircle = target;
        return whole;

        // Switches itself off after a quarter of a second, so the same flash can be shown for the
        // next hit.
        static SceneObject Flash(string name, float size) => new(name, active: false)
        {
            new SpriteRenderer("engine/flare") { Size = new(size), Color = Color.Hex("#FFE0B0"), Look = BossKit.Light, Order = 12 },
            new AutoDisable { lifeTime = 0.25f },
        };

        // Trap runs from 1 to 4 and picks both the sign and the place, a quarter turn apart. Any
        // other number falls outside the signs. The options circle the target, so each keeps its
        // own rotation and its sign stays upright.
        static SceneObject Option(int trap)
        {
            string[] signs = ["traps/black-hole", "effects/chevron", "traps/gift", "engine/beam"];
            return new("Option", Layers.Enemy, at: WKUtils.PointOnArc(1.75f, trap * 90), tag: "ShieldEnemy")
            {
                new HeroCircleOption { typeTrap = trap }, new CircleCollider(0.32f),
                new SpriteRenderer("bosses/target-option") { Order = 7 }, new WKKeepRotation(),
                new SceneObject("Sign") { new SpriteRenderer(signs[trap - 1]) { Size = new(0.36f), Order = 8 } },
            };
        }
    }

    [Template("Pools/HeroMine")]
    static SceneObject Mine() => new("HeroMine", Layers.PlayerBullet, tag: HeroMineCircle.Tag)
    {
        new HeroMineCircle(), new CircleCollider(0.2f), new SpriteRenderer("bosses/target-mine") { Order = Order },
        new AudioSource { Clip = "Dash", PlayOnEnabled = true, Volume = 0.6f },
    };

    // 13: a wall of thunder that turns and blinks. Who fells a keeper puts it out.

    [Template("Bosses/Gatekeepers")]
    static SceneObject Gatekeepers()
    {
        // Half the length of the wall. Line, collider, warning and posX all come from it, so that
        // what is seen and what hurts stay equally long.
        const float Half = 2.7f;
        // The guns repeat at 5 but begin at 4 and 6, so the keepers do not fire together.
        SceneObject left = Keeper("KeeperL", 4), right = Keeper("KeeperR", 6);
        // Its points are local, not in the world, so the line turns with the wall when the root
        // spins.
        var line = new LineRenderer("engine/lightning", 0.5f)
        {
            TextureLength = 1.6f, Jitter = 0.12f, ScrollSpeed = 2, Color = bolt, Look = BossKit.Light, Order = Order, InWorld = false,
        };
        line.Set(new(-Half, 0), new(Half, 0));
        var thunder = new SceneObject("Thunder", Layers.EnemyBullet, tag: "Ebull", active: false)
        {
            line, new BoxCollider(Half * 2, 0.34f), new AudioSource { Clip = "Zap", PlayOnEnabled = true },
        };
        var whole = MiniBossKit.Together(left, right);
        whole.Transform.LocalPosition = new(0, 8.5f);
        whole.Add(new HeroTrapWallController());
        // The warning comes upright and is turned by 90 to lie along the wall.
        var sign = Warnings.Line(Half * 2, Color.Hex("#FF7AE8"));
        sign.Transform.LocalRotation = 90;
        whole.Add(new HeroTrapWall { posX = Half, posDie1 = left.Transform, posDie2 = right.Transform, thunderLine = thunder, sign = sign });
        // Spins the root, and with it keepers, warning and thunder as one. The keepers' bodies
        // hold their rotation against it and stay upright.
        whole.Add(new WKSpin { speed = 16 });
        whole.Add(new SceneObject("Lines") { sign, thunder });
        return whole;

        static SceneObject Keeper(string name, float first)
        {
            var body = new SceneObject("Body")
            {
                new WKKeepRotation(), MiniBossKit.Picture("Post", "gatekeeper", 0, 0, 8),
                MiniBossKit.Held("Gun", MiniBossKit.Repeating(BossAttacks.Boulders("").Shot(), 5, first)),
            };
            var keeper = MiniBossKit.Boss(name, body, new CircleCollider(0.55f));
            MiniBossKit.AddBar(keeper, 1);
            // Both keepers start in the middle of the root. HeroTrapWall gets their transforms
            // and, as posX, the distance to the wall's ends.
            keeper.Transform.LocalPosition = default;
            return keeper;
        }
    }
}
