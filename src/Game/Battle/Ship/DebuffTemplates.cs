/*
 * Builds the objects that show debuffs, each with a content path in its Template attribute. Those
 * on the ship go through OnShip, those over the battle through OverScreen, which adds an animated
 * coloured rim; the super power's sparks call Effects directly and so have no rim. All of them end
 * in Effects, which sets order, glow, layer and start behaviour, so a template states only what
 * differs. The particles do not play when the object is enabled: its user has to start the first
 * one.
 */
namespace Torvane;

/// <summary>What is seen of a debuff: something on the ship, and something that lies over the whole battle.</summary>
static class DebuffTemplates
{
    const float Span = 9;           // of each screen effect; it is played faster for a shorter debuff

    /// <summary>
    /// One instance shared by the glowing particles and rims, so a change to it at run time would
    /// reach all of them.
    /// </summary>
    static readonly Look light = new() { Additive = 1 };

    /// <summary>
    /// These four colours are used by ship and screen effects alike, which keeps the two views of a
    /// debuff related: Acid, for instance, tints both Corroded templates.
    /// </summary>
    static Color Violet => Color.Hex("#B06CFF");

    static Color Orange => Color.Hex("#FF8A2A");

    static Color Acid => Color.Hex("#D4E04A");

    static Color Frost => Color.Hex("#BFE6FF");

    // On the ship, in its units.

    [Template("WK/Debuffs/Disoriented")]
    static SceneObject Disoriented() => OnShip(
        new Particles("engine/star")
        {
            Rate = 9, From = Emitter.Circle(62, 1), Lifetime = 0.9f, Speed = -40, Size = (20, 32), Spin = (200, 320), Colors = Fading(Color.White, Violet, 1),
        },
        new Particles("engine/ring")
        {
            Rate = 2.2f, From = Emitter.Circle(), Lifetime = 0.9f, Speed = 0, Size = 170,
            Sizes = new() { { 0, 1 }, { 1, 0.2f } }, Colors = Fading(Violet, Violet, 0.5f),
        });

    /// <summary>
    /// The smoke drifts against the direction in which Corroded's drops fall, as its gravity has
    /// the opposite sign. Effects leaves it without glow, while the sparks get the additive look.
    /// </summary>
    [Template("WK/Debuffs/Jammed")]
    static SceneObject Jammed() => OnShip(
        new Particles("engine/smoke")
        {
            Rate = 12, From = Emitter.Circle(26), Lifetime = (0.5f, 0.9f), Speed = (10, 30), Gravity = new(0, 60),
            Size = (40, 70), Spin = (-60, 60), Colors = Fading(Color.Hex("#5A4038"), Color.Hex("#1A1530"), 0.6f),
        },
        new Particles("engine/spark")
        {
            Rate = 22, From = Emitter.Circle(30), Lifetime = (0.15f, 0.35f), Speed = (80, 190),
            Size = (10, 18), Stretch = 0.06f, FaceWay = true, Colors = Fading(Color.White, Orange, 1),
        });

    /// <summary>
    /// The drops come first and so sit on the host, where they control the glow behind them.
    /// </summary>
    [Template("WK/Debuffs/Corroded")]
    static SceneObject Corroded() => OnShip(
        new Particles("engine/disc")
        {
            Rate = 15, From = Emitter.Box(120, 90), Lifetime = (0.5f, 1), Speed = 0, Gravity = new(0, -130),
            Size = (8, 20), Stretch = 0.05f, Colors = Fading(Acid, Color.Hex("#7A8A1A"), 0.85f),
        },
        new Particles("engine/glow") { Rate = 6, From = Emitter.Circle(30), Lifetime = 0.6f, Speed = 0, Size = (90, 140), Colors = Fading(Acid, Acid, 0.28f) });

    [Template("WK/Debuffs/Disrupted")]
    static SceneObject Disrupted() => OnShip(
        new Particles("engine/bolt")
        {
            Rate = 24, From = Emitter.Circle(55), Lifetime = (0.05f, 0.12f), Speed = 0,
            Size = (60, 120), Angle = (0, 360), Colors = Fading(Color.White, Violet, 1),
        });

    [Template("WK/Debuffs/Fear")]
    static SceneObject Fear() => OnShip(
        new Particles("engine/smoke")
        {
            Rate = 16, From = Emitter.Circle(60, 0.7f), Lifetime = (0.6f, 1.1f), Speed = -35, Size = (60, 100),
            Spin = (-80, 80), Colors = Fading(Color.Hex("#7A2AA8"), Color.Hex("#12061E"), 0.6f),
        });

    /// <summary>
    /// Sizes scales Size over a particle's life, so the ring grows from 76 to 190, the reverse of
    /// the shrinking ring in Disoriented.
    /// </summary>
    [Template("WK/Debuffs/Slow")]
    static SceneObject Slow() => OnShip(
        new Particles("engine/ring")
        {
            Rate = 3, From = Emitter.Circle(), Lifetime = 1, Speed = 0, Gravity = new(0, -50), Size = 190,
            Sizes = new() { { 0, 0.4f }, { 1, 1 } }, Colors = Fading(Frost, Color.Hex("#4F8CFF"), 0.45f),
        },
        new Particles("engine/star")
        {
            Rate = 8, From = Emitter.Box(130, 60), Lifetime = 1, Speed = 0, Gravity = new(0, -60), Size = (8, 16), Colors = Fading(Frost, Frost, 0.8f),
        });

    [Template("WK/Debuffs/Stun")]
    static SceneObject Stun() => OnShip(
        new Particles("engine/flare")
        {
            Rate = 12, From = Emitter.Circle(60, 1), Lifetime = (0.3f, 0.5f), Speed = 0,
            Size = (26, 44), Spin = (-260, 260), Colors = Fading(Color.White, Orange, 1),
        });

    // Over the battle, in the world's units.

    [Template("WK/ScreenEffect/Blind")]
    static SceneObject Blind() => OverScreen(Color.Hex("#2A0F3E"), 0.95f, false,
        new Particles("engine/smoke")
        {
            Rate = 14, From = Emitter.Box(7.2f, 12.8f), Lifetime = (1.4f, 2.2f), Speed = 0.2f, Size = (2.4f, 4),
            Spin = (-30, 30), Colors = Fading(Color.Hex("#3A1A5A"), Color.Hex("#10061C"), 0.5f),
        });

    /// <summary>
    /// Differs from Slowed in colour and strength only; both take their particles from Flakes.
    /// </summary>
    [Template("WK/ScreenEffect/Frozen")]
    static SceneObject Frozen() => OverScreen(Frost, 0.6f, true, Flakes(Frost));

    [Template("WK/ScreenEffect/Slowed")]
    static SceneObject Slowed() => OverScreen(Color.Hex("#4F8CFF"), 0.45f, true, Flakes(Color.Hex("#8FB8FF")));

    /// <summary>Stays as long as the super power does.</summary>
    [Template("WK/ScreenEffect/Super")]
    static SceneObject Super() => Effects("Super",
        new Particles("engine/spark")
        {
            Rate = 15, From = Emitter.Box(7.2f, 12.8f), Lifetime = (0.3f, 0.6f), Speed = (-16, -11), Size = (0.06f, 0.12f),
            Stretch = 0.09f, FaceWay = true, Colors = Fading(Color.White, Color.Hex("#2FC4FF"), 0.3f),
        });

    /// <summary>
    /// Named apart from Corroded because a class cannot hold two methods with the same name and
    /// parameters. The path in the attribute is what ties it to the debuff; the same goes for
    /// Storm, Static and Dazed.
    /// </summary>
    [Template("WK/ScreenEffect/Corroded")]
    static SceneObject Acidic() => OverScreen(Acid, 0.4f, false,
        new Particles("engine/disc")
        {
            Rate = 7, From = Emitter.Box(7.2f, 12), Lifetime = (0.8f, 1.6f), Speed = 0, Gravity = new(0, -2.4f),
            Size = (0.08f, 0.24f), Stretch = 0.12f, Colors = Fading(Acid, Acid, 0.35f),
        });

    [Template("WK/ScreenEffect/Disrupted")]
    static SceneObject Storm() => OverScreen(Violet, 0.55f, true,
        new Particles("engine/bolt")
        {
            Rate = 7, From = Emitter.Box(7, 12.4f), Lifetime = (0.06f, 0.14f), Speed = 0,
            Size = (1.2f, 2.6f), Angle = (0, 360), Colors = Fading(Color.White, Violet, 0.45f),
        });

    /// <summary>
    /// These sparks stand still, so they are turned by a fixed Angle and not by FaceWay, which the
    /// moving sparks use.
    /// </summary>
    [Template("WK/ScreenEffect/Jammed")]
    static SceneObject Static() => OverScreen(Orange, 0.4f, true,
        new Particles("engine/spark")
        {
            Rate = 16, From = Emitter.Box(7.2f, 12.8f), Lifetime = (0.05f, 0.12f), Speed = 0,
            Size = (1.5f, 4), Angle = 90, Colors = Fading(Color.White, Orange, 0.22f),
        });

    [Template("WK/ScreenEffect/Stun")]
    static SceneObject Dazed() => OverScreen(Color.White, 0.35f, true,
        new Particles("engine/flare")
        {
            Rate = 9, From = Emitter.Box(7, 12.4f), Lifetime = (0.25f, 0.5f), Speed = 0,
            Size = (0.3f, 0.8f), Spin = (-200, 200), Colors = Fading(Color.White, Orange, 0.5f),
        });

    /// <summary>
    /// Makes new particles on each call, since Effects changes them and puts them into one host. At
    /// 26 a second and 1 to 1.8 seconds of life, about 26 to 47 flakes are there at once.
    /// </summary>
    static Particles Flakes(Color color) => new("engine/star")
    {
        Rate = 26, From = Emitter.Box(7.2f, 12.8f), Lifetime = (1, 1.8f), Speed = 0,
        Gravity = new(0.1f, -0.6f), Size = (0.06f, 0.16f), Colors = Fading(color, color, 0.8f),
    };

    /// <summary>
    /// An order of 11 stays below the limit of 50 in Effects, so these keep their own sorting
    /// layer.
    /// </summary>
    static SceneObject OnShip(params Particles[] effects) => Effects("Debuff", effects, order: 11);

    /// <summary>
    /// The particles get order 90 from Effects and the rim 89, so the rim lies beneath them in the
    /// same layer. With a strength of 0.4 it reaches 0.4 after 0.6 seconds, sinks to 0.3 at 4.5, is
    /// back at 0.4 at 8 and gone at 9. Pulling "Out" ends it early with a short blend to "Off".
    /// </summary>
    static SceneObject OverScreen(Color rim, float strength, bool glows, params Particles[] effects)
    {
        var screen = Effects("Screen", effects);
        screen.Add(new SceneObject("Rim")
        {
            new SpriteRenderer("ui/battle/vignette")
            {
                // Starts fully transparent, so that no rim is seen until the "Effect" clip fades
                // it in.
                Size = new(7.2f, 12.8f), Color = rim.Fade(0), SortingLayer = SortingLayers.Of("effect"), Order = 89, Look = glows ? light : null,
            },
            new Animator
            {
                new Clip("Off", 1),
                new Clip("Effect", Span).Fade("", (0, 0), (0.6f, strength), (4.5f, strength * 0.75f), (8, strength), (Span, 0)).To("Off", If.Pulled("Out"))
                    .Blend(0.4f).Next("Off"),
            },
        });
        return screen;
    }

    /// <summary>
    /// For what covers the battle: 90 is above the limit of 50, which moves the particles to the
    /// "effect" layer.
    /// </summary>
    static SceneObject Effects(string name, params Particles[] effects) => Effects(name, effects, order: 90);

    /// <summary>The first one plays and stops the others.</summary>
    static SceneObject Effects(string name, Particles[] effects, int order)
    {
        var host = new SceneObject(name);
        foreach (var effect in effects)
        {
            (effect.PlayOnEnable, effect.InWorld, effect.Order) = (false, false, order);
            // Smoke and drops do not shine.
            if (effect.Picture.Path is not ("engine/smoke" or "engine/disc"))
                effect.Look = light;
            if (order > 50)
                effect.SortingLayer = SortingLayers.Of("effect");
            // Only the first effect finds the host empty and becomes its component; each later one
            // gets a child named "Part". The order of the arguments therefore decides which
            // particles lead: in Jammed the smoke does and the sparks follow.
            if (host.Components.Count == 0)
                host.Add(effect);
            else
                host.Add(new SceneObject("Part") { effect });
        }
        return host;
    }

    /// <summary>
    /// The colour runs from one to the other while the opacity rises, sinks slightly and ends at 0,
    /// so particles neither pop in nor vanish abruptly. An alpha of 0.5 gives 0.5 at a fifth of the
    /// life and 0.4 at three fifths.
    /// </summary>
    static Gradient Fading(Color from, Color to, float alpha) => new Gradient(from, to).Fade((0, 0), (0.2f, alpha), (0.6f, alpha * 0.8f), (1, 0));
}
