/*
 * Builds the particle objects for a boss's torn-off parts, its stunned, raging and immortal
 * states, and its death. Each method returns a new SceneObject, most with child objects for
 * further layers, and the caller hangs it in the scene. Wreck and Immortal are made inactive and
 * show once activated; LastBlasts, Stunned and Rage have PlayOnEnable off and wait to be played.
 * The Order values stack the layers, so changing one can hide another. BossDesign uses Wreck for
 * parts that leave one, and Blast with the design's own light for the end.
 */
namespace Torvane;

/// <summary>How the campaign's bosses burn and burst.</summary>
static class BossEffects
{
    /// <summary>
    /// Makes a new gradient at each read. The fade starts and ends at zero, so flames neither pop
    /// in nor cut off; the peak of 0.9 comes after a tenth of their life.
    /// </summary>
    static Gradient Fire =>
        new Gradient { { 0, Color.Hex("#FFF3C4") }, { 0.35f, Color.Hex("#FF9A2E") }, { 1, Color.Hex("#C2203A") } }.Fade((0, 0), (0.1f, 0.9f), (1, 0));

    static Look Light => BossKit.Light;

    /// <summary>What a part leaves where it was torn off.</summary>
    [Template("Bosses/Burning")]
    static SceneObject Burning() => new("Burning")
    {
        new Particles("engine/glow")
        {
            // Gravity points up here, which makes the flames rise although they start slowly.
            Rate = 22, From = Emitter.Circle(0.12f), Lifetime = (0.35f, 0.6f), Speed = (0.2f, 0.6f), Gravity = new(0, 2.2f),
            Size = (0.4f, 0.7f), Sizes = new() { { 0, 1 }, { 1, 0.2f } }, Colors = Fire, Look = Light, Order = 12,
        },
        new SceneObject("Smoke")
        {
            new Particles("engine/smoke")
            {
                // Order 11 keeps the smoke behind the flames at 12, and its weaker pull upwards
                // lets it lag behind them.
                Rate = 7, From = Emitter.Circle(0.1f), Lifetime = (0.8f, 1.4f), Speed = (0.2f, 0.5f),
                Gravity = new(0, 1.4f), Size = (0.4f, 0.8f), Spin = (-50, 50), Order = 11,
                Colors = new Gradient { { 0, Color.Hex("#5A2038") }, { 1, Color.Hex("#1A0A1C") } }.Fade((0, 0), (0.2f, 0.5f), (1, 0)),
            },
        },
        new SceneObject("Sparks")
        {
            new Particles("engine/spark")
            {
                // Sparks alone are pulled down, so they drop out of the rising fire; order 13 puts
                // them in front of it.
                Rate = 9, From = Emitter.Circle(0.1f), Lifetime = (0.3f, 0.7f), Speed = (1, 2.6f), Gravity = new(0, -3), Size = (0.06f, 0.12f),
                Colors = new Gradient { { 0, Color.Hex("#FFE9A0") }, { 1, Color.Hex("#FF5A1F") } }.Fade((0, 1), (1, 0)), Look = Light, Order = 13,
            },
        },
    };

    /// <summary>The stump of a part that was torn off. It smokes as long as the boss lives.</summary>
    public static SceneObject Wreck(SpriteRenderer part, float size) => new("Wreck", scale: 0.82f * size, active: false)
    {
        new SpriteRenderer { Picture = part.Picture, FlipX = part.FlipX, Order = part.Order, Color = Color.Hex("#4A3844") },
        new SceneObject("Smoke")
        {
            new Particles("engine/smoke")
            {
                // One above the part's own order, so the smoke covers its stump wherever the part
                // lies in the stack.
                Rate = 5, From = Emitter.Circle(0.25f), Lifetime = (0.9f, 1.5f), Speed = (0.2f, 0.5f), Gravity = new(0, 1.2f), Size = (0.5f, 0.9f),
                Spin = (-50, 50), Colors = new Gradient { { 0, Color.Hex("#5A3848") }, { 1, Color.Hex("#1A0A1C") } }.Fade((0, 0), (0.2f, 0.5f), (1, 0)),
                Order = part.Order + 1,
            },
        },
    };

    /// <summary>The small blasts that run over a dying boss.</summary>
    public static SceneObject LastBlasts(Vector2 size) => new("LastBlasts")
    {
        new Particles("engine/flare")
        {
            // Few flares live at once: a rate of 11 with lives of 0.25 to 0.4 leaves about three
            // or four. They do not move, so the blasts seem to run because each appears elsewhere
            // in the box.
            PlayOnEnable = false, Rate = 11, From = Emitter.Box(size.X, size.Y), Lifetime = (0.25f, 0.4f), Speed = 0, Size = (0.8f, 1.8f),
            Angle = (0, 90), Sizes = new() { { 0, 0.2f }, { 0.3f, 1 }, { 1, 0.7f } }, Colors = Fire, Look = Light, Order = 22,
        },
        new SceneObject("Glow")
        {
            new Particles("engine/glow")
            {
                // This layer has its own PlayOnEnable, as has the smoke; all three must stay off,
                // or one would start before the boss is dying.
                PlayOnEnable = false, Rate = 16, From = Emitter.Box(size.X, size.Y), Lifetime = (0.3f, 0.5f),
                Speed = 0, Size = (0.9f, 2), Colors = Fire, Look = Light, Order = 21,
            },
        },
        new SceneObject("Smoke")
        {
            new Particles("engine/smoke")
            {
                // Smoke outlives flares and glow, up to 1.3 against 0.4 and 0.5, so it still hangs
                // there when they have gone. Order 20 keeps it behind both.
                PlayOnEnable = false, Rate = 14, From = Emitter.Box(size.X, size.Y), Lifetime = (0.7f, 1.3f), Speed = (0.2f, 0.9f),
                Size = (0.6f, 1.2f), Spin = (-60, 60),
                Colors = new Gradient { { 0, Color.Hex("#7A2A3A") }, { 1, Color.Hex("#1A0A1C") } }.Fade((0, 0), (0.2f, 0.6f), (1, 0)), Order = 20,
            },
        },
    };

    /// <summary>
    /// Bolts flicker over a box of the given size until the caller stops them.
    /// </summary>
    public static SceneObject Stunned(Vector2 size) => new("Stunned")
    {
        new Particles("engine/bolt")
        {
            // Speed 0 and very short lives make each bolt flash in place; at a rate of 26 only
            // about two to four are seen together.
            PlayOnEnable = false, Rate = 26, From = Emitter.Box(size.X, size.Y), Lifetime = (0.07f, 0.16f), Speed = 0, Size = (0.7f, 1.4f), Angle = (0, 360),
            Look = Light, Order = 23, Colors = new Gradient { { 0, Color.Hex("#E6D4FF") }, { 1, Color.Hex("#8FD8FF") } }.Fade((0, 1), (1, 0)),
        },
    };

    /// <summary>It has lost its patience: flames rise from all of it, behind its body.</summary>
    public static SceneObject Rage(Vector2 size) => new("Rage")
    {
        new Particles("engine/glow")
        {
            // The box is half as wide again as the size given, so flames also show beside the
            // body: 2.4 by 2 becomes 3.6 by 2. The negative order draws them behind parts of order
            // 0 and up.
            PlayOnEnable = false, Rate = 60, From = Emitter.Box(1.5f * size.X, size.Y), Lifetime = (0.6f, 1.1f), Speed = (0.1f, 0.5f),
            Gravity = new(0, 5), Size = (1.1f, 2.2f), Sizes = new() { { 0, 1 }, { 1, 0.3f } },
            Colors = new Gradient(Color.Hex("#FF8A3A"), Color.Hex("#FF1F38")).Fade((0, 0), (0.2f, 1), (1, 0)), Look = Light, Order = -2,
        },
    };

    /// <summary>Shown round one that nothing can hurt any more.</summary>
    public static SceneObject Immortal(Vector2 size) => new("Immortal", active: false)
    {
        new Particles("engine/ring")
        {
            // The larger side sets the ring: a size of 2.4 by 2 gives 3.6, growing from 2.88 to
            // 3.96. At a rate of 1.3 and a life of 1.5 about two rings overlap, so the sign does
            // not blink out between them. With InWorld off they move along with the boss.
            Rate = 1.3f, From = Emitter.Circle(), Speed = 0, Lifetime = 1.5f, Size = 1.5f * Math.Max(size.X, size.Y),
            Sizes = new() { { 0, 0.8f }, { 1, 1.1f } }, InWorld = false,
            Colors = new Gradient(Color.White, Color.Hex("#FF7AB8")).Fade((0, 0), (0.4f, 0.7f), (1, 0)), Look = Light, Order = 24,
        },
    };

    /// <summary>
    /// The blast by its content path, in a fixed colour; BossDesign calls the overload below with
    /// its own light instead.
    /// </summary>
    [Template("Bosses/Blast")]
    static SceneObject Blast() => Blast(Color.Hex("#FF6A8A"));

    /// <summary>The end of a boss fills the screen, and passes quickly, below what still flies. It has the colour of what burned in it.</summary>
    public static SceneObject Blast(Color light) => new("Blast")
    {
        new Particles("engine/glow")
        {
            // A single glow makes the flash: it grows from 3.3 to 11 within the first fifth of its
            // life, then shrinks only to 9.35 while it fades from white to the light.
            Loop = false, Bursts = [new(1)], From = Emitter.Circle(), Lifetime = 0.7f, Speed = 0, Size = 11,
            Sizes = new() { { 0, 0.3f }, { 0.2f, 1 }, { 1, 0.85f } }, Look = Light, Order = 26,
            Colors = new Gradient { { 0, Color.White }, { 0.3f, Color.Lerp(light, Color.White, 0.4f) }, { 1, light } }.Fade((0, 1), (0.25f, 0.9f), (1, 0)),
        },
        new SceneObject("Waves")
        {
            new Particles("engine/ring")
            {
                // Three rings start at 0, 0.12 and 0.3, each growing from 0.44 to 11, so the last
                // is gone at 1.1.
                Loop = false, Bursts = [new(0, 1), new(0.12f, 1), new(0.3f, 1)], From = Emitter.Circle(), Lifetime = 0.8f, Speed = 0, Size = 11,
                Sizes = new() { { 0, 0.04f }, { 1, 1 } }, Colors = new Gradient(Color.White, light).Fade((0, 1), (1, 0)), Look = Light, Order = 27,
            },
        },
        new SceneObject("Flames")
        {
            new Particles("engine/glow")
            {
                // Drag brakes the flames soon after the burst, which keeps them near the middle.
                // They take the common fire colours, not the light passed in.
                Loop = false, Bursts = [new(46)], From = Emitter.Circle(0.8f), Lifetime = (0.5f, 1.1f), Speed = (1, 5),
                Drag = 3, Size = (0.8f, 2), Sizes = new() { { 0, 1 }, { 1, 0.3f } }, Colors = Fire, Look = Light, Order = 25,
            },
        },
        new SceneObject("Smoke")
        {
            new Particles("engine/smoke")
            {
                // The longest-lived particles of the blast, up to 1.9: an owner that removes the
                // object sooner cuts them off. They also have its lowest order.
                Loop = false, Bursts = [new(34)], From = Emitter.Circle(0.8f), Lifetime = (0.9f, 1.9f), Speed = (0.6f, 3.2f), Drag = 2, Size = (0.9f, 2),
                Spin = (-60, 60), Colors = new Gradient { { 0, Color.Hex("#8A2A3E") }, { 1, Color.Hex("#14081C") } }.Fade((0, 0.7f), (1, 0)), Order = 23,
            },
        },
        new SceneObject("Shards")
        {
            new Particles("enemies/shard")
            {
                // The colours are shared with ExplosionTemplates, so a change there shows here
                // too.
                Loop = false, Bursts = [new(44)], From = Emitter.Circle(0.8f), Lifetime = (0.9f, 1.8f), Speed = (2, 8), Drag = 1.6f,
                Gravity = new(0, -3), Size = (0.18f, 0.5f), Angle = (0, 360), Spin = (-600, 600),
                Colors = ExplosionTemplates.tumbling, Order = 24,
            },
        },
        new SceneObject("Sparks")
        {
            new Particles("engine/spark")
            {
                // FaceWay and Stretch draw each spark as a streak along its flight. Order 28 is
                // the highest in the blast, so the flash does not cover them.
                Loop = false, Bursts = [new(70)], From = Emitter.Circle(0.5f), Lifetime = (0.5f, 1.2f), Speed = (4, 12), Drag = 2.5f, Size = (0.12f, 0.26f),
                Stretch = 0.06f, FaceWay = true, Colors = new Gradient(Color.White, light).Fade((0, 1), (1, 0)), Look = Light, Order = 28,
            },
        },
        new AudioSource { Clip = "Boss Explosion", PlayOnEnabled = true },
    };
}
