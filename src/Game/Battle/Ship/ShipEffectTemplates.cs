/*
 * Builds two one-shot effects as scene objects registered by template path: the blast in which the
 * ship is lost, and the mark that closes in on a hit. ShipTemplate loads the blast by its path, so
 * the path in the attribute and the one there must match. Part and Fading give the blast's outer
 * layers their common setup and colour curve. Sizes are small numbers such as 6.5, unlike those in
 * ShipLooks, which hang under a canvas of scale 0.01.
 */
namespace Torvane;

/// <summary>The effects that belong to the player's ship.</summary>
static class ShipEffectTemplates
{
    static readonly Look light = new() { Additive = 1 };

    static Color Ice => Color.Hex("#DDFBFF");

    static Color Cyan => Color.Hex("#2FC4FF");

    /// <summary>The ship is lost. Its own pieces fly by themselves.</summary>
    [Template("Ships/Explosion")]
    static SceneObject Explosion() => new("Explosion")
    {
        new Particles("engine/glow")
        {
            // This system sits on the root with PlayOnEnable off, so turning the object on does
            // not start it. The flash is 3.25 wide at birth, 6.5 after 0.1 seconds and 4.55 at the
            // end.
            Loop = false, PlayOnEnable = false, Duration = 0.1f, Bursts = [new(1)], From = Emitter.Circle(), Speed = 0, Lifetime = 0.5f, Size = 6.5f,
            Order = 30, Look = light, Sizes = new() { { 0, 0.5f }, { 0.2f, 1 }, { 1, 0.7f } },
            Colors = new Gradient { { 0, Color.White }, { 0.3f, Color.Hex("#8FE8FF") }, { 1, Color.Hex("#1450FF") } }.Fade((0, 1), (0.4f, 0.7f), (1, 0)),
        },
        Part(new("engine/ring")
        {
            Bursts = [new(0, 1), new(0.09f, 1)], Duration = 0.2f, From = Emitter.Circle(), Speed = 0, Lifetime = 0.6f, Size = 4.6f,
            Sizes = new() { { 0, 0.08f }, { 0.5f, 0.8f }, { 1, 1 } }, Look = light, Order = 31, Colors = Fading(Ice, Cyan, 0.9f),
        }),
        Part(new("engine/spark")
        {
            Bursts = [new(46)], From = Emitter.Circle(0.15f), Lifetime = (0.4f, 1), Speed = (2.5f, 8), Drag = 3.2f,
            Size = (0.12f, 0.26f), Stretch = 0.08f, FaceWay = true, Look = light, Order = 32, Colors = Fading(Color.White, Cyan, 1),
        }),
        Part(new("engine/smoke")
        {
            Bursts = [new(12)], From = Emitter.Circle(0.3f), Lifetime = (0.7f, 1.3f), Speed = (0.4f, 1.5f), Drag = 2, Size = (0.8f, 1.5f), Angle = (0, 360),
            Spin = (-40, 40), Order = 29, Colors = new Gradient(Color.Hex("#4A6C9A"), Color.Hex("#0A1530")).Fade((0, 0), (0.15f, 0.55f), (1, 0)),
        }),
        Part(new("engine/glow")
        {
            Bursts = [new(0.12f, 1), new(0.22f, 1), new(0.34f, 1)], Duration = 0.4f, From = Emitter.Circle(0.7f),
            Lifetime = 0.3f, Speed = 0, Size = (1.4f, 2.4f), Look = light, Order = 33, Colors = Fading(Color.White, Cyan, 1),
        }),
    };

    /// <summary>A ring closes in on the place, in the enemy's colours and over the ship's own explosion.</summary>
    [Template("Pools/HitMark")]
    static SceneObject HitMark()
    {
        // Made first because HitMark needs the same renderer that hangs under Bullet; order 43
        // draws it over the ring at 41.
        var bullet = new SpriteRenderer { Order = 43 };
        return new("HitMark")
        {
            new HitMark { bullet = bullet },
            new Particles("engine/ring")
            {
                Loop = false, Duration = 0.2f, Bursts = [new(0, 1), new(0.12f, 1)], From = Emitter.Circle(), Speed = 0, Lifetime = 0.95f, Size = 2.8f,
                Order = 41, Sizes = new() { { 0, 1 }, { 0.3f, 0.3f }, { 1, 0.27f } },
                Colors = new Gradient(Color.Hex("#FFB03A"), Color.Hex("#FF2E5F")).Fade((0, 0), (0.1f, 1), (0.75f, 1), (1, 0)),
            },
            new SceneObject("Bullet") { bullet },
        };
    }

    /// <summary>
    /// Overrides what the caller set for looping and self-start, so a layer waits for a play call.
    /// </summary>
    static SceneObject Part(Particles effect)
    {
        (effect.Loop, effect.PlayOnEnable) = (false, false);
        return new("Part") { effect };
    }

    /// <summary>
    /// Full strength at birth, without the ramp that ShipLooks has: alpha 0.9 gives 0.9, then 0.63
    /// at half life, then 0.
    /// </summary>
    static Gradient Fading(Color from, Color to, float alpha) => new Gradient(from, to).Fade((0, alpha), (0.5f, alpha * 0.7f), (1, 0));
}
