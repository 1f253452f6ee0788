/*
 * Builds the dragonfire bomb from a stone that breathes flames and a burning circle that follows
 * the boss, and synthesizes its roar. Build creates the WKBomb_DragonfireStone first, since the
 * scene objects are made from its fields, and hands it out beside the root object. Circle then
 * reads the fire's radius from it and stores the fire back in it. The root starts inactive and the
 * particles do not play by themselves, so the stone's code has to start them.
 */
using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>What the dragonfire bomb looks and sounds like. Its fire lies low, so that what flies at the ship is seen over it.</summary>
static class DragonfireBomb
{
    /// <summary>
    /// The circle is drawn at -9 and its glow at -10, far below the stone at 8, its breath at 7 and
    /// its glow at 6.
    /// </summary>
    const int FireOrder = -9, StoneOrder = 8;

    static readonly Look light = new() { Additive = 1 };

    static readonly Color white = Color.Hex("#F2FDFF"), blue = Color.Hex("#3D8BFF");

    public static SceneObject Build(out WKBomb_DragonfireStone stone)
    {
        // At speeds of 7 to 11 and lives of 0.35 to 0.55 the breath reaches roughly 2.5 to 6
        // units.
        stone = new()
        {
            breath = Flames(120, Emitter.Cone(16), (0.35f, 0.55f), (7, 11), (0.3f, 0.8f), StoneOrder - 1),
            roar = new() { Clip = "Dragon Breath", Loop = true, FadeIn = 0.1f, FadeOut = 0.4f },
            anim = new()
            {
                new Clip("Launch", 1).Scale("Head", (0, 0.15f), (0.5f, 1.25f), (1, 1)).Turn("Head", (0, 0), (0.9f, 360), (1, 360)).Next("Breathe"),
                new Clip("Breathe", 0.5f, loop: true).Scale("Head", (0, 1), (0.25f, 1.07f), (0.5f, 1)),
            },
        };
        // Breath is a sibling of Head, not its child, so the spin of Launch does not swing the
        // flames around.
        var head = new SceneObject("Stone")
        {
            stone.anim,
            new SceneObject("Head")
            {
                new SpriteRenderer("battle/dragon-stone") { Order = StoneOrder },
                new SceneObject("Glow")
                {
                    new SpriteRenderer("engine/glow") { Size = new(3.4f, 3.4f), Color = blue.Fade(0.5f), Look = light, Order = StoneOrder - 2 },
                },
            },
            new SceneObject("Breath", at: new(0, 0.7f)) { stone.breath },
        };
        stone.container = head.Transform;
        stone.followBoss = new() { fixedY = 0 };
        // The fire hangs under the follower instead of the stone, so it moves with the boss while
        // the stone stays with its own container.
        return new("DragonfireBomb", active: false)
        {
            stone, stone.roar, head,
            new SceneObject("Under the boss") { stone.followBoss, new SceneObject("Fire", at: new(0, stone.fireCenterY)) { Circle(stone) } },
        };
    }

    static SceneObject Circle(WKBomb_DragonfireStone stone)
    {
        var reach = stone.fireRadius;
        // The flames start a little inside the radius, because each has a width of its own that
        // would spill over the edge.
        stone.fire = Flames(260, Emitter.Circle(reach * 0.94f), (0.5f, 0.9f), 0, (0.7f, 1.7f), FireOrder);
        stone.fire.Gravity = new(0, 6);
        // The size is the diameter, 2 * reach, so the ring ends exactly on the radius. With a rate
        // of 3 and a life of 0.9, two or three rings overlap and hide each other's fading.
        var edge = new Particles("engine/ring")
        {
            PlayOnEnable = false, Rate = 3, From = Emitter.Circle(), Speed = 0, Lifetime = 0.9f,
            Size = 2 * reach, Sizes = new() { { 0, 0.9f }, { 1, 1 } }, Look = light, Order = FireOrder,
            Colors = new Gradient(white, blue).Fade((0, 0), (0.3f, 0.5f), (1, 0)),
        };
        var glow = new Particles("engine/glow")
        {
            PlayOnEnable = false, Rate = 2, From = Emitter.Circle(), Speed = 0, Lifetime = 1.2f, Size = 2.6f * reach, Look = light, Order = FireOrder - 1,
            Colors = new Gradient(blue, blue).Fade((0, 0), (0.5f, 0.3f), (1, 0)),
        };
        return new("Circle") { stone.fire, new SceneObject("Edge") { edge }, new SceneObject("Glow") { glow } };
    }

    /// <summary>
    /// Leaves gravity unset; Circle adds an upward pull to the fire afterwards, while the breath
    /// flies straight.
    /// </summary>
    static Particles Flames(float rate, Emitter from, Between lifetime, Between speed, Between size, int order) => new("engine/glow")
    {
        PlayOnEnable = false, Rate = rate, From = from, Lifetime = lifetime, Speed = speed,
        Size = size, Stretch = 0.2f, FaceWay = true, Look = light, Order = order,
        Sizes = new() { { 0, 0.4f }, { 0.4f, 1 }, { 1, 0.3f } }, Colors = new Gradient(white, blue).Fade((0, 0), (0.15f, 0.7f), (1, 0)),
    };

    /// <summary>
    /// The name must match the Clip of roar. Attack and hold add up to the loop's length, 0.1 + 1.9
    /// = 2, and the decay runs 0.1 past it, as long as the attack at the start.
    /// </summary>
    [Sound("Dragon Breath", Loudness = -25)]
    static Synth Breath() => new(loop: 2)
    {
        new Noise { Attack = 0.1f, Hold = 1.9f, Decay = 0.1f, BandPass = 620, Resonance = 0.2f, Tremolo = 0.35f, TremoloRate = 13 },
        new Tone(Timbre.Rumble) { Level = 1.6f, Attack = 0.1f, Hold = 1.9f, Decay = 0.1f, LowPass = 420 },
        new Tone(Timbre.Crackle, 90) { Level = 0.5f, Attack = 0.1f, Hold = 1.9f, Decay = 0.1f, HighPass = 1200, LowPass = 5000 },
    };
}
