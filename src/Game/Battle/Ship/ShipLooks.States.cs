/*
 * Builds the effects for heat, cold, poison and evolution in the ship's local units, drawing on
 * Group, Fading and the shared look from the class's other part. Those made through Group come
 * back as their leading particle system, wait for a play call and are hung up through Host. Poison
 * is a plain inactive object instead, shown by turning it on. ShipTemplate calls these methods
 * while it builds the ship and stores the results in the player and its controller.
 */
namespace Torvane;

/// <summary>What is seen of heat, cold, poison and the evolved form.</summary>
static partial class ShipLooks
{
    static Color Flame => Color.Hex("#FF8A2A");

    static Color Frost => Color.Hex("#BFE6FF");

    static Color Acid => Color.Hex("#D4E04A");

    /// <summary>
    /// Positive y points to the bow, so a gravity of 260 carries the sparks that way, while the
    /// glow at order 6 stays behind them at 7.
    /// </summary>
    public static Particles Burned() => Group("Burned",
        new Particles("engine/spark")
        {
            Rate = 44, From = Emitter.Circle(56), Lifetime = (0.35f, 0.7f), Speed = (10, 40), Gravity = new(0, 260), Size = (14, 26),
            Stretch = 0.08f, FaceWay = true, InWorld = false, Look = light, Order = 7, Colors = Fading(Color.White, Flame, 0.9f),
        },
        new Particles("engine/glow")
        {
            Rate = 9, From = Emitter.Circle(30), Lifetime = (0.4f, 0.7f), Speed = 0, Size = (80, 130),
            InWorld = false, Look = light, Order = 6, Colors = Fading(Flame, Color.Hex("#FF3A1A"), 0.5f),
        });

    /// <summary>
    /// Here gravity is negative, so the crystals sink where the sparks of Burned rise.
    /// </summary>
    public static Particles Chilled() => Group("Chilled",
        new Particles("engine/star")
        {
            Rate = 20, From = Emitter.Circle(70), Lifetime = (0.7f, 1.2f), Speed = 0, Gravity = new(0, -50), Size = (14, 28),
            Spin = (-90, 90), InWorld = false, Look = light, Order = 7, Colors = Fading(Color.White, Frost, 0.85f),
        },
        new Particles("engine/smoke")
        {
            Rate = 7, From = Emitter.Circle(40), Lifetime = (0.8f, 1.2f), Speed = (4, 14), Size = (70, 120),
            Spin = (-40, 40), InWorld = false, Look = light, Order = 6, Colors = Fading(Frost, Color.Hex("#4F8CFF"), 0.4f),
        });

    /// <summary>
    /// Order 10 puts the glints in front of the ice block, which draws at 9.
    /// </summary>
    public static Particles Frozen() => Group("Frozen",
        new Particles("engine/star")
        {
            Rate = 14, From = Emitter.Circle(85, 1), Lifetime = (0.4f, 0.8f), Speed = 0, Size = (12, 30),
            InWorld = false, Look = light, Order = 10, Colors = Fading(Color.White, Frost, 1),
        });

    /// <summary>The ship stands in it.</summary>
    public static SpriteRenderer IceBlock() => new("ships/ice") { Size = new(176, 214), Order = 9 };

    /// <summary>
    /// ShipTemplate keeps this object in the controller's fxBeFrozen, so that field holds the
    /// poison and not the Frozen effect.
    /// </summary>
    public static SceneObject Poison() => new("Poison", active: false)
    {
        new Particles("engine/disc")
        {
            Rate = 26, From = Emitter.Circle(54), Lifetime = (0.5f, 1), Speed = (5, 25), Gravity = new(0, 90),
            Size = (5, 16), InWorld = false, Look = light, Order = 7, Colors = Fading(Acid, Color.Hex("#7A8A1A"), 0.7f),
        },
        new SceneObject("Glow")
        {
            new Particles("engine/glow")
            {
                // At 8 a second and 0.6 seconds of life about five glows overlap, which evens out
                // the light although each one fades.
                Rate = 8, From = Emitter.Circle(20), Lifetime = 0.6f, Speed = 0, Size = (110, 170),
                InWorld = false, Look = light, Order = 6, Colors = Fading(Acid, Acid, 0.3f),
            },
        },
    };

    /// <summary>Power that streams through an evolved ship.</summary>
    public static Particles Evolved() => Group("Evolved",
        new Particles("engine/glow")
        {
            Rate = 12, From = Emitter.Circle(14), Lifetime = 0.6f, Speed = 0, Size = (170, 250),
            InWorld = false, Look = light, Order = -2, Colors = Fading(Color.Hex("#B09CFF"), Blue, 0.3f),
        },
        new Particles("engine/ring")
        {
            Rate = 1.6f, From = Emitter.Circle(), Lifetime = 0.8f, Speed = 0, Size = 230, Sizes = new() { { 0, 0.3f }, { 1, 1 } },
            InWorld = false, Look = light, Order = -1, Colors = Fading(Ice, Color.Hex("#B06CFF"), 0.35f),
        },
        new Particles("engine/spark")
        {
            Rate = 22, From = Emitter.Circle(80, 0.6f), Lifetime = (0.3f, 0.6f), Speed = -90, Size = (8, 14), Stretch = 0.12f,
            FaceWay = true, InWorld = false, Look = light, Order = 6, Colors = Fading(Ice, Color.Hex("#B09CFF"), 0.85f),
        });
}
