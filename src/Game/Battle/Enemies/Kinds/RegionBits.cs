/*
 * Dresses the debris of burst enemies to suit the region. Both components look up the region
 * around the GameManager when they are enabled, compare it with what they kept from last time, and
 * change their particles only if it differs. RegionBits swaps picture, colour, gravity and burst;
 * Splinters takes over the look of the hull paint.
 */
namespace Torvane;

/// <summary>What flies off the common enemies when they burst: something else in each region.</summary>
sealed class RegionBits : Component
{
    const int Bits = 6;

    /// <summary>
    /// Fall is turned round when it becomes gravity: -1.6 for bubbles gives +1.6, so they rise,
    /// while 4 for slag gives -4. Each scenery that a region can have needs an entry, or the lookup
    /// throws.
    /// </summary>
    static readonly Dictionary<EnvType, (string Picture, string Light, float Fall)> kinds = new()
    {
        [EnvType.Swamp] = ("engine/glow", "#E8C870", -0.4f),      // spores
        [EnvType.Undersea] = ("engine/ring", "#C8B0FF", -1.6f),   // bubbles
        [EnvType.Glacier] = ("enemies/shard", "#F0F0FF", 3),      // ice
        [EnvType.Volcanic] = ("engine/spark", "#FF7A2A", 4),      // slag
        [EnvType.Blight] = ("engine/smoke", "#D8C0A0", -0.3f),
        [EnvType.Storm] = ("engine/bolt", "#D8C8FF", 0),
        [EnvType.Nexus] = ("engine/star", "#FFB46A", 1),
        [EnvType.Inferno] = ("engine/glow", "#FF4A2A", -1.2f),
        [EnvType.None] = ("enemies/shard", "#B87AE0", 0.5f),      // of the last region, which is dark
    };

    readonly Particles bits = new("engine/glow")
    {
        PlayOnEnable = false, Loop = false, Bursts = [new(Bits)], From = Emitter.Circle(0.15f), Lifetime = (0.5f, 0.9f),
        Speed = (0.8f, 2.2f), Drag = 2, Size = (0.1f, 0.22f), Sizes = new() { { 0, 1 }, { 1, 0.3f } }, Angle = (0, 360),
        Spin = (-300, 300), Colors = new Gradient(Color.White, Color.White).Fade((0, 1), (1, 0)), Order = 30,
    };

    Region here;

    [Template("Enemies/Bits")]
    static SceneObject Build()
    {
        var made = new RegionBits();
        return new("Bits") { made.bits, made };
    }

    /// <summary>It comes again and again, and a long battle goes through several regions.</summary>
    protected override void OnEnabled()
    {
        var region = Region.Around(GameManager.Instance);
        if (region == here)
            return;
        here = region;
        // No scenery and no ruin means home, where the burst list is left empty and nothing flies.
        var isHome = region.scenery == EnvType.None && !region.isRuined;
        var (picture, light, fall) = kinds[region.scenery];
        (bits.Picture, bits.StartColor, bits.Gravity) = (Atlas.Load(picture), Color.Hex(light), new(0, -fall));
        // Set both ways, because the same object may have been emptied at home and then come back
        // elsewhere.
        bits.Bursts = isHome ? [] : [new(Bits)];
    }
}

/// <summary>Pieces of a hull keep its paint.</summary>
sealed class Splinters : Component
{
    HullPaint paint;

    protected override void OnEnabled()
    {
        var here = Region.Around(GameManager.Instance).hulls;
        if (here == paint)
            return;
        paint = here;
        // Glow is put out on the copy, not on the paint's own look. Without a plain look, null is
        // passed on to the particles.
        var look = paint.Plain?.Copy();
        if (look != null)
            look.Glow = 0;
        Get<Particles>().Look = look;
    }
}
