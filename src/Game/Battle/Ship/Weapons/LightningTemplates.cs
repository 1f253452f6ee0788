/*
 * Builds chain lightning, the crackle on its target and a plain bolt. The three chains differ in
 * name, colour and EMP time and come from Chain; chains and bolt draw their line with Link. In
 * Hit, the sparks go to the WKChainBullet_Hit, while the other parts pass through Part and Placed,
 * which give them their common settings.
 */
namespace Torvane;

/// <summary>Lightning of the player's side: the chains of ships, wings and bombs, and bolts that are only seen.</summary>
static class LightningTemplates
{
    static readonly Look light = new() { Additive = 1 };

    static readonly Color blue = Color.Hex("#7FD4FF"), violet = Color.Hex("#A98BFF");

    [Template("Pools/BullPlayer_Chain")]
    static SceneObject Plain() => Chain("BullPlayer_Chain", blue);

    /// <summary>It also switches off what it hits.</summary>
    [Template("Pools/BullPlayer_ChainEMP")]
    static SceneObject Emp() => Chain("BullPlayer_ChainEMP", violet, emp: 2);

    [Template("Pools/BullPlayer_Chain_Purple")]
    static SceneObject Purple() => Chain("BullPlayer_Chain_Purple", violet);

    /// <summary>Crackles on its target for a moment.</summary>
    [Template("Pools/PSChainHit"), Template("Pools/ThunderHit"), Template("Pools/ThunderHitRed")]
    static SceneObject Hit()
    {
        // Does not play on enabling; the WKChainBullet_Hit gets it as its ps.
        var sparks = new Particles("engine/spark")
        {
            Loop = false, PlayOnEnable = false, Duration = 0.1f, Bursts = [new(9)],
            From = Emitter.Circle(0.1f), Lifetime = (0.15f, 0.3f), Speed = (1.5f, 4), Drag = 5,
            Size = (0.1f, 0.2f), Stretch = 0.08f, FaceWay = true, Look = light, Order = 16, Colors = new Gradient(Color.White, blue).Fade((0, 1), (1, 0)),
        };
        // One object serves three paths, but keeps this name under each of them.
        return new("PSChainHit")
        {
            sparks,
            new WKChainBullet_Hit { ps = sparks },
            Part(new("engine/glow") { Bursts = [new(1)], Lifetime = 0.16f, Size = 1.2f, Colors = new Gradient(Color.White, blue).Fade((0, 0.8f), (1, 0)) }),
            Part(new("engine/bolt")
            {
                Bursts = [new(0, 2), new(0.07f, 2), new(0.14f, 1)], Lifetime = 0.07f, Size = (0.5f, 0.9f),
                Angle = (0, 360), Colors = new Gradient(Color.White, blue).Fade((0, 1), (1, 0.4f)),
            }),
        };
    }

    /// <summary>A bolt for <see cref="Torm.Utilitys.ThunderLightning.Setup(Transform, Transform, float, Vector2, float, Action)"/>.</summary>
    [Template("Pools/Bolt"), Template("Pools/Lightning")]
    static SceneObject Bolt()
    {
        // The object shows the same line that the ThunderLightning holds.
        var line = Link(blue);
        return new("Bolt") { line, new Torm.Utilitys.ThunderLightning { line = line } };
    }

    /// <summary>
    /// The gradient is white and only sets transparency, so the hue comes from Color. Each end
    /// fades over 8 percent of the length, which hides where the bolt begins and stops.
    /// </summary>
    public static LineRenderer Link(Color color) => new("engine/lightning", 0.55f)
    {
        Color = color, Look = light, RoundEnds = false, Order = 12,
        Colors = new Gradient(Color.White, Color.White).Fade((0, 0), (0.08f, 1), (0.92f, 1), (1, 0)),
    };

    /// <summary>
    /// Overwrites these eight settings, so whatever a caller gives for them is lost. The duration
    /// of 0.2 has to cover the last burst of the bolts at 0.14.
    /// </summary>
    static Particles Placed(Particles effect)
    {
        (effect.Loop, effect.PlayOnEnable, effect.Duration, effect.From, effect.Speed, effect.InWorld, effect.Look, effect.Order) =
            (false, false, 0.2f, Emitter.Circle(), 0, false, light, 15);
        return effect;
    }

    static SceneObject Part(Particles effect) => new("Part") { Placed(effect) };

    /// <summary>
    /// An emp of 0 is the plain chain; only Emp gives a time.
    /// </summary>
    static SceneObject Chain(string name, Color color, float emp = 0)
    {
        var link = Link(color);
        var chain = new WKChainBullet { shootOnEnable = false, lrChain = link, acHit = "Zap" };
        // The controller has no sprite to look for, as the link is the only picture, and it is not
        // used up by a hit or by leaving the screen.
        return new SceneObject(name, Layers.PlayerBullet, tag: "bull")
        {
            new BulletController { hasSpriteRenderer = false, chainBullet = chain, destroyOffScreen = false, destroyedOnHit = false, empDur = emp },
            new BoxCollider(),
            new Body(),
            chain,
            new SceneObject("Link") { link },
        };
    }
}
